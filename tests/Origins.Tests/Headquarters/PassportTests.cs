using Corvanta.Look.Worlds.Travel;
using Corvanta.Origins.Tests.Children;
using Corvanta.Zadarid.MiniMission;
using Corvanta.Zadarid.Passport;
using DataSystem = Corvanta.Zadarid.MiniMission.DataSystem;

namespace Corvanta.Origins.Tests.Headquarters;

public sealed class PassportTests : ClassicTest
{
    [Fact]
    public void Stamps_and_mended_maps_are_kept_and_the_first_date_of_a_stamp_stays()
    {
        DataSystem.InitWorldData("Canada");
        DataSystem.SaveNewStamp(new("Canada", "1 October 2025"));
        DataSystem.SaveNewStamp(new("Canada", "2 October 2025"));
        DataSystem.SetGameCompleted(true);
        Assert.False(DataSystem.HasCompleted("Canada"));
        DataSystem.GivePiece();
        Game.Restart();
        DataSystem.InitWorldData("Australia");
        Assert.Equal("1 October 2025", Assert.Single(DataSystem.Stamps).timeStamp);
        Assert.False(DataSystem.IsGameCompleted);
        Assert.True(DataSystem.HasCompleted("Canada"));
        Assert.Equal("Australia", Mission.Next!.World);
        Assert.Throws<ArgumentException>(() => DataSystem.InitWorldData("../Canada"));
    }

    [Fact]
    public void Each_child_has_a_passport_and_missions_of_its_own()
    {
        LoadChild(0);
        DataSystem.InitWorldData("Australia");
        DataSystem.SaveNewStamp(new("Australia", "1 October 2025"));
        DataSystem.SetGameCompleted(true);
        DataSystem.GivePiece();
        var next = Mission.Next!.World;

        LoadChild(1);
        Assert.Empty(DataSystem.Stamps);
        Assert.NotEqual(next, Mission.Next!.World);

        LoadChild(0);
        Assert.Equal((1, next), (DataSystem.Stamps.Count, Mission.Next!.World));
    }

    [Fact]
    public void A_mission_gives_its_stamp_once_also_to_a_child_that_has_been_in_that_world()
    {
        DataSystem.SaveNewStamp(new("Canada", "1 October 2025"));
        DataSystem.InitWorldData("Canada");
        var ceremony = new StampScene();

        Assert.NotNull(ceremony.InitStamp("Canada"));
        Assert.Null(ceremony.InitStamp("Canada"));
        Assert.Equal("1 October 2025", Assert.Single(DataSystem.Stamps).timeStamp);
    }

    // The menu for pauses opens over the game, and was once taken for the place from which the child came.
    [Fact]
    public void Who_has_mended_a_friends_map_gets_its_piece_and_is_not_asked_again()
    {
        LoadChild();
        Progression.SetStarted();
        Game.Open("MissionAustraliaGame");
        Game.Show.PlayUntil(() => Scenes.IsLoaded("PauseMenu"));
        DataSystem.SetGameCompleted(true);

        Game.Open("MissionAustralia");

        Game.Show.PlayUntil(() => Scenes.Active.Name == PassportScene.SceneName);
        Assert.Equal("Canada", Mission.Next!.World);
    }

    [Fact]
    public void Who_taps_on_and_on_at_something_else_is_shown_where_the_friend_hides()
    {
        LoadChild();
        Progression.SetStarted();
        Game.Open("MissionUK");
        var (finger, hand) = (new Finger(Game.Show), Find.First<FUEHand>()!);

        for (var taps = 0; taps < 90 && !hand.IsShowing; taps++)
        {
            finger.Tap(Find.Named("Pellix")!);
            Game.Show.Play(0.8f);
        }

        Assert.True(hand.IsShowing);
    }

