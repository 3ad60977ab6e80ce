using SkiaSharp;
using static Corvanta.Dovodizudud.FrogChoir.FrogChoirManager;
using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>All that one look of the choir has of its own. Places on a block are counted from its foot.</summary>
abstract partial class Dressing
{
    public required Sheet Sheet { get; init; }

    /// <summary>How long everything takes.</summary>
    public virtual VariableSettings NewSettings => new();

    public required Sprite Scenery { get; init; }

    /// <summary>What moves in it, back to front.</summary>
    public Mover[] Movers { get; init; } = [];

    /// <summary>In front of the row, if that floats.</summary>
    public Sprite? Water { get; init; }

    /// <summary>The strip at the lower edge, behind which the presenter waits.</summary>
    public required Sprite Shore { get; init; }

    /// <summary>Things on threads, and the hooks that they swing from.</summary>
    public required (Sprite Picture, Vector2 Hook)[] Hangings { get; init; }

    public required Puppet Singer { get; init; }

    public Vector2 SingerAt { get; init; }

    /// <summary>Behind the singer. One that has none carries its letters itself.</summary>
    public Sprite? Seat { get; init; }

    public required Sprite SeatFront { get; init; }

    public required Vector2 LetterAt { get; init; }

    /// <summary>Of one block among its neighbours.</summary>
    public required float Width { get; init; }

    /// <summary>Of what can be touched of a block, up to the singer's head.</summary>
    public float Height { get; init; } = Places.Reach.Y;

    public required Sprite Silhouette { get; init; }

    public required Sprite Highlight { get; init; }

    public required Puppet Presenter { get; init; }

    public float PresenterSize { get; init; } = 1;

    public bool PresenterFacesLeft { get; init; }

    public required Vector2 PresenterAt { get; init; }

    /// <summary>From the pivot of the presenter's part "card".</summary>
    public Vector2 PictureAt { get; init; }

    public required float PictureSize { get; init; }

    /// <summary>Hangs from its pivot before the picture.</summary>
    public Sprite? Shutter { get; init; }

    /// <summary>What the conductor stands on, if not the floor.</summary>
    public Sprite? Podium { get; init; }

    public Puppet Conductor { get; init; } = Bots.Front;

    public string ConductorWears { get; init; } = "";

    public float ConductorSize { get; init; } = 1.05f;

    /// <summary>In the conductor's right hand.</summary>
    public Vector2 BatonAt { get; init; } = Places.Step(0, 52);

    /// <summary>What flies up where something lands.</summary>
    public ParticleKind Spray { get; init; } = ParticleKind.Splash;

    /// <summary>A singer grows while it sings.</summary>
    public bool SwellsToSing { get; init; } = true;

    /// <summary>Only the ear tells its singers apart, and each word has others.</summary>
    public bool BuildsInSeries { get; init; }

    /// <summary>From the second word on, so many of its singers play hide-and-seek.</summary>
    public int Hiders { get; init; } = 1;

    /// <summary>How the singers greet the picture.</summary>
    public string Surprise { get; init; } = "surprise";

    /// <summary>As a block is lifted.</summary>
    public Sounds? Lifted { get; init; } = Sounds.BlockDrag;

    public Sounds? PictureLeaves { get; init; }

    /// <summary>The singers come by water.</summary>
    public bool IsAtSea => Spray == ParticleKind.Splash;

    /// <summary>Scenery that ends below the edge of the <see cref="Water"/>: what is covered costs time too.</summary>
    public static SKRect AboveWater => new(0, 0, Screen.Width, 850);

    public static SKRect WaterArea => new(-60, 700, 1980, 1200);

    public static SKRect ShoreArea => new(-60, 1120, 1980, 1230);

    public static Dressing Of(GameTypes type) =>
        type switch
        {
            GameTypes.Arctic => Arctic.Look,
            GameTypes.F_AND_F => Pond.Look,
            GameTypes.PIRATES => Cove.Look,
            _ => RobotHall.Look,
        };
}
