/*
 * Builds the six horses, which share their parts and motions and differ in name, coat and cloth.
 * Make takes the drawings from CourtParts.Horse, hangs them on their joints and teaches the puppet
 * its motions as text; Horse then plays "idle" and "gallop" by name. Icon draws the first of All,
 * so the order matters there.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.SplitMessengerGame;

/// <summary>The messengers. Each has a coat and a cloth of its own, and all look to the right.</summary>
static class HorsePuppet
{
    /// <summary>
    /// Must stay above All: fields are set in order, and Make hands this to each puppet.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Messengers");

    public static readonly Puppet[] All =
    [
        Make("Chestnut", "#B5764C", "#8E2F45"),
        Make("Heather", "#8C7A96", Colour.Moss),
        Make("Cloud", "#F1DCC0", Colour.Teal),
        Make("Toffee", Tone(Colour.Kraft, .25f), Colour.Plum),
        Make("Pebble", "#9AA3B5", Colour.Coral),
        Make("Cocoa", "#83573F", Tone(Colour.Leaf, -.1f)),
    ];

    static Puppet Make(string name, string coat, string cloth)
    {
        // Holds on to coat and cloth, which the drawings see as Shell and Costume, so that a part
        // needs only its name.
        Action<SKCanvas, string> Part(string part) => CourtParts.Horse.Cut(part, coat, cloth);
        // Joints and depths repeat those of CourtParts.MakeHorse, and the eyes lie on the eye that
        // is drawn in the head. In the loops, idle and gallop, each moving track ends on the value
        // it begins with, as leg1 does with 34, or the horse would jerk at every round. In the
        // gallop, legs 1 and 3 swing against legs 2 and 4.
        return new Puppet(name, sheet)
            .Ground(300)
            .Part("root")
            .Part("body", "root", (0, -16), 0, Part("body"), lift: 8)
            .Part("leg1", "body", (-98, -78), -3, Part("leg1"))
            .Part("leg2", "body", (72, -78), -3, Part("leg2"))
            .Part("leg3", "body", (-70, -78), -1, Part("leg3"))
            .Part("leg4", "body", (100, -78), -1, Part("leg4"))
            .Part("tail", "body", (-136, -176), -4, Part("tail"), late: .08f, loose: .5f, sway: 4)
            .Part("head", "body", (92, -176), 3, Part("head"), lift: 6, late: .04f)
            .Part("eyes", "head", (85, -148), 8, (c, mood) => Faces.Eye(c, 0, 0, 21, mood), Faces.Eyes, lift: 0)
            .Knowing(
                """
                idle 3.4s loop
                  head         0:0 1.2:3 2.4:-2 3.4:0
                  tail         0:0 .9:9 1.8:-6 3.4:0

                gallop .5s loop
                  root.y       0:0 .12:-26^ .25:0v .37:-12^ .5:0v
                  body         0:-3 .12:-5 .25:4 .5:-3
                  leg1         0:34 .25:-34 .5:34
                  leg3         0:24 .25:-40 .5:24
                  leg2         0:-38 .25:30 .5:-38
                  leg4         0:-28 .25:38 .5:-28
                  head         0:4 .25:-7 .5:4
                  tail         0:24 .25:38 .5:24
                  eyes         0:open

                paw 1s
                  leg4         .14:-40! .3:-10 .46:-40 .62:-10 .8:-36 1:0
                  head         .15:8! .5:4 .8:8 1:0
                  eyes         .1:happy .9:open

                happy 1.2s
                  root.y       .14:0 .34:-54^ .54:0v
                  body         .14:3 .34:-9! .54:3 .8:0
                  leg2         .2:0 .36:-46 .54:0
                  leg4         .2:0 .36:-54 .54:0
                  head         .14:10 .36:-14! .7:-6 1.2:0
                  tail         .2:20 .5:-10 1.2:0
                  eyes         .1:happy 1.1:open

                proud 1.6s
                  body         .25:-5! 1.2:-5 1.6:0
                  leg4         .25:-64! 1.2:-60 1.6:0
                  head         .25:-16! 1.2:-14 1.6:0
                  eyes         .2:happy 1.4:open
                """
            );
    }
}
