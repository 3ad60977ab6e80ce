using Corvanta.MapRoom;
using Corvanta.Origins.Tests.Children;
using Zadarid.GameData.WorldData;

namespace Corvanta.Origins.Tests.MapRoom;

public sealed class MapRoomTests : ClassicTest
{
    readonly Finger finger;

    public MapRoomTests() => finger = new(Game.Show);

    static WorldData World => ModuleRegistry.Instance.GetModule<IGameDataService>().GetGameData<WorldData>();

    static GlobeRotationHandler Globe => Find.First<GlobeRotationHandler>()!;

    [Fact]
    public void A_flung_globe_spins_on_until_a_finger_stops_it()
    {
        Enter();
        Globe.Show(new(-160, -20), 0.1f);
        Game.Show.Play(0.6f);
        // No country comes by there.
        var sea = Screen.Size / 2 + new Vector2(0, 260);

        finger.Press(sea + new Vector2(200, 0));
        finger.MoveTo(sea - new Vector2(200, 0), frames: 10);
        Game.Show.Step(3);
        finger.Release();
        Assert.True(Globe.Speed > 100);
        Game.Show.Play(0.5f);
        Assert.True(Globe.Speed > 50);

        finger.Press(sea);
        finger.Release();
        Assert.Equal(0, Globe.Speed);
        // A child that aims at a country must not lose it.
        Game.Show.Play(15);
        Assert.Equal(0, Globe.Speed);
        Game.Show.PlayUntil(() => Globe.Speed is >= 1 and < 10);
    }

    [Fact]
    public void One_hand_rests_on_the_globe_and_the_other_one_turns_it()
    {
        Enter();
        Globe.Show(new(-160, -20), 0.1f);
        Game.Show.Play(0.6f);
        new Finger(Game.Show, 1).Press(Screen.Size / 2 + new Vector2(0, 260));
        Game.Show.Play(2);
        var before = Globe.Facing.Longitude;

        finger.Drag(Screen.Size / 2 + new Vector2(200, 200), Screen.Size / 2 + new Vector2(-200, 200));

        Assert.InRange(Math.Abs(Angles.Between(before, Globe.Facing.Longitude)), 20, 90);
    }

    [Theory]
    [InlineData(-20, -12, false)]
    [InlineData(0, 16, true)]
    public void Two_fingers_that_part_open_a_country_but_two_hands_turn_the_globe(int left, int right, bool opens)
    {
        Enter();
        var (one, other) = (Screen.Size / 2 + new Vector2(-60, 200), Screen.Size / 2 + new Vector2(150, 220));
        var second = new Finger(Game.Show, 1);
        finger.Press(one);
        second.Press(other);
        for (var step = 1; step < 15; step++)
        {
            finger.MoveTo(one + new Vector2(left * step, 0));
            second.MoveTo(other + new Vector2(right * step, 0));
        }
        Assert.Equal(opens, Find.First<MaskController>()!.IsOpen);
    }

    [Fact]
    public void A_finger_that_sets_out_from_a_name_turns_the_globe()
    {
        Enter();
        Globe.Show(GlobeLocationData.GetGlobeLocation("Brazil")!.Place, 0.1f);
        Game.Show.PlayUntil(() => Find.All<LocationTextController>().Any(IsUp));
        var (name, before) = (Find.All<LocationTextController>().First(IsUp), Globe.Facing.Longitude);

        finger.Press(name);
        finger.MoveTo(Screen.Size / 2 + new Vector2(500, 0), frames: 10);
        finger.Release();

        Assert.True(Math.Abs(Angles.Between(before, Globe.Facing.Longitude)) > 20);

        static bool IsUp(LocationTextController name) => name.Object.Need<Standing>().IsUp;
    }

