using Corvanta.Look.Paper;
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;

namespace Corvanta.Vadavizeza.EyeExercise;

/// <summary>
/// Each exercise by itself, without waiting for its time. It leads on to where a child meets them, like any game that was
/// opened alone.
/// </summary>
[Scene("EyeExercise1", 0)]
[Scene("EyeExercise2", 1)]
[Scene("EyeExercise3", 2)]
[Scene("EyeExercise4", 3)]
[NeedsPlayer]
public sealed class EyeExerciseTrial(int exercise) : Storyboard
{
    BackButton back = null!;

    protected override IEnumerable<Asset> Needs =>
        [WelcomeScenery.Sheet, Widget.Kit, .. PaperCover.Needs, EEObjectHandler.Template];

    protected override void Cast()
    {
        Put("Room", new SpriteRenderer(WelcomeScenery.Dawn), Screen.Spot(0, 0));
        var buttons = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        back = BackButton.PutOn(buttons, Put("Cover", new PaperCover(Colour.Teal)));
    }

    protected override Story Play()
    {
        Settings.SetInt(EEObjectHandler.excercisesAlreadyDone + DataSystem.ChildId, exercise);
        Settings.SetText(EyeExercises.LAST_LAUNCHED_TIME, Clock.UtcNow.AddDays(-1).Ticks.ToString());
        EyeExercises.InitExercise(0, [], null, back.OnBackToMissionArea);
        yield break;
    }
}
