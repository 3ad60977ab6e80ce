namespace Corvanta.LoadingScreens;

/// <summary>What flies from the drill: each layer of the earth has its own.</summary>
sealed class DrillParticles(IReadOnlyList<ParticleKind> kinds) : Component
{
    readonly List<StageObject> DrillParticlesObj = [];

    public void Show(int index)
    {
        foreach (var (i, crumbs) in DrillParticlesObj.Index())
            crumbs.IsOn = i == index;
    }

    protected override void OnCreated()
    {
        foreach (var kind in kinds)
            DrillParticlesObj.Add(Object.Put("Crumbs", new Particles(kind) { PlaysByItself = true }).Object);
        Show(0);
    }
}
