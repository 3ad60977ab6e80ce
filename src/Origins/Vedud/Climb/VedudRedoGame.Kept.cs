namespace Corvanta.Origin.VedudRedo;

// How far the child has brought him up in its grade. Whoever is called away finds him there.
public sealed partial class VedudRedoGame
{
    readonly List<Challenge> done = [];

    // The seed of all that can be asked, and what kind came next after each answer: "4711 IMAGE_HARD WORD_EASY".
    static string ClimbKey => $"VedudClimb{GradeSuffix}";

    /// <summary>What the child has answered, today or before.</summary>
    public IReadOnlyList<Challenge> Climbed => done;

    ChallengeManagerRedo Challenges => challenges ??= TakeUpClimb();

    ChallengeManagerRedo TakeUpClimb()
    {
        var kept = Settings.GetText(ClimbKey).Split(' ');
        if (!int.TryParse(kept[0], out var seed))
            Settings.SetText(ClimbKey, $"{seed = Chance.Range(0, int.MaxValue)}");
        var all = RandomGenerator.Replay(seed, static () => new ChallengeManagerRedo());
        done.AddRange(kept.Skip(1).Select(next => all.SkipTo(Enum.Parse<Challenge.TYPE>(next))));
        step = done.Count;
        return all;
    }

    protected override void OnAnswered()
    {
        if (Asked == practice)
            return;
        done.Add(Asked!);
        if (done.Count == ChallengeManagerRedo.Steps)
        {
            Settings.Delete(ClimbKey);
            Settings.SetInt(Constants.VEDUD_COMPLETED + GradeSuffix, 1);
            Complete();
            return;
        }
        Challenges.UpdateChallengeType(Score, done.Count, WasWrongBefore);
        Settings.SetText(ClimbKey, $"{Settings.GetText(ClimbKey)} {Challenges.currentChallengeType}");
    }
}
