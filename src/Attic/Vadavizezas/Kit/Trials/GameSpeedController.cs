namespace Corvanta;

/// <summary>A developer's slider for the speed of the game. The clock goes no faster than <see cref="Clock.MaxScale"/>.</summary>
public sealed class GameSpeedController(Slider slider, TextRenderer text) : Component
{
    const float FastForward = 16;

    public bool ShowInBuild { get; init; }

    [Operation]
    public void UpdateGameSpeed(float speed)
    {
        Clock.Scale = speed;
        text.Text = $"Game Speed : {Clock.Scale:F1}x";
    }

    [Operation]
    public void ToggleGameSpeed() => slider.Value = Clock.Scale == 1 ? FastForward : 1;

    protected override void OnCreated()
    {
        slider.Changed += UpdateGameSpeed;
        Object.IsOn = ShowInBuild;
    }
}
