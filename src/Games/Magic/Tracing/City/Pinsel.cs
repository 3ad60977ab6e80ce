using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>The sign painter: a chameleon whose stripes have taken the colour of his paint.</summary>
static class Pinsel
{
    const string Skin = Colour.Leaf;
    const string Paint = Colour.Coral;

    const string AtWork = """
        idle 3.2s loop
          body.squash  0:1 1.5:.97 3.2:1
          armR         0:34 .8:44 1.7:30 3.2:34
          armL         0:16 1.7:22 3.2:16
          head         0:-2 .8:3 2.4:-3 3.2:-2
          face.x       0:-5 .9:-5 1.1:6 2.5:6 2.7:-5 3.2:-5
        """;

    public static Puppet Puppet { get; } =
        new Puppet("Pinsel", Puppet.NewSheet("Pinsel"))
            .Knowing(AtWork)
            .Part("root")
            .Part("body", "root", (0, -34), 0, (c, _) => DrawBody(c), lift: 6)
            .Part("tail", "body", (50, -20), -4, (c, _) => DrawTail(c), loose: 0.4f, sway: 4)
            .Pair("leg", "root", (30, -42), -2, (c, _) => DrawLeg(c), lift: 3)
            .Pair("arm", "body", (56, -112), 3, (c, _) => DrawArm(c), lift: 4, late: 0.05f)
            .Part("head", "body", (0, -128), 5, (c, _) => DrawHead(c), lift: 6)
            .Part("hat", "head", (4, -138), 6, (c, _) => DrawBeret(c), lift: 5, hop: true)
            .Part("face", "head", (0, -70), 7, limit: (-7, 7))
            .Part("eyes", "face", (0, 0), 7, DrawEyes, Faces.Eyes, lift: 0)
            .Part("mouth", "head", (0, -34), 7, Faces.Mouth(32), Faces.Mouths, lift: 0);

    static void DrawTail(SKCanvas c)
    {
        using var curl = new SKPathBuilder();
        curl.MoveTo(0, 0);
        curl.QuadTo(60, 24, 116, -6);
        for (var i = 0; i <= 44; i++)
        {
            var (turn, far) = (i * 0.22f + 0.5f, 54 - i * 1.06f);
            curl.LineTo(92 + far * MathF.Cos(turn - 0.6f), -50 + far * MathF.Sin(turn + 0.3f));
        }
        c.Cut(Strip(curl.Detach(), 20), Tone(Skin, -0.16f), 4, Stripes(Paint, 8, 30, 30, 0.55f));
    }

    static void DrawLeg(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 V30"), 30), Tone(Skin, -0.2f), 3);
        c.Cut(D("M-28 44 Q-26 20 2 20 Q30 20 32 44Z"), Colour.Plum, 3);
    }

    static void DrawBody(SKCanvas c)
    {
        var body = Blob(0, -146, 48, -130, 70, -62, 58, 0, 0, 12, -58, 0, -70, -62, -48, -130);
        c.Cut(body, Skin, 6, Stripes(Paint, 13, 34, 90, 0.7f));
        c.Cut(And(body, D("M-90 -70 H-34 V-104 Q0 -92 34 -104 V-70 H90 V40 H-90Z")), Colour.Cream, 4);
        foreach (
            var (x, y, size, colour) in new[]
            {
                (-30f, -30f, 9f, Colour.Coral),
                (22f, -64f, 7f, Colour.Teal),
                (34f, -16f, 11f, Colour.Marigold),
                (-8f, -6f, 6f, Colour.Lilac),
            }
        )
            c.Fill(Scallop(x, y, size, 5, 0.2f), colour, 0.9f);
        c.BothSides(() =>
        {
            c.Cut(Strip(D("M30 -98 L46 -138"), 12, false), Tone(Colour.Cream, -0.08f), 2);
            c.Brad(30, -92);
        });
    }

    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q10 40 0 84"), 25), Tone(Skin, -0.1f), 4, Stripes(Paint, 7, 22, 90, 0.7f));
        var hand = Join(Oval(0, 92, 17, 16), Strip(D("M-6 96 L-12 114"), 13), Strip(D("M7 96 L13 113"), 13));
        c.Cut(hand, Tone(Skin, 0.3f), 3);
        c.Brad(0, 0);
    }

    static void DrawHead(SKCanvas c)
    {
        var skull = D(
            "M-92 -34 C-104 -92 -70 -118 -40 -128 C-20 -176 30 -188 58 -150 C96 -120 104 -84 92 -34 "
                + "C74 2 40 10 0 10 C-40 10 -74 2 -92 -34Z"
        );
        c.Cut(skull, Skin, 6, Stripes(Paint, 12, 52, 0, 0.45f));
        c.Cut(D("M-78 -22 Q0 6 78 -22 Q62 8 0 9 Q-62 8 -78 -22Z"), Tone(Skin, 0.45f), 2);
        c.BothSides(() =>
        {
            c.Cut(Oval(56, -70, 42, 41), Tone(Skin, -0.14f), 5);
            c.Cut(Oval(56, -70, 31, 31), Tone(Skin, 0.2f), 2, Dots(Tone(Skin, -0.15f), 2.4f, 12, 0.7f));
            Faces.Blush(c, 74, -22, 11);
        });
    }

    static void DrawEyes(SKCanvas c, string mood)
    {
        foreach (var x in new[] { -56, 56 })
        {
            if (mood is "open" or "wide")
                c.Cut(Oval(x, 0, 21, 22), Colour.Cream, 2, null, 0.3f);
            Faces.Eye(c, x, 0, 14.5f, mood == "wide" ? "open" : mood);
        }
    }

    static void DrawBeret(SKCanvas c)
    {
        c.Cut(Strip(D("M10 -34 Q16 -50 28 -52"), 8), Tone(Colour.Coral, -0.25f), 2);
        var felt = Blob(-66, -4, -56, -32, 0, -46, 66, -30, 78, 0, 30, 12, -30, 14);
        c.Cut(felt, Colour.Coral, 5, Dots(Tone(Colour.Coral, 0.25f), 4, 26, 0.5f));
        c.Cut(Strip(D("M-48 8 Q0 20 54 4"), 13), Tone(Colour.Coral, -0.25f), 2);
    }
}
