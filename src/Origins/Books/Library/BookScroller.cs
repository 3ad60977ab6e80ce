using Corvanta.Look.Widgets;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>Slides the shelves along, a screen at a time, by arrows or by a swipe. It remembers where they stand.</summary>
public sealed class BookScroller(int pages, SoundSource effects) : Component, IDragBegun, IDragged, IDragEnded
{
    const float SwipePixels = 120;
    const float SlidingSeconds = 0.6f;

    static readonly SoundTable sounds = SoundTable.Named("StoryBook.Library");

    Button left = null!;
    Button right = null!;
    bool hasMoved;

    public int Page { get; private set; } = Math.Clamp(LastPage, 0, Math.Max(0, pages - 1));

    /// <summary>A book stands there that the child does not know yet, and none in sight is new.</summary>
    public int? MeantPage { get; set; }

    /// <summary>Where the shelves were left.</summary>
    public static ref int LastPage => ref Theatre.Keep<Shelves>().Page;

    public static void Forget() => LastPage = 0;

    /// <summary>The child may move the shelves.</summary>
    public bool IsOpen
    {
        get;
        set
        {
            field = value;
            ShowArrows();
        }
    }

    public void PutArrows(Canvas canvas)
    {
        left = canvas.PutRoundButton(Sign.Back, Canvas.Spot(96, 720), Colour.Teal, CueRole.Toy);
        right = canvas.PutRoundButton(Sign.Next, Canvas.Spot(1824, 720), Colour.Coral, CueRole.Toy);
        left.Clicked.Add(() => Move(-1));
        right.Clicked.Add(() => Move(1));
        Object.LocalPosition = Place;
        ShowArrows();
    }

    void IDragBegun.OnDragBegun(Pointer pointer) => hasMoved = !IsOpen;

    void IDragged.OnDragged(Pointer pointer)
    {
        var way = pointer.Position.X - pointer.Touch!.Start.X;
        if (hasMoved || Math.Abs(way) < SwipePixels)
            return;
        hasMoved = true;
        Move(-Math.Sign(way));
    }

    // A finger that has slipped on a book, and moved no shelf, has tapped it.
    void IDragEnded.OnDragEnded(Pointer pointer)
    {
        var finger = pointer.Touch!;
        if (!hasMoved && !finger.WasInterrupted && Vector2.Distance(finger.Start, finger.Position) < SwipePixels)
            pointer.PressedOn?.Object.Get<BookIcon>()?.Choose();
    }

    protected override void OnCreated()
    {
        var size = Screen.Size / Screen.PixelsPerUnit;
        Object.Add(new BoxCollider(pages * size.X, size.Y) { Offset = new((pages - 1) * size.X / 2, 0) });
    }

    Vector3 Place => new(-Page * Screen.Width / Screen.PixelsPerUnit, 0, 0);

    void Move(int by)
    {
        if (Page + by < 0 || Page + by >= pages)
            return;
        LastPage = Page += by;
        effects.Overlay(sounds[by > 0 ? "swipeRight" : "swipeLeft"].Next().Clip);
        this.MoveTo(Place, SlidingSeconds, local: true).Eased(Ease.InOutCubic);
        ShowArrows();
    }

    /// <summary>The arrow to <see cref="MeantPage"/> shows itself.</summary>
    public void Beckon() => WayToMeant?.Nod();

    /// <summary>None, if the shelves stand right, or if there is nothing new.</summary>
    public Button? WayToMeant =>
        MeantPage > Page ? right
        : MeantPage < Page ? left
        : null;

    void ShowArrows()
    {
        foreach (var arrow in (Button[])[left, right])
            arrow.Object.Need<Cue>().Role = arrow == WayToMeant ? CueRole.Wanted : CueRole.Toy;
        left.Object.IsOn = IsOpen && Page > 0;
        right.Object.IsOn = IsOpen && Page < pages - 1;
    }

    sealed class Shelves
    {
        public int Page;
    }
}
