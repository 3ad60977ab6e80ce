namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>
/// The pieces lie in the frame itself, none where it belongs. One that comes home changes places with whatever lay there.
/// </summary>
sealed class FrameTray : Tray
{
    readonly List<Piece> pieces = [];

    public override IEnumerable<Piece> InSight => pieces;

    public override float ScaleOf(Sprite paper) => 1;

    public override void Fill(IEnumerable<Piece> newPieces)
    {
        pieces.AddRange(newPieces);
        // Each lies where its neighbour in this order of chance belongs.
        foreach (var (i, piece) in pieces.Index())
            piece.WaitAt(new Vector3(pieces[(i + 1) % pieces.Count].Place, 0), seconds: 0);
    }

    public override void Release(Piece piece)
    {
        if (!pieces.Remove(piece) || piece.CurrentState != Piece.State.Right)
            return;
        if (pieces.Find(other => Near(other.OriginalPosition, piece.Place)) is not { } guest)
            return;
        guest.WaitAt(piece.OriginalPosition, 0.25f);
        if (Near(guest.OriginalPosition, guest.Place))
            guest.GoHome();
    }

    public override void TakeBack(Piece piece)
    {
        if (!pieces.Contains(piece))
            pieces.Add(piece);
        piece.WaitAt(piece.OriginalPosition, 0.35f);
    }

    static bool Near(Vector3 spot, Vector2 place) => Vector2.Distance(spot.AsVector2(), place) < 0.1f;
}
