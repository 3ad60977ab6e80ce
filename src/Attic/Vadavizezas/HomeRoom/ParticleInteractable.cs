/*
 * Answers each press with a sound and a burst of paper at the finger. The press is turned into a
 * world position first, then an idle effect is taken from the list, which grows when none is idle
 * and is never shortened here.
 */
namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Throws paper wherever it is tapped. When all its effects are busy, it makes one more.</summary>
public sealed class ParticleInteractable : LegacyInteractableObject
{
    Vector2 pointerPosition;

    public ParticleInteractable() => Draggable = false;

    public required SoundSource loadingScreenAudio { get; init; }

    /// <summary>At least one.</summary>
    public required List<Particles> particles { get; init; }

    public override void OnPointerDown(Pointer pointer)
    {
        // Stored before the base class handles the press, so that OnStartPointerDown finds the new
        // position.
        pointerPosition = Camera.Main.ToWorld(pointer.Position);
        base.OnPointerDown(pointer);
    }

    public Particles GetPooledParticle()
    {
        if (particles.Find(effect => !effect.IsPlaying) is { } free)
            return free;
        // The first effect is the pattern for kind and drawing order, hence the list must not be
        // empty.
        particles.Add(Object.Put("Particles", new Particles(particles[0].Kind) { Order = particles[0].Order }));
        return particles[^1];
    }

    protected override void OnStartPointerDown()
    {
        loadingScreenAudio.Play();
        GetPooledParticle().PlayAt(pointerPosition);
    }
}
