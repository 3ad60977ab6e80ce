namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Through a garden, to leaves that all have the same letter.</summary>
[Scene("Bug Drive"), NeedsLesson]
public sealed class BugDrive() : BugGame(Garden.Look, Colour.Moss)
{
    // One in which the letter is heard.
    private protected override Item WordOf(Question question) =>
        question.Parts is [var word, ..] ? word : question.Wanted;
}
