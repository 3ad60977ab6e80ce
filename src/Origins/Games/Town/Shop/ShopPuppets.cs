/*
 * Builds the two puppets of the shop from named parts, each hung on a parent that is named before
 * it. Bodies and limbs come from the drawings in ShopParts, without a face, while eyes and mouths
 * are parts of their own from Faces, so that they can change by themselves. Headgear and moustache
 * have a look for London, and are drawn here except for the keeper's usual cap.
 */
using Corvanta.Look.Classic.WordShop;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.Shop;

/// <summary>
/// The dog Zode, who has the list, and the elephant Verud, whose trunk is his third hand. In London it rains on the one,
/// and the other is a gentleman.
/// </summary>
static class ShopPuppets
{
    /// <summary>
    /// Used both in the lists of looks below and in the comparison in DrawCap, which have to agree
    /// on the word.
    /// </summary>
    public const string InLondon = "london";

    /// <summary>
    /// Both sheets stand before the puppets, because static fields are filled in the order they are
    /// written and each puppet is handed its sheet while it is built.
    /// </summary>
    internal static readonly Sheet Keepers = Puppet.NewSheet("shopkeeper", zoom: 1.2f);

    static readonly Sheet dogs = Puppet.NewSheet("shopping dog", zoom: 1.3f);

    /// <summary>
    /// Each block has a name and a length, then one line per moving thing with pairs of time and
    /// value. Idle ends on the values it began with, so the loop has no jolt. Reach holds with the
    /// head at 30 and turned by -5, which is just where swallow begins; a change to one of them
    /// needs the same change in the other.
    /// </summary>
    const string KeepersMotions = """
        idle 3.4s loop
          body.squash  0:1 1.7:.98 3.4:1
          head         0:0 1:2 2.4:-2 3.4:0
          ears         0:0 1.5:8 1.7:0 3.4:0
        reach .5s hold
          head.y       .14:-14 .5:30!
          head         .5:-5
          ears         .2:-14 .5:12!
          eyes         .2:wide
        swallow 1.2s
          head.y       0:30 .3:-26! .8:0
          head         0:-5 .3:5! 1:0
          ears         .3:-30! .6:26! .8:-8 1:0
          body.squash  .3:1.05 .5:.93! .9:1
          eyes         .1:shut .5:happy 1.1:open
          mouth        .4:open 1:smile
        give 1.2s
          head.y       .3:-26 .5:30! .85:24 1.2:0
          head         .3:6 .5:-5! 1.2:0
          ears         .3:-16 .5:34! .9:0
          eyes         .15:shut .55:wide .9:happy 1.15:open
        blow 1.8s
          head         .45:-10 .62:9! 1.3:7 1.8:0
          head.y       .45:-16 .62:8! 1.8:0
          body.squash  .45:1.06 .62:.94! 1:1
          ears         .45:-24 .62:38! 1.2:10 1.8:0
          eyes         .2:shut .62:wide 1.2:happy 1.7:open
        throw 1.3s
          head         .35:-9 .55:12! .9:8 1.3:0
          head.y       .35:-10 .55:12! 1.3:0
          ears         .35:-14 .55:24! 1:0
          eyes         .6:happy 1.2:open
          mouth        .5:open 1.1:smile
        """;

    /// <summary>
    /// The name of a part and that of its drawing may differ: armL here is pawL in ShopParts.
    /// Parents have to be spelled as they were in an earlier line.
    /// </summary>
    public static readonly Puppet Zode = new Puppet("Zode", dogs)
        .Ground(150)
        .Part("root")
        .Part("feet", "root", (0, 0), 1, DogPart("feet"), lift: 4)
        .Part("body", "root", (0, -10), 0, DogPart("body"), lift: 6)
        .Part("tail", "body", (62, -20), -3, DogPart("tail"), sway: 14)
        .Part("armL", "body", (-38, -74), 3, DogPart("pawL"), rest: 10, late: .05f)
        .Part("armR", "body", (38, -74), 4, DogPart("pawR"), rest: 10, late: .05f)
        .Part("head", "body", (0, -96), 5, DogPart("head"), lift: 6, late: .03f)
        .Part("earL", "head", (-70, -104), 6, DogPart("earL"), loose: .5f)
        .Part("earR", "head", (70, -104), 6, DogPart("earR"), loose: .5f)
        .Part("eyes", "head", (0, -66), 7, Faces.Pair(38, 16), Faces.Eyes, lift: 0)
        .Part("mouth", "head", (0, -26), 7, Faces.Mouth(16), Faces.Mouths, lift: 0)
        .Part("hat", "head", (0, -112), 8, DrawRainHat, $"none {InLondon}", lift: 6, hop: true);

