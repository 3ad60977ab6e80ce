using Corvanta.Look.Screens;

namespace Corvanta.EyeRobot.Impl;

/// <summary>The break by itself, without waiting for its time.</summary>
[Scene("EyeRobot")]
[NeedsClassicChild]
public sealed class EyeRobotTrial : Storyboard
{
    protected override IEnumerable<Asset> Needs => [BuildingSiteScenery.Sheet, .. EyeRobotNew.Needs];

    protected override void Cast() => Put("Room", new SpriteRenderer(BuildingSiteScenery.Site), Screen.Spot(0, 0));

    protected override Story Play()
    {
        yield return Wait.For(Put("Break", new EyeRobotNew()).StartEyeRobot());
        Object.Add(Cue.End());
    }
}
