using Corvanta.Origins.Tests.Children;

namespace Corvanta.Attic.Tests;

public sealed class LevelScreenTests : ClassicTest
{
    [Theory]
    [InlineData(0, 6, 3)]
    [InlineData(1, 6, 3)]
    [InlineData(2, 6, 2)]
    [InlineData(4, 6, 1)]
    [InlineData(9, 6, 1)]
    [InlineData(0, 0, 1)]
    public void Stars_are_for_right_answers_and_one_is_for_playing(int wrong, int questions, int stars) =>
        Assert.Equal(stars, ScoreBoard.CalculateStars(wrong, questions));

    [Fact]
    public void A_child_chooses_among_open_levels_and_is_led_on_until_the_last()
    {
        LoadChild();
        Game.Show.Write("Levels", () => { }, [.. LevelSelectionScreen.Needs, .. ScoreBoard.Needs]);
        Game.Show.Open("Levels");
        var saved = new GetSavedXmlData("GameSavedDataPond.xml");
        Constants.CURRENT_LEVEL = 16;
        saved.UpdateLock();
        var levels = new StageObject("Levels").Add(new LevelSelectionScreen(saved, 17));
        var finger = new Finger(Game.Show);
        Game.Show.Play(2);

        // It opens where the newest level is: the second page has two, and the first of them was never opened.
        finger.Tap(ButtonAt(levels, 0));
        Assert.False(levels.Choice.IsOver);
        finger.Tap(ButtonAt(levels, 1));
        Assert.True(levels.Choice.IsOver);
        Assert.Equal(17, Constants.CURRENT_LEVEL);

        Game.Show.Play(1);
        var score = new StageObject("Score").Add(new ScoreBoard(17));
        Game.Show.PlayUntil(() => score.Object.AllInChildren<Button>().TrueForAll(button => button.Interactable));
        Assert.Equal(2, score.Object.AllInChildren<Button>().Count);
        finger.Tap(score.Object.AllInChildren<Button>()[^1]);
        Assert.Equal(17, score.Next);
    }

    static Button ButtonAt(LevelSelectionScreen levels, int place) =>
        levels.Object.Child("Card/Grid")!.AllInChildren<Button>()[place];
}
