namespace Corvanta.Accounts;

/// <summary>One of the <see cref="FairyLights"/>: it brightens at one twinkle, and dims at the next.</summary>
/// <param name="ON">The lit bulb, which lies over the dark one.</param>
public sealed class Bulb(Image ON) : Component
{
    const float Step = 5 / 255f;

    float? target;

    /// <summary>The next twinkle brightens it.</summary>
    public bool isOn { get; set; } = true;

    public void Toggle() => (target, isOn) = (isOn ? 1 : 0, !isOn);

    protected override void OnEnabled() => FairyLights.ToggleLights += Toggle;

    protected override void Update()
    {
        if (target is { } alpha)
            ON.Colour = ON.Colour with { A = ON.Colour.A + Math.Clamp(alpha - ON.Colour.A, -Step, Step) };
    }

    protected override void OnDisabled() => FairyLights.ToggleLights -= Toggle;
}
