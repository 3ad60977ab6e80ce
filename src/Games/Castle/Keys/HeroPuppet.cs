using SkiaSharp;

namespace Corvanta.Games.Castle.KeysGame;

/// <summary>Fennel in his pyjamas. Helmet, breastplate and boots are put on one by one.</summary>
static class HeroPuppet
{
    static readonly Sheet sheet = Puppet.NewSheet("Fennel", zoom: 1.5f);

    public static readonly Puppet Knight = Make("castle", Cutting.Eyes(30, 15.5f));
    public static readonly Puppet Pirate = Make("pirate", (c, mood) => Faces.Eye(c, -30, 0, 15.5f, mood));

    /// <summary>From head to foot, as he wears them.</summary>
    public static readonly string[] Armour = ["helmet", "plate", "boots"];

    static Puppet Make(string skin, Action<SKCanvas, string> eyes)
    {
        // The figure knows by a digit which pieces it has on.
        Action<SKCanvas, string> Part(string part) =>
            (c, look) =>
                KnightArmour.Hero.Cut(part, Colour.Cream, skin + Array.IndexOf(Armour, look).ToString("0;'';0"))(
                    c,
                    look
                );
        return new Puppet($"Fennel {skin}", sheet)
            .Ground(210)
            .Part("root")
            .Part("legs", "root", (0, 0), -2, Part("legs"), "barefoot boots", lift: 4)
            .Part("body", "root", (0, -56), 0, Part("body"), "pyjamas plate", lift: 7)
            .Pair("arm", "body", (60, -108), 3, Part("armL"), lift: 4, rest: 24, late: .05f)
            .Part("head", "body", (0, -116), 5, Part("head"), "curls helmet", lift: 6, late: .03f)
            .WithFace("head", (0, -70), eyes, mouthBelow: 47, mouthWidth: 12)
            .Knowing(
                """
                shiver .34s loop
                  body.x       0:-3 .17:3 .34:-3
                  body         0:-1.4 .17:1.4 .34:-1.4
                  armL         0:-104 .34:-104
                  armR         0:-104 .34:-104
                  eyes         0:wide

                embarrassed 2.2s
                  body.squash  .2:.9 .4:.94 1.8:.94 2.2:1
                  body         .2:-7! .6:6 1:-6 1.4:6 1.8:-3 2.2:0
                  arms         .18:-110! 1.8:-106 2.2:0
                  head         .3:10 .9:-10 1.5:10 2.2:0
                  eyes         .1:wide .8:shut 1.9:open
                  mouth        .1:o .8:open 2:smile

                talk 1.8s
                  head         .2:-4 .6:5 1:-4 1.4:4 1.8:0
                  armR         .2:66! .7:46 1.1:68 1.8:0
                  armL         .3:16 1.5:16 1.8:0

                eager 1s
                  root.y       .12:0 .3:-26^ .46:0v .56:0 .72:-20^ .88:0v
                  arms         .12:60 .3:84! .8:70 1:0
                  head         .2:8! .8:8 1:0
                  eyes         .1:wide .9:open
                  mouth        .1:open .9:smile

                tickled 1s
                  body         .1:-8 .26:8 .42:-7 .58:6 1:0
                  arms         .1:-96 .3:-70 .46:-96 .62:-70 1:0
                  eyes         .05:happy .9:open
                  mouth        .05:open .9:smile

                proud 1.7s
                  body.squash  .2:1.08! 1.4:1.06 1.7:1
                  arms         .2:52! 1.4:50 1.7:0
                  head         .2:-8! 1.4:-7 1.7:0
                  eyes         .15:happy 1.5:open
                  mouth        .15:open 1.5:smile

                ball .5s hold
                  legs.y       .3:-60
                  body.squash  .3:.82
                  body.y       .3:24
                  head.y       .3:34
                  arms         .3:-70
                  eyes         .1:happy
                  mouth        .1:open
                """
            );
    }
}
