namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Quiet"/>
sealed class QuietMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    // A hint often plays while nothing can be touched, so it is kept in mind until it has been followed.
    readonly List<StageObject> hinted = [];

    public override string Lack =>
        hinted is [.., var last] ? $"A hint pointed at {last.Path}." : "It waits for a hint.";

    public override void Watch()
    {
        hinted.RemoveAll(static target => !target.IsActive);
        foreach (var cue in Cue.All)
            if (cue is { Hinted: { } target, IsShown: true } && !hinted.Contains(target) && Sight.Shows(cue.Object))
                hinted.Add(target);
    }

    protected override Story Consider()
    {
        if ((AnyOf(CueRole.Wanted, IsHinted) ?? AnyOf(CueRole.Exit, IsHinted)) is not { } choice)
            yield break;
        yield return Wait.For(Answer(choice));
        if (!HasTouched)
            yield break;
        // The scene hears of the release in the next frame, and only then takes its hint away.
        yield return Hand.Rest(0.1f);
        hinted.Clear();
    }

    bool IsHinted(Cue cue) => hinted.Exists(target => IsMeant(cue, target));

    static bool IsMeant(Cue cue, StageObject target) =>
        cue.Object.IsWithin(target)
        || target.IsWithin(cue.Object)
        || (cue.Gesture is Gesture.Drag drag && drag.To == target);
}
