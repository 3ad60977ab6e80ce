namespace Corvanta.ArtApp;

/// <summary>One of the many marks that make a stroke. Everything about it is settled, so that it can be painted again.</summary>
/// <param name="Heading">Where the finger was going, one pixel long.</param>
/// <param name="Number">In its stroke, from 0.</param>
/// <param name="Pace">Pixels that the finger covered since the last frame.</param>
public readonly record struct Dab(Vector2 Place, Vector2 Heading, int Number, int Seed, float Pace)
{
    /// <summary>From 0 to 1, and different for each question.</summary>
    public float Dice(int question)
    {
        var mixed = (uint)(Seed * 374761393 + Number * 668265263 + question * 1274126177);
        mixed = (mixed ^ (mixed >> 13)) * 1103515245;
        return ((mixed ^ (mixed >> 16)) & 0xFFFF) / 65536f;
    }

    /// <summary>From -1 to 1.</summary>
    public float Lean(int question) => 2 * Dice(question) - 1;

    /// <summary>To the left of where the finger was going.</summary>
    public Vector2 Side => new(Heading.Y, -Heading.X);
}
