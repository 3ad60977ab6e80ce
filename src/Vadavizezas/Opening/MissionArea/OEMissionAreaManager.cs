using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.BotReward;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>
/// Lives in a small scene of its own beside the areas and their games, and leads from one to the other. During a game the
/// next area gets ready.
/// </summary>
public sealed class OEMissionAreaManager : Component
{
    public const string SceneName = "OE_MissionArea_Manager";

    RoomAhead nextArea = new(OEDataUtility.OE_MISSIONAREA_2);
    string nextAreaName = OEDataUtility.OE_MISSIONAREA_2;

    // The checkpoint has moved on for the game that is being left.
    bool _isLoadingScene;

    /// <summary>A game is being left, completed or not.</summary>
    public static event Action? PreloadMissionArea
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action? PreloadMissionAreaForSkippedGame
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

    /// <summary>
    /// Takes away the area behind its closed cover, and opens the game. One that will not open counts as skipped.
    /// </summary>
    internal void GoToGame(RoomAhead game, Cover cover) => StartRoutine(GoToGameRoutine(game, cover));

    protected override void OnEnabled()
    {
        PreloadMissionArea += OnPreloadMissionArea;
        PreloadMissionAreaForSkippedGame += MoveOn;
        LoadMissionArea += OnLoadMissionArea;
        AnalyticsData.OnGameCompletion += OnGameCompletion;
    }

    protected override void OnDisabled()
    {
        PreloadMissionArea -= OnPreloadMissionArea;
        PreloadMissionAreaForSkippedGame -= MoveOn;
        LoadMissionArea -= OnLoadMissionArea;
        AnalyticsData.OnGameCompletion -= OnGameCompletion;
    }

    void OnGameCompletion(string game, bool completed) => Events.Raise(nameof(PreloadMissionArea), this);

    // Who leaves a game without an answer has refused it, and meets the next bot when it comes back.
    void OnPreloadMissionArea()
    {
        if (
            OpeningExperienceSaveData.CheckIfLastGameWasCompleted()
            || DataHandler.Instance.game is { Mark.HasAnswered: false }
        )
            MoveOn();
    }

    // Once for each game, however many announce its end.
    void MoveOn()
    {
        if (_isLoadingScene || !OpeningExperienceSaveData.GetInstance().IsInOpeningExperience())
            return;
        _isLoadingScene = true;
        OEBotRewardHandling.NoteResult();
        var area = OEDataUtility.GetNextSceneAfterOEGameCompletion();
        Log.Info($"Current oe ma {area}");
        if (area != nextAreaName)
            (nextArea, nextAreaName) = (new RoomAhead(area), area);
        nextArea.GetReady();
    }

    void OnLoadMissionArea()
    {
        if (!_isLoadingScene)
            Events.Raise(nameof(PreloadMissionArea), this);
        StartRoutine(ActivateSceneRoutine());
    }

    Story ActivateSceneRoutine()
    {
        yield return Wait.For(nextArea.Open());
        if (nextArea.Scene is not { } area)
        {
            OriginsTransitions.BeginTransitionToProfileSelection();
            yield break;
        }
        // In the same step: its first frame must not meet the game's camera and gate.
        RemoveResidualScenes(area);
        Scenes.Active = area;
        SceneActivator.Events.Raise(nameof(SceneActivator.ActivateScene), this);
        nextArea = new RoomAhead(nextAreaName);
        _isLoadingScene = false;
    }

    Story GoToGameRoutine(RoomAhead game, Cover cover)
    {
        var change = Object.Add(new Intermission());
        cover.OpenOnNextScene();
        Scenes.Active = Object.Scene;
        RemoveResidualScenes(Object.Scene);
        yield return Wait.For(game.Open());
        if (game.Scene is { } opened)
        {
            Scenes.Active = opened;
            nextArea.GetReady();
        }
        else
        {
            MoveOn();
            yield return Wait.For(ActivateSceneRoutine());
        }
        change.Destroy();
    }

    void RemoveResidualScenes(Scene kept)
    {
        foreach (var scene in Scenes.All.Where(scene => scene != kept && scene != Object.Scene))
            Scenes.Unload(scene);
    }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}

/// <summary>Stays open from the first mission area to the way home.</summary>
[Scene(OEMissionAreaManager.SceneName)]
public sealed class OEMissionAreaManagerScene : Storyboard
{
    protected override IEnumerable<Asset> Needs => PaperCover.Needs;

    protected override void Cast() => Put("Manager", new OEMissionAreaManager());

    /// <summary>Opened by itself, it has nowhere to lead.</summary>
    protected override Story Play()
    {
        if (Scenes.All.Count > 1)
            yield break;
        Put("Cover", new PaperCover(Look.Paper.Colour.Teal)).Shut();
        yield return Wait.Seconds(1);
        Object.Add(Cue.End());
    }
}
