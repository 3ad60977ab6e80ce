using System.Collections;

namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class EveryGameRowTests
{
    // What games expect at each position: t texts, a clips, i pictures; capitals for lists of those, C for one level more.
    static readonly Dictionary<string, string> kindsByPosition = new()
    {
        ["Apple"] = "t a T",
        ["Grape"] = "t a i T",
        ["Banana"] = "t a i T A C",
        ["Mango"] = "t a i T A C",
        ["Orange"] = "t a i T A C",
        ["Watermelon"] = "t a i T A C",
        ["Guava"] = "t a i T A T A C",
        ["Plum"] = "t a i T A I C",
        ["Olives"] = "t a i a T A I C",
        ["Peach"] = "t a i t a i T",
        ["Lemon"] = "t t a T",
        ["Durian"] = "t t a T",
        ["Cherry"] = "t t i",
        ["Kiwi"] = "a",
        ["PineApple"] = "t A A T t",
    };

    [Theory]
    [InlineData("US")]
    [InlineData("UK")]
    [InlineData("AUS")]
    public void With_every_set_that_it_can_meet_it_gets_all_its_sounds_and_pictures(string accent)
    {
        using var bench = new QuestionBench(accent);
        List<string> faults = [];
        var lessons = TrialLesson.All();

        foreach (var game in lessons.Select(lesson => lesson.Prepare()).Where(game => game.Template != "GameOnly"))
        {
            var (keys, data) = bench.Build(game);
            var name = $"{game.Game}, {game.Stage} {game.Competency} [{string.Join(',', game.WordSet!.Take(3))}]";
            faults.AddRange(FaultsOf(game, keys, data).Select(fault => $"{name}: {fault}"));
        }

        Assert.Equal(DataUtility.games.GameData.Count, lessons.DistinctBy(lesson => lesson.Row).Count());
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct().Take(40)));
        Assert.Empty(bench.Show.Take(Severity.Warning));
    }

    static IEnumerable<string> FaultsOf(GameData game, string[] keys, Dictionary<string, Dynamic> data)
    {
        var kinds = keys.Select(key => KindOf(data[key].val));
        if (!kinds.SequenceEqual(kindsByPosition[game.Template].Split()))
            yield return $"its lists are {string.Join(' ', kinds)}";
        foreach (var (key, texts) in Companions(game))
            if (Shape(data[key].val) is var shape && (shape.Contains('?') || shape != Shape(data[texts].val)))
                yield return $"{key} is {shape}, {texts} is {Shape(data[texts].val)}";
        if (game.Template is "Durian" or "PineApple" or "Cherry" or "Kiwi" or "Peach" or "Plum")
            yield break;
        var (items, _, _) = StandardDataFilter.Instance.ProcessCurriculumData<StandardCurriculumData>(game, keys, data);
        foreach (var item in items)
        {
            var spelt = string.Concat(item.Phonemes.Select(piece => piece.Text));
            if (
                game.Template is "Banana" or "Mango" or "Guava" or "Orange"
                && !spelt.Equals(item.Text, StringComparison.OrdinalIgnoreCase)
            )
                yield return $"the pieces of {item.Text} make {spelt}";
            if (game.Template == "Lemon" && item.Audio?.Name != item.Text)
                yield return $"{item.Text} is not said";
        }
    }

    /// <summary>Lists that must have an entry for every one of another list.</summary>
    static (string Key, string Texts)[] Companions(GameData game)
    {
        (string, string) said = ("List_Audio", "List_Text"),
            shown = ("List_Image", "List_Text"),
            piecesSaid = ("List_List_Audio", "List_List_Text"),
            piecesShown = ("List_List_Image", "List_List_Text");
        return game.Template switch
        {
            "Apple" => [said],
            "Grape" => game.Content.Contains("picture")
            || game.SkillContains("Shape")
            || game.SkillContains("Picture")
            || game.SkillContains("Image")
                ? [said, shown]
                : [said],
            "Banana" or "Mango" or "Orange" => [said, shown, piecesSaid],
            "Guava" => [said, shown, piecesSaid, ("List_Sub_AudioList", "List_Sub_TextList")],
            "Watermelon" => [piecesSaid],
            "Plum" => [said, piecesSaid, piecesShown],
            "Olives" => [said, piecesSaid, piecesShown, ("List_Letter_Audio", "List_Letter_Audio")],
            "Peach" => [said, ("List_Sub_Audio", "List_Text"), ("List_Sub_Image", "List_Text")],
            "Lemon" or "Durian" => [("List_Text", "List_Text"), ("List_AudioOrder", "List_TextOrder")],
            "Cherry" => [("List_Text", "List_Text"), ("List_Sub_Image", "List_Sub_Text")],
            "PineApple" =>
            [
                ("List_TextGroup", "List_Text"),
                ("List_List_Audio", "List_List_Audio"),
                ("List_List_AudioWord", "List_List_AudioWord"),
            ],
            _ => [("List_Audio", "List_Audio")],
        };
    }

    /// <summary>"((..)(...))" for two lists; a question mark for whatever is missing.</summary>
    static string Shape(object? value) =>
        value switch
        {
            null or "" => "?",
            IList { Count: 0 } => "(?)",
            IList list => $"({string.Concat(list.Cast<object?>().Select(Shape))})",
            _ => ".",
        };

    static string KindOf(object? value) =>
        value switch
        {
            List<string> => "t",
            List<SoundClip> => "a",
            List<Sprite> or null => "i",
            List<List<string>> => "T",
            List<List<SoundClip>> => "A",
            List<List<Sprite>> => "I",
            List<List<List<string>>> => "C",
            _ => "?",
        };
}
