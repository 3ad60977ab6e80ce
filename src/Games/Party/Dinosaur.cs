using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party;

/// <summary>What tells one dinosaur from another.</summary>
enum DinosaurKind
{
    Spiky,
    Horned,
    LongNecked,
}

/// <summary>Dinosaurs, seen from the left. Their feet are on the floor.</summary>
static class Dinosaur
{
    // On the body.
    static readonly (int, int) shoulders = (48, -160);
    static readonly (int, int) throat = (20, -96);

    public static Puppet Build(
        Sheet sheet,
        string name,
        string skin,
        string trim,
        string motions,
        DinosaurKind kind = DinosaurKind.Spiky
    )
    {
        var puppet = new Puppet(name, sheet)
            .Ground(330)
            .Part("root")
            .Part("tail", "root", (-34, -148), -3, (c, _) => DrawTail(c, skin, trim), lift: 7, late: .06f)
            .Part("legL", "root", (46, -104), -2, (c, _) => DrawLeg(c, Tone(skin, -.22f)), lift: 5)
            .Part("body", "root", (0, -84), 0, (c, _) => DrawBody(c, skin, trim), lift: 9)
            .Part("armL", "body", (66, -102), -1, (c, _) => DrawArm(c, Tone(skin, -.22f)), lift: 4, late: .04f)
            .Part("legR", "root", (-36, -104), 1, (c, _) => DrawLeg(c, skin), lift: 5)
            .Part("armR", "body", (20, -100), 2, (c, _) => DrawArm(c, Tone(skin, .08f)), lift: 5, late: .04f);
        if (kind == DinosaurKind.LongNecked)
            puppet
                .Part("neck", "body", throat, -1, (c, _) => DrawNeck(c, skin), lift: 6, late: .03f)
                .Part("head", "neck", (46, -164), 3, (c, _) => DrawHead(c, skin, trim, kind), lift: 9, late: .05f);
        else
            puppet.Part("head", "body", shoulders, 3, (c, _) => DrawHead(c, skin, trim, kind), lift: 9);
        return puppet
            .Part("face", "head", (10, -100), 4, limit: (-8, 8))
            .Part("eyes", "face", (0, 0), 4, Faces.Pair(42, 18, 1.6f, 1.6f), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (4, 50), 4, Faces.Mouth(22), Faces.Mouths, lift: 0)
            .Knowing(motions);
    }

    static void DrawTail(SKCanvas c, string skin, string trim)
    {
        c.Translate(34, 148);
        c.Cut(
            D("M-40 -210 C-130 -200 -180 -210 -268 -276 C-236 -160 -150 -76 -30 -84Z"),
            skin,
            7,
            Stripes(Tone(skin, -.22f), 9, 38, 20, .35f)
        );
        for (var i = 0; i < 4; i++)
            c.Cut(Move(Spike(), -222 + i * 50, -246 + i * 17, 1 - i * .04f, -32 + i * 8), trim, 4);
    }

    static void DrawLeg(SKCanvas c, string skin)
    {
        c.Cut(Join(Oval(0, -4, 48, 52), Strip(D("M4 20 L0 80"), 36)), skin, 5);
        c.Cut(D("M-30 104 Q-32 72 0 70 Q54 72 60 104Z"), Tone(skin, .08f), 4);
        for (var toe = 0; toe < 3; toe++)
            c.Cut(Oval(20 + toe * 16, 98, 7.5f), Colour.Cream, 1.5f, null, 0);
    }

    static void DrawBody(SKCanvas c, string skin, string trim)
    {
        c.Translate(0, 84);
        for (var i = 0; i < 3; i++)
            c.Cut(Move(Spike(), -96 + i * 30, -206 - i * 24, 1.1f, -46 + i * 16), trim, 4);
        c.Cut(
            Blob(-6, -256, 64, -238, 100, -160, 70, -76, -10, -60, -80, -84, -106, -160, -72, -236),
            skin,
            9,
            Dots(Tone(skin, .3f), 7, 48, .45f)
        );
        c.Cut(Blob(44, -220, 88, -160, 68, -88, 10, -72, -14, -130, 4, -196), Tone(skin, .55f), 3);
    }

    static void DrawArm(SKCanvas c, string skin)
    {
        c.Cut(Strip(D("M0 0 Q14 30 46 40"), 30), skin, 5);
        c.Cut(Oval(56, 42, 20), Tone(skin, .1f), 4);
        c.Brad(0, 0, 6);
    }

    static void DrawNeck(SKCanvas c, string skin) =>
        c.Cut(Strip(D("M-14 20 Q36 -70 54 -196"), 78), skin, 6, Stripes(Tone(skin, -.22f), 9, 44, 90, .3f));

    static void DrawHead(SKCanvas c, string skin, string trim, DinosaurKind kind)
    {
        c.Translate(10, -56);
        switch (kind)
        {
            case DinosaurKind.Spiky:
                for (var i = 0; i < 3; i++)
                    c.Cut(Move(Spike(), -66 + i * 50, i == 1 ? -116 : -102, 1.15f, -32 + i * 30), trim, 4);
                break;
            case DinosaurKind.Horned:
                c.Cut(Scallop(-12, -46, 122, 11, .05f), trim, 6, Dots(Colour.Cream, 8, 42, .6f));
                c.Cut(Oval(-10, -44, 92), Tone(trim, .2f), 3);
                break;
            case DinosaurKind.LongNecked:
                foreach (var side in new[] { -1, 1 })
                {
                    c.Cut(Strip(D($"M{side * 26} -92 V-124"), 12), Tone(skin, -.22f), 3);
                    c.Cut(Oval(side * 26, -132, 15), trim, 3);
                }
                break;
        }
        c.Cut(Blob(0, -116, 66, -100, 92, -44, 112, 8, 86, 50, 0, 62, -76, 46, -100, 0, -88, -52, -62, -100), skin, 9);
        c.Cut(Blob(6, -8, 78, -6, 108, 14, 82, 48, 4, 58, -66, 44, -82, 12, -56, -8), Tone(skin, .55f), 3);
        if (kind == DinosaurKind.Horned)
        {
            foreach (var side in new[] { -1, 1 })
                c.Cut(D($"M{side * 52 - 16} -92 L{side * 76} -150 L{side * 52 + 16} -88Z"), Colour.Cream, 4);
            c.Cut(D("M-10 -20 L4 -62 L20 -20Z"), Colour.Cream, 3);
        }
        else
            c.Cut(D("M-86 -74 Q0 -108 88 -74 L92 -48 Q0 -84 -92 -48Z"), trim, 4, Stripes(Colour.Cream, 7, 22, 0, .8f));
    }

    static SKPath Spike() => Poly(5, -24, 8, 0, -42, 24, 8);
}
