namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Everybody and everything in the room that a visit's story needs. <see cref="HomeRoomCast"/> makes it.</summary>
public sealed class HomeRoomBindings : Component
{
    public required HomeRoomSettings settings { get; init; }

    /// <summary>All that is seen, with its camera. It is off until the child comes in.</summary>
    public required StageObject Room { get; init; }
    public required Camera homeRoomCamera { get; init; }
    public required HomeRoomCameraController cameraController { get; init; }
    public required HomeRoomSceneTransition sceneTransitionHandler { get; init; }
    public required HRWorldSpaceBackButtonController backButtons { get; init; }

    public required PellixRobinHandler robinHandler { get; init; }
    public required HomeRoomPellixIdleController pellixIdleController { get; init; }
    public required Animator TableAnimator { get; init; }
    public required StageObject Rug { get; init; }

    public required HomeRoomFeatureHandler featureHandler { get; init; }
    public List<HomeRoomFeatureOutlineComponent> outlineComponents { get; } = [];
    public HomeRoomEnvironmentHandler environmentHandler { get; set; } = null!;

    public required HRMissionAreaDoorHandler missionAreaDoorHandler { get; init; }
    public required HRMissionAreaPreview HrMissionAreaPreview { get; init; }
    public required ScatterbotCollectionHandler scatterbotCollectionHandler { get; init; }
    public required HomeroomScaffoldingHandler scaffoldingHandler { get; init; }

    public StageObject Door => missionAreaDoorHandler.Doorway.Object;

    public StageObject BackButton => backButtons.canvasBackButton.Object;

    public PellixRobinDialogueSync Voice => robinHandler.PellixRobinDialogueSync;
}
