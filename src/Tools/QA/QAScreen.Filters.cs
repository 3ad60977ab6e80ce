/*
 * Keeps the choice lists and the filter in step, and turns the chosen game into data that can be
 * printed and played. SequencialActions runs the steps that follow from a choice, with SetOptions
 * after each one to show the new options and write the chosen ones into the filter. SetGame takes
 * a row of the chosen game, picks the filter's options in its cells through SelectOptions, and
 * hands it to DataHandler together with Print.
 */
using Corvanta.Look.Widgets;
using Corvanta.Tools;

namespace Corvanta.Vadavizeza;

// The lists, and the game that is chosen by them.
public sealed partial class QAScreen
{
    const int ListsInARow = 3;
    /// <summary>
    /// The first six choices fill two rows of three, so the lists for the game and its set open the
    /// third row.
    /// </summary>
    const int ListsBeforeTheGame = 6;

    public static string GetTextToPrint(string[] keys, Dictionary<string, Dynamic> data) => Printout.Of(keys, data);

    /// <summary>Builds the chosen game's data, holds it for the game, and prints it.</summary>
    public async Task SetGame()
    {
        var rows = DataSystem.Games.FindAll(row => row.Game == dropdownGames.Caption!.Text);
        // SelectOptions writes into the row's cells, hence the Copy.
        if (rows.IndexBounded(dropdownGames.Index)?.Copy() is not { } row)
        {
            text.Text = "There is no such game.";
            return;
        }
        // The options must be picked before DataHandler gets the row.
        SelectOptions(row);
        gameName = row.Game;
        // Place 0 is NoSet and gives null. Any other caption is split at its commas, so "a, b,c"
        // becomes a, b and c.
        List<string>? set =
            dropdownSet.Index > 0 ? [.. dropdownSet.Caption!.Text.Split(',', StringSplitOptions.TrimEntries)] : null;
        await DataHandler.Instance.SetGame(row, set, null, null, null, Print);
        // The play button works only for games in the repertoire; the others can still be printed.
        play.Interactable = Theatre.Current.Options.Repertoire.Contains(gameName);
    }

    void Print(string[] keys, Dictionary<string, Dynamic>? data, Dictionary<string, Dynamic>? distractors)
    {
        // Without data the keys are printed all the same, with no values.
        text.Text = GetTextToPrint(keys, data ?? []);
        if (distractors is { Count: > 0 })
            text.Text += "\nDistractors ->\n" + GetTextToPrint(keys, distractors);
    }

    /// <summary>
    /// Finds each filter text among the cell's options for the chosen game function. A text that is
    /// missing there gives -1, which is raised to 0, the first option. The number of sounds goes to
    /// two cells, because one list offers the sounds of vocabularies or of syllables.
    /// </summary>
    void SelectOptions(GameData row)
    {
        (GameCellData Cell, string? Option)[] chosen =
        [
            (row.GameFunction, filter.GameFunction),
            (row.NumberOfQuestions, filter.NumberOfQuestions),
            (row.CurriculumUnits, filter.CurriculumUnits),
            (row.LetterCase, filter.LetterCase),
            (row.VocabularyDifficulty, filter.VocabularyDifficulty),
            (row.NumberOfLetters, filter.NumberOfLetters),
            (row.DistractorNumber, filter.DistractorNumber),
            (row.DistractorDifficulty, filter.DistractorDifficulty),
            (row.GamePlayDifficulty, filter.GamePlayDifficulty),
            (row.CurriculumDifficulty, filter.CurriculumDifficulty),
            (row.ColorCode, filter.ColorCode),
            (row.VocabularyNumberOfSounds, filter.NumberOfSounds),
            (row.SyllableNumberOfSounds, filter.NumberOfSounds),
        ];
        // A cell without options keeps its text.
        foreach (var (cell, option) in chosen)
            if (cell.GetOptions(filter.GameFunction) is { Count: > 0 } options)
                cell.SelectOption(Math.Max(0, options.IndexOf(option ?? "")));
    }

    void PutLists()
    {
        var place = 0;
        foreach (var choice in choices.Take(ListsBeforeTheGame))
            choice.PutOn(canvas, Next());
        dropdownGames = canvas.PutDropDown("Game", [], Next(), QAChoice.Width);
        dropdownSet = canvas.PutDropDown("Set", [NoSet], Next(), QAChoice.Width);
        foreach (var choice in choices.Skip(ListsBeforeTheGame))
            choice.PutOn(canvas, Next());

        // The arguments are evaluated from left to right, so the row still uses the same place as
        // the column, and only then does it move on. Place 4 gives column 1 and row 1, at 504 and
        // 312.
        Vector2 Next() => Canvas.Spot(190 + 314 * (place % ListsInARow), 150 + 162 * (place++ / ListsInARow));
    }

    Button PutButton(string label, float x, string colour, Action act)
    {
        var button = canvas.PutTextButton(label, Canvas.Spot(x, 1100), colour, width: 205);
        button.Clicked.Add(act);
        return button;
    }

    void SequencialActions(Action<GameFilter>[] steps)
    {
        // A step may depend on what an earlier one left chosen, so the lists and the filter are
        // brought up to date after each. Games and sets come last, when the filter has settled.
        foreach (var step in steps)
        {
            step(filter);
            SetOptions();
        }
        DataSystem.FilterGames(filter, isPuzzleBot: false);
        DataSystem.FilterSets(filter);
        SetOptions();
        SetSecondaryFilters();
    }

    void SetOptions()
    {
        choices.ForEach(choice => choice.Refresh());
        QAChoice.Offer(dropdownGames, DataSystem.Games.ConvertAll(row => row.Game));
        QAChoice.Offer(dropdownSet, [NoSet, .. SetsOnOffer()]);
        // Reading comes after the refresh, because it takes the captions that are then shown.
        choices.ForEach(choice => choice.Read(filter));
    }

    /// <summary>
    /// NoSet is put before these by the caller, which keeps it at place 0 as SetGame expects.
    /// Without a set it is the only option.
    /// </summary>
    static IEnumerable<string> SetsOnOffer() =>
        DataSystem.Set is { } set
            ? new[] { set.Set1, set.Set2, set.Set3, set.Set4 }
                .Where(cell => cell.HasOptions())
                .Select(cell => cell.UnfilteredData)
            : [];
}
