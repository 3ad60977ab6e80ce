namespace Corvanta.Stage;

// From a moment in its life to a share of the way.
public abstract partial class Tween
{
    private protected const double BeforeStart = -1;

    int pass;
    double shown = BeforeStart;
    bool begun;
    bool arrived;
    Sequence? sequence;

    private protected bool IsUnderWay => begun && !arrived;

    private protected bool ComesBack => repeat == Repeat.ThereAndBack;

    /// <summary>How far it goes, once it has begun.</summary>
    private protected virtual float Distance => 0;

    /// <summary>From now on a sequence keeps its time. Answers how long it takes there.</summary>
    internal float Join(Sequence host)
    {
        if (passes == Endless || speed != null || sequence != null)
            throw new ArgumentException("A tween in a sequence is in no other, has an end, and goes by time.");
        TakeBack();
        sequence = host;
        desk.Running.Remove(this);
        return delay + Seconds * passes;
    }

    /// <summary>
    /// Shows the moment so many seconds after its making. Quietly nothing is called, and on the way back only what
    /// follows each step.
    /// </summary>
    internal void Seek(double time, bool quietly)
    {
        if (IsOver)
            return;
        var (before, wasThere) = (shown, arrived);
        shown = time - delay;
        if (!Clock.HasCome(0, shown))
        {
            (pass, Progress, arrived) = (0, 0, false);
            if (Clock.HasCome(0, before))
                Show(0, quietly: true);
            return;
        }
        BeginOnce();
        arrived = Clock.HasCome((double)Seconds * passes, shown);
        if (arrived && wasThere)
            return;
        ShowMoment(quietly || shown < before);
        if (!quietly && !ended && shown != before)
            Guard.Raise(whenMoved, Target);
        if (!quietly && !ended && arrived)
            Guard.Raise(whenComplete, Target);
    }

    /// <summary>Its next run starts from whatever the value is then.</summary>
    internal virtual void Forget() => (begun, arrived, pass, shown) = (false, false, 0, BeforeStart);

    /// <summary>One that takes no time shows its end inside the call that made it; its calls follow in their turn.</summary>
    internal Tween Launch()
    {
        if (Seconds > 0 || IsOver)
            return this;
        BeginOnce();
        Show(1, quietly: true);
        return this;
    }

    /// <summary>Notes where it starts from.</summary>
    private protected virtual void Begin() { }

    private protected abstract void Show(float share, bool quietly);

    /// <summary>One pass is through, and the next runs the same way.</summary>
    private protected virtual void StartOver(bool addingUp) { }

    /// <summary>The share that stands for a place in a later pass, when passes add up.</summary>
    private protected virtual float AddedUp(int pass, float share) => pass + share;

    void BeginOnce()
    {
        if (begun)
            return;
        begun = true;
        Begin();
        Seconds = Distance / speed ?? Seconds;
    }

    // It turns out to start later, or to take time after all.
    Tween TakeBack()
    {
        if (begun)
            Show(0, quietly: true);
        Forget();
        return this;
    }

    void ShowMoment(bool quietly)
    {
        var due = arrived ? passes - 1 : Math.Min(passes - 1, (int)(shown / Seconds));
        while (pass < due && Seconds > 0 && !ended)
        {
            ShowPass(1, quietly);
            pass++;
            if (repeat != Repeat.ThereAndBack)
                StartOver(repeat == Repeat.AddingUp);
        }
        pass = due;
        if (!ended)
            ShowPass(arrived ? 1 : (float)Math.Clamp(shown / Seconds - pass, 0, 1), quietly);
    }

    void ShowPass(float progress, bool quietly)
    {
        Progress = progress;
        var share = ease.At(repeat == Repeat.ThereAndBack && pass % 2 == 1 ? 1 - progress : progress);
        Show(repeat == Repeat.AddingUp ? AddedUp(pass, share) : share, quietly);
    }
}
