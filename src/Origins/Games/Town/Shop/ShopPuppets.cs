using Corvanta.Look.Classic.WordShop;

namespace Corvanta.Games.Town.Shop;

/// <summary>The dog Zode, who has the list, and the elephant Verud, whose trunk is her third hand.</summary>
static class ShopPuppets
{
    static readonly Sheet dogs = Puppet.NewSheet("shopping dog", zoom: 1.3f);
    static readonly Sheet keepers = Puppet.NewSheet("shopkeeper", zoom: 1.2f);

    const string KeepersMotions = """
        idle 3.4s loop
          body.squash  0:1 1.7:.98 3.4:1
          head         0:0 1:2 2.4:-2 3.4:0
          trunk        0:0 1.2:7 2.4:-6 3.4:0
          ears         0:0 1.5:8 1.7:0 3.4:0
        take 1.5s
          trunk        .25:-34! .5:-26 .75:-38 1:-26 1.5:0
          head         .25:8 1:8 1.5:0
          head.y       .25:14 1:12 1.5:0
          ears         .3:14 .6:-4 .9:14 1.5:0
          eyes         .2:shut 1.1:happy 1.4:open
        give 1.2s
          trunk        .3:46! .5:-48! .9:-40 1.2:0
          body.squash  .3:1.05 .5:.93! .9:1
          head         .3:-8 .5:8! 1.2:0
          ears         .3:-8 .5:34! .9:0
          eyes         .2:shut .55:wide .9:happy 1.15:open
        """;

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
        .Part("mouth", "head", (0, -26), 7, Faces.Mouth(16), Faces.Mouths, lift: 0);

    public static readonly Puppet Verud = new Puppet("Verud", keepers)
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
        .Part("trunk", "head", (0, -104), 8, KeeperPart("trunk"), lift: 6)
        .Part("cap", "head", (0, -250), 9, KeeperPart("cap"), lift: 5, hop: true);

    static readonly Pose faceless = new() { Eyes = "none", Mouth = "none" };

    static Action<SkiaSharp.SKCanvas, string> DogPart(string part) =>
        (c, _) => ShopParts.Dog.DrawPart(c, part, faceless);

    static Action<SkiaSharp.SKCanvas, string> KeeperPart(string part) =>
        (c, _) => ShopParts.Keeper.DrawPart(c, part, faceless);
}