    [Fact]
    public void Of_a_map_that_is_left_half_mended_only_the_other_pieces_are_asked_for()
    {
        LoadChild();
        Progression.SetStarted();
        Game.Open("MissionAustraliaGame");
        Game.Show.PlayUntil(() => Piece(2).Slottable);
        new Finger(Game.Show).Drag(Piece(2).Object, Find.Named("Place 2")!);
        Game.Show.PlayUntil(() => Piece(2).Slotted);

        Game.Open("MissionAustraliaGame");

        Game.Show.PlayUntil(() => Piece(1).Slottable);
        Assert.Equal([2], Enumerable.Range(0, 5).Where(number => Piece(number).Slotted));
        Assert.Equal(Find.Named("Place 2")!.Position.AsVector2(), Piece(2).Object.Position.AsVector2());
        Assert.Equal(Vector3.One, Piece(2).Object.LocalScale);

        // The friend need not be found again, and "again" begins with all pieces on the heap.
        Game.Open("MissionAustralia");
        Game.Show.PlayUntil(() =>
            Find.Named("Buttons")!.AllInChildren<Button>().Count(button => button.Object.IsActive) > 1
        );
        Assert.Null(Find.Named("Piece 0"));
        Game.Open("MissionAustraliaGame");
        Game.Show.PlayUntil(() => Find.First<PauseMenuController>() != null);
        Find.First<PauseMenuController>()!.OnRestartClick();
        Game.Show.PlayUntil(() => Find.Named("Piece 2") is { } piece && !piece.Need<MapPiece>().Slotted);

        static MapPiece Piece(int number) => Find.Named($"Piece {number}")!.Need<MapPiece>();
    }

    [Fact]
    public void Each_tapped_stamp_says_where_it_is_from_however_quick_the_next_tap_is()
    {
        var (names, stories) = (SoundTable.Named("PassportStamp.places"), SoundTable.Named("PassportStamp.stories"));
        Assert.All(
            WorldPlaces.All,
            place => Assert.Contains(place.Name, names[place.Scene].Text, StringComparison.OrdinalIgnoreCase)
        );
        OpenWithoutTicket();
        var finger = new Finger(Game.Show);
        foreach (var world in (string[])["Canada", "BrazilAmazon"])
        {
            finger.Tap(Find.Named(world)!);
            Game.Show.Play(0.3f);
            Assert.EndsWith(names["Canada"].Text, Game.Show.Lines[^1].Text);
        }
        Game.Show.Play(1);
        Assert.EndsWith(names["BrazilAmazon"].Text, Game.Show.Lines[^1].Text);
        Game.Show.Play(2);
        Assert.Contains(stories["BrazilAmazon"].Takes, take => Game.Show.Lines[^1].Text.EndsWith(take.Text!));
    }

    [Fact]
    public void However_slow_and_long_a_swipe_is_it_turns_one_page()
    {
        OpenWithoutTicket();

        var finger = new Finger(Game.Show);
        finger.Press(new Vector2(1500, 700));
        finger.MoveTo(new Vector2(300, 700), frames: 120);
        finger.Release();

        Assert.Equal(1, Find.First<PassportBook>()!.Page);

        // A tap that slips turns none.
        Game.Show.PlayUntil(() => !Find.First<PassportBook>()!.IsTurning);
        finger.Drag(new Vector2(1500, 700), new Vector2(1440, 700));
        Game.Show.Play(2);
        Assert.Equal(1, Find.First<PassportBook>()!.Page);
    }

    [Fact]
    public void Who_has_tapped_no_stamp_is_invited_to_one_and_not_sent_home()
    {
        OpenWithoutTicket();

        Game.Show.Play(90);

        Assert.Contains(Game.Show.Lines, line => line.Text.Contains("this stamp", StringComparison.OrdinalIgnoreCase));
        Assert.DoesNotContain(Game.Show.Lines, line => line.Text.Contains("red button"));
    }

    [Fact]
    public void A_passport_opens_at_its_ticket_and_sends_nobody_home_while_that_waits()
    {
        Game.Open("PassportScene Full");
        Game.Show.PlayUntil(() => Find.Named("Ticket") != null);
        Game.Show.PlayUntil(() => Game.Show.Lines[^1].Text.Contains("ticket", StringComparison.OrdinalIgnoreCase));
        var (book, finger) = (Find.First<PassportBook>()!, new Finger(Game.Show));

        Game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        finger.Tap(book.PlaceOf(book.Stamps.Count)!);
        Game.Show.Play(0.5f);
        Assert.Contains("empty", Game.Show.Lines[^1].Text, StringComparison.OrdinalIgnoreCase);

        finger.Tap(Find.First<PageButtons>()!.Object.Child(0));
        Game.Show.PlayUntil(() => !book.IsTurning);
        Assert.Null(Find.Named("Ticket"));

        finger.Tap(Find.First<PassportStamp>()!);
        Game.Show.Play(60);
        Assert.True(book.HasTold);
        Assert.Single(Find.First<HQ.HQBackButton>()!.Object.AllInChildren<Cue>(), cue => cue.IsShown);
        Assert.DoesNotContain(Game.Show.Lines, line => line.Text.Contains("red button"));
        Assert.Contains(Game.Show.Lines, line => line.Text.Contains("ticket is on the last page"));
    }

