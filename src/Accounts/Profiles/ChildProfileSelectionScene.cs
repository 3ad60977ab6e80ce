using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Accounts;

/// <summary>The viaduct, where Robin waits for a family that is logged in.</summary>
[Scene(ChildProfileSelectionStateController.SceneName)]
[NeedsStartedGame]
public sealed class ChildProfileSelectionScene : Storyboard
{
    Actor robin = null!;

    protected override IEnumerable<Asset> Needs => [ProfileScenery.Sheet, Robin.Front];

    protected override void Cast()
    {
        Put("Valley", new SpriteRenderer(ProfileScenery.Valley), Screen.Spot(0, 0));
        robin = Put("Robin", new Actor(Robin.Front), Screen.Spot(1650, ProfileScenery.Rails));
    }

    protected override Story Play()
    {
        yield return Wait.Seconds(0.5f);
        yield return robin.Play("wave");
        Object.Add(Cue.End());
    }
}
