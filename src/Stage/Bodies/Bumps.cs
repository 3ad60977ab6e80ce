using nkast.Aether.Physics2D.Dynamics.Contacts;
using Bump = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;

namespace Corvanta.Stage;

/// <summary>Looks, after the bodies have moved, at which of them touch.</summary>
sealed class Bumps(Roster<Body> bodies) : Meetings
{
    protected override void Gather(MeetingList found)
    {
        foreach (var body in bodies)
        {
            var listens = HasListener(body.Object);
            if (!listens && body.Object.ChildCount == 0)
                continue;
            for (var edge = body.Double?.Contacts; edge != null; edge = edge.Next)
            {
                var (own, other) = Sides(edge);
                if (edge.Contact.IsTouching && (listens || (own.Object != body.Object && HasListener(own.Object))))
                    found.Add(own, other, PointOf(edge.Contact));
            }
        }
    }

    protected override bool IsListener(Component component) =>
        component is IContactEntered or IContactStayed or IContactExited;

    protected override void Tell(StageObject listener, Contact contact, Change change)
    {
        if (change == Change.Met)
            Audience.TellAll<IContactEntered, Contact>(
                listener,
                static (each, it) => each.OnContactEntered(it),
                contact
            );
        else if (change == Change.Stayed)
            Audience.TellAll<IContactStayed, Contact>(listener, static (each, it) => each.OnContactStayed(it), contact);
        else
            Audience.TellAll<IContactExited, Contact>(
                listener,
                static (each, it) => each.OnContactExited(it.Other),
                contact
            );
    }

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
