using Corvanta.Look.Screens;

namespace Corvanta.EyeRobot.Impl;

/// <summary>The break by itself, without waiting for its time.</summary>
[Scene("EyeRobot")]
[NeedsClassicChild]
public sealed class EyeRobotTrial : Storyboard
{
    protected override IEnumerable<Asset> Needs => [BuildingSiteScenery.Sheet, .. EyeRobotNew.Needs];

    protected override void Cast() =>
        Put("Room", new SpriteRenderer(BuildingSiteScenery.Site), Screen.Spot(0, 0))
            .With(new Tappable { Tapped = { () => Particles.Burst(ParticleKind.Sparks, Input.InWorld) } });

    protected override Story Play()
    {
        var exercise = Put("Break", new EyeRobotNew());
        yield return Wait.For(exercise.StartEyeRobot());
        exercise.Object.Destroy();
        Object.Add(Cue.End());
    }
}
