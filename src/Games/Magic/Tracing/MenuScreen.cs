using Corvanta.Look.Widgets;
using Corvanta.PerfectTracingTool;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>For testers: how much help do letters give that are traced?</summary>
[Scene("GameConopyTraceMenu"), NeedsEntry]
[Habits(Habit.ServesTesters)]
public sealed class MenuScreen : Storyboard
{
    static readonly string[] games = ["Canopy Trace", "Canopy Trace Cities", "Carpet Trace"];
    static readonly float[] thicknesses = [1, 0.88f, 0.76f];

    readonly Canvas canvas = new();
    DropDown marker = null!;
    DropDown dots = null!;
    DropDown trail = null!;
    DropDown thickness = null!;
    DropDown game = null!;
    Button start = null!;

    /// <summary>What a tester wants to see, until the menu is opened again; the lessons decide if there is nothing.</summary>
    internal static TracingOptions? Chosen
    {
        get => Theatre.Keep<Choice>().Options;
        private set => Theatre.Keep<Choice>().Options = value;
    }

    protected override IEnumerable<Asset> Needs => [Widget.Kit];

    protected override void Cast()
    {
        Chosen = null;
        Put("Menu", canvas);
        marker = Ask("Marker", 500, 260, "Somebody to pull", "A dot");
        dots = Ask("Dots", 1420, 260, "Of the stroke", "Of the letter", "None");
        trail = Ask("When the finger is lifted", 500, 460, "The line stays", "It goes back");
        thickness = Ask("Line", 1420, 460, "Thick", "Medium", "Thin");
        game = Ask("Game", 960, 660, games);
        start = canvas.PutTextButton("Start", Canvas.Spot(960, 900), role: CueRole.Wanted);
    }

    protected override Story Play()
    {
        yield return start.Click();
        Chosen = new()
        {
            HasIndicator = marker.Index == 1,
            Dots = (TraceDots)dots.Index,
            GoesBackOnLift = trail.Index == 1,
            Thickness = thicknesses[thickness.Index],
        };
        var name = games[game.Index];
        yield return Wait.For(TrialLesson.HandOver(TrialLesson.First(name).Prepare(), name));
        Scenes.LoadInBackground(name);
    }

    DropDown Ask(string what, float x, float y, params string[] answers) =>
        canvas.PutDropDown(what, answers, Canvas.Spot(x, y), width: 720);

    sealed class Choice
    {
        public TracingOptions? Options { get; set; }
    }
}
