using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Dovodizudud.Homeroom;

public enum PellixIdleType
{
    PreDoorIdle,
    PostDoorIdle,
}

/// <summary>While Robin rests he looks about and winds himself up; once the door is there, he points at it.</summary>
public sealed class HomeRoomPellixIdleController(Animator robin, HomeRoomSettings settings) : Component
{
    static readonly string[] beforeTheDoor = ["RobinIdle2_Left", "RobinIdle2_Right", "RobinIdle3"];
    static readonly string[] afterTheDoor = ["RobinLookDoor_Start"];

    public void InitializePellixIdleRoutine(PellixIdleType type)
    {
        StopPellixIdleRoutine();
        StartRoutine(PellixIdleRoutine(type == PellixIdleType.PostDoorIdle ? afterTheDoor : beforeTheDoor));
    }

    public void StopPellixIdleRoutine() => StopAllRoutines();

    Story PellixIdleRoutine(string[] idles)
    {
        while (true)
        {
            yield return Wait.Seconds(
                Chance.Range(settings.robinMinTimeBeforeIdleChange, settings.robinMaxTimeBeforeIdleChange)
            );
            if (robin.StateName == RobinMoves.Idle)
                yield return robin.Fire(idles.Random());
        }
    }
}
