namespace Corvanta.Backend.Outbox;

/// <summary>What a stage of the curriculum means to a parent, each a line of a page.</summary>
/// <param name="Step">How far that is: a stage's letter would tell a parent nothing.</param>
/// <param name="Learnt">What the games teach there.</param>
/// <param name="AtHome">What helps with it.</param>
sealed record StageInWords(string Step, string Learnt, string AtHome)
{
    static readonly Dictionary<string, StageInWords> all = new(StringComparer.OrdinalIgnoreCase)
    {
        ["A"] = new(
            "step 1 of 6",
            "Now come first letter sounds, and the numbers to 5.",
            "Find things that begin with s or t, and count stairs."
        ),
        ["B"] = new(
            "step 2 of 6",
            "Now come words that sound alike, more letter sounds, and counting to 10.",
            "Make up rhymes, such as cat, hat, bat, and count spoons."
        ),
        ["C"] = new(
            "step 3 of 6",
            "Now come words like cat, their letters, and counting to 8.",
            "Say a word very slowly, c-a-t, and let your child guess it."
        ),
        ["D"] = new(
            "step 4 of 6",
            "Now come little words, such as go, and the numbers to 10.",
            "Let your child find the word \"go\" in a book, and count to 10."
        ),
        ["E"] = new(
            "step 5 of 6",
            "Now come letters to write, shapes to draw, and coins.",
            "Draw a letter on each other's back, and guess it."
        ),
        ["F"] = new(
            "step 6 of 6",
            "Now come words like flag, sentences, and the numbers to 30.",
            "Let your child read you one sentence of each story."
        ),
        ["Extra"] = new(
            "the end of step 6",
            "Step 6 is through, and next comes the big world.",
            "Write a shopping list together."
        ),
    };

    /// <summary>The classic half, whose levels go by what is played there.</summary>
    public static StageInWords OfBigWorld(long level) =>
        new(
            $"level {level} of the big world",
            "Now come words to read and spell, and picture books.",
            "Let your child read to you, a page each evening."
        );

    /// <summary>For a stage that nobody knows, what is true of all.</summary>
    public static StageInWords Of(string stage) =>
        all.GetValueOrDefault(
            stage,
            new(
                "a step of its own",
                "Now come letters, words and numbers.",
                "Look for letters and numbers around your home."
            )
        );
}
