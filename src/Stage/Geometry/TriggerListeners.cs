namespace Corvanta.Stage;

// Two colliders overlap, and at least one is a trigger. Both their objects hear of it, and those of their bodies, after
// a fixed step: so never while game time stands still.

/// <summary>Also when one of the two is switched on inside the other.</summary>
public interface ITriggerEntered
{
    void OnTriggerEntered(Collider other);
}

/// <summary>At each further fixed step of the overlap.</summary>
public interface ITriggerStayed
{
    void OnTriggerStayed(Collider other);
}

/// <summary>Also when one of the two was switched off or destroyed.</summary>
public interface ITriggerExited
{
    void OnTriggerExited(Collider other);
}
