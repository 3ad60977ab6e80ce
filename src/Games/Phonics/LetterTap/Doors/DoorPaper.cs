namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>What a door is cut from. Places are in units from its foot.</summary>
/// <param name="Body">The house or rocket, with its opening.</param>
/// <param name="Leaf">Drawn around the middle of the opening.</param>
/// <param name="Plate">On the front of the leaf, beneath the letter.</param>
/// <param name="Opening">Its size.</param>
sealed record DoorPaper(Sprite? Body, Sprite? Leaf, Sprite Plate, Vector2 Middle, Vector2 Opening)
{
    /// <summary>With one, it lands and takes off. Without, it folds up from the floor.</summary>
    public Sprite? Flame { get; init; }

    /// <summary>Where the pot stands, if it is a door to paint on.</summary>
    public Vector2 Pot { get; init; }
}
