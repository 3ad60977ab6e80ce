namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>For a toggle whose being switched off means nothing: <c>toggle.Changed += answer.Invoke</c>.</summary>
public sealed class ToggleEvent : Component
{
    public CallList Response { get; } = [];

    public void Invoke(bool isOn)
    {
        if (isOn)
            Response.Run(this);
    }
}
