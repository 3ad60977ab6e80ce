using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>The one big thing to tap. It answers each finger in the frame in which it comes down, however many there are.</summary>
abstract class CentralObject : Component
{
    // In seconds. Fingers that come down so soon after each other are one slap, and that is one tap.
    const float Slap = 0.08f;

    readonly Tappable touch = new();
    double lastTap;

    /// <summary>It has been tapped since the game took the last tap.</summary>
    public bool IsTapped { get; private set; }

    /// <summary>The game waits for taps: the pretend child sees that it is wanted.</summary>
    public bool IsAwaited
    {
        get => touch.Role == CueRole.Wanted;
        set => touch.Role = value ? CueRole.Wanted : CueRole.Toy;
    }

    /// <summary>Where the hand taps, and from where things fly off.</summary>
    public abstract Vector2 Middle { get; }

    public void TakeTap() => IsTapped = false;

    /// <summary>It waits for one more tap, which is a step forward.</summary>
    public void Renew() => touch.Tap();

    /// <summary>It calls the child, in words if nobody else speaks.</summary>
    public Beat Call()
    {
        if (!Ducking.IsAnyoneHeard())
            Sounds.TapOnMe.Play();
        return this.PunchScale(0.12f, 0.9f, vibrato: 3);
    }

    protected override void OnCreated()
    {
        Object.Add(touch);
        touch.Tapped.Add(Hear);
    }

    /// <summary>A finger has come down on it.</summary>
    protected abstract void OnTapped();

    void Hear()
    {
        if (Clock.Time - lastTap > Slap)
            (IsTapped, lastTap) = (true, Clock.Time);
        OnTapped();
    }
}
