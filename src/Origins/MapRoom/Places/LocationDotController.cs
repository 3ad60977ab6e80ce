using Corvanta.WorldScreens.Impl;

namespace Corvanta.MapRoom;

/// <summary>
/// A country's pin on the globe. A finger that sets out from it to turn the globe does not open it; one that only
/// trembles does.
/// </summary>
sealed class LocationDotController(MapRoomHandler room, GlobeLocation location) : Component, IPressed, IReleased
{
    const float Tremble = 45;

    readonly SpriteRenderer pin = new();

    public GlobeLocation Location => location;

    /// <summary>It stands on the globe, turned to the child.</summary>
    public bool IsUp => Object.Need<Standing>().IsUp;

    /// <summary>One of its worlds is open, and the child is not there already.</summary>
    public bool LeadsElsewhere =>
        (WorldLocationsDB.GetLocationNames(location.LocationName) ?? [location.LocationName]).Any(world =>
            world != MapRoomHandler.Here && !DataSystem.IsLocationLocked(world, exact: true)
        );

    /// <summary>A game waits there, and the child has never been to it.</summary>
    public bool IsNew => OpenGames.Any(world => !WorldScreenController.HasVisited(world));

    public bool HasGame => OpenGames.Any();

    /// <summary>What the best game there would still bring for the key.</summary>
    public int Points => OpenGames.Select(GameOf).Max(ActivityProgressRecorder.PointsForMinigame);

    IEnumerable<string> OpenGames =>
        (WorldLocationsDB.GetLocationNames(location.LocationName) ?? [location.LocationName]).Where(world =>
            !DataSystem.IsLocationLocked(world, exact: true)
            && Theatre.Current.Options.Repertoire.Names.Contains(GameOf(world))
        );

    /// <summary>One of its worlds opens next, or has just opened and waits to be seen.</summary>
    bool HasNews =>
        WorldLocationsDB
            .GetLocationNames(location.LocationName)
            ?.Any(world =>
                DataSystem.IsNextWorldToUnlocked(world, exact: true)
                || MapRoomHandler.World.IsNewLocationUnlocked && DataSystem.IsCurrentWorldToUnlock(world)
            ) == true;

    // The game there writes it down.
    bool IsTidied =>
        location.LocationName == "Zeridodoz" && Settings.GetInt($"ZeridodozCompleted{DataSystem.ChildID}") == 1;

    static string GameOf(string world) =>
        DataSystem.Worlds.FirstOrDefault(each => each.Name == $"World{world}")?.Game ?? "";

    public void OnPressed(Pointer pointer)
    {
        room.Globe.OnPressed(pointer);
        pin.PunchScale(-0.12f, 0.25f);
    }

    public void OnReleased(Pointer pointer)
    {
        room.Globe.OnReleased(pointer);
        if (pointer.Touch is { WasInterrupted: false } touch && Vector2.Distance(touch.Start, touch.Position) < Tremble)
            room.SelectCountry(location);
    }

    /// <summary>Hops up: "tap me".</summary>
    public void PlayScaffolding()
    {
        if (!IsUp)
            return;
        pin.JumpTo(Vector2.Zero, 0.45f, 0.5f, hops: 2, local: true);
        SFXPlayer.Play("DotScaf");
    }

    public void ShowColour() =>
        pin.Sprite = IsTidied ? MapRoomScenery.CleanIsland : MapRoomScenery.PinOf(location, HasNews);

    protected override void OnCreated()
    {
        Object.Put("Pin", pin);
        Object.Add(new BoxCollider(1.3f, 1.5f) { Offset = new(0, 0.75f) });
        Object.Add(Cue.Tap().While(() => room.IsOpenToTaps && IsUp && room.Means(this)));
        ShowColour();
    }
}
