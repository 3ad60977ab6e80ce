using Corvanta.HQ;
using Corvanta.Origins.Tests.Children;
using Corvanta.ProgressionSystem.Impl;
using Rooms = Corvanta.HQ.HQRotationController.Scene;

namespace Corvanta.Origins.Tests.Headquarters;

public sealed class RoomTests : ClassicTest
{
    [Fact]
    public void Each_child_comes_back_to_the_room_that_it_has_left()
    {
        Game.Show.Write("ChildProfileSelectionScn", () => { });
        LoadChild();
        Progression.SetStarted();
        Game.Open("HQ-3in1");
        Turn(Rooms.KeyHanger);
        Game.Open("HQ-3in1");
        Assert.Equal(-HQRotationController.PlaceOf(Rooms.KeyHanger).X, Rig.Object.LocalPosition.X);

        Game.Show.PlayUntil(() => Rig.IsAtRest);
        Find.First<HQBackButton>()!.Object.Need<Button>().Clicked.Run(Rig);
        Game.Show.PlayUntil(() => Rig.IsAtRest && Rig.Object.LocalPosition.X == 0);
        Find.First<HQBackButton>()!.Object.Need<Button>().Clicked.Run(Rig);
        Game.Show.PlayUntil(() => Scenes.Active.Name == "ChildProfileSelectionScn");
        Assert.True(Constants.LAUNCH_ONLY_PROFILE_SELECTION);

        LoadChild(1);
        Progression.SetStarted();
        Game.Open("HQ-3in1");
        Assert.Equal(0, Rig.Object.LocalPosition.X);
    }

    // The bunnies' garden has no screen of its own, and lets the child out in the map room.
    [Theory]
    [InlineData(Rooms.MapRoom)]
    [InlineData(Rooms.KeyHanger)]
    public void New_points_are_shown_in_whichever_room_the_child_comes_to_and_their_comic_ends_there(Rooms room)
    {
        LoadChild();
        Progression.SetStarted();
        Game.Show.Open("HQ-3in1");
        Turn(room);
        ActivityProgressRecorder.RecordMinigameCompletion("GameDaderIravi");

        Game.Show.Open("HQ-3in1");

        Game.Show.PlayUntil(() => Scenes.Active.Name == "FirstZoreComic");
        Assert.Equal("HQ-3in1", PreviousWorldSceneLoader.SceneName);
    }

    [Theory]
    [InlineData("ChildProfileSelectionScn", Rooms.HQ, "FromProfileSelection")]
    [InlineData("StoryComic3", Rooms.HQ, "FromComic")]
    [InlineData("WorldIndia", Rooms.HQ, "ComingFromWorldScreen")]
    [InlineData("PassportScene", Rooms.HQ, "FromMapRoom")]
    [InlineData("StoryComic3", Rooms.MapRoom, "FromMapRoom")]
    public void Pellix_knows_where_the_child_has_been(string scene, Rooms room, string dialog) =>
        Assert.Equal(dialog, HQController.DialogFor(scene, room));

    [Theory]
    [InlineData("FromStoryBooks", false, 0, false, "FromMapRoom")]
    [InlineData("FromStoryBooks", true, 0, false, "FromStoryBooks")]
    [InlineData("FromComic", false, 0, false, "FromMapRoom")]
    [InlineData("FromComic", true, 0, false, "FromComic")]
    [InlineData("FromArtApp", false, 0, false, "FromMapRoom")]
    [InlineData("FromArtApp", false, 1, false, "FromArtApp")]
    [InlineData("FromArtApp", false, 4, false, "ManyColors")]
    [InlineData("FromKeyHanger", false, 0, true, "GrownKey")]
    public void Pellix_speaks_only_of_what_has_happened(
        string dialog,
        bool hasSeenStory,
        int colours,
        bool hasGrown,
        string line
    ) => Assert.Equal(line, HQController.LineFor(dialog, hasSeenStory, colours, hasGrown));

    [Theory]
    [InlineData("HQ", 0, "", "Map door")]
    [InlineData("HQ WorldIndia HQ", 0, "", "Map door")]
    [InlineData("HQ WorldIndia HQ WorldUK HQ", 0, "", "Easel")]
    [InlineData("HQ WorldIndia HQ WorldUK HQ", 2, "", "Passport")]
    [InlineData("HQ WorldIndia HQ WorldUK HQ", 3, "Basket", "Easel")]
    [InlineData("HQ WorldIndia HQ WorldUK HQ ArtAppWorldMenu HQ", 0, "", "Map door")]
    [InlineData("HQ ArtAppWorldMenu HQ WorldUK HQ WorldUK HQ", 0, "", "Books")]
    public void After_two_flights_Pellix_calls_to_what_was_left_alone_longest(
        string scenes,
        int first,
        string but,
        string idea
    ) => Assert.Equal(idea, NextIdea.After(scenes.Split(' '), first, but));

    [Theory]
    [InlineData("HQ-3in1")]
    [InlineData("Memories")]
    [InlineData("PassportScene")]
    [InlineData("ArtAppWorldMenu")]
    [InlineData("MissionCanada")]
    [InlineData("MissionCanadaGame")]
    public void Every_room_has_its_music(string scene)
    {
        LoadChild();
        Progression.SetStarted();

        Game.Open(scene);
        Game.Show.PlayUntil(() => Find.All<SoundSource>().Exists(IsMusic), atMost: 1);

        static bool IsMusic(SoundSource source) => source is { IsPlaying: true, Group: Mixer.Music };
    }

    static HQRotationController Rig => Find.First<HQRotationController>()!;

    void Turn(Rooms room)
    {
        Game.Show.PlayUntil(() => Rig.IsAtRest);
        Rig.GoTo(room);
        Assert.False(Rig.IsAtRest);
        Game.Show.PlayUntil(() => Rig.IsAtRest);
    }
}
