namespace Corvanta;

/// <summary>A <see cref="StageObject.Layer"/> that can stand for its bit in a mask.</summary>
public readonly record struct LayerField(int Layer)
{
    public static implicit operator int(LayerField field) => 1 << field.Layer;
}

/// <summary>A sorting layer that can stand for its name or its id.</summary>
public readonly record struct SortingLayerField(string Layer, int ID, int Index)
{
    public static implicit operator string(SortingLayerField field) => field.Layer;

    public static implicit operator int(SortingLayerField field) => field.ID;
}
