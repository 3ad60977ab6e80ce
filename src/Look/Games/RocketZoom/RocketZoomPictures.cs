using Corvanta.Look.Games.SpaceRockets;

namespace Corvanta.Look.Games.RocketZoom;

/// <summary>Reference picture of the moon track.</summary>
public static class RocketZoomPictures
{
    /// <summary>Colours: navy, jade. Moves: ship follows On.</summary>
    [Picture("games/rocket-zoom")]
    public static void MoonTrack(SKCanvas c)
    {
        Backdrop.Sky(
            c,
            "#1C2246",
            "#5A5C94",
            1250,
            (k, b) =>
            {
                Flecks(Colour.Sand, 130, 6, 5)(k, b);
                Fill(
                    k,
                    Blob(
                        "-100 300, 500 180, 1000 330, 1500 100, 2050 160, 2050 330, 1500 380, 1000 560, "
                            + "400 400, -100 520"
                    ),
                    Colour.Lilac,
                    .18f,
                    34
                );
            }
        );
        Torn(
            c,
            Oval(1660, 1170, 480),
            "#86BFA8",
            14,
            9,
            (k, b) =>
            {
                foreach (var (y, h) in new[] { (760f, 50f), (880f, 90f), (1030f, 46f), (1130f, 90f) })
                    Fill(
                        k,
                        Blob(
                            $"1100 {y}, 1400 {y - 24}, 1700 {y + 14}, 2000 {y - 10}, 2000 {y + h}, "
                                + $"1700 {y + h + 20}, 1400 {y + h - 14}, 1100 {y + h}"
                        ),
                        Colour.Cream,
                        .42f
                    );
            }
        );
        var way = D("M120 1010 C430 1160 610 980 640 760 C670 500 860 330 1090 420 C1280 500 1270 700 1560 660");
        ZoomParts.Track(c, way, "#8E8FC0", 88, Colour.Cream);
        foreach (
            var (t, s, k, st) in new[]
            {
                (.12f, "s", Colour.Teal, 2),
                (.44f, "h", Colour.Coral, 1),
                (.64f, "s", Colour.Teal, 0),
                (.83f, "h", Colour.Teal, 0),
            }
        )
        {
            var (x, y, r) = ZoomParts.PointOn(way, t);
            ZoomParts.Sound(c, x, y, 88, s, k, st);
        }
        {
            var (x, y, r) = ZoomParts.PointOn(way, .265f);
            ZoomParts.Ship(c, x, y, 1.12f, r, Colour.Cream, Colour.Coral, Faces.Mood("happy", "open", .4f));
            Props.Pointer(c, x + 6, y + 84, 1.08f, -14, 500);
        }
        for (int i = 0; i < 3; i++)
            ZoomParts.WordMoon(c, 360 + i * 186, 200 + i % 2 * 40, 70, i == 0 ? "shark" : null);
        Ground(c, 1620, 700, 130);
        Cut(c, Box(1612, 420, 18, 286, 6), Colour.Kraft, 6, Wood(Colour.Bark, 5, .4f, true));
        GameParts.PictureCard(c, "boat", 1622, 410, 290, 3);
        At(
            c,
            1782,
            706,
            .8f,
            11,
            () =>
            {
                Ground(c, 0, 0, 130, .3f);
                Bots.Front.Draw(
                    c,
                    0,
                    0,
                    .92f,
                    new Pose
                    {
                        Shell = Colour.Rose,
                        Eyes = "happy",
                        Mouth = "open",
                        Costume = "cap",
                    }
                        .Turn("armL", 118)
                        .Turn("armR", -30)
                );
                RocketParts.Helmet(c, 0, -88, .96f);
            }
        );
        RocketParts.Planet(c, 1170, 190, 48, Colour.Lilac, Colour.Cream);
        RocketParts.Crater(c, 1450, 930, 130, "#5E9C8A", -16);
        RocketParts.Crater(c, 1800, 860, 160, "#5E9C8A", 10);
        RocketParts.Crater(c, 1640, 1080, 190, "#5E9C8A");
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .4f, .3f);
    }
}
