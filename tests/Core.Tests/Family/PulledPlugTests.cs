using System.Diagnostics;
using static Corvanta.Core.Tests.Household;

namespace Corvanta.Core.Tests;

/// <summary>A real process saves numbered rounds and notes each one that was confirmed, until it is killed.</summary>
public sealed class PulledPlugTests : IDisposable
{
    const string Confirmed = "confirmed.txt";

    readonly ScratchFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_few_kills_lose_nothing_that_was_confirmed() => Kill(times: 4);

    [Fact(Explicit = true)]
    public void Two_hundred_kills_lose_nothing_that_was_confirmed() => Kill(times: 200);

    /// <summary>The victim of the tests above.</summary>
    [Fact(Explicit = true)]
    public void Saves_until_killed()
    {
        var into = Environment.GetEnvironmentVariable("SAVE_INTO");
        Assert.SkipWhen(into == null, "Only another test starts this one.");
        using var show = Start(into);
        if (!Login.IsLoggedIn)
            LogIn("ada");
        var first = Settings.GetInt("round") + 1;
        for (var round = first; round < first + 10_000; round++)
        {
            var login = new LoginApiResponse
            {
                uid = "u1",
                session_id = $"{round}",
                user = new() { name = Filling(round) },
            };
            Login.UserData.ResourceDownloadLevel = round;
            Login.OnUserLogin("maya@example.org", Password, null, login);
            var game = ProfileSystem.SaveGameDataForKey(
                "ada",
                nameof(Diary),
                new Diary { Round = round, Text = Filling(round) }
            );
            Module<IAudioDataService>().SetMusicVolume(round);
            Settings.SetInt("round", round);
            Settings.SetText("text", Filling(round));
            Assert.True(show.Finish(Settings.Save()) && show.Finish(Login.Saved));
            show.Finish(game);
            File.AppendAllText(Path.Combine(into, Confirmed), $"{round}\n");
        }
    }

    static string Filling(int round) => new((char)('a' + round % 26), 50_000);

    void Kill(int times)
    {
        var chance = new Random(1);
        for (var kill = 0; kill < times; kill++)
        {
            File.WriteAllText(folder[Confirmed], "");
            using var victim = StartVictim();
            var saving = SpinWait.SpinUntil(
                () => new FileInfo(folder[Confirmed]).Length > 0 || victim.HasExited,
                TimeSpan.FromMinutes(2)
            );
            Thread.Sleep(chance.Next(60));
            var alive = !victim.HasExited;
            victim.Kill();
            Assert.True(saving && alive, victim.StandardOutput.ReadToEnd());
            victim.WaitForExit();

            AssertWholeFrom(int.Parse(File.ReadAllLines(folder[Confirmed])[^1]));
        }
    }

    Process StartVictim() =>
        Process.Start(
            new ProcessStartInfo(
                "dotnet",
                [GetType().Assembly.Location, "-explicit", "only", "-method", $"*.{nameof(Saves_until_killed)}"]
            )
            {
                Environment = { ["SAVE_INTO"] = folder.Path },
                RedirectStandardOutput = true,
            }
        )!;

    void AssertWholeFrom(int confirmed)
    {
        using var show = Start(folder.Path);
        var family = Login.UserData;
        var diary = Module<IGameDataService>().GetGameData<Diary>();
        Assert.Equal((true, Password), (family.IsLoggedIn, family.Password));
        Assert.All(
            [
                family.ResourceDownloadLevel,
                int.Parse(family.SessionId),
                diary.Round,
                (int)Module<IAudioDataService>().GetMusicVolume(),
                Settings.GetInt("round"),
            ],
            round => Assert.InRange(round, confirmed, confirmed + 1)
        );
        Assert.Equal(Filling(family.ResourceDownloadLevel), family.User?.name);
        Assert.Equal(Filling(diary.Round), diary.Text);
        Assert.Equal(Filling(Settings.GetInt("round")), Settings.GetText("text"));
        Assert.Empty(Directory.GetFiles(folder.Path, "*.damaged", SearchOption.AllDirectories));
    }

    sealed class Diary
    {
        public int Round { get; set; }

        public string Text { get; set; } = "";
    }
}
