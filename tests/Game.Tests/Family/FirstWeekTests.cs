using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Vadavizeza.EyeExercise;
using Corvanta.Vadavizeza.TimeOut;
using static Corvanta.Accounts.Tests.AtTheTrain;
using static Corvanta.Dovodizudud.HomeRoom.EnvironmentHandler;

namespace Corvanta.Game.Tests;

public sealed class FirstWeekTests
{
    const string Bedroom = HomeRoomTimeOutHandler.SceneName;

    /// <summary>On a machine that has never seen the game. Whatever a scene logs as an error fails it too.</summary>
    [Fact]
    public void A_family_signs_up_plays_for_an_hour_and_finds_everything_again_each_day_of_a_week()
    {
        using var home = new FamilyHome();
        var hadEyeBreak = false;
        Theatre.Current.On(FrameStage.Sweep, () => hadEyeBreak |= EyeExercises.eyeExerciseObj != null);

        home.LetPlay(Temper.Clever, until: () => FamilyHome.IsAtHome);
        home.Draw();
        var drawing = Files.ReadText(BlackBoardUtils.FileOfDrawing());
        home.LetPlay(Temper.Clever, until: () => Scenes.IsLoaded(Bedroom));
        home.LetPlay(Temper.Clever, until: () => Scenes.IsLoaded(Selection));
        home.GiveMoreTime(child: 0);
        home.Choose(child: 0);
        home.LetPlay(Temper.Clumsy, until: () => Scenes.IsLoaded(Bedroom));
        home.LetPlay(Temper.Clever, until: () => Scenes.IsLoaded(Selection));
        Assert.True(hadEyeBreak);

        home.LogOutAndIn();
        home.AddChild("Tom");
        Assert.Equal(["Mila", "Tom"], Riders);

        int[] games = [FamilyHome.Standing.Games, 0];
        for (var day = 1; day <= 7; day++)
        {
            var child = day % 2;
            Assert.Empty(home.Show.Take(Severity.Warning));
            home.StartAgain(at: Clock.Now.Date.AddDays(1).AddHours(6 + 2 * day));
            home.Choose(child);
            home.LetPlay(Temper.Clever, until: () => FamilyHome.IsInARoom);
            Assert.Equal((games[child], games[child]), FamilyHome.Standing);
            Assert.Equal(child == 0 ? drawing : null, Files.ReadText(BlackBoardUtils.FileOfDrawing()));

            home.LetPlay((Temper)(day % 3), until: () => FamilyHome.Standing.Bots > games[child]);
            games[child]++;
            // The opening, in which Tom still is, knows no night.
            Assert.Equal(child == 0 && Clock.Now.Hour >= 18, GlobalDayNightCycle == DayNightCycle.NIGHT);
        }
    }
}
