/*
 * Draws a sheet of paper over the change from garden to song to room, and takes the front door's
 * scene away behind it. OnDoorOpen2 starts the timeline, and the end of the flight pauses it with
 * the sheet shut. The song's beginning opens the sheet; its end shuts it again, sets the timeline
 * going and starts UnloadFrontDoor. OnTransitionComplete is raised last, just before the object
 * destroys itself.
 */
using Corvanta.Dovodizudud.FrontDoor;
using Corvanta.Dovodizudud.ThemeSong;
using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The sheet of paper between garden, song and room. It outlives the front door, to uncover the room.</summary>
public sealed class FrontDoorSceneTransition(StageObject garden) : Component
{
    readonly PaperCover cover = new(ThemeSongHandler.Paper);
    TimelinePlayer transition = null!;
    /// <summary>
    /// The beat of the timeline, null until StartTransition. UnloadFrontDoor waits for it before it
    /// finishes.
    /// </summary>
    Beat? transitionComplete;

    /// <summary>The child is in the room.</summary>
    public static event Action? OnFrontDoorUnloaded
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }
    public static event Action? OnTransitionComplete
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }
    public static event Action? OnTransitionBegan
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }
    public static event Action? PauseTransition
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    public void StartTransition()
    {
        Ambient_Day.FadeVolume(0, 0.5f);
        Ambient_Night.FadeVolume(0, 0.5f);
        transitionComplete = transition.Play();
    }

    public void OnPauseTransition()
    {
        transition.Pause();
        cover.Shut();
        // Turned off behind the shut sheet, so the garden does not show when the sheet opens on
        // the song.
        garden.IsOn = false;
    }

    public void OnThemeSongEnded()
    {
        cover.Shut();
        transition.Play();
        // The song also counts as ended when its scene failed to load, and then there is nothing
        // to unload.
        if (Scenes.IsLoaded(ThemeSongHandler.ThemeSongSceneName))
            Scenes.Unload(ThemeSongHandler.ThemeSongSceneName);
        DoSceneTransition();
    }

    public void DoSceneTransition()
    {
        StartRoutine(UnloadFrontDoor());
        Events.Raise(nameof(OnTransitionBegan), this);
    }

    public Story UnloadFrontDoor()
    {
        Log.Info("Unloading front door");
        // This object lives in the scene that is about to be unloaded, so it moves to the room
        // first and can finish its work there.
        Object.MoveToScene(Scenes.Named(HomeRoomScene.SceneName)!);
        Bundles.SceneManager.UnloadScene(
            FrontDoorScene.SceneName,
            () => Events.Raise(nameof(OnFrontDoorUnloaded), this)
        );
        yield return transitionComplete ?? Wait.Frame;
        Finish();
    }

    /// <summary>Covers and uncovers without a song, and unloads nothing.</summary>
    /// <param name="covered">Called behind the closed sheet, to change what is there.</param>
    public Story DOOpeningExperienceTransition(Action? covered = null)
    {
        var whole = transition.Play();
        // The second condition ends the wait even if the closed moment is missed, so covered is
        // still called.
        yield return Wait.Until(() => cover.IsClosed || whole.IsOver);
        covered?.Invoke();
        yield return whole;
        Events.Raise(nameof(OnFrontDoorUnloaded), this);
        Finish();
    }

    protected override void OnCreated()
    {
        Object.Put("Cover", cover);
        // Closing from 1.1 for 0.45 ends at 1.55, and opening from 1.9 for 0.5 ends at 2.4. The
        // least length of 2.5 keeps the timeline running until the sheet is open, since Finish
        // destroys the object.
        var paper = new SignalTrack("Paper") { { 1.1f, () => cover.Close(0.45f) }, { 1.9f, Uncover } };
        transition = Object.Add(new TimelinePlayer(new Timeline("Transition", atLeast: 2.5f) { paper }));
    }

    protected override void OnEnabled()
    {
        FrontDoorEventHandler.OnDoorOpen2 += StartTransition;
        PauseTransition += OnPauseTransition;
        ThemeSongHandler.OnThemeSongBegan += Uncover;
        ThemeSongHandler.OnThemeSongEnded += OnThemeSongEnded;
    }

    protected override void OnDisabled()
    {
        FrontDoorEventHandler.OnDoorOpen2 -= StartTransition;
        PauseTransition -= OnPauseTransition;
        ThemeSongHandler.OnThemeSongBegan -= Uncover;
        ThemeSongHandler.OnThemeSongEnded -= OnThemeSongEnded;
    }

    void Uncover() => cover.Open(0.5f);

    void Finish()
    {
        Events.Raise(nameof(OnTransitionComplete), this);
        Object.Destroy();
    }

    sealed class State : Pigeonholes;
}
