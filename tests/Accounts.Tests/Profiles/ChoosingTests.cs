using Mirolune.ProfileSystem.GameDataService;
using static Corvanta.Accounts.Tests.AtTheTrain;

namespace Corvanta.Accounts.Tests;

public sealed class ChoosingTests
{
    const string NewerHalf = "Vadavizezas0Scene";

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_restart_one_tap_on_its_picture_lets_a_child_play(bool isOffline)
    {
        using var game = GameRehearsal.Started();
        SignUp(game, ["Mila", "Tom"], areNew: false);
        var picture = ModuleRegistry.Instance.GetModule<IAvatarService>().GetSpriteForChildIndex(1);
        game.Restart();
        if (isOffline)
            Wire.Lay().Spoil("", Wire.NoAnswer);
        var entered = WatchForNewerHalf(game.Show);
        Assert.Equal(Selection, game.PlayToFirstScreen());
        var (face, bust) = (Wagon(1, "Child/Rider").Need<Image>(), Look.Cast.AvatarPictures.BustOf(picture));
        Assert.Contains(face.Sprite, (Sprite[])[bust.Smiling, bust.Blinking]);

        new Finger(game.Show).Tap(Wagon(1, "Child"));

        Assert.Same(bust.Laughing, face.Sprite);
        game.Show.PlayUntil(entered, atMost: 4);
        Assert.Equal("Tom", Constants.PROFILE_NAME);
    }

    [Fact]
    public void A_child_who_was_added_on_another_device_joins_the_train_that_stands_there()
    {
        using var visit = Of("Mila", "Tom");
        var sibling = new OriginsCreateChildProfileRequest
        {
            name = "Noor",
            age = 5,
            level = 1,
            userId = Visit.Family.UserData.UserId,
            email = Visit.Address,
        };
        Assert.IsType<CreateChildProfileResponse>(visit.Show.Finish(ProfileSystem.CreateChildProfile(sibling)));

        visit.Show.Play(61);

        Assert.Equal(["Mila", "Tom", "Noor"], Riders);
    }

    [Fact]
    public void Who_has_played_on_another_device_meanwhile_goes_on_from_there()
    {
        using var visit = Of("Mila", "Tom");
        var entered = WatchForNewerHalf(visit.Show);
        var child = Children[1].profID;
        var record = new DataEntry("CurriculumState", """{"TotalGamesCompleted":9}""");
        var address = $"{GameSettings.Current.Server}users/saveGameData{SessionWeb.Query}";
        var request = WebBody.Json(GeneralJson.Write(new SaveGameDataRequest(null, child, record)));
        Assert.True(visit.Show.Finish(Web.Post(address, request)).Succeeded);

        visit.Hand.Tap(Wagon(1, "Child"));
        visit.Show.PlayUntil(entered, atMost: 4);

        Assert.Equal(
            9,
            ProfileSystem.GetGameDataForKey<Dictionary<string, int>>(child, record.Key)!.Obj!["TotalGamesCompleted"]
        );
    }

