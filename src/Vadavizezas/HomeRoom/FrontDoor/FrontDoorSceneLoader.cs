/*
 * Loads the home room in the background while the child is still in the garden, and activates it
 * only when the flight is over. LoadHomeRoom starts the loading, whose handle is kept in
 * homeroomOperation. LoadThemeSong later uses that handle, and adds the song's scene beside the
 * room.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.ThemeSong;

namespace Corvanta.Dovodizudud.FrontDoor;

/// <summary>Gets the room ready behind the door, and brings the theme song.</summary>
public sealed class FrontDoorSceneLoader : Component
{
    SceneLoad? homeroomOperation;

    /// <summary>The music plays.</summary>
    public static event Action? OnFrontDoorReady
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public Story LoadHomeRoom()
    {
        yield return Wait.Frame;
        LoadNormalHomeroom().Start(this);
    }

    public Story LoadNormalHomeroom()
    {
        var hasSounds = false;
        yield return Wait.Frame;
        HomeRoomSceneTransition.LoadCommonHomeroomAssets(() => hasSounds = true);
        yield return Wait.Until(() => hasSounds);
        HomeroomAudioDB.NAME.Background.Play();
        Events.Raise(nameof(OnFrontDoorReady), this);
        // Loaded but not activated, the room waits here until LoadThemeSong wants it.
        homeroomOperation = Bundles.SceneManager.LoadSceneAsync(
            HomeRoomScene.SceneName,
            LoadMode.Additive,
            null,
            activateOnLoad: false
        );
    }

    /// <summary>Without a room the child goes back to the choice of children; without a song, straight in.</summary>
    public Story LoadThemeSong()
    {
        // Without an operation, as when loading never got so far, this waits one frame, and the
        // missing scene then leads back to the profiles.
        yield return homeroomOperation?.Activate() ?? Wait.Frame;
        if (homeroomOperation?.Scene == null)
        {
            OriginsTransitions.BeginTransitionToProfileSelection();
            yield break;
        }
        // A song that cannot be loaded is reported as ended, so the transition still goes on to
        // the room.
        Bundles.SceneManager.LoadScene(
            ThemeSongHandler.ThemeSongSceneName,
            LoadMode.Additive,
            () => ThemeSongHandler.Events.Tell<bool>(nameof(ThemeSongHandler.StartThemeSong), true, this),
            onFailure: () => ThemeSongHandler.Events.Raise(nameof(ThemeSongHandler.OnThemeSongEnded), this)
        );
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
