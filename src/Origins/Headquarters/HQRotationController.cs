using Corvanta.Onboarding.AppFlow.Controller;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.HQ;

/// <summary>
/// Turns the headquarters from one room to the next, as on a long strip of paper, and remembers for each child where it
/// was. Its object carries the rooms.
/// </summary>
/// <param name="pellix">He leaves before the room does.</param>
/// <param name="nextDoor">What the other rooms show.</param>
public sealed partial class HQRotationController(HQBackButton backButton, PellixInHQ pellix, Later nextDoor)
    : Component,
        ITimeOutHost
{
    /// <summary>From the middle of one room to that of the next.</summary>
    public const float RoomsApart = 16;

    const string MAPROOM = "maproom";
    const string KEYHANGER = "keyhanger";
    const string HQ = "hq";
    const float TurningSeconds = 1.2f;

    static readonly SoundTable music = SoundTable.Named("HQ.Bgm");
    static readonly SoundClip turning = SoundClip.At("Effects/paper-slide-in.ogg");

    readonly Dictionary<Scene, HQControllerBase[]> controllers = [];
    readonly SoundSource bgm = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    Scene currentScene;

    public static Asset[] Needs => [music, turning];

    /// <summary>The room in which it opens, if not the one that the child has left.</summary>
    public Scene First { get; init; }

    /// <summary>The child may tap: the strip stands still.</summary>
    public bool IsAtRest { get; private set; }

    bool ITimeOutHost.TimeOutCanBeShown => IsAtRest;

    static string LastSubScreen => $"HQLastSubScreen{Constants.USER_CHILD_PROFILE_ID}";

    /// <summary>The room's music, for a scene that belongs to it. It begins with the scene.</summary>
    public static SoundSource NewMusic()
    {
        var take = music[HQ.ToUpperInvariant()].Next();
        return new(take.Clip)
        {
            Group = take.Group,
            Loops = take.Loop,
            PlaysByItself = true,
        };
    }

    /// <param name="first">If it is not to be where the child has been last.</param>
    public static Scene WhereItOpens(Scene first) =>
        Settings.GetText(LastSubScreen) switch
        {
            _ when first != Scene.None => first,
            MAPROOM => Scene.MapRoom,
            KEYHANGER => Scene.KeyHanger,
            _ => Scene.HQ,
        };

    /// <summary>Where a room belongs on the strip.</summary>
    public static Vector2 PlaceOf(Scene scene) =>
        new(
            scene switch
            {
                Scene.KeyHanger => -RoomsApart,
                Scene.MapRoom => RoomsApart,
                _ => 0,
            },
            0
        );

    /// <summary>All in this room that wants to know whether it is shown.</summary>
    public void Add(Scene scene, StageObject room) => controllers[scene] = [.. room.AllInChildren<HQControllerBase>()];

    public void GoTo(Scene to)
    {
        if (IsAtRest && to != currentScene)
            StartRoutine(DoTransition(currentScene, to));
    }

    protected override void OnCreated()
    {
        Object.Add(bgm);
        Object.Add(effects);
        backButton.OnHandleClick += OnBackButtonClicked;
    }

    protected override void OnFirstFrame()
    {
        currentScene = WhereItOpens(First);
        Object.LocalPosition = new Vector3(-PlaceOf(currentScene), 0);
        bgm.Play(music[$"{currentScene}"]);
    }

    /// <summary>Whatever the child has earned has been shown: the room in which it is wakes up.</summary>
    [Operation]
    public void Begin()
    {
        Arrive(currentScene);
        IsAtRest = true;
    }

    Story DoTransition(Scene from, Scene to)
    {
        IsAtRest = backButton.IsEnabled = false;
        Settings.SetText(
            LastSubScreen,
            to switch
            {
                Scene.MapRoom => MAPROOM,
                Scene.KeyHanger => KEYHANGER,
                _ => HQ,
            }
        );
        foreach (var controller in controllers[from])
            controller.OnTransitionAway();
        if (from == Scene.HQ)
            yield return pellix.PopOut();
        backButton.Object.IsOn = false;
        yield return Wait.Until(() => nextDoor.IsThere);
        effects.Play(turning);
        yield return this.MoveXTo(-PlaceOf(to).X, TurningSeconds).Eased(Ease.InOutCubic);
        currentScene = to;
        bgm.Play(music[$"{to}"]);
        Arrive(from);
        backButton.Object.IsOn = IsAtRest = backButton.IsEnabled = true;
    }

    void Arrive(Scene from)
    {
        foreach (var controller in controllers[currentScene])
            controller.OnTransitionedTo(from);
        if (currentScene == Scene.HQ)
        {
            backButton.SetWayOutSprite();
            AnalyticsSystemManager.LogAnalyticsPropertiesHQVisited?.Invoke();
        }
        else
            backButton.SetHQButtonSprite();
    }

    void OnBackButtonClicked()
    {
        if (!IsAtRest)
            return;
        if (currentScene != Scene.HQ)
        {
            GoTo(Scene.HQ);
            return;
        }
        Constants.IN_BETWEEN_WORLD_SYNCING = false;
        Constants.LAUNCH_ONLY_PROFILE_SELECTION = true;
        LoadNextSceneWithCanvasFade(ChildProfileSelectionStateController.SceneName, BLUE);
    }
}
