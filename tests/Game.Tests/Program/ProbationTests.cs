using Corvanta.Stage.Desktop;

namespace Corvanta.Game.Tests;

public sealed class ProbationTests
{
    [Theory]
    [InlineData(0, false, false)]
    [InlineData(5, false, true)]
    [InlineData(500, true, true)]
    public void A_setting_with_which_the_game_ended_before_it_was_seen_is_not_used_again(
        int pictures,
        bool isFull,
        bool hasOpenGl
    )
    {
        using var home = new ScratchFolder();
        using (new Rehearsal(stateFolder: home.Path))
        {
            var probation = new Probation();
            probation.Begin("OpenGL", enough: 5);
            probation.Begin("FullScreen");
            Settings.SetInt("FullScreen", 1);
            for (var picture = 0; picture < pictures; picture++)
                probation.NotePicture();
        }

        using var next = new Rehearsal(stateFolder: home.Path);
        _ = new Probation();

        Assert.Equal((isFull, hasOpenGl), (Settings.GetInt("FullScreen") == 1, Settings.GetInt("OpenGL", 1) == 1));
    }
}
