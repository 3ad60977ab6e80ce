namespace Corvanta.Games.Words.MyReved;

// What the family's report says of the book: whether each page was right at the first try.
public partial class GameMyReved
{
    // In the saved game, with a sign for each page: a child may come back for the others another day.
    const int FirstTries = 5;
    const char NotTried = '-';

    /// <summary>Only the first try at a page counts.</summary>
    void Note(Question question, bool isRight)
    {
        var tries = SavedGame.getString(FirstTries).PadRight(LevelLength, NotTried).ToCharArray();
        var page = ((WordPair)question).Number - 1;
        if (tries[page] != NotTried)
            return;
        tries[page] = isRight ? '1' : '0';
        SavedGame.SetString(new(tries), FirstTries);
    }

    void Report()
    {
        var key = $"P{Constants.USER_CHILD_PROFILE_INDEX}_GameMyReved_L{Constants.CURRENT_LEVEL}";
        var tries = SavedGame.getString(FirstTries);
        if (Constants.CURRENT_LEVEL == 1)
            foreach (var (question, isRight) in Level.Questions.Zip(tries))
                JsonParser.SaveCustomPedagogyFields(
                    $"{key}_Q{question.Number}_{question.Wanted.Text}",
                    isRight == '1' ? 1 : 0
                );
        JsonParser.SaveCustomPedagogyFields($"{key}_Score", tries.Count(isRight => isRight == '1'));
        SavedGame.SetString("", FirstTries);
    }
}
