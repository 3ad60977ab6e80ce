namespace Corvanta.Stage;

/// <summary>Notices which colliders have met, stay together or have parted since it last looked.</summary>
abstract class Meetings
{
    OrderedDictionary<Meeting, Vector2> before = [];
    OrderedDictionary<Meeting, Vector2> now = [];

    public void Check()
    {
        (before, now) = (now, before);
        now.Clear();
        Gather(now);
        foreach (var (meeting, _) in before)
            if (!now.ContainsKey(meeting))
                Tell(meeting, default, TellExited);
        for (var i = 0; i < now.Count; i++)
            if (!Announce(now.GetAt(i)))
                now.RemoveAt(i--);
    }

    /// <summary>Adds all that are together now, and where they touch.</summary>
    protected abstract void Gather(OrderedDictionary<Meeting, Vector2> found);

    protected abstract bool IsListener(Component component);

    protected abstract void TellEntered(StageObject listener, Contact contact);

    protected abstract void TellStayed(StageObject listener, Contact contact);

    protected abstract void TellExited(StageObject listener, Contact contact);

    protected bool HasListener(StageObject? target)
    {
        foreach (var component in target == null ? [] : target.Components)
            if (component.IsRunning && IsListener(component))
                return true;
        return false;
    }

    // An earlier listener may have taken one of the two away. Then what was never entered is not exited either.
    bool Announce(KeyValuePair<Meeting, Vector2> present)
    {
        var (meeting, point) = present;
        var isOld = before.ContainsKey(meeting);
        if (!meeting.Own.IsRunning || !meeting.Other.IsRunning)
            return isOld;
        Tell(meeting, point, isOld ? TellStayed : TellEntered);
        return true;
    }

    static void Tell(Meeting meeting, Vector2 point, Action<StageObject, Contact> tell)
    {
        var (own, body) = (meeting.Own.Object, meeting.Own.Body?.Object);
        var contact = new Contact(meeting.Other, point);
        tell(own, contact);
        if (body != null && body != own)
            tell(body, contact);
    }
}

/// <summary>Two colliders together, as one of them sees it.</summary>
readonly record struct Meeting(Collider Own, Collider Other);
