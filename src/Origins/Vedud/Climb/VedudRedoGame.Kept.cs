namespace Corvanta.Origin.VedudRedo;

// How far the child has brought him up in its grade. Whoever is called away finds him there.
public sealed partial class VedudRedoGame
{
    readonly List<Challenge> done = [];
    ClimbMark? mark;

    /// <summary>What the child has answered, today or before.</summary>
    public IReadOnlyList<Challenge> Climbed => done;

    protected override Bookmark Bookmark => mark ??= new($"VedudClimb{GradeSuffix}");

    ChallengeManagerRedo Challenges => challenges ??= Draw(static () => new ChallengeManagerRedo());

    void TakeUpClimb()
    {
        for (; HasDone(StepAfter(step)); step++)
            done.Add(Challenges.SkipTo(Enum.Parse<Challenge.TYPE>(Recall(StepAfter(step)))));
    }

    static string StepAfter(int step) => $"Step {step + 1}";

    protected override void OnAnswered()
    {
        if (Asked == practice)
            return;
        done.Add(Asked!);
        if (done.Count == ChallengeManagerRedo.Steps)
        {
            Settings.SetInt(Constants.VEDUD_COMPLETED + GradeSuffix, 1);
            Complete();
            mark!.Clear();
            return;
        }
        Challenges.UpdateChallengeType(Score, done.Count, WasWrongBefore);
        // With what he asks next.
        Note(StepAfter(done.Count - 1), $"{Challenges.currentChallengeType}");
    }
}
