/*
 * Shows testers a menu whose choices go straight into GameOptions.Chosen, which outlives this
 * scene. Cast builds the controls with PutChoice and PutSwitch, each with the present value and a
 * way to store a new one. After a click on Start, Play prepares a lesson from the options, hands
 * it over and loads the game.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>For testers: how treats shall come, in this game and all that follow.</summary>
[Scene("CandyOptions"), NeedsEntry]
[Habits(Habit.ServesTesters)]
public sealed class GameOptionMenu : Storyboard
{
    const string Game = "Halloween Candy";
    const float Width = 760;
    const float Left = 540;
    const float Right = 1450;

    /// <summary>
    /// The chosen text is put into the lesson's Content as it stands, so it has to be spelt exactly
    /// so.
    /// </summary>
    static readonly List<string> modes = ["audio to text", "text to text"];

    Canvas canvas = null!;
    Button start = null!;

    protected override IEnumerable<Asset> Needs => [Treats.Sheet, Widget.Kit];

    static GameOptions Options => GameOptions.Chosen;

    protected override void Cast()
    {
        Put("Lollipop", new SpriteRenderer(Treats.Sweets[1]), Screen.Spot(1450, 590));
        // Must be there before the controls, which are put on it.
        canvas = Put("Menu", new Canvas());
        PutChoice("Belt", 220, [0.7f, 0.95f, 1.2f], Options.CandyFlowSpeed, speed => Options.CandyFlowSpeed = speed);
        PutChoice("Treats", 400, [5, 9, 12], Options.MaximumAmountOfCandies, SetMost);
        PutChoice("Seconds", 580, [120, 150, 180], Options.MaximumGameTime, time => Options.MaximumGameTime = time);
        PutSwitch("Only what is wished for", 780, Options.PracticeMode, isOn => Options.PracticeMode = isOn);
        PutSwitch("Show states", 900, Options.ShowsStates, isOn => Options.ShowsStates = isOn);
        PutChoice("Competency", 220, Competencies, Options.Competency, name => Options.Competency = name, Right);
        PutChoice("Words", 400, modes, Options.AudioMode, mode => Options.AudioMode = mode, Right);
        start = canvas.PutTextButton("Start", Canvas.Spot(Right, 900), role: CueRole.Wanted, sign: Sign.Play);

        static void SetMost(int count) => Options.MaximumAmountOfCandies = count;
    }

    protected override Story Play()
    {
        yield return start.Click();
        // The lesson has to be handed over before the game is loaded, so that it is there when the
        // game starts.
        yield return Wait.For(HandOver());
        Scenes.LoadInBackground(Game);
    }

    static List<string> Competencies =>
        [.. DataUtility.games.GameData.Where(row => row.Game == Game).Select(row => row.Competency).Distinct()];

    static Task HandOver()
    {
        // Without a chosen competency each row is compared with its own, so the first row of the
        // game fits. Without a chosen mode the lesson keeps its content.
        var lesson = TrialLesson.First(Game, row => row.Competency == (Options.Competency ?? row.Competency)).Prepare();
        lesson.Content = Options.AudioMode ?? lesson.Content;
        return TrialLesson.HandOver(lesson, Game);
    }

    void PutChoice<T>(string label, float y, List<T> values, object? now, Action<T> choose, float x = Left)
    {
        var names = values.ConvertAll(value => $"{value}");
        var list = canvas.PutDropDown(label, names, Canvas.Spot(x, y), Width, placeholder: "Like the lesson");
        // FindIndex gives -1 if the present value is null or not in the list, so nothing is
        // selected. The 120 seconds set from the start give 0. The handler is added only
        // afterwards, and its index fits because names and values have the same order.
        list.SetQuietly(values.FindIndex(value => value!.Equals(now)));
        list.Changed += index => choose(values[index]);
    }

    void PutSwitch(string label, float y, bool isOn, Action<bool> choose) =>
        canvas.PutSwitch(label, Canvas.Spot(Left, y), Width, isOn).Changed += choose;
}
