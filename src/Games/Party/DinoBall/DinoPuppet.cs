namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>The dinosaurs who play ball.</summary>
static class DinoPuppet
{
    static readonly Sheet sheet = Puppet.NewSheet("Ball dinos", zoom: 1.3f);

    public static readonly Puppet Spiky = Dinosaur.Build(sheet, "Rory", Colour.Leaf, Colour.Marigold, Motions);
    public static readonly Puppet Shy = Dinosaur.Build(sheet, "Dot", Colour.Teal, Colour.Coral, Motions);

    const string Motions = """
        idle 2.4s loop
          body.squash  0:1 1.2:.97 2.4:1
          head         0:-2 1.2:2 2.4:-2
          tail         0:-5 1.2:5 2.4:-5
          arms         0:0 1.2:-8 2.4:0

        throw 1.1s
          body         .2:-10! .45:9! 1.1:0
          arms         .2:40 .42:-120! .7:-100 1.1:0
          head         .2:-8 .45:6 1.1:0
          tail         .2:14 .5:-12 1.1:0
          eyes         .3:happy 1:open
          mouth        .3:open 1:smile

        watch 1.4s
          head         .2:-14! 1.1:-12 1.4:0
          arms         .2:-40! 1.1:-36 1.4:0
          eyes         .1:wide 1.2:open
          mouth        .1:o 1.2:smile

        cheer 1.9s
          root.y       .18:0 .4:-90^ .6:0v .68:0 .88:-70^ 1.08:0v 1.2:0 1.4:-50^ 1.6:0v
          body.squash  .12:.84 .26:1.1^ .6:.88 .76:1.08^ 1.08:.9 1.3:1.05^ 1.9:1
          arms         .1:20 .36:-140! .6:-100 .86:-140 1.1:-100 1.4:-140 1.9:0
          tail         .2:20 .5:-20 .8:20 1.1:-20 1.4:20 1.9:0
          eyes         .1:happy 1.7:open
          mouth        .1:open 1.7:smile

        prance 2s
          root.x       .25:-46 .5:0 .75:46 1:0 1.25:-46 1.5:0 1.75:46 2:0
          root.y       0:0 .12:-30^ .25:0v .37:-30^ .5:0v .62:-30^ .75:0v .87:-30^ 1:0v 1.12:-30^ 1.25:0v 1.5:0
          root         .25:-8 .75:8 1.25:-8 1.75:8 2:0
          armL         .2:-110 .5:-40 .75:-30 1:-110 1.4:-40 1.7:-110 2:0
          armR         .25:-30 .5:-110 .9:-40 1.25:-110 1.6:-40 2:0
          tail         .25:24 .75:-24 1.25:24 1.75:-24 2:0
          head         .25:8 .75:-8 1.25:8 1.75:-8 2:0
          eyes         .1:happy 1.8:open
          mouth        .1:open 1.8:smile

        shout 1.9s
          body.squash  .2:.84! .45:1.1! 1.4:1.08 1.9:1
          body         .2:8 .45:-12! 1.4:-12 1.9:0
          head         .2:10 .45:-20! .6:-14 .75:-20 .9:-14 1.05:-20 1.4:-18 1.9:0
          arms         .2:20 .45:-80! 1.4:-76 1.9:0
          tail         .2:-10 .45:26! .8:14 1.1:26 1.9:0
          eyes         .1:shut .45:happy 1.7:open
          mouth        .4:open 1.5:smile

        stamp 1.3s
          root.y       .12:0 .34:-150^ .55:0v
          body.squash  .1:.8 .24:1.12^ .52:1.04 .6:.72! .8:1.05 1.1:1
          arms         .1:20 .34:-150! .6:-30 1:0
          tail         .12:20 .34:-24 .6:22 .9:0
          head         .34:-8 .6:12! 1:0
          eyes         .1:shut .6:happy 1.2:open
          mouth        .3:o .6:open 1.2:smile

        tickled .8s
          body         .1:-6 .24:6 .38:-4 .8:0
          arms         .12:-60 .3:-20 .45:-60 .8:0
          eyes         .04:happy .7:open
          mouth        .04:open .7:smile
        """;
}
