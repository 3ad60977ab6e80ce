namespace Corvanta.Look.Cast;

// What only bots do: hiding, being found, offering games, and riding home in the pouch.
public static partial class Bots
{
    const string Motions = """
        look-about 4.6s loop
          body.squash  0:1 1.1:.96 2.3:1 3.4:.96 4.6:1
          body         0:0 .5:-7 1.6:-7 2.1:7 3.2:7 3.7:0 4.6:0
          face.x       0:0 .3:-9 1.6:-9 1.9:9 3.2:9 3.5:0 4.6:0
          arms         0:0 2.3:10 4.6:0

        titter 3.8s loop
          body.squash  0:1 2:1 2.12:.9 2.24:1.04 2.36:.9 2.48:1.04 2.6:.9 2.72:1.04 2.84:.92 3.1:1 3.8:1
          body         0:0 1:3 2:-4 3:-4 3.8:0
          arms         0:0 1.8:0 2.1:-28 2.9:-28 3.3:0 3.8:0
          eyes         0:open 2:happy 3.1:open
          mouth        0:smile 2:open 3:smile

        sway 2.4s loop
          body         0:-6 1.2:6 2.4:-6
          body.squash  0:1 .6:.95 1.2:1 1.8:.95 2.4:1
          armL         0:34 1.2:-4 2.4:34
          armR         0:-4 1.2:34 2.4:-4
          face.x       0:-4 1.2:4 2.4:-4

        bob 3.4s loop
          root.y       0:0 1.7:0 1.9:-18^ 2.1:0v 2.3:-12^ 2.5:0v 3.4:0
          body.squash  0:1 1.5:1 1.7:.88 1.9:1.07 2.1:.9 2.3:1.05 2.5:.92 2.8:1 3.4:1
          arms         0:0 1.6:-10 2:60 2.5:40 2.9:0 3.4:0
          face.y       0:0 .5:-6 1.2:-6 1.6:0 3.4:0
          mouth        0:smile 1.8:open 2.7:smile

        peek-about 1.5s
          body         .25:-10! .6:-10 .85:10! 1.2:10 1.5:0
          face.x       .15:-10 .6:-10 .75:10 1.2:10 1.45:0
          arms         .2:40 1.2:40 1.5:0
          eyes         0:wide 1.1:happy 1.45:open
          mouth        0:o 1.1:open 1.45:smile

        peek-wave 1.5s
          body         .25:-7 1.2:-7 1.5:0
          armR         .22:120! .42:84 .62:124 .82:84 1.02:122 1.5:0
          eyes         0:wide .3:happy 1.3:open
          mouth        0:open 1.4:smile

        giggle 1.5s
          body.squash  .1:.86 .22:1.07 .34:.88 .46:1.07 .58:.88 .7:1.06 .82:.9 .94:1.04 1.3:1
          body         .2:-8 .6:8 1:-6 1.5:0
          arms         .15:-28 1.1:-28 1.5:0
          eyes         0:happy 1.4:open
          mouth        0:open 1.3:smile

        wiggle .7s
          body         .1:-15 .2:-15 .3:4 .4:-15 .5:-15 .7:0!
          arms         .15:60 .5:60 .7:0
          mouth        0:open .65:smile

        run .36s loop side
          root.y       0:0 .09:-14^ .18:0v .27:-14^ .36:0v
          body         0:11 .36:11
          body.squash  0:.95 .09:1.06 .18:.95 .27:1.06 .36:.95
          legs         0:48 .18:-48 .36:48
          legs.x       0:-15 .18:15 .36:-15
          arms         0:-46 .18:46 .36:-46
          eyes         0:happy
          mouth        0:open

        fly .4s loop
          arms         0:124 .2:76 .4:124
          feet         0:26 .2:8 .4:26
          body.squash  0:1.07 .4:1.07
          eyes         0:happy
          mouth        0:open

        land .45s
          body.squash  0:1.05 .08:.75 .45:1!
          arms         0:90 .14:-10 .45:0
          eyes         0:shut .2:open

        startle .5s
          body.squash  .06:.8 .18:1.16^ .5:1!
          root.y       .06:0 .22:-40^ .4:0v
          arms         .18:110! .5:40
          feet         .2:24 .4:0
          eyes         0:wide
          mouth        0:o

        hello 1s
          body         .2:-6 .8:-6 1:0
          body.squash  .1:.9 .26:1.06 .5:1
          armR         .18:122! .36:86 .54:124 .72:88 1:0
          eyes         0:happy .85:open
          mouth        0:open .9:smile

        tiptoe .75s
          body         .12:-8 .36:8 .6:-6 .75:0
          root.y       .12:-14^ .25:0v .37:-14^ .5:0v .62:-8^ .75:0v
          footR.y      .12:-16 .25:0 .5:0 .62:-12 .75:0
          footL.y      .25:0 .37:-16 .5:0
          arms         .15:52 .6:52 .75:0

        conjure 1.6s
          body.squash  .2:.9 .5:.84 .7:.78 .92:1.16! 1.6:1
          body         .15:-5 .3:5 .45:-5 .6:5 .75:0
          root.y       .72:0 .94:-34^ 1.16:0v
          arms         .2:-26 .7:-30 .94:130! 1.6:92
          face.y       .2:-7 .65:-7 .92:0
          curl.size    .65:.8 .94:1.35! 1.6:1
          eyes         0:open .4:shut .85:happy
          mouth        0:o .85:open

        offer 3s loop
          body         0:0 .5:-5 1.3:-5 2:5 2.6:5 3:0
          body.squash  0:1 .75:.96 1.5:1 2.25:.96 3:1
          armL         0:84 .6:104 1.4:100 2:72 3:84
          armR         0:84 .6:72 1.4:76 2:104 3:84
          face.x       0:0 .4:-8 1.3:-8 1.8:8 2.6:8 3:0
          face.y       0:0 .4:-6 2.6:-6 3:0

        show-one 1.4s
          root.y       .14:0 .32:-26^ .5:0v .68:-26^ .86:0v
          body.squash  .14:.86 .32:1.08 .5:.88 .68:1.08 .86:.9 1.2:1
          arms         .2:136! 1.1:130 1.4:84
          face.y       .2:-9 1.1:-9 1.4:0

        show-both 2.5s
          body         .3:12! 1.1:12 1.55:-12! 2.3:-12 2.5:0
          armR         .3:128! .55:108 .8:128 1.1:120 1.5:10 2.5:60
          armL         .3:10 1.2:10 1.55:128! 1.8:108 2.05:128 2.5:84
          face.x       .2:10 1.1:10 1.4:-10 2.3:-10 2.5:0
          face.y       .2:-7 2.3:-7 2.5:0

        curl-up .6s hold
          body.squash  .14:.86 .4:1.07!
          curl.size    .14:.8 .45:1.45!
          arms         .14:-10 .45:60
          face.y       .4:-9
          eyes         0:wide
          mouth        0:o

        curl-down .5s
          curl.size    0:1.45 .4:1!
          body.squash  0:1.07 .2:.92 .5:1

        wind-up 1.3s hold
          body         .1:-5 .2:5 .3:-7 .38:7 .46:-9 .54:9 .62:-10 .7:10 .8:0
          body.squash  .8:.76 1:1.16! 1.3:1.05
          root.y       .82:0 1.1:-56^ 1.3:-44
          curl.size    0:1.45 .8:.9 1:1.4!
          arms         .7:-24 1:136!
          feet         .8:0 1.1:26
          eyes         0:shut .85:happy
          mouth        0:smile .85:open

        leave 2.2s hold
          body         .25:-6 1.1:-6 1.3:-12 1.5:14
          body.squash  .2:.93 1.1:1 1.28:.8 1.45:1.12^ 1.7:.86 1.85:1.1
          armR         .25:118! .45:86 .65:120 .85:86 1.05:118 1.3:-10 1.6:110
          armL         1.3:-10 1.6:110
          root.x       1.3:0 2.2:1500v
          root.y       1.3:0 1.52:-110^ 1.72:0v 1.98:-150^ 2.2:-40v
          eyes         0:open .3:happy
          mouth        0:o .3:open

        dance 1.9s
          root.y       .14:0 .3:-30^ .46:0v .62:-30^ .78:0v .94:-30^ 1.1:0v 1.26:-30^ 1.42:0v
          body         .3:-14 .62:14 .94:-14 1.26:14 1.7:0!
          body.squash  .14:.84 .3:1.06 .46:.88 .62:1.06 .78:.88 .94:1.06 1.1:.88 1.26:1.06 1.44:.84 1.8:1!
          armL         .3:130 .62:20 .94:130 1.26:20 1.9:0
          armR         .3:20 .62:130 .94:20 1.26:130 1.9:0
          eyes         0:happy 1.7:open
          mouth        0:open 1.7:smile

        party .8s loop
          root.y       0:0 .1:0 .4:-62^ .7:0v .8:0
          body.squash  0:.82 .2:1.12 .45:1 .7:1.04 .8:.82
          arms         0:60 .4:136 .8:60
          feet         0:0 .4:24 .8:0
          eyes         0:happy
          mouth        0:open

        arrive .9s
          body.squash  0:1.12 .55:1.06 .66:.78 .9:1!
          arms         0:126 .25:90 .5:126 .7:-8 .9:0
          feet         0:24 .55:14 .66:0
          eyes         0:happy
          mouth        0:open

        muddled 2.6s loop
          body         0:-9 .5:-4 .6:-12 1.3:8 1.8:4 1.9:11 2.6:-9
          body.squash  0:1 .55:.95 .65:1.03 1.85:.95 1.95:1.03 2.6:1
          armL         0:110 1.3:70 2.6:110
          armR         0:-20 1.3:-6 2.6:-20
          armR.y       0:16 2.6:16
          curl         0:58 1.3:40 2.6:58
          footL        0:30 2.6:30
          face         0:-10 1.3:-6 2.6:-10
          mouth        0:o 1.3:smile
        """;
}
