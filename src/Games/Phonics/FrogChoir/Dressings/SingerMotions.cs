namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>How the singers move, written as in Motions.txt. Each kind sings, dances and waits in its own way.</summary>
static class SingerMotions
{
    /// <summary>
    /// All breathe in before they sing, come down from it afterwards, and reach for their empty places.
    /// </summary>
    public const string Common = """
        breathe .4s hold
          body.squash  .3:.85 .4:.87
          arms         .3:-14 .4:-12
          head         .3:5
          eyes         .08:shut
          mouth        .1:o

        sung 1.2s
          body.squash  0:1.12 .3:1.13 .5:.9 .8:1.03 1.2:1
          arms         0:76 .3:80 .62:10 .8:16 1.2:0
          eyes         0:happy .85:open
          mouth        0:open .4:smile

        reach 1.6s
          body.squash  .16:.84 .34:1.15! .56:1.05 .76:1.14 1:1.05 1.6:1
          root.y       .22:0 .36:-18^ .5:0v .66:0 .78:-14^ .9:0v
          arms         .14:-16 .36:88! .56:52 .76:90 .98:54 1.16:84 1.6:0
          face.y       .2:0 .36:-6 1.1:-6 1.5:0
          eyes         .2:wide 1.1:happy 1.5:open
          mouth        .2:open 1.3:smile

        carried .6s loop
          body.squash  0:1.04 .15:1.1 .3:1.04 .45:1.1 .6:1.04
          arms         0:40 .15:86 .3:40 .45:86 .6:40
          eyes         0:happy
          mouth        0:open

        glad .8s
          body.squash  .1:.82 .22:1.13^ .4:1 .54:.84 .8:1!
          root.y       .14:0 .34:-54^ .52:0v
          arms         .1:-14 .32:88! .56:60 .8:0
          eyes         .08:happy
          mouth        .08:open

        rejoice .52s loop
          body.squash  0:.88 .14:1.1 .36:1 .52:.88
          root.y       0:0 .26:-30^ .52:0v
          arms         0:40 .26:90 .52:40
          eyes         0:happy
          mouth        0:open

        """;

    const string Bow = """
        bow 1.5s hold
          body.squash  .14:1.12 .46:.74! .95:.75 1.25:1.1! 1.5:1.04
          head         .14:-4 .46:9 .95:9 1.25:-4
          face.y       .14:0 .46:6 .95:6 1.25:-4
          arms         .14:84 .46:30 .95:30 1.25:90!
          eyes         .3:shut 1.1:happy
          mouth        .1:smile 1.1:open

        """;

    /// <summary>Stretches its neck, and claps with its fins.</summary>
    public const string Seal =
        Bow
        + """
            idle 4.2s loop
              body.squash  0:1 1:.97 2.1:1 3.1:.97 4.2:1
              body         0:0 1:2 3.1:-2 4.2:0
              head         0:0 1.2:-3 3.2:3 4.2:0
              arms         0:0 2.3:0 2.45:44 2.6:4 2.75:44 2.95:0 4.2:0

            sing .52s loop
              body.squash  0:1.14 .13:1.05 .26:1.14 .39:1.05 .52:1.14
              body         0:-5 .26:5 .52:-5
              head         0:-11 .26:11 .52:-11
              head.y       0:-8 .13:0 .26:-8 .39:0 .52:-8
              arms         0:84 .13:14 .26:84 .39:14 .52:84
              mouth.size   0:1.5 .13:1.2 .26:1.5 .39:1.2 .52:1.5
              eyes         0:happy
              mouth        0:open

            dance 1.04s loop
              body         0:-13 .52:13 1.04:-13
              body.squash  0:.86 .26:1.13 .52:.86 .78:1.13 1.04:.86
              root.y       0:0 .26:-40^ .52:0v .78:-40^ 1.04:0v
              head         0:14 .52:-14 1.04:14
              arms         0:10 .26:92 .52:10 .78:92 1.04:10
              eyes         0:happy
              mouth        0:open
            """;

    /// <summary>Its throat swells.</summary>
    public const string Frog =
        Bow
        + """
            idle 3.2s loop
              body.squash  0:1 1.6:.97 3.2:1
              throat.size  0:1 .2:1.16 .4:1 .6:1.16 .8:1 1.8:1 2:1.16 2.2:1 3.2:1
              arms         0:0 1.7:6 3.2:0
              head         0:0 .9:2 2.4:-2 3.2:0

            sing .52s loop
              body.squash  0:.95 .26:1.15 .52:.95
              root.y       0:0 .26:-12^ .52:0v
              throat.size  0:1.2 .2:1.5 .4:1.5 .52:1.2
              throat.y     0:6 .2:18 .4:18 .52:6
              head         0:-5 .26:5 .52:-5
              arms         0:36 .26:86 .52:36
              mouth.size   0:1 .26:1.25 .52:1
              eyes         0:happy
              mouth        0:open

            dance 1.04s loop
              body.squash  0:.76 .14:1.15 .4:1 .62:1.08 .74:.76 .9:1.02 1.04:.76
              root.y       .08:0 .4:-128^ .7:0v 1.04:0
              body         0:0 .4:-9 .7:0 1.04:0
              throat.size  0:1.5 .4:1 .7:1.5 1.04:1.5
              throat.y     0:16 .4:0 .7:16 1.04:16
              arms         0:-14 .2:30 .44:92 .7:60 1.04:-14
              eyes         0:happy
              mouth        0:open .72:smile
            """;

