namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>All that one look of the maze has of its own.</summary>
sealed class Dressing
{
    public required Sheet Sheet { get; init; }

    /// <summary>Far below everything; it goes with the camera.</summary>
    public required Sprite Ground { get; init; }

    public required string RoadColour { get; init; }

    public required string RimColour { get; init; }

    /// <summary>What grows or floats between the ways.</summary>
    public required Sprite[] Hedges { get; init; }

    /// <summary>Who lives beside the way.</summary>
    public required Sprite[] Neighbours { get; init; }

    /// <summary>Carries something to read.</summary>
    public required Sprite Leaf { get; init; }

    /// <summary>What the bug has left of it.</summary>
    public required Sprite Rest { get; init; }

    /// <summary>What flies about when something is eaten, or when somebody comes out.</summary>
    public ParticleKind Crumbs { get; init; } = ParticleKind.Leaves;

    /// <summary>Closes a way.</summary>
    public required Sprite Barrier { get; init; }

    /// <summary>The bugs without their heads, looking up: two for each kind, with their legs one way and the other.</summary>
    public required Sprite[] Shells { get; init; }

    /// <summary>The same with their wings spread, for those that have some.</summary>
    public Sprite[] Wings { get; init; } = [];

    /// <summary>In the end it takes both along. Where nobody comes by, they fly.</summary>
    public Puppet? Ferry { get; init; }

    /// <summary>The look that its sounds have in the table.</summary>
    public string Sounds { get; init; } = "";

    /// <summary>Nothing is to be heard there but the music.</summary>
    public bool IsSilent { get; init; }

    public Sprite Shell(BugKind kind, bool isStepping, bool isFlying = false) =>
        isFlying && isStepping && Wings is not [] ? Wings[(int)kind] : Shells[(int)kind * 2 + (isStepping ? 1 : 0)];
}
