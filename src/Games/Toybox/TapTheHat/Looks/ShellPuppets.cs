/*
 * Builds four scallop puppets from one recipe that takes just a name and a colour. Shell sets up
 * the tree of parts and hands the fan, flesh and bowl their drawing callbacks. DrawFan and
 * DrawRibs both take their points from On, so the rim and its ribs keep to the same curve.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>Scallops with a face between their halves. The upper one claps.</summary>
static class ShellPuppets
{
    const float Width = 330;
    const float Height = 350;

    /// <summary>
    /// Must stay above All: static fields are set in the order they are written, and Shell already
    /// reads this one while All is being filled.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Shells");

    public static readonly Puppet[] All =
    [
        Shell("CoralShell", Colour.Coral),
        Shell("GoldShell", Colour.Marigold),
        Shell("LilacShell", Colour.Lilac),
        Shell("PlumShell", Tone(Colour.Plum, .2f)),
    ];

    static Puppet Shell(string name, string colour) =>
        new Puppet(name, sheet)
            .Ground(330)
            .Part("root")
            .Part("body", "root")
            .Part("fan", "body", (0, -76), 0, (c, _) => DrawFan(c, colour), lift: 12)
            .Part("flesh", "body", (0, 0), 1, (c, _) => DrawFlesh(c), lift: 4)
            .Part("bowl", "body", (0, 0), 4, (c, _) => DrawBowl(c, Tone(colour, .12f)), lift: 9)
            .Part("face", "body", (0, -134), 2, limit: (-10, 10))
            .Part("eyes", "face", (0, 0), 2, Faces.Pair(66, 23), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 24), 3, Faces.Mouth(24), Faces.Mouths, lift: 0)
            .Knowing(HopperMotions.Text);

    static void DrawFan(SKCanvas c, string colour)
    {
        var edge = "M-96 0";
        // Seven curves, ending at 220, 240 and so on to 340 degrees. Each is pulled outwards
        // halfway by a point at 1.13 of the size, which makes the scalloped rim. Invariant
        // formatting keeps a decimal comma out of the path.
        for (var degrees = 200f; degrees < 340; degrees += 20)
        {
            var (tip, notch) = (On(degrees + 10, 1.13f), On(degrees + 20, 1));
            edge += FormattableString.Invariant($" Q{tip.X} {tip.Y} {notch.X} {notch.Y}");
        }
        using var fan = D($"{edge} L96 0Z");
        c.Cut(fan, colour, 12, (inside, _) => DrawRibs(inside, colour));
    }

    static void DrawRibs(SKCanvas c, string colour)
    {
        // Six ribs, at the angles of the inner notches. They stop at .96, just short of the rim.
        for (var degrees = 220f; degrees <= 320; degrees += 20)
        {
            var (root, tip) = (On(degrees, .2f), On(degrees, .96f));
            c.Ink(Line(root.X, root.Y, tip.X, tip.Y), Tone(colour, -.28f), 7, .5f);
            c.Ink(Line(root.X + 6, root.Y, tip.X + 7, tip.Y), Tone(colour, .4f), 5, .5f);
        }
    }

    /// <summary>
    /// Y grows downwards, so angles from 180 to 360 lie above the hinge: 270 degrees with share 1
    /// gives (0, -350).
    /// </summary>
    static SKPoint On(float degrees, float share)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new SKPoint(Width * share * cos, Height * share * sin);
    }

    static void DrawFlesh(SKCanvas c)
    {
        c.Cut(D("M-284 -92 Q-250 -118 0 -108 Q250 -118 284 -92 Q200 -20 0 -10 Q-200 -20 -284 -92Z"), "#6B2F4C", 4);
        c.Cut(
            Blob(-220, -84, -140, -158, 0, -186, 140, -158, 220, -84, 130, -30, -130, -30),
            Tone(Colour.Rose, .2f),
            5
        );
    }

    static void DrawBowl(SKCanvas c, string colour) =>
        c.Cut(
            D(
                "M-312 -82 Q-276 -46 -234 -68 Q-196 -34 -150 -58 Q-104 -26 -54 -52 Q0 -24 54 -52 Q104 -26 150 -58 Q196 -34 234 -68 Q276 -46 312 -82 Q320 6 0 12 Q-320 6 -312 -82Z"
            ),
            colour,
            9,
            (inside, _) =>
            {
                // Nine ribs that draw together towards the bottom: the outermost goes from x 264
                // to 176, the middle one stays upright.
                for (var rib = -4; rib <= 4; rib++)
                    inside.Ink(Line(rib * 66, -70, rib * 44, 10), Tone(colour, -.25f), 6, .4f);
            }
        );
}
