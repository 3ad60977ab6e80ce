namespace Corvanta.Dovodizudud.FrontDoor;

/// <summary>While the knocker waits, it chimes once in every pass of its swing.</summary>
public sealed class FrontDoorButtonBehaviour : Component
{
    public void OnStateEnter(float stateLength) => StartRoutine(ChimeEvery(stateLength));

    public void OnStateExit() => StopAllRoutines();

    static Story ChimeEvery(float seconds)
    {
        while (true)
        {
            yield return Wait.Seconds(seconds);
            FrontDoorAudioDB.AudioClips.SFX_DoorHandleGlow.Play();
        }
    }
}
