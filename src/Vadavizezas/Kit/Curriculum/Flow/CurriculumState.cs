namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Where a child stands in the curriculum, and what became of the last offer.</summary>
public sealed class CurriculumState : VadavizezasProgressionBase
{
    public string? ChildId;

    /// <summary>The bucket by which the child was placed.</summary>
    public string? Bucket;

    public string? LastPlayedGame;
    public string CurrentStage = "A";

    /// <summary>A position in the flow; -1 until the child has been placed.</summary>
    public int CurrentIndex = -1;

    public int CurrentPuzzleBotIndex = -1;

    /// <summary>What was left unfinished in the last offer, on its way into the skipped list.</summary>
    public SkippedCompetency.SkippedData TempSkippedCompetency;

    public int TotalGamesCompleted;
    public bool PuzzleBotRejected;
    public List<LastPickedGameData> LastPickedGamesData = [];
    public bool IsPuzzleBot;

    /// <summary>The child was called away from this game, and the last offer was its second one.</summary>
    public string? OfferedAgain;

    public override bool ShouldSyncToServer() => true;

    /// <summary>Places a new child just before the stage of its bucket.</summary>
    public void CheckIndexByBucket()
    {
        if (CurrentIndex == -1)
            CurrentIndex = DataUtility.GetIndexByBucket();
        Bucket = DataSystem.Bucket;
    }
}

/// <summary>A game of the last offer.</summary>
public sealed class LastPickedGameData
{
    public string GameName = "";

    /// <summary>The child has sent the bot away that offered it.</summary>
    public bool IsRefused;

    public bool IsPlayed;
    public bool IsCompleted;

    /// <summary>
    /// The child went away from it and had done nothing. A game that is only cut off is not left: by a closing window, or by
    /// whoever has called the child.
    /// </summary>
    public bool IsLeft;
    public string Competency = "";

    /// <summary>The flow row that it was offered for; -1 for a puzzle bot's offer.</summary>
    public int rowIndex;
}
