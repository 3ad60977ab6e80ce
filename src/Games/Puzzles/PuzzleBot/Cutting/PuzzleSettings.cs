namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>One puzzle: how its picture is cut, and what is to be seen on the board before a piece lies there.</summary>
sealed record PuzzleSettings(IReadOnlyList<Blank> Blanks, BGTypes Background = BGTypes.SILHOUETTES_WITH_PUZZLE_IMAGE)
{
    /// <summary>The picture is there already, but for holes.</summary>
    public bool IsPunched { get; init; }

    /// <summary>The picture without its colours.</summary>
    public bool IsGrey { get; init; } = Background == BGTypes.BLACK_AND_WHITE;

    public PieceBehaviours Behaviour { get; init; }

    public bool ShowsPicture =>
        Background is BGTypes.SILHOUETTES_WITH_PUZZLE_IMAGE or BGTypes.IMAGE_BG_ONLY or BGTypes.BLACK_AND_WHITE;

    /// <summary>Where each piece goes.</summary>
    public bool ShowsPlaces => Background is BGTypes.WHITE_SILHOUETTES or BGTypes.SILHOUETTES_WITH_PUZZLE_IMAGE;

    public static PuzzleSettings Of(Lesson lesson)
    {
        var game = lesson.Game;
        var difficulty = game.CurriculumDifficulty.GetCurrentData();
        if (game.Competency == "Jigsaw")
            return new(Blank.Jigsaw(game.CurriculumUnits.GetCurrentDataNumeric()), BackgroundFor(difficulty));
        var shapes =
            difficulty == "Custom"
                ? Blank.Draw(
                    game.NumberOfQuestions.GetCurrentDataNumeric(),
                    game.CurriculumUnits.GetCurrentDataNumeric()
                )
                : [.. lesson.Wanted.Select(shape => shape.Text)];
        return new(Blank.Loose(shapes)) { IsPunched = true, IsGrey = difficulty == "Hard" };
    }

    static BGTypes BackgroundFor(string difficulty) =>
        difficulty switch
        {
            "Medium" => BGTypes.IMAGE_BG_ONLY,
            "Hard" => BGTypes.BLACK_AND_WHITE,
            _ => BGTypes.SILHOUETTES_WITH_PUZZLE_IMAGE,
        };
}
