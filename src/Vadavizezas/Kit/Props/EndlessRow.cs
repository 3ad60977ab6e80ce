namespace Corvanta.Vadavizeza;

/// <summary>
/// Scenery that passes by for ever: copies of one picture side by side, from the left edge of the screen on. Rows at
/// several paces make a country deep.
/// </summary>
/// <param name="pitch">From one copy to the next, in units. What is wider lies over its neighbour.</param>
/// <param name="passed">How much of it has gone by on the left.</param>
public sealed class EndlessRow(Sprite picture, float pitch, Func<float> passed) : Component
{
    /// <summary>Every second copy is mirrored, so that the edges of any picture meet. It must be as wide as the pitch.</summary>
    public bool Mirrors { get; init; }

    /// <summary>For a row that stands in the world while the camera travels.</summary>
    public Camera? Follows { get; init; }

    public int Order { get; init; }

    float Period => Mirrors ? 2 * pitch : pitch;

    protected override void OnCreated()
    {
        // A picture need not begin at its pivot.
        var (left, right) = (picture.Bounds.Min.X, picture.Bounds.Max.X);
        var last = (Screen.Width / Screen.PixelsPerUnit + Period - (Mirrors ? 0 : left)) / pitch;
        for (var i = -(int)MathF.Ceiling(right / pitch); i < last; i++)
        {
            var isMirrored = Mirrors && i % 2 != 0;
            Object.Put(
                "Copy",
                new SpriteRenderer(picture) { Order = Order, FlipX = isMirrored },
                new Vector2((isMirrored ? i + 1 : i) * pitch, 0)
            );
        }
    }

    protected override void LateUpdate()
    {
        var middle = Follows?.Object.Position.X ?? 0;
        var gone = (passed() + middle) % Period;
        Object.LocalPosition = Object.LocalPosition with
        {
            X = middle + Screen.Spot(0, 0).X - (gone < 0 ? gone + Period : gone),
        };
    }
}
