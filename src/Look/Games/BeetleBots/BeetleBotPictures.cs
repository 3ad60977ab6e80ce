namespace Corvanta.Look.Games.BeetleBots;

/// <summary>Reference picture of the beetle airfield.</summary>
public static class BeetleBotPictures
{
    /// <summary>Colours: misty grey. Moves: propellers spin, bots land.</summary>
    [Picture("games/beetle-bots")]
    public static void Airfield(SKCanvas c)
    {
        Backdrop.Sky(c, "#DDD9D8", "#FBE6CF", 800);
        Fill(c, Oval(960, 700, 900, 260), "#F9CBA4", .55f, 60);
        Props.Cloud(c, 960, 560, .62f);
        Props.Cloud(c, 470, 610, .5f);
        Backdrop.Hills(c, "#CDC6D2", 8, 8, null, 720, 660, 700, 640, 690, 650, 700);
        Backdrop.Hills(c, "#B0ADBE", 9, 8, Flecks("#9C99AE", 140, 6), 820, 800, 810, 800, 806, 800, 820);
        BeetleParts.Hangar(
            c,
            1490,
            870,
            560,
            380,
            "#B9B3C8",
            "#8C86A4",
            () =>
            {
                foreach (var (x, k) in new[] { (1380f, "#8C86A4"), (1600f, "#8C86A4") })
                    Cut(c, Box(x - 50, 790, 100, 100, 12), k, 5, Check(Colour.Cream, 34, .25f));
            }
        );
        BeetleParts.Windsock(c, 130, 900, .9f);
        Cut(c, D("M-40 900 Q960 850 1960 900 V1260 H-40Z"), "#ABA6BA", 9, Flecks("#C6C1D0", 200, 7));
        BeetleParts.Helipad(c, 900, 1040, 960, "#6F6A86", "#86B85A");
        (float x, float y, string k, string e)[] b =
        [
            (300, 450, "#D9483A", "open"),
            (690, 310, Colour.Marigold, "happy"),
            (960, 390, "#6FA33F", "open"),
            (1230, 310, "#4C6CB4", "happy"),
            (1620, 450, "#8A5A9C", "open"),
        ];
        for (int i = 0; i < 5; i++)
            if (i != 2)
            {
                Thread(c, b[i].x, -40, b[i].y - 200);
                BeetleParts.FlyingBeetle(
                    c,
                    b[i].x,
                    b[i].y,
                    1.14f,
                    b[i].k,
                    Faces.Mood(b[i].e, i % 2 == 0 ? "smile" : "open", i < 2 ? .4f : -.4f, .5f),
                    1,
                    i * 14,
                    i % 2 * 6 - 3
                );
            }
        Ground(c, 900, 1040, 240, .5f);
        BeetleParts.FlyingBeetle(c, 900, 890, 1.3f, "#6FA33F", Faces.Mood("happy", "open"), .4f, 30);
        At(
            c,
            1560,
            1150,
            1.0f,
            () =>
            {
                Ground(c, 0, 0, 180);
                Robin.Front.Draw(
                    c,
                    0,
                    0,
                    .86f,
                    new Pose
                    {
                        Eyes = "happy",
                        Mouth = "open",
                        Lx = -.5f,
                    }
                        .Turn("armL", 104)
                        .Turn("foreL", 40)
                        .Turn("armR", -104)
                        .Turn("foreR", -40)
                );
            }
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .4f, .2f);
    }
}
