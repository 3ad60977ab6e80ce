/*
 * Flies the camera through the door when OnDoorOpen2 is raised, the same event that starts the
 * paper transition. A signal at the very end of the flight pauses that transition and starts the
 * loader's theme song story. The handler is tied to the event only while the component is enabled.
 */
using Corvanta.Dovodizudud.FrontDoor;
using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Dovodizudud;

/// <summary>The flight through the open door, at whose end the theme song is called for.</summary>
public sealed class FrontDoorCameraTransition(Camera camera, FrontDoorSceneLoader sceneLoader) : Component
{
    public TimelinePlayer TransitionTimelineDirector { get; private set; } = null!;

    public void StartTransition() => TransitionTimelineDirector.Play();

    public void PlayThemeSong()
    {
        // Pausing shuts the sheet and turns the garden off, so it is raised before the room is
        // activated.
        FrontDoorSceneTransition.Events.Raise(nameof(FrontDoorSceneTransition.PauseTransition), this);
        sceneLoader.LoadThemeSong().Start(this);
    }

    protected override void OnCreated() =>
        TransitionTimelineDirector = Object.Add(
            new TimelinePlayer(
                new Timeline("Flight")
                {
                    new AnimationTrack("Camera", camera) { { 0, DoorMoves.FlyIn } },
                    new SignalTrack("Signals") { { DoorMoves.FlyIn.Length, PlayThemeSong } },
                }
            )
        );

    protected override void OnEnabled() => FrontDoorEventHandler.OnDoorOpen2 += StartTransition;

    protected override void OnDisabled() => FrontDoorEventHandler.OnDoorOpen2 -= StartTransition;
}
