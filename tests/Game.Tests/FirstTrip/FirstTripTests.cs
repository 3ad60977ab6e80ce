using Corvanta.Dovodizudud.BotReward;
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Game.Tests;

/// <summary>A new child's first trip. Its games are won, or left, as soon as they open.</summary>
public sealed class FirstTripTests : IDisposable
{
    readonly GameRehearsal game = new();
    readonly List<int> steps = [];
    bool isWon = true;

    public FirstTripTests()
    {
        game.Show.Finish(Scenes.Prepare(OEDataUtility.OE_MISSIONAREA_1));
        QuickGame.PutOn(game.Show, () => isWon);
    }

    public static IEnumerable<TheoryDataRow<int>> Checkpoints =>
        Enumerable.Range(2, 39).Select(checkpoint => new TheoryDataRow<int>(checkpoint));

    static OpeningExperienceSaveData Progress => OpeningExperienceSaveData.GetInstance();

    static bool IsOnTheWayHome => Scenes.IsLoaded(OEDataUtility.OE_HOMEROOMWRAPUP);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_game_moves_the_child_on_by_one_step_and_brings_one_bot_into_the_pouch()
    {
        GoOnFrom(OpeningExperienceEventType.MissionAreaIntro);
        PlayUntil(() => IsOnTheWayHome);
        int[] firstBot = [2, 4, 5, 3, 6, 7, 8, 9];
        // A quick child finds a bot before that counts as found, and a collection is no step of its own.
        var others = Enumerable.Range(11, 29).Where(step => step % 6 is not (0 or 4));
        Assert.Equal(firstBot.Concat(others).Append(41), steps.Where(step => step < 11 || step % 6 != 0));
        Assert.Equal([0, 1, 2, 3, 4, 5], Progress.BotsCollected);
        Assert.Equal([1, 2, 3, 4, 5, 6], Progress.GamesCompleted);
        Assert.Equal(6, Enumerable.Range(0, 6).Select(OEBotRewardHandling.GameWonBy).OfType<string>().Count());
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Theory]
    [InlineData(5)]
    [InlineData(8)]
    [InlineData(10)]
    [InlineData(17)]
    [InlineData(26)]
    [InlineData(40)]
    public void A_child_who_stopped_anywhere_comes_to_its_next_game(int checkpoint)
    {
        // Nothing but the checkpoint is known, as after a damaged record.
        OEDataUtility.ResetSaveData();
        GoOnFrom((OpeningExperienceEventType)checkpoint);
        var isOver = checkpoint >= (int)OpeningExperienceEventType.Game06Completed;
        PlayUntil(() => isOver ? IsOnTheWayHome : Progress.LastPickedGame > 0 && Find.First<QuickGame>() != null);
        var (bot, step) = TimelineStateMachine.TurnAt((TimelineStateMachine.GameState)checkpoint);
        var collected = step < TimelineStateMachine.BotStep.GameCompleted ? bot : bot + 1;
        Assert.Equal(Enumerable.Range(0, collected), Progress.BotsCollected);
    }

    [Theory(Explicit = true)]
    [MemberData(nameof(Checkpoints))]
    public void From_every_checkpoint(int checkpoint) =>
        A_child_who_stopped_anywhere_comes_to_its_next_game(checkpoint);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_bot_gets_the_costume_of_a_game_that_was_won_before_the_plug_was_pulled(bool won)
    {
        isWon = won;
        GoOnFrom(OpeningExperienceEventType.Bot01Tapped);
        PlayUntil(() => Progress.checkPoint == (int)OpeningExperienceEventType.Game01Completed);
        // What only the running program knew of the game is gone.
        DataHandler.Instance.GetAnalyticsData().StartSession(new SessionData { Game = "Another" });
        game.Show.Open(OEDataUtility.OE_MISSIONAREA_2);
        PlayUntil(() => Progress.checkPoint > (int)OpeningExperienceEventType.Bot02Entry);
        Assert.Equal([0], Progress.BotsCollected);
        Assert.Equal(won, OEBotRewardHandling.GameWonBy(0) != null);
        Assert.True(OEBotRewardHandling.GetAllTheGamesPlayedInThisMissionArea()[0].IsBotCollectionDone);
    }

    void GoOnFrom(OpeningExperienceEventType checkpoint)
    {
        OEDataUtility.SetCheckpoint(checkpoint);
        steps.Add((int)checkpoint);
        game.Show.Open(OEDataUtility.GetNextSceneToPlayInOpeningExperience());
    }

    void PlayUntil(Func<bool> holds) =>
        game.Show.LetPlay(
            Temper.Clever,
            until: () =>
            {
                if (steps[^1] != Progress.checkPoint)
                    steps.Add(Progress.checkPoint);
                return holds();
            }
        );
}