    [Fact]
    public void A_tapped_world_is_where_the_child_goes_and_the_journey_is_kept()
    {
        Enter();
        var grade = Child.level;
        Constants.CORRECT_ANSWER = 4;
        Globe.Show(GlobeLocationData.GetGlobeLocation("Brazil")!.Place, 0.1f);
        Game.Show.Play(0.6f);

        finger.Tap(Find.Named("Location_Brazil")!);
        Game.Show.PlayUntil(() => Find.First<MaskController>()!.HasSettled);
        finger.Tap(Find.Named("BrazilAmazon")!);
        Game.Show.PlayUntil(() => Scenes.Active.Name != "MapRoom");

        Assert.Contains(Scenes.Active.Name, (string[])["JuiceMaker", "AvoidClouds"]);
        Assert.Equal(("BrazilAmazon", "Brazil"), (World.Location, World.CurrentWorld));
        Assert.True(OriginDataSystem.DataSystem.Travels is [{ from: "Australia", to: "Brazil" }]);
        // Else Pellix would think there that its game was left part-way.
        Assert.Equal(0, Constants.CORRECT_ANSWER);
        // Who comes here at the first grade has risen to the second.
        Assert.Equal(2, grade);

        // Back again, the child finds the place next door.
        Game.Show.Write("WorldBrazilAmazon", () => { });
        Game.Show.Open("WorldBrazilAmazon");
        Game.Show.Open("MapRoom");
        Game.Show.PlayUntil(() => Find.First<MaskController>() is { HasSettled: true }, atMost: 12);
        Assert.NotNull(Find.Named("BrazilAmazon"));
        Assert.Single(OriginDataSystem.DataSystem.Travels);
    }

    [Theory]
    [InlineData("GameVideZideOriginal", "Moon")]
    [InlineData("GameWormy", "Zipper")]
    [InlineData("DiviDeduruduv", "Location_Zeridodoz")]
    [InlineData("GameStamper", "Location_Brazil")]
    public void A_child_is_called_to_the_only_game_that_it_does_not_know(string unknown, string destination)
    {
        PlayEverythingBut(unknown, new());
        Assert.Equal([destination], Called());
    }

    [Fact]
    public void The_first_flight_of_a_day_leads_to_the_only_new_level()
    {
        PlayEverythingBut("DiviDeduruduv", new() { CurrentGrade = 2, GradeList = [new() { Started = 1 }, new()] });
        Assert.Equal(["Location_Zeridodoz"], Called());
    }

    [Theory]
    [InlineData("GameStamper", "Brazil")]
    [InlineData("GameWormy", "Zipper")]
    public void A_child_is_called_next_door_only_to_a_game_that_it_does_not_know(string unknown, string destination)
    {
        PlayEverythingBut(unknown, new());
        (World.Location, World.CurrentWorld) = ("BrazilAmazon", "Brazil");
        OriginDataSystem.DataSystem.IsComingFromProfileSelection = false;
        Game.Show.Write("WorldBrazilAmazon", () => { });
        Game.Show.Open("WorldBrazilAmazon");
        Game.Show.Open("MapRoom");
        HashSet<string> called = [];
        Game.Show.PlayUntil(() => Find.First<MaskController>() is { IsOpen: true });
        for (var second = 0; second < 12; second++)
        {
            called.UnionWith(Called());
            Game.Show.Play(1);
        }
        Assert.Equal([destination], called);
    }

    [Fact]
    public void Each_flight_begins_with_other_words()
    {
        LoadChild();
        for (var flight = 0; flight < 3; flight++)
        {
            Enter();
            Game.Show.Play(6);
        }

        var prompts = SoundTable
            .Named("MapRoom.AudioDB.listDialogue")
            .Entries.Where(entry => entry.Name.StartsWith("PickCountry"));
        Assert.All(prompts, prompt => Assert.Contains(Game.Show.Lines, line => line.Text.EndsWith(prompt.Text)));
    }

