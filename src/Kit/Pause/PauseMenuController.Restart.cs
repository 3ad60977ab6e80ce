namespace Corvanta.Vadavizeza;

// Only the game's own scene is replaced. Those beside it and those that are held ready belong to others.
public sealed partial class PauseMenuController
{
    /// <summary>A setting: 1 while a game begins again, which then gets the content that it had.</summary>
    public const string RestartingKey = "PLATFORM_GAME_RESTARTING";

    bool isRestarting;

    /// <summary>A game has ended, and could not begin again: the child sees an empty stage, and must be led away.</summary>
    public static event Action? GameLost
    {
        add => Kept.Lost += value;
        remove => Kept.Lost -= value;
    }

    /// <summary>The game begins again, with the same content.</summary>
    [Operation]
    public void OnRestartClick()
    {
        if (isRestarting || (Pause && isClosing))
            return;
        var played = game is { IsLoaded: true } ? game : Scenes.Active;
        if (played == Object.Scene)
            ToggleMainPauseTimeline(true);
        else
            StartRoutine(Restart(played));
    }

    /// <summary>The same for a game that has lost its thread.</summary>
    internal void BeginAnew(Scene played)
    {
        if (!isRestarting)
            StartRoutine(Restart(played));
    }

    Story Restart(Scene played)
    {
        (isRestarting, isClosing) = (true, true);
        // While the fresh one loads, it decides already what it will ask.
        Find.All<PlayedGame>().Find(each => each.Object.Scene == played)?.Bookmark.Clear();
        var fresh = Scenes.LoadInBackground(played.Name, LoadMode.Additive, hold: true);
        try
        {
            yield return Wait.All(Cover.Close(PaperCover.Seconds), Wait.Until(() => fresh.IsReady || fresh.IsOver));
            QuietBGM(false);
            if (!fresh.Failed)
                yield return Wait.For(Replace(played, fresh));
            OnBackToGame();
            Cover.Open(PaperCover.Seconds);
        }
        finally
        {
            fresh.Drop();
            isRestarting = false;
            Settings.SetInt(RestartingKey, 0);
        }
    }

    Story Replace(Scene played, SceneLoad fresh)
    {
        Settings.SetInt(RestartingKey, 1);
        yield return Scenes.Unload(played);
        Clock.LetGo(this);
        yield return fresh.Activate();
        if (fresh.Scene is { } scene)
            Scenes.Active = scene;
        else
            Kept.Lost?.Invoke();
    }
}
