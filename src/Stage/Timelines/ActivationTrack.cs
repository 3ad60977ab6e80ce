namespace Corvanta.Stage;

/// <summary>How an activation track leaves its object when the timeline stops.</summary>
public enum Afterwards
{
    AsItIs,
    AsFound,
    On,
    Off,
}

/// <summary>
/// The bound object is on during the cues and off outside them: <c>{ start, seconds }</c>, or just a start for "from
/// then on". A cue that lasts to the timeline's end leaves it on.
/// </summary>
public sealed class ActivationTrack(string name, Binding? binding = null, Afterwards afterwards = Afterwards.AsItIs)
    : Track(name, binding)
{
    bool found;
    bool? shown;

    public Afterwards Afterwards => afterwards;

    public void Add(float start) => Add(new Showing(start, staysOn: true));

    public void Add(float start, float seconds) => Add(new Showing(start, staysOn: false) { Length = seconds });

    protected override void OnStarted() => (found, shown) = (Object?.IsOn ?? false, null);

    // Only changes are made, so that code may hide the object early.
    protected override void Show(float time)
    {
        var on = IsOnAt(time);
        if (on == shown)
            return;
        shown = on;
        Object?.IsOn = on;
    }

    protected override void OnStopped()
    {
        if (afterwards != Afterwards.AsItIs)
            Object?.IsOn = afterwards == Afterwards.AsFound ? found : afterwards == Afterwards.On;
    }

    bool IsOnAt(float time)
    {
        for (var i = 0; i < Cues.Count; i++)
        {
            var cue = Cues[i];
            if (!Clock.HasCome(cue.Start, time))
                continue;
            if (cue is Showing { StaysOn: true } || !Clock.HasCome(cue.End, time) || cue.End >= Player.Duration)
                return true;
        }
        return false;
    }

    sealed class Showing(float start, bool staysOn) : TrackCue(start)
    {
        public bool StaysOn => staysOn;
    }
}
