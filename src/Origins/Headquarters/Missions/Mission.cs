using Corvanta.Look.Cast;
using Corvanta.Look.Widgets;
using Corvanta.WorldScreens;
using Corvanta.Zadarid.LostCompass;
using Corvanta.Zadarid.Passport;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid.MiniMission;

/// <summary>A country in which a friend keeps a piece of the map for the child.</summary>
/// <param name="Code">Begins the lines that Pellix says there.</param>
/// <param name="HidesBehind">It stands at <see cref="Hideout"/>, and the friend behind it at <see cref="Hiding"/>.</param>
/// <param name="Stand">Where the friend stops, in the picture's pixels.</param>
public sealed record Mission(
    string World,
    string Code,
    string Friend,
    Puppet Puppet,
    Sprite Place,
    Vector2 Stand,
    float Size,
    string[] Arrival,
    string[] Farewell,
    Sprite HidesBehind,
    Vector2 Hideout,
    Vector2 Hiding
)
{
    const string ScenePrefix = "Mission";

    /// <summary>The world whose stamp it gives.</summary>
    public string Stamp { get; init; } = World;

    /// <summary>What Pellix says as the friend shows the piece that it has kept.</summary>
    public string Thanks { get; init; } = $"{Code}_Complete2";

    /// <summary>What Pellix says before the child pulls the lever, and then.</summary>
    public required (string Ready, string Off) Flight { get; init; }

    public ParticleKind? Air { get; init; }

    public bool IsUnderWater { get; init; }

    /// <summary>So high does the friend jump over what it hides behind, in units; 0 if it comes out beside that.</summary>
    public float Leap { get; init; }

    /// <summary>Pellix says who it is as soon as the friend is there.</summary>
    public bool IsNamedAtOnce { get; init; }

    /// <summary>Where the pieces of the map fall, in the picture's pixels.</summary>
    public IReadOnlyList<(float X, float Y)> Pieces { get; } =
    [(130, 1080), (590, 1085), (760, 920), (1440, 1085), (1600, 740)];

    public static IReadOnlyList<Mission> All { get; } =
    [
        new(
            "Australia",
            "AUS",
            "Shelly",
            Friends.Shelly,
            ComicPlaces.Reef,
            new(1180, 640),
            1.25f,
            ["SwimIn", "Wave", "SwimOut"],
            ["MapPieceSafe1", "AUS_Complete2"],
            MissionParts.Coral,
            new(1560, 1130),
            new(1600, 900)
        )
        {
            Flight = ("TravelReady1", "TravelStart1"),
            Air = Weather.Bubbles,
            IsUnderWater = true,
            // Shelly lives in the sea.
            Stamp = "AustraliaReef",
            Thanks = "AUS_Complete1",
        },
        new(
            "Canada",
            "CAN",
            "Barbara",
            Friends.Barbara,
            ComicPlaces.Canada,
            new(1180, 1090),
            1.5f,
            ["JumpIn", "Wave", "JumpOut"],
            ["Go2Pieces", "NextPiece2"],
            MissionParts.Lodge,
            new(1560, 1060),
            new(1560, 1030)
        )
        {
            Flight = ("Lever2", "TravelStart2"),
            Air = Weather.Snow,
            Leap = 3.6f,
        },
        new(
            "Brazil",
            "BRA",
            "Tito",
            Friends.Tito,
            ComicPlaces.Rio,
            new(1180, 1090),
            1.6f,
            ["JumpIn", "Wave", "Jumpout"],
            ["Got3Pieces", "NextPiece3"],
            MissionParts.Palm,
            new(1620, 1100),
            new(1690, 640)
        )
        {
            Flight = ("TravelReady2", "TravelStart3"),
        },
        new(
            "UK",
            "UK",
            "Hazel",
            Friends.Hazel,
            ComicPlaces.Britain,
            new(1180, 1090),
            1.6f,
            ["DriveIn", "", "DriveOff"],
            ["MapOpening"],
            MissionParts.Hedge,
            new(1620, 1090),
            new(1660, 1060)
        )
        {
            Flight = ("TravelReady4", "LiftOff"),
            Thanks = "UK_Complete",
            Air = Weather.Rain,
            Leap = 4.6f,
            IsNamedAtOnce = true,
        },
    ];

    public static Asset[] Needs => [Widget.Kit, PassportParts.Sheet];

    /// <summary>The first in which there is something left to do.</summary>
    public static Mission? Next => All.FirstOrDefault(mission => !DataSystem.HasCompleted(mission.World));

    public string WorldScene => ScenePrefix + World;

    public string FlightScene => $"FlightTo{World}";

    public string GameScene => $"{ScenePrefix}{World}Game";

    public static Mission Of(string world) => All.First(mission => mission.World == world);

    /// <summary>A ticket on the first empty place leads there. None while that page is not open.</summary>
    public StageObject? PutOn(PassportBook book)
    {
        if (book.PlaceOf(book.Stamps.Count(stamp => stamp != null)) is not { } place)
            return null;
        var ticket = place.Put("Ticket", new SpriteRenderer(PassportParts.Ticket)).Object;
        ticket
            .Add(new Tappable { Role = CueRole.Wanted })
            .Tapped.Add(() => LoadNextSceneWithCanvasFade(FlightScene, BLUE));
        ticket.ScaleBy(1.08f, 0.6f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        return ticket;
    }
}
