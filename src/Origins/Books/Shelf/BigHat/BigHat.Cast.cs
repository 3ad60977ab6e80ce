/*
 * Gives the picture book its cast and its hat. A figure is a Fellow made of colours, proportions
 * and small drawing callbacks, some of which read the pose, and the pages place it through Draw,
 * Head or Curled. Beak serves the hen and the chick, Tuft the chick. Hat and Bowl draw one hat the
 * right way up and upside down, and both paint from back to front, so the order of their cuts
 * decides what hides what.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// Everybody in it, the hat included.
public static partial class BigHat
{
    /// <summary>
    /// Bed and Egg draw the hat with shapes of their own and tint this same red, so a change here
    /// reaches them too. The dark insides have fixed colours and do not follow.
    /// </summary>
    const string Red = "#D9482F";
    const string Straw = "#E8BC5A";

    /// <summary>One of her ears is grey.</summary>
    static readonly Fellow Dot = Rabbits.Of(Colour.Cream, "#A9A3B8") with
    {
        Clothes = (c, trunk) =>
        {
            c.Cut(And(trunk, Box(-120, -92, 260, 120, 6)), Colour.Moss, 2.5f, Dots(Colour.Cream, 5, 24, .8f));
            // The straps run down to -84 and the bib begins at -92, so they overlap by 8 and leave
            // no gap.
            foreach (var side in new[] { -1, 1 })
                c.Cut(And(trunk, Strip(D($"M{side * 26} -150 V-84"), 12)), Tone(Colour.Moss, -.15f), 2);
        },
    };

    /// <summary>The scarecrow whose hat it is. Nobody sees him but who looks at the pictures.</summary>
    static readonly Fellow Rags = new(Colour.Sand)
    {
        Tall = 1.5f,
        Wide = .86f,
        Eye = 11,
        Sleeve = Colour.Plum,
        Leg = Colour.Kraft,
        Shoe = Colour.Bark,
        // Straw wherever his head is not bald.
        Behind = (c, _) =>
        {
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 6; i++)
                    using (c.At(side * (62 + i % 2 * 6), -24 + i * 13, rot: side * (58 + i * 13)))
                        c.Cut(Strip(D("M0 0 Q4 -22 0 -46"), 7), i % 2 == 0 ? Straw : "#CF9A3E", 2);
        },
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, Colour.Plum, 2, Check(Tone(Colour.Plum, .3f), 34, .5f));
            c.Cut(Box(-40, -96, 36, 34, 3), Colour.Marigold, 2, Dots(Colour.Coral, 3, 11));
            // Turned by 160 to 202 degrees, a stroke that points up hangs down, so the seven
            // straws fan out below the neck.
            for (var i = 0; i < 7; i++)
                using (c.At(-30 + i * 10, -184, rot: 160 + i * 7))
                    c.Cut(Strip(D("M0 0 V-34"), 6), i % 2 == 0 ? Straw : "#CF9A3E", 1.5f);
        },
        Snout = (c, p) =>
        {
            Faces.Lips(c, 0, 18, 15, p.Mouth);
            c.Cut(Poly(5, -9, -14, 9, -14, 2, 12), Colour.Coral, 3);
        },
        Top = c => c.Cut(Box(18, -58, 34, 26, 3), Colour.Egg, 2, Dots(Colour.Teal, 2.5f, 10)),
    };

    static readonly Fellow Hen = new("#E9A23B")
    {
        Wide = 1.35f,
        Belly = "#F6CF84",
        Sleeve = "#C97A2B",
        Leg = Colour.Marigold,
        Shoe = Colour.Marigold,
        Behind = (c, _) =>
            c.Cut(Join(Oval(-20, -72, 15, 18), Oval(2, -80, 17, 22), Oval(24, -72, 14, 17)), Colour.Coral, 4),
        Snout = (c, p) =>
        {
            c.Cut(Join(Oval(-7, 26, 9, 13), Oval(8, 26, 9, 13)), Colour.Coral, 2);
            Beak(c, p, 1);
        },
        Tail = c =>
        {
            foreach (var turn in new[] { 20, 50, 80 })
                c.Cut(Move(Backdrop.LeafShape(92, 24), 0, 0, 1, turn), turn == 50 ? "#C97A2B" : "#7A4B2E", 3);
        },
    };

    static readonly Fellow Chick = new("#F8D25C")
    {
        Eye = 15,
        Leg = Colour.Coral,
        Shoe = Colour.Coral,
        Behind = (c, _) => Tuft(c, 0, -60, 3, 20, "#F8D25C"),
        Snout = (c, p) => Beak(c, p, .9f),
    };

    static void Beak(SKCanvas c, Pose p, float s)
    {
        // The lower half goes first, so that the upper one covers its root. Its tip reaches 26
        // against 14, and the difference shows as the open beak. Other mouths, such as "smile",
        // leave it shut.
        if (p.Mouth is "open" or "o")
            c.Cut(Move(Poly(4, -13, 2, 13, 2, 0, 26), 0, 0, s), Colour.Bark, 1.5f);
        c.Cut(Move(Poly(5, -18, -8, 0, -16, 18, -8, 0, 14), 0, 0, s), Colour.Coral, 2.5f);
    }

    static void Tuft(SKCanvas c, float x, float y, int blades, float length, string colour)
    {
        for (var i = 0; i < blades; i++)
        {
            // Centres the blades on x: three of them lean by -12, 0 and 12, and their tips stand
            // 21.6 apart. The 2f keeps the half when the count is even.
            var lean = (i - (blades - 1) / 2f) * 12;
            c.Cut(
                Strip(
                    D($"M{x + lean * .4f} {y + 8} Q{x + lean * .6f} {y - length * .6f} {x + lean * 1.8f} {y - length}"),
                    6
                ),
                colour,
                2
            );
        }
    }

    /// <summary>The hat as it is worn. Its brim stands on (x, y). 860 × 540.</summary>
    internal static void Hat(SKCanvas c, float x, float y, float s, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(
            D("M-262 -20 L-206 -430 Q-190 -520 -96 -496 Q0 -452 96 -496 Q190 -520 206 -430 L262 -20Z"),
            Red,
            14,
            Stripes(Tone(Red, -.16f), 10, 46, 0, .7f)
        );
        c.Cut(
            D("M-268 -16 L-252 -120 Q0 -70 252 -120 L268 -16 Q0 40 -268 -16Z"),
            Colour.Marigold,
            6,
            Dots(Colour.Cream, 8, 50, .7f)
        );
        // The brim goes last, because it has to cover the lower edges of the crown and the band.
        c.Cut(
            D("M-430 -10 Q-300 -46 -262 -34 Q0 24 262 -34 Q300 -46 430 -10 Q330 66 0 70 Q-330 66 -430 -10Z"),
            Tone(Red, -.06f),
            12
        );
    }

    /// <summary>Upside down, with whoever sits in it. It stands on its top. 860 × 520.</summary>
    static void Bowl(SKCanvas c, float x, float y, float s, Action? inside = null, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Oval(0, -436, 430, 82), Tone(Red, -.1f), 10);
        c.Cut(Oval(0, -436, 268, 50), "#6B2230", 3);
        // Runs in the hat's own coordinates, scaled and turned with it, after the dark opening and
        // before the wall. A figure set down at y = -330 thus has its feet hidden.
        inside?.Invoke();
        c.Cut(
            D("M-266 -430 Q0 -350 266 -430 L208 -50 Q190 14 96 0 Q0 -30 -96 0 Q-190 14 -208 -50Z"),
            Red,
            8,
            Stripes(Tone(Red, -.16f), 10, 46, 0, .7f)
        );
        c.Cut(
            D("M-268 -426 Q0 -346 268 -426 L254 -318 Q0 -250 -254 -318Z"),
            Colour.Marigold,
            4,
            Dots(Colour.Cream, 8, 50, .7f)
        );
        // The near half of the brim, cut off at -436, the middle of the oval. Drawn once more on
        // top, it passes in front of whoever sits inside.
        using var front = And(Minus(Oval(0, -436, 430, 82), Oval(0, -448, 268, 54)), Box(-500, -436, 1000, 120, 0));
        c.Cut(front, Tone(Red, .04f), 8);
    }
}
