namespace Corvanta.MissionArea;

/// <summary>The two tags of a piece of scenery.</summary>
public static class MATagDefinitions
{
    /// <summary>What it is.</summary>
    [Flags]
    public enum ObjectTypes
    {
        None = 0,
        Organic = 1,
        Solid = 2,
        Hideable = 4,
        NotHideable = 8,
    }

    /// <summary>How a bot comes out of it.</summary>
    [Flags]
    public enum RevealTypes
    {
        None = 0,
        Top = 1,
        Sides = 2,
        Arc = 4,
    }
}