    [Fact]
    public void Of_two_children_who_grab_at_once_the_first_one_plays()
    {
        using var visit = Of("Mila", "Tom");
        var entered = WatchForNewerHalf(visit.Show);

        visit.Hand.Press(Wagon(1, "Child"));
        new Finger(visit.Show, id: 1).Tap(Wagon(0, "Child"));

        visit.Show.PlayUntil(entered, atMost: 4);
        Assert.Equal("Tom", Constants.PROFILE_NAME);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_only_child_comes_straight_to_the_fort_and_sees_it_once(bool isOffline)
    {
        using var visit = new Visit(game => SignUp(game.Start(), ["Mila"], areNew: true));
        var entered = WatchForNewerHalf(visit.Show);
        if (isOffline)
            visit.Wire.Spoil("", Wire.NoAnswer);
        Assert.DoesNotContain(Find.Named("Fort(Clone)")!.AllInChildren<Button>(), button => button.TakesEscape);

        visit.Click("next");

        visit.Show.PlayUntil(entered, atMost: 2);
        Assert.Equal(0, Children[0].launchKidOnlyScreen);
        visit.Wire.Mend();
        Assert.Equal(isOffline ? 1 : 0, visit.OnServer[0].launchKidOnlyScreen);
    }

    [Fact]
    public void From_the_fort_a_sibling_can_still_be_chosen()
    {
        using var visit = new Visit(game => SignUp(game.Start(), ["Mila", "Tom"], areNew: true));
        var entered = WatchForNewerHalf(visit.Show);
        visit.Tap(Wagon(0, "Child"));
        visit.Click("back");
        visit.Show.Play(3);

        visit.Tap(Wagon(1, "Child"));
        visit.Click("next");

        visit.Show.PlayUntil(entered, atMost: 2);
        Assert.Equal([1, 0], Children.Select(child => child.launchKidOnlyScreen));
    }

    [Fact]
    public void In_the_fort_Pellix_asks_a_sibling_too_but_no_more_than_three_times()
    {
        using var visit = new Visit(game => SignUp(game.Start(), ["Mila", "Tom"], areNew: true));
        visit.Tap(Wagon(0, "Child"));
        visit.Await("next");

        for (var times = 0; times < 3; times++)
        {
            visit.Show.PlayUntil(IsAsking, atMost: 16);
            visit.Show.PlayUntil(() => !IsAsking(), atMost: 6);
        }
        for (var seconds = 0; seconds < 30; seconds++)
        {
            visit.Show.Play(1);
            Assert.False(IsAsking());
        }

        static bool IsAsking() => Speaks("kids-only-screen-hint");
    }

    [Fact]
    public void Who_has_been_put_to_bed_sleeps_on_the_train_and_is_not_called()
    {
        using var visit = Of("Mila", "Tom");
        foreach (var child in Children)
        {
            visit.Show.PlayUntil(() => Speaks("fue-dialog"), atMost: 20);
            PutToBed(child);
        }
        visit.Show.PlayUntil(() => !Speaks("fue-dialog"), atMost: 6);

        for (var seconds = 0; seconds < 30; seconds++)
        {
            Assert.False(Speaks("fue-dialog"));
            visit.Show.Play(1);
        }
        visit.Game.Open(Selection);
        Assert.True(Visit.Reads("See you tomorrow!"));
    }

    [Fact]
    public void A_large_family_has_a_second_train_which_is_remembered()
    {
        using var visit = Of("A", "B", "C", "D");
        Assert.NotNull(Wagon(4, "Flat wagon/Add"));
        Assert.DoesNotContain(Find.All<Button>(), button => button.Object.Name == "Second train");
        visit.Show.Finish(Profiles.CreateChild("E", 5, 30, 5));
        visit.Game.Open(Selection);
        Assert.Equal(["A", "B", "C", "D"], Riders);

        visit.Click("Second train");
        visit.Game.Open(Selection);

        Assert.Equal(["E"], Riders);
        Assert.NotNull(Wagon(5, "Flat wagon/Add"));
    }

    [Fact]
    public void The_quiet_screen_offers_its_button_after_the_words_and_starts_the_game_once()
    {
        using var game = GameRehearsal.Started();
        var world = new StageObject("World").Add(new PlayObject());
        QuietScreen.Template.Copy();
        game.Show.Play(1);
        Assert.Equal((true, false, false), Shown());
        game.Show.Play(1);
        Assert.Equal((false, true, false), Shown());

        game.Show.PlayUntil(() => Shown().Next, atMost: 2);
        game.Show.Play(.5f);
        new Finger(game.Show).Tap(Visit.Named("Next"));
        new Finger(game.Show).Tap(Visit.Named("Next"));
        game.Show.Play(3);

        Assert.Equal(1, world.Loads);

        static (bool, bool, bool Next) Shown() =>
            (Find.Named("QS_Hush") != null, Find.Named("QS_Listen") != null, Find.Named("Next") != null);
    }

    static bool Speaks(string line) =>
        Find.All<SoundSource>().Exists(source => source.IsPlaying && source.Clip?.Name.Contains(line) == true);

    // That half is no part of these tests: an empty scene stands at its door.
    static Func<bool> WatchForNewerHalf(Rehearsal show)
    {
        show.Write(NewerHalf, () => { });
        return () => Scenes.IsLoaded(NewerHalf);
    }

    sealed class PlayObject : Component, IPlayObject
    {
        public int Loads { get; private set; }

        public void LoadGameScene() => Loads++;
    }
}
