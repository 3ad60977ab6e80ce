/*
 * Builds the two queens from the one figure in CourtParts; they differ in the colour of the gown
 * and in the kind, which picks skin and hair. Make sets the parts on their joints, adds a trumpet
 * and a face that can change, and teaches both queens the same motions, each known by its name.
 */
using SkiaSharp;

namespace Corvanta.Games.Castle.SplitMessengerGame;

/// <summary>Rosalind has much to say. Adaeze has an ear trumpet, and still hears little of it.</summary>
static class QueenPuppet
{
    /// <summary>
    /// Must stay above the two queens, as Make uses it while they are being set.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Queens", zoom: 1.2f);

    public static readonly Puppet Rosalind = Make("Rosalind", "#8E2F45", "a");
    public static readonly Puppet Adaeze = Make("Adaeze", Colour.Teal, "b");

    static Puppet Make(string name, string gown, string kind)
    {
        Action<SKCanvas, string> Part(string part) => CourtParts.Queen.Cut(part, gown, kind);
        // The joints repeat those of CourtParts.MakeQueen, and the face lies at the same (0, -66)
        // as the one drawn there, with 28.5 = 15 × 1.9. Both queens have the trumpet, but only
        // "listen" switches it, to brass at .25 and back to none at 2.9. Motions without a loop
        // bring what they move back to rest, so that another can follow. In the loops, dance and
        // ride, each moving track ends on the value it begins with.
        return new Puppet(name, sheet)
            .Ground(220)
            .Part("root")
            .Part("body", "root", (0, 0), 0, Part("body"), lift: 8)
            .Pair("arm", "body", (56, -150), 3, Part("armL"), lift: 4, rest: 26, late: .05f)
            .Part("ruff", "body", (0, -178), 5, Part("ruff"), lift: 5)
            .Part("head", "body", (0, -182), 6, Part("head"), lift: 5)
            .Part("hat", "head", (0, -138), 7, Part("hat"), lift: 4, hop: true)
            .Part("trumpet", "head", (-74, -54), 9, (c, _) => CourtParts.EarTrumpet(c, 0, 0, .84f, 190), "none brass")
            .WithFace("head", (0, -66), Cutting.Eyes(28.5f, 15), mouthBelow: 25, mouthWidth: 15)
            .Knowing(
                """
                talk 1.8s
                  head         .2:-4 .6:4 1:-4 1.4:3 1.8:0
                  armR         .2:60! .6:44 1:66 1.4:48 1.8:0
                  armL         .3:20 1.4:16 1.8:0

                call 1.5s
                  body         .2:-4 .4:5! 1.1:5 1.5:0
                  body.squash  .15:.94 .35:1.05! 1.1:1.02 1.5:1
                  arms         .15:20 .35:118! 1.1:112 1.5:0
                  eyes         .2:shut 1.1:open

                listen 3.2s
                  head         .3:9! 2.7:8 3.2:0
                  body         .3:4 2.7:4 3.2:0
                  armL         .3:130! 2.7:128 3.2:0
                  trumpet      0:none .25:brass 2.9:none
                  eyes         .2:wide 2.8:open
                  mouth        .2:o 2.8:smile

                shrug 1.5s
                  body.squash  .2:1.05! 1:1.04 1.5:1
                  arms         .2:84! 1:80 1.5:0
                  head         .2:8! 1:8 1.5:0
                  eyes         .2:wide 1.3:open
                  mouth        .2:o 1.3:smile

                dance 1.2s loop
                  root.y       0:0 .15:-34^ .3:0v .45:-34^ .6:0v .75:-34^ .9:0v 1.05:-34^ 1.2:0v
                  body         0:-8 .3:8 .6:-8 .9:8 1.2:-8
                  armL         0:130 .3:40 .6:130 .9:40 1.2:130
                  armR         0:40 .3:130 .6:40 .9:130 1.2:40
                  head         0:6 .3:-6 .6:6 .9:-6 1.2:6
                  eyes         0:happy
                  mouth        0:open

                ride .5s loop
                  root.y       0:0 .125:-10^ .25:0v .375:-10^ .5:0v
                  body         0:3 .25:-3 .5:3
                  arms         0:96 .25:112 .5:96
                  eyes         0:happy
                  mouth        0:open
                """
            );
    }
}
