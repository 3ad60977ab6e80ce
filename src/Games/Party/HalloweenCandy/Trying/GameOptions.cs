namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>What testers want otherwise than the lesson has it, until the program ends.</summary>
public sealed class GameOptions
{
    public static GameOptions Chosen => Theatre.Keep<GameOptions>();

    /// <summary>What is learnt, by its name in the game table.</summary>
    public string? Competency { get; set; }

    /// <summary>Whether treats are heard or read: "audio to text" or "text to text".</summary>
    public string? AudioMode { get; set; }

    /// <summary>Of the belt, in units a second.</summary>
    public float? CandyFlowSpeed { get; set; }

    public int? MaximumAmountOfCandies { get; set; }

    /// <summary>In seconds. Then no other treat comes.</summary>
    public int MaximumGameTime { get; set; } = 120;

    /// <summary>Nothing comes that nobody has wished for.</summary>
    public bool PracticeMode { get; set; }

    public bool ShowsStates { get; set; }
}
