using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>A kind of treat: one with a letter or a word, or one of a shape or a size.</summary>
/// <param name="Item">The letter or word on it, or what the curriculum calls a shape or a size.</param>
/// <param name="Treats">What it can look like.</param>
sealed record Wish(Item Item, Sprite[] Treats)
{
    public float Size { get; init; } = 1;

    /// <summary>How a shape or a size is called.</summary>
    public Func<Voice, Sounds>? Said { get; init; }

    public bool IsWritten => Said == null;

    public string Name => Item.Text;

    public bool IsSameAs(Wish other) => Name == other.Name;
}
