/*
 * Draws button signs around the canvas's origin, each from one or more paper cuts laid in order,
 * so a later cut covers an earlier one. Signs that turn or mirror the canvas save it first and
 * restore it afterwards, so that later drawing is unaffected. Text draws nothing when called: it
 * returns an action that draws the word on the canvas it is given.
 */
namespace Corvanta.Look.Paper;

/// <summary>Cream signs for buttons of radius 74; Controls scales them.</summary>
public static class Signs
{
    /// <summary>
    /// Text takes Colour.Cream directly, so a change here alone would not reach its letters.
    /// </summary>
    static readonly string K = Colour.Cream;

    /// <summary>Play.</summary>
    public static void Play(SKCanvas c) => c.Cut(Poly(12, -24, -42, 46, 0, -24, 42), K, 3);

    /// <summary>Pause.</summary>
    public static void Pause(SKCanvas c)
    {
        c.Cut(Box(-32, -38, 24, 76, 8), K, 3);
        // The bars span -32 to -8 and 8 to 32, which keeps the pair centred.
        c.Cut(Box(8, -38, 24, 76, 8), K, 3);
    }

    /// <summary>Home.</summary>
    public static void Home(SKCanvas c)
    {
        c.Cut(Poly(5, -28, 30, -28, -4, -44, -4, 0, -42, 44, -4, 28, -4, 28, 30), K, 3);
        // Must follow the house to show on it; its foot at 31 reaches just past the wall's at 30.
        c.Cut(D("M-9 31 V12 Q-9 3 0 3 Q9 3 9 12 V31Z"), Colour.Bark, 1);
    }

    /// <summary>Add.</summary>
    public static void Plus(SKCanvas c) => c.Cut(Join(Box(-40, -11, 80, 22, 9), Box(-11, -40, 22, 80, 9)), K, 3);

    /// <summary>Take away.</summary>
    public static void Minus(SKCanvas c) => c.Cut(Box(-38, -11, 76, 22, 9), K, 3);

    /// <summary>Done.</summary>
    public static void Check(SKCanvas c) => c.Cut(Strip(D("M-34 2 L-10 28 L36 -26"), 20), K, 3);

    /// <summary>Close.</summary>
    public static void Cross(SKCanvas c) =>
        c.Cut(Join(Strip(D("M-26 -26 L26 26"), 19), Strip(D("M26 -26 L-26 26"), 19)), K, 3);

    /// <summary>Back.</summary>
    public static void Back(SKCanvas c) =>
        c.Cut(Join(Strip(D("M8 -34 L-26 0 L8 34"), 18), Strip(D("M-22 0 H38"), 18)), K, 3);

    /// <summary>Onwards.</summary>
    public static void Next(SKCanvas c)
    {
        c.Save();
        // Back's tip at x = -26 lands at 26, so any change to Back shows here too.
        c.Scale(-1, 1);
        Back(c);
        c.Restore();
    }

    /// <summary>Once more.</summary>
    public static void Again(SKCanvas c)
    {
        using var a = new SKPathBuilder();
        // From -40 degrees, 290 clockwise ends at 250 and leaves a gap of 70 at the top right. The
        // arrowhead sits over the arc's start, near (25, -21).
        a.AddArc(new SKRect(-32, -32, 32, 32), -40, 290);
        c.Cut(Join(Strip(a.Detach(), 15), Poly(4, 8, -20, 44, -38, 42, 4)), K, 3);
    }

    /// <summary>Say it again.</summary>
    public static void Speaker(SKCanvas c)
    {
        c.Cut(Poly(5, -40, -13, -20, -13, 4, -34, 4, 34, -20, 13, -40, 13), K, 3);
        c.Cut(Strip(D("M18 -14 Q28 0 18 14"), 8), K, 2);
        c.Cut(Strip(D("M32 -26 Q50 0 32 26"), 8), K, 2);
    }

