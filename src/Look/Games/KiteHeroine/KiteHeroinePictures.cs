/*
 * Paints one complete 1920 × 1200 scene of the heroine flying her ring above a town at evening.
 * The scene is built from back to front: sky, cloud bands, sun, two rows of houses, ring, balls,
 * ribbon, heroine, foreground leaves, buttons and finally the light. Ring, balls and heroine are
 * placed by angle on one circle, so the centre, radius and start angle set at the top move them
 * together.
 */
using Corvanta.Look.Games.GameEndings;

namespace Corvanta.Look.Games.KiteHeroine;

/// <summary>Reference picture of the kite heroine.</summary>
public static class KiteHeroinePictures
{
    /// <summary>A row of houses on y; lit = windows.</summary>
    public static void Roofs(SKCanvas c, float y, string wall, string roof, int seed, float s = 1, bool lit = true)
    {
        // The seed fixes the row through the order of the draws. An unlit row skips the two window
        // draws per house, so the same seed gives other houses from the second one on.
        var r = new Random(seed);
        // The step is at the end of the body, since it depends on the random width. s has to be
        // positive, or x might not advance and the loop would not end.
        for (float x = -60; x < 1980; )
        {
            float w = (150 + r.Next(90)) * s;
            float h = (60 + r.Next(120)) * s;
            float rh = (60 + r.Next(70)) * s;
            int k = r.Next(3);
            string wc = Tone(wall, r.Next(-1, 3) * .06f);
            // The chimney precedes wall and roof so that they hide its foot; its top stands 2% of
            // the roof height above the ridge. Round roofs, k == 1, have none.
            if (k != 1)
                Cut(c, Box(x + w * .62f, y - h - rh * 1.02f, 26 * s, rh, 3), Tone(roof, -.15f), 5);
            Cut(c, Box(x, y - h, w, h + 500, 3), wc, 8);
            // k chooses gable, round or flat-topped roof. The eaves start 8 below the wall's top
            // and overhang it, which hides the joint.
            Cut(
                c,
                k == 0 ? Poly(5, x - 12, y - h + 8, x + w / 2, y - h - rh, x + w + 12, y - h + 8)
                    : k == 1
                        ? D(
                            $"M{x - 10} {y - h + 8} Q{x} {y - h - rh} {x + w / 2} {y - h - rh} Q{x + w} {y - h - rh} {x + w + 10} {y - h + 8}Z"
                        )
                    : Poly(
                        5,
                        $"{x - 12} {y - h + 8}, {x + w * .16f} {y - h - rh * .7f}, "
                            + $"{x + w * .84f} {y - h - rh * .7f}, {x + w + 12} {y - h + 8}"
                    ),
                Tone(roof, r.Next(-1, 3) * .07f),
                7,
                Stripes(Tone(roof, -.3f), 3, 18, 90, .3f)
            );
            // Two places per house, each with a window two times out of three. The bar at 0.3w or
            // 0.68w is the middle of its pane.
            if (lit)
                for (int i = 0; i < 2; i++)
                    if (r.Next(3) > 0)
                        Hole(
                            c,
                            Box(x + w * (.2f + i * .38f), y - h + 34 * s, w * .2f, 38 * s, 5),
                            "#FFDD92",
                            4,
                            () =>
                                Ink(
                                    c,
                                    Line(x + w * (.3f + i * .38f), y - h, x + w * (.3f + i * .38f), y + 90),
                                    Colour.Bark,
                                    3,
                                    .7f
                                )
                        );
            x += w + 4;
        }
    }

