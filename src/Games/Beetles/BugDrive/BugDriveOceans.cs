using Item = Corvanta.Dovodizudud.StandardCurriculumData;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Under water, to shells that all have the same word.</summary>
[Scene("Bug Drive Oceans"), NeedsLesson]
public sealed class BugDriveOceans() : BugGame(Ocean.Look, Colour.Teal)
{
    const int Shells = 4;

    private protected override IReadOnlyList<Item> CourseOf(Question question) =>
        [.. Enumerable.Repeat(question.Wanted, Shells)];

    private protected override Item WordOf(Question question) => question.Wanted;
}
