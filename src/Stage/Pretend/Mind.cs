namespace Corvanta.Stage;

/// <summary>Looks, makes up its mind and moves the hand, over and over. Each temper has a mind of its own.</summary>
abstract class Mind(Hand hand, Headway headway)
{
    const float SecondsBetweenLooks = 0.1f;
    const float SecondsOfPlay = 60;

    readonly Dictionary<Cue, int> filled = [];

    /// <summary>What it last did.</summary>
    public string? Deed { get; private set; }

    /// <summary>What it would need to go on, for the report.</summary>
    public virtual string? Lack => null;

    /// <summary>Until the finger sets out.</summary>
    protected virtual float Hesitation => Between(0.3f, 0.6f);

    protected Hand Hand => hand;

    protected Headway Headway => headway;

    protected Random Dice { get; } = Chance.NewGenerator();

    /// <summary>Its last cue was still there when the finger came.</summary>
    protected bool HasTouched { get; private set; }

    public Story Play()
    {
        while (true)
        {
            yield return Hand.Rest(SecondsBetweenLooks);
            yield return Wait.For((ParentsChoice() ?? AnyOf(CueRole.Asleep)) is { } chore ? Answer(chore) : Consider());
        }
    }

    /// <summary>In every frame, whatever the hand is busy with.</summary>
    public virtual void Watch() { }

    /// <summary>Does one thing about what it sees, or nothing.</summary>
    protected abstract Story Consider();

    /// <summary>The right thing, if there is one.</summary>
    protected Story DoAsAsked()
    {
        if (AnyOf(CueRole.Wanted) is { } wanted)
            yield return Wait.For(Answer(wanted));
    }

    /// <summary>Does as a cue asks.</summary>
    protected Story Answer(Sighting sighting)
    {
        yield return Wait.For(Approach(sighting));
        if (!HasTouched)
            yield break;
        if (sighting.Cue.Gesture is Gesture.Write)
            RememberFilled(sighting.Cue);
        Note(sighting.ToString());
        headway.NoteAnswer();
        yield return hand.Make(sighting.Cue.Gesture!, sighting.Cue.Object);
    }

    /// <summary>Makes a cue's gesture, or a share of it, with no hope of getting on.</summary>
    protected Story Try(Sighting sighting, float share = 1)
    {
        yield return Wait.For(Approach(sighting));
        if (HasTouched)
            yield return Wait.For(Make(sighting, share));
    }

    /// <summary>The same where the finger is already.</summary>
    protected Story Make(Sighting sighting, float share)
    {
        Note(share < 1 ? $"half of {sighting}" : sighting.ToString());
        yield return hand.Make(sighting.Cue.Gesture!, sighting.Cue.Object, share);
    }

    /// <summary>What lies under the finger leads out of the scene, or is for grown-ups.</summary>
    protected bool LeadsOut()
    {
        var under = Picking.Front(Hand.Position)?.Object;
        foreach (var cue in Cue.All)
            if (cue.Role is CueRole.Exit or CueRole.GrownUp && under?.IsWithin(cue.Object) == true)
                return true;
        return false;
    }

    protected void Note(string deed) => Deed = $"{deed} at {Clock.UnscaledTime:0.0} s";

    /// <summary>Even the best one is boring at some time.</summary>
    protected Sighting? AnyToy() => headway.SinceMovingOn < SecondsOfPlay ? AnyOf(CueRole.Toy) : null;

    protected Sighting? AnyOf(CueRole role, Predicate<Cue>? matters = null) =>
        Sighting.All(cue => cue.Role == role && matters?.Invoke(cue) != false) is [_, ..] some
            ? some[Dice.Next(some.Count)]
            : null;

    protected float Between(float low, float high) => float.Lerp(low, high, Dice.NextSingle());

    Story Approach(Sighting sighting)
    {
        var (role, gesture) = (sighting.Cue.Role, sighting.Cue.Gesture);
        yield return Hand.Rest(Hesitation);
        yield return hand.Reach(() => sighting.Cue.IsShown ? sighting.OnScreen : null);
        HasTouched = sighting.StillHolds && sighting.Cue.Role == role && sighting.Cue.Gesture == gesture;
    }

    Sighting? ParentsChoice() =>
        Sighting
            .All(cue => cue.Role == CueRole.GrownUp && filled.GetValueOrDefault(cue) != cue.Showing)
            .OrderBy(each => each.Cue.Gesture is not Gesture.Write)
            .ThenBy(each => each.Cue.Object.HierarchyOrder)
            .Cast<Sighting?>()
            .FirstOrDefault();

    void RememberFilled(Cue field)
    {
        foreach (var gone in filled.Keys.Where(each => each.IsDestroyed).ToList())
            filled.Remove(gone);
        filled[field] = field.Showing;
    }
}
