/*
 * Stacks panels downwards on a running offset, in a column as wide as its widest panel.
 */
namespace Corvanta.Stage;

/// <summary>One below the other, each as high as it is.</summary>
public sealed class Column(float gap = 0) : Layout
{
    private protected override (Vector2[], Vector2) Plan(List<Panel> panels, Vector2 room)
    {
        var width = panels.Select(panel => panel.Size.X).DefaultIfEmpty().Max();
        var (centres, top) = (new Vector2[panels.Count], 0f);
        for (var i = 0; i < panels.Count; top += panels[i++].Size.Y + gap)
        {
            var size = panels[i].Size;
            centres[i] = new Vector2((width - size.X) * Gravity.X, top) + size / 2;
        }
        // The loop adds a gap after the last panel too; without panels, the difference could be
        // negative.
        return (centres, new Vector2(width, Math.Max(0, top - gap)));
    }
}
