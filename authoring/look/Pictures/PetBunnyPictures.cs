using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Show;

/// <summary>Reference picture of all pet bunnies.</summary>
static class PetBunnyPictures
{
    /// <summary>All eight bunnies: in the room, asleep, at home.</summary>
    [Picture("cast/bunnies")]
    public static void Bunnies(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#F7DCC0", 0, null, 0, .4f);
        Backdrop.Sky(c, "#F4C3AC", "#FBE7C6", 330);
        string[] eyes = ["open", "happy", "open", "open", "happy", "wide", "open", "happy"];
        string[] mouth = ["smile", "open", "open", "smile", "smile", "open", "cross", "open"];
        c.Torn(
            Backdrop.HillShape(200, 300, 800, 280, 1400, 300, 1800, 284),
            "#A9C463",
            8,
            8,
            Leaves("#8DB554", 50, .5f)
        );
        for (int k = 0; k < 8; k++)
        {
            var p = PetBunny.Mood(k, eyes[k], mouth[k], k % 3 - 1);
            if (k == 1)
                p.Turn("armL", 130).Turn("armR", -130);
            if (k == 4)
                p.Turn("head", 8);
            if (k == 7)
                p.Turn("armR", -120);
            if (k == 5)
                p.Turn("armL", 50).Turn("armR", -50);
            PetBunny.Puppet.Draw(c, 130 + k * 237, 388, .92f, p);
        }
        c.Cut(Box(-20, 432, 1960, 420, 0), "#5FA9B0", 7, Stripes("#74B8BC", 40, 118.5f, 0, .5f));
        c.Torn(
            Backdrop.HillShape(200, 770, 800, 750, 1400, 774, 1800, 752),
            "#8A4F55",
            8,
            8,
            Prints.Ripples("#A96A66", 60, .7f)
        );
        for (int k = 0; k < 8; k++)
            PetBunny.Asleep(c, 130 + k * 237, 800, .86f, k);
        c.Cut(Box(-20, 858, 1960, 380, 0), "#C9B5DC", 10, Both(Stripes("#D6C6E6", 30, 79, 0, .6f)));
        c.Cut(Box(-20, 1150, 1960, 80, 0), Colour.Kraft, 10, Wood(Colour.Bark, 12, .4f));
        string[] cu =
        [
            Colour.Teal,
            Colour.Plum,
            Colour.Coral,
            Colour.Marigold,
            Colour.Moss,
            Colour.Teal,
            Colour.Coral,
            Colour.Plum,
        ];
        for (int k = 0; k < 8; k++)
            Home(
                c,
                130 + k * 237,
                1160,
                .74f,
                k,
                PetBunny.Mood(k, k % 3 == 1 ? "open" : "happy", k % 2 == 0 ? "open" : "smile"),
                cu[k]
            );
        c.LampLight(1920, 1200, .3f, .14f, .8f);
    }

    /// <summary>At home: sits on its cushion with a big bow and a rosette. 270 × 310.</summary>
    static void Home(SKCanvas c, float x, float y, float s, int k, Pose p, string cushion)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 260);
        c.Cut(
            Blob(-120, -34, -60, -52, 60, -52, 120, -34, 128, -8, 60, 4, -60, 4, -128, -8),
            cushion,
            7,
            Dots(Tone(cushion, .45f), 4, 24, .7f)
        );
        foreach (int u in new[] { -1, 1 })
        {
            c.Cut(Oval(u * 122, -20, 11), Colour.Marigold, 3);
        }
        PetBunny.Puppet.Draw(
            c,
            0,
            -36,
            1,
            p.Turn("footL", -24, 1.05f, 1.05f, -8, 0).Turn("footR", 24, 1.05f, 1.05f, 8, 0).Turn("armR", -112)
        );
        string b = k is 5 or 1 ? Colour.Teal : Colour.Coral;
        using (c.At(-4, -120, .92f))
        {
            foreach (int u in new[] { -1, 1 })
                c.Cut(
                    D($"M0 0 C{u * 16} -28 {u * 52} -30 {u * 54} -2 C{u * 54} 26 {u * 18} 24 0 0Z"),
                    u < 0 ? b : Tone(b, -.1f),
                    4,
                    Dots(Colour.Cream, 3.4f, 17)
                );
            c.Cut(Oval(0, 0, 11, 12), Tone(b, -.22f), 3);
        }
    }
}
