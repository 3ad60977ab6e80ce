namespace Corvanta.HQ;

public sealed partial class HQRotationController
{
    /// <summary>The rooms of the headquarters.</summary>
    public enum Scene
    {
        None,
        HQ,
        KeyHanger,
        MapRoom,
    }
}
