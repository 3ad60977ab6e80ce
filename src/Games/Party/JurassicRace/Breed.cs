using Corvanta.Games.Party;
using Sounds = Corvanta.Dovodizudud.JurassicRace.JurassicRaceAudioDB.Clips;

namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>A dinosaur to choose, and its own voice.</summary>
sealed record Breed(Puppet Puppet, Vector2[] Head, Sounds Steps, Sounds Puffing, Sounds Squeak, Sounds Giggle)
{
    // From the back over tail and feet to the throat.
    static readonly Vector2[] trunk =
    [
        new(-0.9f, 2.5f),
        new(-2.4f, 2.6f),
        new(-1.5f, 0.9f),
        new(-1, -0.2f),
        new(1.3f, -0.2f),
        new(1.5f, 1.9f),
    ];

    static readonly Vector2[] lowHead = [new(1.7f, 2.4f), new(1.3f, 3.8f), new(0.4f, 4), new(-0.6f, 3.6f)];
    static readonly Vector2[] highHead =
    [
        new(1.1f, 2.6f),
        new(1.8f, 2.9f),
        new(1.7f, 4.1f),
        new(1.2f, 4.8f),
        new(0.1f, 4.8f),
        new(-0.3f, 4),
        new(-0.3f, 2.9f),
    ];

    static readonly Sheet sheet = Puppet.NewSheet("Race dinos");

    public static readonly Breed[] All =
    [
        new(
            Build("Zacky", Colour.Coral, Colour.Marigold, DinosaurKind.Spiky),
            lowHead,
            Sounds.SFX_RunningLoop1,
            Sounds.SFX_Tired1,
            Sounds.SFX_Wrong1,
            Sounds.SFX_DinoDance1
        ),
        new(
            Build("Frill", Colour.Teal, Colour.Marigold, DinosaurKind.Horned),
            lowHead,
            Sounds.SFX_RunningLoop2,
            Sounds.SFX_Tired2,
            Sounds.SFX_Wrong2,
            Sounds.SFX_DinoDance2
        ),
        new(
            Build("Lula", Colour.Lilac, Colour.Coral, DinosaurKind.LongNecked),
            highHead,
            Sounds.SFX_RunningLoop3,
            Sounds.SFX_Tired3,
            Sounds.SFX_Wrong3,
            Sounds.SFX_DinoDance3
        ),
    ];

    public string Name => Puppet.Name;

    /// <summary>Where a finger is on it, and not on whoever stands behind it.</summary>
    public Vector2[] Outline => [.. trunk, .. Head];

    static Puppet Build(string name, string skin, string trim, DinosaurKind kind) =>
        Dinosaur.Build(sheet, name, skin, trim, Motions, kind);

    const string Motions = """
        idle 2.4s loop
          body.squash  0:1 1.2:.97 2.4:1
          head         0:-2 1.2:3 2.4:-2
          tail         0:-6 1.2:6 2.4:-6
          arms         0:0 1.2:-8 2.4:0

        trot .62s loop
          root.y       0:0 .15:-12^ .31:0v .46:-12^ .62:0v
          body         0:2 .15:4 .31:2 .46:4 .62:2
          legs         0:30 .31:-30 .62:30
          arms         0:-14 .31:14 .62:-14
          head         0:3 .31:-3 .62:3
          tail         0:-6 .31:6 .62:-6

        run .42s loop
          root.y       0:0 .1:-22^ .21:0v .31:-22^ .42:0v
          body         0:8 .1:11 .21:8 .31:11 .42:8
          body.squash  0:.96 .1:1.04 .21:.96 .31:1.04 .42:.96
          legs         0:48 .21:-48 .42:48
          arms         0:-26 .21:26 .42:-26
          head         0:-5 .1:-9 .21:-5 .31:-9 .42:-5
          tail         0:4 .21:14 .42:4

        dash .3s loop
          root.y       0:0 .07:-26^ .15:0v .22:-26^ .3:0v
          body         0:17 .07:20 .15:17 .22:20 .3:17
          body.squash  0:.95 .07:1.05 .15:.95 .22:1.05 .3:.95
          legs         0:62 .15:-62 .3:62
          arms         0:60 .15:74 .3:60
          head         0:-14 .15:-18 .3:-14
          tail         0:14 .15:26 .3:14
          eyes         0:happy
          mouth        0:open

        leap 1.25s
          body.squash  .12:.76 .24:1.12^ .6:1 .95:1.08 1.06:.78 1.25:1
          root.y       .16:0 .6:-370^ 1.02:0v
          root         .16:0 .3:-17 .6:0 .92:13 1.04:0
          legs         .16:0 .34:56 .6:30 .9:50 1.02:0
          arms         .1:20 .34:-130! .9:-110 1.1:0
          tail         .16:-10 .4:26 .8:-18 1.06:14 1.25:0
          eyes         .2:happy 1.1:open
          mouth        .2:open 1.1:smile

        bump 1.1s
          body         .07:14 .2:-20! .8:-8 1.1:0
          body.squash  .07:.78 .22:1.1! .6:1
          head         .07:16 .22:-22! .5:14 .72:-10 .9:6 1.1:0
          arms         .1:60 .3:-70! 1.1:0
          tail         .1:-20 .3:24 .7:-8 1.1:0
          eyes         .04:shut .3:wide .95:open
          mouth        .04:o .95:smile

        wave 1.8s
          body         .3:-6 1.4:-6 1.8:0
          armR         .14:20 .4:-140! .6:-100 .8:-140 1:-100 1.2:-140 1.8:0
          head         .3:6 1.4:6 1.8:0
          eyes         .2:happy 1.5:open
          mouth        .2:open 1.5:smile

        hop .6s
          body.squash  .1:.8 .2:1.12^ .46:.84 .6:1
          root.y       .12:0 .28:-110^ .44:0v
          legs         .12:0 .28:30 .44:0
          arms         .1:10 .28:-70 .6:0
          eyes         .1:happy .5:open

        wonder 1.6s loop
          head         0:-12 .8:12 1.6:-12
          body         0:-3 .8:3 1.6:-3
          arms         0:-30 .8:-44 1.6:-30
          tail         0:-8 .8:8 1.6:-8
          mouth        0:o

        dance 1.2s loop
          root.y       0:0 .15:-46^ .3:0v .6:0 .75:-46^ .9:0v 1.2:0
          root         0:0 .15:-9 .3:0 .6:0 .75:9 .9:0 1.2:0
          body.squash  0:.9 .15:1.06 .3:.9 .45:1 .6:.9 .75:1.06 .9:.9 1.05:1 1.2:.9
          legs         0:0 .15:34 .3:0 .75:-34 .9:0 1.2:0
          arms         0:-60 .15:-140 .3:-60 .6:-60 .75:-140 .9:-60 1.2:-60
          head         0:-8 .3:8 .6:-8 .9:8 1.2:-8
          tail         0:-18 .3:18 .6:-18 .9:18 1.2:-18
          eyes         0:happy
          mouth        0:open

        tickled .8s
          body         .1:-6 .24:6 .38:-4 .8:0
          arms         .12:-60 .3:-20 .45:-60 .8:0
          eyes         .04:happy .7:open
          mouth        .04:open .7:smile
        """;
}
