namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>Where pieces wait until somebody wants them.</summary>
abstract class Tray : Component
{
    public const int PieceOrder = 40;

    protected const int Shown = 4;
    protected const float Distance = 2.35f;
    protected const float Top = 3.4f;

    // The longer side of a piece that lies there.
    const float PieceSize = 2.1f;

    protected static readonly Vector2 Column = Screen.Spot(1535, 600);

    public abstract IEnumerable<Piece> InSight { get; }

    public virtual float ScaleOf(Sprite paper) =>
        Math.Min(0.9f, PieceSize / Math.Max(paper.Bounds.Width, paper.Bounds.Height));

    public abstract void Fill(IEnumerable<Piece> newPieces);

    /// <summary>It has found a place on the board.</summary>
    public abstract void Release(Piece piece);

    public abstract void TakeBack(Piece piece);
}
