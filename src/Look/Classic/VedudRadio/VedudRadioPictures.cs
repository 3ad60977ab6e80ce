namespace Corvanta.Look.Classic.VedudRadio;

/// <summary>Reference pictures of Vedud's radio.</summary>
public static class VedudRadioPictures
{
    /// <summary>
    /// Colours: ivory, carpet red. Moves: Ears scale out; cable finds the button; he hops up a step.
    /// </summary>
    [Picture("classic/vedud")]
    public static void Hall(SKCanvas c)
    { // ivory hall, red stair carpet
        Cut(
            c,
            Box(-20, -20, 1960, 1240, 0),
            "#F4E6CB",
            0,
            Both(Stripes("#EBD6B0", 42, 120, 0, .6f), Leaves("#E0C696", 120, .3f)),
            0,
            .6f
        );
        // maps on the wall
        foreach (var (x, y, w, h, r) in new[] { (290f, 400f, 230f, 176f, -3f) })
            At(
                c,
                x,
                y,
                1,
                r,
                () =>
                {
                    Thread(c, 0, -300, -h / 2);
                    Cut(
                        c,
                        Box(-w / 2, -h / 2, w, h, 6),
                        "#BFD8CC",
                        7,
                        (k, b) =>
                        {
                            Fill(k, Blob(-90, -20, -40, -60, 10, -30, -20, 30, -70, 40), "#D9C27E");
                            Fill(k, Blob(40, 10, 80, -30, 110, 20, 60, 60), "#D9C27E");
                        }
                    );
                    Ink(c, Line(-60, 10, -20, -20, 30, 10, 70, 20), Colour.Coral, 5);
                    Ink(c, D("M62 12 l16 16 M78 12 l-16 16"), Colour.Coral, 6);
                    Cut(c, Star(-62, 10, 13), Colour.Marigold, 2);
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(
                            c,
                            Box(-w / 2 - 14, k * h / 2 - 11, w + 28, 22, 10),
                            Colour.Bark,
                            6,
                            Wood(Colour.Ink, 6, .3f)
                        );
                    }
                }
            );
        // stairs go up to the right: six steps
        string w0 = "#9C6248";
        for (int i = 5; i >= 0; i--)
        {
            float x = 690 + i * 210;
            float y = 1040 - i * 104;
            Cut(c, Box(x, y, 1400, 420, 6), i % 2 == 0 ? w0 : Tone(w0, .08f), 9, Wood("#6B4638", 26, .3f));
            Cut(c, Box(x - 12, y - 6, 240, 30, 7), Tone(w0, .3f), 6);
            Cut(c, Box(x + 24, y - 12, 186, 30, 4), Colour.Coral, 5, Dots(Colour.Marigold, 5, 28, .8f));
            Cut(c, Box(x + 24, y + 14, 172, 76, 2), Tone(Colour.Coral, -.16f), 2, Dots(Colour.Marigold, 4, 28, .5f));
        }
        Cut(c, Box(-20, 1132, 1960, 120, 2), "#7A4F3A", 8, Wood("#5C3C33", 15, .4f));
        for (int i = 1; i < 6; i++)
        {
            Ground(c, 690 + i * 210 + 116, 1026 - i * 104, 74);
            RadioParts.Gem(c, 690 + i * 210 + 116, 984 - i * 104, 1f, i);
        }
        RadioParts.Board(
            c,
            806,
            296,
            520,
            320,
            () =>
            {
                Sticker(c, "cat", 0, 4, 250, -3, 9);
            },
            Colour.Teal
        );
        RadioParts.Rack(c, 1440, 236, .8f, 1);
        RadioParts.Globe(c, 176, 1150, .84f, 10);
        Ground(c, 806, 1036, 260);
        RadioParts.Vedud.Draw(
            c,
            806,
            1032,
            1.1f,
            new Pose
            {
                Costume = "listen",
                Eyes = "open",
                Mouth = "smile",
                Lx = -.3f,
            }
                .Turn("armL", 60)
                .Turn("armR", -24)
        );
        Ground(c, 466, 1146, 170);
        Cut(c, Box(452, 900, 28, 240, 6), Colour.Teal, 6, Stripes(Tone(Colour.Teal, .25f), 8, 24, 90, .5f));
        Cut(c, D("M398 1148 Q400 1112 466 1110 Q532 1112 534 1148Z"), Colour.Bark, 6);
        RadioParts.Talk(c, 466, 830, 116, true);
        RadioParts.Cable(c, D("M714 964 C690 1060 640 1050 626 980 C616 930 610 900 586 884"));
        Props.Valance(c, 1920, 74, "#7A2B3C");
        GameParts.HomeButton(c, 100, 196, 74);
        GameParts.SoundButton(c, 1820, 196, 74);
        LampLight(c, 1920, 1200, .34f, .2f, .8f);
    }

    /// <summary>Colours: mint, six step colours. Moves: Hop by hop; the spring shoots him off.</summary>
    [Picture("classic/vedud-steps")]
    public static void Steps(SKCanvas c)
    { // mint sky, every step has its colour, a spring waits at the top
        Backdrop.Sky(c, "#BFE3D6", "#F3F3DC", 1000);
        Props.Cloud(c, 300, 420, 1.1f);
        Props.Cloud(c, 1340, 250, .8f);
        Props.Cloud(c, 760, 640, .7f);
        string[] k = [Colour.Coral, Colour.Marigold, Colour.Leaf, Colour.Teal, Colour.Lilac, Colour.Rose];
        for (int i = 5; i >= 0; i--)
        {
            float x = 560 + i * 220;
            float y = 1010 - i * 118;
            Cut(
                c,
                Box(x, y, 232, 1300 - y, 12),
                Tone(k[i], -.06f),
                11,
                i % 2 == 0 ? Stripes(Tone(k[i], .2f), 14, 46, 90, .45f) : Dots(Tone(k[i], .3f), 9, 46, .5f)
            );
            Cut(c, Box(x - 12, y - 16, 256, 40, 14), Tone(k[i], .3f), 7);
            if (i is 1 or 3 or 4)
            {
                Cut(c, Box(x + 111, y - 70, 10, 58, 3), Colour.Kraft, 3);
                Cut(c, Star(x + 116, y - 86, 44, 5, .52f, -84, 6), Colour.Cream, 6);
                Cut(c, Star(x + 116, y - 86, 25, 5, .52f, -84, 4), Tone(k[i], .2f), 2);
            }
        }
        At(
            c,
            560 + 5 * 220 + 116,
            1010 - 5 * 118 - 16,
            1,
            () =>
            {
                Cut(c, Box(-58, -14, 116, 18, 7), Colour.Bark, 4);
                for (int i = 0; i < 6; i++)
                {
                    Cut(c, Strip(Line(44, -14 - i * 20, -44, -24 - i * 20), 9), Tone(Colour.Plum, -.2f), 2);
                }
                for (int i = 0; i < 6; i++)
                    Cut(
                        c,
                        Strip(D($"M-44 {-4 - i * 20} Q0 {6 - i * 20} 44 {-14 - i * 20}"), 13),
                        Tone(Colour.Plum, .16f),
                        3
                    );
                Cut(c, Box(-70, -150, 140, 28, 11), Colour.Coral, 7, Dots(Colour.Cream, 4, 24, .8f));
            }
        );
        Backdrop.Hills(c, "#9CC58A", 13, 9, Leaves("#7FB072", 56, .5f), 1090, 1066, 1090, 1110, 1130, 1120, 1140);
        RadioParts.Board(c, 960, 300, 520, 270, () => Word(c, "sun", 0, 52, 170, Colour.Ink, lift: 3), Colour.Coral);
        Ground(c, 340, 1086, 300);
        RadioParts.Vedud.Draw(
            c,
            340,
            1084,
            1.36f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "open",
                Lx = .4f,
            }
                .Turn("armL", 130)
                .Turn("armR", -130)
                .Turn("earL", 8)
                .Turn("earR", -8)
                .Turn("head", 3)
        );
        Backdrop.DarkLeaves(c, 3);
        Props.Pointer(c, 430, 950, .95f, -20);
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .3f, .16f, .8f);
    }
}
