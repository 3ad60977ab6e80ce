using Corvanta.HQ;

namespace Corvanta.Attic.Tests;

public sealed class StepTests
{
    [Fact]
    public void A_tapped_thing_takes_its_steps_and_holds_others_back_only_until_the_first_is_done()
    {
        using var show = new Rehearsal();
        var finger = new Finger(show);
        show.Write("Room", Cast);
        show.Write("Cellar", () => { });

        // Whoever leaves during a first step finds all things awake again.
        show.Open("Room");
        finger.Tap(Find.Named("Trapdoor")!);
        show.Open("Room");
        Assert.False(HqTransitionHandler.IS_HQ_IN_BETWEEN_TRANSITION);

        finger.Tap(Find.Named("Trapdoor")!);
        finger.Tap(Find.Named("Lamp")!);
        show.Play(0.8f);
        Assert.NotNull(Find.Named("Ladder(Clone)"));
        Assert.Null(Find.Named("Light(Clone)"));

        finger.Tap(Find.Named("Lamp")!);
        show.Play(0.3f);
        Assert.NotNull(Find.Named("Light(Clone)"));
        Assert.False(Scenes.IsLoaded("Cellar"));
        show.Play(1);
        Assert.True(Scenes.IsLoaded("Cellar") && Scenes.IsLoaded("Room"));

        static void Cast()
        {
            Put(
                "Trapdoor",
                -3,
                new() { delayBeforeStartingThisStep = 0.5f, currentStepObj = new(Template("Ladder")) },
                new() { delayBeforeStartingThisStep = 1, nextSceneNeedsToLoad = new("Cellar", true) }
            );
            Put("Lamp", 3, new StepToExecute { currentStepObj = new(Template("Light")) });
        }

        static StageObject Template(string name) => new(name) { IsOn = false };

        static void Put(string name, float x, params StepToExecute[] steps)
        {
            var thing = new StageObject(name) { LocalPosition = new Vector3(x, 0, 0) };
            thing.Add(new BoxCollider(2, 2));
            thing.Add(new HqTransitionHandler(steps));
        }
    }
}
