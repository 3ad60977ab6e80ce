namespace Corvanta.Kit;

/// <summary>
/// The ear for a child's silence, in games and everywhere else. It knows how long nobody has spoken, how long nobody has
/// touched anything, and when the next sign is due. Three with words are enough, each after a longer silence; from then on
/// something only stirs, now and then. A touch begins it all anew.
/// </summary>
/// <param name="isTalking">
/// Somebody is speaking to the child, or showing it something. If not said, whoever is heard is.
/// </param>
public sealed class Silence(Func<bool>? isTalking = null) : Component
{
    float sinceSign;
    bool isTold;

    /// <summary>For so many seconds nobody has spoken.</summary>
    public float Quiet { get; private set; }

    /// <summary>For so many nobody has touched anything, counted from the last word of what the child was asked.</summary>
    public float Untouched { get; private set; }

    public double LastTouch { get; private set; } = double.NegativeInfinity;

    /// <summary>So many signs the child was given since its last touch.</summary>
    public int Signs { get; private set; }

    /// <summary>The sign that is being given may have words.</summary>
    public bool MaySpeak => Signs <= Patience.Remarks;

    /// <summary>Nobody is there: what has to go on may now do so by itself.</summary>
    public bool IsAlone => Untouched >= Patience.Untouched;

    /// <summary>Who plays on and on gets a sign, too.</summary>
    public bool CallsWhoPlays { get; init; }

    /// <summary>Nothing is asked of the child, which does as it likes.</summary>
    public bool IsForChoosing { get; init; }

    float Length =>
        Signs < Patience.Remarks
            ? Patience.Before(Signs, IsForChoosing ? Patience.Choosing : Patience.Thinking)
            : Patience.BetweenBreaths;

    /// <summary>The place has just become the child's.</summary>
    public void BeginAnew()
    {
        Ask();
        (sinceSign, Signs) = (0, 0);
    }

    /// <summary>Until it is time for the next sign, which is counted.</summary>
    public Story Next()
    {
        yield return Lasts();
        Note();
    }

    /// <summary>The child is given a sign.</summary>
    public void Note() => (sinceSign, Signs) = (0, Signs + 1);

    /// <param name="share">Half a silence is enough for what nobody has to listen to.</param>
    public Beat Lasts(float share = 1) =>
        Wait.Until(() =>
            IsOver(share * Length, share * Length) || CallsWhoPlays && Quiet > 0 && sinceSign >= Patience.LongestPlay
        );

    /// <summary>
    /// For a child that is asked for something, taps that lead nowhere are waiting, too, also if there is no end to them. Who
    /// has something in hand is left to it.
    /// </summary>
    internal bool IsOverForWhoIsAsked =>
        IsOver(Length, Patience.AfterTouch) || Quiet > 0 && !Input.IsPressed && sinceSign >= Patience.BetweenReminders;

    /// <summary>From the last word on, nobody has touched anything yet.</summary>
    internal void Ask() => (Untouched, isTold) = (0, false);

    /// <summary>Once a frame. On stage it does so by itself.</summary>
    internal void Listen()
    {
        var isTouched = Input.IsPressed && !PauseMenuController.Pause;
        if (isTouched)
            (LastTouch, Signs) = (Clock.Time, 0);
        sinceSign += Clock.Delta;
        Quiet = isTalking?.Invoke() ?? Ducking.IsAnyoneHeard() ? 0 : Quiet + Clock.Delta;
        // Until then, what it is asked is still being said.
        isTold |= Quiet > 0;
        Untouched = isTouched || !isTold ? 0 : Untouched + Clock.Delta;
    }

    protected override void Update() => Listen();

    bool IsOver(float length, float afterTouch) =>
        Math.Min(Quiet, sinceSign) >= length && Clock.Time - LastTouch >= afterTouch;
}
