namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Through a garden, to leaves that all have the same letter.</summary>
[Scene("Bug Drive"), NeedsLesson]
public sealed class BugDrive() : BugGame(Garden.Look, Colour.Moss)
{
    // One in which the letter is heard: best at its beginning.
    private protected override Item WordOf(Question question) =>
        question.Parts.OrderBy(word => !word.Text.StartsWith(question.Wanted.Text)).FirstOrDefault(question.Wanted);
}
