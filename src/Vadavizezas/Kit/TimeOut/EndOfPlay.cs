namespace Corvanta.Vadavizeza.TimeOut;

/// <summary>A component of a room that knows when its child must not be interrupted.</summary>
public interface ITimeOutHost
{
    bool TimeOutCanBeShown { get; }

    /// <summary>Night falls on the room. Robin brings the news, and nobody is in two places.</summary>
    void MakeWay() { }
}

/// <summary>Waits for a quiet moment in one of the three rooms. A game is always played to its end.</summary>
sealed class EndOfPlay : IEndOfPlay
{
    const float Depth = -10;

    [BuiltIn(Constants.PLATFORM_VADAVIZEZA)]
    public static IEndOfPlay Instance { get; } = new EndOfPlay();

    public bool TryToEnd(bool isAgain)
    {
        if (Scenes.Active.Name is not ("FrontDoor" or "HomeRoom" or "MissionArea") || !IsQuiet())
            return false;
        if (isAgain)
        {
            LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(
                TImeOutLockedScreen.SceneName,
                LoadSceneWithCanvasFading.BLUE
            );
            return true;
        }
        if (Scenes.Active.Name == "MissionArea")
            Find.Named("ButtonParent")?.Get<Animator>()?.Play("MoveUp");
        TimeOut.InitTimeOut(Depth, setTimeOutDurationForCurrentChild: 0, howMuchTimeChildAlreadyPlayed: 1);
        return true;
    }

    static bool IsQuiet() =>
        Find.All<ITimeOutHost>().TrueForAll(host => host.TimeOutCanBeShown)
        && Find.All<Cover>().TrueForAll(cover => cover.Opening == 1);
}
