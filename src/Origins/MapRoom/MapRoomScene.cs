using Corvanta.HQ;

namespace Corvanta.MapRoom;

/// <summary>The map room by itself. Its way back leads to the choice of children.</summary>
[Scene("MapRoom")]
[Scene("MapRoomHalfOpen", 3, false, false)]
[Scene("MapRoomAllOpen", 7, false, false)]
[Scene("MapRoomNewPlace", 2, true, false)]
[Scene("MapRoomMoon", 6, true, false)]
[Scene("MapRoomAsteroid", 2, false, true)]
[StandsInFor("HQ-3in1")]
[NeedsClassicChild]
public sealed class MapRoomScene : Storyboard
{
    readonly MapRoomData? data;
    MapRoomHandler room = null!;

    public MapRoomScene() { }

    /// <inheritdoc cref="MapRoomData"/>
    public MapRoomScene(int level, bool showNewLocationEvent, bool showRevoVer) =>
        data = new(level, showNewLocationEvent, showRevoVer);

    protected override IEnumerable<Asset> Needs => MapRoomHandler.Needs;

    protected override void Cast()
    {
        data?.Apply();
        Put("Camera", new Camera()).Object.Tag = Camera.MainTag;
        Put("Volumes", new ChildsVolumes());
        var back = HQBackButton.PutOn(Put("Back button", new Canvas()));
        back.OnHandleClick += Leave;
        room = MapRoomHandler.PutIn(Put("Room"), back);
    }

    protected override Story Play()
    {
        room.OnTransitionedTo(HQRotationController.Scene.MapRoom);
        yield break;
    }

    static void Leave()
    {
        Constants.LAUNCH_ONLY_PROFILE_SELECTION = true;
        Bundles.SceneManager.LoadScene(Onboarding.AppFlow.Controller.ChildProfileSelectionStateController.SceneName);
    }
}
