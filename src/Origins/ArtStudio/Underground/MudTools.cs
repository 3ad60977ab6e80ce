/*
 * Turns a tool's name and a colour into marks of mud. Brush answers with a paint, which is either
 * a Furrow or a Garland of small prints, while Lump draws one splat, fist or hand as an image of
 * its own. The prints come from DrawPrint, which draws on whatever canvas it is given and so also
 * serves the pictures on the tools. Names tie it all together: each method switches on them and
 * has a fallback, so an unknown name draws something and does not throw.
 */
using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>What leaves marks in mud.</summary>
static class MudTools
{
    /// <summary>How a tool sounds, by its name.</summary>
    public static readonly IReadOnlyDictionary<string, string> Sounds = new Dictionary<string, string>
    {
        ["Finger"] = "FINGER1",
        ["Hand"] = "FINGER2",
        ["Fork"] = "FORK",
        ["Cat"] = "CAT",
        ["Duck"] = "DUCK",
        ["Horse"] = "HORSE",
        ["Rabbit"] = "RABBIT",
        ["Deer"] = "DEER",
        ["Lizard"] = "LIZARD",
        ["Bird"] = "BIRD",
    };

    /// <summary>
    /// Cat, Horse, Deer and Lizard share the last case, and so does a name nobody knows, which gets
    /// the default print. The numbers after the width lie evenly around zero, as with Hand: -66,
    /// -22, 22, 66, each 44 from the next.
    /// </summary>
    public static IPaint Brush(string name, string colour) =>
        name switch
        {
            "Finger" => new Furrow(colour, 62, 0),
            "Hand" => new Furrow(colour, 40, -66, -22, 22, 66),
            "Fork" => new Furrow(colour, 17, -36, -12, 12, 36),
            "Duck" or "Bird" => new Garland(62, 17, Print(name, colour)),
            "Rabbit" => new Garland(88, 0, Print(name, colour)),
            _ => new Garland(66, 24, Print(name, colour)),
        };

    /// <summary>Something that lands all at once.</summary>
    public static SKImage Lump(string name, string colour, int number) =>
        Garland.Link(
            150,
            c =>
            {
                // Only a splat uses the number; a fist or hand looks the same each time. Any name
                // but Splat and Fist ends up as the hand, track 0 at 1.7.
                if (name == "Splat")
                    Splat(c, colour, number);
                else
                    ArtWorks.Track(c, name == "Fist" ? 1 : 0, 0, 0, name == "Fist" ? 1.5f : 1.7f, 0, colour);
            }
        );

    public static void DrawPrint(SKCanvas c, string name, string colour)
    {
        switch (name)
        {
            case "Duck":
                ArtWorks.Mud(
                    c,
                    D(
                        "M0 30 C-12 10 -30 -10 -42 -34 C-26 -30 -18 -26 -12 -22 C-8 -32 -4 -40 0 -44 C4 -40 8 -32 12 -22 C18 -26 26 -30 42 -34 C30 -10 12 10 0 30Z"
                    ),
                    colour
                );
                break;
            case "Bird":
                using (c.At(0, 0, .82f))
                    ArtWorks.Track(c, 6, 0, 0, 1, 0, colour);
                break;
            // The inner oval ends at y 28 and the outer at 34, so the oval alone would leave a
            // closed ring. The box runs from 14 to 40 and cuts through that rim, which opens the
            // shoe at the bottom.
            case "Horse":
                ArtWorks.Mud(c, Minus(Oval(0, 0, 30, 34), Join(Oval(0, 10, 15, 18), Box(-12, 14, 24, 26, 2))), colour);
                break;
            case "Deer":
                ArtWorks.Mud(c, Join(Oval(-11, 0, 11, 27), Oval(11, 0, 11, 27)), colour);
                break;
            case "Rabbit":
                ArtWorks.Mud(
                    c,
                    Join(Oval(-24, -16, 12, 26), Oval(24, -16, 12, 26), Oval(-8, 26, 9, 11), Oval(9, 36, 9, 11)),
                    colour
                );
                break;
            // Five toes fan out from one point: k runs from -2 to 2, so the tips lie at (0, -24),
            // (±14, -17) and (±28, -10), the middle one reaching highest.
            case "Lizard":
                ArtWorks.Mud(
                    c,
                    Join([
                        Oval(0, 8, 13),
                        .. Enumerable.Range(-2, 5).Select(k => Strip(D($"M0 6 L{k * 14} {-24 + Math.Abs(k) * 7}"), 7)),
                    ]),
                    colour
                );
                break;
            default:
                using (c.At(0, -4, .6f))
                    ArtWorks.Track(c, 3, 0, 0, 1, 0, colour);
                break;
        }
    }

    static SKImage Print(string name, string colour) => Garland.Link(62, c => DrawPrint(c, name, colour));

    static void Splat(SKCanvas c, string colour, int number)
    {
        // The number seeds the dice, so the same number gives the same splat again. That holds
        // only while the dice are thrown in the same order.
        var dice = new Random(number);
        var size = 62 + dice.Next(26);
        // Lazy: the dice for the drops are thrown when the list is spread into Join below. Going
        // through it a second time would give other drops.
        var drops = Enumerable
            .Range(0, 7)
            .Select(i =>
            {
                // Each drop has its own slice of the circle. The last one starts at 5.4 and ends
                // before 5.9, short of the full 6.28, so it does not run into the first.
                var (sin, cos) = MathF.SinCos(i * 0.9f + dice.NextSingle() * 0.5f);
                var far = size * (1.15f + 0.5f * dice.NextSingle());
                return Join(
                    Oval(cos * far, sin * far, 7 + dice.Next(9)),
                    Strip(Line(0, 0, cos * far * .85f, sin * far * .85f), 6 + dice.Next(7))
                );
            });
        ArtWorks.Mud(c, Join([Leafy(0, 0, size, size * .92f, 9, number, .16f), .. drops]), colour);
        c.Fill(Oval(-size * .3f, -size * .36f, size * .24f, size * .14f), Colour.Cream, .35f);
    }
}
