namespace Corvanta.Stage;

/// <summary>Looks after each fixed step at who overlaps a trigger, or a trigger whom.</summary>
sealed class Triggers(Roster<Collider> colliders, LayerPairs ignored) : Meetings
{
    protected override void Gather(MeetingList found)
    {
        foreach (var own in colliders)
            if (HasListener(own.Object) || HasListener(own.Body?.Object))
                foreach (var other in colliders)
                    if ((own.IsTrigger || other.IsTrigger) && own.Overlaps(other) && MayMeet(own, other))
                        found.Add(own, other);
    }

    protected override bool IsListener(Component component) =>
        component is ITriggerEntered or ITriggerStayed or ITriggerExited;

    protected override void Tell(StageObject listener, Contact contact, Change change)
    {
        var other = contact.Other;
        if (change == Change.Met)
            Audience.TellAll<ITriggerEntered, Collider>(
                listener,
                static (each, it) => each.OnTriggerEntered(it),
                other
            );
        else if (change == Change.Stayed)
            Audience.TellAll<ITriggerStayed, Collider>(listener, static (each, it) => each.OnTriggerStayed(it), other);
        else
            Audience.TellAll<ITriggerExited, Collider>(listener, static (each, it) => each.OnTriggerExited(it), other);
    }

    bool MayMeet(Collider own, Collider other) =>
        own.Object != other.Object
        && !ignored.Contains(own.Object.Layer, other.Object.Layer)
        && (own.Body, other.Body) switch
        {
            ({ Kind: BodyKind.Fixed }, { Kind: BodyKind.Fixed }) => false,
            ({ } one, { } another) => one != another,
            _ => true,
        };
}
