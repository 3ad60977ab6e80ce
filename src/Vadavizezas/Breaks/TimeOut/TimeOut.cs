using Corvanta.Vadavizeza.Certificate;

namespace Corvanta.Vadavizeza.TimeOut;

/// <summary>Ends the day's play: dusk falls on the room, and then the bots are put to bed.</summary>
public static class TimeOut
{
    /// <summary>A setting: the scene in which the time-out began.</summary>
    public const string CURRENT_SCENE_FLOW = "CurrentSceneFlow";

    public const int TOTAL_BOT_NEEDS_TO_BE_COLLECTED = 13;

    const float Depth = -10;

    public static StageObject? timeOutObj => Slot.Placed;

    static BreakSlot Slot => Theatre.Keep<State>().Slot;

    /// <summary>In the room that the child is in.</summary>
    public static void EndTheDay()
    {
        Countdown.instance?.PutToBed();
        // Its parents may read tonight how far it has come, also if that was on a trip.
        Certificates.RenewLearningPlan().Forget();
        InitTimeOut(Depth, setTimeOutDurationForCurrentChild: 0, howMuchTimeChildAlreadyPlayed: 1);
    }

    /// <summary>For whoever has nothing left but to invite the child. Answers whether night falls instead.</summary>
    public static bool EndsTheDayWhenLate()
    {
        if (Countdown.IsTooLateToInvite)
            EndTheDay();
        return Countdown.IsTooLateToInvite;
    }

    /// <param name="callback">Only if there is time left.</param>
    public static void InitTimeOut(
        float zCoordinate,
        float setTimeOutDurationForCurrentChild,
        float howMuchTimeChildAlreadyPlayed,
        Action? callback = null,
        bool isTimeOutAlreadyDone = false
    )
    {
        if (Slot.IsTaken)
            return;
        if (howMuchTimeChildAlreadyPlayed > setTimeOutDurationForCurrentChild)
            Show(zCoordinate, isTimeOutAlreadyDone).Forget();
        else
            DestroyTimeOut(callback);
    }

    public static void DestroyTimeOut(Action? callback = null)
    {
        timeOutObj?.Destroy();
        callback?.Invoke();
    }

    // It is shown even if the room has changed meanwhile: nobody asks a second time.
    static async Task Show(float depth, bool isAlreadyDone)
    {
        var placed = await Slot.Place(TimeOutObjectHandler.Template, depth);
        Settings.SetText(CURRENT_SCENE_FLOW, Scenes.Active.Name);
        placed!.Need<TimeOutObjectHandler>().InitTimeOutObj(Scenes.Active.Name, isAlreadyDone);
    }

    sealed class State
    {
        public BreakSlot Slot { get; } = new();
    }
}
