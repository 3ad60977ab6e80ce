using Corvanta.LoadingScreens;

namespace Corvanta.Origins.Tests.Worlds;

public sealed class LoadingScreenTests
{
    [Fact]
    public void A_sheet_covers_the_change_of_scene_and_is_gone_a_second_later()
    {
        using var game = GameRehearsal.Started();
        game.Show.Write("Here", () => { });
        game.Show.Write("There", () => { });
        game.Show.Open("Here");

        LoadingScreen.LoadScene("There");
        game.Show.Play(0.5f);
        Assert.False(Scenes.IsLoaded("There"));
        game.Show.PlayUntil(() => Scenes.IsLoaded("There"), atMost: 0.3f);
        AssertCoverLeaves();

        LoadingScreen.LoadScene();
        game.Show.Play(3);
        Assert.True(Find.First<PaperCover>()!.IsClosed);
        game.Show.Open("Here");
        AssertCoverLeaves();

        void AssertCoverLeaves()
        {
            game.Show.Play(0.5f);
            Assert.NotNull(Find.First<PaperCover>());
            game.Show.Play(0.6f);
            Assert.Null(Find.First<PaperCover>());
        }
    }
}