    /// <summary>Music.</summary>
    public static void Note(SKCanvas c) =>
        c.Cut(
            Join(
                Oval(-24, 26, 15, 12),
                Oval(24, 18, 15, 12),
                Strip(D("M-13 24 V-30 L35 -38 V16"), 8),
                Poly(3, -17, -36, 39, -46, 39, -24, -17, -14)
            ),
            K,
            3
        );

    /// <summary>Locked.</summary>
    public static void Lock(SKCanvas c)
    {
        c.Cut(Strip(D("M-18 -4 V-20 Q-18 -40 0 -40 Q18 -40 18 -20 V-4"), 10), K, 2);
        // Starts at -8, above the shackle's ends at -4, and so hides them.
        c.Cut(Box(-31, -8, 62, 46, 10), K, 3);
        c.Cut(Join(Oval(0, 10, 7), Box(-3.5f, 10, 7, 16, 3)), Colour.Ink, .5f, null, 0);
    }

    /// <summary>Unlock.</summary>
    public static void Key(SKCanvas c)
    {
        c.Save();
        c.RotateDegrees(-38);
        // The shaft starts at -8, between the hole's edge at -17 and the disc's at -3, so it joins
        // the ring without entering the hole. Craft.Minus needs its class name because this
        // class's own Minus hides it.
        c.Cut(
            Join(
                Craft.Minus(Oval(-24, 0, 21), Oval(-26, 0, 9)),
                Box(-8, -6, 54, 12, 4),
                Box(26, 0, 9, 18, 3),
                Box(39, 0, 8, 14, 3)
            ),
            K,
            3
        );
        c.Restore();
    }

    /// <summary>Change.</summary>
    public static void Pencil(SKCanvas c)
    {
        c.Save();
        // Swings the point from straight below to the lower left, about (-31, 34).
        c.RotateDegrees(42);
        c.Cut(Poly(3, -11, -44, 11, -44, 11, 22, 0, 46, -11, 22), K, 3);
        c.Cut(Poly(2, -11, -44, 11, -44, 11, -30, -11, -30), Colour.Rose, 1);
        // At y = 35 the taper from 11 to 0 is about 5 wide on either side, so the lead follows the
        // pencil's edges.
        c.Cut(Poly(1, -5, 35, 5, 35, 0, 46), Colour.Ink, .5f, null, 0);
        c.Restore();
    }

    /// <summary>Night.</summary>
    public static void Moon(SKCanvas c) => c.Cut(Craft.Minus(Oval(0, 0, 36), Oval(17, -11, 30)), K, 3);

    /// <summary>Hint.</summary>
    public static void Bulb(SKCanvas c)
    {
        c.Cut(Join(Oval(0, -10, 28), Poly(4, -14, 10, 14, 10, 11, 26, -11, 26)), K, 3);
        c.Cut(Box(-11, 28, 22, 12, 4), Colour.Marigold, 1.5f);
    }

    /// <summary>Somebody listens.</summary>
    public static void Microphone(SKCanvas c)
    {
        c.Cut(Box(-16, -46, 32, 58, 16), K, 3);
        c.Cut(Strip(D("M-28 -8 Q-28 26 0 26 Q28 26 28 -8"), 8), K, 2);
        // The stem runs from the cradle's lowest point at 26 to 42, overlapping the foot that
        // starts at 38.
        c.Cut(Join(Box(-4, 26, 8, 16, 0), Box(-20, 38, 40, 8, 4)), K, 2);
    }

    /// <summary>Grown-ups.</summary>
    public static void Family(SKCanvas c)
    {
        c.Cut(Join(Oval(-18, -24, 15), D("M-42 34 Q-42 -8 -18 -8 Q6 -8 6 34Z")), K, 3);
        // Drawn second because the bodies overlap between x = 3 and 6, where the smaller figure
        // stands in front.
        c.Cut(Join(Oval(22, -2, 12), D("M3 34 Q3 12 22 12 Q41 12 41 34Z")), Colour.Sand, 3);
    }

    /// <summary>A letter or short word as a sign.</summary>
    public static Action<SKCanvas> Text(string s, float size = 70) =>
        c => c.Word(s, 0, size * .34f, size, Colour.Cream, lift: 2.5f);
}
