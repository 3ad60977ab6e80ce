namespace Corvanta.Accounts;

/// <summary>Makes every <see cref="Bulb"/> on the stage twinkle.</summary>
public sealed class FairyLights : Component
{
    public static event Action? ToggleLights
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>Seconds from one twinkle to the next.</summary>
    public float twinkDelay { get; init; } = .1f;

    protected override void OnEnabled() => StartRoutine(Twinkle());

    protected override void OnDisabled() => StopAllRoutines();

    Story Twinkle()
    {
        while (true)
        {
            yield return Wait.Seconds(twinkDelay);
            Events.Raise(nameof(ToggleLights), this);
        }
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
