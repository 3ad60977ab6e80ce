namespace Corvanta.Stage;

/// <summary>The small answer to a finger that comes down where nobody listens: a few sparks, in front of everything.</summary>
sealed class Sparks
{
    Particles? sparks;

    public void FlyAt(Vector2 pixel) => (sparks.OrNone() ?? (sparks = Hang())).PlayAt(pixel);

    // Under the pretend child's fingertip, and as large as in the world.
    static Particles Hang()
    {
        var glass = new StageObject("Sparks") { LocalScale = new Vector3(Screen.PixelsPerUnit) };
        glass.Survive();
        glass.Add(new Glass { SortingLayer = new SortingLayer("Sparks", int.MaxValue - 1) });
        return glass.Add(new Particles(ParticleKind.Sparks) { IsUnscaled = true, IsLit = false });
    }

    sealed class Glass : SortingGroup
    {
        public override bool IsOnScreen => true;
    }
}
