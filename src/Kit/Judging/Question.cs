namespace Corvanta.Kit;

/// <summary>One thing that is taught, and what it is asked with.</summary>
/// <param name="Wanted">The letter, word, number or noise that is taught. A number may bring a picture of what to count.</param>
/// <param name="Parts">
/// What belongs to it, each with its own text, sound and picture: the sounds of a word, the words behind a letter, the
/// numbers of a run, or the count up to a number.
/// </param>
/// <param name="Others">Wrong answers: all different, and none that could pass for the right one.</param>
public record Question(Item Wanted, IReadOnlyList<Item> Parts, IReadOnlyList<Item> Others)
{
    /// <summary>The right answer among the wrong ones, of which there are at most so many, in an order of chance.</summary>
    public List<Item> Answers(int others = int.MaxValue)
    {
        List<Item> all = [.. Others.Take(others), Wanted];
        all.Shuffle();
        return UnluckyWords.Avoid(all, answer => answer.Text);
    }

    public sealed override string ToString() => Wanted.Text;
}
