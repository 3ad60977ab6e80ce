namespace Corvanta.Games.Travels.WordRace;

/// <summary>One of those that the child can take for its race.</summary>
sealed class Candidate(Garage garage, Figure look) : InteractableObject
{
    readonly SortingGroup group = new();
    StageObject body = null!;

    public void Stand(Vector2 place, float size, float angle, bool isInMiddle)
    {
        Role = isInMiddle && garage.Chosen == null ? CueRole.Wanted : CueRole.Toy;
        group.Order = (int)(100 * size);
        Object.LocalPosition = new Vector3(place, 0);
        Object.LocalAngle = angle;
        Object.LocalScale = new Vector3(size, size, 1);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(group);
        // A bat's wings belong to it, and a teapot's handle.
        Object.Add(new BoxCollider { Size = new(5.4f, 4), Offset = new(0, 1.9f) });
        body = new StageObject("Body", Object);
        look.Dress(body);
    }

    protected override void OnStartPointerDown()
    {
        body.JumpTo(Vector2.Zero, 0.6f, 0.45f, local: true);
        body.PunchScale(new Vector2(0.12f, -0.12f), 0.5f, vibrato: 4);
    }

    // A finger that has gone on meant the whole ring.
    protected override void OnPointerUpComplete()
    {
        if (!garage.IsSwiped)
            garage.Take(this);
    }
}
