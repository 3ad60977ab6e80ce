using Corvanta.HQ;
using Corvanta.Look.Widgets;
using Corvanta.Zadarid.MiniMission;
using static Corvanta.Core.LoadSceneWithCanvasFading;
using static Corvanta.Zadarid.MiniMission.Data;
using DataSystem = Corvanta.Zadarid.MiniMission.DataSystem;

namespace Corvanta.Zadarid.Passport;

/// <summary>The children's passport on a desk. Its pages turn by swipes and buttons; whoever waits sees it open by itself.</summary>
[Scene(SceneName)]
[Scene("PassportScene Full", true)]
[HQ.NeedsTraveller]
public sealed class PassportScene(bool isFull) : Room
{
    public const string SceneName = "PassportScene";

    const float SwipePixels = 120;

    static readonly Vector2 besideTheBook = Screen.Spot(1790, 1300);

    readonly PassportBook book = new();
    readonly PellixInHQ pellix = new(isDiscreet: true);
    HQBackButton home = null!;
    PageButtons pages = null!;
    Mission? next;
    StageObject? ticket;
    bool isTapped;
    bool hasSeenAll;
    bool knowsWayHome;
    Touch? turned;
    double openedAt = double.MaxValue;

    public PassportScene()
        : this(false) { }

    protected override IEnumerable<Asset> Needs =>
        [.. PassportBook.Needs, Widget.Kit, .. Mission.Needs, .. PellixInHQ.Needs];

    protected override void Cast()
    {
        Put("Desk", new SpriteRenderer(PassportParts.Desk), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", HQRotationController.NewMusic());
        if (isFull)
            foreach (var world in GameConstantsTrainer.COUNTRY_ORDER)
                DataSystem.SaveNewStamp(new(world, DataSystem.Today));
        next = Mission.Next;
        // The empty place at the end is for a ticket.
        book.Stamps =
        [
            .. DataSystem.Stamps.Where(stamp => PassportParts.StampOf(stamp.stampName) != null),
            .. next == null ? [] : (StampData?[])[null],
        ];
        Put("Book", book);
        book.Object.Add(new BoxCollider(6, 7.6f) { Offset = new(2.9f, 0) });
        book.Object.Add(new Tappable()).Tapped.Add(() => isTapped = true);
        Put("Pellix", pellix, besideTheBook).Sized(0.75f);
        book.Guide = pellix.Say;
        var canvas = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        home = HQBackButton.PutOn(canvas);
        home.OnHandleClick += Leave;
        pages = canvas.Put("Page buttons", Panel.Whole(), new PageButtons(book, Turn));
    }

    protected override Story Play()
    {
        yield return pellix.PopIn();
        yield return Wait.Any(pellix.Say("Book"), Wait.Until(() => isTapped));
        yield return Wait.Any(Wait.Seconds(5), Wait.Until(() => isTapped));
        if (!isTapped)
        {
            book.PunchTurn(4, 1.5f, vibrato: 5);
            pellix.PointAt(book);
            yield return Wait.Any(Wait.Seconds(6), Wait.Until(() => isTapped));
        }
        book.Object.Need<BoxCollider>().Enabled = false;
        // What is tucked into a book opens it.
        yield return Wait.For(book.Open(next == null ? 0 : book.LastPage));
        openedAt = Clock.Time;
        ShowTicket();
        pellix.Remark(
            DataSystem.Stamps.Count switch
            {
                _ when ticket.OrNone() != null => "Ticket",
                0 => "No stamps",
                var all when all == GameConstantsTrainer.COUNTRY_ORDER.Count => "All stamps",
                _ => "Stamps",
            }
        );
        yield return Wait.For(pellix.Call(Calls()));
    }

    // Nobody is sent home who has not begun, has not seen all, or has a ticket.
    IEnumerable<(string Name, Action Show)> Calls()
    {
        if (ticket.OrNone() is { } toGo)
            yield return ("Ticket", () => pellix.PointAt(toGo));
        else if (next != null)
            yield return ("Ticket further on", () => pellix.PointAt(pages.CallNext()));
        var stamps = book.HasTold ? [] : book.Object.AllInChildren<PassportStamp>();
        if (stamps.Count > 0)
            yield return ("Stamp", () => Offer(Chance.Pick(stamps)));
        if (!hasSeenAll)
            yield return ("More stamps", () => pellix.PointAt(pages.CallNext()));
        else if (stamps.Count == 0 && next == null)
            yield return ("Home", home.Call);
    }

    void Offer(PassportStamp stamp)
    {
        stamp.Object.Need<Cue>().Role = CueRole.Wanted;
        stamp.PlayAnimation();
        pellix.PointAt(stamp);
    }

    protected override void Update()
    {
        hasSeenAll |= book.Page == book.LastPage;
        // Who only turns pages to and fro may have had enough, too.
        var hasHadEnough = hasSeenAll || Clock.Time - openedAt > 2 * Patience.LongestPlay;
        if (next == null && hasHadEnough && book.HasTold && !knowsWayHome)
        {
            knowsWayHome = true;
            home.Call();
        }
        // However far the finger goes on, one swipe turns one page.
        if (!book.IsOpen || !Input.IsPressed || Input.Main is not { } finger || finger == turned)
            return;
        var way = finger.Start.X - finger.Position.X;
        if (Math.Abs(way) <= SwipePixels)
            return;
        turned = finger;
        Turn(Math.Sign(way));
    }

    void Turn(int by)
    {
        if (book.IsTurning)
            return;
        foreach (var stamp in Find.All<PassportStamp>())
            stamp.StopAnimation();
        StartRoutine(TurnRoutine());

        Story TurnRoutine()
        {
            var page = book.Page;
            yield return Wait.For(book.Turn(by));
            if (book.Page == page)
                yield break;
            pellix.LetLook();
            ShowTicket();
            if (ticket.OrNone() != null)
                pellix.Say("Ticket");
        }
    }

    void ShowTicket() => ticket = next?.PutOn(book);

    static void Leave() => LoadNextSceneWithCanvasFade(ProfileSceneSelector.HQ, BLUE);
}
