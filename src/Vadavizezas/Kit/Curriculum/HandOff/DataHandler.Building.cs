using System.Collections;
using Corvanta.Bundles;

namespace Corvanta.Vadavizeza.Curriculum;

// Building a game's data. A build that fails logs an error and gives no data, which sends the child back.
public sealed partial class DataHandler
{
    readonly DataTemplate dataTemplate = new();

    /// <summary>The empty list that a key holds; none for a key that takes no distractors.</summary>
    public static IList? GetDefaultList(string key) =>
        key switch
        {
            "List_Text" or "List_Sub_Text" or "List_TextOrder" => new List<string>(),
            "List_Audio" or "List_Letter_Audio" or "List_Sub_Audio" or "List_AudioOrder" => new List<SoundClip>(),
            "List_Image" or "List_Sub_Image" => new List<Sprite>(),
            "List_List_Text" or "List_Color" => new List<List<string>>(),
            "List_List_Audio" => new List<List<SoundClip>>(),
            "List_List_Image" => new List<List<Sprite>>(),
            "List_List_Color" => new List<List<List<string>>>(),
            _ => null,
        };

    /// <summary>Appends each list that was found to the target's list of the same key.</summary>
    public static void UpdateDistractorData(Dictionary<string, Dynamic> found, Dictionary<string, Dynamic> target)
    {
        foreach (var (key, value) in target)
            if (value.val is IList all && found.GetValueOrDefault(key)?.val is IList more)
                foreach (var item in more)
                    all.Add(item);
    }

    /// <summary>Builds and holds the data of an offered game. One that carries a word set is built from that.</summary>
    public async Task<(
        string[] keys,
        Dictionary<string, Dynamic>? data,
        Dictionary<string, Dynamic>? distractorData
    )> SetGame(GameData game, List<string>? set)
    {
        var built = await Build(game, game.WordSet ?? set, null, null, null);
        SetData(built.Keys, built.Data, built.Distractors, game);
        return built;
    }

    /// <summary>Builds and holds the data of a game from sets of the caller's choosing.</summary>
    public async Task SetGame(
        GameData game,
        List<string>? set,
        List<string>? subset,
        List<string>? distractorSet,
        List<string>? distractorSubset,
        Action<string[], Dictionary<string, Dynamic>?, Dictionary<string, Dynamic>?>? callback = null
    )
    {
        SetData(null, null, null, game);
        BundleAnalytics.OnCurriculumLoadStart?.Invoke(game.Game);
        var built = await Build(game, set, subset, distractorSet, distractorSubset);
        SetData(built.Keys, built.Data, built.Distractors, game);
        BundleAnalytics.OnCurriculumLoadComplete?.Invoke(game.Game);
        callback?.Invoke(built.Keys, built.Data, built.Distractors);
    }

    /// <summary>
    /// Goes the way of an offer and throws it away, so that the first real one finds its code compiled. It is slow, and
    /// belongs behind a closed curtain; once in a run is enough. No data is held afterwards.
    /// </summary>
    public async Task BuildOnTrial()
    {
        if (Kept.IsWarm)
            return;
        Kept.IsWarm = true;
        DataSystem.SaveOnTrial();
        foreach (var trial in (await DataSystem.ChooseOnTrial()).games)
            await SetGame(trial, set: null);
        ClearData();
    }

    async Task<(string[] Keys, Dictionary<string, Dynamic>? Data, Dictionary<string, Dynamic>? Distractors)> Build(
        GameData row,
        List<string>? set,
        List<string>? subset,
        List<string>? distractorSet,
        List<string>? distractorSubset
    )
    {
        (set, subset) = (set?.ToList(), subset?.ToList());
        (distractorSet, distractorSubset) = (distractorSet?.ToList(), distractorSubset?.ToList());
        row.Mark = LessonMark.In(row, set, subset, distractorSet, distractorSubset);
        try
        {
            return await dataTemplate.OnWorker(row, row.Mark.Seed, WithDistractors);
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            Log.Error(error, row.Game);
            return ([], null, null);
        }

        (string[], Dictionary<string, Dynamic>?, Dictionary<string, Dynamic>?) WithDistractors(GameData asked)
        {
            // Building settles cells, and distractors start from the cells as they were.
            var copy = NeedsDistractors(asked) ? asked.Clone() : null;
            var (builtKeys, built) = dataTemplate.Ask(asked, set, subset);
            if (copy == null || built == null)
                return (builtKeys, built, null);
            var distractors = new Distractors(copy, builtKeys, built);
            return (
                builtKeys,
                built,
                distractors.GatherDistractors(one => dataTemplate.Ask(one, distractorSet, distractorSubset).Data)
            );
        }
    }
}
