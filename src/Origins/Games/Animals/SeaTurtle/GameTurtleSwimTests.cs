using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.SeaTurtle;

public sealed class GameTurtleSwimTests
{
    const string Saved = "GameSavedDataTurtleSwim.xml";

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_finger_that_came_down_at_any_time_leads_her_once_she_is_free(bool isNew)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameTurtleSwim", answered: 2, saved: isNew ? null : Saved);
        game.Show.Play(3);
        Input.Feed(new PointerDown(new Vector2(700, 700)));

        game.Show.PlayUntil(() => Find.All<WordBubble>().Count(bubble => bubble.IsThere) == 3, atMost: 60);
        Input.Feed(new PointerMove(Camera.Main.ToScreen(new Vector2(-2.4f, 3))));
        game.Show.Play(2);

        Assert.InRange(Find.All<Turtle>()[0].Nose.Y, 1.5f, 4);
    }

    [Theory]
    [InlineData(1, 5)]
    [InlineData(48, 6)]
    public void The_other_way_round_a_clam_shows_a_word_and_its_picture_is_found(int grade, int questions)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameTurtleSwim", answered: 4, saved: Saved, grade);
        Find.All<GameTurtleSwim>()[0].Mode = false;

        game.Show.LetPlay(Temper.Clever);

        Assert.Equal((true, questions), (InGame.IsWon, InGame.Answered));
    }
}
