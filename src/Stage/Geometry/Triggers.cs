namespace Corvanta.Stage;

/// <summary>Notices after each fixed step which colliders have met, stay together or have parted.</summary>
sealed class Triggers(Roster<Collider> colliders)
{
    readonly HashSet<(int, int)> ignoredLayers = [];
    List<Meeting> before = [];
    List<Meeting> now = [];

    public void Ignore(int layer, int otherLayer, bool ignored)
    {
        if (ignored)
            ignoredLayers.UnionWith([(layer, otherLayer), (otherLayer, layer)]);
        else
            ignoredLayers.ExceptWith([(layer, otherLayer), (otherLayer, layer)]);
    }

    public void Check()
    {
        (before, now) = (now, before);
        now.Clear();
        foreach (var own in colliders)
            if (HasListener(own.Object) || HasListener(own.Body?.Object))
                Gather(own);
        foreach (var meeting in before)
            if (!now.Contains(meeting))
                Tell<ITriggerExited>(meeting, static (each, other) => each.OnTriggerExited(other));
        for (var i = 0; i < now.Count; i++)
            if (!Announce(now[i]))
                now.RemoveAt(i--);
    }

    void Gather(Collider own)
    {
        foreach (var other in colliders)
            if ((own.IsTrigger || other.IsTrigger) && own.Overlaps(other) && MayMeet(own, other))
                now.Add(new Meeting(own, other));
    }

    // An earlier listener may have taken one of the two away. Then what was never entered is not exited either.
    bool Announce(Meeting meeting)
    {
        var isOld = before.Contains(meeting);
        if (!meeting.Own.IsRunning || !meeting.Other.IsRunning)
            return isOld;
        if (isOld)
            Tell<ITriggerStayed>(meeting, static (each, other) => each.OnTriggerStayed(other));
        else
            Tell<ITriggerEntered>(meeting, static (each, other) => each.OnTriggerEntered(other));
        return true;
    }

    bool MayMeet(Collider own, Collider other) =>
        own.Object != other.Object
        && !ignoredLayers.Contains((own.Object.Layer, other.Object.Layer))
        && (own.Body, other.Body) switch
        {
            ({ Kind: BodyKind.Fixed }, { Kind: BodyKind.Fixed }) => false,
            ({ } one, { } another) => one != another,
            _ => true,
        };

    static bool HasListener(StageObject? target)
    {
        foreach (var component in target == null ? [] : target.Components)
            if (component.IsRunning && component is ITriggerEntered or ITriggerStayed or ITriggerExited)
                return true;
        return false;
    }

    static void Tell<T>(Meeting meeting, Action<T, Collider> hook)
    {
        var (own, body) = (meeting.Own.Object, meeting.Own.Body?.Object);
        Audience.TellAll(own, hook, meeting.Other);
        if (body != null && body != own)
            Audience.TellAll(body, hook, meeting.Other);
    }

    /// <summary>An overlap as one of its two sides sees it.</summary>
    readonly record struct Meeting(Collider Own, Collider Other);
}
