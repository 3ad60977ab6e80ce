using Corvanta.MissionArea;

namespace Corvanta.Game.Tests;

/// <summary>A game between the scenes that surround it in play: a helper beside it, and a room that is held ready.</summary>
sealed class FrameBench : IDisposable
{
    public const string Helper = "Helper";
    public const string Room = "Held room";

    readonly string name;

    public FrameBench(string name = "_Empty", GameRehearsal? game = null)
    {
        (this.name, Game) = (name, game ?? new GameRehearsal());
        Show.Write(Helper, () => { });
        Show.Write(Room, () => { });
        // The small game needs no lesson here, and a made-up child is there at once.
        Show.Finish(name == "_Empty" ? new NeedsPlayerAttribute().Prepare(name) : Scenes.Prepare(name));
        Show.Open(Helper);
        MissionAreaLoader.PreloadMissionArea += () =>
            Held ??= Scenes.LoadInBackground(Room, LoadMode.Additive, hold: true);
        MissionAreaLoader.LoadMissionArea += OpenRoom;
    }

    public GameRehearsal Game { get; }

    public Rehearsal Show => Game.Show;

    public Finger Finger => field ??= new Finger(Show);

    public SceneLoad? Held { get; private set; }

    /// <summary>Master, music, effects, and the music's cut-off.</summary>
    public static float[] Levels =>
        [.. ((string[])["Master_Volume", "BGM_Volume", "SFX_Volume", "BGM_LowPass_CutOffFreq"]).Select(Mixer.Get)];

    public static BackButton Back => Find.First<BackButton>()!;

    /// <summary>Until the cover has gone, unless told.</summary>
    public Scene Begin(float seconds = 2.2f)
    {
        var scene = Show.Open(name, LoadMode.Additive);
        if (Scenes.IsLoaded(Room))
            Scenes.Unload(Room);
        Show.Play(seconds);
        return scene;
    }

    public void Pause()
    {
        Finger.Strike(Key.Escape);
        Show.Play(1);
    }

    /// <summary>A round button, by its sign. The menu's come after the game's.</summary>
    public void Tap(string sign) => Finger.Tap(Find.All<Button>().Last(button => button.Object.Name == sign));

    public void Dispose() => Game.Dispose();

    void OpenRoom()
    {
        Held!.Activate().Ended += () =>
        {
            foreach (var scene in Scenes.All.Where(scene => scene.Name is not (Helper or Room)))
                Scenes.Unload(scene);
        };
        Held = null;
    }
}
