namespace Corvanta.Stage;

/// <summary>At a moment of a clip, a marked operation is called on the object that plays it.</summary>
public sealed record ClipEvent(float Time, string Operation, object? Argument = null)
{
    internal Call On(StageObject target) => new(target, Operation, Argument);
}

/// <summary>Gives events to clips of any kind.</summary>
public static class ClipEvents
{
    public static T Calling<T>(this T clip, float time, string operation, object? argument = null)
        where T : AnimationClip =>
        clip with
        {
            Events = [.. clip.Events.Append(new ClipEvent(time, operation, argument)).OrderBy(each => each.Time)],
        };
}
