/*
 * Actions that a scene story can run through Execute, on machines, animators, timelines, figures
 * and objects. They start something and return without waiting for it, so a story that must wait
 * needs a condition, such as VCTConditionTimelineFinished after VCTBehaviourPlayTimeline. Optional
 * targets are looked up at each Execute, not stored. The compounds hold other behaviours and run
 * one of them at a time.
 */
using Corvanta.Zadarid.Passport;

namespace Corvanta.WorldScreens.VCT;

/// <summary>Of the machine among its parents, unless another is named.</summary>
public sealed class VCTBehaviourChangeToState(string _stateName, PersistentFSM? _fsm = null) : VCTBehaviour
{
    /// <summary>
    /// A named machine comes first, then one among the parents; with neither, it throws with the
    /// object's name.
    /// </summary>
    public override void Execute() =>
        (
            _fsm
            ?? Object.GetInParents<PersistentFSM>()
            ?? throw new InvalidOperationException($"State machine reference not set in {Object.Name}")
        ).ChangeState(_stateName);
}

public abstract class VCTBehaviourCompound(VCTBehaviour[] _behaviours) : VCTBehaviour
{
    protected IReadOnlyList<VCTBehaviour> Behaviours => _behaviours;
}

/// <summary>One of several, as chance wants it.</summary>
public sealed class VCTBehaviourCompoundRandom(params VCTBehaviour[] _behaviours) : VCTBehaviourCompound(_behaviours)
{
    public override void Execute() => Chance.Pick(Behaviours).Execute();
}

/// <summary>One of several, in turn.</summary>
public sealed class VCTBehaviourCompoundSequential(params VCTBehaviour[] _behaviours)
    : VCTBehaviourCompound(_behaviours)
{
    /// <summary>
    /// Kept between calls, so the turn goes on where it last stood.
    /// </summary>
    int _index;

    public override void Execute()
    {
        // Needs at least one behaviour, as index 0 of an empty list throws.
        Behaviours[_index].Execute();
        // With three behaviours the index runs 0, 1, 2, then (2 + 1) % 3 = 0. It moves only after
        // Execute returns, so one that throws is tried again next time.
        _index = (_index + 1) % Behaviours.Count;
    }
}

/// <summary>The passport comes and is stamped. The story goes on meanwhile.</summary>
public sealed class VCTBehaviourPassportStampWorld(
    string _worldName,
    int _passportShowDurationMs = 5000,
    PassportController? _passport = null
) : VCTBehaviour
{
    public override void Execute()
    {
        var passport = _passport.Or(this);
        // Started on the passport, so the routine belongs to it and not to this behaviour.
        passport.StartRoutine(passport.StampPassportForWorld(_worldName, _passportShowDurationMs));
    }
}

/// <summary>From now on the child has seen this world.</summary>
public sealed class VCTBehaviourPersistWorldLoaded(string _worldName) : VCTBehaviour
{
    /// <summary>
    /// The key must match the one that VCTConditionWorldSceneFirstLoad reads; after this 1, its
    /// test for 0 fails.
    /// </summary>
    public override void Execute() => Settings.SetInt($"{VCTConditionWorldSceneFirstLoad.KEY}_{_worldName}", 1);
}

public sealed class VCTBehaviourPlayAnimationBool(string _parameterName, bool _value, Animator? _animator = null)
    : VCTBehaviour
{
    public override void Execute() => _animator.Or(this).Set(_parameterName, _value);
}

public sealed class VCTBehaviourPlayAnimationTrigger(string _parameterName, Animator? _animator = null) : VCTBehaviour
{
    public override void Execute() => _animator.Or(this).Fire(_parameterName);
}

public sealed class VCTBehaviourPlayCharacterDialog(string _dialogName, CharacterWithDialogs? _character = null)
    : VCTBehaviour
{
    /// <summary>
    /// The figure throws if it has no dialog of this name.
    /// </summary>
    public override void Execute() => _character.Or(this).PlayDialog(_dialogName);
}

public sealed class VCTBehaviourPlayTimeline(TimelinePlayer? _director = null) : VCTBehaviour
{
    public override void Execute() => _director.Or(this).Play();
}

public sealed class VCTBehaviourStopTimeline(TimelinePlayer? _director = null) : VCTBehaviour
{
    public override void Execute() => _director.Or(this).Stop();
}

public sealed class VCTBehaviourSetActive(bool _active = true, StageObject? _object = null) : VCTBehaviour
{
    /// <summary>
    /// Without a named object it switches its own.
    /// </summary>
    public override void Execute() => (_object ?? Object).IsOn = _active;
}

public sealed class VCTBehaviourSceneEvent : VCTBehaviour
{
    public CallList Event { get; init; } = [];

    public override void Execute() => Event.Run(this);
}
