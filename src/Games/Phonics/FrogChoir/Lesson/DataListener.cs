namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Hands the curriculum's words and colours to the choir. It has no use for distractors.</summary>
sealed class DataListener(FrogChoirManager game) : Component
{
    bool isColourCoded;

    protected override void OnCreated()
    {
        DataEvents.OnDataEvent.AddListener(OnReceiveData);
        DataEvents.OnColorEvent.AddListener(OnReceiveData);
    }

    void OnReceiveData(GameData row, string[] keys, Dictionary<string, Dynamic> data)
    {
        var (words, _, listed) = StandardDataFilter.Instance.ProcessCurriculumData<StandardCurriculumData>(
            row,
            keys,
            data
        );
        isColourCoded = row.ColorCode.GetCurrentData() == "on";
        game.PrepareCurriculum(new Lesson(row, words, listed));
    }

    void OnReceiveData(ColorCode? colours)
    {
        if (colours != null)
            game.VariableSettings = game.VariableSettings.ColouredBy(colours, isColourCoded);
    }
}
