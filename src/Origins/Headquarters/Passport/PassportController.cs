using Corvanta.Look.Widgets;
using Corvanta.Zadarid.MiniMission;
using static Corvanta.Zadarid.MiniMission.Data;
using DataSystem = Corvanta.Zadarid.MiniMission.DataSystem;

namespace Corvanta.Zadarid.Passport;

/// <summary>
/// The passport that comes to a world on a child's first visit: it slides in, opens at the world's page, the stamp lands
/// in its place, its date is written, and the book leaves by itself, or at a tap on its button.
/// </summary>
public sealed class PassportController : Component
{
    const int UsualWait = 5000;
    const float Above = 11;
    const float SlidingSeconds = 0.8f;

    readonly PassportBook book = new();
    Button worldButton = null!;
    StageObject pageButtons = null!;
    bool isSentAway;
    bool isShowing;

    public static Asset[] Needs => [.. PassportBook.Needs, Widget.Kit];

    /// <summary>The book has gone. It comes once for each stamping, whatever the child does meanwhile.</summary>
    public event Action? PassportDidSlideDown;

    /// <summary>The stamp has landed.</summary>
    public event Action? Stamped;

    /// <summary>Over when the book has gone. A name that no world has is only reported, and the book stays away.</summary>
    /// <param name="worldName">One of <see cref="GameConstantsTrainer.COUNTRY_ORDER"/>.</param>
    /// <param name="waitTimeMs">
    /// For so long the child can look at it, once nobody speaks any more and it has turned its last page.
    /// </param>
    public Story StampPassportForWorld(string worldName, int waitTimeMs = UsualWait)
    {
        var index = GameConstantsTrainer.COUNTRY_ORDER.ToList().IndexOf(worldName);
        if (index < 0 || isShowing)
        {
            Log.Warning($"There is no stamp for \"{worldName}\", or the passport is in use.");
            Guard.Raise(PassportDidSlideDown, this);
            yield break;
        }
        (isShowing, isSentAway) = (true, false);
        var stamp = StampOf(worldName) ?? new StampData(worldName, DataSystem.Today);
        var stamps = GameConstantsTrainer.COUNTRY_ORDER.Select(StampOf).ToList();
        stamps[index] = null;
        book.Stamps = stamps;
        DataSystem.SaveNewStamp(stamp);
        book.Object.IsOn = true;
        book.Sound("PassportIn");
        book.Object.LocalPosition = book.Object.LocalPosition with { Y = Above };
        yield return book.MoveYTo(0, SlidingSeconds, local: true).Eased(Ease.OutBack);
        yield return Wait.For(book.Open(index / PassportBook.stampsPerSpread));
        yield return Wait.For(Press(stamp, book.PlaceOf(index)!));
        stamps[index] = stamp;
        Guard.Raise(Stamped, this);
        worldButton.Object.IsOn = pageButtons.IsOn = true;
        // Whoever only taps about is not looking at it.
        for (var looked = 0f; looked < waitTimeMs / 1000f && !isSentAway; looked += Clock.Delta)
        {
            yield return Wait.Frame;
            if (book.IsTurning || Ducking.IsAnyoneHeard())
                looked = 0;
        }
        worldButton.Object.IsOn = pageButtons.IsOn = false;
        book.Object.AllInChildren<PassportStamp>().ForEach(written => written.StopAnimation());
        yield return Wait.While(() => book.IsTurning);
        yield return Wait.For(book.Close());
        book.Sound("PassportOut");
        yield return book.MoveYTo(-Above, SlidingSeconds, local: true).Eased(Ease.InBack);
        book.Object.IsOn = isShowing = false;
        Guard.Raise(PassportDidSlideDown, this);
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { SortingLayer = SortingLayer.Foreground });
        Object.Put("Book", book).Object.IsOn = false;
        // A tap on the book means the book, not what lies behind it.
        book.Object.Add(new BoxCollider(12, 8));
        book.Object.Add(new Tappable { Tapped = { () => book.PunchTurn(1.5f, 0.3f) } });
        var canvas = Object.Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        worldButton = canvas.PutRoundButton(Sign.Check, Canvas.Spot(1800, 1040), Colour.Teal, CueRole.Toy);
        worldButton.Clicked.Add(() => isSentAway = true);
        pageButtons = canvas
            .Put("Page buttons", Panel.Whole(), new PageButtons(book, by => StartRoutine(book.Turn(by))))
            .Object;
        worldButton.Object.IsOn = pageButtons.IsOn = false;
    }

    // From large to its own size. Then its date is written while the child looks at it.
    Story Press(StampData stamp, StageObject place)
    {
        place.Child(0).IsOn = false;
        var made = place.Put(stamp.stampName, new PassportStamp(stamp.stampName, stamp.timeStamp));
        made.HideDate();
        made.Object.LocalPosition = new Vector3(0, 0, -0.2f);
        made.Object.LocalScale = new Vector3(1.9f, 1.9f, 1);
        yield return Wait.Seconds(0.5f);
        yield return made.ScaleTo(1, 0.5f).Eased(Ease.InCubic);
        // On the page, or it would shine through the cover that closes over it.
        made.Object.LocalPosition = Vector3.Zero;
        book.Sound("StampDrop");
        Particles.Burst(ParticleKind.Stars with { Burst = 16 }, place.Position.AsVector2());
        yield return book.PunchScale(0.02f, 0.3f);
        made.StartRoutine(made.TypeSentence(() => book.Sound("DateTyped")));
    }

    static StampData? StampOf(string world) => DataSystem.Stamps.FirstOrDefault(stamp => stamp.stampName == world);
}
