using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;

namespace Corvanta.EyeRobot.Impl;

/// <summary>The break by itself, without waiting for its time. It leads on to the child's world.</summary>
[Scene("EyeRobot")]
[NeedsClassicChild]
public sealed class EyeRobotTrial : Storyboard
{
    BackToWorld back = null!;

    protected override IEnumerable<Asset> Needs =>
        [WelcomeScenery.Sheet, Widget.Kit, .. CloudTransitionHandlerInUICanvas.Needs, .. EyeRobotNew.Needs];

    protected override void Cast()
    {
        Put("Room", new SpriteRenderer(WelcomeScenery.Dawn), Screen.Spot(0, 0));
        var buttons = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        back = BackToWorld.PutOn(buttons, Put("Clouds", new CloudTransitionHandlerInUICanvas()));
    }

    protected override Story Play()
    {
        var exercise = Put("Break", new EyeRobotNew());
        yield return Wait.For(exercise.StartEyeRobot());
        exercise.Object.Destroy();
        back.Leave();
    }
}
