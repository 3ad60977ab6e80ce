namespace Corvanta.MapRoom;

/// <summary>A country's pin on the globe.</summary>
sealed class LocationDotController(MapRoomHandler room, GlobeLocation location) : CountryMark(room, location)
{
    /// <summary>One of its worlds opens next, or has just opened and waits to be seen.</summary>
    bool HasNews =>
        WorldLocationsDB
            .GetLocationNames(Location.LocationName)
            ?.Any(world =>
                DataSystem.IsNextWorldToUnlocked(world, exact: true)
                || MapRoomHandler.World.IsNewLocationUnlocked && DataSystem.IsCurrentWorldToUnlock(world)
            ) == true;

    // The game there writes it down.
    bool IsTidied =>
        Location.LocationName == "Zeridodoz" && Settings.GetInt($"ZeridodozCompleted{DataSystem.ChildID}") == 1;

    public void ShowColour() =>
        Picture.Sprite = IsTidied ? MapRoomScenery.CleanIsland : MapRoomScenery.PinOf(Location, HasNews);

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(new BoxCollider(1.3f, 1.5f) { Offset = new(0, 0.75f) });
        ShowColour();
    }
}
