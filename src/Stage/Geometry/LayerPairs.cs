namespace Corvanta.Stage;

/// <summary>Pairs of <see cref="StageObject.Layer"/>s, in either order.</summary>
sealed class LayerPairs
{
    readonly int[] partners = new int[32];

    public void Set(int layer, int otherLayer, bool included)
    {
        Mark(layer, otherLayer, included);
        Mark(otherLayer, layer, included);
    }

    public bool Contains(int layer, int otherLayer) => (partners[layer] & 1 << otherLayer) != 0;

    /// <summary>One bit for each layer that it makes a pair with.</summary>
    public int PartnersOf(int layer) => partners[layer];

    void Mark(int layer, int partner, bool included)
    {
        if (included)
            partners[layer] |= 1 << partner;
        else
            partners[layer] &= ~(1 << partner);
    }
}
