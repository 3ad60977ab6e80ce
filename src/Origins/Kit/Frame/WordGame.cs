namespace Corvanta.Zadarid;

/// <summary>An <see cref="InGame"/> that asks the words of the child's grade.</summary>
/// <param name="name"><inheritdoc/></param>
/// <param name="sounds"><inheritdoc/></param>
/// <param name="table">Where its questions stand. Most games share theirs.</param>
public abstract class WordGame(string name, BaseAudioContainer? sounds = null, string table = WordLevel.Shared)
    : InGame(name, sounds)
{
    WordLevel? level;

    /// <summary>All that is asked in the child's grade. It is there before anybody is put on stage.</summary>
    public WordLevel Level => level ??= new(table, DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade);

    public override IEnumerable<Question> Taught => Level.Questions.Take(LevelLength);

    protected override int LevelLength => Level.Questions.Count;

    // They take longest.
    protected sealed override IEnumerable<Asset> CommonNeeds => [Level, .. base.CommonNeeds];
}
