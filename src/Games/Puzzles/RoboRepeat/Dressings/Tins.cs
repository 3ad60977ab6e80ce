/*
 * Builds one kind of tin toy for a sheet: a jointed puppet, an outline, a card and a tint. Add
 * hangs the pieces of RepeatParts in places that match those where RepeatParts.Tin paints a whole
 * toy, and DrawStanding uses Tin for the outline. The two must be changed together, or the toy no
 * longer fits its empty place. The kind picks the shapes and should be one of the names in
 * RepeatParts.TinKinds.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>Tin toys. They move in jerks, and roll, hop or spin.</summary>
static class Tins
{
    /// <summary>
    /// The jerks come from short moves and long holds: in idle the body moves by 6 within 0.1
    /// seconds and stays there until 0.6. Ride rocks once and bumps twice in each half second.
    /// </summary>
    const string Motions =
        ChattererMotions.Common
        + """
            idle 2.4s loop
              body.y       0:0 .1:-6/ .6:-6 .7:0/ 1.2:0 1.3:-6/ 1.8:-6 1.9:0/ 2.4:0
              arms         0:0 .1:8/ .6:8 .7:0/ 2.4:0

            ride .5s loop
              body         0:-2 .25:2 .5:-2
              body.y       0:0 .12:-5 .25:0 .37:-5 .5:0
              arms         0:20 .25:34 .5:20
            """;

    /// <summary>Each kind in the colour that is its own.</summary>
    public static Look Add(this Sheet sheet, string kind, string colour, bool hasSecondSound = false)
    {
        // The arms' rest of 20 equals the default of Tin, which the outline relies on.
        var puppet = new Puppet($"Tin {kind}", sheet)
            .Knowing(Motions)
            .Ground(200)
            .Part("root")
            .Part("feet", "root", (0, 0), -2, (c, _) => RepeatParts.TinFeet(c, kind, colour), "rest")
            .Part("body", "root", (0, 0), 0, (c, _) => RepeatParts.TinBody(c, kind, colour), "rest", lift: 6)
            .Part(
                "curl",
                "body",
                (2, -306),
                -1,
                (c, _) => Faces.Curl(c, Tone(colour, -.26f), .95f),
                "rest",
                loose: 1,
                sway: 3
            )
            .Pair(
                "arm",
                "body",
                (RepeatParts.ShoulderOf(kind), -176),
                -1,
                (c, _) => RepeatParts.TinArm(c, colour),
                "rest",
                rest: 20,
                late: .05f
            )
            .Part("speaker", "body", (0, -96), 1, (c, _) => DrawSpeaker(c, colour), "rest", soft: true)
            .Part("face", "body", (0, -226), 3, limit: (-9, 9), soft: true)
            .Part("eyes", "face", (0, 0), 3, Faces.Pair(25, 13.5f), Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, 17), 3, Faces.Mouth(12), Faces.Mouths, lift: 0, soft: true);
        return new(
            puppet,
            sheet.AddOutline(kind, "#7E3F4A", c => DrawStanding(c, kind, colour)),
            sheet.AddCard(kind),
            new Vector2(0, 0.8f),
            "#E0D8E2"
        )
        {
            HasSecondSound = hasSecondSound,
        };
    }

    // It talks through this, and its text covers it.
    static void DrawSpeaker(SKCanvas c, string colour)
    {
        c.Cut(Scallop(0, 0, 50, 12, .05f), Tone(colour, .34f), 3);
        // Rows 18 apart, with the outer ones moved by 10, put the six holes about 20 from the
        // middle one.
        foreach (var (x, y) in new[] { (0, 0), (-20, 0), (20, 0), (-10, -18), (10, -18), (-10, 18), (10, 18) })
            c.Hole(Oval(x, y, 6.5f), Tone(colour, -.5f), 2);
    }

    static void DrawStanding(SKCanvas c, string kind, string colour) =>
        RepeatParts.Tin(c, 0, 0, Places.Size, kind, colour, "", new Pose(), shadow: false);
}
