namespace Corvanta.MapRoom;

// Values that several components share without knowing each other.

public sealed class BoolReference
{
    public bool value { get; private set; } = true;

    public void SetTrue() => value = true;

    public void SetFalse() => value = false;
}

public sealed class BoolReadonly(BoolReference _reference)
{
    public bool value => _reference.value;
}

public sealed class Vector3Reference
{
    public Vector3 value { get; set; }
}

public sealed class Vector3Readonly(Vector3Reference _reference)
{
    public Vector3 value => _reference.value;
}

public sealed class GlobeLocationReference
{
    public GlobeLocation? value { get; set; }
}

/// <summary>Whoever begins to move something puts the routine here, so that the next can stop it.</summary>
public sealed class CoroutineReference
{
    public Routine? value { get; set; }

    public void Stop()
    {
        value?.Stop();
        value = null;
    }
}
