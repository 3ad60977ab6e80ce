namespace Corvanta.Accounts;

/// <summary>
/// Asks how well the child reads, and so where it begins. Only a test family sees it: for all others the answer is the
/// first, and <see cref="GameConstantsTrainer.SHOW_DIFFICULTY_LEVEL_SELECTION_SCREEN"/> is off.
/// </summary>
public static class GradeSelectHandler
{
    const int Answers = 3;

    static readonly SoundTable words = SoundTable.Named("LoginSignupHandler");

    /// <param name="createProfile">What comes after it.</param>
    public static void AskBefore(Action createProfile)
    {
        GameConstantsTrainer.PLAYER_DIFFICULTY = 0;
        if (!GameConstantsTrainer.SHOW_DIFFICULTY_LEVEL_SELECTION_SCREEN)
        {
            createProfile();
            return;
        }
        var card = NoticeCard.Blank(new StageObject("Grades"), words["difficultySelectionScreen"].Text, 720);
        for (var grade = 0; grade < Answers; grade++)
        {
            var chosen = grade;
            var answer = card.Card.PutTextButton(
                words[$"difficulty {grade}"].Text,
                new(0, 90 - 150 * grade),
                width: 820
            );
            answer.Clicked.Add(() =>
            {
                GameConstantsTrainer.PLAYER_DIFFICULTY = chosen;
                card.Close();
                createProfile();
            });
        }
    }
}