    void PlayEverythingBut(string exception, Data.Game itsRecord)
    {
        LoadChild();
        foreach (var game in OriginDataSystem.DataSystem.Worlds.Select(world => world.Game))
        {
            Game.Show.Write(game, () => { });
            DataSystemUtility.SaveGameData(
                game,
                game == exception ? itsRecord : new() { GradeList = [new() { Started = 1 }] }
            );
        }
        Enter();
        Game.Show.PlayUntil(() => Called().Any(), atMost: 12);
        Game.Show.Play(1);
    }

    static IEnumerable<string> Called() =>
        Find.Objects(false)
            .Where(each => each.Get<IDestination>() is { } place && Find.First<MapRoomHandler>()!.Means(place))
            .Select(each => each.Name);

    [Theory]
    [InlineData("Brazil", "Brazil")]
    [InlineData("SouthAfrica", "South Africa")]
    public void A_name_says_what_stands_on_it_on_the_globe_and_in_the_window(string country, string name)
    {
        Enter();
        Globe.Show(GlobeLocationData.GetGlobeLocation(country)!.Place, 0.1f);
        Game.Show.Play(1);
        Tap(Find.All<Standing>().Find(mark => mark is { IsUp: true, Object.Name: "Name" })!.Object);

        finger.Tap(Find.Named($"Location_{country}")!);
        Game.Show.PlayUntil(() => Find.First<MaskController>()!.HasSettled);
        Tap(Find.Named("Board")!);
        Assert.All(
            Find.All<InternalWorldController>(),
            world =>
                Assert.Equal(
                    $"pin {world.LocationName}",
                    world.Object.Child("Picture")!.Need<SpriteRenderer>().Sprite!.Name
                )
        );

        void Tap(StageObject card)
        {
            Assert.EndsWith($" {name}", card.GetInChildren<SpriteRenderer>()!.Sprite!.Name);
            Game.Show.PlayUntil(() => !DialoguePlayer.Instance!.IsPlaying);
            finger.Tap(card);
            Game.Show.Play(0.2f);
            Assert.Contains($"Pellix: {name}!", Game.Show.Lines.Last(line => line.Text.Contains("Pellix: ")).Text);
        }
    }

    [Theory]
    [InlineData("Australia", true)]
    [InlineData("Underground", false)]
    public void The_worm_knows_the_way_underground_and_leads_nobody_back_there(string from, bool isLed)
    {
        (World.Location, World.CurrentWorld) = (from, from);
        Enter();
        Globe.Show(GlobeLocationData.GetGlobeLocation("Underground")!.Place, 0.1f);
        Game.Show.Play(0.6f);
        finger.Tap(Find.Named("Zipper")!);
        Game.Show.PlayUntil(() => Find.First<MaskController>()!.HasSettled);
        finger.Tap(Find.Named("Earthworm")!);
        Assert.Equal(isLed, Find.First<MapRoomHandler>()!.IsLeaving);
    }

    [Fact]
    public void Whoever_turns_away_and_comes_back_finds_the_room_as_before()
    {
        Enter();
        var room = Find.First<MapRoomHandler>()!;
        finger.Tap(Find.Named("Location_Australia")!);
        Game.Show.Play(1);

        room.OnTransitionAway();
        Game.Show.Play(1);
        room.OnTransitionedTo(HQ.HQRotationController.Scene.KeyHanger);
        Game.Show.PlayUntil(() => room.IsOpenToTaps);
        Game.Show.Play(2);

        Assert.Single(Find.Objects(includeInactive: true), each => each.Name == "Location_Australia");
        Assert.False(MaskController.IsZoomedIn);
    }

