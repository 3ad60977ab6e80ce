/*
 * Makes the two owls from one recipe. Make assembles the parts, the trumpet and the motions, and
 * only the name, the colour of the feathers and the colour of the tabard differ. The results are
 * kept in Hugo and Wanda, which share one sheet.
 */
using SkiaSharp;

namespace Corvanta.Games.Castle.BellsGame;

/// <summary>Two owls who look after the bells. They have trumpets for great moments.</summary>
static class HeraldPuppet
{
    /// <summary>
    /// Must come before Hugo and Wanda, because Make hands it to each Puppet while those fields are
    /// being initialised.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Heralds");

    public static readonly Puppet Hugo = Make("Hugo", "#B98A66", Colour.Coral);
    public static readonly Puppet Wanda = Make("Wanda", Craft.Tone(Colour.Lilac, -.1f), Colour.Plum);

    static Puppet Make(string name, string feathers, string tabard)
    {
        // Local, so that it captures both colours and the parts below need only their names.
        Action<SKCanvas, string> Part(string part) => CastleBellParts.Herald.Cut(part, feathers, tabard);
        // In the fanfare the horn appears at .3, just as the right wing reaches 100, and goes at
        // 2, while the wing is still sinking until 2.2.
        return new Puppet(name, sheet)
            .Ground(150)
            .Part("root")
            .Part("feet", "root", (0, 0), -2, Part("feet"))
            .Part("body", "root", (0, -16), 0, Part("body"), lift: 7)
            .Pair("arm", "body", (62, -116), 3, Part("wingL"), lift: 4, rest: 20, late: .05f)
            .Part("head", "body", (0, -118), 5, Part("head"), lift: 6)
            .Part(
                "trumpet",
                "head",
                (4, -26),
                9,
                (c, _) => CastleBellParts.Trumpet(c, 0, 0, .9f, -24, tabard),
                "none horn"
            )
            .Part("face", "head", (0, -54), 8, limit: (-8, 8), soft: true)
            .Part("eyes", "face", (0, 0), 8, Cutting.Eyes(35, 18), Faces.Eyes, lift: 0, soft: true)
            .Knowing(
                """
                talk 1.5s
                  head         .2:-6! .5:5 .8:-5 1.1:4 1.5:0
                  body.squash  .15:.94 .35:1.04 .6:1
                  arms         .2:40! .6:24 .9:44 1.5:0
                  eyes         .9:happy 1.4:open

                fanfare 2.2s
                  body         .3:-8 1.8:-8 2.2:0
                  body.squash  .25:1.08 .4:.94! 1.8:.98 2.2:1
                  head         .3:-10 1.8:-8 2.2:0
                  armR         .3:100! 1.8:98 2.2:0
                  trumpet      0:none .3:horn 2:none
                  eyes         .3:shut 1.8:happy 2.1:open
                """
            );
    }
}
