namespace Corvanta.Zadarid.TimeOut;

/// <summary>Waits until the child is back from its game, and nothing is going on in the world.</summary>
sealed class EndOfPlay : IEndOfPlay
{
    [BuiltIn(Constants.PLATFORM_ORIGIN)]
    public static IEndOfPlay Instance { get; } = new EndOfPlay();

    public bool TryToEnd(bool isAgain)
    {
        var place = Scenes.Active.Name;
        if (
            !place.StartsWith("World")
            || place.Contains("Loading")
            || Constants.IS_CURRENT_GAME_COMPLETED
            || !ITimeOutHost.IsQuiet
        )
            return false;
        Show(isAgain).Forget();
        return true;
    }

    static async Task Show(bool isAgain) => (await Bedtime.Template.CopyWhenReady())?.Need<Bedtime>().Begin(isAgain);
}
