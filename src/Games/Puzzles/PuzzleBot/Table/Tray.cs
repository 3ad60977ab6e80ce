using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>A band of cloth with the pieces on it, one below the other. It can be pulled up and down, and closes its gaps.</summary>
sealed class Tray(Sprite cloth) : Component, IPressed, IDragged, IReleased
{
    /// <summary>The longer side of a piece that lies there.</summary>
    public const float PieceSize = 2.1f;

    public const int PieceOrder = 40;

    /// <summary>Its pattern repeats after so many units.</summary>
    public const float Pattern = 0.5f;

    const float MostSpeed = 10;
    const int Shown = 4;
    const float Distance = 2.35f;
    const float Top = 3.4f;

    static readonly Vector2 column = Screen.Spot(1535, 600);

    readonly List<Piece> pieces = [];
    SpriteRenderer band = null!;
    float scroll;
    float speed;

    public IEnumerable<Piece> InSight => pieces.Where(piece => MathF.Abs(piece.Object.Position.Y) < 4.6f);

    float Length => Math.Max(0, pieces.Count - Shown) * Distance;

    public void Fill(IEnumerable<Piece> newPieces)
    {
        pieces.AddRange(newPieces);
        Arrange(seconds: 0);
    }

    public void Release(Piece piece)
    {
        if (pieces.Remove(piece))
            Arrange(0.25f);
    }

    /// <summary>To where the child is looking.</summary>
    public void TakeBack(Piece piece)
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
        band = Object.Put("Cloth", new SpriteRenderer(cloth) { Order = PieceOrder - 5 }, Screen.Spot(0, 0));
        Object.Add(new BoxCollider(2.75f, 10) { Offset = column });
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
            piece.WaitAt(new Vector3(column.X, Top - i * Distance + scroll, 0), seconds);
    }
}
