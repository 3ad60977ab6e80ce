using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.Windows;

/// <summary>Windows with shutters, in eight designs. They are drawn about their middle, 330 wide and 320 high.</summary>
static class WindowParts
{
    public const int Designs = 8;
    public const float Width = 330;
    public const float Height = 320;

    const float Rim = Width * .075f;

    static readonly (string Frame, string Leaf)[] colours =
    [
        (Colour.Cream, Colour.Teal),
        (Colour.Marigold, Colour.Coral),
        (Colour.Cream, Colour.Moss),
        (Colour.Rose, Colour.Plum),
        (Colour.Egg, Colour.Marigold),
        (Colour.Cream, "#A8445A"),
        (Colour.Marigold, Colour.Pine),
        (Colour.Lilac, Colour.Teal),
    ];

    static readonly string[] walls = ["#F6C978", "#F7D58F", "#F3B98A", "#CFE6DF"];

    /// <summary>Lies under the frame of a window whose partner has been found.</summary>
    public static void Glow(SKCanvas c, int design) =>
        c.Cut(Shape(design, Width + Rim * 5, Height + Rim * 5), Colour.Marigold, 8, Dots(Colour.Cream, 6, 28, .8f));

    /// <summary>The frame, and a look into an empty room.</summary>
    public static void Frame(SKCanvas c, int design)
    {
        var frame = colours[design].Frame;
        var print = design % 2 == 0 ? Stripes(Tone(frame, -.12f), 3, 16, 90, .5f) : null;
        c.Cut(Shape(design, Width + Rim * 2, Height + Rim * 2), frame, 7, print);
        var (room, wall) = (Shape(design, Width, Height), walls[design % walls.Length]);
        using var _ = c.InHole(room, wall, 12);
        Papers(wall)[design % 3](c, room.Bounds);
    }

    /// <summary>One shutter, closed. Its hinge is at x = 0.</summary>
    public static void Leaf(SKCanvas c, int design, int side)
    {
        var colour = Tone(colours[design].Leaf, side < 0 ? 0 : -.06f);
        var half =
            side < 0 ? Box(-Width, -Height, Width - .5f, 2 * Height, 0) : Box(.5f, -Height, Width, 2 * Height, 0);
        c.Cut(Move(And(Shape(design, Width, Height), half), -side * Width / 2, 0), colour, 0, Grain(colour, design));
        c.Cut(Move(Ornament(design), -side * Width / 4, 0), Tone(colour, .55f), 2, null, .3f);
        c.Cut(Oval(-side * Width * .44f, Height * .16f, Width * .03f), Colour.Marigold, 2, null, .2f);
    }

    /// <summary>The sill, on some with flowers.</summary>
    public static void Sill(SKCanvas c, int design)
    {
        var colour = Tone(colours[design].Frame, -.1f);
        c.Cut(Box(-Width / 2 - Rim * 2, Height / 2 + Rim * .5f, Width + Rim * 4, Rim * 1.5f, 5), colour, 7);
        if (design is not (1 or 5))
            return;
        for (var i = 0; i < 5; i++)
        {
            var (x, y) = (Width * (.18f * i - .36f), Height / 2 - Width * .13f);
            c.Cut(Strip(Line(x, Height / 2, x + 3, y), 4), Colour.Moss, 1.5f);
            c.Cut(Scallop(x + 3, y, Width * .065f, 6, .2f), i % 2 == 0 ? Colour.Coral : Colour.Cream, 3, null, .3f);
            c.Fill(Oval(x + 3, y, Width * .022f), Colour.Marigold);
        }
        var (top, bottom) = (Height / 2 - 6, Height / 2 + Width * .15f);
        c.Cut(Poly(5, -152, top, 152, top, 135, bottom, -135, bottom), Colour.Kraft, 6, Wood(Colour.Bark, 8, .4f));
    }

    /// <summary>A flower pot, which stands on the sill until the shutters open. 70 x 110.</summary>
    public static void Pot(SKCanvas c)
    {
        c.Cut(Strip(D("M0 -50 Q4 -78 -4 -94"), 7), Colour.Moss, 2);
        c.Cut(Scallop(-4, -98, 24, 7, .2f), Colour.Rose, 3);
        c.Cut(Oval(-4, -98, 9), Colour.Marigold, 1.5f);
        c.Cut(Poly(6, -30, -54, 30, -54, 22, 0, -22, 0), Colour.Coral, 4);
        c.Cut(Box(-35, -62, 70, 17, 5), Tone(Colour.Coral, .15f), 3);
    }

    /// <summary>A card on two threads, for a written word. 290 x 130.</summary>
    public static void Card(SKCanvas c)
    {
        c.Thread(-80, -190, -60);
        c.Thread(80, -190, -60);
        c.Cut(Box(-145, -66, 290, 132, 12), Colour.Cream, 0);
    }

    /// <summary>For a picture. Its tip points down to the left: who speaks there.</summary>
    public static void Bubble(SKCanvas c) =>
        c.Cut(Join(Oval(0, 0, 96, 88), Poly(8, -70, 30, -112, 86, -20, 76)), Colour.Cream, 0);

    static SKPath Shape(int design, float w, float h)
    {
        var (l, r, t, b) = (-w / 2, w / 2, -h / 2, h / 2);
        return design switch
        {
            0 or 5 => Arch(0, b, w, h),
            1 or 6 => Box(l, t, w, h, 10),
            2 => Poly(14, l, b, l, t + h * .2f, l + w * .24f, t, r - w * .24f, t, r, t + h * .2f, r, b),
            3 => D(
                $"M{l} {b} V{t + h * .4f} Q{l} {t + h * .12f} 0 {t - h * .03f} Q{r} {t + h * .12f} {r} {t + h * .4f} V{b}Z"
            ),
            4 => D(
                $"M{l} {b} V{t + h * .18f} Q{l + w * .02f} {t} {l + w * .25f} {t + 4} Q-8 {t + 6} 0 {t + h * .12f} Q8 {t + 6} {r - w * .25f} {t + 4} Q{r - w * .02f} {t} {r} {t + h * .18f} V{b}Z"
            ),
            _ => Poly(w * .3f, l, b, l, t, r, t, r, b),
        };
    }

    // Each its own: two alike would look like a pair.
    static SKPath Ornament(int design) =>
        design switch
        {
            0 => GameParts.SymbolShape("heart", 0, 0, Width * .085f),
            1 => Star(0, 0, Width * .1f, 5, .52f, -90, 3),
            2 => Oval(0, 0, Width * .075f),
            3 => GameParts.SymbolShape("diamond", 0, 0, Width * .09f),
            4 => GameParts.SymbolShape("triangle", 0, 0, Width * .08f),
            5 => GameParts.SymbolShape("square", 0, 0, Width * .075f),
            6 => Scallop(0, 0, Width * .07f, 4, .42f),
            _ => Minus(Oval(0, 0, Width * .09f), Oval(Width * .045f, -Width * .02f, Width * .075f)),
        };

    static Print Grain(string colour, int design) =>
        design switch
        {
            0 or 3 or 6 => Stripes(Tone(colour, -.28f), 5, Height * .085f, 90, .55f),
            1 or 4 => Wood(Tone(colour, -.4f), 15, .4f, true),
            _ => Stripes(Tone(colour, .2f), 6, 26, 45, .45f),
        };

    static Print[] Papers(string wall) =>
        [Stripes(Tone(wall, .35f), 12, 34, 0, .5f), Dots(Tone(wall, .4f), 6, 34, .6f), Check(Tone(wall, .5f), 40, .4f)];
}
