namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>How hats and shells move, written as in Motions.txt. A rabbit is the "head", a shell's upper half the "fan".</summary>
static class HopperMotions
{
    public const string Text = """
        idle 2.4s loop
          body.squash  0:1 1.2:.95 2.4:1
          body         0:-1.5 1.2:1.5 2.4:-1.5
          head.y       0:34 1.2:24 2.4:34
          fan.squash   0:.5 1.2:.56 2.4:.5

        sleep 3.4s loop
          body.squash  0:1 1.7:.9 3.4:1
          body         0:4 3.4:4
          head.y       0:110 1.7:100 3.4:110
          fan.squash   0:.42 1.7:.48 3.4:.42
          eyes         0:shut
          mouth        0:sleep

        tickled .6s
          body.squash  .08:.8 .24:1.1! .4:.96 .6:1
          body         .1:-7 .24:6 .4:-3 .6:0
          head.y       .1:90 .26:20! .6:34
          fan.squash   .1:.4 .26:.8! .6:.5
          eyes         .04:happy .55:open
          mouth        .04:open .55:smile

        wiggle 1s
          body         .12:-9 .28:9 .44:-8 .6:7 .76:-4 1:0
          body.squash  .12:.94 .3:1.08 .5:.96 .7:1.05 1:1
          head.y       .2:30 .8:30 1:34
          fan.squash   .2:.7 .4:.5 .6:.7 1:.5
          eyes         .1:happy .9:open

        bounce 1.1s
          body.squash  .14:.74 .28:1.15^ .5:1 .66:.78 .8:1.1^ 1.1:1
          root.y       .18:0 .42:-90^ .64:0v .7:0 .84:-34^ .98:0v
          head.y       .14:110 .34:0! .9:20 1.1:34
          fan.squash   .14:.4 .34:1! .9:.7 1.1:.5
          eyes         .2:happy 1:open
          mouth        .2:open 1:smile

        land .45s
          body.squash  .06:.76 .2:1.1! .45:1
          head.y       .06:90 .2:24 .45:34
          fan.squash   .06:.4 .2:.7 .45:.5

        gargle .5s
          body         .1:-12 .4:-12 .5:-16
          body.squash  .1:.92 .2:1.03 .3:.92 .4:1.03 .5:.8
          head.y       .1:100 .5:120
          fan.squash   .1:.46 .2:.54 .3:.46 .4:.54 .5:.4
          eyes         .05:shut
          mouth        .05:o

        spit 1.4s loop
          body.squash  0:.86 .1:1.14! .4:1 .9:1.02 1.4:1
          body         0:-14 .1:8! .4:0 1.4:0
          head.y       0:90 .14:-20! .4:0 .9:-6 1.4:0
          fan.squash   0:.5 .12:1.05! .4:1 1.4:1
          eyes         0:happy
          mouth        0:open

        cheer .9s loop
          body.squash  0:.84 .16:1.12 .45:.84 .61:1.12 .9:.84
          root.y       0:0 .22:-44^ .45:0v .67:-44^ .9:0v
          body         0:-8 .45:8 .9:-8
          head.y       0:30 .22:-16 .45:30 .67:-16 .9:30
          fan.squash   0:.6 .22:1 .45:.6 .67:1 .9:.6
          eyes         0:happy
          mouth        0:open
        """;
}
