/*
 * Holds the script of movements that the puppets share; each takes it in through Knowing and is
 * then told by name what to play. A block starts with a motion's name and its length in seconds,
 * and each line below it sets values at moments for one part. Parts are found by name, so a figure
 * has to call its own root, body, head, eyes and mouth, and its limbs arm and leg. Tracks for arms
 * and legs move both sides, while ride and dance also move single ones.
 */
namespace Corvanta.Games.Runners.JumpRun;

/// <summary>How all runners move. Legs go outwards and across each other, as the figures are seen from the front.</summary>
static class Running
{
    /// <summary>
    /// Times are seconds from the start of the motion, and a negative root.y is up. In run, the
    /// body is squashed to .88 at .135 and .405, just when root.y is back at 0, and stretched to
    /// 1.06 at the top, so tracks have to be shifted together. Each loop ends on the values it
    /// began with, or it would jump at the seam. In salto the body goes from 360 to 0 within .005
    /// seconds, which doesn't show, as both are upright. Leap and fall keep root.y at 0 and add no
    /// height themselves.
    /// </summary>
    public const string Motions = """
        idle 2.6s loop
          body.squash  0:1 1.3:.965 2.6:1
          arms         0:0 1.4:9 2.6:0
          head         0:-2 1.3:2 2.6:-2

        run .54s loop
          root.y       0:-38 .135:0v .27:-38^ .405:0v .54:-38^
          body         0:10 .27:6 .54:10
          body.squash  0:1.06 .135:.88 .27:1.06 .405:.88 .54:1.06
          legs         0:70 .27:-50 .54:70
          arms         0:-62 .27:58 .54:-62
          head         0:-5 .27:-2 .54:-5

        # A puppet leads over to its next motion, so a short crouch has to be deeper here than it is to look.
        leap 1s hold
          root.y       0:0 1:0
          body.squash  0:.42 .08:.42 .2:1.17^ .55:1.04 1:1
          body         0:-4 .3:6 1:6
          arms         0:-50 .08:-40 .22:96! .6:84 1:92
          legs         0:12 .1:10 .24:46! .6:36
          head         0:12 .24:-9 1:-4
          eyes         .1:happy
          mouth        .05:open

        fall .6s hold
          root.y       0:0 .6:0
          body.squash  0:1.04 .3:1.12
          arms         0:84 .2:122! .6:112
          legs         0:36 .22:10 .6:14
          head         0:-4 .3:7
          eyes         0:wide
          mouth        0:o

        # The legs run on.
        land .44s
          root.y       0:0 .26:0 .44:-10
          body.squash  0:.46 .1:.56 .16:.72 .3:1.12! .44:1
          arms         0:80 .16:60 .3:-12! .44:0
          head         0:16 .14:14 .3:-5 .44:0
          eyes         0:shut .14:happy
          mouth        0:smile

        # Feet in the air, a moment on the back, up again.
        bump 1.3s
          root.y       0:0 .16:-70^ .34:0v
          body         .05:8 .24:-34! .56:-40 .74:-34 1.02:6! 1.3:0
          body.squash  .04:.82 .2:1.08 .36:.8 .5:1 .96:.9 1.1:1.06! 1.3:1
          legs         .06:20 .24:78! .6:70 1:0
          arms         .06:30 .24:118! .6:96 .84:40 1.1:0
          head         .3:12 .5:-8 .7:8 .86:-6 1.1:0
          eyes         .04:wide .36:shut .8:open
          mouth        .04:o .9:smile

        puzzled 1.5s
          body.squash  .05:.8 .2:1.06! .5:1
          head         .2:13! .6:-11 1:10 1.5:0
          arms         .1:20 .3:60! 1.1:54 1.5:0
          eyes         .05:wide .9:open
          mouth        .05:o 1:smile

        beckon 1.1s
          root.y       .14:0 .32:-46^ .5:0v .6:0 .76:-30^ .92:0v
          body.squash  .1:.84 .24:1.1^ .5:.88 .68:1.06^ .92:.93 1.1:1
          arms         .1:-10 .3:112! .5:70 .76:106 1.1:0
          eyes         .1:happy 1:open
          mouth        .1:open 1:smile

        salto 1.15s
          body.squash  .1:.74 .24:1.16^ .5:.94 .86:1.04 .98:.74 1.15:1!
          root.y       .12:0 .52:-250^ .9:0v
          body         .16:0 .86:360/ .865:0/
          arms         .1:-30 .3:120! .5:60 .9:118 1.15:0
          legs         .12:0 .32:56! .7:46 .9:8
          eyes         .14:happy .9:shut 1:open
          mouth        .14:open

        slide 1s loop
          body         0:-24 .5:-20 1:-24
          body.squash  0:.9 1:.9
          legs         0:62 1:62
          arms         0:116 .25:96 .5:118 .75:98 1:116
          eyes         0:happy
          mouth        0:open

        ride .4s loop
          root.y       0:0 .1:-6 .2:0 .3:-4 .4:0
          body         0:6 .2:4 .4:6
          armR         0:40 .4:40
          armL         0:64 .2:84 .4:64
          eyes         0:happy
          mouth        0:open

        dance 1.2s loop
          root.y       0:0 .15:-34^ .3:0v .45:-34^ .6:0v .75:-34^ .9:0v 1.05:-34^ 1.2:0v
          body         0:-9 .3:9 .6:-9 .9:9 1.2:-9
          body.squash  0:.9 .15:1.06 .3:.9 .45:1.06 .6:.9 .75:1.06 .9:.9 1.05:1.06 1.2:.9
          armL         0:118 .3:30 .6:118 .9:30 1.2:118
          armR         0:30 .3:118 .6:30 .9:118 1.2:30
          legL         0:26 .3:0 .6:26 .9:0 1.2:26
          legR         0:0 .3:26 .6:0 .9:26 1.2:0
          head         0:8 .3:-8 .6:8 .9:-8 1.2:8
          eyes         0:happy
          mouth        0:open
        """;
}
