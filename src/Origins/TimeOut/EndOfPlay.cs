namespace Corvanta.Zadarid.TimeOut;

/// <summary>Waits until the child is in a room, has finished what it is doing, and nothing is going on there.</summary>
sealed class EndOfPlay : IEndOfPlay
{
    [BuiltIn(Constants.PLATFORM_ORIGIN)]
    public static IEndOfPlay Instance { get; } = new EndOfPlay();

    public bool TryToEnd()
    {
        var night = Theatre.Keep<Night>();
        if (Input.IsPressed)
            night.LastTouch = Clock.Time;
        var rest = Find.All<Room>().Find(room => room.Object.Scene == Scenes.Active)?.Rest;
        if (rest == null || Clock.Time - night.LastTouch < rest || Ducking.IsAnyoneHeard() || !ITimeOutHost.IsQuiet)
            return false;
        // While the night is being cut out, the child may well open another game.
        night.Coming ??= Workers.Run(Bedtime.Template.Hold);
        if (!night.Coming.IsCompleted)
            return false;
        night.Coming = null;
        Find.All<ITimeOutHost>().ForEach(host => host.MakeWay());
        Bedtime.Template.Copy().Need<Bedtime>().Begin(isAsleep: false);
        Bedtime.Template.Release();
        return true;
    }

    sealed class Night
    {
        public Task? Coming { get; set; }

        public double LastTouch { get; set; } = Clock.Time;
    }
}
