namespace Corvanta.Stage;

// Two solid colliders of different bodies touch, and at least one of them is free. Both their objects hear of it, and
// those of their bodies, after the bodies have moved: so never while game time stands still.

/// <summary>What it has bumped into, and where in the world.</summary>
public readonly record struct Contact(Collider Other, Vector2 Point);

public interface IContactEntered
{
    void OnContactEntered(Contact contact);
}

/// <summary>In each further frame of the contact.</summary>
public interface IContactStayed
{
    void OnContactStayed(Contact contact);
}

/// <summary>Also when one of the two was switched off or destroyed.</summary>
public interface IContactExited
{
    void OnContactExited(Collider other);
}
