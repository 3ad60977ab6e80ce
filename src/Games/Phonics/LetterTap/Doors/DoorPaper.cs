namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>What a door is cut from. Places are in units from its foot.</summary>
/// <param name="Body">The house or rocket, with its opening.</param>
/// <param name="Leaf">Drawn around the middle of the opening.</param>
/// <param name="Plate">On the front of the leaf, beneath the letter.</param>
/// <param name="Opening">Its size.</param>
record DoorPaper(Sprite? Body, Sprite? Leaf, Sprite Plate, Vector2 Middle, Vector2 Opening)
{
    /// <summary>Where the first pot stands, if it is a door to paint on.</summary>
    public Vector2 Pot { get; init; }

    /// <summary>What the child can choose from. The first is taken by itself.</summary>
    public IReadOnlyList<Paint> Paints { get; init; } = [CommonPaper.Red];

    /// <summary>How much of the opening a picture takes up.</summary>
    public float PictureShare { get; init; } = 0.95f;

    /// <summary>How small and close together the pictures of a big one are: a round one has no corners for them.</summary>
    public float PicturesTogether { get; init; } = 1;

    /// <summary>How far a picture and its word come to meet.</summary>
    public float Approach { get; init; } = 0.2f;

    public virtual Doorway Build() => new(this);
}
