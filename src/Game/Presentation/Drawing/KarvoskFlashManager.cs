namespace Qvx.Game;

public class KarvoskFlashManager
{
    public static KarvoskFlashManager instance = null!;

    public readonly KarvoskFlashStage karvoskStage = new();

    public KarvoskFlashManager() => instance = this;

    public void update() { }
}

public class KarvoskFlashStage
{
    public readonly Stage stage = new() { name = "FlashStage" };
}
