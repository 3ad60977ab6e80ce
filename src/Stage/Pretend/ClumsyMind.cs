/*
 * Answers what is asked, but commits blunders on the way. Consider tries the blunders in a fixed
 * order and, when none is committed, ends in GetThere, which answers and then draws anew what may
 * go wrong next. Two sets carry this between calls: due holds the blunders still to come, made
 * those committed at least once.
 */
namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Clumsy"/>
sealed class ClumsyMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    const float BlunderChance = 0.4f;
    const float FidgetChance = 0.15f;

    // Each kind of blunder is made at its first opportunity, so that the shortest game meets them all.
    readonly HashSet<Blunder> made = [];
    readonly HashSet<Blunder> due = [.. Enum.GetValues<Blunder>()];

    enum Blunder
    {
        StrayTap,
        Toy,
        HalfWay,
        WrongAnswer,
        DoubleTap,
    }

    protected override Story Consider()
    {
        if (AnyOf(CueRole.Wanted) is not { } wanted)
            return Fidget();
        if (Commits(Blunder.StrayTap))
            return StrayTap();
        if (AnyOf(CueRole.Toy) is { } toy && Commits(Blunder.Toy))
            return Try(toy);
        if (wanted.Cue.Gesture is Gesture.Drag or Gesture.Trace && Commits(Blunder.HalfWay))
            return Try(wanted, share: Between(0.3f, 0.6f));
        if (AnyOf(CueRole.Wrong) is { } wrong && Commits(Blunder.WrongAnswer))
            return Try(wrong);
        return GetThere(wanted);
    }

    /// <summary>Nothing is asked: somebody is speaking, perhaps.</summary>
    Story Fidget()
    {
        if (Dice.NextSingle() > FidgetChance)
            yield break;
        var isToy = Sighting.All().Count > 0 && Dice.Next(2) == 0;
        yield return Wait.For(isToy && AnyToy() is { } toy ? Try(toy) : StrayTap());
    }

    Story StrayTap()
    {
        var place = new Vector2(Between(0, Screen.Width), Between(0, Screen.Height));
        yield return Hand.Reach(() => place);
        yield return Wait.For(TapUnlessForbidden());
    }

    Story GetThere(Sighting wanted)
    {
        // Read before the answer plays, since the cue's gesture can change meanwhile.
        var isTap = wanted.Cue.Gesture is Gesture.Press;
        yield return Wait.For(Answer(wanted));
        if (!HasTouched)
            yield break;
        if (isTap && Commits(Blunder.DoubleTap))
        {
            yield return Hand.Rest(Between(0.05f, 0.15f));
            yield return Wait.For(TapUnlessForbidden());
        }
        due.Clear();
        // A blunder not yet made is due for certain, any other with a chance of 0.4: once all five
        // are made, about two are due after each answer.
        due.UnionWith(
            Enum.GetValues<Blunder>().Where(each => !made.Contains(each) || Dice.NextSingle() < BlunderChance)
        );
    }

    Story TapUnlessForbidden()
    {
        if (LeadsOut())
            yield break;
        Note($"a stray tap on {Picking.Front(Hand.Position)?.Object.Path ?? "nothing"}");
        yield return Hand.Tap();
    }

    /// <summary>
    /// Asking spends the blunder, so callers check first that there is an opportunity; a toy that
    /// is not there would otherwise use up Blunder.Toy.
    /// </summary>
    bool Commits(Blunder blunder)
    {
        made.Add(blunder);
        return due.Remove(blunder);
    }
}
