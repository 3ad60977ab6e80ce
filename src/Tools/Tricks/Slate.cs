namespace Corvanta.Tools;

/// <summary>Something to write on with as many fingers as there are, each in a colour of its own.</summary>
sealed class Slate : Component, IPressed
{
    static readonly Rgba[] chalks = [Colour.Cream, Colour.Marigold, Colour.Rose, Colour.Egg];

    readonly List<PaperLine> lines = [];
    int written;

    public void OnPressed(Pointer pointer)
    {
        var line = Object.Put("Line", new PaperLine(0.42f) { Colour = chalks[written++ % chalks.Length], Order = 1 });
        lines.Add(line);
        line.Follow(pointer.Touch!);
    }

    /// <summary>The lines run back to where they began.</summary>
    public Story Wipe()
    {
        while (lines.Exists(line => line.Points.Count > 0))
        {
            lines.ForEach(line => line.TakeBack(0.4f));
            yield return Wait.Frame;
        }
        lines.ForEach(line => line.Object.Destroy());
        lines.Clear();
    }
}
