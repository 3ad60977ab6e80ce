using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>A box with eleven pans, a country in each.</summary>
static class PaintBox
{
    const float PanSide = 262;

    static readonly TECHNIQUES[] order = Enum.GetValues<TECHNIQUES>();
    static readonly Vector2 middle = new(800, 610);

    public static readonly Sheet Sheet = new("art box") { Zoom = 1.35f };
    public static readonly Sprite Table = Sheet.Add("table", DrawTable, area: Sheet.WholeScreen);

    static readonly Sprite[] pans =
    [
        .. order.Select((technique, i) => Sheet.Add($"pan {technique}", c => DrawPan(c, i), lift: 5)),
    ];

    public static (Sprite Picture, Vector2 Place) PanOf(Course course)
    {
        var i = Array.IndexOf(order, course.Technique);
        var place = PlaceOf(i);
        return (pans[i], Screen.Spot(middle.X + place.X, middle.Y + place.Y));
    }

    // Three in the middle of the first row, then four and four.
    static Vector2 PlaceOf(int i) => new(((i + 1) % 4 - (i < 3 ? 2 : 1.5f)) * PanSide, ((i + 1) / 4 - 1) * 300);

    static void DrawPan(SKCanvas c, int i)
    {
        var ground = ArtWorks.Grounds[i];
        c.Cut(Box(-121, -138, 246, 278, 34), Tone(ground, -.22f), 0);
        using var _ = c.InHole(Box(-110, -124, 220, 250, 26), ground, 10);
        ArtWorks.Draw(c, i, 0, i == 8 ? 6 : 0, .27f);
    }

    static void DrawTable(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#F3E3C4", 0, Wood("#D9C097", 60, .35f), 0, .5f);
        foreach (
            var (x, y, r, colour) in new[]
            {
                (1560f, 180f, 90f, Colour.Egg),
                (1800f, 330f, 54f, Colour.Rose),
                (1340f, 1120f, 70f, Colour.Marigold),
                (120f, 1010f, 80f, Colour.Lilac),
                (1830f, 1080f, 60f, Colour.Leaf),
            }
        )
            c.Cut(
                Join(Leafy(x, y, r, r * .9f, 9, (int)r, .16f), Oval(x + r * 1.3f, y - r * .5f, r * .17f)),
                Tone(colour, .3f),
                1.5f
            );
        c.Cut(Box(middle.X - 586, middle.Y - 506, 1172, 1012, 70), "#7A5C9A", 16, Dots("#937AB0", 7, 60, .6f));
        c.Cut(Box(middle.X - 548, middle.Y - 468, 1096, 936, 46), Colour.Cream, 4);
        for (var i = 0; i < order.Length; i++)
            using (c.At(middle.X + PlaceOf(i).X, middle.Y + PlaceOf(i).Y))
                DrawPan(c, i);
        c.Ground(1640, 1120, 420);
        c.LampGlow(Screen.Width, Screen.Height, .3f, .14f);
    }
}
