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
        reach .45s hold
          head.y       .12:-12 .45:112!
          head         .45:-4
          trunk        .45:-10!
          trunk.size   .45:1.25
          ears         .2:-14 .45:10!
          eyes         .2:wide
        swallow 1.2s
          head.y       0:112 .3:-26! .8:0
          trunk        0:-10 .3:-74! .7:-66 1.2:0
          trunk.size   0:1.25 .3:1.1 1.2:1
          ears         .3:-26! .7:12 1:0
          body.squash  .3:1.05 .5:.95! .9:1
          eyes         .1:shut .5:happy 1.1:open
          mouth        .4:open 1:smile
        give 1.2s
          head.y       .3:-24 .5:104! .85:90 1.2:0
          trunk        .3:38! .5:-14! .85:-10 1.2:0
          trunk.size   .3:.9 .5:1.3! 1.2:1
          ears         .3:-16 .5:34! .9:0
          eyes         .15:shut .55:wide .9:happy 1.15:open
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
