using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>A kind of treat: one with a letter or a word, or one of a shape or a size.</summary>
/// <param name="Name">What the curriculum calls it.</param>
/// <param name="Treats">What it can look like.</param>
sealed record Wish(string Name, Sprite[] Treats)
{
    /// <summary>The letter or word on it.</summary>
    public StandardCurriculumData? Item { get; init; }

    public float Size { get; init; } = 1;

    /// <summary>How a shape or a size is called.</summary>
    public Func<Voice, Sounds>? Said { get; init; }

    public bool IsSameAs(Wish other) => Name == other.Name;
}
