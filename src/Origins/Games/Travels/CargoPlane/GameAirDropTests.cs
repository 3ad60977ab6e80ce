using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Travels.CargoPlane;

public sealed class GameAirDropTests
{
    [Theory]
    [InlineData(Temper.Clever, 0, false, 1)]
    [InlineData(Temper.Clumsy, 3, true, 27)]
    [InlineData(Temper.Quiet, 4, false, 48)]
    [InlineData(Temper.Tapping, 4, false, 1)]
    [InlineData(Temper.Watching, 4, true, 1)]
    public void Every_child_catches_all_parcels(Temper temper, int answered, bool isNew, int grade)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameAirDrop", answered: answered, saved: isNew ? null : "GameSavedDataAirDrop.xml", grade);

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6, false), (InGame.IsWon, InGame.Answered, InGame.IsFirstVisit));
    }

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
