using Corvanta.Accounts.Tests;
using Curriculum = Corvanta.Vadavizeza.Curriculum.DataSystem;
using Progression = Corvanta.ProgressionSystem.ProgressionSystem;

namespace Corvanta.Game.Tests;

/// <summary>A child's years: every few days it plays for a while, and finds what it has left, and something else to do.</summary>
public sealed class ChildhoodTests(ITestOutputHelper output)
{
    const float Minutes = 25;

    static readonly TimeSpan betweenVisits = TimeSpan.FromDays(3);

    readonly List<string> stumbles = [];
    readonly HashSet<string> known = [];
    readonly List<string> rooms = [];

    /// <param name="start">The share of the newer half that lies behind it.</param>
    [Theory(Explicit = true)]
    [InlineData(Temper.Clever, 0, 40)]
    [InlineData(Temper.Clever, 1, 30)]
    [InlineData(Temper.Clumsy, 1, 30)]
    public void No_day_ends_at_a_closed_door_or_is_like_the_one_before(Temper temper, float start, int days)
    {
        using var home = new FamilyHome();
        home.LetPlay(Temper.Clever, until: () => FamilyHome.IsAtHome);
        if (start > 0)
            Curriculum.SetCurriculumIndex((int)(start * (Curriculum.Flow.Count - 1)));
        var yesterday = "";
        for (var day = 1; day <= days; day++)
        {
            home.StartAgain(at: Clock.Now.Date + betweenVisits + TimeSpan.FromHours(15));
            Scenes.Loaded += Note;
            var today = Play(home, temper);
            output.WriteLine($"Day {day}, {Clock.Now:d}: {today}");
            if (today == yesterday)
                stumbles.Add($"Day {day} is like the one before.");
            stumbles.AddRange(home.Show.Take(Severity.Warning).Concat(home.Show.Take(Severity.Error)));
            yesterday = today;
        }
        Assert.Empty(stumbles);
    }

    string Play(FamilyHome home, Temper temper)
    {
        rooms.Clear();
        var end = Clock.Now.AddMinutes(Minutes);
        try
        {
            if (Scenes.Active.Name == AtTheTrain.Selection)
                home.Choose(child: 0);
            home.LetPlay(temper, until: () => Clock.Now >= end || Find.First<StandIn>() != null);
        }
        catch (Exception stuck) when (stuck is TimeoutException or Xunit.Sdk.XunitException)
        {
            stumbles.Add(stuck.Message);
            output.WriteLine($"  {stuck.Message}");
        }
        if (Find.First<StandIn>() != null)
            stumbles.Add($"{Scenes.Active.Name} is a building site.");
        var news = rooms.Where(known.Add).ToList();
        var isClassic = Curriculum.Flow.Count == 0 || Curriculum.CheckForGraduation();
        var standing = isClassic
            ? $"key {Progression.CurrentLevel} and {Progression.CurrentPoints}"
            : $"lesson {Curriculum.CurriculumIndex} of {Curriculum.Flow.Count}, {Curriculum.CurrentCompetency}";
        return $"{standing}; {string.Join(", ", rooms)}; new: {string.Join(", ", news)}";
    }

    void Note(Scene scene) => rooms.Add(scene.Name);
}
