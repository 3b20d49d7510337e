namespace Qvx.Game;

public static class ModelFlashAnimationEnum
{
    public static readonly ModelFlashAnimation EMPTY = new("EMC", null, 0);
}