    [Theory]
    [InlineData("Canada", "CanadaVancouver", "dark")]
    [InlineData("Egypt", null, "asleep")]
    public void A_closed_place_says_when_it_opens(string country, string? world, string words)
    {
        Enter(level: 4);
        Globe.Show(GlobeLocationData.GetGlobeLocation(country)!.Place, 0.1f);
        Game.Show.Play(0.6f);

        finger.Tap(world == null ? Find.First<LockedClouds>()! : Find.Named($"Location_{country}")!);
        if (world != null)
        {
            Game.Show.PlayUntil(() => Find.First<MaskController>()!.HasSettled);
            finger.Tap(Find.Named(world)!);
        }
        Game.Show.PlayUntil(
            () => Game.Show.Lines.Any(line => line.Text.Contains("Pellix:") && line.Text.Contains(words)),
            atMost: 6
        );
        Assert.False(Find.First<MapRoomHandler>()!.IsLeaving);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(6)]
    public void A_new_place_is_shown_once(int level)
    {
        Open(new(level, ShowNewLocationEvent: true, ShowRevoVer: false));
        OriginDataSystem.DataSystem.AddChildTravel("Australia", "Canada");

        Assert.True(World.IsNewLocationUnlocked);
        while (World.IsNewLocationUnlocked)
        {
            // A finger on clouds that are parting is not told that they are asleep.
            if (Find.First<LockedClouds>() is { } clouds)
                finger.Tap(clouds);
            Game.Show.Play(0.3f);
        }
        Assert.DoesNotContain(Game.Show.Lines, line => line.Text.Contains("asleep"));
        Assert.Empty(OriginDataSystem.DataSystem.Travels);
    }

    [Fact]
    public void Who_cannot_wait_for_a_new_place_gets_there_as_soon_as_it_is_open()
    {
        Open(new(2, ShowNewLocationEvent: true, ShowRevoVer: false));
        var name = OriginDataSystem.DataSystem.CurrentWorldToUnlock()!;
        Game.Show.PlayUntil(() => Find.First<MaskController>() is { HasSettled: true });
        Game.Show.Play(1);

        finger.Tap(Find.All<InternalWorldController>().Find(world => world.LocationName == name)!);

        Game.Show.PlayUntil(() => World.Location == name, atMost: 20);
        Assert.DoesNotContain(Game.Show.Lines, line => line.Text.Contains("dark"));
    }

    [Fact]
    public void Who_taps_a_country_twice_has_opened_it_and_the_sea_leads_back()
    {
        Enter();
        Globe.Show(GlobeLocationData.GetGlobeLocation("Brazil")!.Place, 0.1f);
        Game.Show.Play(0.6f);
        finger.Tap(Find.Named("Location_Brazil")!);
        var mask = Find.First<MaskController>()!;
        Game.Show.PlayUntil(() => mask.HasSettled);

        finger.Tap(Screen.Size / 2);
        Game.Show.Play(1);
        Assert.True(mask.HasSettled);

        finger.Tap(Screen.Size / 2 - new Vector2(460, 0));
        Game.Show.PlayUntil(() => !mask.IsOpen, atMost: 2);
    }

    [Fact]
    public void A_country_that_is_tapped_twice_is_seen_before_anybody_flies_there()
    {
        Enter();
        Globe.Show(GlobeLocationData.GetGlobeLocation("India")!.Place, 0.1f);
        Game.Show.Play(0.6f);
        var country = Sight.Reach(Find.Named("Location_India")!)!.Value;

        finger.Tap(country);
        Game.Show.Play(0.2f);
        finger.Tap(country);

        Assert.False(Find.First<MapRoomHandler>()!.IsLeaving);
    }

    [Fact]
    public void Each_session_of_each_child_begins_without_old_ways()
    {
        foreach (var child in (int[])[0, 1, 0])
        {
            LoadChild(child);
            OriginDataSystem.DataSystem.AddChildTravel("Australia", "Canada");
            new MapRoomData(0, ShowNewLocationEvent: false, ShowRevoVer: false).Apply();
            Game.Show.Open("MapRoom");
            Game.Show.PlayUntil(() => Find.First<MapRoomHandler>()!.IsOpenToTaps);
            Assert.Empty(OriginDataSystem.DataSystem.Travels);
        }
    }

