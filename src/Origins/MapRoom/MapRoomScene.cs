/*
 * Stages the map room on its own: Cast builds the camera, back button and room, then Play starts
 * the music and tells the room that it is on show.
 */
using Corvanta.HQ;

namespace Corvanta.MapRoom;

/// <summary>The map room by itself. Its way back leads to the choice of children.</summary>
[Scene("MapRoom")]
[NeedsClassicChild]
public class MapRoomScene : Room
{
    /// <summary>
    /// Null until Cast has run; Play relies on it.
    /// </summary>
    MapRoomHandler room = null!;

    protected override IEnumerable<Asset> Needs => MapRoomHandler.Needs;

    protected override void Cast()
    {
        Put("Camera", new Camera()).Object.Tag = Camera.MainTag;
        Put("Volumes", new ChildsVolumes());
        var back = HQBackButton.PutOn(Put("Back button", new Canvas()));
        back.OnHandleClick += Leave;
        room = MapRoomHandler.PutIn(Put("Room"), back);
    }

    protected override Story Play()
    {
        DialoguePlayer.Instance!.PlayAmbient();
        room.OnTransitionedTo(HQRotationController.Scene.MapRoom);
        yield break;
    }

    static void Leave()
    {
        // Set before the load, so that it already stands when the next scene begins.
        Constants.LAUNCH_ONLY_PROFILE_SELECTION = true;
        Bundles.SceneManager.LoadScene(Onboarding.AppFlow.Controller.ChildProfileSelectionStateController.SceneName);
    }
}
