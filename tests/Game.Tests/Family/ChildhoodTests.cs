using Corvanta.Accounts.Tests;
using Corvanta.ArtApp;
using Corvanta.HQ.Memories;
using Corvanta.PetRoom;
using Corvanta.Zadarid.StoryBooks;
using Classic = Corvanta.OriginDataSystem.DataSystem;
using Curriculum = Corvanta.Vadavizeza.Curriculum.DataSystem;
using Progression = Corvanta.ProgressionSystem.ProgressionSystem;
using Rewards = Corvanta.OriginDataSystem.Rewards;

namespace Corvanta.Game.Tests;

/// <summary>
/// A child's years: every third day it plays for a while, and finds what it has left, and something else to do. Games are
/// won as soon as they open, since other tests play them; whatever lies between them is real. Each test prints the table
/// of its days.
/// </summary>
public sealed class ChildhoodTests(ITestOutputHelper output)
{
    // Whoever takes longer is not getting on.
    const int MostDays = 100;

    const string Catch = "CatchThePet";
    const char LevelSign = ':';
    const string Finished = "Progression System: Record activity: ";

    static readonly TimeSpan lengthOfVisit = TimeSpan.FromMinutes(25);
    static readonly TimeSpan lengthOfGame = TimeSpan.FromMinutes(2);
    static readonly TimeSpan betweenVisits = TimeSpan.FromDays(3);

    readonly List<string> rooms = [];
    readonly HashSet<string> known = [];
    readonly List<string> stumbles = [];

    static bool IsClassic =>
        ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform == Constants.PLATFORM_ORIGIN;

    static bool HasBegunAnew => IsClassic && Rewards.HasDataLoaded && Rewards.IsProgressionReplayed;

    static string Standing =>
        !IsClassic ? $"lesson {Curriculum.CurriculumIndex} of {Curriculum.Flow.Count}, {Curriculum.CurrentCompetency}"
        : !Progression.HasLoadedData ? "on its way"
        : $"key {Progression.CurrentLevel}, grade {Constants.CURRENT_LEVEL}, "
            + $"{PetSaveManager.LoadPetSaveData().AvailableBunnies} bunnies";

    /// <summary>All that the classic half has for a child.</summary>
    static IEnumerable<string> Treasures =>
        [
            .. Classic.Worlds.Select(world => world.Game),
            .. Course.All.Select(course => $"{course.Technique}"),
            .. BookTable.Read("").Select(book => book.Folder),
            .. Memory.All.Select(memory => memory.Scene),
            Catch,
        ];

    IEnumerable<string> Unknown => Treasures.Except(known.Select(deed => deed.Split(LevelSign)[0]));

    [Theory(Explicit = true)]
    [InlineData(3)]
    public void From_its_first_letter_a_child_comes_to_the_classic_half(int age)
    {
        using var home = new FamilyHome(GameRehearsal.WithFamily(age));
        home.Choose(child: 0);
        home.LetPlay(Temper.Clever, until: () => FamilyHome.IsAtHome);
        Live(home, Temper.Clever, until: () => IsClassic, daysAfter: 1);
        Assert.Empty(stumbles);
    }

    [Theory(Explicit = true)]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    public void In_the_classic_half_a_child_finds_all_there_is_and_its_story_begins_anew(Temper temper)
    {
        using var home = new FamilyHome();
        home.LetPlay(Temper.Clever, until: () => FamilyHome.IsAtHome);
        Curriculum.SetCurriculumIndex(Curriculum.Flow.Count - 1);
        // The first day's time is nearly used up.
        home.StartAgain(at: Clock.Now.Date + TimeSpan.FromDays(1) + TimeSpan.FromHours(15));
        home.Choose(child: 0);
        home.LetPlay(temper, until: () => IsClassic && Progression.HasLoadedData && Progression.IsStarted);
        // Which country's art it makes is its own choice: one that likes the same again finds the last one later.
        Live(home, temper, until: () => HasBegunAnew && !Unknown.Any(), daysAfter: 5);
        Assert.Empty(stumbles);
    }

    void Live(FamilyHome home, Temper temper, Func<bool> until, int daysAfter)
    {
        output.WriteLine("| day | stands at | played | new |\n|---|---|---|---|");
        HashSet<string> yesterday = [];
        for (var (day, left) = (1, MostDays); left > 0; day++, left--)
        {
            home.StartAgain(at: Clock.Now.Date + betweenVisits + TimeSpan.FromHours(15));
            rooms.Clear();
            Scenes.Loaded += scene => rooms.Add(AsMet(scene.Name));
            Play(home, temper);
            var today = Deeds(home).ToList();
            var news = today.Where(known.Add).ToList();
            output.WriteLine($"| {day} | {Standing} | {Counted(today)} | {string.Join(", ", news)} |");
            if (news.Count == 0 && (yesterday.SetEquals(today) || IsClassic && !HasBegunAnew))
                Stumble($"Day {day} holds nothing new.");
            home.Show.Take(Severity.Warning).Concat(home.Show.Take(Severity.Error)).ToList().ForEach(Stumble);
            yesterday = [.. today];
            if (until())
                left = Math.Min(left, daysAfter + 1);
        }
        Assert.True(
            until(),
            $"It has not come so far in {MostDays} days. Unknown in the classic half: {string.Join(", ", Unknown)}"
        );
    }

    void Play(FamilyHome home, Temper temper)
    {
        var end = Clock.Now + lengthOfVisit;
        try
        {
            home.Choose(child: 0);
            home.LetPlay(temper, until: () => IsClassic ? Progression.HasLoadedData : FamilyHome.IsInARoom);
            QuickGame.PutInLessons(home.Show, lengthOfGame);
            if (IsClassic)
                QuickClassicGame.PutInWorlds(home.Show, lengthOfGame);
            home.LetPlay(temper, until: () => Clock.Now >= end);
        }
        catch (TimeoutException stuck)
        {
            Stumble(stuck.Message);
        }
    }

    void Stumble(string what)
    {
        stumbles.Add(what);
        output.WriteLine($"  {what}");
    }

    // What it has come to the end of, and what it was told.
    IEnumerable<string> Deeds(FamilyHome home) =>
        rooms
            .Where(room =>
                room.Contains(LevelSign)
                || Memory.All.Any(memory => memory.Scene == room)
                || !IsClassic && Curriculum.AllGames.GameData.Exists(game => game.Game == room)
            )
            .Concat(
                home.Show.Lines.Where(line => line.Text.StartsWith(Finished))
                    .Select(line => line.Text[Finished.Length..].Split(", ")[1])
                    .Where(deed => !Classic.IsThisGameStemGame(deed))
            );

    // Each level of a game that climbs by itself is a new one, and so is each bunny.
    static string AsMet(string room) =>
        !IsClassic ? room
        : room == Catch ? $"{room}{LevelSign}{PetSaveManager.LoadPetSaveData().AvailableBunnies}"
        : Classic.IsThisGameStemGame(room) ? $"{room}{LevelSign}{Classic.LoadCurrentGameData(room).CurrentGrade}"
        : room;

    static string Counted(IEnumerable<string> deeds) =>
        string.Join(
            ", ",
            deeds.CountBy(deed => deed).Select(deed => deed.Value == 1 ? deed.Key : $"{deed.Key} ×{deed.Value}")
        );
}
