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
        // While the night is being cut out, the child may well open another game.
        var night = Theatre.Keep<Night>();
        night.Coming ??= Workers.Run(Bedtime.Template.Hold);
        if (!night.Coming.IsCompleted)
            return false;
        night.Coming = null;
        Find.All<ITimeOutHost>().ForEach(host => host.MakeWay());
        Bedtime.Template.Copy().Need<Bedtime>().Begin(isAgain);
        Bedtime.Template.Release();
        return true;
    }

    sealed class Night
    {
        public Task? Coming { get; set; }
    }
}
