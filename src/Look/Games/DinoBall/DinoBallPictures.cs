using Corvanta.Look.Games.DinoRace;

namespace Corvanta.Look.Games.DinoBall;

/// <summary>Reference picture of the ball court.</summary>
public static class DinoBallPictures
{
    /// <summary>Colours: periwinkle. Moves: ball flies, fans jump.</summary>
    [Picture("games/dino-ball")]
    public static void BallCourt(SKCanvas c)
    {
        Backdrop.Sky(c, "#A9B8DC", "#C8D0E6", 800, Stripes("#93A5D0", 54, 150, 0, .28f));
        // rows of fans
        for (int j = 0; j < 2; j++)
        {
            float y = 610 + j * 120;
            Cut(c, Box(-20, y - 26, 1960, 160, 4), j == 0 ? "#8C9AC8" : "#7684B8", 7, Wood("#5F6DA0", 20, .3f));
            string[] k = [Colour.Rose, Colour.Egg, Colour.Sand, Colour.Lilac, Colour.Leaf];
            for (int i = 0; i < 11; i++)
            {
                float x = 70 + i * 178 + j * 80;
                if (MathF.Abs(x - 960) < 190 - j * 60 && j == 0)
                    continue;
                At(
                    c,
                    x,
                    y + 20,
                    .62f,
                    () =>
                        Bots.Front.Draw(
                            c,
                            0,
                            0,
                            1,
                            new Pose
                            {
                                Shell = Tone(k[(i * 2 + j) % 5], .12f),
                                Eyes = (i + j) % 3 == 0 ? "open" : "happy",
                                Mouth = "open",
                                Lx = i < 5 ? .6f : -.6f,
                                Ly = -.4f,
                            }
                                .Turn("armL", i % 2 == 0 ? 120 : 30)
                                .Turn("armR", i % 3 == 0 ? -120 : -30)
                        )
                );
            }
        }
        Cut(c, Box(-20, 800, 1960, 90, 4), Colour.Coral, 9, Both(Stripes(Colour.Cream, 60, 170, 30, .85f)));
        Cut(c, Box(-20, 884, 1960, 340, 2), "#E3B277", 8, Wood(Colour.Kraft, 26, .5f));
        Ink(c, Oval(960, 1090, 420, 96), Colour.Cream, 13, .9f);
        Ink(c, Line(0, 916, 1920, 916), Colour.Cream, 12, .9f);
        Cut(c, Oval(960, 1090, 130, 30), Colour.Coral, 1, null, 0);
        foreach (int k in new[] { -1, 1 })
            Thread(c, 960 + k * 180, -40, 130);
        BallParts.Hoop(c, 960, 510, 1.06f, "14", null, Colour.Plum);
        DinoParts.Dino(
            c,
            330,
            1130,
            1.32f,
            0,
            Colour.Leaf,
            Colour.Marigold,
            Faces.Mood("open", "open", .4f, -.2f),
            0,
            34,
            0,
            false,
            Colour.Coral
        );
        DinoParts.Dino(
            c,
            1590,
            1130,
            1.32f,
            1,
            Colour.Teal,
            Colour.Coral,
            Faces.Mood("happy", "open", .4f),
            0,
            66,
            0,
            true
        );
        BallParts.Ball(c, 1330, 846, 116, "41", Colour.Marigold, 20);
        BallParts.Ball(c, 716, 770, 122, "14", Colour.Coral, -14, true, 20);
        Props.Pointer(c, 764, 842, 1.14f, -10, 500);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .4f, .2f);
    }
}
