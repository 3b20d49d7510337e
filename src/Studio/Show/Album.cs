namespace Qvx.Studio;

/// <summary>Pictures in a folder. Several also come side by side on sheets, left to right and down, so that one look takes in all.</summary>
sealed class Album(string folder)
{
    const int COLUMNS = 4, ROWS = 4, WIDTH = 480, GAP = 4;

    readonly List<PixelImage> small = [];
    int sheets;

    public void Add(string name, PixelImage picture)
    {
        picture.SavePng(Path.Combine(folder, name + ".png"));
        small.Add(picture.Resized(WIDTH, WIDTH * picture.Height / picture.Width));
        if (small.Count == COLUMNS * ROWS) saveSheet();
    }

    public void Close()
    {
        if (small.Count > 1 || sheets > 0 && small.Count > 0) saveSheet();
    }

    void saveSheet()
    {
        int width = WIDTH + GAP, height = small.Max(picture => picture.Height) + GAP;
        var sheet = new PixelImage(width * Math.Min(COLUMNS, small.Count), height * ((small.Count + COLUMNS - 1) / COLUMNS));
        for (var i = 0; i < small.Count; i++) small[i].CopyTo(sheet, i % COLUMNS * width, i / COLUMNS * height);
        sheet.SavePng(Path.Combine(folder, $"sheet{++sheets}.png"));
        small.Clear();
    }
}
