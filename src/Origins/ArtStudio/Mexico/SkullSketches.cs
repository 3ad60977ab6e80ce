/*
 * Draws the five sketches of the skull and the lid for its wink. Draw lays the ground, then the
 * scenery of the activity, then the blank skull; DrawFace adds eyes, nose and teeth, alike for
 * each activity. Shapes are set around the middle of the picture, with y pointing down. SkullPaint
 * uses Skull and PlaceOfEye too, so changing them also moves the area that takes paint and the
 * winking lids.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>One smiling skull of sugar in five places where people remember.</summary>
static class SkullSketches
{
    static readonly string[] grounds = ["#2F9A9A", "#E0703A", "#D9587A", "#2A2A5C", "#86B04F"];

    /// <summary>
    /// Draw reads Skull and Heart, whose initialisers run after this one, so it must not be called
    /// before they are done.
    /// </summary>
    public static Sketches All { get; } = new("Mexico_Skull", "#2F9A9A", Draw, DrawFace);

    public static SKPath Skull { get; } =
        D(
            "M0 -462 C308 -462 462 -266 442 -56 C434 84 350 140 322 210 C308 350 252 448 0 456 C-252 448 -308 350 -322 210 C-350 140 -434 84 -442 -56 C-462 -266 -308 -462 0 -462Z"
        );

    /// <summary>A lid that shuts the right eye; mirrored, the left one.</summary>
    public static void DrawLid(SKCanvas c)
    {
        // With a radius of 68 it hides the cream of the open eye, which has 64, and leaves the
        // marigold ring of 80 showing.
        c.Cut(Oval(0, 0, 68), Colour.Cream, 0);
        Look.Cast.Faces.Eye(c, 0, 6, 46, "happy");
    }

    /// <summary>
    /// Pixels from the middle of the picture, for the right eye; the left one is had by mirroring
    /// x.
    /// </summary>
    public static Vector2 PlaceOfEye => new(166, -44);

    static void Draw(SKCanvas c, int activity)
    {
        // Activities count from 1 to 5, and another number throws here. Activity 1 has no case
        // below and keeps its plain stripes.
        var ground = grounds[activity - 1];
        c.Cut(Box(-530, -530, 1060, 1060, 0), ground, 0, Stripes(Tone(ground, .12f), 40, 100, 0, .5f), 0);
        switch (activity)
        {
            case 2:
                foreach (
                    var (x, y, r) in new[]
                    {
                        (-430f, -430f, 84f),
                        (430f, -410f, 74f),
                        (-450f, 420f, 76f),
                        (440f, 430f, 90f),
                        (-470f, 20f, 56f),
                    }
                )
                    Marigold(c, x, y, r);
                break;
            case 3:
                foreach (
                    var (x, y, s, r) in new[]
                    {
                        (-430f, -410f, 1.2f, -14f),
                        (440f, -430f, .9f, 18f),
                        (-450f, 420f, .9f, 16f),
                        (440f, 410f, 1.3f, -12f),
                    }
                )
                    c.Cut(Move(Heart, x, y, s, r), Colour.Cream, 5);
                break;
            case 4:
                // A fixed seed puts the stars in the same places at each drawing. Each star takes
                // three throws, for x, y and size, so one throw more would shift those that
                // follow. Sizes run from 7 to 20, and 14 of the 40 stars are marigold.
                var dice = new Random(6);
                for (var i = 0; i < 40; i++)
                    c.Fill(
                        Star(dice.Next(-500, 500), dice.Next(-500, 500), 7 + dice.Next(14)),
                        i % 3 == 0 ? Colour.Marigold : Colour.Cream,
                        .8f
                    );
                Backdrop.CrescentMoon(c, -420, -400, 70);
                break;
            case 5:
                // Eight flags, 120 wide and 132 apart, reach from -520 to 524. Each point starts
                // at -438, two pixels above the lower edge of its box, so that Join leaves no gap.
                for (var i = 0; i < 8; i++)
                    c.Cut(
                        Join(
                            Box(-520 + i * 132, -520, 120, 84, 2),
                            Poly(2, -520 + i * 132, -438, -460 + i * 132, -392, -400 + i * 132, -438)
                        ),
                        new[] { Colour.Coral, Colour.Marigold, Colour.Lilac, Colour.Egg }[i % 4],
                        5
                    );
                c.BothSides(() => Guitar(c, 440, 400));
                break;
        }
        // Cut last, so that it covers whatever scenery reaches behind it, such as stars thrown
        // near the middle.
        c.Cut(Skull, Colour.Cream, 14);
    }

    static void DrawFace(SKCanvas c, int activity)
    {
        c.BothSides(() =>
        {
            c.Cut(Scallop(PlaceOfEye.X, PlaceOfEye.Y, 106, 9, .1f), Colour.Coral, 5);
            c.Cut(Oval(PlaceOfEye.X, PlaceOfEye.Y, 80), Colour.Marigold, 3);
            c.Cut(Oval(PlaceOfEye.X, PlaceOfEye.Y, 64), Colour.Cream, 2);
            // Three pixels nearer to the nose than the rings; BothSides mirrors that for the left
            // eye.
            Look.Cast.Faces.Eye(c, PlaceOfEye.X - 3, PlaceOfEye.Y + 2, 46, "open");
        });
        c.Cut(D("M0 70 C-42 70 -62 140 -34 152 Q0 140 0 118 Q0 140 34 152 C62 140 42 70 0 70Z"), Colour.Plum, 2);
        c.Cut(Strip(D("M-184 246 Q0 376 184 246"), 17), Colour.Plum, 1.5f);
        // Teeth climb with the square of their distance from the middle, to follow the smile: the
        // middle one spans 284 to 336, the outer ones, at 144 to either side, 230 to 282.
        for (var i = -3; i <= 3; i++)
            c.Cut(Box(i * 48 - 5, 310 - i * i * 6 - 26, 10, 52, 5), Colour.Plum, 1, null, .2f);
    }

    static SKPath Heart { get; } =
        D("M0 60 C-90 0 -80 -70 -36 -72 C-12 -72 0 -54 0 -40 C0 -54 12 -72 36 -72 C80 -70 90 0 0 60Z");

    static void Marigold(SKCanvas c, float x, float y, float r)
    {
        // Each smaller ring lies on the one before: r = 84 gives 84, then about 57 and 30.
        c.Cut(Scallop(x, y, r, 12, .1f), Colour.Marigold, 6);
        c.Cut(Scallop(x, y, r * .68f, 10, .12f), Colour.Coral, 4);
        c.Cut(Scallop(x, y, r * .36f, 8, .14f), Colour.Marigold, 3);
    }

    static void Guitar(SKCanvas c, float x, float y)
    {
        using var _ = c.At(x, y, .9f, 24);
        // The neck goes first: its end at -50 disappears under the body, which begins at -86.
        c.Cut(Box(-12, -210, 24, 160, 5), Colour.Bark, 5);
        c.Cut(Join(Oval(0, -30, 56), Oval(0, 48, 76)), Colour.Kraft, 7, Wood(Colour.Bark, 10, .4f, true));
        c.Cut(Oval(0, 0, 24), "#4A2E30", 2);
    }
}
