namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Under water, to shells that all have the same word.</summary>
[Scene("Bug Drive Oceans"), NeedsLesson]
public sealed class BugDriveOceans() : BugGame(Ocean.Look, Colour.Teal)
{
    protected override float TimeToThink => Patience.Reading;

    // A shell is round.
    private protected override float RoomAboveLeaf => 1.25f;

    private protected override Item WordOf(Question question) => question.Wanted;
}
