using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.ThemeSong;

namespace Corvanta.Dovodizudud.FrontDoor;

/// <summary>Gets the room ready behind the door, and brings the theme song.</summary>
public sealed class FrontDoorSceneLoader : Component
{
    SceneLoad? homeroomOperation;

    /// <summary>The music plays.</summary>
    public static ref Action? OnFrontDoorReady => ref Theatre.Keep<State>().Of<Action?>(null);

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
        Guard.Raise(OnFrontDoorReady, this);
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
        yield return homeroomOperation?.Activate() ?? Wait.Frame;
        if (homeroomOperation?.Scene == null)
        {
            OriginsTransitions.BeginTransitionToProfileSelection();
            yield break;
        }
        Bundles.SceneManager.LoadScene(
            ThemeSongHandler.ThemeSongSceneName,
            LoadMode.Additive,
            () => Guard.Raise(ThemeSongHandler.StartThemeSong, true, this),
            onFailure: () => Guard.Raise(ThemeSongHandler.OnThemeSongEnded, this)
        );
    }

    sealed class State : Pigeonholes;
}
