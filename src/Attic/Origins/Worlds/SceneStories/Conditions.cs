using Corvanta.Zadarid.Passport;

namespace Corvanta.WorldScreens.VCT;

/// <summary>An animator plays a certain state.</summary>
public sealed class VCTConditionAnimatorEnterState(string _stateName, Animator? _animator = null) : VCTCondition
{
    public override bool Check() => _animator.Or(this).StateName == _stateName;
}

/// <summary>In one frame only, after a button was pressed.</summary>
public sealed class VCTConditionButtonClicked(Button? _button = null) : VCTCondition
{
    bool _clicked;

    public override bool Check() => _clicked;

    protected override void OnFirstFrame() => _button.Or(this).Clicked.Add(Note);

    protected override void LateUpdate() => _clicked = false;

    protected override void OnDestroyed() => (_button ?? Object.Get<Button>())?.Clicked.Remove(Note);

    void Note() => _clicked = true;
}

/// <summary>In one frame only, after a thing was tapped.</summary>
public sealed class VCTConditionColliderClicked(Collider? _collider = null) : VCTCondition
{
    OnPointerClickHelper? taps;
    bool _clicked;

    public override bool Check() => _clicked;

    protected override void OnFirstFrame()
    {
        var touched = _collider.Or(this).Object;
        taps = touched.Get<OnPointerClickHelper>() ?? touched.Add(new OnPointerClickHelper());
        taps.OnEventClick.Add(Note);
    }

    protected override void LateUpdate() => _clicked = false;

    protected override void OnDestroyed() => taps?.OnEventClick.Remove(Note);

    void Note() => _clicked = true;
}

/// <summary>All of several conditions, or any of them.</summary>
public sealed class VCTConditionCompound(VCTConditionCompound.Type _type, params VCTCondition[] _conditions)
    : VCTCondition
{
    public enum Type
    {
        AND,
        OR,
    }

    public override bool Check() =>
        _type switch
        {
            Type.AND => Array.TrueForAll(_conditions, condition => condition.Check()),
            Type.OR => Array.Exists(_conditions, condition => condition.Check()),
            // A number without a name, as only damaged content could bring it.
            _ => throw new NotImplementedException($"{_type}"),
        };
}

public sealed class VCTConditionNotCondition(VCTCondition _condition) : VCTCondition
{
    public override bool Check() => !_condition.Check();
}

/// <summary>The passport has come and gone since the scene began.</summary>
public sealed class VCTConditionPassportHasSlideDown(PassportController? _passport = null) : VCTCondition
{
    PassportController? watched;
    bool _didSlideDown;

    public override bool Check() => _didSlideDown;

    protected override void OnFirstFrame()
    {
        watched = _passport.Or(this);
        watched.PassportDidSlideDown += Note;
    }

    protected override void OnDestroyed() => watched?.PassportDidSlideDown -= Note;

    void Note() => _didSlideDown = true;
}

/// <summary>A timeline has come to its end.</summary>
public sealed class VCTConditionTimelineFinished(TimelinePlayer? _playableDirector = null) : VCTCondition
{
    public override bool Check() => _playableDirector.Or(this) is var player && player.Time >= player.Duration;
}

/// <summary>The child has not seen this world before: see <see cref="VCTBehaviourPersistWorldLoaded"/>.</summary>
public sealed class VCTConditionWorldSceneFirstLoad(string _worldName) : VCTCondition
{
    internal const string KEY = nameof(VCTConditionWorldSceneFirstLoad);

    public override bool Check() => Settings.GetInt($"{KEY}_{_worldName}") == 0;
}
