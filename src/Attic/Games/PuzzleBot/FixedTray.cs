/*
 * Moves pieces from a waiting list into a set number of places, first come, first served. Fill,
 * Release and TakeBack change who waits or who has a place, then call Refill, which gives each
 * empty place to the head of the list.
 */
namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>It shows a few pieces at a time. Where one has left, the next comes up from below.</summary>
sealed class FixedTray : Tray
{
    static readonly Vector3 below = new(Column.X, -7, 0);

    readonly Piece?[] places = new Piece?[Shown];
    readonly List<Piece> waiting = [];

    public override IEnumerable<Piece> InSight => places.OfType<Piece>();

    public override void Fill(IEnumerable<Piece> newPieces)
    {
        waiting.AddRange(newPieces);
        waiting.ForEach(piece => piece.WaitAt(below, seconds: 0));
        Refill(seconds: 0);
    }

    public override void Release(Piece piece)
    {
        waiting.Remove(piece);
        // IndexOf gives -1 for a piece without a place, and then no place is emptied.
        if (Array.IndexOf(places, piece) is >= 0 and var place)
            places[place] = null;
        Refill(0.3f);
    }

    /// <summary>If its place is taken, it waits for another.</summary>
    public override void TakeBack(Piece piece)
    {
        if (!places.Contains(piece))
            waiting.Add(piece);
        Refill(0.35f);
        // Must follow Refill, which decides whether the piece got a place: with one place empty
        // and another piece ahead of it in the list, it still waits below.
        piece.WaitAt(waiting.Contains(piece) ? below : PlaceOf(Array.IndexOf(places, piece)), 0.35f);
    }

    protected override void OnCreated() =>
        Object.Put("Cloth", new SpriteRenderer(BenchPictures.Cloth) { Order = PieceOrder - 5 }, Screen.Spot(0, 0));

    /// <summary>
    /// Place 0 lies at Top, and place 2 lies two Distances under it.
    /// </summary>
    static Vector3 PlaceOf(int place) => new(Column.X, Top - place * Distance, 0);

    void Refill(float seconds)
    {
        for (var place = 0; place < Shown && waiting.Count > 0; place++)
        {
            if (places[place] != null)
                continue;
            places[place] = waiting[0];
            waiting[0].WaitAt(PlaceOf(place), seconds);
            waiting.RemoveAt(0);
        }
    }
}
