namespace Corvanta.Stage;

/// <summary>Looks after each fixed step at who overlaps a trigger, or a trigger whom.</summary>
sealed class Triggers(Roster<Collider> colliders, LayerPairs ignored) : Meetings
{
    protected override void Gather(OrderedDictionary<Meeting, Vector2> found)
    {
        foreach (var own in colliders)
            if (HasListener(own.Object) || HasListener(own.Body?.Object))
                foreach (var other in colliders)
                    if ((own.IsTrigger || other.IsTrigger) && own.Overlaps(other) && MayMeet(own, other))
                        found.Add(new Meeting(own, other), default);
    }

    protected override bool IsListener(Component component) =>
        component is ITriggerEntered or ITriggerStayed or ITriggerExited;

    protected override void TellEntered(StageObject listener, Contact contact) =>
        Audience.TellAll<ITriggerEntered, Collider>(
            listener,
            static (each, other) => each.OnTriggerEntered(other),
            contact.Other
        );

    protected override void TellStayed(StageObject listener, Contact contact) =>
        Audience.TellAll<ITriggerStayed, Collider>(
            listener,
            static (each, other) => each.OnTriggerStayed(other),
            contact.Other
        );

    protected override void TellExited(StageObject listener, Contact contact) =>
        Audience.TellAll<ITriggerExited, Collider>(
            listener,
            static (each, other) => each.OnTriggerExited(other),
            contact.Other
        );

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
