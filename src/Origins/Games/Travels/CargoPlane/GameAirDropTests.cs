using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Travels.CargoPlane;

public sealed class GameAirDropTests
{
    [Fact]
    public void The_letters_of_the_box_and_of_its_wagon_make_the_word_that_was_asked()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameAirDrop", saved: "GameSavedDataAirDrop.xml");
        var words = Find.First<InGame>()!.Taught.Select(question => question.Wanted.Text).ToList();
        PretendChild.Start(Temper.Clever, Scenes.Named("GameAirDrop")!);

        for (var answered = 1; answered <= words.Count; answered++)
        {
            game.Show.PlayUntil(() => InGame.Answered == answered, atMost: 120);
            game.Show.Play(0.2f);

            var boards = Find.All<Wagon>().SelectMany(wagon => wagon.Object.AllInChildren<TextRenderer>());
            Assert.Contains(words[answered - 1], boards.Select(text => text.Plain));
        }
    }
}
