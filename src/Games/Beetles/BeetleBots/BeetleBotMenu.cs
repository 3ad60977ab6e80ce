/*
 * Shows a slider and a start button over the airfield, waits for the click, stores the chosen
 * count in BeetleBots.NO_OF_BOTS and loads that game's scene.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>For testers: how many beetles shall come?</summary>
[Scene("BeetleBotMenu")]
[Habits(Habit.ServesTesters)]
public sealed class BeetleBotMenu : Storyboard
{
    Slider number = null!;
    Button start = null!;

    protected override IEnumerable<Asset> Needs => [Airfield.Sheet, Widget.Kit];

    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(Airfield.Sky), Airfield.Corner);
        Put("Field", new SpriteRenderer(Airfield.Field), Airfield.Corner);
        var canvas = Put("Menu", new Canvas());
        number = canvas.PutSlider(
            "Beetles",
            Canvas.Spot(960, 420),
            least: BeetleBots.MINIMUM_NO_OF_BOTS,
            most: BotColours.All.Length,
            step: 1,
            words: count => $"{count}"
        );
        // Begins at the count in use, which is static and so still holds the last choice when the
        // menu opens again.
        number.Value = BeetleBots.NO_OF_BOTS;
        start = canvas.PutTextButton("Start", Canvas.Spot(960, 640), role: CueRole.Wanted, sign: Sign.Play);
    }

    protected override Story Play()
    {
        yield return start.Click();
        // Stored before the load is asked for, so that the game's scene cannot open with the old
        // count.
        BeetleBots.NO_OF_BOTS = (int)number.Value;
        Scenes.LoadInBackground("BeetleBots");
    }
}
