/*
 * Builds three puppets of one shape, which differ in skin and in their number of eyes. Build hangs
 * the parts on each other by name, and its lambdas carry the skin and the number of eyes to the
 * methods that draw. Of these, only DrawEyes also takes the look to be drawn. The sheet stands
 * first, because the puppets are built on it while the static fields are set in order.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>Gardeners from another star: round as onions, with lamps on their feelers and a leaf for a collar.</summary>
static class Zib
{
    static readonly Sheet sheet = Puppet.NewSheet("Zib", zoom: 1.5f);

    public static readonly Puppet Sunny = Build("Zib", Colour.Marigold, eyes: 2);
    public static readonly Puppet Rosy = Build("Zab", Colour.Rose, eyes: 3);
    public static readonly Puppet Watery = Build("Zob", Tone(Colour.Teal, .25f), eyes: 1);

    /// <summary>
    /// The arms have a second look, "none", with which they can be taken off.
    /// </summary>
    static Puppet Build(string name, string skin, int eyes) =>
        new Puppet(name, sheet)
            .Ground(210)
            .Part("root")
            .Pair("foot", "root", (38, -10), -2, (c, _) => c.Cut(Oval(0, 0, 36, 17), Tone(skin, -.28f), 4))
            .Part("body", "root", (0, -16), 0, (c, _) => DrawBody(c, skin), lift: 8)
            .Part(
                "feelerL",
                "body",
                (-34, -236),
                -1,
                (c, _) => DrawFeeler(c),
                lift: 4,
                rest: -24,
                loose: .5f,
                late: .06f
            )
            .Part(
                "feelerR",
                "body",
                (34, -236),
                -1,
                (c, _) => DrawFeeler(c),
                lift: 4,
                rest: -24,
                loose: .5f,
                late: .06f
            )
            .Part("face", "body", (0, -150), 1, limit: (-9, 9))
            .Part("eyes", "face", (0, 0), 2, (c, look) => DrawEyes(c, look, eyes, skin), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 34), 2, Faces.Mouth(19), Faces.Mouths, lift: 0)
            .Pair("arm", "body", (92, -104), 3, (c, _) => DrawArm(c, skin), "bare none", lift: 4, rest: 34, late: .05f)
            .Knowing(Acts.Standing + Acts.Motions);

    static void DrawFeeler(SKCanvas c)
    {
        // The stalk starts 8 below its joint, so that no gap shows at the body, and ends at -66,
        // behind the lamp that reaches down to -59.
        c.Cut(Strip(D("M0 8 Q-8 -16 2 -32 Q12 -48 0 -66"), 8), Colour.Plum, 2);
        c.Cut(Oval(0, -76, 17), Colour.Coral, 3, Dots(Colour.Cream, 2.4f, 11, .8f));
    }

    static void DrawBody(SKCanvas c, string skin)
    {
        c.Cut(
            Blob(0, -254, 50, -226, 92, -160, 112, -76, 70, -8, 0, 2, -70, -8, -112, -76, -92, -160, -50, -226),
            skin,
            8,
            Stripes(Tone(skin, .22f), 7, 34, 0, .5f)
        );
        // The outer leaves come first, so that the inner ones lie over them. A turn below zero
        // belongs to the right side, which is cut in Leaf, and the left in Moss.
        foreach (var (x, turn) in new[] { (-62, 58), (62, -58), (-26, 20), (26, -20) })
            c.Cut(Move(Faces.Feather(78, 26), x, -88, 1, turn), turn < 0 ? Colour.Leaf : Colour.Moss, 4);
    }

    static void DrawArm(SKCanvas c, string skin)
    {
        c.Cut(Strip(D("M0 0 Q8 32 0 60"), 17), Tone(skin, -.2f), 4);
        // The hand spans 51 to 89 and so covers the end of the arm at 60.
        c.Cut(Oval(0, 70, 19), Tone(skin, .4f), 3);
        c.Brad(0, 0, 4.5f);
    }

    static void DrawEyes(SKCanvas c, string look, int count, string skin)
    {
        foreach (var side in new[] { -1, 1 })
            Faces.Blush(c, side * 62, 28, 12);
        var radius = count == 1 ? 25 : 15;
        for (var i = 0; i < count; i++)
        {
            // Centres the row: one eye stands at 0, two at -29 and 29, three at -40, 0 and 40. The
            // 2f matters, as whole division would put two eyes at 0 and 58.
            var x = (i - (count - 1) / 2f) * (count == 3 ? 40 : 58);
            // Only the middle one of three is raised, by 18.
            var y = count == 3 && i == 1 ? -18 : 0;
            // Without its lid, a single shut eye would look like a mouth.
            if (count == 1)
                c.Cut(
                    Oval(x, y, radius * 1.5f),
                    look is "open" or "wide" ? Colour.Cream : Tone(skin, .3f),
                    2,
                    null,
                    .3f
                );
            // A wide eye is drawn as an open one, and the lid behind a single eye has the same
            // colour for both.
            Faces.Eye(c, x, y, radius, look == "wide" ? "open" : look);
        }
    }
}
