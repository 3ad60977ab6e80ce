namespace Corvanta.Game.Tests;

/// <summary>Whether a question that nobody has begun has an empty board: nothing of an earlier one lies there ready.</summary>
sealed class Leftovers(PlayedGame game)
{
    const float Near = 0.3f;

    // What was to be carried may be in its place by now.
    readonly HashSet<StageObject> carried = [];
    Question? asked;
    bool isDue;

    public List<string> Faults { get; } = [];

    /// <summary>In every frame.</summary>
    public void Look()
    {
        if (game.AskedNow is { } now && now != asked)
            (asked, isDue) = (now, !game.GoesOn && !game.Has(Habit.LaysSome));
        Cue? next = null;
        foreach (var cue in Cue.All)
            if (cue is { Gesture: Gesture.Drag, IsShown: true })
            {
                carried.Add(cue.Object);
                next = cue.IsAsked ? cue : next;
            }
        if (!isDue || next is not { Gesture: Gesture.Drag { To: var place } } || !InputController.InputAvailable)
            return;
        isDue = false;
        foreach (var thing in Find.All<Interactable>().Select(thing => thing.Object))
            if (!carried.Contains(thing) && IsAlike(thing, next.Object) && LiesBeside(place, thing))
                Faults.Add($"At {Clock.Time:0.0} s {thing.Path} lies there, and \"{asked}\" has only begun.");
    }

    // A board has several places of a kind.
    static bool LiesBeside(StageObject wanted, StageObject thing) =>
        wanted.Parent?.Children.Any(place =>
            IsAlike(place, wanted) && Vector2.Distance(place.Position.AsVector2(), thing.Position.AsVector2()) < Near
        ) == true;

    // "Gap 1" and "Gap 2".
    static bool IsAlike(StageObject one, StageObject other) => one.Name.Split(' ')[0] == other.Name.Split(' ')[0];
}