    /// <summary>
    /// Colours: coral evening, plum roofs. Moves: Girl follows the loop, head turned back by the path's angle;
    /// fill grows; the sounding ball gets rays.
    /// </summary>
    [Picture("games/heroine")]
    public static void OverTheRoofs(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        float cx = 960;
        float cy = 640;
        float r = 428;
        float st = 150;
        float fill = 66;
        Backdrop.Sky(c, "#C9503F", "#F6B871", 900);
        // The sign of k alternates, so the crests of one band meet the hollows of the next. The
        // bands reach past the canvas at the sides and bottom, keeping those edges out of sight.
        foreach (var (y, col, k) in new[] { (210f, "#D5604A", 40f), (370f, "#E27B55", -36f), (520f, "#EC9562", 30f) })
            Cut(
                c,
                Blob(
                    $"-100 {y + k}, 300 {y - k}, 760 {y + k * .7f}, 1240 {y - k * .8f}, 1700 {y + k * .6f}, "
                        + $"2020 {y - k}, 2020 1300, -100 1300"
                ),
                col,
                7,
                null,
                1.5f,
                .4f
            );
        Cut(c, Oval(cx, cy + 50, 316), "#FBD58A", 9);
        Cut(c, Oval(cx, cy + 50, 240), "#FFE9B6", 3, null, 1, .4f);
        Props.Cloud(c, 276, 470, .8f, -40, "#F7D9C4");
        Props.Cloud(c, 1650, 400, 1.1f, -40, "#F7D9C4");
        Roofs(c, 1000, "#A65A62", "#8C4A62", 4, .8f, false);
        Roofs(c, 1130, "#6B4068", "#54335C", 11, 1.05f);
        PartyParts.Cat(c, 1684, 1010, .82f, Colour.Ink, -1);
        HeroineParts.Loop(c, cx, cy, r, st, fill);
        // Point on the ring at a degrees, k outside its radius. y grows downwards, so larger
        // angles go clockwise from the right.
        SKPoint P(float a, float k = 0) =>
            new(cx + (r + k) * MathF.Cos(a / 57.2958f), cy + (r + k) * MathF.Sin(a / 57.2958f));
        var b1 = P(st + 110);
        var b2 = P(st + 240);
        var b3 = P(st + 360);
        // 2000 lies below the ball, which suppresses its thread; the sounding ball keeps the
        // default and hangs from above the canvas.
        HeroineParts.Ball(c, b2.X, b2.Y, 106, Colour.Teal, "ee", 0, 2000);
        HeroineParts.Ball(c, b3.X, b3.Y, 106, Colour.Lilac, "p", 0, 2000);
        HeroineParts.Ball(c, b1.X + 26, b1.Y, 110, Colour.Marigold, "sh", 1);
        // She flies at 220°, just ahead of the filled end at 216°.
        float at = st + 70;
        // The direction of clockwise flight is the angle plus 90; taking off 360 writes 310 as
        // -50. The head is later turned by 44, which leaves it 6° off upright.
        float turn = at + 90 - 360;
        var h = P(at, 8);
        // The ribbon uses the same place, scale and turn as the figure, and goes first so that the
        // kite covers its start at x = -238, just inside the kite's tip at -242.
        At(
            c,
            h.X,
            h.Y,
            1.04f,
            turn,
            () =>
                HeroineParts.Tail(
                    c,
                    D("M-238 0 C-300 0 -300 -70 -360 -80 C-420 -88 -440 -30 -500 -50"),
                    Colour.Cream,
                    Colour.Teal
                )
        );
        HeroineParts.Girl.Draw(
            c,
            h.X,
            h.Y,
            1.04f,
            new Pose
            {
                Shell = Colour.Teal,
                Eyes = "happy",
                Mouth = "open",
                Lx = .4f,
            }
                .Turn("head", -turn - 6)
                .Turn("legF", -4)
                .Turn("legN", 8),
            false,
            turn
        );
        foreach (var (x, q, k) in new[] { (-10f, 150f, 1), (1930f, 160f, 3) })
            Cut(c, Leafy(x, 1215, q * 1.2f, q * .72f, 9, k), "#2A2A4C", 14, Leaves(Colour.Plum, 44, .5f));
        GameParts.HomeButton(c, col: Colour.Plum);
        GameParts.SoundButton(c);
        // Last, so that the light falls on everything drawn before.
        LampLight(c, W, H, .46f, .4f, .8f);
    }
}
