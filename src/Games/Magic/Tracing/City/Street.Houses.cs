using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

// Sky and houses, by day and by night.
static partial class Street
{
    const string Window = "#FFE0A0";
    const float Foot = 1260;

    static readonly (float X, float Width, float Top, string Wall, string Roof)[] houses =
    [
        (330, 330, 800, "#D7906E", "flat"),
        (1660, 330, 740, "#8E7BA0", "flat"),
        (96, 250, 690, "#E6BC85", "flat"),
        (1880, 220, 640, "#D7906E", "spire"),
        (1000, 860, 846, "#C25F4B", "flat"),
    ];

    static void DrawDay(SKCanvas c) => Backdrop.Sky(c, "#A8D0DE", "#F1EBD2", 760);

    static void DrawNight(SKCanvas c)
    {
        Backdrop.Sky(c, "#2A2A4C", "#5B3C66", 900, Flecks(Colour.Sand, 60, 6, 6));
        foreach (
            var (x, y, size) in new[]
            {
                (420, 120, 20),
                (760, 210, 15),
                (1180, 130, 19),
                (1420, 230, 14),
                (620, 330, 13),
            }
        )
            c.Cut(Craft.Star(x, y, size), "#FFE7AE", 4);
    }

    static void DrawTowers(SKCanvas c)
    {
        foreach (
            var (x, width, top, roof) in new[]
            {
                (60f, 170f, 470f, "flat"),
                (240f, 130f, 380f, "spire"),
                (400f, 160f, 520f, "steps"),
                (590f, 150f, 420f, "flat"),
                (1390f, 150f, 380f, "steps"),
                (1560f, 140f, 470f, "spire"),
                (1720f, 170f, 420f, "flat"),
                (1890f, 150f, 500f, "steps"),
            }
        )
            DrawHouse(c, x, width, top, roof == "spire" ? "#B7CFD3" : "#C6D8D2", roof, isFar: true);
    }

    static void DrawHouses(SKCanvas c)
    {
        foreach (var house in houses)
            DrawHouse(c, house.X, house.Width, house.Top, house.Wall, house.Roof);
        foreach (var x in new[] { 544, 824 })
        {
            c.Cut(Strip(D($"M{x} 850 V800"), 10), Colour.Plum, 3);
            c.Cut(Oval(x, 796, 15), Colour.Plum, 4);
        }
    }

    // At night it is warm and bright behind them, unless another house stands in front.
    static void DrawLitWindows(SKCanvas c)
    {
        foreach (var (i, house) in houses.Index())
        foreach (var (pane, isLit) in WindowsOf(house.X, house.Width, house.Top, 74))
            if (isLit && !houses[(i + 1)..].Any(other => Math.Abs(pane.Bounds.MidX - other.X) < other.Width / 2 + 30))
                c.Fill(pane, "#FFDD92");
    }

    static void DrawHouse(SKCanvas c, float x, float width, float top, string wall, string roof, bool isFar = false)
    {
        var (lift, dark) = (isFar ? 7 : 12, Tone(wall, -0.3f));
        if (roof == "steps")
            c.Cut(Box(x - width * 0.28f, top - 130, width * 0.56f, 200, 5), Tone(wall, 0.08f), lift);
        if (roof == "spire")
        {
            var tip = top - width * 0.95f;
            c.Cut(Poly(5, x - width * 0.42f, top + 10, x, tip, x + width * 0.42f, top + 10), Tone(wall, -0.18f), lift);
            c.Cut(Oval(x, tip, 9), Colour.Marigold, 3);
        }
        c.Cut(Box(x - width / 2, top, width, Foot - top, 5), wall, lift);
        foreach (var (pane, isLit) in WindowsOf(x, width, top, isFar ? 44 : 74))
            c.Fill(pane, isLit ? (isFar ? Tone(wall, 0.32f) : Window) : dark, isLit ? 0.9f : 0.42f);
        c.Cut(Box(x - width / 2 - 9, top - 9, width + 18, 22, 5), Tone(wall, 0.25f), 5);
    }

    static IEnumerable<(SKPath Pane, bool IsLit)> WindowsOf(float x, float width, float top, float apart)
    {
        var count = Math.Max(2, (int)(width / apart));
        var (grid, dice) = (width / count, new Random((int)x));
        for (var y = top + grid * 0.5f; y < Foot; y += grid * 1.15f)
        for (var i = 0; i < count; i++)
            yield return (Box(x - width / 2 + grid * (i + 0.24f), y, grid * 0.52f, grid * 0.64f, 4), dice.Next(2) == 0);
    }
}
