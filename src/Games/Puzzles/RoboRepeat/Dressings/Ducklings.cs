/*
 * Builds one kind of duckling for a sheet: a jointed puppet, the outline of its empty place, its
 * text card and its tint. AddDuckling hangs the parts from one another and takes their drawings
 * from RepeatParts, which also paints the whole duck for the outline, so puppet and outline share
 * their shapes. The Motions text goes to the puppet through Knowing.
 */
using SkiaSharp;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>They flap when they talk, and fall asleep when they are warm.</summary>
static class Ducklings
{
    /// <summary>
    /// The two wing flaps of idle fall between 1.5 and 2 seconds. Both loops end on the values they
    /// begin with, so they start over without a jump.
    /// </summary>
    const string Motions =
        ChattererMotions.Common
        + """
            idle 2.8s loop
              body.squash  0:1 1.4:.96 2.8:1
              head         0:0 .7:5 1.4:0 2.1:-5 2.8:0
              arms         0:0 1.5:0 1.62:34 1.74:4 1.86:34 2:0 2.8:0

            nap 3s loop
              body.squash  0:.9 1.5:.97 3:.9
              head         0:9 1.5:5 3:9
              arms         0:-6 3:-6
              eyes         0:shut
            """;

    public static Look AddDuckling(this Sheet sheet, string name, string colour, bool wearsEgg)
    {
        // Offsets add up from parent to child and must land where Duck paints: the mouth sits at
        // -160 - 72 + 22 = -210 and is shifted by 210, the curl at -340 with the egg and -300
        // without.
        var puppet = new Puppet($"Duckling {name}", sheet)
            .Knowing(Motions)
            .Ground(190)
            .Part("root")
            .Part("body", "root", (0, 0), 0, (c, _) => RepeatParts.DuckBody(c, colour), "rest", lift: 6)
            .Pair("arm", "body", (92, -112), 1, (c, _) => RepeatParts.DuckWing(c, colour), "rest", rest: 20, late: .05f)
            .Part("head", "body", (0, -160), 2, (c, _) => Shifted(c, 160, () => DrawHead(c)), "rest", lift: 5)
            .Part(
                "curl",
                "head",
                (0, wearsEgg ? -180 : -140),
                1,
                (c, _) => Faces.Curl(c, Craft.Tone(colour, -.1f), .7f),
                "rest",
                loose: 1,
                sway: 4
            )
            .Part("face", "head", (0, -72), 3, limit: (-8, 8), soft: true)
            .Part("eyes", "face", (0, 0), 3, Faces.Pair(38, 15), Faces.Eyes, lift: 0, soft: true)
            .Part(
                "mouth",
                "face",
                (0, 22),
                3,
                (c, mood) => Shifted(c, 210, () => RepeatParts.DuckBeak(c, mood is "open" or "o")),
                Faces.Mouths,
                soft: true
            );
        return new(
            puppet,
            sheet.AddOutline(
                name,
                "#8A6A4A",
                c => RepeatParts.Duck(c, 0, 0, Places.Size, "", new Pose(), colour, wearsEgg)
            ),
            sheet.AddCard(name),
            new Vector2(0, 0.8f),
            "#E0D8E2"
        )
        {
            HasSecondSound = !wearsEgg,
        };

        void DrawHead(SKCanvas c)
        {
            RepeatParts.DuckHead(c, colour);
            if (wearsEgg)
                RepeatParts.DuckShell(c);
        }
    }

    // The drawings count from the ground.
    static void Shifted(SKCanvas c, float up, Action draw)
    {
        // Moving down by the joint's height cancels the joint's own offset; the canvas goes back
        // when the scope ends.
        using var _ = c.At(0, up);
        draw();
    }
}