    /// <summary>Conducts itself with many arms.</summary>
    public const string Octopus =
        Bow
        + """
            idle 3.6s loop
              body.squash  0:1 .9:.96 1.8:1 2.7:.96 3.6:1
              body         0:-1.5 1.8:1.5 3.6:-1.5
              back         0:4 1.8:-4 3.6:4
              armL         0:0 .9:26 1.8:0 2.7:-10 3.6:0
              armR         0:0 .9:-10 1.8:0 2.7:26 3.6:0

            sing .52s loop
              body.squash  0:1.14 .26:.98 .52:1.14
              body         0:-6 .26:6 .52:-6
              back         0:14 .26:-14 .52:14
              armL         0:74 .26:-20 .52:74
              armR         0:-20 .26:74 .52:-20
              mouth.size   0:1.5 .26:1.2 .52:1.5
              eyes         0:happy
              mouth        0:open

            dance 1.04s loop
              body         0:-12 .26:6 .52:12 .78:-6 1.04:-12
              body.squash  0:.8 .26:1.15 .52:.8 .78:1.15 1.04:.8
              root.y       0:0 .26:-26^ .52:0v .78:-26^ 1.04:0v
              back         0:22 .52:-22 1.04:22
              armL         0:78 .26:-30 .52:78 .78:-30 1.04:78
              armR         0:-30 .26:78 .52:-30 .78:78 1.04:-30
              eyes         0:happy
              mouth        0:open
            """;

    /// <summary>Works like a piston: it jerks from pose to pose, and hardly leans, so that its letters can be read.</summary>
    public const string Robot = """
        apart 1.5s
          body.squash  .12:.8 .24:1.1^ .5:1 1.12:.8 1.5:1!
          body.y       .16:0 .5:-210^ .82:-210 1.1:0v
          arms         .12:-10 .4:120! .9:96 1.2:0
          soles.y      .3:0 .42:-16 .52:0 .62:-16 .72:0 .82:-16 .92:0
          eyes         .12:wide 1.15:happy 1.4:open
          mouth        .12:o 1.15:open 1.4:smile

        bow 1.5s hold
          body         .14:0 .46:9! .95:9 1.25:0
          body.y       .14:-12 .46:0 .95:0 1.25:-20!
          face.y       .14:0 .46:6 .95:6 1.25:-4
          armL         .14:100 .46:10 .95:10 1.25:128!
          armR         .14:100 .46:96 .95:96 1.25:128!
          eyes         .3:shut 1.1:happy
          mouth        .1:smile 1.1:open

        idle 2.08s loop
          body.y       0:0 .1:-7/ .52:-7 .62:0/ 1.04:0 1.14:-7/ 1.56:-7 1.66:0/ 2.08:0
          armL         0:0 .1:12/ .52:12 .62:0/ 2.08:0
          armR         0:0 1.04:0 1.14:12/ 1.56:12 1.66:0/ 2.08:0

        sing .52s loop
          body.y       0:-24 .1:-24 .18:0/ .26:0 .34:-24/ .52:-24
          body         0:-3 .2:-3 .27:3/ .46:3 .52:-3/
          armL         0:132 .2:132 .27:40/ .46:40 .52:132/
          armR         0:40 .2:40 .27:132/ .46:132 .52:40/
          mouth.size   0:1.6 .18:1.2 .34:1.6 .52:1.6
          eyes         0:happy
          mouth        0:open

        dance 1.04s loop
          root.y       0:0 .13:-34^ .26:0v .52:0 .65:-34^ .78:0v 1.04:0
          body.y       0:0 .26:0 .34:-30/ .48:-30 .52:0/ .78:0 .86:-30/ 1:-30 1.04:0/
          body         0:-7 .46:-7 .52:7/ .98:7 1.04:-7/
          armL         0:150 .22:150 .3:30/ .48:30 .54:90/ .74:90 .82:30/ .98:30 1.04:150/
          armR         0:30 .22:30 .3:90/ .48:90 .54:150/ .74:150 .82:90/ .98:90 1.04:30/
          eyes         0:happy
          mouth        0:open .52:smile
        """;
}
