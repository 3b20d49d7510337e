namespace Qvx.Assets;

/// <summary>The music of every soundtrack, by the name of its row in the catalogue.</summary>
public static class SongBook
{
    public static Score Score(string track) => new()
    {
        Name = track,
        Sections =
        [
            new("intro", SectionKind.Intro, 0, 8, 0.3f), new("build", SectionKind.Build, 8, 8, 0.6f), new("drop", SectionKind.Drop, 16, 16, 1),
            new("break", SectionKind.Break, 32, 8, 0.2f), new("second drop", SectionKind.Drop, 40, 16, 1), new("outro", SectionKind.Outro, 56, 8, 0.3f),
        ],
    };
}
