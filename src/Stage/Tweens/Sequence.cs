namespace Corvanta.Stage;

/// <summary>
/// Tweens and calls, one after another or side by side, as one tween:
/// <c>frog.MoveYTo(2, 0.3f).With(frog.TurnBy(360, 0.3f)).Rest(0.5f).Call(Croak).Then(frog.MoveYTo(0, 0.3f))</c>.
/// Each starts from what those before have left. One whose target is destroyed drops out, and the rest go on.
/// </summary>
public sealed class Sequence(IMortal target) : Tween(target, 0, Ease.Linear)
{
    readonly List<(float Start, Tween Tween)> members = [];
    float latestStart;
    double playhead = BeforeStart;

    internal override IEnumerable<Tween> Members => members.Select(member => member.Tween);

    /// <summary>After everything so far.</summary>
    public override Sequence Then(Tween next) => At(Seconds, next);

    /// <summary>Starts together with the one added last.</summary>
    public override Sequence With(Tween other) => At(latestStart, other);

    /// <summary>So many seconds after the start of the sequence.</summary>
    public Sequence At(float time, Tween tween)
    {
        Seconds = Math.Max(Seconds, time + tween.Join(this));
        members.Insert(members.FindLastIndex(member => member.Start <= time) + 1, (time, tween));
        latestStart = time;
        return this;
    }

    /// <inheritdoc cref="At(float, Tween)"/>
    public Sequence At(float time, Action call) => At(time, Rest(Target, 0).Then(call));

    /// <summary>A call after everything so far, in every pass.</summary>
    public Sequence Call(Action call) => At(Seconds, call);

    public Sequence Rest(float seconds) => Then(Rest(Target, seconds));

    internal override void Forget()
    {
        base.Forget();
        playhead = BeforeStart;
        members.ForEach(member => member.Tween.Forget());
    }

    private protected override void Show(float share, bool quietly)
    {
        var time = share switch
        {
            // Float sums may put the last member's end a hair after the sequence's own.
            >= 1 => double.PositiveInfinity,
            <= 0 when quietly || playhead > 0 => BeforeStart,
            _ => (double)share * Seconds,
        };
        var backwards = time < playhead;
        playhead = time;
        for (var i = 0; i < members.Count && playhead == time; i++)
        {
            var (start, tween) = members[backwards ? members.Count - 1 - i : i];
            tween.Seek(time - start, quietly);
        }
    }

    private protected override void StartOver(bool addingUp)
    {
        if (addingUp)
            members.ForEach(member => member.Tween.Forget());
        Show(0, quietly: true);
    }

    private protected override float AddedUp(int pass, float share) => share;
}
