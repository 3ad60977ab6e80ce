using Corvanta.Look.Screens;

namespace Corvanta.Vadavizeza.EyeExercise;

/// <summary>Each exercise by itself, in front of a room, without waiting for its time.</summary>
[Scene("EyeExercise1", 0)]
[Scene("EyeExercise2", 1)]
[Scene("EyeExercise3", 2)]
[Scene("EyeExercise4", 3)]
[NeedsPlayer]
public sealed class EyeExerciseTrial(int exercise) : Storyboard
{
    protected override IEnumerable<Asset> Needs => [BuildingSiteScenery.Sheet, EEObjectHandler.Template];

    protected override void Cast() => Put("Room", new SpriteRenderer(BuildingSiteScenery.Site), Screen.Spot(0, 0));

    protected override Story Play()
    {
        Settings.SetInt(EEObjectHandler.excercisesAlreadyDone + DataSystem.ChildId, exercise);
        Settings.SetText(EyeExercises.LAST_LAUNCHED_TIME, Clock.UtcNow.Ticks.ToString());
        EyeExercises.EYE_EXERCISE_TIME_DURATION = -1;
        EyeExercises.InitExercise(0, [], null, () => Object.Add(Cue.End()));
        yield break;
    }
}
