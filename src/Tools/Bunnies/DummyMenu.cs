/*
 * Offers one button for each scene name, at heights 400, 600 and 800, and a click passes that name
 * to Intermission.GoOnTo; the menu lists itself too, so it can be reopened.
 */
using Corvanta.Look.Widgets;
using Corvanta.PetRoom;

namespace Corvanta.CatchThePet;

/// <summary>Straight to the bunnies.</summary>
[Scene("DummyMenu")]
[NeedsHidingBunny]
public sealed class DummyMenu : Storyboard
{
    protected override IEnumerable<Asset> Needs => [Widget.Kit];

    protected override void Cast()
    {
        Object.Add(Cue.End());
        var canvas = Put("Menu", new Canvas());
        var scenes = new[] { "CatchThePet", PetRoomSceneLoader.SceneName, "DummyMenu" };
        foreach (var (i, scene) in scenes.Index())
            canvas.PutTextButton(scene, Canvas.Spot(960, 400 + 200 * i)).Clicked.Add(() => Intermission.GoOnTo(scene));
    }
}
