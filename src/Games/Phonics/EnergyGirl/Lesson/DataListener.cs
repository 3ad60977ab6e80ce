namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Hands the lesson's words and colours to the game.</summary>
sealed class DataListener(GameEventManager game)
{
    public void OnReceiveData(Lesson lesson)
    {
        game.VariableSettings.Take(lesson.Colours);
        game.PrepareCurriculum(lesson);
    }
}
