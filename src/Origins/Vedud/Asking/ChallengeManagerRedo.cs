using static Corvanta.Origin.VedudRedo.Challenge.TYPE;

namespace Corvanta.Origin.VedudRedo;

/// <summary>Chooses what is asked on each of the six steps, by how well the child has been understood so far.</summary>
public sealed class ChallengeManagerRedo
{
    public const int Steps = 6;

    // As many as a game can ask for, and no word twice.
    readonly Dictionary<Challenge.TYPE, Queue<Challenge>> drawn = [];

    public ChallengeManagerRedo()
    {
        var known = new HashSet<string> { ChallengeData.Practice.Word!.Item.Text };
        foreach (var type in Enum.GetValues<Challenge.TYPE>())
            drawn[type] = new(ChallengeData.Draw(type, count: 2, known));
    }

    /// <summary>It ends with a sentence and a question.</summary>
    public bool IsFirstVersion { get; init; }

    public Challenge.TYPE currentChallengeType { get; private set; } = IMAGE_EASY;

    public IEnumerable<Asset> Needs =>
        drawn.Values.SelectMany(challenges => challenges).Select(challenge => challenge.Word).OfType<Asset>();

    public Challenge GetChallenge() => drawn[currentChallengeType].Dequeue();

    /// <summary>The same as in an earlier visit, which had chosen this type next.</summary>
    /// <returns>What was asked before it.</returns>
    public Challenge SkipTo(Challenge.TYPE next)
    {
        var answered = GetChallenge();
        currentChallengeType = next;
        return answered;
    }

    /// <param name="score">Of the last answer, in percent.</param>
    /// <param name="step">Counted from 0.</param>
    /// <param name="wasWrong">An earlier answer had to be given again.</param>
    public void UpdateChallengeType(int score, int step, bool wasWrong) =>
        currentChallengeType = step switch
        {
            1 => IMAGE_HARD,
            2 => WORD_EASY,
            3 => wasWrong || score < 51 ? IMAGE_EASY
            : score <= 65 ? WORD_EASY
            : WORD_MEDIUM,
            4 when IsFirstVersion => REPEAT_AFTER_ME,
            5 when IsFirstVersion => QUESTION,
            4 => Chance.Pick([REPEAT_AFTER_ME, Counting, Alphabet]),
            5 => Chance.Pick([QUESTION, Picture_Description, Rhyme]),
            _ => currentChallengeType,
        };
}
