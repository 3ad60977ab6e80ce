using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Accounts;

/// <summary>Where Pellix greets a family that is not logged in.</summary>
[Scene(SignupLoginStateController.SceneName)]
[NeedsStartedGame]
public sealed class SignupLoginScene : Storyboard
{
    Actor pellix = null!;

    protected override IEnumerable<Asset> Needs => [WelcomeScenery.Sheet, Pellix.Front];

    protected override void Cast()
    {
        Put("Dawn", new SpriteRenderer(WelcomeScenery.Dawn), Screen.Spot(0, 0));
        pellix = Put("Pellix", new Actor(Pellix.Front), Screen.Spot(WelcomeScenery.Stump.X, WelcomeScenery.Stump.Y));
    }

    protected override Story Play()
    {
        yield return Wait.Seconds(0.5f);
        yield return pellix.Play("wave");
        Object.Add(Cue.End());
    }
}
