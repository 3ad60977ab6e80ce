/*
 * Follows a tester on the QA screen from the choice of a game through its data and the game
 * itself, back to the same choices. Choose sets a list and confirms what it shows; Press taps and
 * lets two frames pass. A separate theory prints hand-made data to pin down how colours are laid
 * over texts.
 */
namespace Corvanta.Game.Tests;

public sealed class QAScreenTests : IDisposable
{
    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_tester_picks_a_game_reads_its_data_plays_it_and_comes_back_to_the_same_choices()
    {
        game.Open(QAScreen.SceneName);
        game.Show.Step(3);
        var row = DataSystem.AllGames.GameData.First(row => row.Game == "Frog Choir");
        // Goes from the widest list to the narrowest, the order in which the choices are made
        // below.
        string[] way = [row.Pillar, row.Subject, row.Stage, row.Competency, row.Skill, row.Game];
        foreach (
            var (list, option) in ((string[])["Pillar", "Subject", "Stage", "Competency", "Skill", "Game"]).Zip(way)
        )
            Choose(list, option);

        Press("Refresh");
        // The button can be used only once the data has arrived.
        game.Show.PlayUntil(() => Find.Named("Play")!.Need<Button>().Interactable);
        Assert.StartsWith("List_Text -> ", Find.Named("Data")!.Need<TextRenderer>().Plain);
        var asked = DataHandler.Instance.data!["List_Text"].List_Text!;
        Press("Play");
        game.Show.PlayUntil(() => Scenes.IsLoaded("Frog Choir"));
        // The game must play with the very data the tester has just read, so the same object is
        // expected, not an equal one.
        Assert.Same(asked, DataHandler.Instance.data!["List_Text"].List_Text);

        game.Show.Play(1);
        Find.First<BackButton>()!.OnBackToMissionArea();
        game.Show.PlayUntil(() => Scenes.IsLoaded(QAScreen.SceneName));
        game.Show.Step(3);
        Assert.Equal(0, Settings.GetInt(BackButton.QAKey));
        Assert.Equal(row.Skill, Chosen("Skill"));
        Assert.Equal("Frog Choir", Chosen("Game"));
    }

    /// <summary>
    /// A slash separates lists of colours. With a list for each text, the colours begin at that
    /// text's first letter: c of cat, d of dog. A single list spreads over the texts, its second
    /// colour falling on the second letter of the second text: c, then o. A third colour without a
    /// text is printed as 1.
    /// </summary>
    [Theory]
    [InlineData("cat,dog", "c1/c2", "c, d, ")]
    [InlineData("cat,dog", "c1,c2", "c, o, ")]
    [InlineData("cat,dog", "c1,c2,c3", "c, o, 1, ")]
    [InlineData("a#b,c", "", "")]
    public void Colours_stand_on_the_letters_of_the_texts_before_them(string texts, string colours, string painted)
    {
        var data = new Dictionary<string, Dynamic>
        {
            ["List_Text"] = new(texts.Split(',').ToList(), "List_Text"),
            ["List_Color"] = new(colours.Split('/').Select(each => each.Split(',').ToList()).ToList(), "List_Color"),
            ["Mode"] = new(1, "Mode"),
        };
        // A missing value must still print its name, followed by nothing.
        if (colours == "")
            data["List_Color"].val = null;

        var printed = new TextRenderer(QAScreen.GetTextToPrint([.. data.Keys], data), 20).Text;

        // Takes the markup out, so that only the letters that carry a colour are compared.
        var plain = System.Text.RegularExpressions.Regex.Replace(printed, "<[^>]*>", "");
        Assert.Equal(
            $"List_Text -> {texts.Replace("#", "2").Replace(",", ", ")}, \nList_Color -> {painted}\nMode -> \n",
            plain
        );
    }

    static string Chosen(string list) => Find.Named(list)!.Need<DropDown>().Caption!.Text;

    static void Choose(string list, string option)
    {
        var chooser = Find.Named(list)!.Need<DropDown>();
        // An option that is not listed gives -1 here, and the check below is there to notice it.
        chooser.Index = chooser.Options.ToList().IndexOf(option);
        Assert.Equal(option, Chosen(list));
    }

    void Press(string name)
    {
        new Finger(game.Show).Tap(Find.Named(name)!);
        game.Show.Step(2);
    }
}