    /// <summary>
    /// Only this one is given motions of its own. They speak of head, body, eyes and mouth, so
    /// renaming one of these parts means changing KeepersMotions too.
    /// </summary>
    public static readonly Puppet Verud = new Puppet("Verud", Keepers)
        .Knowing(KeepersMotions)
        .Part("root")
        .Part("body", "root", (0, 0), 0, KeeperPart("body"), lift: 7)
        .Part("armL", "body", (-130, -136), 3, KeeperPart("armL"), rest: 16, late: .05f)
        .Part("armR", "body", (130, -136), 4, KeeperPart("armR"), rest: 16, late: .05f)
        .Part("head", "body", (0, -170), 6, KeeperPart("head"), lift: 8, late: .03f)
        .Part("earL", "head", (-92, -150), 5, KeeperPart("earL"), lift: 6)
        .Part("earR", "head", (92, -150), 5, KeeperPart("earR"), lift: 6)
        .Part("eyes", "head", (0, -138), 7, Faces.Pair(56, 21), Faces.Eyes, lift: 0)
        .Part("mouth", "head", (4, -40), 7, Faces.Mouth(22), Faces.Mouths, lift: 0)
        .Part("moustache", "head", (0, -66), 8, DrawMoustache, $"none {InLondon}", lift: 4)
        .Part("cap", "head", (0, -250), 9, DrawCap, $"green {InLondon}", lift: 5, hop: true);

    /// <summary>
    /// Without this the face would be drawn into the head and seen again beneath the separate eyes
    /// and mouth. It is filled after both puppets, but the lambdas below read it when they draw,
    /// not when they are made.
    /// </summary>
    static readonly Pose faceless = new() { Eyes = "none", Mouth = "none" };

    /// <summary>
    /// The look is ignored, as these parts have only one; the part's name is kept in the lambda
    /// until it is drawn.
    /// </summary>
    static Action<SKCanvas, string> DogPart(string part) => (c, _) => ShopParts.Dog.DrawPart(c, part, faceless);

    static Action<SKCanvas, string> KeeperPart(string part) => (c, _) => ShopParts.Keeper.DrawPart(c, part, faceless);

    static void DrawRainHat(SKCanvas c, string look)
    {
        c.Cut(D("M-58 6 Q-60 -52 0 -56 Q60 -52 58 6Z"), Colour.Marigold, 6);
        // The brim is cut after the crown and hides its lower edge: it reaches 92 to each side,
        // the crown only 58.
        c.Cut(D("M-92 20 Q-70 -14 0 -16 Q70 -14 92 20 Q0 -4 -92 20Z"), Tone(Colour.Marigold, .18f), 4);
    }

    static void DrawMoustache(SKCanvas c, string look)
    {
        // One half is the other mirrored: the curl ends at 104 on the right and at -104 on the
        // left. Both begin and close at x = 0, so they meet under the trunk's middle line.
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                D(
                    $"M0 -10 Q{side * 50} -34 {side * 92} 4 Q{side * 108} 18 {side * 104} -2 Q{side * 96} 46 {side * 44} 32 Q{side * 12} 26 0 8Z"
                ),
                Colour.Cream,
                4
            );
    }

    static void DrawCap(SKCanvas c, string look)
    {
        // Any look but London's gets the usual cap from ShopParts. The return keeps the London one
        // from being drawn on top of it.
        if (look != InLondon)
        {
            ShopParts.Keeper.DrawPart(c, "cap", faceless);
            return;
        }
        c.Cut(D("M-74 12 Q-80 -76 0 -80 Q80 -76 74 12Z"), Colour.Plum, 6);
        c.Cut(D("M-74 12 Q-76 -10 -74 -14 Q0 -34 74 -14 Q76 -10 74 12 Q0 -6 -74 12Z"), Colour.Coral, 2);
        // Crown, band and brim go on in this order. The band ends at the foot of the crown, at y =
        // 12, and the brim covers that seam.
        c.Cut(D("M-112 14 Q-60 -10 0 -10 Q60 -10 112 14 Q60 34 0 10 Q-60 34 -112 14Z"), Tone(Colour.Plum, -.15f), 4);
    }
}
