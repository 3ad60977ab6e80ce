using System.Text;
using Corvanta.ArtApp;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Vadavizeza.EyeExercise;
using Corvanta.Vadavizeza.TimeOut;
using Corvanta.Zadarid.Platform.BugReporter;
using static Corvanta.Accounts.Tests.AtTheTrain;
using static Corvanta.Dovodizudud.HomeRoom.EnvironmentHandler;
using Visit = Corvanta.Accounts.Tests.Visit;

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
        Leave(home, gamesOfTom: games[1]);
    }

    /// <summary>Whatever is kept of a child or a parent, and wherever, is found here if a deletion forgets it.</summary>
    static void Leave(FamilyHome home, int gamesOfTom)
    {
        home.Game.Restart(TimeSpan.FromHours(12));
        var visit = new Visit(game: home.Game);
        var (mila, tom, parent) = (Children[0], Children[1], Visit.Family.UserData);
        visit.Show.Finish(ReportBug.CreateAppDataZipFile("The frog is silent."));
        foreach (var child in Children)
        {
            Constants.USER_CHILD_PROFILE_ID = child.profID;
            visit.Show.Finish(Exhibition.Hang(Course.All[0], new Texture(8, 8)));
        }
        visit.Tap(Wagon(0, "Tools/Delete"));
        visit.PassCheck();
        Assert.Empty(TracesOf(home, mila.profID, mila.name));

        visit = new Visit(game: home.Game);
        visit.Tap(Wagon(0, "Child"));
        home.LetPlay(Temper.Clever, until: () => FamilyHome.IsInARoom);
        Assert.Equal((gamesOfTom, gamesOfTom), FamilyHome.Standing);
        Assert.Single(Exhibition.All);

        home.Game.Restart();
        visit = new Visit(game: home.Game);
        // Otherwise the area would ask for stars.
        Visit.Family.UserData.User!.RatingPopupAutoDisplayed = "5";
        visit.GoBackstage("Account");
        visit.Click("Delete account");
        visit.Click("Delete everything");
        visit.PassCheck();
        visit.Show.PlayUntil(() => Scenes.IsLoaded("SignupLoginScn"));
        Assert.Empty(TracesOf(home, tom.profID, tom.name, parent.UserId, parent.Username, "ArtApp"));
    }

    // On Windows the database can only be read once the game has ended.
    static IEnumerable<string> TracesOf(FamilyHome home, params string[] words)
    {
        home.Game.Restart();
        var folder = Theatre.Current.Options.StateFolder;
        return from path in Directory.GetFileSystemEntries(folder, "*", SearchOption.AllDirectories)
            let text = File.Exists(path) ? Encoding.Latin1.GetString(File.ReadAllBytes(path)) : ""
            from word in words
            where path.Contains(word) || text.Contains(word)
            select $"{Path.GetRelativePath(folder, path)}: {word}";
    }
}
