using Corvanta.PetRoom;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.CatchThePet;

/// <summary>The eight bunnies as they are seen here: full of tricks, and at last very near.</summary>
static class RunawayPuppets
{
    /// <summary>What it does while it looks out, one for each way to show itself.</summary>
    public static readonly string[] Tricks = ["wave", "lurk", "grimace"];

    const string Motions = """
        caught 1s hold
          body.squash  .1:.8 .24:1.16! .6:1
          root.y       .1:0 .24:-40^ .42:0v
          ears         .08:-40 .24:12! .5:0
          arms         .1:-10 .26:96! 1:70
          eyes         .06:wide
          mouth        .06:o
        prick 1.1s loop
          ears         0:0 .3:10! .5:-8 .7:6 1.1:0
          eyes         0:open
        Mop.prick 1.1s loop
          ears         0:150 .3:136! .5:158 .7:142 1.1:150
          eyes         0:open
        lurk 1.6s
          body.squash  0:.9 1.6:.9
          head         0:-5 .4:-5 .5:5! 1:5 1.1:-4! 1.6:0
          face.x       0:-8 .4:-8 .5:8! 1:8 1.15:0
          ears         0:-74 1.1:-74 1.25:0!
          arms         0:150 1.6:150
          eyes         0:open .9:shut 1.05:wide 1.4:happy
          mouth        0:smile 1.1:open
        grimace 1.5s
          head         .1:-14 .34:14! .6:-14 .86:14 1.2:0
          ears         0:0 .14:-64 .34:10 .6:-64 .86:10 1.2:0
          arms         .1:150! 1.3:150 1.5:90
          body.squash  .1:.9 .34:1.05 .6:.92 .86:1.05 1.2:1
          eyes         0:wide 1.2:happy
          mouth        0:open
        tease 1s loop
          root.y       .12:0 .3:-46^ .5:0v
          body.squash  .1:.86 .26:1.1^ .5:.88 .7:1
          ears         .1:6 .4:-44 .56:8 .8:0
          arms         0:60 .3:150! .6:110 .8:150 1:60
          eyes         0:happy
          mouth        0:open
        land 1s
          body.squash  .06:.7 .3:1.1! .6:.97 1:1
          ears         0:14 .1:-66! .4:8 .7:0
          arms         0:110 .3:20 1:0
          eyes         0:wide .6:open
          mouth        0:open .5:smile
        sniff 1.3s loop
          nose.squash  0:1 .1:.6 .2:1 .3:.6 .4:1 .5:.6 .6:1 1.3:1
          head.y       0:0 .1:-3 .2:0 .3:-3 .4:0 .5:-3 .6:0 1.3:0
          head         0:-3 .65:4 1.3:-3
          ears         0:-4 .3:-14 .6:-2 1.3:-4
          eyes         0:open .7:happy 1.1:open
          mouth        0:smile
        sneeze 2.6s
          head         .3:-9 .5:-7 .95:-15! 1.28:-17 1.4:13! 1.9:-4 2.2:0
          head.y       .3:-8 .5:-3 .95:-18 1.28:-24 1.4:34! 1.75:0
          body.squash  .3:1.04 .5:1 1.28:1.13 1.4:.72! 1.8:1.05 2.2:1
          ears         .3:8 1.28:18 1.42:-86! 1.8:-10 2.1:0
          arms         .3:20 1.28:70 1.42:-10! 2:0
          eyes         .1:shut .5:wide .7:shut 1.9:wide 2.2:happy
          mouth        .1:o .5:smile .7:o 1.36:open 1.7:o 2.2:smile
        """;

    static readonly Puppet[] all = [.. Enumerable.Range(0, BunnyList.Count).Select(Make)];

    static readonly Sheet props = new("leafy disguise") { Zoom = 2.4f };

    /// <summary>Leaves and a flower, which make a bush of a bunny.</summary>
    public static readonly Sprite Disguise = props.Add("disguise", DrawDisguise, lift: 5);

    public static Asset[] Needs(int kind) => [all[kind], props];

    public static Actor Of(int kind) => new(all[kind]);

    // Only one of them is ever on stage, so each has a sheet of its own.
    static Puppet Make(int kind) =>
        PetBunnies.Make(kind, Puppet.NewSheet($"{PetBunny.Names[kind]} runs away", zoom: 2.4f)).Knowing(Motions);

    static void DrawDisguise(SKCanvas c)
    {
        const int leaves = 7;
        c.Cut(D("M-84 10 Q-66 -26 0 -32 Q66 -26 84 10 Q0 -16 -84 10Z"), Colour.Moss, 4);
        for (var i = 0; i < leaves; i++)
            using (c.At(-72 + i * 24, -8 - 18 * MathF.Sin(i * .52f), rot: -50 + i * 17))
                c.Cut(Backdrop.LeafShape(44 + i * 17 % 14, 15), i % 2 == 0 ? Colour.Moss : Tone(Colour.Leaf, -.06f), 3);
        c.Cut(Scallop(44, -24, 15, 5, .2f), Colour.Cream, 3);
        c.Cut(Oval(44, -24, 5), Colour.Marigold, 1, null, 0);
    }
}
