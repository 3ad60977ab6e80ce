using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>A piece of the picture. On the tray it is smaller; in the child's hand it has its true size.</summary>
/// <param name="number">Of its blank.</param>
sealed class Piece(int number, Blank blank, Sprite paper, Board board, Tray tray) : InteractableObject
{
    const int Lying = 20;
    const int Carried = 200;

    readonly SpriteRenderer picture = new(paper);
    Routine? wobbling;

    public enum State
    {
        InTray,
        Right,

        /// <summary>It fits, but shows another part of the picture.</summary>
        Fitting,

        /// <summary>It does not fit, and is about to go back.</summary>
        Wrong,
    }

    public int Number => number;

    public Blank Blank => blank;

    public State CurrentState { get; private set; }

    /// <summary>Its own place on the board.</summary>
    public Vector2 Place { get; } = Board.Middle(blank);

    public float TrayScale { get; } = tray.ScaleOf(paper);

    protected override CueRole OwnRole => CurrentState == State.Right ? CueRole.Toy : CueRole.Wanted;

    /// <summary>Where it waits from now on.</summary>
    public void WaitAt(Vector3 place, float seconds)
    {
        (OriginalPosition, OriginalSize, InteractionScale) = (place, new(TrayScale, TrayScale, 1), 1 / TrayScale);
        if (seconds == 0)
            Object.Position = place;
        else if (!Dragged)
            Object.MoveTo(place, seconds).Named(this);
    }

    /// <summary>To its place on the tray, from so far below.</summary>
    public Tween RideIn(float way)
    {
        Object.Position -= way * Vector3.UnitY;
        return Object.MoveTo(OriginalPosition, 1.6f).Eased(Ease.OutCubic);
    }

    /// <summary>Calls the child.</summary>
    public Tween Pulse() => Object.PunchScale(0.16f, 0.5f, vibrato: 3);

    /// <summary>It was laid at an earlier visit.</summary>
    public void StayHome()
    {
        Lie(State.Right);
        (Object.Position, Object.LocalScale) = (new Vector3(Place, 0), Vector3.One);
    }

    /// <summary>Into a place on the board.</summary>
    public void Settle(Vector2 at, bool isOwn, bool fits)
    {
        wobbling?.Stop();
        Lie(
            isOwn ? State.Right
            : fits ? State.Fitting
            : State.Wrong
        );
        tray.Release(this);
        Object.ScaleTo(1, 0.1f).Named(this);
        Object.MoveTo(at, 0.12f).Named(this).Then(Answer);
        board.Tell(this);
    }

    /// <summary>By itself, because another has made room.</summary>
    public void GoHome() => Object.MoveTo(Place, 0.25f).Named(this).Then(() => board.Take(this));

    /// <summary>The board is full, and this one is not at home.</summary>
    public Beat PointOut()
    {
        Sounds.RedWrongPiece.Play();
        return Object.ShakeTurn(10, 0.7f, vibrato: 8);
    }

    public void GoBack()
    {
        wobbling?.Stop();
        board.Free(this);
        Unmark();
        CurrentState = State.InTray;
        Object.TurnTo(0, 0.2f);
        tray.TakeBack(this);
        Object.ScaleTo(TrayScale, 0.4f).Named(this);
        picture.Order = Tray.PieceOrder;
    }

    /// <summary>All together they shine, at the end.</summary>
    public Tween Shine() => Object.ScaleTo(1.06f, 0.18f).ThereAndBack();

    protected override void OnCreated()
    {
        base.OnCreated();
        (ScaleSpeed, MoveSpeed, AutoReturn) = (0.1f, 0.35f, false);
        DropTarget = board.PutMark(this);
        Object.LocalScale = new Vector3(TrayScale, TrayScale, 1);
        picture.Order = Tray.PieceOrder;
        Object.Add(picture);
        Object.Add(new BoxCollider { Size = Vector2.Max(paper.Bounds.Size, new Vector2(1.5f)) });
    }

    protected override void OnStartPointerDown()
    {
        Sounds.Tap.Play();
        wobbling?.Stop();
        if (CurrentState == State.Right)
            Object.PunchScale(0.05f, 0.3f);
        else
            picture.Order = Carried;
    }

    protected override void OnDragStarted()
    {
        if (CurrentState == State.InTray)
            return;
        board.Free(this);
        Unmark();
        Object.TurnTo(0, 0.1f);
        CurrentState = State.InTray;
    }

    protected override Vector3 OnPostDrag(Vector3 position)
    {
        Object.Position = position;
        if (board.Snaps && board.Take(this))
            ResetCurrentObject();
        return Object.Position;
    }

    protected override void OnDragComplete()
    {
        if (board.Take(this, isLetGo: true))
            return;
        Sounds.PieceFlyBackToTray.Play();
        // Nobody holds it any more, or it would not fly.
        Dragged = false;
        GoBack();
    }

    protected override void OnDragPointerUpComplete()
    {
        if (CurrentState == State.InTray)
            GoBack();
    }

    protected override void OnHoldInterrupted()
    {
        if (CurrentState == State.InTray)
            GoBack();
    }

    void Lie(State state)
    {
        var isHome = state == State.Right;
        (CurrentState, Draggable, picture.Order) = (state, !isHome, isHome ? Lying : Lying + 1);
        (OriginalSize, InteractionScale) = (Vector3.One, 1);
    }

    void Answer()
    {
        Sounds.Placed.Play();
        if (CurrentState == State.Right)
        {
            Sounds.CorrectPiece.Play();
            Particles.Burst(ParticleKind.Stars, Place);
            Object.PunchScale(0.08f, 0.4f, vibrato: 3);
        }
        else if (CurrentState == State.Fitting)
        {
            Sounds.WrongPieceTurningRed.Play();
            picture.Effect = Effect.InnerOutline;
            picture.Set("_OutlineColor", (Rgba)Colour.Coral).Set("_OutlineSize", 9);
        }
        else
            wobbling = StartRoutine(WobbleOut());
    }

    void Unmark() => picture.Effect = null;

    Story WobbleOut()
    {
        Sounds.Wrong.Play();
        yield return Object.TurnTo(Chance.Range(0, 2) == 0 ? 14 : -14, 0.35f);
        yield return Object.ShakeTurn(8, 0.6f, vibrato: 8);
        yield return Wait.Seconds(0.3f);
        Sounds.Flyback.Play();
        GoBack();
    }
}
