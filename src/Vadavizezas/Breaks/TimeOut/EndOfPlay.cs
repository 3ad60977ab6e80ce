namespace Corvanta.Vadavizeza.TimeOut;

/// <summary>Waits for a quiet moment in one of the three rooms. A game is always played to its end.</summary>
sealed class EndOfPlay : IEndOfPlay
{
    [BuiltIn(Constants.PLATFORM_VADAVIZEZA)]
    public static IEndOfPlay Instance { get; } = new EndOfPlay();

    public bool TryToEnd()
    {
        if (Scenes.Active.Name is not ("FrontDoor" or "HomeRoom" or "MissionArea") || !ITimeOutHost.IsQuiet)
            return false;
        if (Scenes.Active.Name == "MissionArea")
            Find.Named("ButtonParent")?.Get<Animator>()?.Play("MoveUp");
        TimeOut.EndTheDay();
        return true;
    }
}
