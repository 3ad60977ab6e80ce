using nkast.Aether.Physics2D.Dynamics.Contacts;
using Bump = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;

namespace Corvanta.Stage;

/// <summary>Looks, after the bodies have moved, at which of them touch.</summary>
sealed class Bumps(Roster<Body> bodies) : Meetings
{
    protected override void Gather(OrderedDictionary<Meeting, Vector2> found)
    {
        foreach (var body in bodies)
        {
            var listens = HasListener(body.Object);
            for (var edge = body.Double?.Contacts; edge != null; edge = edge.Next)
            {
                var (own, other) = Sides(edge);
                if (edge.Contact.IsTouching && (listens || (own.Object != body.Object && HasListener(own.Object))))
                    found.TryAdd(new Meeting(own, other), PointOf(edge.Contact));
            }
        }
    }

    protected override bool IsListener(Component component) =>
        component is IContactEntered or IContactStayed or IContactExited;

    protected override void TellEntered(StageObject listener, Contact contact) =>
        Audience.TellAll<IContactEntered, Contact>(
            listener,
            static (each, contact) => each.OnContactEntered(contact),
            contact
        );

    protected override void TellStayed(StageObject listener, Contact contact) =>
        Audience.TellAll<IContactStayed, Contact>(
            listener,
            static (each, contact) => each.OnContactStayed(contact),
            contact
        );

    protected override void TellExited(StageObject listener, Contact contact) =>
        Audience.TellAll<IContactExited, Collider>(
            listener,
            static (each, other) => each.OnContactExited(other),
            contact.Other
        );

    static (Collider Own, Collider Other) Sides(ContactEdge edge)
    {
        var (one, another) = (edge.Contact.FixtureA, edge.Contact.FixtureB);
        return one.Body == edge.Other
            ? ((Collider)another.Tag, (Collider)one.Tag)
            : ((Collider)one.Tag, (Collider)another.Tag);
    }

    static Vector2 PointOf(Bump bump)
    {
        bump.GetWorldManifold(out _, out var points);
        var point = bump.Manifold.PointCount == 2 ? (points[0] + points[1]) * 0.5f : points[0];
        return new Vector2(point.X, point.Y);
    }
}
