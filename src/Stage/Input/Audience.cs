namespace Corvanta.Stage;

/// <summary>Those on one object who listen to a kind of event, as they were when it was asked.</summary>
readonly struct Audience(StageObject target, Component[] members)
{
    /// <summary>None if nobody listens.</summary>
    public StageObject? Target => target;

    /// <summary>On this object or its nearest parent with a running listener.</summary>
    public static Audience Nearest(StageObject? start, Predicate<Component> listens)
    {
        for (var each = start; each != null; each = each.Parent)
            if (On(each, listens) is { Target: not null } found)
                return found;
        return default;
    }

    public static Audience On(StageObject target, Predicate<Component> listens)
    {
        Component[] members = [];
        foreach (var component in target.Components)
            if (component.IsRunning && listens(component))
                members = [.. members, component];
        return members.Length > 0 ? new Audience(target, members) : default;
    }

    /// <summary>All who listen on one object now, without remembering them.</summary>
    public static void TellAll<TListener, TNews>(StageObject target, Action<TListener, TNews> hook, TNews news) =>
        Tell(target.Components, hook, news, evenIfOff: false);

    public bool Has<TListener>() => Target != null && Array.Exists(members, static member => member is TListener);

    /// <param name="evenIfOff">For the end of what they heard begin.</param>
    public void Tell<TListener>(Action<TListener, Pointer> hook, Pointer pointer, bool evenIfOff = false) =>
        Tell(members, hook, pointer, evenIfOff);

    static void Tell<TListener, TNews>(
        ReadOnlySpan<Component> members,
        Action<TListener, TNews> hook,
        TNews news,
        bool evenIfOff
    )
    {
        foreach (var member in members)
            if (member is TListener listener && (evenIfOff ? !member.IsDestroyed : member.IsRunning))
                Guard.Run(static call => call.hook(call.listener, call.news), (hook, listener, news), member);
    }
}
