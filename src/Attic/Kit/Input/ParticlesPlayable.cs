namespace Corvanta;

/// <summary>Throws particles for as long as it plays.</summary>
public sealed class ParticlesPlayable(Particles particles) : PlayableReference
{
    public Particles ParticleSystem { get; set; } = particles;

    public override void Play() => ParticleSystem.Play();

    public override void Stop() => ParticleSystem.Stop();
}
