using Corvanta.Look.Widgets;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>For testers: how treats shall come, in this game and all that follow.</summary>
[Scene("CandyOptions")]
[Habits(Habit.ServesTesters)]
public sealed class GameOptionMenu : Storyboard
{
    const string Game = "Halloween Candy";
    const float Width = 760;

    Canvas canvas = null!;
    Button start = null!;

    protected override IEnumerable<Asset> Needs => [Treats.Sheet, Widget.Kit];

    static GameOptions Options => GameOptions.Chosen;

    protected override void Cast()
    {
        Put("Lollipop", new SpriteRenderer(Treats.Sweets[1]), Screen.Spot(1450, 330)).Sized(2);
        canvas = Put("Menu", new Canvas());
        PutChoice("Belt", 220, [0.7f, 0.95f, 1.2f], Options.CandyFlowSpeed, speed => Options.CandyFlowSpeed = speed);
        PutChoice("Treats", 400, [5, 9, 12], Options.MaximumAmountOfCandies, SetMost);
        PutChoice("Seconds", 580, [120, 150, 180], Options.MaximumGameTime, time => Options.MaximumGameTime = time);
        PutSwitch("Only what is wished for", 780, Options.PracticeMode, isOn => Options.PracticeMode = isOn);
        PutSwitch("Show states", 900, Options.ShowsStates, isOn => Options.ShowsStates = isOn);
        start = canvas.PutTextButton("Start", Canvas.Spot(1450, 900), role: CueRole.Wanted, sign: Sign.Play);

        static void SetMost(int count) => Options.MaximumAmountOfCandies = count;
    }

    protected override Story Play()
    {
        yield return start.Click();
        yield return Wait.For(Scenes.Prepare(Game));
        Scenes.LoadInBackground(Game);
    }

    void PutChoice<T>(string label, float y, List<T> values, object? now, Action<T> choose)
    {
        var names = values.ConvertAll(value => $"{value}");
        var list = canvas.PutDropDown(label, names, Canvas.Spot(540, y), Width, placeholder: "Like the lesson");
        list.SetQuietly(values.FindIndex(value => value!.Equals(now)));
        list.Changed += index => choose(values[index]);
    }

    void PutSwitch(string label, float y, bool isOn, Action<bool> choose) =>
        canvas.PutSwitch(label, Canvas.Spot(540, y), Width, isOn).Changed += choose;
}
