namespace Corvanta.Kit;

/// <summary>How one question goes. It is kept with what the child has done of it, and goes on at the next visit.</summary>
public sealed class Answering
{
    /// <summary>The name of the question.</summary>
    public string Of = "";

    // Of this visit: set anew whenever the question is put.
    public double Since { get; set; }

    /// <summary>Right and wrong.</summary>
    public int Tries;

    public int Misses;

    /// <summary>Those that are written down.</summary>
    public int MissesKept;

    /// <summary>Something about it could be right or wrong.</summary>
    public bool IsJudged;

    /// <summary>The child has seen which of several is right, or has tried the others. That counts like an error.</summary>
    public bool WasShown;

    public int DoneByChild;

    public int DoneByHand;

    /// <summary>Whatever the child was asked for, right, wrong or neither.</summary>
    public int StepsByChild;

    public int StepsByHand;

    /// <summary>A part of it is done, by whomever.</summary>
    public bool HasBegun => DoneByChild + DoneByHand + StepsByChild + StepsByHand > 0;

    int StepsKnown => Math.Max(0, StepsByChild - (WasShown ? 1 : 0));

    /// <summary>From 0 to 1, or none where nothing can be wrong. What the hand had to show or do was not known.</summary>
    /// <param name="chances">With so many misses nothing was known.</param>
    public float? Share(int chances) =>
        !IsJudged ? (StepsByHand == 0 && !WasShown ? null : StepsKnown / (float)Math.Max(1, StepsByChild + StepsByHand))
        : DoneByHand > 0 && DoneByChild == 0 ? 0
        : Math.Max(0, 1 - (Misses + DoneByHand + (WasShown ? 1 : 0)) / (float)chances);

    /// <summary>The same for so many deeds: 1 if the child has done each of them once, and the less the more it took.</summary>
    public float ShareOf(int deeds) => Math.Max(0, deeds - DoneByHand) / (float)Math.Max(deeds, Tries + DoneByHand);
}
