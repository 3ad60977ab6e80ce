namespace Corvanta.MissionArea;

/// <summary>A piece of scenery with a bot beside it, which can be lifted and falls back to the ground.</summary>
public sealed class Interactable(float groundHeight, Template botTemplate) : Component, IDragged, IReleased
{
    const float Gravity = 9.81f;

    /// <summary>True while one is dragged, false as it is let go.</summary>
    public static event Action<bool>? OnInteracting
    {
        add => Events.Of<Action<bool>?>(null) += value;
        remove => Events.Of<Action<bool>?>(null) -= value;
    }

    public StageObject? bot { get; private set; }

    Vector2 Size => Object.Need<Collider>().Bounds.Size;

    public void InitBot()
    {
        var side = RandomGenerator.Range(0, 2) == 1 ? -1 : 1;
        bot = botTemplate.Copy(Object.Parent);
        bot.Position = Object.Position + new Vector3(side * Size.X / 4, 0, .01f);
        bot.Add(new AreaObject());
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        Tweens.Of(Object).Kill();
        Events.Tell<bool>(nameof(OnInteracting), true);
        Object.Position = new(pointer.InWorld.X, pointer.InWorld.Y - Size.Y / 2, Object.Position.Z);
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        Events.Tell<bool>(nameof(OnInteracting), false);
        if (Object.Position.Y - groundHeight is > 0 and var height)
            this.MoveYTo(groundHeight, MathF.Sqrt(2 * height / Gravity)).Eased(Ease.InQuad);
    }

    protected override void OnFirstFrame() => InitBot();

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
