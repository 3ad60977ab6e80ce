/*
 * Sets, resets or converts the drawing order and depth of a whole tree of sprites in one go. The
 * three properties only choose what is to happen; nothing changes until ApplyOrderChange is
 * called.
 */
namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Rewrites the orders or the depths of all sprites on and below its object.</summary>
public sealed class LayerOrderHandler : Component
{
    /// <summary>
    /// A higher order gives a lower Z. With the handler at Z 2, order 5 becomes 2 + 5 × -0.001 =
    /// 1.995, and back again (1.995 - 2) / -0.001, rounded, is 5.
    /// </summary>
    const float DepthPerOrder = -0.001f;

    public enum OrderTypes
    {
        LAYER,
        ZORDER,
        LAYER_TO_ZORDER,
        ZORDER_TO_LAYER,
        RESET_LAYER,
        RESET_ZORDER,
        RESET_BOTH,
    }

    public OrderTypes orderTypes { get; set; }
    public int layerOrder { get; set; }
    public float zOrder { get; set; }

    [Operation]
    public void ApplyOrderChange()
    {
        foreach (var sprite in Object.AllInChildren<SpriteRenderer>(includeInactive: true))
        {
            // Both values are worked out from the old ones before either is written; the one that
            // the chosen type does not concern comes back as it was.
            var (order, z) = Changed(sprite.Order, sprite.Object.Position.Z);
            sprite.Order = order;
            sprite.Object.Position = sprite.Object.Position with { Z = z };
        }
    }

    (int Order, float Z) Changed(int order, float z) =>
        orderTypes switch
        {
            OrderTypes.LAYER => (layerOrder, z),
            OrderTypes.ZORDER => (order, zOrder),
            OrderTypes.LAYER_TO_ZORDER => (order, Object.Position.Z + order * DepthPerOrder),
            OrderTypes.ZORDER_TO_LAYER => ((int)MathF.Round((z - Object.Position.Z) / DepthPerOrder), z),
            OrderTypes.RESET_LAYER => (0, z),
            OrderTypes.RESET_ZORDER => (order, 0),
            _ => (0, 0),
        };
}
