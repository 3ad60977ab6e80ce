namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Hands the lesson's words and colours to the choir.</summary>
sealed class DataListener(FrogChoirManager game)
{
    public void OnReceiveData(Lesson lesson)
    {
        game.VariableSettings.Take(lesson.Colours);
        if (lesson.IsColourCoded)
            game.VariableSettings.Skill1Color = game.VariableSettings.TextHighlightColor;
        game.PrepareCurriculum(lesson);
    }
}
