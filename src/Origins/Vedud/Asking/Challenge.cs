namespace Corvanta.Origin.VedudRedo;

/// <summary>What a board asks of the child.</summary>
/// <param name="Text">The right answer; several are joined with "+".</param>
public sealed record Challenge(Challenge.TYPE ChallengeType, string Text)
{
    /// <summary>The server hears these names.</summary>
    public enum TYPE
    {
        IMAGE_EASY,
        IMAGE_HARD,
        WORD_EASY,
        WORD_MEDIUM,
        Rhyme,
        Picture_Description,
        Alphabet,
        Counting,
        QUESTION,
        REPEAT_AFTER_ME,
    }

    /// <summary>Of a single word: its picture, and how it is said.</summary>
    public Word? Word { get; init; }

    /// <summary>What the board shows of a rhyme, or to be told about.</summary>
    public Sprite? Picture { get; init; }

    /// <summary>Said after the instruction: the question, or what is to be repeated.</summary>
    public SoundEntry? Audio { get; init; }

    /// <summary>How Vedud answers it himself.</summary>
    public SoundEntry? Own { get; init; }

    /// <summary>Everybody has an answer of their own.</summary>
    public bool IsOpen => ChallengeType is TYPE.QUESTION or TYPE.Picture_Description;

    /// <summary>There is one right answer, and it is a word.</summary>
    public bool IsWord => ChallengeType <= TYPE.WORD_MEDIUM;

    public bool IsPicture => ChallengeType is TYPE.IMAGE_EASY or TYPE.IMAGE_HARD;

    /// <summary>So long a child may speak.</summary>
    public float AnswerTime =>
        ChallengeType switch
        {
            TYPE.Alphabet or TYPE.Counting or TYPE.QUESTION => 20,
            TYPE.Rhyme or TYPE.Picture_Description or TYPE.REPEAT_AFTER_ME => 15,
            _ => 10,
        };
}
