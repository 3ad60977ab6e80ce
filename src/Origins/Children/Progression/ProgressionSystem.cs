using Corvanta.ProgressionSystem.Schema;

namespace Corvanta.ProgressionSystem;

/// <summary>
/// The playing child's way through the levels: finished activities become points, and points levels with rewards.
/// Classic code calls it <c>Progression</c>, since its own name is also that of its namespace.
/// </summary>
public static class ProgressionSystem
{
    public static bool IsInitialized => Kept.Schema != null;

    /// <summary>All below may be used only if this holds.</summary>
    public static bool HasLoadedData => Kept.Engine != null;

    public static bool IsStarted => Engine.IsStarted;

    public static int CurrentLevel => Engine.CurrentLevel;

    /// <summary>The child's grade at this level. It is saved with the level's next change.</summary>
    public static int? Grade
    {
        get => Engine.Grade;
        set => Engine.Grade = value;
    }

    /// <summary>Those collected since the level before.</summary>
    public static int CurrentPoints => Engine.CurrentPoints;

    /// <summary>How far the child has come to the next level, from 0 to 1.</summary>
    public static float Completion => Engine.Completion;

    public static bool HasFinishedAllLevels => Engine.HasFinishedAllLevels;

    static State Kept => Theatre.Keep<State>();

    static ProgressionSystemImpl Engine => Kept.Engine ?? throw new ProgressionSystemNotLoadedException();

    public static void Initialize(ProgressionSchema schema)
    {
        ArgumentNullException.ThrowIfNull(schema);
        Kept.Schema = schema;
    }

    public static void LoadData(IProgressionDataStorageProvider provider) =>
        Kept.Engine = new ProgressionSystemImpl(provider, Kept.Schema!);

    public static void UnloadData() => Kept.Engine = null;

    /// <inheritdoc cref="ProgressionSystemImpl.PointsFor"/>
    public static int PointsFor(string classification, string key) => Engine.PointsFor(classification, key);

    /// <summary>Has a finished activity counted at the next <see cref="EventCheck"/>.</summary>
    public static void RecordActivity(string classification, string key) => Engine.RecordActivity(classification, key);

    /// <summary>Turns what was recorded since the last check into points, and tells what came of it.</summary>
    public static EventResponse EventCheck() => Engine.EventCheck();

    /// <summary>Back to a child that has not started, so that the story can be played again.</summary>
    public static void FreshStart() => Engine.FreshStart();

    public static void SetStarted() => Engine.SetStarted();

    public static void Debug() => Engine.Debug();

    sealed class State
    {
        public ProgressionSchema? Schema { get; set; }

        public ProgressionSystemImpl? Engine { get; set; }
    }
}
