using Corvanta.Services.GameData;
using Zadarid.GameData.EyeRobot;

namespace Corvanta.Vadavizeza.EyeExercise;

/// <summary>A rest for the eyes between two games, when the last one was long enough ago.</summary>
public static class EyeExercises
{
    /// <summary>A setting: the clock's ticks at the end of the last one.</summary>
    public const string LAST_LAUNCHED_TIME = "EyeExerciseLastLaunchedTime";

    /// <summary>One is due after more than so many whole minutes.</summary>
    public static ref float EYE_EXERCISE_TIME_DURATION => ref Theatre.Keep<State>().Minutes;

    public static StageObject? eyeExerciseObj => Slot.Placed;

    static BreakSlot Slot => Theatre.Keep<State>().Slot;

    // A grown-up can switch the breaks off for each child.
    static bool IsWanted =>
        ModuleRegistry.Instance.GetModuleOrNull<IGameDataService>()?.GetGameData<EyeRobotData>().Status ?? true;

    /// <param name="objectOnTopEENeedToShow">What steps back meanwhile.</param>
    /// <param name="uiButtonAnim">Plays "MoveUp" if an exercise is due.</param>
    /// <param name="callback">At once, or after the exercise. Not if the room has gone by then.</param>
    public static void InitExercise(
        float zCoordinate,
        List<StageObject> objectOnTopEENeedToShow,
        Animator? uiButtonAnim,
        Action callback
    )
    {
        if (Slot.IsTaken || !IsDue() || !IsWanted)
        {
            callback();
            return;
        }
        uiButtonAnim?.Play("MoveUp");
        Show(zCoordinate, objectOnTopEENeedToShow, callback).Forget();
    }

    public static void DestroyExercise(Action callback)
    {
        if (eyeExerciseObj is { } exercise)
        {
            StoreTime();
            exercise.Destroy();
        }
        callback();
    }

    static bool IsDue()
    {
        var now = Clock.UtcNow.Ticks;
        if (long.TryParse(Settings.GetText(LAST_LAUNCHED_TIME), out var last) && last > 0 && last <= now)
            return (now - last) / TimeSpan.TicksPerMinute > EYE_EXERCISE_TIME_DURATION;
        StoreTime();
        return false;
    }

    static void StoreTime() => Settings.SetText(LAST_LAUNCHED_TIME, Clock.UtcNow.Ticks.ToString());

    static async Task Show(float depth, List<StageObject> behind, Action callback)
    {
        var room = Scenes.Active;
        try
        {
            var placed = await Slot.Place(BuiltIn.Need<Template>(EEObjectHandler.Address), depth, () => room.IsLoaded);
            placed?.Need<EEObjectHandler>().StartExercise(behind, callback);
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            Log.Error(error);
            DestroyExercise(callback);
        }
    }

    sealed class State
    {
        public BreakSlot Slot { get; } = new();
        public float Minutes = 20;
    }
}
