using Corvanta.Tools;

namespace Corvanta.Game.Tests;

public sealed class GamePlayerTests : IDisposable
{
    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_data_of_each_of_the_seventeen_templates_arrives_and_can_be_seen()
    {
        game.Open(GamePlayer.SceneName);
        using var painter = new Painter();
        var templates = Chooser("Template").Options;
        Assert.Equal(17, templates.Count);

        foreach (var (index, template) in templates.Index())
        {
            var before = Scenes.Active;
            Chooser("Template").Index = index;
            game.Show.PlayUntil(() => Scenes.Active != before);
            game.Show.Step();
            painter.Photograph(64, 40).Dispose();

            Assert.Contains(Written, text => text.StartsWith($"{template}:"));
            Assert.Empty(game.Show.Take(Severity.Warning));
        }
    }

    [Fact]
    public void A_sound_on_the_page_is_heard_when_it_is_tapped()
    {
        game.Open(GamePlayer.SceneName);
        var page = Find.First<QuestionPage>()!.Object;

        new Finger(game.Show).Tap(page.GetInChildren<Button>()!);

        Assert.Same(DataHandler.Instance.data!["List_Audio"].List_Audio![0], page.Need<SoundSource>().Clip);
    }

    [Fact]
    public void A_test_gets_the_lesson_that_it_asks_for_with_pictures_that_last_as_long_as_the_scene()
    {
        var door = new Door();
        game.Show.Write("Visitor", door.Listen);
        game.Show.Write("Hall", () => { });
        game.Open(GamePlayer.SceneName);

        game.OpenLesson("Visitor", row => row.Template == "Guava", set: ["cat"], lentBy: "Frog Choir");

        var cat = door.Data!["List_Image"].List_Image!.Single();
        Assert.Equal(("cat", true), (cat.Name, door.WasLoaded));
        Assert.NotEqual("", door.Colours!.BaseColor);
        game.Show.Open("Hall");
        Assert.False(cat.IsLoaded);
    }

    [Fact]
    public void A_game_is_played_by_name_with_its_first_options_and_the_table_stays_as_it_was()
    {
        if (!Theatre.Current.Options.Repertoire.Contains("Frog Choir"))
            game.Show.Write("Frog Choir", () => { });
        game.Open(GamePlayer.SceneName);
        var row = DataUtility.games.GameData.First(row => row.Game == "Frog Choir");

        Find.First<GamePlayerDataListener>()!.LoadGame("Frog Choir");
        game.Show.PlayUntil(() => Scenes.IsLoaded("Frog Choir"));

        var played = DataHandler.Instance.game!;
        Assert.Equal(("T", "on"), (played.GameFunction.GetCurrentData(), played.ColorCode.GetCurrentData()));
        Assert.Equal(["P", "T", "R"], row.GameFunction.GetOptions(""));
        Assert.NotEmpty(DataHandler.Instance.data!["List_Text"].List_Text!);
    }

    static IEnumerable<string> Written => Find.All<TextRenderer>().Select(text => text.Text);

    static DropDown Chooser(string label) => Find.Named(label)!.Need<DropDown>();

    sealed class Door
    {
        public Dictionary<string, Dynamic>? Data { get; private set; }
        public ColorCode? Colours { get; private set; }
        public bool WasLoaded { get; private set; }

        public void Listen()
        {
            DataEvents.OnColorEvent.AddListener(row => Colours = row);
            DataEvents.OnDataEvent.AddListener(
                (_, _, data) => (Data, WasLoaded) = (data, data["List_Image"].List_Image![0].IsLoaded)
            );
        }
    }
}
