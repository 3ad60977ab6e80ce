namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>A beetle that flies past in front of another comes nearer for that time.</summary>
sealed class BeetleBotScaler(Actor paper) : Component, ITriggerEntered, ITriggerExited
{
    const float Radius = 0.8f;
    const float Nearer = 1.25f;
    const float Seconds = 0.2f;

    int Depth => Object.Parent!.SiblingIndex;

    public void OnTriggerEntered(Collider other)
    {
        if (other.Object.Get<BeetleBotScaler>() is { } passed && passed.Depth < Depth)
            paper.ScaleTo(Nearer, Seconds);
    }

    public void OnTriggerExited(Collider other) => paper.ScaleTo(1, Seconds);

    protected override void OnCreated() => Object.Add(new CircleCollider { Radius = Radius, IsTrigger = true });
}
