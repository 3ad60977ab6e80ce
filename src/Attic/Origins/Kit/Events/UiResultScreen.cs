using Corvanta.Look.Widgets;

namespace Corvanta.Zadarid;

/// <summary>After a hunt for bunnies: how well it went, the best so far, and the way back into the garden.</summary>
public sealed class UiResultScreen : Component
{
    const string Hunt = "CatchThePet";

    public static void OnClickRestart() => Scenes.Load(Hunt);

    protected override void OnCreated()
    {
        var canvas = Object.Add(new Canvas());
        canvas.PutLabel($"{PlayerData.pScore}", Canvas.Spot(960, 420), size: 160);
        canvas.PutLabel($"{PlayerData.pHighScore}", Canvas.Spot(960, 600), size: 80);
        canvas.PutRoundButton(Sign.Again, Canvas.Spot(960, 840), Colour.Marigold).Clicked.Add(OnClickRestart);
    }
}
