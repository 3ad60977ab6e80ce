namespace Corvanta.Look;

/// <summary>What a motion does to one part at one moment.</summary>
struct Joint()
{
    public float Turn;
    public Vector2 Shift;
    public float Squash = 1;
    public float Size = 1;

    /// <summary>Below 0, the part shows what it wears.</summary>
    public int Look = -1;

    /// <summary>Goes back towards an earlier state, until only a share of the way from there is left.</summary>
    public void BlendFrom(in Joint earlier, float share)
    {
        Turn = float.Lerp(earlier.Turn, Turn, share);
        Shift = Vector2.Lerp(earlier.Shift, Shift, share);
        Squash = float.Lerp(earlier.Squash, Squash, share);
        Size = float.Lerp(earlier.Size, Size, share);
    }
}
