namespace Qvx.Game;

public class UI_Practice(ModelStoryCheckpoint? songToSelect) : UIBase
{
    public readonly ModelStoryCheckpoint? songToSelect = songToSelect;
}
