namespace Corvanta.Look.Screens;

/// <summary>Pellix asks for quiet, in two pictures with his feet on their pivots.</summary>
public static class QuietScenery
{
    public static Sheet Sheet { get; } = new("quiet");

    /// <summary>Its pivot is the screen's upper left.</summary>
    public static Sprite Night { get; } = Sheet.Add("night", DrawNight, area: Sheet.WholeScreen);

    public static Sprite Hush { get; } = Sheet.Add("hush", DrawHushing);
    public static Sprite Listen { get; } = Sheet.Add("listen", DrawListening);

    static void Draw(SKCanvas c, Pose pose) => Pellix.Front.Draw(c, 0, 0, 1.9f, pose);

    // His own wing cannot reach round his head, so a feather is laid over the beak.
    static void DrawHushing(SKCanvas c)
    {
        Draw(
            c,
            new Pose { Eyes = "shut" }
                .Turn("armR", 150)
                .Turn("foreR", 20)
        );
        c.Cut(Blob("56 -520, 76 -490, 84 -390, 62 -370, 40 -392, 38 -490"), Colour.Plum, 6);
        c.Cut(
            Blob("60 -410, 104 -394, 144 -330, 132 -280, 88 -300, 36 -370"),
            Colour.Coral,
            7,
            Leaves(Tone(Colour.Coral, -.24f), 24, .35f)
        );
        c.Brad(118, -306, 8);
    }

    static void DrawListening(SKCanvas c)
    {
        Draw(
            c,
            new Pose { Eyes = "wide", Lx = .8f }
                .Turn("armR", -110)
                .Turn("foreR", -50)
                .Turn("head", 9)
        );
        for (var wave = 0; wave < 3; wave++)
            c.Cut(
                Strip(Move(D("M0 -50 Q-34 0 0 50"), 370 + 54 * wave, -470, 1.3f - .3f * wave), 16),
                Colour.Marigold,
                5
            );
    }

    static void DrawNight(SKCanvas c)
    {
        Backdrop.Sky(c, "#3D4277", "#B9A0D3", 1000);
        Props.Cloud(c, 320, 280, 1.2f, col: Colour.Lilac);
        Props.Cloud(c, 1600, 200, 1, col: Colour.Lilac);
        c.Torn(Backdrop.HillShape(200, 860, 800, 920, 1500, 840), Tone(Colour.Pine, .25f), 8, 8);
        c.Torn(Backdrop.HillShape(300, 1000, 900, 970, 1600, 1010), Colour.Pine, 10, 8, Leaves(Colour.Moss, 60, .3f));
        c.Ground(860, 1080, 420);
        Backdrop.DarkLeaves(c);
    }
}
