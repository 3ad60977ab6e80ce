using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The hour in the room: its colours, the sky in the window, and the branch that grows in front of it.</summary>
public sealed class HomeRoomEnvironmentHandler(Animator treeAnimator) : EnvironmentHandler(new HomeRoomColorDataSet())
{
    const string WarmUp = "WarmUp";
    const string BranchIdle = "BranchIdle";
    const string Grow = "Grow";

    static readonly StateChart tree = new StateChart()
        .State(new KeyedClip("Bare").Scale((0, 0)))
        .On(Grow, to: Grow)
        .State(new KeyedClip(Grow).Scale((0, 0), (0.7f, 1, Ease.OutBack)))
        .Then(BranchIdle)
        .Triggered(new KeyedClip(BranchIdle).Scale((0, 1)).Turn((0, 0), (1.8f, 7), (3.6f, 0)).Looping());

    bool isInitialized;

    public enum Environments
    {
        BACKGROUND,
        FOREGROUND,
        WINDOWS,
        TABLE,
        CABINET,
        CURTAIN,
        LIGHTS,
    }

    /// <summary>For a room that has its scenery and its cupboard.</summary>
    public static HomeRoomEnvironmentHandler PutIn(HomeRoomBindings bindings)
    {
        var (room, window) = (bindings.Room, HomeRoomScenery.WindowCentre);
        var sky = room.PutSprite("Night", FeatureScenery.NightView, window, Depth.View + 1);
        var branch = room.PutSprite(
            "Branch",
            FeatureScenery.Branch,
            window + new Vector2(1.76f, -0.2f),
            Depth.View + 2
        );
        var light = room.PutSprite("Lamplight", FeatureScenery.PoolOfLight, HomeRoomScenery.LampHook, Depth.Wall + 1);
        SpriteRenderer[][] parts =
        [
            [Part("Wall")],
            [Part("Rug"), Part("Hammock"), Part("Hammock/Cloth")],
            [sky, branch],
            [Part("Table")],
            [Part("Cupboard/Body")],
            [Part("Curtains")],
            [light],
        ];
        return room.Parent!.Add(
            new HomeRoomEnvironmentHandler(branch.Object.Add(new Animator(tree)))
            {
                environmentColorComponenets = [.. parts.Select(part => room.Add(new EnvironmentColorHandler(part)))],
            }
        );

        SpriteRenderer Part(string path) => room.Child(path)!.Need<SpriteRenderer>();
    }

    public override void StartEnvironment()
    {
        if (!treeAnimator.Bool(WarmUp))
            HomeroomAudioDB.NAME.BranchDown.Play();
        treeAnimator.Fire(Grow);
    }

    public override void SetDayEnvironment(bool force) => Set(DayNightCycle.DAY, force);

    public override void SetNightEnvironment(bool force) => Set(DayNightCycle.NIGHT, force);

    public void StartAmbient(bool warmUp)
    {
        if (warmUp)
            WarmUpEnvironment();
    }

    /// <summary>The branch is there at once.</summary>
    public void WarmUpEnvironment()
    {
        treeAnimator.Set(WarmUp, true);
        treeAnimator.Fire(BranchIdle);
    }

    void Set(DayNightCycle time, bool force)
    {
        if (force || !isInitialized)
            Paint(time);
        isInitialized = true;
    }
}
