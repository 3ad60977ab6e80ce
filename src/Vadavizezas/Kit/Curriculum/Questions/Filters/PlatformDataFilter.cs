namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Turns the lists of a data event into items. A key means what its position means in the game's template.</summary>
public abstract class PlatformDataFilter
{
    /// <summary>Answers an item for each question, the items beside them, and the items of all groups in one list.</summary>
    public (List<T> standardData, List<T> subData, List<T> listData) ProcessCurriculumData<T>(
        GameData game,
        IReadOnlyList<string> keys,
        Dictionary<string, Dynamic>? data
    )
        where T : class => PerformDataProcessing<T>(game, ByMeaning(PrepareTemplateReferences(game), keys, data));

    /// <summary>The lists by what they mean, in place of their keys.</summary>
    protected Dictionary<string, Dynamic?> ByMeaning(
        IEnumerable<string> references,
        IReadOnlyList<string> keys,
        Dictionary<string, Dynamic>? data
    )
    {
        var named = PrepareDynamicData();
        foreach (var (reference, key) in references.Zip(keys))
            named[reference] = data?.GetValueOrDefault(key);
        return named;
    }

    protected abstract (List<T>, List<T>, List<T>) PerformDataProcessing<T>(
        GameData game,
        Dictionary<string, Dynamic?> named
    )
        where T : class;

    /// <summary>A name for each position among the template's keys.</summary>
    protected abstract List<string> PrepareTemplateReferences(GameData game);

    /// <summary>Every name that will be asked for, with nothing under it yet.</summary>
    protected abstract Dictionary<string, Dynamic?> PrepareDynamicData();
}
