using System.Text.RegularExpressions;

namespace Corvanta.Stage;

/// <summary>A story being played. Who waits for it goes on when it has ended, failed or been stopped.</summary>
public sealed partial class Routine : Beat
{
    readonly Stack<Story> stories = new();
    readonly Type kind;
    readonly Routines? owner;
    List<Routine>? waiters;
    Beat? awaited;
    long awaitedSince;
    bool ended;
    bool stepping;

    internal Routine(Story story, Routines? owner)
    {
        stories.Push(story);
        kind = story.GetType();
        this.owner = owner;
    }

    /// <summary>The name of the method that made its story.</summary>
    public string Name => field ??= MethodName().Match(kind.Name) is { Success: true } found ? found.Value : kind.Name;

    public override bool IsOver => ended || IsStopped;

    public bool IsStopped { get; private set; }

    public bool IsRunning => !ended && !IsStopped;

    /// <summary>Ends it where it is. Its <c>finally</c> and <c>using</c> blocks run, innermost first.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsStopped = true;
        // They go on at their next turn, and not in the middle of whatever has stopped it.
        waiters?.ForEach(static waiter => waiter.WaitForTurn());
        waiters = null;
        // A routine that stops itself is tidied away at its next wait.
        if (!stepping)
            TidyAway();
    }

    internal object? Source => owner?.Source;

    public override string ToString() => $"{owner?.Source} in {Name}";

    internal static Routine NeverStarted(Story story) => new(story, null) { ended = true };

    internal void ResumeIfDue(long frame)
    {
        if (awaitedSince == frame)
            return;
        try
        {
            if (!awaited!.IsOver)
                return;
        }
        catch (Exception error)
        {
            Log.Error(error, this);
            Finish();
            return;
        }
        Resume();
    }

    internal void Resume()
    {
        if (!IsRunning)
            return;
        owner!.Prompter.Forget(this);
        stepping = true;
        awaited = PlayToNextWait();
        stepping = false;
        if (IsStopped)
            TidyAway();
        else if (awaited == null)
            Finish();
        else
            BeginWaiting();
    }

    Beat? PlayToNextWait()
    {
        try
        {
            while (!IsStopped && stories.TryPeek(out var story))
            {
                if (!story.MoveNext())
                    stories.Pop().Dispose();
                else if (story.Current is Wait.Inline inner)
                    stories.Push(inner.Story);
                else if (story.Current is not Routine { IsOver: true })
                    return story.Current ?? Wait.Frame;
            }
        }
        catch (Exception error)
        {
            Log.Error(error, this);
        }
        return null;
    }

    void BeginWaiting()
    {
        awaitedSince = Clock.Frame;
        if (awaited is Routine other)
            (other.waiters ??= []).Add(this);
        else
            owner!.Prompter.Remember(this, atEndOfFrame: awaited == Wait.EndOfFrame);
    }

    void WaitForTurn()
    {
        if (IsRunning)
            owner!.Prompter.Remember(this, atEndOfFrame: false);
    }

    void Finish()
    {
        ended = true;
        TidyAway();
        waiters?.ForEach(waiter => waiter.Resume());
        waiters = null;
    }

    void TidyAway()
    {
        owner!.Remove(this);
        awaited = null;
        while (stories.TryPop(out var story))
            Guard.Run(static story => story.Dispose(), story, this);
    }

    // The compiler calls an iterator "<Peek>d__3", or "<<Play>g__Peek|0_0>d" if it is a local function.
    [GeneratedRegex(@"(?<=g__)\w+(?=\|)|(?<=^<)\w+(?=>)")]
    private static partial Regex MethodName();
}
