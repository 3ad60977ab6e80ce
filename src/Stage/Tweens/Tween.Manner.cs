namespace Corvanta.Stage;

// The rest of the sentence: how it goes, what it is called, what follows.
public abstract partial class Tween
{
    const int Endless = int.MaxValue;

    Ease ease;
    Repeat repeat;
    int passes = 1;
    float delay;
    float? speed;
    bool unscaled;
    Action? whenMoved;
    Action? whenComplete;
    Action? whenOver;

    enum Repeat
    {
        FromStart,
        ThereAndBack,
        AddingUp,
    }

    /// <summary>Any value; two ids are the same if type and value are.</summary>
    public object? Id { get; private set; }

    /// <summary>In a group it is found through <see cref="Tweens.In(string)"/>, and no longer through its scene.</summary>
    public string? Group
    {
        get => field ?? sequence?.Group;
        private set;
    }

    public Tween Eased(Ease ease) => Having(out this.ease, ease);

    /// <summary>It starts from whatever the value is after this wait.</summary>
    public Tween After(float seconds) => TakeBack().Having(out delay, seconds);

    /// <summary>Its time follows from the way: so many units, or degrees, a second.</summary>
    public Tween AtSpeed(float perSecond)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(perSecond);
        return TakeBack().Having(out speed, perSecond);
    }

    /// <summary>It goes on while the game is paused.</summary>
    public Tween Unscaled() => Having(out unscaled, true);

    /// <summary>So many passes in all.</summary>
    public Tween Times(int passes) => Having(out this.passes, Math.Max(1, passes));

    public Tween Forever() => Times(Endless);

    /// <summary>Every second pass runs backwards. There are two, unless <see cref="Times"/> says more.</summary>
    public Tween ThereAndBack() => Times(Math.Max(2, passes)).Having(out repeat, Repeat.ThereAndBack);

    /// <summary>Each pass goes on from where the one before has ended.</summary>
    public Tween AddingUp() => Having(out repeat, Repeat.AddingUp);

    public Tween Named(object id)
    {
        Id = id;
        return this;
    }

    public Tween InGroup(string group)
    {
        Group = group;
        return this;
    }

    /// <summary>Called after each of its steps.</summary>
    public Tween Meanwhile(Action call) => Having(out whenMoved, whenMoved + call);

    /// <summary>Called when it arrives or is completed, not when it is killed.</summary>
    public Tween Then(Action call) => Having(out whenComplete, whenComplete + call);

    /// <summary>Called once, however it ends.</summary>
    public Tween Finally(Action call) => Having(out whenOver, whenOver + call);

    /// <summary>A sequence in which the other one follows.</summary>
    public virtual Sequence Then(Tween next) => AsSequence().Then(next);

    /// <summary>A sequence in which the other one plays alongside.</summary>
    public virtual Sequence With(Tween other) => AsSequence().With(other);

    Sequence AsSequence()
    {
        var made = new Sequence(Target) { Id = Id, Group = Group };
        made.unscaled = unscaled;
        return made.Then(this);
    }

    Tween Having<T>(out T setting, T value)
    {
        setting = value;
        return this;
    }
}
