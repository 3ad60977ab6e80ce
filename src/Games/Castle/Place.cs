namespace Corvanta.Games.Castle;

/// <summary>Takes one piece, and no other until that has left. It shines while it waits for what the child holds.</summary>
/// <param name="isFrame">It is to be seen around what lies there, too.</param>
class Place(Sprite empty, Sprite shining, int order, bool isFrame = false) : DraggableSlot
{
    readonly SpriteRenderer paper = new(empty) { Order = order };

    public Piece? Piece { get; private set; }

    public bool IsFree => Piece == null;

    /// <summary>What lies there is wrong, and another piece may push it out.</summary>
    public bool IsToSwap { get; private set; }

    /// <summary>Whatever lies in it is drawn in this order.</summary>
    public int Depth => order + 1;

    public Vector2 Middle => Object.Position.AsVector2();

    /// <summary>Seen as soon as it is free.</summary>
    public bool Shines
    {
        private get;
        set
        {
            field = value;
            Show();
        }
    }

    public void Fill(Piece? piece)
    {
        (Piece, SlotActive, IsToSwap) = (piece, piece == null, false);
        Show();
    }

    public void LetSwap() => SlotActive = IsToSwap = true;

    protected override void OnCreated() => Object.Add(paper);

    void Show() =>
        paper.Sprite =
            IsFree && Shines ? shining
            : IsFree || isFrame ? empty
            : null;
}
