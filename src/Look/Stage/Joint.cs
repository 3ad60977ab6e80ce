namespace Corvanta.Look.Stage;

/// <summary>The state of one joint at one moment.</summary>
public struct Joint
{
    public float Turn;
    public float X;
    public float Y;
    public float Squash;
    public float Size;
    public int Look;
    public static readonly Joint Rest = new()
    {
        Squash = 1,
        Size = 1,
        Look = -1,
    };
}
