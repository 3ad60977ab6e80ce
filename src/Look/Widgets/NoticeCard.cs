using Corvanta.Look.Screens;

namespace Corvanta.Look.Widgets;

/// <summary>
/// A card that is let down on two threads over everything, until one of its buttons is pressed. Enter is the first
/// button, Escape the last: <c>var card = NoticeCard.Show("Stop?", "…", "Stop", "Go on"); yield return card.Answer;</c>
/// </summary>
public sealed class NoticeCard : Component
{
    const int InFront = 10_000;
    const float Width = 1080;
    const float DrawnHeight = 620;
    const float Rim = 90;
    const float Fringe = 8;
    const float ThreadsAt = .34f;
    const float SecondsToLeave = .3f;

    static readonly Rgba dusk = "#2B1C4699";

    readonly Control? focusedBefore = Control.Focused is { FocusMark.IsOn: true } marked ? marked : null;
    Image shade = null!;

    NoticeCard() => Answer = Wait.Until(() => IsConfirmed != null || IsDestroyed);

    internal static Sheet Sheet { get; } = new("widget-notice");

    static Sprite Board { get; } =
        Sheet.Add(
            "board",
            c => Controls.Popup(c, 0, 0, Width, DrawnHeight, Colour.Teal, () => { }, top: 12 - DrawnHeight / 2),
            lift: 16,
            area: SKRect.Inflate(SKRect.Create(-Width / 2, -DrawnHeight / 2, Width, DrawnHeight), Fringe, Fringe),
            borders: new Borders(0, Rim, 0, Rim)
        );

    static Sprite Thread { get; } =
        Sheet.Add(
            "thread",
            c => c.Fill(Box(-1.2f, -20, 2.4f, 40, 0), Colour.Cream),
            area: new(-4, -8, 4, 8),
            borders: new(0)
        );

    /// <summary>Until a button is pressed, or the card is closed.</summary>
    public Beat Answer { get; }

    /// <summary>Whether it was the first button; none while the card waits.</summary>
    public bool? IsConfirmed { get; private set; }

    /// <summary>Its buttons only call back; it hangs until <see cref="Close"/>.</summary>
    public bool Stays { get; set; }

    public CallList Confirmed { get; } = [];

    /// <summary>The second button was pressed.</summary>
    public CallList Declined { get; } = [];

    /// <summary>What the words and buttons stand on.</summary>
    public Panel Card { get; private set; } = null!;

    public TextRenderer Heading { get; private set; } = null!;

    /// <summary>In the active scene, unless its object is told to survive.</summary>
    /// <param name="role">Of the first button, for the pretend parent.</param>
    public static NoticeCard Show(
        string title,
        string text,
        string yes = "OK",
        string? no = null,
        CueRole role = CueRole.GrownUp
    )
    {
        var notice = Hang(new StageObject("Notice"), title);
        notice.Write(text);
        notice.Offer(yes, no, role);
        notice.LetDown();
        return notice;
    }

    /// <summary>One with a heading only, 1080 pixels wide, for its holder to fill. The holder goes when it is closed.</summary>
    public static NoticeCard Blank(StageObject holder, string title, float height)
    {
        var notice = Hang(holder, title);
        notice.Card.Size = new Vector2(Width, height);
        notice.LetDown();
        return notice;
    }

    /// <summary>Pulls it up with no answer.</summary>
    public void Close()
    {
        if (IsConfirmed != null || IsDestroyed)
            return;
        IsConfirmed = false;
        WidgetKit.Play(WidgetKit.Leave);
        Tweens.Of(Card).Kill();
        shade.FadeTo(0, SecondsToLeave).Aside();
        Card.SlideTo(Aloft, SecondsToLeave).Eased(Ease.InBack).Aside().Then(Leave);
    }

    Vector2 Aloft => new(0, (Screen.Height + Card.Size.Y) / 2 + Rim);

    static NoticeCard Hang(StageObject holder, string title)
    {
        holder.Add(new Canvas { Order = InFront });
        holder.Hold(Widget.Kit);
        var notice = holder.Add(new NoticeCard());
        notice.shade = holder.Put("Shade", Panel.Whole(), new Image { Colour = dusk with { A = 0 } });
        notice.PutBoard(title);
        return notice;
    }

    void PutBoard(string title)
    {
        Card = Object.Put("Card", new Panel(Width, DrawnHeight));
        foreach (var side in (float[])[-1, 1])
        {
            var thread = new Panel(8, Screen.Height) { Anchor = Anchor.Top, Pivot = new Vector2(.5f, 0) };
            Card.Put("Thread", thread, new Image(Thread), new(side * ThreadsAt * Width, -Fringe));
        }
        Card.Put("Board", Panel.Whole(-Fringe), new Image(Board));
        Heading = new TextRenderer(title, 68)
        {
            Colour = Colour.Ink,
            AutoSize = (36, 68),
            HasTags = false,
        };
        Card.Put("Title", new Panel(Width - 2 * Rim, 110) { Anchor = Anchor.Top }, Heading, new(0, -66));
    }

    void Write(string text)
    {
        var words = new TextRenderer(text, 44)
        {
            Colour = Colour.Ink,
            Face = Typeface.Regular,
            AutoSize = (26, 44),
            HasTags = false,
        };
        var box = Card.Put("Text", new Panel(Width - 2 * Rim, 600) { Anchor = Anchor.Top }, words, new(0, -186))
            .Panel();
        box.Size = box.Size with { Y = text == "" ? 0 : words.Height };
        Card.Size = new Vector2(Width, 186 + box.Size.Y + 250);
    }

    void Offer(string yes, string? no, CueRole role)
    {
        var row = Card.Put(
            "Buttons",
            new Panel(Width, ButtonPaper.Height) { Anchor = Anchor.Bottom },
            new Row(70),
            new(0, 80)
        );
        var width = no == null ? (float?)null : 410;
        var first = row.PutTextButton(yes, role: role, width: width);
        var last = no == null ? first : row.PutTextButton(no, colour: Colour.Plum, width: width);
        first.Clicked.Add(() => Decide(true));
        last.Clicked.Add(() => Decide(false));
        last.TakesEscape = true;
        first.Object.Need<Cue>().While(() => IsConfirmed == null);
        first.Focus();
    }

    void LetDown()
    {
        WidgetKit.Play(WidgetKit.Drop);
        Card.Offset = Aloft;
        shade.FadeTo(dusk.A, .3f).Aside();
        Card.SlideTo(Vector2.Zero, .5f).Eased(Ease.OutBack).Aside();
        Card.PunchTurn(1.6f, 1.1f, vibrato: 3).After(.25f).Aside();
    }

    void Decide(bool confirms)
    {
        if (IsConfirmed != null)
            return;
        if (!Stays)
        {
            Close();
            IsConfirmed = confirms;
        }
        (confirms ? Confirmed : Declined).Run(this);
    }

    void Leave()
    {
        Object.Destroy();
        if (Control.Focused == null)
            focusedBefore?.Focus();
    }
}
