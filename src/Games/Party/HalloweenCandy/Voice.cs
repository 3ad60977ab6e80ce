/*
 * Gathers the spoken lines of each of the two characters under common names, so that code holding
 * a Voice can ask for a line without knowing who speaks. Theo and Nora are the two shared
 * instances, and their clips cannot be exchanged after they are made.
 */
using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>All that one of the two has to say.</summary>
sealed record Voice(string Speaker)
{
    /// <summary>
    /// Theo and Nora fill the same properties with clips of their own. Yum is the one whose clips
    /// are not named after boy or girl.
    /// </summary>
    public static readonly Voice Theo = new("Theo")
    {
        Hello = Sounds.Boy_TrickOrTreat,
        WantsWord = Sounds.Boy_DemandReading,
        WantsThing = Sounds.Boy_DemandMaths,
        WantsStill = Sounds.Boy_Demand,
        Differs = Sounds.Boy_WrongAnswer,
        IsMine = Sounds.Boy_MyCandy,
        Yum = Sounds.Halloween_Candy_KidHappy,
        Big = Sounds.Boy_Big,
        Small = Sounds.Boy_Small,
        Long = Sounds.Boy_Long,
        Short = Sounds.Boy_Short,
        ThisShape = Sounds.Boy_ThisShape,
    };

    public static readonly Voice Nora = new("Nora")
    {
        Hello = Sounds.Girl_TrickOrTreat,
        WantsWord = Sounds.Girl_DemandReading,
        WantsThing = Sounds.Girl_DemandMaths,
        WantsStill = Sounds.Girl_Demand,
        Differs = Sounds.Girl_WrongAnswer,
        IsMine = Sounds.Girl_MyCandy,
        Yum = Sounds.Halloween_Candy_CandyCheer,
        Big = Sounds.Girl_Big,
        Small = Sounds.Girl_Small,
        Long = Sounds.Girl_Long,
        Short = Sounds.Girl_Short,
        ThisShape = Sounds.Girl_ThisShape,
    };

    /// <summary>
    /// Being required, each line must be given when a Voice is made, or the program does not
    /// compile. A new line therefore has to be added to both voices.
    /// </summary>
    public required Sounds Hello { get; init; }

    // What is wanted follows after these.
    public required Sounds WantsWord { get; init; }
    public required Sounds WantsThing { get; init; }
    public required Sounds WantsStill { get; init; }

    public required Sounds Differs { get; init; }
    public required Sounds IsMine { get; init; }
    public required Sounds Yum { get; init; }

    /// <summary>
    /// Words for how a thing looks, kept as single clips for size, length and shape.
    /// </summary>
    public required Sounds Big { get; init; }
    public required Sounds Small { get; init; }
    public required Sounds Long { get; init; }
    public required Sounds Short { get; init; }
    public required Sounds ThisShape { get; init; }
}
