namespace Corvanta.MissionArea;

/// <summary>Puts an area on the stage, carries its layers on beyond both ends, and brings its start before the child.</summary>
public sealed class AreaLoader(MissionAreaManager manager, StoredArea area, WayHome wayHome) : Component
{
    // In screens from the middle: how far a layer is ever seen. The foreground runs fastest.
    const float Reach = 7;
    const float ForegroundReach = 13;

    const float DoorDepth = -5;
    const int WeatherOrder = 1;

    /// <summary>The area stands, with its door.</summary>
    public static event Action? OnAreaLoaded
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public MissionAreaManager Manager => manager;

    public MADoorController? ActiveDoor { get; private set; }

    /// <summary>The sign on the back button, which the door keeps up to date.</summary>
    public Image? backButton { get; set; }

    /// <summary>Where the door stands in an area of so many screens of such a width.</summary>
    public static float DoorX(int screens, float width) => (-screens / 2 + 1) * width - width / 3;

    public void LoadArea()
    {
        var data = area.Data;
        data.LoadData(manager);
        Extend(
            manager.GroundParent,
            data.GroundData[3].ChildElements,
            Reach,
            (all, to) => GeneratedAreaData.LoadPlain(all, to)
        );
        Extend(manager.PatternParent, data.PatternData, Reach, (all, to) => GeneratedAreaData.LoadPlain(all, to));
        Extend(manager.backLayer.Object, data.BackgroundData, Reach, (all, to) => GeneratedAreaData.LoadPlain(all, to));
        Extend(manager.foreLayer.Object, data.ForegroundData, ForegroundReach, GeneratedAreaData.LoadForeground);
        manager.ExtendedMidgroundElements = Extend(
            manager.midLayer.Object,
            data.MidgroundData,
            Reach - 1,
            GeneratedAreaData.LoadMidground
        );
        var doorX = DoorX(manager.VariableSettings.TotalScreenSpaces, manager.ScreenSegmenter.Width);
        PutDoor(doorX);
        manager.MissionAreaParent.WorldX(-doorX);
        if (data.Weather is { } weather)
            Object.Put("Weather", new Particles(weather) { Order = WeatherOrder }).Play();
        Events.Raise(nameof(OnAreaLoaded));
    }

    /// <summary>Takes the child home through the door.</summary>
    public void HandleEnterDoor()
    {
        if (ActiveDoor is not { IsLeaving: false } door)
            return;
        manager.EnterPortal();
        door.HandleTransitionToHomeRoom(wayHome).Start(this);
    }

    void PutDoor(float x)
    {
        var door = MADoorController.Template.Copy(manager.midLayer.Object);
        door.Name = MADoorController.Template.Name;
        door.Position = new Vector3(x, 0, DoorDepth);
        ActiveDoor = door.Need<MADoorController>();
        ActiveDoor.BackSign = backButton;
        ActiveDoor.OnDoorTap += HandleEnterDoor;
    }

    List<StageObject> Extend(
        StageObject layer,
        IReadOnlyList<SavedElementData> elements,
        float screens,
        Action<IEnumerable<SavedElementData>, StageObject> load
    )
    {
        var width = manager.aoBase.Object.LocalScale.X;
        return [Copy(-width), Copy(width)];

        StageObject Copy(float x)
        {
            var copy = new StageObject(layer.Name + " Extended", layer) { LocalPosition = x * Vector3.UnitX };
            var shifted = elements.Select(element => element.Shifted(x));
            load(
                shifted.Where(element => MathF.Abs(element.Position.X) < screens * manager.ScreenSegmenter.Width),
                copy
            );
            return copy;
        }
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
