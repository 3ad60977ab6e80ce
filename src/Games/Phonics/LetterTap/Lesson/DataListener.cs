namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>Takes over the lesson's colours, and what lies behind the doors.</summary>
sealed class DataListener(GameController game)
{
    /// <summary>A letter with nothing to hide is left out.</summary>
    public void OnReceiveData(Lesson lesson)
    {
        var tuning = game.Configuration;
        tuning.Take(lesson.Colours);
        var questions = lesson.Game.Pillar == game.Pillar ? game.Taught : [];
        tuning.LevelChoice = Configuration.ChoiceFor(lesson.Game.Competency);
        tuning.Levels =
        [
            .. questions
                .Select(question => question with { Parts = [.. game.BehindDoors(question)] })
                .Where(question => question.Parts.Count > 0),
        ];
    }
}
