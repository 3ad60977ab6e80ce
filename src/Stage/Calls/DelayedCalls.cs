namespace Corvanta.Stage;

/// <summary>Calls that wait for their time. Only cancelling, or the end of their owner, takes them away.</summary>
sealed class DelayedCalls
{
    readonly Roster<Pending> pending = new();

    public DelayedCalls() => Theatre.Current.On(FrameStage.DelayedCalls, MakeDueCalls);

    public void Add(Component owner, string operation, float delay, float every, bool unscaled)
    {
        var call = new Call(owner, operation);
        if (call.Faults().FirstOrDefault() is { } fault)
            Log.Error(fault);
        else
            pending.Add(new Pending(owner, operation, call.Make, every, unscaled) { Due = Now(unscaled) + delay });
    }

    public void Add(IMortal owner, Action call, float delay) =>
        pending.Add(new Pending(owner, "", call, Every: 0, Unscaled: false) { Due = Clock.Time + delay });

    public void Cancel(Component owner, string? operation)
    {
        foreach (var call in pending)
            if (call.Is(owner, operation))
                Remove(call);
    }

    public bool IsPending(Component owner, string? operation)
    {
        foreach (var call in pending)
            if (call.Is(owner, operation))
                return !owner.IsDestroyed;
        return false;
    }

    void MakeDueCalls()
    {
        foreach (var call in pending)
        {
            while (
                call is { IsRemoved: false, Owner.IsDestroyed: false } && Clock.HasCome(call.Due, Now(call.Unscaled))
            )
            {
                call.Due += call.Every;
                if (call.Every == 0)
                    Remove(call);
                Guard.Run(call.Make, call.Owner);
            }
            if (call.Owner.IsDestroyed)
                Remove(call);
        }
    }

    void Remove(Pending call)
    {
        call.IsRemoved = true;
        pending.Remove(call);
    }

    static double Now(bool unscaled) => unscaled ? Clock.UnscaledTime : Clock.Time;

    sealed record Pending(IMortal Owner, string Operation, Action Make, float Every, bool Unscaled)
    {
        public double Due { get; set; }
        public bool IsRemoved { get; set; }

        public bool Is(Component owner, string? operation) => Owner == owner && (operation ?? Operation) == Operation;
    }
}
