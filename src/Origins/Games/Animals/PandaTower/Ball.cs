using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>Who has eaten so much is as round as a ball. A push, and it rolls.</summary>
/// <param name="bumped">It has met a block.</param>
sealed class Ball(Action<Block> bumped) : InteractableObject, IContactEntered, ISwept
{
    public const float Radius = 1.1f;

    const float Weight = 14;
    const float Speed = 9.5f;
    const float Hop = 4.2f;

    // In degrees a second, as a ball of this size turns at that speed.
    const float Turn = 400;

    readonly Body body = new()
    {
        Mass = Weight,
        Friction = 0.6f,
        Bounce = 0.3f,
        SpinDrag = 0.4f,
        Drag = 0.2f,
    };
    readonly CircleCollider solid = new(Radius);

    Collider ISwept.Solid => solid;

    public bool IsRolling => body.Kind == BodyKind.Free && body.Velocity.Length() > Speed / 3;

    void ISwept.Sweep(Vector2 velocity, bool isFirst)
    {
        if (isFirst)
            Roll(Math.Sign(velocity.X));
    }

    void IContactEntered.OnContactEntered(Contact contact)
    {
        if (IsRolling && contact.Other.Object.Get<Block>() is { } block)
            bumped(block);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(PandaPuppet.Ball) { Order = Grove.PandaOrder });
        Object.Add(solid);
        Object.Add(body);
    }

    protected override void OnStartPointerDown() => Roll(Math.Sign(Grove.Board.X - Object.Position.X));

    /// <summary>Nothing holds it up.</summary>
    public void Plough(int way) => (body.Velocity, body.Spin) = (new Vector2(way * Speed * 0.8f, Hop), -way * Turn);

    /// <summary>Once there is a push.</summary>
    public void Roll(int way)
    {
        if (IsRolling)
            return;
        Sounds.Roll.Play();
        Sounds.Whee.Play();
        body.Kind = BodyKind.Free;
        (body.Velocity, body.Spin) = (new Vector2(way * Speed, Hop), -way * Turn);
    }
}
