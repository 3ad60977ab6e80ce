namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>A record that is kept for each child, under the name of its class.</summary>
public abstract class VadavizezasProgressionBase
{
    /// <summary>Whether it is part of the progress that a family's devices hand to each other.</summary>
    public virtual bool ShouldSyncToServer() => false;
}
