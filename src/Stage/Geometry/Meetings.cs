namespace Corvanta.Stage;

/// <summary>Notices which colliders have met, stay together or have parted since it last looked.</summary>
abstract class Meetings
{
    MeetingList before = new();
    MeetingList now = new();

    public void Check()
    {
        (before, now) = (now, before);
        now.Clear();
        Gather(now);
        for (var i = 0; i < before.Count; i++)
            if (!now.Contains(before[i].Meeting))
                Tell(before[i].Meeting, default, Change.Parted);
        for (var i = 0; i < now.Count; i++)
            if (!Announce(now[i].Meeting, now[i].Point))
                now.RemoveAt(i--);
    }

    /// <summary>Adds all that are together now, and where they touch.</summary>
    protected abstract void Gather(MeetingList found);

    protected abstract bool IsListener(Component component);

    protected abstract void Tell(StageObject listener, Contact contact, Change change);

    protected bool HasListener(StageObject? target)
    {
        foreach (var component in target == null ? [] : target.Components)
            if (component.IsRunning && IsListener(component))
                return true;
        return false;
    }

    // An earlier listener may have taken one of the two away. Then what was never entered is not exited either.
    bool Announce(Meeting meeting, Vector2 point)
    {
        var isOld = before.Contains(meeting);
        if (!meeting.Own.IsRunning || !meeting.Other.IsRunning)
            return isOld;
        Tell(meeting, point, isOld ? Change.Stayed : Change.Met);
        return true;
    }

    void Tell(Meeting meeting, Vector2 point, Change change)
    {
        var (own, body) = (meeting.Own.Object, meeting.Own.Body?.Object);
        var contact = new Contact(meeting.Other, point);
        Tell(own, contact, change);
        if (body != null && body != own)
            Tell(body, contact, change);
    }

    protected enum Change
    {
        Met,
        Stayed,
        Parted,
    }
}
