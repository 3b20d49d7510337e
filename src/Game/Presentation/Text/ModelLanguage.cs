namespace Qvx.Game;

public class ModelLanguage(string id) : ModelBase(id)
{
    public ModelFont useSpecificFont = ModelFontEnum.NULL;
}
