using Corvanta.Look.Worlds.Travel;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>What the child has earned rains down, and goes on raining while the next scene comes.</summary>
sealed class EndingZoreParticles : Component
{
    const float Seconds = 5;
    const int OverEverything = 30000;

    static readonly ParticleKind shower = new([ZoreParts.Zore], [Rgba.White])
    {
        Rate = 14,
        Duration = Seconds - 1,
        Area = new Vector2(15, 1),
        Lifetime = (2.4f, 3.2f),
        Size = (0.3f, 0.6f),
        Speed = (0.2f, 1),
        Gravity = 4,
        Spin = 120,
        Sway = 0.2f,
    };

    protected override void OnCreated()
    {
        Object.Hold(ZoreParts.Sheet);
        Object.Survive();
        Object.DestroyAfter(Seconds);
        Fall();
        Object.Add(new Particles(shower) { SortingLayer = SortingLayer.Foreground, Order = OverEverything }).Play();
    }

    protected override void Update() => Fall();

    // From the top of whatever is being shown.
    void Fall() =>
        Object.Position = new Vector3(Camera.Main.ToWorld(new Vector2(Screen.Width / 2f, Screen.Height + 40)), 0);
}
