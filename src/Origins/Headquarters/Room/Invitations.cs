namespace Corvanta.HQ;

/// <summary>
/// When a room may call a child that does nothing. Three remarks without an answer are enough: from then on something only
/// stirs, now and then, until the next touch. Silences count from the last word, and grow. Who has done the same for long
/// is called, too.
/// </summary>
public sealed class Invitations : Component
{
    const float LongestPlay = 40;
    const float LongerSilence = 2;

    readonly SoundSource greeter = new();
    double quietSince;
    double lastCall;
    double lastTouch;
    int unanswered;

    public bool MaySpeak => unanswered < Patience.Remarks;

    /// <summary>Nobody has touched anything for so long that what has to go on does so by itself.</summary>
    public bool IsAlone => Clock.Time - lastTouch >= Patience.Untouched;

    // In seconds.
    float Silence => MaySpeak ? Patience.Thinking + unanswered * LongerSilence : Patience.BetweenBreaths;

    /// <summary>Until the next one is due. Half a silence is enough for what nobody has to listen to.</summary>
    public Beat Waits(float share = 1) =>
        Wait.Until(() =>
            Clock.Time - quietSince >= share * Silence
            || Clock.Time - lastCall >= LongestPlay && !Ducking.IsAnyoneHeard()
        );

    /// <summary>Somebody is about to call the child, with words or without.</summary>
    public void Note() => (quietSince, lastCall, unanswered) = (Clock.Time, Clock.Time, unanswered + 1);

    /// <summary>The room has just become the child's.</summary>
    public void BeginAnew() => (quietSince, lastCall, lastTouch, unanswered) = (Clock.Time, Clock.Time, Clock.Time, 0);

    /// <summary>
    /// It is the child's turn. In turn it is told again and shown, later each time. Over when it is done. For a child that
    /// has gone it goes on by itself once; before the next time, the stage dozes until somebody is there.
    /// </summary>
    public Story Help(Beat done, Func<Beat> tell, Func<Beat> show)
    {
        BeginAnew();
        for (var turn = 0; ; turn++)
        {
            yield return Wait.Any(done, Waits(), Wait.Until(() => IsAlone));
            if (done.IsOver)
                yield break;
            if (IsAlone && !Nap.IsDue)
            {
                Nap.NoteStep();
                yield break;
            }
            if (IsAlone)
            {
                yield return Wait.For(Nap.Take());
                BeginAnew();
                yield return Wait.Any(done, greeter.Play(Nap.Greeting));
                yield return Wait.Any(done, tell());
                continue;
            }
            var speaks = MaySpeak;
            Note();
            yield return Wait.Any(done, speaks && turn % 2 == 0 ? tell() : show());
        }
    }

    protected override void OnCreated()
    {
        Object.Add(greeter);
        BeginAnew();
    }

    protected override void Update()
    {
        if (Input.PressBegan)
            unanswered = 0;
        if (Input.IsPressed)
            lastTouch = Clock.Time;
        if (Input.IsPressed || Ducking.IsAnyoneHeard())
            quietSince = Clock.Time;
    }
}
