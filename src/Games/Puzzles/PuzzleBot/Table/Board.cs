using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>The frame with a place for each piece. It reaches out for what small hands let go nearby.</summary>
sealed class Board : Component
{
    const float Units = Blank.Board / Screen.PixelsPerUnit;

    // Of the distance between two places.
    const float Reach = 0.48f;

    // What is let go over most of its own place belongs there.
    const float ReachHome = 0.7f;

    // So much of a place is its heart, and belongs to no neighbour.
    const float Heart = 0.5f;

    readonly List<Slot> slots = [];
    StageObject ground = null!;

    public static readonly Vector2 Centre = Screen.Spot(880, 620);

    /// <summary>A piece has found a place, its own or another.</summary>
    public event Action<Piece>? Settled;

    /// <summary>A finger has come down on it, and on no piece.</summary>
    public event Action? Touched;

    public PuzzleSettings Settings { get; set; } = new([]);

    /// <summary>A piece jumps home as soon as it is carried near, and takes no other place.</summary>
    public bool Snaps => Settings.Behaviour == PieceBehaviours.SNAPPING;

    public IEnumerable<Piece> Wrong => slots.Select(slot => slot.Piece).OfType<Piece>().Where(piece => !IsRight(piece));

    public int Right => slots.Count(slot => slot.Piece is { } piece && IsRight(piece));

    public int Places => slots.Count;

    public bool IsFull => slots.TrueForAll(slot => slot.Piece != null);

    public bool IsDone => Right == slots.Count;

    /// <summary>Where the middle of a piece belongs.</summary>
    public static Vector2 Middle(Blank blank)
    {
        var bounds = blank.Outline.TightBounds;
        return Centre
            + new Vector2(bounds.MidX - Blank.Board / 2, Blank.Board / 2 - bounds.MidY) / Screen.PixelsPerUnit;
    }

    public StageObject PutMark(Piece piece)
    {
        slots.Add(new Slot(piece.Blank, piece.Place));
        var bounds = piece.Blank.Outline.TightBounds;
        return ground
            .Put("Place", new Mark(), piece.Place - ground.Position.AsVector2())
            .With(new BoxCollider { Size = Heart * new Vector2(bounds.Width, bounds.Height) / Screen.PixelsPerUnit })
            .Object;
    }

    /// <summary>False if no place is near. Another piece that only fits there has to leave.</summary>
    public bool Take(Piece piece, bool isLetGo = false)
    {
        var at = piece.Object.Position.AsVector2();
        var near = slots
            .Where(slot => slot.Piece == null || !IsRight(slot.Piece))
            .OrderBy(slot => Vector2.Distance(slot.Place, at) - (slot.Blank == piece.Blank ? 0.3f : 0))
            .FirstOrDefault();
        if (near == null || Snaps && near.Blank != piece.Blank)
            return false;
        var reach = isLetGo && near.Blank == piece.Blank ? ReachHome : Reach;
        if (Vector2.Distance(near.Place, at) > reach * ToNextPlace(piece))
            return false;
        near.Piece?.GoBack();
        near.Piece = piece;
        piece.Settle(near.Place, isOwn: near.Blank == piece.Blank, fits: Fits(piece, near));
        return true;
    }

    /// <summary>It is there from the beginning.</summary>
    public void Lay(Piece piece)
    {
        slots.Find(slot => slot.Blank == piece.Blank)!.Piece = piece;
        piece.StayHome();
    }

    public void Free(Piece piece) => slots.Find(slot => slot.Piece == piece)?.Piece = null;

    public void Tell(Piece piece) => Settled?.Invoke(piece);

    protected override void OnCreated()
    {
        ground = Object
            .Put("Ground", new Tappable { Tapped = { () => Sounds.Tap.Play(), () => Touched?.Invoke() } }, Centre)
            .With(new BoxCollider(Units, Units))
            .Object;
    }

    // On an empty board nothing tells which shape goes where.
    bool Fits(Piece piece, Slot slot) =>
        Settings.Background == BGTypes.BOARD_BG_ONLY
            ? Settings.Behaviour == PieceBehaviours.ALLOW_WRONG_PIECE_LOCK
            : slot.Blank.Shape == piece.Blank.Shape;

    float ToNextPlace(Piece piece) =>
        slots
            .Where(slot => slot.Blank != piece.Blank)
            .Select(slot => Vector2.Distance(slot.Place, piece.Place))
            .DefaultIfEmpty(Units)
            .Min();

    static bool IsRight(Piece piece) => piece.CurrentState == Piece.State.Right;

    sealed class Slot(Blank blank, Vector2 place)
    {
        public Blank Blank => blank;

        public Vector2 Place => place;

        public Piece? Piece { get; set; }
    }

    /// <summary>What a piece is carried to, or sent to by a tap.</summary>
    sealed class Mark : Component;
}
