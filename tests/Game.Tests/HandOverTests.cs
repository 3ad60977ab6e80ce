using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Platform.TransitionBetOriginAndVadavizeza;
using Corvanta.ProfileToGameFlow;
using Corvanta.ServerSystem;
using Corvanta.Zadarid.Platform.OX;
using static Corvanta.Accounts.Tests.AtTheTrain;
using Flow = Corvanta.ProfileToGameFlow.ProfileToGameFlow;

namespace Corvanta.Game.Tests;

public sealed class HandOverTests : IDisposable
{
    readonly GameRehearsal game = GameRehearsal.WithFamily(4, 6);
    Action buildFirstRoom = () => { };

    public HandOverTests()
    {
        Family.UserData.AllChildProfiles.ForEach(child => child.launchKidOnlyScreen = 0);
        Family.OnChildDataUpdated();
        game.Show.Write("OE_FrontDoor", () => buildFirstRoom());
        game.Open(Selection);
        game.Show.Step();
        game.Show.Finish(ModuleRegistry.Instance.GetModule<IProfileManager>().ChildrenInStep());
    }

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    static string[] History => ModuleRegistry.Instance.GetModule<ISceneHistory>().GetHistoryStack();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_child_goes_to_its_half_and_back_and_leaves_nothing_to_its_sibling()
    {
        Choose(0);
        ArriveIn("OE_FrontDoor");
        var first = Constants.USER_CHILD_PROFILE_ID;
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.OpeningExperienceComplete);
        (Constants.CURRENT_SELECTED_WORLD, Constants.CORRECT_ANSWER, Constants.CURRENT_GAME_SCENE) = (7, 3, "GameDam");
        Constants.CURRENT_LEVEL_DATA[0] = "cat";
        GoBack();

        Choose(1);
        ArriveIn("OE_FrontDoor");

        var sibling = Family.UserData.AllChildProfiles[1];
        Assert.NotEqual(first, sibling.profID);
        Assert.Equal(
            (sibling.profID, 2, "Ada", 1, 0, "", ""),
            (
                Constants.USER_CHILD_PROFILE_ID,
                Constants.USER_CHILD_PROFILE_INDEX,
                Constants.PROFILE_NAME,
                Constants.CURRENT_SELECTED_WORLD,
                Constants.CORRECT_ANSWER,
                Constants.CURRENT_GAME_SCENE,
                Constants.CURRENT_LEVEL_DATA[0]
            )
        );
        Assert.Equal(
            (sibling.profID, sibling.InitialStageAssigned),
            (DataSystem.ChildId, VadavizezaUser.Load().Bucket)
        );
        Assert.Equal($"?session_id={Family.UserData.SessionId}", Constants.SESSION_ID);
        Assert.DoesNotContain(Family.UserData.SessionId, Files.ReadText(Path.Combine(Folders.Data, "User.json")));

        GoBack();
        Choose(0);
        ArriveIn("FrontDoor");
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void The_paper_stays_closed_from_the_selection_to_the_first_room()
    {
        Choose(0);
        game.Show.PlayUntil(() => Scenes.IsLoaded(VadavizezaToOriginTransition.FirstScene));

        while (!Scenes.IsLoaded("OE_FrontDoor"))
        {
            Assert.True(Assert.Single(Find.All<PaperCover>()).IsClosed);
            game.Show.Step();
        }
    }

    [Fact]
    public void The_first_entry_needs_no_connection()
    {
        game.Show.Finish(Family.Saved);
        game.Restart();
        game.Show.Write("OE_FrontDoor", () => { });
        Wire.Lay().Spoil("", Wire.NoAnswer);
        Assert.Equal(Selection, game.PlayToFirstScreen());

        Choose(1);

        ArriveIn("OE_FrontDoor");
        GoBack();
    }

    [Fact]
    public void A_double_tap_enters_once_and_leaves_once()
    {
        Choose(0);
        game.Show.Step(8);
        Choose(0);
        ArriveIn("OE_FrontDoor");
        OriginsTransitions.BeginTransitionToProfileSelection();
        game.Show.Step(8);
        GoBack();
        game.Show.Play(2);

        Assert.Equal(
            [Selection, "Vadavizezas0Scene", "OE_FrontDoor", "VadavizezaToOriginTransition", Selection],
            History[^5..]
        );
    }

    [Fact]
    public void A_child_who_has_finished_is_of_the_classic_half_before_it_can_be_chosen_again()
    {
        BuildClassicHalf(isOld: false);
        Choose(1);
        ArriveIn("OE_FrontDoor");

        OriginsTransitions.BeginTransitionToOriginsAfterVadavizezasComplete();
        game.Show.PlayUntil(() => Scenes.IsLoaded(Selection));

        (string, int)[] expected = [("Dovodizudud", 0), ("Zadarid", 1)];
        Assert.Equal(expected, Family.UserData.AllChildProfiles.Select(Place));
        var listed = (GetChildProfilesResponse)game.Show.Finish(ProfileSystem.GetChildProfiles());
        Assert.Equal(expected[1], Place(listed.numberofProfiles[1]));
        Assert.Single(Reported.By(game), each => each.Name == "platform_changed");

        Family.UserData.AllChildProfiles[1].launchKidOnlyScreen = 0;
        Choose(1);
        ArriveIn("Opening");

        static (string, int) Place(ChildProfileData child) => (child.CurrentPlatform, child.launchKidOnlyScreen);
    }

