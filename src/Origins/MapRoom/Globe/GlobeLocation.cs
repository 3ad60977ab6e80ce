namespace Corvanta.MapRoom;

/// <summary>A country, or an island, that has a pin on the globe.</summary>
/// <param name="locationName">The catalogue keeps its worlds under this name.</param>
/// <param name="emblem">The world whose picture stands for it: the one that opens first.</param>
public sealed class GlobeLocation(string locationName, GlobePlace place, string emblem)
{
    public string LocationName => locationName;

    public GlobePlace Place => place;

    public string Emblem => emblem;

    /// <summary>As a child reads it.</summary>
    public string Title
    {
        get => field ?? locationName;
        init;
    }

    /// <summary>There is no map of it to open: a tap sends Pellix there at once.</summary>
    public bool IsWithoutMap { get; init; }

    /// <summary>Those of its worlds that are open, but for the one where the child is.</summary>
    internal IEnumerable<string> OtherWorlds =>
        (WorldLocationsDB.GetLocationNames(locationName) ?? [locationName]).Where(world =>
            world != MapRoomHandler.Here && !DataSystem.IsLocationLocked(world, exact: true)
        );
}
