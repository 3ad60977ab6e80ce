/*
 * Lays out a desk of buttons, a drop-down and a report, and leaves the work to a BundleController.
 * Cast builds the widgets first, since the controller takes the drop-down, the size label and the
 * report, and the buttons then call its methods. From then on LateUpdate fits the scrolled area to
 * the report's text.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.Bundles;

/// <summary>The testers' desk for content packages: buttons on the left, what they find out on the right.</summary>
[Scene("AddressablesScreen"), NeedsHandOver]
public sealed class AddressablesScreen : Storyboard
{
    static readonly Sheet sheet = new("package-desk");
    static readonly Sprite papers = sheet.Add("papers", DrawPapers, area: Sheet.WholeScreen);
    static readonly Sprite disc = sheet.Add("disc", c => c.Cut(Craft.Oval(0, 0, 55), Colour.Cream, 0));

    readonly Canvas canvas = new();
    readonly TextRenderer report = new("", 36) { Align = Align.Left, Level = Level.Top };
    ScrollView window = null!;

    protected override IEnumerable<Asset> Needs => [sheet, Widget.Kit];

    protected override void Cast()
    {
        Put("Papers", new SpriteRenderer(papers), Screen.Spot(0, 0));
        Put("Desk", canvas);
        var labels = canvas.PutDropDown("Label", Enum.GetNames<LABEL>(), Canvas.Spot(500, 220), width: 760);
        var size = canvas.PutLabel("", Canvas.Spot(500, 375), size: 56);
        window = canvas.Put("Window", new Panel(780, 980), new ScrollView(), Canvas.Spot(1420, 600));
        window.Content.Put("Report", Panel.Whole(), report);
        PutBadge(Canvas.Spot(820, 375));

        var desk = Object.Add(new BundleController(labels, size, report));
        PutButtons(510, Colour.Teal, ("Fetch", desk.Fetch), ("Download", desk.Download));
        PutButtons(680, Colour.Teal, ("Details", desk.BundleDetails), ("Load times", desk.BundleAnalytics));
        PutButtons(850, Colour.Coral, ("Clear cache", desk.ClearCache));
        PutButtons(
            1020,
            Colour.Plum,
            ("QA screen", BundleController.GoToQAScreen),
            ("Play", BundleController.GoToVadavizeza)
        );
        Object.Add(Cue.End());
    }

    /// <summary>
    /// The content is as high as the text, but never lower than the window: in a window of 980, a
    /// report of 600 gets 980 and one of 2400 gets 2400. The report's own panel is Whole, so it
    /// grows along.
    /// </summary>
    protected override void LateUpdate() =>
        window.Content.Size = window.Panel().Size with { Y = Math.Max(window.Panel().Size.Y, report.Height) };

    /// <summary>
    /// The papers are painted to fit the places in Cast: the right one spans 980 to 1860, so the
    /// window, 780 wide about 1420, keeps a margin of 50 on either side.
    /// </summary>
    static void DrawPapers(SkiaSharp.SKCanvas c)
    {
        c.Cut(
            Craft.Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0),
            Colour.Kraft,
            0,
            Craft.Wood(Colour.Bark, 20, .4f)
        );
        c.Cut(Craft.Box(60, 60, 880, 1080, 22), Colour.Sand, 9);
        c.Cut(Craft.Box(980, 60, 880, 1080, 22), Colour.Cream, 9);
        c.Brad(500, 92, 11);
        c.Brad(1420, 92, 11);
    }

    /// <summary>
    /// Columns are centred at 300 and 700, which leaves 40 between buttons 360 wide. A third would
    /// stand at 1100, on the report's paper.
    /// </summary>
    void PutButtons(float y, string colour, params (string Text, Action Act)[] buttons)
    {
        foreach (var (column, (text, act)) in buttons.Index())
            canvas.PutTextButton(text, Canvas.Spot(300 + 400 * column, y), colour, width: 360).Clicked.Add(act);
    }

    /// <summary>
    /// Both discs have one sprite, size and place, so the marigold one, filled clockwise, matches
    /// the cream one's outline at any share.
    /// </summary>
    void PutBadge(Vector2 at)
    {
        var back = canvas.Put("Badge", new Panel(110, 110), new Image(disc), at);
        var fill = canvas.Put(
            "Fill",
            new Panel(110, 110),
            new Image(disc) { Colour = Colour.Marigold, Filling = Filling.Clockwise },
            at
        );
        Object.Add(new DownloadIndicator(fill, back, canvas.PutLabel("", at)));
    }
}
