namespace Corvanta.Look.Games.RoboRepeat;

/// <summary>Reference picture of the robot factory.</summary>
public static class RoboRepeatPictures
{
    /// <summary>Colours: apricot. Moves: belts move, arms rise.</summary>
    [Picture("games/robo-repeat")]
    public static void Factory(SKCanvas c)
    {
        Backdrop.Sky(
            c,
            "#EDA983",
            "#F3C69B",
            1000,
            (k, b) =>
            {
                for (int j = 0; j < 22; j++)
                for (int i = -1; i < 15; i++)
                    Fill(
                        k,
                        Box(i * 140 + j % 2 * 70 + 5, j * 56 + 5, 130, 46, 6),
                        (i * 7 + j * 3) % 5 == 0 ? "#F9D8B4" : "#D98A66",
                        (i * 7 + j * 3) % 5 == 0 ? .35f : .18f
                    );
            }
        );
        RepeatParts.Hatch(c, 150, 640, 300, 400, Colour.Teal, 10);
        RepeatParts.Hatch(c, 1770, 640, 300, 400, Colour.Teal, -10);
        // sign above the platform
        Cut(c, Strip(D("M560 150 Q960 60 1360 150"), 26), Colour.Kraft, 7, Wood(Colour.Bark, 9));
        for (int i = 0; i < 9; i++)
        {
            float t = i / 8f;
            float x = 580 + t * 760;
            float y = 150 - 46 * MathF.Sin(t * 3.14f);
            Thread(c, x, y, y + 44);
            Cut(c, Oval(x, y + 66, 25), i % 2 == 0 ? Colour.Marigold : Colour.Cream, 5);
        }
        Ground(c, 330, 1146, 700, .3f);
        Ground(c, 1590, 1146, 700, .3f);
        Cut(c, Box(-20, 1130, 1960, 100, 2), "#8F4A3C", 7, Prints.Boards("#6B3038"));
        foreach (float x in new[] { 200f, 520f, 1400f, 1720f })
            Cut(
                c,
                Poly(6, x - 20, 700, x + 20, 700, x + 34, 1146, x - 34, 1146),
                Tone(Colour.Teal, -.3f),
                7,
                Stripes(Tone(Colour.Teal, -.1f), 10, 44, 90, .4f)
            );
        RepeatParts.Belt(c, -70, 640, 710);
        RepeatParts.Belt(c, 1280, 640, 710);
        RepeatParts.Tin(c, 178, 646, 1.06f, "bell", Colour.Lilac, "5", Faces.Mood("open", "smile", .5f), 10);
        RepeatParts.Tin(c, 500, 646, 1.06f, "radio", Colour.Egg, "8", Faces.Mood("happy", "open", .4f), 26);
        RepeatParts.Tin(c, 1440, 646, 1.06f, "top", Colour.Leaf, "6", Faces.Mood("open", "o", -.4f), 20);
        RepeatParts.Platform(c, 960, 986, 700, Colour.Plum, Colour.Marigold);
        RepeatParts.Tin(c, 800, 978, 1.1f, "boiler", Colour.Coral, "3", Faces.Mood("happy", "open"), 100, true);
        GameParts.Ghost(
            c,
            1120,
            978,
            360,
            500,
            "#7E3F4A",
            k => RepeatParts.Tin(k, 0, 0, 1.1f, "boiler", Colour.Coral, "3", Faces.Mood(), 14, false, 0, false),
            11,
            "#FFE9B0"
        );
        RepeatParts.Tin(
            c,
            1330,
            1080,
            1.12f,
            "boiler",
            Colour.Marigold,
            "3",
            Faces.Mood("open", "open", -.6f, .1f),
            70,
            true,
            3,
            false
        );
        Props.Pointer(c, 1388, 1000, 1.12f, -12, 300);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .36f, .2f);
    }
}
