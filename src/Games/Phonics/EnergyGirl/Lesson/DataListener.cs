namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Hands the curriculum's words to the game, and its colours to the settings.</summary>
public sealed class DataListener(GameEventManager game, VariableSettings settings) : Component
{
    protected override void OnCreated()
    {
        DataEvents.OnDataEvent.AddListener(OnReceiveData);
        DataEvents.OnColorEvent.AddListener(OnReceiveData);
    }

    protected override void OnDestroyed()
    {
        DataEvents.OnDataEvent.RemoveListener(OnReceiveData);
        DataEvents.OnColorEvent.RemoveListener(OnReceiveData);
    }

    static Rgba Parsed(string? html, Rgba otherwise) => Rgba.TryParse(html, out var colour) ? colour : otherwise;

    void OnReceiveData(GameData row, string[] keys, Dictionary<string, Dynamic> data)
    {
        var (words, _, _) = StandardDataFilter.Instance.ProcessCurriculumData<StandardCurriculumData>(row, keys, data);
        game.PrepareCurriculum(row, words);
    }

    void OnReceiveData(ColorCode? code)
    {
        settings.TextNormalColor = Parsed(code?.BaseColor, settings.TextNormalColor);
        settings.TextHighlightColor = Parsed(code?.AudioHighlightColor, settings.TextHighlightColor);
        settings.Skill1Color = Parsed(code?.SkillHighlightColor1, settings.Skill1Color);
        settings.StrokeNormalColor = Parsed(code?.BaseOutlineColor, settings.StrokeNormalColor);
        settings.StrokeHighlightColor = Parsed(code?.AudioHighlightOutlineColor, settings.StrokeHighlightColor);
    }
}
