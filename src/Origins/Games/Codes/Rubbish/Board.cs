/*
 * Lets down a board with a check mark, numbers or labels and pulls it up again. The Show methods
 * clear it, hang their things on fresh paper and then let it down; GoUp clears it once it is up.
 * Tick and Plates hold what hangs there now, while Taps goes on counting and is not set back. A
 * NumberPlate reports a press to the action it was given, but a tap on the check mark is only
 * counted, for others to read.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>It hangs above the bin that counts, with a check mark or with numbers to choose from.</summary>
sealed class Board : Component
{
    /// <summary>
    /// How far above its place the board waits. OnCreated puts it there, so the first one shown has
    /// a way to fall.
    /// </summary>
    const float Up = 4;
    const float BetweenPlates = 1.52f;
    const float BetweenLabels = 1.6f;

    public static readonly Sheet Sheet = new("number board");

    static readonly Sprite wide = Sheet.Add("wide", c => Draw(c, 780), lift: 12);
    static readonly Sprite narrow = Sheet.Add("narrow", c => Draw(c, 240), lift: 12);
    static readonly Sprite check = Sheet.Add("check", DrawCheck, lift: 9);
    static readonly Sprite disc = Sheet.Add("disc", c => c.Cut(Scallop(0, 0, 78, 14, .05f), Colour.Cream, 7), lift: 7);

    /// <summary>For a sign that a bin still lacks.</summary>
    public static readonly Sprite Card = Sheet.Add(
        "card",
        c => c.Cut(Box(-76, -76, 152, 152, 24), Colour.Cream, 7),
        lift: 7
    );

    /// <summary>
    /// Endlessly long ago, so that the first tap counts whatever the clock says.
    /// </summary>
    double tappedAt = double.NegativeInfinity;

    public IReadOnlyList<NumberPlate> Plates { get; private set; } = [];

    /// <summary>The check mark: "that is enough".</summary>
    public Toy? Tick { get; private set; }

    /// <summary>The check mark was tapped so often. Ten quick taps are one.</summary>
    public int Taps { get; private set; }

    public Beat ShowTick()
    {
        Clear(narrow);
        Tick = Object.Put("Tick", new Toy(Tap)).With(new SpriteRenderer(check) { Order = Beach.Hanging + 2 });
        return ComeDown();
    }

    public Beat ShowNumbers(IReadOnlyList<int> numbers, Action<NumberPlate> chosen)
    {
        // Must come before the plates are put up, since it destroys whatever hangs here.
        Clear(wide);
        Plates =
        [
            .. numbers.Select(
                (number, i) =>
                    Object.Put(
                        $"{number}",
                        new NumberPlate(number, disc, chosen),
                        new Vector2(i.CenterAlign(numbers.Count) * BetweenPlates, 0)
                    )
            ),
        ];
        return ComeDown();
    }

    /// <param name="make">From what it shows, and where it will hang.</param>
    public Beat ShowLabels(IReadOnlyList<string> values, Func<string, Vector2, Label> make)
    {
        Clear(wide);
        foreach (var (i, value) in values.Index())
        {
            // The label is told where it will rest, in the place of the lowered board, because the
            // board may still be up when it is made.
            var at = new Vector2(i.CenterAlign(values.Count) * BetweenLabels, 0);
            Object.Put(value, make(value, Beach.Board + at), at);
        }
        return ComeDown();
    }

    public Beat GoUp()
    {
        Sounds.BoardUp.Play();
        // Cleared only on arrival, so that the things ride up with the board.
        return this.MoveTo(Beach.Board + new Vector2(0, Up), 0.4f).Eased(Ease.InBack).Then(() => Clear(null));
    }

    protected override void OnCreated() => Object.Position = new Vector3(Beach.Board + new Vector2(0, Up), 0);

    Tween ComeDown()
    {
        Sounds.BoardDown.Play();
        return this.MoveTo(Beach.Board, 0.6f).Eased(Ease.OutBack);
    }

    void Tap()
    {
        Sounds.TickTapped.Play();
        // Measured from the last tap, whether that one counted or not, so a steady patter counts
        // once however long it lasts. If AfterMiss were 1, taps at 0, 0.5, 1.2 and 2.5 would make
        // two: the first and the last.
        Taps += Clock.Time - tappedAt > Patience.AfterMiss ? 1 : 0;
        tappedAt = Clock.Time;
    }

    void Clear(Sprite? paper)
    {
        // Goes through a copy, as destroying a child can change the list itself.
        foreach (var child in Object.Children.ToList())
            child.Destroy();
        (Tick, Plates) = (null, []);
        if (paper != null)
            Object.Put("Paper", new SpriteRenderer(paper) { Order = Beach.Hanging });
    }

    static void Draw(SKCanvas c, float width)
    {
        // Threads first: they end at -90 and the paper begins at -104, so it hides their ends.
        foreach (var side in (int[])[-1, 1])
            c.Thread(side * width * .36f, -620, -90);
        c.Cut(Box(-width / 2, -104, width, 208, 44), "#2F4858", 13, Dots(Tone("#2F4858", .16f), 5, 42, .5f));
    }

    static void DrawCheck(SKCanvas c) =>
        c.Button(0, 0, 80, Colour.Leaf, k => k.Cut(Strip(D("M-32 2 L-10 28 L36 -28"), 19), Colour.Cream, 4), 9);
}

/// <summary>A number to answer with.</summary>
sealed class NumberPlate(int number, Sprite disc, Action<NumberPlate> chosen) : InteractableObject, IChoice
{
    readonly TextRenderer text = new($"{number}", 0.95f) { Order = Beach.Hanging + 3, Colour = Colour.Ink };

    public int Number => number;

    public Item Means { get; } = new($"{number}", null, null, null);

    public void Shine() => text.Colour = Colour.Coral;

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(disc) { Order = Beach.Hanging + 2 });
        Object.Put("Text", text);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.TickTapped.Play();
        this.PunchScale(0.15f, 0.4f, vibrato: 3);
        // Called on the press itself, not on letting go, and again for a further press while the
        // plate hangs.
        chosen(this);
    }
}
