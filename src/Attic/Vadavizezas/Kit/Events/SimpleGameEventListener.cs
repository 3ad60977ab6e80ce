namespace Corvanta;

/// <summary>Answers a <see cref="GameEvent"/> while it runs, a frame later at the earliest.</summary>
public sealed class SimpleGameEventListener : Component
{
    public GameEvent? Event { get; init; }

    public float Delay { get; set; }

    public CallList Response { get; } = [];

    public void OnEventRaised() => this.Invoke(() => Response.Run(this), Delay);

    protected override IEnumerable<string> CheckWiring() => Response.Faults();

    protected override void OnEnabled() => Event?.RegisterListener(this);

    protected override void OnDisabled() => Event?.DeregisterListener(this);
}
