namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>A bubble with something in it: it rises and sinks, and stays where it is let go.</summary>
sealed class FloatingAnswer(Item item, Emblem emblem, (Sprite Sheet, Sprite Glow) paper) : Answer(item, emblem, paper)
{
    const float Swell = 0.14f;

    // It is given as soon as its middle is so near to whoever takes it.
    const float Core = 0.85f;

    // Pushed over the edge, it comes back into sight.
    static readonly Box water = Box.Around(default, new Vector2(13.2f, 7.2f));

    // It lives wherever it floats: pulled a little, it was only tapped.
    protected override bool IsFromHome => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        InteractionCollider = Object.Add(new CircleCollider(Core));
    }

    protected override void Update()
    {
        base.Update();
        if (!Slotted)
            Body.LocalPosition = new Vector3(0, Swell * MathF.Sin((float)Clock.Time * 2 + OriginalPosition.X), 0);
    }

    private protected override void OnBroughtToNobody() =>
        OriginalPosition = new Vector3(water.Closest(Object.Position.AsVector2()), OriginalPosition.Z);
}