    [Fact]
    public void A_damaged_stamp_file_is_begun_anew()
    {
        DataSystem.InitWorldData("Canada");
        var file = Folders.Inside(Folders.Data, "MiniMission", Constants.USER_CHILD_PROFILE_ID, "Stamps.json");
        Game.Show.Finish(Files.Save(file, "{\"stamps\":"));
        DataSystem.InitWorldData("Canada");
        Assert.Empty(DataSystem.Stamps);
        Game.Show.Take(Severity.Warning);
    }

    [Theory]
    [InlineData("IndiaKerala", true)]
    [InlineData("Atlantis", false)]
    public void The_passport_says_once_that_it_has_gone_whatever_it_was_asked(string world, bool isThere)
    {
        var passport = BringPassport();
        var gone = 0;
        passport.PassportDidSlideDown += () => gone++;
        var stamping = passport.StartRoutine(passport.StampPassportForWorld(world, waitTimeMs: 300));
        Game.Show.PlayUntil(() =>
        {
            // A restless child turns the pages.
            Find.First<PageButtons>()?.Object.Child(1).Need<Button>().Clicked.Run(passport);
            return !stamping.IsRunning;
        });
        Game.Show.Play(1);
        Assert.Equal(1, gone);
        Assert.Equal(isThere, DataSystem.CheckIfStampIsAdded(world));
        Game.Show.Take(Severity.Warning);
    }

    [Fact]
    public void A_passport_that_is_sent_away_early_leaves_with_a_whole_date()
    {
        var passport = BringPassport();
        var stamping = passport.StartRoutine(passport.StampPassportForWorld("India", waitTimeMs: 300));
        var (shown, written) = ("", "");
        Game.Show.PlayUntil(() =>
        {
            if (Find.First<PassportStamp>()?.Object is { } stamp)
                (shown, written) = (
                    stamp.Need<SpriteRenderer>().Sprite!.Name,
                    stamp.Child("Date")!.Need<TextRenderer>().Text
                );
            return !stamping.IsRunning;
        });
        Assert.Equal(("India", "4 January 2027"), (shown, written));
    }

    [Fact]
    public void Who_turns_the_pages_of_a_new_stamp_keeps_the_passport_until_it_has_looked()
    {
        var passport = BringPassport();
        var isStamped = false;
        passport.Stamped += () => isStamped = true;
        var stamping = passport.StartRoutine(passport.StampPassportForWorld("India"));
        Game.Show.PlayUntil(() => isStamped);

        Game.Show.Play(4);
        new Finger(Game.Show).Tap(Find.First<PageButtons>()!.Object.Child(1));
        Game.Show.Play(4);

        Assert.True(stamping.IsRunning);
        Game.Show.PlayUntil(() => !stamping.IsRunning, atMost: 4);
    }

    /// <summary>Neither of another friend, nor of another country. And the pieces of the map are counted right.</summary>
    [Fact]
    public void Whoever_goes_to_see_a_friend_hears_only_of_that_one()
    {
        string[] counts = ["first", "two", "three", "last"];
        var lines = SoundTable.Named("PellixFinchDialogue.NAME").Entries;
        string[] countries = ["Australia", "Canada", "Brazil", "United Kingdom"];
        foreach (var (number, (mission, country)) in Mission.All.Zip(countries).Index())
        {
            string[] ways = [mission.Flight.Off, mission.Thanks, .. mission.Farewell];
            var told = lines
                .Where(line =>
                    line.Name.Contains($"_{mission.Code}_") || ways.Any(way => line.Name.EndsWith($"_{way}"))
                )
                .Select(line => line.Text)
                .ToList();
            var names = Mission.All.Select(each => each.Friend).Concat(countries);
            Assert.Equal([mission.Friend, country], names.Where(name => told.Exists(text => text.Contains(name))));
            var count = told.FindAll(text => text.Contains("piece")).SelectMany(text => counts.Where(text.Contains));
            Assert.Equal(counts[number], count.Last());
        }
    }

    void OpenWithoutTicket()
    {
        LoadChild();
        Progression.SetStarted();
        foreach (var mission in Mission.All)
        {
            DataSystem.InitWorldData(mission.World);
            DataSystem.SetGameCompleted(true);
            DataSystem.GivePiece();
        }
        Game.Open("PassportScene Full");
        Game.Show.PlayUntil(() => Find.First<PassportBook>() is { IsOpen: true });
    }

    PassportController BringPassport()
    {
        LoadChild();
        Game.Show.Write("World", () => { }, PassportController.Needs);
        Game.Open("World");
        return new StageObject("Passport").Add(new PassportController());
    }
}
