namespace Corvanta.PetRoom;

// What it looks at: the finger, food, whoever makes a noise, and now and then somebody else, or the child.
public sealed partial class Bunny
{
    const float FarAway = 4;

    Func<Vector2>? focus;
    Func<Vector2?> passing = () => null;
    double nextGlance;

    internal void LookAt(Func<Vector2> place) => focus = place;

    void Gaze()
    {
        var place = room.Finger ?? focus?.Invoke() ?? room.News(this) ?? Glance();
        Actor.Gaze = place is { } there ? (there - Head) / (FarAway * Meadow.Size) : default;
    }

    Vector2? Glance()
    {
        if (Clock.Time < nextGlance)
            return passing();
        nextGlance = Clock.Time + Chance.Range(0.8f, 3.2f);
        var other = Chance.Pick(room.Bunnies);
        passing = other == this || other.IsBelow ? static () => null : () => other.Head;
        return passing();
    }
}
