using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>A band of cloth with the pieces on it, one below the other. It can be pulled up and down, and closes its gaps.</summary>
sealed class ScrollingTray : Tray, IPressed, IDragged, IReleased
{
    const float MostSpeed = 10;

    // The cloth's pattern repeats after so many units.
    const float Pattern = 0.5f;

    readonly List<Piece> pieces = [];
    SpriteRenderer band = null!;
    float scroll;
    float speed;

    public override IEnumerable<Piece> InSight => pieces.Where(piece => MathF.Abs(piece.Object.Position.Y) < 4.6f);

    float Length => Math.Max(0, pieces.Count - Shown) * Distance;

    public override void Fill(IEnumerable<Piece> newPieces)
    {
        pieces.AddRange(newPieces);
        Arrange(seconds: 0);
    }

    public override void Release(Piece piece)
    {
        if (pieces.Remove(piece))
            Arrange(0.25f);
    }

    /// <summary>To where the child is looking.</summary>
    public override void TakeBack(Piece piece)
    {
        if (!pieces.Contains(piece))
            pieces.Insert(Math.Min(pieces.Count, (int)MathF.Round(scroll / Distance) + 1), piece);
        Arrange(0.35f);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        speed = 0;
        if (Length == 0)
            pointer.Sparkle();
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        if (!InputController.InputAvailable || Length == 0)
            return;
        if (!Sounds.TrayConveyorBeltMovement.IsPlaying())
            Sounds.TrayConveyorBeltMovement.Play();
        var pull = pointer.Delta.Y / Screen.PixelsPerUnit;
        speed = Math.Clamp(pull / Math.Max(Clock.Delta, 0.001f), -MostSpeed, MostSpeed);
        ScrollBy(scroll < 0 || scroll > Length ? pull / 2 : pull);
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        Sounds.TrayConveyorBeltMovement.Stop();
        var goal = Math.Clamp(scroll + speed * 0.2f, 0, Length);
        Tween.Of(this, () => scroll, now => ScrollBy(now - scroll), goal, 0.5f).Eased(Ease.OutCubic).Named(this);
    }

    protected override void OnCreated()
    {
        band = Object.Put(
            "Cloth",
            new SpriteRenderer(BenchPictures.Cloth) { Order = PieceOrder - 5 },
            Screen.Spot(0, 0)
        );
        Object.Add(new BoxCollider(2.75f, 10) { Offset = Column });
    }

    void ScrollBy(float way)
    {
        scroll += way;
        band.Object.LocalPosition = new Vector3(Screen.Spot(0, 0) + scroll % Pattern * Vector2.UnitY, 0);
        Arrange(seconds: 0);
    }

    void Arrange(float seconds)
    {
        scroll = Math.Clamp(scroll, -1, Length + 1);
        foreach (var (i, piece) in pieces.Index())
            piece.WaitAt(new Vector3(Column.X, Top - i * Distance + scroll, 0), seconds);
    }
}
