namespace Qvx.Assets;

/// <summary>Actors in the long scenes. Whatever they do is told in the frames of the scene.</summary>
static class Acting
{
    /// <summary>A figure that is there for a while. Its way is told with the piece.</summary>
    public static Piece Act(this Symbol scene, Figure figure, int from, int to, string movement, string? name = null)
    {
        var words = movement.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < words.Length; i += 2) words[i] = $"{int.Parse(words[i]) - from + 1}";
        var part = figure.Play(scene.Document.Symbol($"{scene.Id}_ACT{scene.Parts.Count}", to - from + 1), string.Join(' ', words));
        // it does not begin anew when the scene waits
        return scene.Put(part.Stop(part.Frames), name).During(from, to);
    }

    /// <summary>Poses one after the other, again and again.</summary>
    public static string Round(int from, int to, int every, params ReadOnlySpan<string> poses)
    {
        var steps = new List<string>();
        for (var frame = from; frame < to; frame += every) steps.Add($"{frame} {poses[(frame - from) / every % poses.Length]}");
        return string.Join(' ', steps) + " ";
    }

    /// <summary>In hops of so many frames.</summary>
    public static Piece HopsTo(this Piece piece, int frame, int to, float x, float y, int hop = 18, float height = 60)
    {
        piece.Hold(frame);
        var (startX, startY) = (piece.Keys[^1].X, piece.Keys[^1].Y);
        var hops = Math.Max(1, (to - frame) / hop);
        for (var i = 1; i <= hops; i++)
        {
            float way = i / (float)hops, last = (i - 1) / (float)hops, middle = (way + last) / 2;
            int start = frame + (int)((to - frame) * last), end = frame + (int)((to - frame) * way);
            piece.To((start + end) / 2, EasingFloat.Ease.EaseOutQuad).At(startX + (x - startX) * middle, startY + (y - startY) * middle - height)
                .To(end, EasingFloat.Ease.EaseInQuad).At(startX + (x - startX) * way, startY + (y - startY) * way);
        }
        return piece;
    }
}
