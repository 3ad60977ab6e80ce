namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Hands the lesson's words and colours to the game.</summary>
static class DataListener
{
    public static void OnReceiveData(GameEventManager game, Lesson lesson)
    {
        game.VariableSettings.Take(lesson.Colours);
        game.PrepareCurriculum(lesson);
    }
}
