namespace Corvanta.Games.Monsters;

/// <summary>What all the round folk of this shelf can do, monsters and aliens alike. A beat is half a second.</summary>
static class Acts
{
    /// <summary>For those who stand on their feet.</summary>
    public const string Standing = """
        idle 2.6s loop
          body.squash  0:1 1.3:.975 2.6:1
          body         0:-1 1.3:1 2.6:-1
          arms         0:0 1.4:7 2.6:0

        """;

    public const string Motions = """
        hello 1.8s
          body.squash  .14:.86 .32:1.08! .6:1
          armR         .16:-10 .42:124! .66:92 .9:124 1.14:92 1.38:120 1.8:0
          eyes         .2:happy 1.4:open
          mouth        .1:open 1.5:smile

        say .9s
          body.squash  .12:1.05! .5:.98 .9:1
          arms         .14:44! .7:30 .9:0
          mouth        .02:open .7:smile

        happy 1.4s
          root.y       .14:0 .34:-46^ .54:0v .62:0 .8:-30^ .98:0v
          body.squash  .1:.84 .24:1.1^ .54:.88 .7:1.06^ .98:.92 1.4:1
          arms         .12:-10 .32:130! .56:96 .8:128 1.4:0
          eyes         .08:happy 1.3:open
          mouth        .06:open 1.3:smile

        puzzled 1.7s
          body         .2:-7! 1.3:-6 1.7:0
          armR         .2:112! 1.2:106 1.7:0
          eyes         .1:wide 1.5:open
          mouth        .1:o 1.4:smile

        giggle 1s
          body         .08:-6 .2:6 .32:-6 .44:6 .56:-4 .68:3 1:0
          body.squash  .08:.93 .26:1.04 .44:.95 1:1
          arms         .12:60 .28:24 .44:60 .6:24 1:0
          eyes         .03:happy .9:open
          mouth        .03:open .9:smile

        dance 2s loop
          root.x       0:-34 .5:34 1:-34 1.5:34 2:-34
          root.y       0:0 .25:-26^ .5:0v .75:-26^ 1:0v 1.25:-26^ 1.5:0v 1.75:-26^ 2:0v
          body         0:-9 .5:9 1:-9 1.5:9 2:-9
          armL         0:130 .5:20 1:130 1.5:20 2:130
          armR         0:20 .5:130 1:20 1.5:130 2:20
          eyes         0:happy
          mouth        0:open

        twirl 2s loop
          body.squash  0:1 .25:.93 .5:1.05 .75:.93 1:1 1.25:.93 1.5:1.05 1.75:.93 2:1
          body         0:-14 .5:-14 .75:14 1.25:14 1.5:-14 2:-14
          arms         0:96 .25:130 .5:96 .75:130 1:96 1.25:130 1.5:96 1.75:130 2:96
          eyes         0:happy
          mouth        0:smile

        sing 2s loop
          body.squash  0:.96 .5:1.08 1:.96 1.5:1.08 2:.96
          body         0:-6 1:6 2:-6
          arms         0:40 .5:86 1:40 1.5:86 2:40
          eyes         0:happy
          mouth        0:talk .5:open 1:talk 1.5:open

        roar 1.6s loop
          body         0:-10 .2:10 .4:-10 .6:10 .8:-10 1:10 1.2:-10 1.4:10 1.6:-10
          body.squash  0:.9 .2:1.05 .4:.9 .6:1.05 .8:.9 1:1.05 1.2:.9 1.4:1.05 1.6:.9
          feet         0:20 .4:-20 .8:20 1.2:-20 1.6:20
          arms         0:100 .2:60 .4:100 .6:60 .8:100 1:60 1.2:100 1.4:60 1.6:100
          eyes         0:happy
          mouth        0:open

        stroll 1s loop
          root.y       0:0 .25:-16^ .5:0v .75:-16^ 1:0v
          body         0:-7 .5:7 1:-7
          footL        0:-18 .5:18 1:-18
          footR        0:18 .5:-18 1:18
          arms         0:70 .5:84 1:70
          eyes         0:open
          mouth        0:smile

        fly 1s loop
          body         0:-5 .5:5 1:-5
          feet         0:16 .5:-16 1:16
          arms         0:146 .5:132 1:146
          eyes         0:wide
          mouth        0:open

        hold 2s loop
          body.squash  0:.97 1:1 2:.97
          arms         0:166 1:162 2:166
          eyes         0:wide
          mouth        0:smile

        bow 1.6s
          body         .3:0 .6:0
          body.squash  .3:.8 1:.8 1.3:1.04 1.6:1
          arms         .3:-14 1:-14 1.6:0
          eyes         .25:shut 1.2:happy 1.5:open

        """;
}
