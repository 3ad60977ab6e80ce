namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>One of several ways that the child can choose from, with a tap anywhere on it.</summary>
sealed class Road(Way way, Sprite picture, Rgba colour) : InteractableObject
{
    const int Touches = 12;
    const float Reach = 0.8f;

    public Tween FallAway() => this.MoveBy(new Vector2(0, -12), 0.7f).Eased(Ease.InBack).Then(Object.Destroy);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(picture) { Colour = colour });
        for (var i = 0; i <= Touches; i++)
        {
            var place = Object.ToLocal(way.Route.At(i / (float)Touches)).AsVector2();
            Object.Put("Touch", new CircleCollider(Reach), place);
        }
    }
}
