namespace Corvanta.Zadarid.StoryBooks;

/// <summary>
/// Turns the leaves of a book: by itself, or with the finger that pulls at one. What lies open are the cards, from the
/// shut cover on; each has a picture.
/// </summary>
public sealed class PageTurner(IReadOnlyList<Sprite> cards, Rgba cloth) : Component, IPressed, IDragged, IReleased
{
    const float TurningSeconds = 0.8f;

    // So far a leaf must have been pulled to go on by itself.
    const float Enough = 1.25f;

    // A finger in the middle of a page has less of a way to go.
    const float ShortestWay = 0.35f;
    const float HighestArc = 0.9f;

    // A tap may slip by so much and lifts no leaf.
    const float Fingertip = 0.5f;

    readonly OpenBook book = new();
    readonly SpriteRenderer leftBoard = new(ReaderScenery.LeftBoard) { Colour = cloth };
    readonly SpriteRenderer rightBoard = new(ReaderScenery.RightBoard) { Colour = cloth };
    Pointer? holder;
    Vector2 grab;
    Tween? turning;
    int way;
    int leaves;

    /// <summary>A leaf begins to turn, which way it is.</summary>
    public event Action<int>? Turning;

    /// <summary>A leaf has come to lie: another card is open, or the same one again.</summary>
    public event Action? Turned;

    /// <summary>A place on the open pages was tapped.</summary>
    public event Action<Vector2>? Tapped;

    /// <summary>Where words stand. A finger that goes to the right from there follows them.</summary>
    public Predicate<Vector2> IsText { get; set; } = _ => false;

    public int Card { get; private set; }

    /// <summary>A leaf is on its way, or in the child's hand.</summary>
    public bool IsTurning => way != 0;

    /// <summary>Whether there is another card that way, and its picture is ready.</summary>
    public bool CanTurn(int by) => Card + by >= 0 && Card + by < cards.Count && cards[Card + by].IsLoaded;

    /// <summary>What is drawn there wobbles.</summary>
    public void Tickle(Vector2 place) => book.Jelly.Touch(place);

    /// <summary>
    /// By itself, with a little swing; several leaves turn as one. Nothing happens while another leaf is turning.
    /// </summary>
    public void Turn(int by)
    {
        if (IsTurning || !CanTurn(by))
            return;
        Lift(by, OpenBook.Page.Y * -0.3f);
        Lay(isOver: true);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        grab = PlaceOf(pointer);
        pointer.Sparkle();
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        var finger = PlaceOf(pointer);
        if (
            holder == null
            && !IsTurning
            && Math.Abs(finger.X - grab.X) > Math.Max(Fingertip, Math.Abs(finger.Y - grab.Y))
        )
        {
            var by = finger.X < grab.X ? 1 : -1;
            if (!CanTurn(by) || by * grab.X < 0 || by < 0 && IsText(grab))
                return;
            holder = pointer;
            // From here on it follows, and does not jump.
            grab.X -= by * Fingertip;
            Lift(by, grab.Y);
        }
        if (pointer == holder)
            Hold(finger);
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        if (pointer == holder)
        {
            holder = null;
            Lay(Math.Abs(book.Tip.X - Edge) + Fingertip > Enough);
        }
        // Small fingers slip: what lifted no leaf was a tap where it came down, unless it has gone on to other words.
        else if (!IsTurning && !(IsText(grab) && Vector2.Distance(PlaceOf(pointer), grab) > Enough))
            Guard.Raise(Tapped, grab, this);
    }

    protected override void OnCreated()
    {
        Object.Put("Left board", leftBoard);
        Object.Put("Right board", rightBoard);
        Object.Put("Pages", book);
        Object.Add(new BoxCollider { Size = PictureBooks.BookPage.Size });
        Open(0);
    }

    protected override void OnDestroyed() => turning?.Kill();

    // Where the edge of the leaf began.
    float Edge => way * OpenBook.Page.X;

    Vector2 PlaceOf(Pointer pointer) => Object.ToLocal(new Vector3(pointer.InWorld, 0)).AsVector2();

    void Lift(int by, float grip)
    {
        var (front, back) = (Math.Min(Card, Card + by), Math.Max(Card, Card + by));
        (way, leaves, book.Grip) = (Math.Sign(by), by, grip);
        book.Leaf = (cards[front], cards[back]);
        (book.Left, book.Right) = (front == 0 ? null : cards[front], cards[back]);
        Move(new Vector2(Edge, grip));
        Guard.Raise(Turning, by, this);
    }

    void Hold(Vector2 finger)
    {
        var room = Math.Max(Math.Abs(grab.X), ShortestWay * OpenBook.Page.X) / OpenBook.Page.X;
        Move(new Vector2(Edge + (finger.X - grab.X) / room, finger.Y));
    }

    void Move(Vector2 tip)
    {
        book.Tip = tip with { X = Math.Clamp(tip.X, -OpenBook.Page.X, OpenBook.Page.X) };
        if (Math.Min(Card, Card + way) == 0)
            Shift((OpenBook.Page.X - book.Tip.X) / (2 * OpenBook.Page.X));
    }

    // The leaf goes on over, or falls back.
    void Lay(bool isOver)
    {
        var (start, end) = (book.Tip, new Vector2(isOver ? -Edge : Edge, book.Grip));
        var share = Math.Abs(end.X - start.X) / (2 * OpenBook.Page.X);
        turning = Tween
            .Over(this, TurningSeconds * MathF.Sqrt(share), Swing)
            .Eased(Ease.InOutSine)
            .Then(() => Settle(isOver));

        void Swing(float now) =>
            Move(Vector2.Lerp(start, end, now) + new Vector2(0, HighestArc * share * MathF.Sin(MathF.PI * now)));
    }

    void Settle(bool isOver)
    {
        var by = isOver ? leaves : 0;
        way = 0;
        Open(Card + by);
        Guard.Raise(Turned, this);
    }

    void Open(int card)
    {
        Card = card;
        (book.Leaf, book.Right) = (null, cards[card]);
        book.Left = card == 0 ? null : cards[card];
        Shift(card == 0 ? 0 : 1);
    }

    /// <summary>Shut, the book lies with its cover in the middle; open, with its spine.</summary>
    void Shift(float opened)
    {
        Object.LocalPosition = Object.LocalPosition with { X = (opened - 1) * OpenBook.Page.X / 2 };
        leftBoard.Object.LocalScale = new Vector3(Math.Max(0, 2 * opened - 1), 1, 1);
    }
}
