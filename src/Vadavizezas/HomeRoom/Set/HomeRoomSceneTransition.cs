namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The sheet of paper behind which the child comes into the room and leaves it.</summary>
public sealed class HomeRoomSceneTransition(PaperCover fadeScreen) : Component
{
    const float Seconds = 0.5f;

    /// <summary>The callback comes once the sounds are there, or cannot be had: a silent room is better than none.</summary>
    public static void LoadCommonHomeroomAssets(Action? callback = null)
    {
        if (Scenes.IsLoaded(CommonScene.SceneName))
            callback?.Invoke();
        else
            Bundles.SceneManager.LoadScene(CommonScene.SceneName, LoadMode.Additive, callback, onFailure: callback);
    }

    public void ShowTransitionScreen() => fadeScreen.Shut();

    public Story FadeIntoHomeroom()
    {
        ShowTransitionScreen();
        yield return Wait.Seconds(Seconds);
        yield return Uncover();
    }

    public Beat FadeIntoOrigins() => Cover();

    public Beat Cover() => fadeScreen.Close(Seconds);

    public Beat Uncover() => fadeScreen.Open(Seconds);

    /// <summary>The closed sheet outlives the room, and is pulled away from whatever follows it.</summary>
    public async Task UncoverWhenGone()
    {
        var room = Object.Scene;
        fadeScreen.Object.Survive();
        await Wait.While(() => room.IsLoaded);
        await Uncover();
        fadeScreen.Object.Destroy();
    }
}