    [Fact]
    public void Whoever_goes_home_before_the_last_word_is_not_shown_the_world_as_new_again()
    {
        LoadChild(0);
        Game.Show.Open("MapRoom");
        Game.Show.PlayUntil(() => Heard("You choose, I fly") == 1);
        Game.Show.Open("MapRoom");
        Game.Show.PlayUntil(() => Find.First<MapRoomHandler>()!.IsOpenToTaps);
        Game.Show.Play(12);
        Assert.Equal(1, Heard("This is the whole world"));

        int Heard(string words) => Game.Show.Lines.Count(line => line.Text.Contains(words));
    }

    [Fact]
    public void A_new_place_waits_for_a_child_that_looks_elsewhere_first()
    {
        Open(new(2, ShowNewLocationEvent: true, ShowRevoVer: false));
        var room = Find.First<MapRoomHandler>()!;
        Game.Show.PlayUntil(() => room.SelectCountry(GlobeLocationData.GetGlobeLocation("Canada")!));
        Game.Show.PlayUntil(() => room.Mask.HasSettled);
        Game.Show.Play(5);
        Assert.True(World.IsNewLocationUnlocked);
        Assert.False(Globe.IsInteractive);

        room.Mask.ZoomOut();
        Game.Show.PlayUntil(() => !World.IsNewLocationUnlocked);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_leaves_during_a_close_up_sees_the_next_room_whole(bool isNewPlace)
    {
        Open(new(2, ShowNewLocationEvent: isNewPlace, ShowRevoVer: !isNewPlace));
        Game.Show.PlayUntil(() => Camera.Main.Size < 3);

        Find.First<MapRoomHandler>()!.OnTransitionAway();
        Game.Show.Play(1);

        Assert.Equal((Camera.UsualSize, Vector2.Zero), (Camera.Main.Size, Camera.Main.Object.Position.AsVector2()));
    }

    [Fact]
    public void The_room_is_dark_until_Pellix_has_said_so()
    {
        Game.Show.Finish(Scenes.Prepare("MapRoom"));
        Game.Show.Open("MapRoom");
        var wall = Find.Named("Wall")!.Need<SpriteRenderer>();

        Game.Show.PlayUntil(() => Game.Show.Lines.Any(line => line.Text.Contains("It's dark in here")));
        Game.Show.Play(2);
        Assert.NotEqual(Rgba.White, wall.Colour);
        Game.Show.PlayUntil(() => Game.Show.Lines.Any(line => line.Text.Contains("the whole world")));
        Game.Show.Play(1);
        Assert.Equal(Rgba.White, wall.Colour);
    }

    [Fact]
    public void No_tap_cuts_out_what_Pellix_says_on_the_first_visit()
    {
        Game.Show.Finish(Scenes.Prepare("MapRoom"));
        Game.Show.Open("MapRoom");
        var room = Find.First<MapRoomHandler>()!;
        Game.Show.PlayUntil(() => room.IsPellixOnScreen);
        while (room.IsPellixOnScreen)
        {
            finger.Tap(Find.First<Vodo>()!);
            finger.Tap(Find.First<MoonHandler>()!);
            Game.Show.Play(0.2f);
            if (Find.First<LocationTextController>() is { } name)
                finger.Tap(name);
            if (Find.First<LockedClouds>() is { } clouds)
                finger.Tap(clouds);
            Game.Show.Play(0.2f);
        }
        Assert.All(
            ["It's dark in here", "the whole world", "All this blue", "You choose, I fly"],
            words => Assert.Contains(Game.Show.Lines, line => line.Text.Contains(words))
        );
    }

    void Open(MapRoomData data)
    {
        Game.Show.Finish(Scenes.Prepare("MapRoom"));
        data.Apply();
        Game.Show.Open("MapRoom");
    }

    /// <param name="level">By default, all places are open.</param>
    void Enter(int? level = null)
    {
        Open(
            new(
                level ?? Rewards.Locations.LocationRewardLookup.Count - 1,
                ShowNewLocationEvent: false,
                ShowRevoVer: false
            )
        );
        Game.Show.PlayUntil(() => Find.First<MapRoomHandler>()!.IsOpenToTaps);
        Game.Show.Play(2);
    }
}