    [Fact]
    public void Without_a_classic_half_nobody_is_moved_and_whoever_was_comes_home()
    {
        CloseClassicHalf();
        var moved = Family.UserData.AllChildProfiles[1].profID;
        Assert.True(game.Show.Finish(UpdateCurrentPlatform.UpdateCurrentPlatformToServer(moved, "Zadarid")));

        Choose(1);
        ArriveIn("OE_FrontDoor");
        OriginsTransitions.BeginTransitionToOriginsAfterVadavizezasComplete();
        ArriveIn(Selection);

        var listed = (GetChildProfilesResponse)game.Show.Finish(ProfileSystem.GetChildProfiles());
        Assert.All([Family.UserData.AllChildProfiles[1], listed.numberofProfiles[1]], IsHome);

        static void IsHome(ChildProfileData child) =>
            Assert.Equal(("Dovodizudud", child.InitialStageAssigned), (child.CurrentPlatform, child.CurrentGrade));
    }

    [Theory]
    [InlineData(4, 12, "OE_MissionArea_2", 4)]
    [InlineData(5, 43, "FrontDoor", 5)]
    [InlineData(7, 0, "TimeOutLockedScreen", 7)]
    [InlineData(3, 43, "FrontDoor", 2)]
    public void The_code_and_the_checkpoint_choose_the_first_room(int code, int checkpoint, string room, int stored)
    {
        Choose(0);
        ArriveIn("OE_FrontDoor");
        OEDataUtility.SetCheckpoint((OpeningExperienceEventType)checkpoint);
        GoBack();

        VadavizezaToOriginTransition.TransitBetweenVadavizezaAndOrigin(code);

        ArriveIn(room);
        Assert.Equal(stored, (int)OriginsTransitions.GetTransitionType());
    }

    [Fact]
    public void A_room_that_cannot_be_built_or_a_code_that_leads_nowhere_ends_at_the_selection()
    {
        buildFirstRoom = () => throw new InvalidOperationException("The door is stuck.");
        Choose(0);
        game.Show.PlayUntil(() => Scenes.IsLoaded(VadavizezaToOriginTransition.FirstScene));
        ArriveIn(Selection);
        Assert.Contains("The door is stuck.", Assert.Single(game.Show.Take(Severity.Error)));

        VadavizezaToOriginTransition.Begin(VadavizezaToOriginTransition.ContentPackageScreen);
        game.Show.PlayUntil(() => !Scenes.IsLoaded(Selection));
        ArriveIn(Selection);
    }

    [Theory]
    [InlineData(1, null, 4)]
    [InlineData(2, "OE_FrontDoor", 5)]
    public void Only_in_the_first_world_does_the_kids_only_screen_come_first(int world, string? straightTo, int code)
    {
        var screen = new TrainerConfigData { CanvasKidOnlyScreenPrefab = new Template("KidsOnly", _ => { }) };
        ModuleRegistry.Instance.GetModule<IGlobalConfigProvider>().RegisterConfig(screen);
        (Family.CurrentChild!.launchKidOnlyScreen, Family.CurrentChild.world) = (1, world);

        Choose(0);
        game.Show.Play(3);

        Assert.Equal(
            (straightTo ?? Selection, straightTo == null),
            (Scenes.Active.Name, Find.Named("KidsOnly(Clone)") != null)
        );
        if (straightTo == null)
            EventMessagingBus.SendMessage(new LabeledEvent("LaunchVadavizezas"), SimpleMessage.Instance);
        ArriveIn("OE_FrontDoor");
        Assert.Equal(code, (int)OriginsTransitions.GetTransitionType());
    }

    [Theory]
    [InlineData(1, false, "Opening")]
    [InlineData(1, true, "Profile")]
    [InlineData(2, true, Flow.CogsScreen)]
    public void A_classic_child_waits_for_missing_content_only_above_the_first_level(int level, bool isOld, string room)
    {
        BuildClassicHalf(isOld);
        (Family.CurrentChild!.CurrentPlatform, Family.CurrentChild.level) = (Constants.PLATFORM_ORIGIN, level);

        Choose(0);

        ArriveIn(room);
        Assert.Equal(level, Constants.CURRENT_LEVEL);
    }

    static void CloseClassicHalf() => Find.First<OpenClassicHalf>()!.DestroyNow();

    void BuildClassicHalf(bool isOld)
    {
        CloseClassicHalf();
        game.Show.Write("Opening", () => { });
        game.Show.Write("Profile", () => { });
        game.Show.Write(Flow.CogsScreen, () => { });
        ModuleRegistry.Instance.RegisterModule<IClassicHalf>(new HalfWithoutContent(isOld));
    }

    static void Choose(int index)
    {
        Family.OnSelectChildProfile(index);
        EventMessagingBus.SendMessage(new LabeledEvent("ChildProfileSelected"), SimpleMessage.Instance);
    }

    void GoBack()
    {
        OriginsTransitions.BeginTransitionToProfileSelection();
        ArriveIn(Selection);
        Assert.False(VadavizezaToOriginTransition.CURRENT_SCENE_BELONGS_TO_VADAVIZEZA);
    }

    void ArriveIn(string scene) =>
        game.Show.PlayUntil(
            () =>
                Scenes.IsLoaded(scene) && Find.All<PaperCover>().TrueForAll(cover => cover.Object.Scene.Name == scene),
            atMost: 5
        );

    sealed class HalfWithoutContent(bool hasSeenOpening) : IClassicHalf
    {
        public void LoadChild(string childId, int grade) => Assert.Equal(Constants.USER_CHILD_PROFILE_ID, childId);

        public bool ShouldDownloadResourceForBucketGrading() => true;

        public bool GetOXCompleted() => hasSeenOpening;

        public void LaunchOXScene() => Scenes.Load("Opening");

        public void SetCurrentGameData(string sceneName) { }

        public void LaunchProfileScene() => Scenes.Load("Profile");
    }
}
