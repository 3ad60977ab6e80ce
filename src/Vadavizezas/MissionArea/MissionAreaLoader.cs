using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.MissionArea;

/// <summary>Lives for one trip, and trades the mission area for a game and the game for the mission area.</summary>
public sealed class MissionAreaLoader : Component
{
    public const string TempScene = "TempScene";

    SceneLoad? held;

    /// <summary>A game has begun. It comes again after a restart, which leaves a held load as it is.</summary>
    public static event Action? PreloadMissionArea
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>The game is covered: open the mission area, and unload the game and its pause menu.</summary>
    public static event Action? LoadMissionArea
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>The one of this trip; if there is none, a new one.</summary>
    public static MissionAreaLoader Instance => Find.First<MissionAreaLoader>() ?? Make();

    /// <summary>
    /// Unloads the area and opens a held game. A closed cover stays up between the two. If the game will not open, the
    /// area comes back.
    /// </summary>
    public Routine StartLoadingGame(SceneLoad game) => StartRoutine(LoadGame(game));

    protected override void OnEnabled()
    {
        PreloadMissionArea += OnPreloadMissionArea;
        LoadMissionArea += OnLoadMissionArea;
        HomeRoomPortal.OnTransitionToHomeRoom += Object.Destroy;
    }

    protected override void OnDisabled()
    {
        PreloadMissionArea -= OnPreloadMissionArea;
        LoadMissionArea -= OnLoadMissionArea;
        HomeRoomPortal.OnTransitionToHomeRoom -= Object.Destroy;
        held?.Drop();
    }

    static MissionAreaLoader Make()
    {
        var loader = new StageObject(nameof(MissionAreaLoader)).Add(new MissionAreaLoader());
        loader.Object.Survive();
        return loader;
    }

    static void RemoveResidualScenes(Scene kept)
    {
        Scenes.Active = kept;
        foreach (var scene in Scenes.All.Where(scene => scene != kept))
            Scenes.Unload(scene);
    }

    void OnPreloadMissionArea()
    {
        if (held is not { IsOver: false })
            held = Bundles.SceneManager.LoadSceneAsync(
                MissionAreaManager.SceneName,
                LoadMode.Additive,
                null,
                activateOnLoad: false
            );
    }

    void OnLoadMissionArea()
    {
        OnPreloadMissionArea();
        if (held is not { IsHeld: true } load)
            return;
        // In the same step as it opens: its first frame must not meet the game's camera and gate.
        load.Activate().Ended += () =>
        {
            if (load.Scene is { } area)
                RemoveResidualScenes(area);
            else if (!IsDestroyed)
                GoHome();
        };
    }

    Story LoadGame(SceneLoad game)
    {
        var cover = Find.All<Cover>().Find(each => each.IsClosed);
        cover?.Object.SetParent(Object);
        Array.ForEach(cover == null ? [] : PaperCover.Needs, need => cover!.Object.Hold(need));
        Scenes.Active = Scenes.Named(TempScene) ?? Scenes.CreateEmpty(TempScene);
        if (Scenes.Named(MissionAreaManager.SceneName) is { } area)
        {
            // For the way back. What the area has loaded then stays, and the game's first second is the game's own.
            OnPreloadMissionArea();
            yield return Scenes.Unload(area);
        }
        // Behind the cover there is nothing left to disturb: what is not baked yet gets all processors from here on.
        yield return game.Activate();
        if (game.Scene is { } opened)
        {
            Scenes.Active = opened;
        }
        else
        {
            OnLoadMissionArea();
            yield return Wait.Until(() => held?.IsOver ?? true);
        }
        if (!cover.IsAlive())
            yield break;
        yield return cover.Open(PaperCover.Seconds);
        cover.Object.Destroy();
    }

    void GoHome()
    {
        MissionAreaManager.SetTransitionState(TransitionStates.FromLogin);
        Intermission.GoOnTo("HomeRoom");
        Object.Destroy();
    }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
