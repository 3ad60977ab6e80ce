namespace Corvanta.Dovodizudud;

/// <summary>Moves all that is drawn on its object and below through the order of drawing, as one.</summary>
public sealed class LayerHandler : Component
{
    List<Sortable> groups = [];

    /// <summary>Whatever is drawn and is no text: puppets too. What is added here goes along.</summary>
    public List<Renderer> Sprites { get; } = [];

    /// <inheritdoc cref="Sprites"/>
    public List<TextRenderer> Text { get; } = [];

    IEnumerable<Sortable> All => [.. Sprites, .. Text, .. groups];

    /// <summary>What is added after its first frame stays behind until this is called.</summary>
    public void CaptureRenderers()
    {
        Sprites.Clear();
        Text.Clear();
        var found = Object.AllInChildren<Sortable>(includeInactive: true);
        Text.AddRange(found.OfType<TextRenderer>());
        Sprites.AddRange(found.OfType<Renderer>().Except(Text));
        groups = [.. found.Except(Sprites).Except(Text)];
    }

    public void LayerInFront(Sortable target) => Shift(Offset(target));

    /// <summary>Undoes <see cref="LayerInFront"/> for the same target.</summary>
    public void LayerBehind(Sortable target) => Shift(-Offset(target));

    public void LayerSprites(int sortingOrder)
    {
        foreach (var each in All)
            each.Order = sortingOrder;
    }

    /// <summary>Onto one of the <see cref="ObjectLayers"/>.</summary>
    public void LayerSprites(string layerName)
    {
        foreach (var each in All)
            each.Object.Layer = ObjectLayers.Named(layerName);
    }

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

    void Shift(int by)
    {
        foreach (var each in All)
            each.Order += by;
    }
}
