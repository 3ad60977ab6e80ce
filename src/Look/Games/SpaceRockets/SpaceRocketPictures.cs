namespace Corvanta.Look.Games.SpaceRockets;

/// <summary>Reference picture of the letter rockets.</summary>
public static class SpaceRocketPictures
{
    /// <summary>
    /// Colours: aubergine, cream moon. Moves: Hatch swings at its brads; rocket shakes when tapped; planets
    /// swing on threads.
    /// </summary>
    [Picture("games/space")]
    public static void Space(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        float mx = 960;
        float my = 2330;
        float mr = 1420;
        Backdrop.Sky(
            c,
            "#2B2348",
            "#8A5C86",
            980,
            (k, b) =>
            {
                Flecks(Colour.Sand, 120, 6, 5)(k, b);
                Fill(
                    k,
                    Blob(
                        "-100 560, 300 420, 760 480, 1200 300, 1700 360, 2000 200, 2000 420, 1500 560, "
                            + "1000 600, 500 700, -100 760"
                    ),
                    Colour.Lilac,
                    .2f,
                    26
                );
            }
        );
        Thread(c, 800, -40, 250);
        Thread(c, 1120, -40, 250);
        Cut(
            c,
            Oval(960, 610, 476),
            "#76558A",
            12,
            (k, b) =>
            {
                foreach (var (y, h) in new[] { (300f, 60f), (470f, 110f), (690f, 50f), (800f, 90f) })
                    Fill(
                        k,
                        Blob(
                            $"400 {y}, 800 {y - 20}, 1200 {y + 16}, 1500 {y}, 1500 {y + h}, 1100 {y + h + 18}, "
                                + $"700 {y + h - 12}, 400 {y + h}"
                        ),
                        Colour.Lilac,
                        .2f
                    );
                Flecks(Colour.Rose, 60, 6, 4)(k, b);
            }
        );
        RocketParts.Planet(c, 330, 300, 74, Colour.Rose, Colour.Marigold);
        RocketParts.Planet(c, 1566, 214, 44, Colour.Egg, Colour.Cream, -40, 18);
        foreach (
            var (x, y, r) in new[] { (236f, 168f, 15f), (560f, 150f, 20f), (1392f, 300f, 14f), (1700f, 330f, 16f) }
        )
        {
            Thread(c, x, -40, y - r);
            Cut(c, Star(x, y, r), Colour.Cream, 5);
        }
        RocketParts.Moon(c, mx, my, mr);
        void Stand(float deg, float d, Action<float, float, float> f)
        {
            float t = (deg - 90) / 57.2958f;
            f(mx + (mr + d) * MathF.Cos(t), my + (mr + d) * MathF.Sin(t), deg);
        }
        foreach (
            var (a, d, w) in new[]
            {
                (-27f, -160f, 170f),
                (-9.6f, -60f, 110f),
                (9f, -46f, 90f),
                (24f, -130f, 190f),
                (-17f, -210f, 110f),
                (16f, -212f, 130f),
            }
        )
            Stand(a, d, (x, y, r) => RocketParts.Crater(c, x, y, w, "#CDB9B4", r));
        Stand(
            -32.5f,
            -4,
            (x, y, r) =>
            {
                Ground(c, x, y + 50, 250);
                RocketParts.Rocket(c, x, y + 16, 236, 440, 2, Colour.Teal, Colour.Marigold, "b", r * .42f);
            }
        );
        Stand(
            -16.6f,
            -8,
            (x, y, r) =>
            {
                Ground(c, x, y + 58, 240);
                RocketParts.Rocket(c, x, y + 16, 226, 520, 1, Tone(Colour.Lilac, .1f), Colour.Coral, "b", r * .42f);
            }
        );
        Stand(
            16.6f,
            -8,
            (x, y, r) =>
            {
                Ground(c, x, y + 58, 240);
                RocketParts.Rocket(c, x, y + 16, 236, 500, 0, Colour.Marigold, Colour.Teal, "b", r * .42f);
            }
        );
        Stand(
            32.5f,
            -4,
            (x, y, r) =>
            {
                Ground(c, x, y + 50, 250);
                RocketParts.Rocket(c, x, y + 16, 226, 440, 1, Colour.Egg, Colour.Plum, "b", r * .42f);
            }
        );
        Ground(c, mx, 974, 360);
        RocketParts.Rocket(c, mx, 930, 352, 700, 0, Colour.Cream, Colour.Coral, "b", 0, "bear");
        GameParts.WordBoard(c, "bear", 980, 1168, 108, 1, Colour.Bark, 36);
        Ground(c, 640, 1150, 190);
        Bots.Front.Draw(
            c,
            640,
            1150,
            1.05f,
            new Pose
            {
                Shell = Colour.Rose,
                Eyes = "happy",
                Mouth = "open",
            }
                .Turn("armR", -98)
                .Turn("armL", 40)
                .Turn("body", -4)
        );
        RocketParts.Helmet(c, 640, 1056, 1);
        foreach (var (x, r, s) in new[] { (10f, 120f, 1), (1930f, 130f, 2) })
            Cut(
                c,
                Blob(x - r, 1240, x - r * .8f, 1120, x - r * .2f, 1070, x + r * .4f, 1100, x + r, 1240),
                "#2A2A4C",
                14,
                Flecks(Colour.Lilac, 30, 6, s)
            );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        Props.Pointer(c, 1408, 868, 1.05f, -12);
        LampLight(c, W, H, .4f, .3f);
    }
}
