using Lists = System.Collections.Generic.Dictionary<string, Corvanta.Vadavizeza.Curriculum.Dynamic>;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Gathers wrong answers by building one question after another and keeping those that cannot pass for right.</summary>
/// <param name="game">A copy, whose cells are changed.</param>
/// <param name="asked">The game's own data.</param>
sealed class Distractors(GameData game, string[] keys, Lists asked)
{
    const int Attempts = 1000;

    /// <summary>Then the words that the child knows best have run out.</summary>
    const int AttemptsWithKnownWords = 100;

    // A beginner takes one for the other. Lessons about just these ask for both.
    static readonly string[][] lettersAlike =
    [
        ["b", "d", "p", "q"],
        ["m", "n", "h", "u"],
    ];

    bool IsPerQuestion => game.DistractorsPerQuestion == "yes";

    /// <summary>Where words are spelt out, a wrong word may share no letter in the same place.</summary>
    bool ComparesPlaces =>
        (game.Template == "Banana" && game.SkillContains("Phoneme Blend Creation"))
        || (game.Template == "Mango" && game.SkillContains("Elkonin Sound Boxes"));

    /// <summary>Those of the first question, then those of the second, and so on; fewer where there are not enough.</summary>
    public Lists GatherDistractors(Func<GameData, Lists?> build)
    {
        var wanted = Wanted();
        var rounds = IsPerQuestion ? game.NumberOfQuestions.GetCurrentDataNumeric() : 1;
        game.NumberOfQuestions.SetCurrentData("1");
        game.CurriculumUnits.SetCurrentData("1");
        var all = Empty();
        for (var question = 0; question < rounds; question++)
            DataHandler.UpdateDistractorData(Gather(question, wanted, build), all);
        return all;
    }

    Lists Gather(int question, int wanted, Func<GameData, Lists?> build)
    {
        var taken = Empty();
        for (var attempt = 0; attempt < Attempts && wanted > 0; attempt++)
        {
            game.TakesRareWords = attempt >= AttemptsWithKnownWords;
            if (build(game.Clone()) is not { } candidate || !Accepts(candidate, question, taken))
                continue;
            DataHandler.UpdateDistractorData(candidate, taken);
            wanted--;
        }
        return taken;
    }

    int Wanted()
    {
        var cell = game.DistractorNumber;
        if (cell.HasOptions() && cell.GetCurrentOptionIndex() < 0)
            cell.SelectOption(
                0,
                cell.BucketExists(game.GameFunction) ? game.GameFunction.GetCurrentData()
                    : cell.BucketExists("") ? ""
                    : null
            );
        return cell.Equals("") ? 0 : int.Parse(cell.GetCurrentData());
    }

    bool Accepts(Lists candidate, int question, Lists taken) =>
        game.Template switch
        {
            "Kiwi" => IsNew(Clips(candidate), Clips(taken).Concat(Clips(asked).Skip(question).Take(1))),
            "Watermelon" => Runs(candidate) is not [var run, ..]
                || IsNew(run, Runs(asked).Concat(Runs(taken)).SelectMany(other => other)),
            _ => AcceptsTexts(Texts(candidate), Texts(asked).IndexBounded(question), Texts(taken)),
        };

    bool AcceptsTexts(List<string> texts, string? target, List<string> taken)
    {
        List<string> beside = [.. taken, .. IsPerQuestion ? [target ?? ""] : Texts(asked)];
        return IsNew(texts, beside)
            && !texts.Exists(text =>
                beside.Exists(other =>
                    DataUtility.LookAlike(text, other)
                    || DataUtility.SoundAlike(text, other)
                    || lettersAlike.Any(letters => letters.Contains(text) && letters.Contains(other))
                )
            )
            && !(ComparesPlaces && texts.Exists(text => text.Zip(target ?? "").Any(pair => pair.First == pair.Second)));
    }

    Lists Empty() => keys.Distinct().ToDictionary(key => key, key => new Dynamic(DataHandler.GetDefaultList(key), key));

    static bool IsNew<T>(List<T> items, IEnumerable<T> known) => items.Count > 0 && !known.Intersect(items).Any();

    static List<string> Texts(Lists lists) => lists.GetValueOrDefault("List_Text")?.List_Text ?? [];

    static List<SoundClip> Clips(Lists lists) => lists.GetValueOrDefault("List_Audio")?.List_Audio ?? [];

    static List<List<string>> Runs(Lists lists) => lists.GetValueOrDefault("List_List_Text")?.List_List_Text ?? [];
}
