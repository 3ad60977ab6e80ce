using Corvanta.Look;

namespace Corvanta.MissionArea;

/// <summary>A flower, shell or tree that hides nobody. It bows to a touch.</summary>
public sealed class Trinket : Component, IPressed
{
    const float Push = 220;

    void IPressed.OnPressed(Pointer pointer)
    {
        var spring = Object.Get<Springy>() ?? Object.Add(new Springy());
        spring.Nudge(pointer.InWorld.X < Object.Position.X ? Push : -Push);
        Particles.Burst(Drift.Touch, pointer.InWorld);
    }
}
