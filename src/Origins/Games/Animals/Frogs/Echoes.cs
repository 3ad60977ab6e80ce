namespace Corvanta.Games.Animals.Frogs;

/// <summary>What the second frog says to each question: the same word, or one that sounds nearly like it.</summary>
sealed class Echoes(WordLevel level) : Asset
{
    readonly Lazy<Dictionary<string, Word>> others = new(() =>
        level
            .Questions.Where(question => question["ADWord"] is not "" and var word && word != question.Wanted.Text)
            .ToDictionary(question => question.Id, question => Word.Named(question["ADWord"]))
    );

    public override string Name => $"Echoes of {level.Name}";

    public Item this[WordPair question] => others.Value.GetValueOrDefault(question.Id)?.Item ?? question.Wanted;

    protected override IEnumerable<Asset> Contents => others.Value.Values;
}
