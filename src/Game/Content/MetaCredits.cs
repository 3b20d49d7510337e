/*
 * Builds the credits as a flat list of texts and images, in the order in which they are to be
 * shown. GetCredits keeps the list and builds it again only when the language has changed, since
 * the texts are fetched while building. The soundtrack part comes from the track catalogue,
 * grouped by artist; the rest is fixed in BuildCredits.
 */
using static Qvx.Game.TextFactory;
using Image = Qvx.Game.CreditsImageElementType;

namespace Qvx.Game;

public enum MetaCreditsElementType { Text, Spacer, Image }
public enum CreditsTextElementType { Header, Text, Subtext }
public enum CreditsSpacerElementType { Small, Big }
public enum CreditsImageElementType { StudioLogo, VOVLogo, DrevlinokaLogo, BigHeart, SmallHeart, Dot, MadeWithOknar, Murkwi7Tasel, Pelgatomb }

public interface IMetaCreditsElement
{
    /// <summary>
    /// Tells which record stands behind the interface, so a reader can choose the cast.
    /// </summary>
    MetaCreditsElementType type { get; }
}

public record MetaCreditsTextElement(string text, CreditsTextElementType textType) : IMetaCreditsElement
{
    public MetaCreditsElementType type => MetaCreditsElementType.Text;
}

public record MetaCreditsSpacerElement(CreditsSpacerElementType spacerType) : IMetaCreditsElement
{
    public MetaCreditsElementType type => MetaCreditsElementType.Spacer;
}

public record MetaCreditsImageElement(Image imageType) : IMetaCreditsElement
{
    public MetaCreditsElementType type => MetaCreditsElementType.Image;
}

/// <summary>Who made all this, in the player's language.</summary>
public static class MetaCredits
{
    /// <summary>
    /// Seven different names by one artist make lines of three, three and one.
    /// </summary>
    const int SONGS_A_LINE = 3;

    /// <summary>
    /// Callers share this one list, so a change made by one of them stays until the next rebuild.
    /// </summary>
    static List<IMetaCreditsElement>? m_creditsElements;
    static ModelLanguage m_LastLanguageUsed = ModelLanguageEnum.NULL;

    public static List<IMetaCreditsElement> GetCredits()
    {
        if (m_creditsElements != null && m_LastLanguageUsed == CRNT_LANG) return m_creditsElements;
        m_LastLanguageUsed = CRNT_LANG;
        return m_creditsElements = BuildCredits();
    }

    static List<IMetaCreditsElement> BuildCredits()
    {
        List<IMetaCreditsElement> list = [];
        void image(Image type) => list.Add(new MetaCreditsImageElement(type));
        void line(string text, CreditsTextElementType type = CreditsTextElementType.Text) => list.Add(new MetaCreditsTextElement(text, type));
        void header(TextInstance title) => line(title.getText(), CreditsTextElementType.Header);

        image(Image.StudioLogo);
        image(Image.BigHeart);
        header(AUTO_TRACKS_0);
        // Tracks with an empty artist are left out, as they would form a group under a blank line.
        var tracks = ModelSoundTrackEnum.ALL.toArray().Where(track => !track.isNull && !track.isMissingSong() && track.artist != "");
        // Groups come in the order in which each artist first appears in the catalogue.
        foreach (var songs in tracks.GroupBy(track => track.artist))
        {
            line(songs.Key);
            // who made many songs gets several lines
            foreach (var some in songs.Select(track => track.name.Trim()).Distinct().Chunk(SONGS_A_LINE))
                line(string.Join(" - ", some), CreditsTextElementType.Subtext);
        }
        image(Image.BigHeart);
        header(AUTO_VERY_0);
        line(AUTO_SIGNIFICANT_0.getText());
        image(Image.SmallHeart);
        line(AUTO_EVERYONE_ELSE_0.getText());
        image(Image.SmallHeart);
        image(Image.MadeWithOknar);
        image(Image.SmallHeart);
        line(AUTO_OBVIOUSLY_YOU_0.getText());
        image(Image.BigHeart);
        return list;
    }
}
