using Corvanta.Origins.Tests.Children;
using Corvanta.ProgressionSystem.LostCompass;
using Corvanta.ProgressionSystem.Schema;
using static Corvanta.ProgressionSystem.LostCompass.KeyBitLevelInfo;

namespace Corvanta.Origins.Tests.Headquarters;

public sealed class KeyTests : ClassicTest
{
    [Theory]
    [InlineData(0, 0, 0, CompleteType.None)]
    [InlineData(1, 1, 1, CompleteType.KeyBitComplete)]
    [InlineData(3, 1, 3, CompleteType.FirstKeySectionComplete)]
    [InlineData(4, 2, 1, CompleteType.KeyBitComplete)]
    [InlineData(7, 2, 4, CompleteType.SucceedingKeySectionComplete)]
    [InlineData(8, 3, 1, CompleteType.None)]
    public void Levels_lie_on_the_key_bit_by_bit(int level, int section, int bit, CompleteType done)
    {
        var info = new KeyBitLevelInfo(3, 4);
        Assert.Equal((section, bit), info.GetSectionAndBitNumberForCurrentLevel(level));
        Assert.Equal(done, info.GetCompleteTypeForLevel(level));
        Assert.Equal(level == 7, info.IsKeyCompleteForLevel(level));
    }

    [Fact]
    public void The_key_has_a_bit_for_every_level_and_each_story_a_comic()
    {
        var schema = ProgressionSchema.ParseJsonString(
            File.ReadAllText(ContentFolder.PathOf("OriginsDataSystem/Progression.json"))
        );
        Assert.Equal(schema.Levels.Length, KeyBitLevelInfo.Usual.TotalBitCount);
        for (var level = 0; level < schema.Levels.Length; level++)
            Assert.NotNull(KeyBitSpriteSet.Usual.GetKeyBitSpriteForLevel(level).Border);
        var stories = schema
            .Levels.SelectMany(level => level.Rewards)
            .Where(reward => reward.Name == nameof(Reward.Story));
        Assert.All(
            stories,
            story => Assert.True(Corvanta.Origin.LostCompass.StoryComics.StoryComicDirectory.ContainsLevel(story.Level))
        );
        foreach (var level in schema.Levels)
        foreach (var story in level.Rewards.Where(reward => reward.Name == nameof(Reward.Story)))
            Assert.Equal(
                level.Number,
                HQ.Memories.Memory.All.Single(memory => memory.Scene == $"StoryComic{story.Level}").ProgressLevel
            );
        Assert.All(
            HQ.Memories.Memory.All.Select(memory => memory.Scene),
            scene => Assert.True(Theatre.Current.Options.Repertoire.Contains(scene), scene)
        );
    }

    [Fact]
    public void A_bunny_goes_before_a_story_and_a_place_that_was_open_before_leads_nowhere()
    {
        LoadChild();
        ZoreCollectionEventView.PrepareNextSceneRewards([Reward.Story(2), Reward.Pet(1), Reward.GradeUpgrade]);
        Assert.Equal("Pet(1)", $"{RewardReference.Reward}");
        ZoreCollectionEventView.PrepareNextSceneRewards([Reward.Location(1)]);
        Assert.Null(RewardReference.Reward);
    }

    [Fact]
    public void A_part_of_a_bit_lets_the_scene_go_on_and_a_full_one_joins_the_key()
    {
        LoadChild();
        Progression.SetStarted();
        Game.Show.Write("World", () => { }, ZoreCollectionEventView.Needs);
        Game.Open("World");
        var ended = 0;
        ZoreCollection.Begin(new(10, 2, 5), 0, () => ended++);
        Game.Show.PlayUntil(() => ended == 1);
        Assert.Equal("World", Scenes.Active.Name);

        while (Progression.CurrentLevel < 2)
        {
            ActivityProgressRecorder.RecordMinigameCompletion($"Game {ended++}");
            Progression.EventCheck();
        }
        RewardReference.Reward = Reward.Story(1);
        ended = 0;
        ZoreCollection.Begin(new(10, 5, 10), 1, () => ended++);
        Game.Show.PlayUntil(() => ended == 1);
        Assert.Equal("LostCompass", Scenes.Active.Name);
        Game.Show.PlayUntil(() => Scenes.Active.Name == "StoryComic1");
    }
}
