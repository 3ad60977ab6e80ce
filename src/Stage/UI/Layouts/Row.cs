namespace Corvanta.Stage;

/// <summary>Side by side from left to right, each as wide as it is.</summary>
public sealed class Row(float gap = 0) : Layout
{
    private protected override (Vector2[], Vector2) Plan(List<Panel> panels, Vector2 room)
    {
        var height = panels.Select(panel => panel.Size.Y).DefaultIfEmpty().Max();
        var (centres, left) = (new Vector2[panels.Count], 0f);
        for (var i = 0; i < panels.Count; left += panels[i++].Size.X + gap)
        {
            var size = panels[i].Size;
            centres[i] = new Vector2(left, (height - size.Y) * (1 - Gravity.Y)) + size / 2;
        }
        return (centres, new Vector2(Math.Max(0, left - gap), height));
    }
}
