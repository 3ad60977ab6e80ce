namespace Corvanta.Accounts;

/// <summary>Makes every <see cref="Bulb"/> on the stage twinkle.</summary>
public sealed class FairyLights : Component
{
    public static ref Action? ToggleLights => ref Theatre.Keep<State>().ToggleLights;

    /// <summary>Seconds from one twinkle to the next.</summary>
    public float twinkDelay { get; init; } = .1f;

    protected override void OnEnabled() => StartRoutine(Twinkle());

    protected override void OnDisabled() => StopAllRoutines();

    Story Twinkle()
    {
        while (true)
        {
            yield return Wait.Seconds(twinkDelay);
            ToggleLights?.Invoke();
        }
    }

    sealed class State
    {
        public Action? ToggleLights;
    }
}
