namespace Corvanta.Stage;

/// <summary>The small answer to a finger that comes down where nobody listens: a few sparks, in front of everything.</summary>
sealed class Sparks
{
    Particles? sparks;

    /// <summary>The last main press that has got no other answer.</summary>
    public int LastPress { get; private set; } = -1;

    public void FlyAt(Pointer pointer)
    {
        if (pointer.Touch == Input.Main)
            LastPress = Input.Presses;
        (sparks.OrNone() ?? (sparks = Hang())).PlayAt(pointer.Position);
    }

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
