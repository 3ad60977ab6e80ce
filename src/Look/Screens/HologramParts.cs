namespace Corvanta.Look.Screens;

/// <summary>What Robin needs to be seen outdoors: his face for a button, a projector, and its fan of light.</summary>
public static class HologramParts
{
    const string Light = "#E8FFF4";

    public static Sheet Sheet { get; } = new("hologram");

    public static Sprite Face { get; } = Sheet.Add("face", c => DrawFace(c, isSpeaking: false));

    public static Sprite SpeakingFace { get; } = Sheet.Add("speaking-face", c => DrawFace(c, isSpeaking: true));

    /// <summary>It hides behind the button until it swells.</summary>
    public static Sprite Ring { get; } = Sheet.Add("ring", c => c.Cut(Scallop(0, 0, 46, 14, .05f), Colour.Egg, 2));

    /// <summary>It opens upwards from its pivot.</summary>
    public static Sprite Fan { get; } = Sheet.Add("fan", DrawFan, area: new(-520, -1060, 520, 30));

    public static Sprite Projector { get; } = Sheet.Add("projector", DrawProjector, lift: 10);

    static void DrawFace(SKCanvas c, bool isSpeaking)
    {
        c.Cut(Poly(6, -34, 42, -38, -8, 0, -44, 38, -8, 34, 42), Colour.Egg, 3);
        c.Cut(Strip(D("M-46 -4 L0 -46 L46 -4"), 12), Colour.Coral, 3);
        c.Hole(Oval(0, 11, 27, 25), Colour.Cream, 3);
        foreach (var side in (int[])[-1, 1])
        {
            c.Fill(Oval(side * 11, 6, 4.6f, 6), Colour.Ink);
            c.Fill(Oval(side * 18, 17, 5, 3.4f), Colour.Rose);
        }
        if (isSpeaking)
            c.Fill(Oval(0, 24, 6, 7), Colour.Plum);
        c.Cut(Poly(2, -7, 16, 0, 10, 7, 16, 0, 22), Colour.Marigold, 1, null, 0);
    }

    static void DrawFan(SKCanvas c)
    {
        var fan = D("M-50 0 L-440 -620 Q-480 -1000 0 -1010 Q480 -1000 440 -620 L50 0Z");
        c.Fill(fan, "#BFF3E4", .45f, 22);
        c.Save();
        c.ClipPath(fan, SKClipOperation.Intersect, true);
        c.Fill(fan, Light, .5f);
        foreach (var x in (float[])[-520, -180, 180, 520])
            c.Fill(Poly(0, 0, 40, x - 70, -1020, x + 70, -1020), Light, .2f);
        for (var y = -20; y > -1020; y -= 34)
            c.Ink(Line(-500, y, 500, y - 12), Colour.Teal, 2.4f, .2f);
        c.Fibre(8);
        c.Restore();
        c.Ink(fan, Colour.Cream, 5, .9f);
        foreach (
            var (x, y, r) in ((float, float, float)[])
                [(-330, -700, 26), (320, -790, 20), (270, -500, 16), (-220, -880, 15)]
        )
            c.Fill(Star(x, y, r), Colour.Cream, .9f);
    }

    static void DrawProjector(SKCanvas c)
    {
        c.Cut(Strip(Line(0, 60, 0, 190), 26), Colour.Kraft, 5, Wood(Colour.Bark, 6, .4f, true));
        c.Cut(Oval(0, 0, 70, 20), Light, 2);
        c.Cut(D("M-120 4 H120 Q110 92 0 96 Q-110 92 -120 4Z"), Colour.Teal, 6, Stripes(Colour.Egg, 8, 34, 0, .5f));
        c.Cut(Box(-134, -6, 268, 24, 10), Colour.Coral, 4);
        c.Cut(Star(0, 54, 24), Colour.Marigold, 3);
    }
}
