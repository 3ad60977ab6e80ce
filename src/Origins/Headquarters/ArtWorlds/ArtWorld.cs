using Corvanta.Look.Classic.ArtStudio;
using Corvanta.Look.Paper;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.HQ.ArtAppWorld;

/// <summary>A country whose art a child can make.</summary>
/// <param name="ProgressLevel">From which on.</param>
/// <param name="World">As <see cref="ArtApp.Course.World"/> has it.</param>
public sealed record ArtWorld(int ProgressLevel, string World, Sprite Image)
{
    public static readonly Sheet Sheet = new("art worlds");

    public static readonly Sprite Studio = Sheet.Add("studio", DrawStudio, area: Sheet.WholeScreen);

    /// <summary>By rising levels: whatever comes after the first locked one stays hidden.</summary>
    public static IReadOnlyList<ArtWorld> All { get; } =
    [
        Of(0, "Australia", "Australia"),
        Of(0, "Canada", "Canada"),
        Of(0, "Brazil", "Brazil"),
        Of(2, "South Africa", "SouthAfrica"),
        Of(3, "Mexico", "Mexico"),
        Of(5, "United Kingdom", "UK"),
        Of(6, "Underground", "Underground"),
        Of(9, "India", "India"),
        Of(12, "Egypt", "Egypt"),
        Of(15, "China", "China"),
        Of(18, "USA", "USA"),
    ];

    static ArtWorld Of(int level, string name, string scene) =>
        new(level, scene, Sheet.Add(scene, c => DrawCanvas(c, name, scene), lift: 9));

    static void DrawCanvas(SKCanvas c, string name, string scene)
    {
        var place = WorldPlaces.Of(scene);
        c.Cut(Box(-190, -130, 380, 260, 12), Colour.Kraft, 9, Wood(Colour.Bark, 9, .4f));
        c.Cut(Box(-170, -110, 340, 220, 4), Colour.Cream, 3);
        c.Fill(Blob(-150, -60, -60, -100, 60, -80, 150, -96, 140, 40, 20, 64, -120, 50), place.Col, .85f);
        WorldPlaces.Icon(c, scene, 0, -20, 1.1f);
        c.Word(name, 0, 98, 42, Colour.Ink, lift: .4f);
    }

    static void DrawTools(SKCanvas c, float x, float y, int kind)
    {
        switch (kind)
        {
            case 0:
                foreach (var (i, paint) in new[] { Colour.Coral, Colour.Marigold, Colour.Teal }.Index())
                    StudioTools.Pot(c, x - 112 + i * 112, y - 2, 0.84f, paint);
                break;
            case 1:
                StudioTools.Can(c, x - 96, y, 0.78f, Colour.Lilac);
                StudioTools.Can(c, x - 10, y, 0.78f, Colour.Leaf);
                StudioTools.Pot(c, x + 100, y - 2, 0.84f, Colour.Rose);
                break;
            case 2:
                StudioTools.Bowl(c, x - 84, y, 0.9f, Colour.Marigold);
                StudioTools.Bowl(c, x + 84, y, 0.9f, Colour.Teal, beads: 5);
                break;
            default:
                StudioTools.Stamp(c, x - 90, y + 4, 0.9f, 3, Colour.Coral);
                StudioTools.Stamp(c, x + 70, y + 4, 0.9f, 7, Colour.Teal);
                break;
        }
    }

    static void DrawStudio(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#EBC596", 0, Dots("#F5D9AE", 8, 90, .6f), 0);
        foreach (var y in new[] { 420, 740, 1060 })
        {
            c.Cut(Box(150, y, 1620, 26, 6), Colour.Bark, 9, Wood(Colour.Ink, 9, .3f));
            // What is painted with. The countries' canvases cover it.
            for (var x = 480; x <= 1440; x += 480)
                DrawTools(c, x, y, (x + y) / 320 % 4);
        }
        c.LampGlow(Screen.Width, Screen.Height, .5f, .3f);
    }
}
