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

    public int Order { get; init; }

    float Period => Mirrors ? 2 * pitch : pitch;

    protected override void OnCreated()
    {
        var copies = (int)MathF.Ceiling((Screen.Width / Screen.PixelsPerUnit + Period) / pitch);
        for (var i = -1; i < copies; i++)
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
        var gone = passed() % Period;
        Object.LocalPosition = Object.LocalPosition with
        {
            X = Screen.Spot(0, 0).X - (gone < 0 ? gone + Period : gone),
        };
    }
}
