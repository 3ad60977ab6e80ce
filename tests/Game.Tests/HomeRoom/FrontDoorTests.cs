using Corvanta.Dovodizudud.FrontDoor;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.ThemeSong;
using static Corvanta.Dovodizudud.HomeRoom.EnvironmentHandler;

namespace Corvanta.Game.Tests;

public sealed class FrontDoorTests
{
    static readonly (string Time, DayNightCycle Light)[] hours =
    [
        ("07:59", DayNightCycle.NIGHT),
        ("08:00", DayNightCycle.DAY),
        ("18:00", DayNightCycle.NIGHT),
        ("23:58", DayNightCycle.NIGHT),
    ];

    /// <summary>A quick run has each hour once; a long one has it with every child.</summary>
    public static IEnumerable<TheoryDataRow<Temper, string, DayNightCycle>> Visits =>
        from temper in PretendPlay.FiveChildren
        from hour in hours
        select new TheoryDataRow<Temper, string, DayNightCycle>(temper, hour.Time, hour.Light)
        {
            Explicit = Array.IndexOf(hours, hour) % 3 != (int)temper,
        };

    static ThemeSongHandler? Song => Find.First<ThemeSongHandler>();

    [Theory]
    [MemberData(nameof(Visits))]
    public void Every_child_comes_through_door_and_song_into_a_room_with_the_light_of_the_hour(
        Temper temper,
        string time,
        DayNightCycle light
    )
    {
        using var game = new GameRehearsal(DateTime.Parse($"2027-01-04T{time}"));
        var door = game.Open(FrontDoorScene.SceneName);

        game.Show.LetPlay(temper, door);
        PretendChild.Start(temper, null);
        game.Show.PlayUntil(() => FamilyHome.IsAtHome, atMost: 300);

        Assert.Equal(light, GlobalDayNightCycle);
        Assert.Equal(["FDHRCommon", "HomeRoom"], Scenes.All.Select(scene => scene.Name));
        Assert.All(Find.All<PaperCover>(), cover => Assert.Equal(1, cover.Opening));
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void The_door_takes_no_knock_during_the_intro_and_knocks_by_itself_when_nobody_is_there()
    {
        using var game = new GameRehearsal();
        game.Open(FrontDoorScene.SceneName);
        var door = Find.First<DoorInteractable>()!;
        game.Show.Play(1);
        new Finger(game.Show).Tap(door);
        game.Show.PlayUntil(() => InputController.InputAvailable);

        Assert.InRange(game.Show.PlayUntil(() => door.IsKnocked, atMost: 120) / 60f, 90, 100);
    }

    [Fact]
    public void A_bush_that_is_tapped_twice_shakes_and_then_sparkles()
    {
        using var game = new GameRehearsal();
        game.Open(FrontDoorScene.SceneName);
        var (bush, finger) = (Find.First<BushInteractable>()!, new Finger(game.Show));
        game.Show.PlayUntil(() => InputController.InputAvailable);

        finger.Tap(bush);
        Assert.Null(Find.Named("Sparks"));
        finger.Tap(bush);
        Assert.NotNull(Find.Named("Sparks"));
    }

    [Fact(Explicit = true)]
    public void Every_greeting_is_heard_on_some_visit()
    {
        using var game = new GameRehearsal();
        var unheard = Enum.GetValues<FrontDoorAudioDB.AudioClips>()
            .Where(clip => $"{clip}".StartsWith("Robin"))
            .ToList();
        for (var visit = 0; visit < 100 && unheard.Count > 0; visit++)
        {
            game.Open(FrontDoorScene.SceneName);
            var director = Find.First<FrontDoorEventHandler>()!;
            game.Show.PlayUntil(() => director.AwaitsKnock);
            new Finger(game.Show).Tap(Find.First<DoorInteractable>()!);
            game.Show.PlayUntil(() => director.Greetings.Any(greeting => greeting.IsPlaying()));
            unheard.RemoveAll(greeting => greeting.IsPlaying());
        }

        Assert.Empty(unheard);
    }

    [Fact]
    public void A_song_that_the_child_knows_is_skipped_by_a_tap_anywhere()
    {
        using var game = new GameRehearsal();
        List<float> lengths = [];
        for (var visit = 0; visit < 2; visit++)
        {
            game.Open(FrontDoorScene.SceneName);
            game.Show.PlayUntil(() => Song?.ThemeSongTimeline.Time > 3, atMost: 120);
            new Finger(game.Show).Tap(new Vector2(960, 500));
            lengths.Add(game.Show.PlayUntil(() => Song is not { HasEnded: false }) / 60f);
        }

        Assert.InRange(lengths[0], 30, 60);
        Assert.InRange(lengths[1], 0, 3);
    }

    [Fact]
    public void Syllables_light_up_in_time_and_a_song_that_is_ended_thrice_ends_once()
    {
        using var game = new GameRehearsal();
        game.Open(ThemeSongHandler.ThemeSongSceneName);
        var ends = 0;
        ThemeSongHandler.OnThemeSongEnded += () => ends++;
        game.Show.PlayUntil(() => Song!.ThemeSongTimeline.Time >= 5.5f);
        var line = Find.Named("Words/Line")!.Need<TextRenderer>();

        Assert.Equal("Fly, fly, little bird, over hill and sea.", line.Text);
        Assert.Equal(
            "tle",
            string.Concat(line.Text.Where((_, i) => line.ColourOf(i) == Look.Paper.Colour.Coral)).Trim()
        );

        Song!.OnSkipButtonPressed();
        Song.OnSkipButtonPressed();
        Song.EndThemeSong();
        game.Show.Play(5);

        Assert.Equal(1, ends);
        Assert.Single(Scenes.All);
    }
}
