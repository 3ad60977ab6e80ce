namespace Corvanta.Dovodizudud;

/// <summary>Moves all that is drawn on its object and below through the order of drawing, as one.</summary>
public sealed class LayerHandler : Component
{
    List<Sortable> captured = [];

    /// <summary>Whatever is drawn and is no text: puppets too.</summary>
    public List<Renderer> Sprites => [.. captured.OfType<Renderer>().Where(each => each is not TextRenderer)];

    public List<TextRenderer> Text => [.. captured.OfType<TextRenderer>()];

    /// <summary>What is added after its first frame stays behind until this is called.</summary>
    public void CaptureRenderers() => captured = Object.AllInChildren<Sortable>(includeInactive: true);

    public void LayerInFront(Sortable target) => Shift(Offset(target));

    /// <summary>Undoes <see cref="LayerInFront"/> for the same target.</summary>
    public void LayerBehind(Sortable target) => Shift(-Offset(target));

    public void LayerSprites(int sortingOrder) => captured.ForEach(each => each.Order = sortingOrder);

    /// <summary>Onto one of the <see cref="ObjectLayers"/>.</summary>
    public void LayerSprites(string layerName) =>
        captured.ForEach(each => each.Object.Layer = ObjectLayers.Named(layerName));

    /// <summary>Among those above 0.</summary>
    public (int Order, Renderer? Sprite) GetHighestLayer() =>
        WithOrder(Sprites.Where(each => each.Order > 0).MaxBy(each => each.Order));

    /// <summary>Among those below 0.</summary>
    public (int Order, Renderer? Sprite) GetLowestLayer() =>
        WithOrder(Sprites.Where(each => each.Order < 0).MinBy(each => each.Order));

    protected override void OnCreated() => CaptureRenderers();

    // Some components below build their pictures only when they are created themselves.
    protected override void OnFirstFrame() => CaptureRenderers();

    static (int, Renderer?) WithOrder(Renderer? sprite) => (sprite?.Order ?? 0, sprite);

    static int Offset(Sortable target) => target.Order == 0 ? 2 : target.Order + 1;

    void Shift(int by) => captured.ForEach(each => each.Order += by);
}
