namespace Corvanta.WorldScreens.Impl;

// What a place is told with, besides the surprises of its things.
public abstract partial class WorldScreenController
{
    const float SecondsBetweenFriends = 0.22f;

    /// <summary>Snow, rain or petals, as long as the child is there.</summary>
    protected void Falling(ParticleKind kind) =>
        Put("Weather", new Particles(kind) { PlaysByItself = true }, Screen.Spot(960, -60));

    /// <summary>Others are surprised too, one after the other.</summary>
    protected void Wake(params string[] things)
    {
        foreach (var (index, thing) in things.Index())
            Tween.Rest(this[thing], (index + 1) * SecondsBetweenFriends).Then(this[thing].Surprise);
    }

    protected static void Burst(ParticleKind kind, Vector2 at) => Particles.Burst(kind, at);
}
