using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Vadavizeza.EyeExercise;
using Corvanta.Vadavizeza.TimeOut;

namespace Corvanta.Game.Tests;

public sealed class FirstWeekTests(ITestOutputHelper output)
{
    const string Bedroom = HomeRoomTimeOutHandler.SceneName;
    const string Selection = "ChildProfileSelectionScn";

    [Fact]
    public void A_family_signs_up_plays_for_an_hour_and_comes_back_every_day_of_a_week()
    {
        var watch = System.Diagnostics.Stopwatch.StartNew();
        void Note(string what) =>
            output.WriteLine(
                $"{watch.Elapsed.TotalSeconds:0.0} s, CPU {System.Diagnostics.Process.GetCurrentProcess().TotalProcessorTime.TotalSeconds:0.0}, {Clock.Now}, {FamilyHome.Standing}: {what}"
            );
        using var home = new FamilyHome();

        try {
        home.LetPlay(Temper.Clever, until: () => FamilyHome.IsAtHome);
        Note("home");
        home.Draw();
        home.LetPlay(Temper.Clever, until: () => Scenes.IsLoaded(Bedroom));
        Note("bed");
        home.LetPlay(Temper.Clever, until: () => Scenes.IsLoaded(Selection));
        home.GiveMoreTime(child: 0);
        home.Choose(child: 0);
        home.LetPlay(Temper.Clumsy, until: () => Scenes.IsLoaded(Bedroom));
        Note("bed");
        home.LetPlay(Temper.Clever, until: () => Scenes.IsLoaded(Selection));

        home.LogOutAndIn();
        home.AddChild("Tom");
        Note("Tom");

        for (var day = 1; day <= 7; day++)
        {
            home.StartAgain(at: Clock.Now.Date.AddDays(1).AddHours(8 + 2 * day));
            home.Choose(child: day % 2);
            var games = FamilyHome.Standing.Games;
            home.LetPlay((Temper)(day % 3), until: () => FamilyHome.Standing.Games > games);
            Note("played");
        }
        } finally { File.WriteAllLines("/tmp/endurance/trace.txt", home.Trace); File.WriteAllLines("/tmp/endurance/lines.txt", home.Show.Lines.Select(l => $"{l.Severity} {l}")); }
        foreach (var line in home.Show.Lines.Where(line => line.Severity != Severity.Info))
            output.WriteLine($"{line.Severity}: {line}");
    }
}
