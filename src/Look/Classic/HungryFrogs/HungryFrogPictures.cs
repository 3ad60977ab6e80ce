using Corvanta.Look.Classic.BunnyGarden;

namespace Corvanta.Look.Classic.HungryFrogs;

/// <summary>Reference pictures of the frog pond.</summary>
public static class HungryFrogPictures
{
    /// <summary>Colours: lemon, jade. Moves: Speaker's head nods, Say pops.</summary>
    [Picture("classic/frogs")]
    public static void Pond(SKCanvas c)
    { // lemon morning: two speakers and two answers, nothing else
        Backdrop.Sky(c, "#F6E79B", "#FBF0C8", 700, Prints.Sunburst(960, 470, "#FFF6D6", 18, .5f));
        Backdrop.Hills(c, "#DDDD94", 8, 8, Leaves("#C6CB7A", 50, .4f), 560, 470, 540, 600, 540, 460, 560);
        foreach (var (x, s, k) in new[] { (250f, .9f, 0), (420f, .6f, 2), (1500f, .66f, 2), (1680f, .92f, 0) })
            Props.Tree(c, x, 600, s, "#BFC774", k, "#B79A6E");
        Backdrop.WaveEdge(c, 640, "#8CC7AE", 230, 9, 30, 10, Prints.Ripples("#BDE3CC", 70, .6f));
        Backdrop.WaveEdge(c, 930, "#5FAE9A", 260, 11, 140, 12, Prints.Ripples("#8CC7AE", 70, .6f));
        FrogParts.Reed(c, 90, 900, 1.05f, "#7FA557");
        FrogParts.Reed(c, 1836, 900, 1.1f, "#7FA557", true);
        var L = new Pose
        {
            Shell = "#8DBB4E",
            Costume = "bow",
            Mouth = "open",
            Eyes = "open",
            Lx = .8f,
        }
            .Turn("armL", 40)
            .Turn("armR", -84)
            .Turn("head", 4);
        var R = new Pose
        {
            Shell = Colour.Moss,
            Costume = "hat",
            Mouth = "smile",
            Eyes = "open",
            Lx = -.8f,
        }
            .Turn("armL", 50)
            .Turn("armR", -20)
            .Turn("head", -4);
        FrogParts.Pad(c, 560, 850, 306, "#5C9A5B");
        FrogParts.Pad(c, 1360, 850, 306, "#5C9A5B");
        Ground(c, 560, 850, 320);
        Ground(c, 1360, 850, 320);
        FrogParts.Frog.Draw(c, 560, 850, 1.62f, L);
        FrogParts.Frog.Draw(c, 1360, 850, 1.62f, R);
        GameParts.SpeechMark(c, 830, 500, 1.8f, Colour.Coral, -8);
        foreach (var (x, y, s) in new[] { (960f, 800f, 1f) })
            At(
                c,
                x,
                y,
                s,
                () =>
                {
                    FrogParts.Pad(c, 0, 20, 96, "#6FAE62");
                    for (int i = -2; i <= 2; i++)
                        Cut(
                            c,
                            Move(D("M0 6 C-24 -20 -22 -70 0 -88 C22 -70 24 -20 0 6Z"), 0, 8, 1, i * 31),
                            i % 2 == 0 ? Colour.Rose : Tone(Colour.Rose, .3f),
                            4
                        );
                    Cut(c, Oval(0, -4, 17, 13), Colour.Marigold, 3);
                }
            );
        FrogParts.Answer(c, true, 610, 1056, 480);
        FrogParts.Answer(c, false, 1310, 1056, 560);
        Backdrop.DarkLeaves(c, 3);
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .3f, .16f, .8f);
    }

    /// <summary>Colours: purple dusk. Moves: Jaw opens, tongue shoots, belly grows.</summary>
    [Picture("classic/frog-feast")]
    public static void Feast(SKCanvas c)
    { // dusk: one frog close up, its tongue and the chosen firefly
        Backdrop.Sky(c, "#513A6E", "#E58A6A", 760);
        Backdrop.Hills(c, "#A85F74", 9, 7, null, 640, 560, 620, 600, 640, 580, 660);
        Backdrop.Hills(c, "#7C4A70", 9, 7, Leaves("#925A7C", 54, .4f), 700, 660, 730, 680, 720, 640, 690);
        foreach (var (n, x, y, s) in new[] { ("1", 330f, 300f, .8f), ("2", 560f, 180f, .8f), ("4", 1560f, 220f, .8f) })
            FrogParts.Firefly(c, n, x, y, s * 1.1f, false, x % 20);
        Backdrop.WaveEdge(c, 760, "#3E4A78", 250, 10, 30, 10, Prints.Ripples("#C9747A", 76, .5f));
        FrogParts.Reed(c, 1850, 1010, 1.2f, "#4B4A70", true);
        FrogParts.Reed(c, 60, 980, 1.05f, "#4B4A70");
        FrogParts.Pad(c, 1520, 960, 210, "#4A7A6C");
        Ground(c, 1520, 958, 260);
        FrogParts.Frog.Draw(
            c,
            1520,
            960,
            1.02f,
            new Pose
            {
                Shell = Colour.Moss,
                Costume = "hat",
                Mouth = "sad",
                Lx = -.9f,
                Ly = -.3f,
            }.Turn("head", -5)
        );
        Backdrop.WaveEdge(c, 960, "#33406C", 270, 12, 160, 12, Prints.Ripples("#6A5C8C", 76, .5f));
        FrogParts.Pad(c, 620, 1110, 380, "#568C6A");
        Ground(c, 620, 1104, 460);
        FrogParts.Frog.Draw(
            c,
            620,
            1110,
            1.82f,
            new Pose
            {
                Shell = "#8DBB4E",
                Costume = "bow full2",
                Mouth = "gulp",
                Eyes = "open",
                Lx = .9f,
                Ly = -.6f,
            }
                .Turn("armL", 60)
                .Turn("armR", -70)
                .Turn("head", 6)
        );
        Thread(c, 1090, -40, 300);
        GardenParts.Halo(c, 1090, 428, 214, "#F7CF7E", 5);
        Cut(
            c,
            Strip(D("M664 872 C800 880 930 760 1050 520"), 40),
            Colour.Coral,
            10,
            Stripes(Tone(Colour.Coral, .25f), 6, 300, 90, .3f)
        );
        Cut(c, Oval(1052, 512, 40, 36), Tone(Colour.Coral, .15f), 6);
        FrogParts.Firefly(c, "3", 1090, 420, 1.36f, true, 10, 9999, new Pose { Eyes = "wide", Mouth = "o" }, false);
        Backdrop.DarkLeaves(c, 2, "#2A2A4C", "#33264F");
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .5f, .3f, .8f);
    }
}
