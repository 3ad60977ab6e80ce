/*
 * Builds the reporter's panel and puts a report on it. The template adds a BugReporter to an
 * object and calls Build at once, which creates the controls, restores the saved developer and
 * switch, and leaves the paper hidden. Update, in the other half of the class, calls ShowBugReport
 * when an error has come in, and the buttons lead back to that half to copy or send.
 */
using Corvanta.Look.Widgets;
using Mirolune.DebugToolkit.Runtime.Data;
using Mirolune.DebugToolkit.Runtime.Impl;

namespace Corvanta.Dovodizudud;

// The panel on which an error is shown.
public sealed partial class BugReporter
{
    static readonly Template template = new("Bug reporter", made => made.Add(new BugReporter()).Build(), Widget.Kit);

    /// <summary>
    /// Holds the paper, not the canvas above it. Hiding it leaves the reporter's own object on, so
    /// Update goes on looking for errors.
    /// </summary>
    StageObject BugReporterCanvas = null!;
    ScrollView page = null!;
    TextRenderer ReportText = null!;
    TextRenderer status = null!;
    DropDown DevelopersDropdown = null!;
    Toggle withData = null!;

    [BuiltIn("Bug reporter")]
    public static DebugToolSettings Group =>
        new([new TemplateDebugTool("Bug reporter", template)], new(matchAny: false));

    public void ShowBugReport()
    {
        BugReporterCanvas.IsOn = true;
        (ReportText.Text, status.Text, page.Position) = (_currentReport, "", default);
        // Measured after the new text is set, or the page would scroll by the height of the last
        // report. The 40 is the border of 20 above and below.
        page.Content.Size = page.Panel().Size with { Y = ReportText.Height + 40 };
    }

    void Build()
    {
        Object.Add(new Canvas { Order = 20_000 });
        var paper = Object.Put("Report", new Panel(1500, 1060), new Image { Colour = Colour.Cream });
        BugReporterCanvas = paper.Object;
        page = paper.Put("Page", new Panel(1400, 640), new ScrollView(), new(0, 170));
        // Tags are off because the report carries its own marks in angle brackets, which should be
        // read as text.
        ReportText = new("", 30)
        {
            Align = Align.Left,
            Level = Level.Top,
            HasTags = false,
            Colour = Colour.Ink,
        };
        page.Content.Put("Text", Panel.Whole(new Borders(20)), ReportText);

        var isEnabled = Settings.GetInt(DEVELOPERS_ENABLED) == 1;
        DevelopersDropdown = paper.PutDropDown(
            "Developer",
            [.. GameSettings.Current.Developers.Keys],
            new(-440, -290),
            520
        );
        // The index counts through the keys of Developers, and PostToDeveloper uses the same index
        // on its values. Whoever sorts or filters one must do the same to the other.
        DevelopersDropdown.SetQuietly(Settings.GetInt(SELECTED_DEVELOPER));
        DevelopersDropdown.Interactable = isEnabled;
        DevelopersDropdown.Changed += SelectDeveloper;
        // EnableDevelopers also switches the drop-down, so that has to be made before this.
        paper.PutSwitch("May be sent", new(60, -290), 400, isEnabled).Changed += EnableDevelopers;
        withData = paper.PutSwitch("With records", new(500, -290), 420);
        PutButton("Copy", -550, Colour.Teal, CopyReportText);
        PutButton("Send", -250, Colour.Coral, () => PostToDeveloper().Forget(this));
        PutButton("Close", 550, Colour.Plum, () => BugReporterCanvas.IsOn = false);
        status = paper.PutLabel("", new(150, -430));
        BugReporterCanvas.IsOn = false;

        void PutButton(string text, float x, string colour, Action act) =>
            paper.PutTextButton(text, new(x, -430), colour, width: 270).Clicked.Add(act);
    }
}
