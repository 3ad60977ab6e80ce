namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A scene's palettes for the day and for the night, one for each of its parts.</summary>
public abstract class EnvironmentColorDataSet(
    EnvironmentColorData[] dayColorData,
    EnvironmentColorData[] nightColorData
)
{
    protected static Rgba AsDrawn => Rgba.White;

    public EnvironmentColorData GetDayColorData(int index) => dayColorData[index];

    public EnvironmentColorData GetNightColorData(int index) => nightColorData[index];
}

/// <summary>Sky, cloud and land; post box and leaves; house, doormat, door and two windows; two bushes.</summary>
public sealed class FrontDoorColorDataSet()
    : EnvironmentColorDataSet(
        [
            new(AsDrawn, AsDrawn, AsDrawn),
            new(AsDrawn, AsDrawn),
            new(AsDrawn, AsDrawn, AsDrawn, AsDrawn, AsDrawn),
            new(AsDrawn, AsDrawn),
        ],
        [
            new("#6660C8", "#A08CD0", "#7C84C4"),
            new("#9A96D0", "#B4B0DC"),
            new("#B4A8D4", "#B4A8D4", "#E4D4E4", "#F4E8E8", "#F4E8E8"),
            new("#98A0D0", "#98A0D0"),
        ]
    );

/// <summary>Wall; rug, hooks and hammock; night sky and branch; table; cupboard; curtains; the lamp's pool of light.</summary>
public sealed class HomeRoomColorDataSet()
    : EnvironmentColorDataSet(
        [
            new(AsDrawn),
            new(AsDrawn, AsDrawn, AsDrawn),
            new(Rgba.Clear, AsDrawn),
            new(AsDrawn),
            new(AsDrawn),
            new(AsDrawn),
            new(Rgba.Clear),
        ],
        [
            new("#C4B4DC"),
            new("#D0C4E0", "#D0C4E0", "#D0C4E0"),
            new(AsDrawn, "#8C94C8"),
            new("#E8DCE8"),
            new("#E8DCE8"),
            new("#DCCCE0"),
            new(AsDrawn),
        ]
    );
