namespace Corvanta.Core;

/// <summary>The closed curtain, behind which the game starts.</summary>
[Scene(SceneName)]
public sealed class Bootstrapper : Storyboard
{
    public const string SceneName = "Bootstrapper";

    protected override IEnumerable<Asset> Needs => FrontCurtain.Needs;

    protected override void Cast() => FrontCurtain.Instance.BeginClosed();

    protected override Story Play()
    {
        // The first picture waits for nothing of this.
        yield return Wait.Frame;
        StartUp.ToFirstScreen().Forget();
    }
}
