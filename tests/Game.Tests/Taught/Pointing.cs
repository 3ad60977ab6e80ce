namespace Corvanta.Game.Tests;

/// <summary>Whether hints point at what is right.</summary>
sealed class Pointing
{
    readonly HashSet<string> faults = [];

    public IEnumerable<string> Faults => faults;

    public void Look()
    {
        foreach (var hint in Cue.All)
            if (hint is { Hinted: { } target, IsShown: true } && IsWrong(target))
                faults.Add($"At {Clock.Time:0} s a hint points at {target.Path}, which is wrong.");
    }

    // Some things are right in one place, and wrong in another.
    static bool IsWrong(StageObject target)
    {
        if (IsWrongPlace(target))
            return true;
        var isWrong = false;
        foreach (var cue in Cue.All)
            if (cue is { Gesture: not null, IsShown: true } && (cue.Object == target || LeadsTo(target, cue)))
            {
                if (cue.Role != CueRole.Wrong)
                    return false;
                isWrong = true;
            }
        return isWrong;
    }

    // What is wanted belongs to another place of its kind.
    static bool IsWrongPlace(StageObject target)
    {
        var belongsBeside = false;
        foreach (var cue in Cue.All)
            if (cue is { Gesture: Gesture.Drag { To: var place }, Role: CueRole.Wanted, IsShown: true })
            {
                if (place == target)
                    return false;
                belongsBeside |= place.Parent == target.Parent && place.Name == target.Name;
            }
        return belongsBeside;
    }

    static bool LeadsTo(StageObject place, Cue cue) => cue.Gesture is Gesture.Drag drag && drag.To == place;
}
