using Corvanta.Look.Widgets;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>For testers: which words shall the robot say?</summary>
[Scene("CleanBotMenu"), NeedsEntry]
[Habits(Habit.ServesTesters)]
public sealed class CleanBotMenu : Storyboard
{
    const string Game = "Clean Bot";
    const int UsualNumber = 3;

    static readonly string[] words = ["cat", "sun", "pig", "bus", "hen", "hat"];

    readonly List<Toggle> choices = [];
    Button start = null!;

    protected override IEnumerable<Asset> Needs => [TidyRoom.Sheet, Widget.Kit];

    protected override void Cast()
    {
        Put("Room", new SpriteRenderer(TidyRoom.Room), TidyRoom.Corner);
        var canvas = Put("Menu", new Canvas());
        foreach (var (i, word) in words.Index())
        {
            var place = Canvas.Spot(i % 2 == 0 ? 700 : 1220, 260 + i / 2 * 130);
            choices.Add(canvas.PutSwitch(word, place, width: 420, isOn: i < UsualNumber));
            choices[^1].Changed += _ => start.Interactable = choices.Exists(choice => choice.IsOn);
        }
        start = canvas.PutTextButton("Start", Canvas.Spot(960, 740), role: CueRole.Wanted, sign: Sign.Play);
    }

    protected override Story Play()
    {
        yield return start.Click();
        yield return Wait.For(HandOver());
        Scenes.LoadInBackground(Game);
    }

    Task HandOver()
    {
        var lesson = TrialLesson.First(Game).Prepare();
        lesson.LetterCase.SetCurrentData("U");
        lesson.WordSet = [.. words.Zip(choices).Where(each => each.Second.IsOn).Select(each => each.First)];
        return TrialLesson.HandOver(lesson, Game);
    }
}
