namespace Corvanta.Look.Cast;

// What he does on his table. Those that go with words leave the mouth to the voice.
public static partial class Robin
{
    const string Motions = """
        popup 3.1s rouse
          root.y       0:470 .08:470 .42:-46^ .64:0v
          body.squash  .08:1.12 .42:1 .66:.84 .9:.95 1.25:.92 1.5:1.08! 2.1:1.04 2.6:1
          key.squash   .7:1 .8:.1 .9:1 1:.1 1.1:1 1.2:.1 1.3:1 1.42:.1 1.6:1
          head         0:11 .66:15 1.25:12 1.5:-8! 2:4 2.5:-4 3.1:0
          arms         0:-8 .42:30 .7:-10 1.6:-12 2.1:108! 2.5:112 3.1:0
          fores        1.6:0 2.1:44 2.5:34 3.1:0
          hands        2:open 2.8:rest
          eyes         0:shut 1.45:wide 2:happy 2.8:open
          mouth        0:sleep 1.45:o 2:open 2.8:smile

        talk 3.6s loop
          body         0:0 .9:-2 2.7:2 3.6:0
          head         0:0 .6:4 1.5:-3 2.6:4 3.6:0
          armR         0:10 .6:30 1.4:22 2.2:6 3.6:10
          foreR        0:20 .6:62 1.4:48 2.2:14 3.6:20
          armL         0:6 1.6:6 2.4:28 3.1:20 3.6:6
          foreL        0:10 1.6:10 2.4:58 3.1:44 3.6:10
          hands        0:open

        happytalk 1.6s loop
          body.squash  0:1 .2:.95 .4:1.03 .8:1 1:.95 1.2:1.03 1.6:1
          head         0:-5 .8:5 1.6:-5
          armL         0:44 .8:22 1.6:44
          armR         0:22 .8:44 1.6:22
          fores        0:50 .4:70 .8:50 1.2:70 1.6:50
          hands        0:open

        stride .76s loop
          root.y       0:0 .19:-24^ .38:0v .57:-24^ .76:0v
          body         0:-5 .38:5 .76:-5
          body.squash  0:.94 .19:1.03 .38:.94 .57:1.03 .76:.94
          head         0:4 .38:-4 .76:4
          armL         0:30 .38:-12 .76:30
          armR         0:-12 .38:30 .76:-12
          fores        0:24 .76:24
          face.x       0:7 .76:7

        victory 1.1s loop
          root.y       0:0 .2:0 .45:-34^ .7:0v 1.1:0
          body.squash  0:1 .16:.9 .34:1.07 .72:.92 1.1:1
          head         0:-4 .55:4 1.1:-4
          arms         0:56 .45:72 1.1:56
          fores        0:60 .45:92 1.1:60
          hands        0:open
          eyes         0:happy

        click 1.5s
          body         .25:-3 .5:3! 1.1:2 1.5:0
          armR         .1:-8 .36:56! .46:48 .52:62! 1.1:56 1.5:0
          foreR        .1:20 .36:80! .46:92 .52:60! 1.1:62 1.5:0
          handR        .15:snap .5:point 1.3:rest
          head         .25:3 .5:-6! 1.1:-4 1.5:0
          eyes         .5:happy 1.3:open
          mouth        .5:open 1.3:smile

        admire 3s loop
          face.x       0:8 1.3:8 1.7:-8 2.6:-8 3:8
          head         0:6 1.3:7 1.7:-6 2.6:-7 3:6
          arms         0:40 1.5:52 3:40
          fores        0:40 1.5:52 3:40
          hands        0:open
          mouth        0:open

        conjure 3.8s
          body         .4:-4 1.2:-4 1.5:5! 3.2:4 3.8:0
          head         .4:-6 1.2:-6 1.5:7! 3.2:5 3.8:0
          face.x       1:0 1.4:8 3.2:8 3.8:0
          armR         .3:40 .6:62 .9:40 1.2:20 1.5:70! 3.2:66 3.8:0
          foreR        .3:90 .6:60 .9:96 1.2:100 1.5:14! 3.2:10 3.8:0
          armL         .4:24 3.2:24 3.8:0
          handR        .2:snap 1.45:open 2.5:point 3.6:rest

        shake .4s
          body         .06:-7 .16:7 .26:-5 .34:3 .4:0
          body.squash  .1:.9 .3:1.04 .4:1
          arms         .15:40 .4:20
          eyes         0:wide
          mouth        0:o

        tickle 1.9s
          body.squash  .15:.9 .3:1.05 .45:.9 .6:1.05 .75:.91 .9:1.04 1.1:.93 1.3:1.02 1.9:1
          head         .2:-11 .6:9 1:-9 1.4:5 1.9:0
          key.squash   .12:.1 .24:1 .36:.1 .48:1 .6:.1 .72:1 .9:.1 1.1:1
          arms         0:20 .3:6 1.4:6 1.9:0
          fores        .3:-76 1.4:-70 1.9:0
          eyes         0:happy 1.7:open

        lookleft 2.4s
          face.x       .4:-9 1.9:-9 2.4:0
          head         .5:-8! 1.9:-7 2.4:0
          body         .6:-3 1.9:-3 2.4:0

        lookright 2.4s
          face.x       .4:9 1.9:9 2.4:0
          head         .5:8! 1.9:7 2.4:0
          body         .6:3 1.9:3 2.4:0

        windup 2.2s
          key.squash   .15:.1 .3:1 .45:.1 .6:1 .75:.1 .9:1 1.05:.1 1.2:1
          body.squash  1.1:.88 1.3:1.1^ 1.65:.92 2.2:1!
          root.y       1.2:0 1.42:-40^ 1.62:0v
          arms         1.1:-12 1.4:60! 2.2:0
          eyes         .2:shut 1.2:happy 2:open
        """;
}
