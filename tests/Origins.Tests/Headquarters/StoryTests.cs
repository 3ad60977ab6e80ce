using Corvanta.HQ.Memories;
using Corvanta.Origins.Tests.Children;
using Corvanta.PetRoom;
using Corvanta.Zadarid.LostCompass;

namespace Corvanta.Origins.Tests.Headquarters;

public sealed class StoryTests : ClassicTest
{
    [Fact]
    public void A_child_goes_on_where_the_story_waits()
    {
        Assert.Throws<InvalidOperationException>(ProfileSceneSelector.LoadProfileScene);
        LoadChild();
        Assert.Equal("LostCompassIntro", GoOn());
        LostCompassEvents.IntroComplete();
        Assert.Equal("HQ-3in1", GoOn());
        PetSaveManager.SavePetUserData(new() { IsItTimeToCatchBunny = true, AvailableBunnies = 1 });
        Assert.Equal("FirstBunnyComic", GoOn());
        Rewards.Stories.SetNextStoryLevel(3);
        Assert.Equal("StoryComic3", GoOn());
        Rewards.Stories.SetFirstZoreStoryAvailable();
        Assert.Equal("FirstZoreComic", GoOn());
        Assert.True(Rewards.Stories.IsFirstZoreStoryComingFromMapRoom);

        LostCompassEvents.InitiateReplay();
        Assert.Equal("LostCompassIntro", GoOn());
        Assert.Equal(0, PetSaveManager.LoadPetSaveData().AvailableBunnies);
    }

    [Fact]
    public void What_was_earned_stays_open_when_the_story_begins_anew()
    {
        LoadChild();
        Progression.SetStarted();
        LostCompassEvents.InitiateReplay();
        Progression.SetStarted();

        Game.Open("Memories");
        Assert.All(Memory.All, memory => Assert.NotNull(Find.Named(memory.Scene)));
        Game.Open("ArtAppWorldMenu");
        Assert.All(ArtApp.Course.All, course => Assert.NotNull(Find.Named(course.World)));
    }

    [Fact]
    public void A_quiet_child_comes_to_the_newest_art_of_all()
    {
        LoadChild();
        Progression.SetStarted();
        LostCompassEvents.InitiateReplay();
        Progression.SetStarted();

        Game.Open("ArtAppWorldMenu");
        Game.Show.LetPlay(Temper.Quiet);

        Assert.Equal("USA", GameConstantsTrainer.CURRENT_WORLD_NAME);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    public void A_comic_tells_all_its_lines_in_their_order_and_leaves_nobody_half_in_its_last_picture(int story)
    {
        LoadChild();
        Progression.SetStarted();
        var comic = $"StoryComic{story}";
        Game.Open(comic);
        List<string> halfIn = [];
        Game.Show.PlayUntil(
            () =>
            {
                halfIn = Scenes.Active.Name == comic ? HalfIn() : halfIn;
                return Scenes.Active.Name != comic;
            },
            atMost: 180
        );

        var lines = SoundTable.Named(comic).Entries.Select(entry => entry.Text).ToList();
        Assert.Equal(lines, Game.Show.Lines.Select(line => line.Text.Split(": ", 2)[^1]).Where(lines.Contains));
        Assert.Empty(halfIn);
    }

    [Fact]
    public void A_comic_is_told_once_and_a_memory_leads_back_to_its_wall()
    {
        LoadChild();
        Progression.SetStarted();
        Rewards.Stories.SetNextStoryLevel(2);
        Game.Open("StoryComic2");
        Game.Show.PlayUntil(() => Scenes.Active.Name == "HQ-3in1");
        Assert.False(Rewards.Stories.IsStoryAvailable);

        Game.Open("Memories");
        Game.Open("StoryComic2");
        Game.Show.PlayUntil(() => Scenes.Active.Name == "Memories");
    }

    // More than a rim of it is cut off by the picture's edge.
    static List<string> HalfIn() =>
        [
            .. Find.Named("Picture")!
                .Children.Where(thing => thing.Name is not ("Place" or "thread"))
                .Select(thing => thing.Get<Renderer>())
                .OfType<Renderer>()
                .Where(thing => ShareInPicture(thing.Bounds) is > 0.01f and < 0.85f)
                .Select(thing => thing.Object.Name),
        ];

    static float ShareInPicture(Box box)
    {
        var (min, max) = (new Vector2(-7.78f, -4.78f), new Vector2(7.78f, 4.78f));
        var seen = Vector2.Clamp(box.Max, min, max) - Vector2.Clamp(box.Min, min, max);
        return seen.X * seen.Y / (box.Width * box.Height);
    }

    string GoOn()
    {
        Game.Show.Write("Elsewhere", () => { });
        Game.Open("Elsewhere");
        ProfileSceneSelector.LoadProfileScene();
        Game.Show.PlayUntil(() => Scenes.Active.Name != "Elsewhere");
        return Scenes.Active.Name;
    }
}
