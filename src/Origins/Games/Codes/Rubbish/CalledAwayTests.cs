using Corvanta.Game.Tests;
using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>What a child has brought to a bin stays there, and is in nobody's way.</summary>
public sealed class CalledAwayTests
{
    const string Island = "DiviDeduruduv";

    [Fact]
    public void What_lies_above_a_bin_can_be_taken_while_that_still_eats()
    {
        using var game = new GameRehearsal();
        Open(game, level: 1);
        game.Show.PlayUntil(() => Find.All<TalkingBin>().Count > 1, atMost: 120);
        game.Show.Play(1);
        var bin = Find.All<TalkingBin>().First(bin => Find.All<Load>().Count(bin.Wants) > 1);
        var (first, second) = (Find.All<Load>().First(bin.Wants), Find.All<Load>().Last(bin.Wants));
        second.Object.Position = new Vector3(bin.Mouth, 0);
        second.Lie(bin.Mouth);

        var finger = new Finger(game.Show);
        finger.Drag(first, bin);
        Assert.True(bin.IsEating);
        for (; bin.IsEating; game.Show.Step())
            Assert.True(Sight.Touches(Sight.Centre(second.Object), second.Object));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 0)]
    [InlineData(3, 2)]
    [InlineData(9, 3)]
    public void Who_comes_back_finds_what_it_had_brought_to_a_bin_and_all_else_in_its_place(int level, int answered)
    {
        using var game = new GameRehearsal();
        Open(game, level);
        if (answered > 0)
            game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered == answered);
        Settle(game);
        var load = Find.All<Load>().First(load => Find.All<TalkingBin>().Exists(bin => bin.Wants(load)));
        new Finger(game.Show).Drag(load, Find.All<TalkingBin>().First(bin => bin.Wants(load)));
        game.Show.Play(2);
        var (lying, held) = Now();

        game.Show.Open(Island);
        Settle(game);

        var found = Now();
        Assert.Equal(lying, found.Lying);
        Assert.Equal(held, found.Held);
        game.Show.LetPlay(Temper.Clever);
        Assert.Equal((true, 4), (InGame.IsWon, InGame.Answered));
    }

    [Fact]
    public void Who_comes_back_when_all_of_a_kind_is_in_the_bin_is_only_asked_how_many()
    {
        using var game = new GameRehearsal();
        Open(game, level: 7);
        game.Show.LetPlay(Temper.Clever, until: () => RubbishAudioDB.HowMany.IsPlaying());

        game.Show.Open(Island);
        game.Show.Take(Severity.Info);
        game.Show.PlayUntil(() => RubbishAudioDB.HowMany.IsPlaying(), atMost: 60);

        Assert.Single(game.Show.Take(Severity.Info), line => line.Contains("Rerorore: "));
    }

    [Fact]
    public void Who_comes_back_finds_the_blocks_that_it_has_laid_for_Zovo()
    {
        using var game = new GameRehearsal();
        Open(game, level: 4);
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<CodeDisplay>()?.LaidDown.Any() == true);
        game.Show.Step();
        var laid = Find.First<CodeDisplay>()!.Program;

        game.Show.Open(Island);
        game.Show.PlayUntil(() => Find.First<CodeDisplay>() != null, atMost: 120);

        Assert.Equal(laid, Find.First<CodeDisplay>()!.Program);
    }

    static (List<string> Lying, int Held) Now()
    {
        var held = Find.All<TalkingBin>().SelectMany(bin => bin.Held).ToList();
        var lying = Find.All<Load>().Except(held);
        return ([.. lying.Select(load => $"{load.Trash.Name} {load.OriginalPosition}").Order()], held.Count);
    }

    // Until all bins are there, and can be fed.
    static void Settle(GameRehearsal game)
    {
        game.Show.Play(5);
        game.Show.PlayUntil(() =>
            Find.All<Load>().Exists(load => Find.All<TalkingBin>().Exists(bin => bin.Wants(load)))
        );
        game.Show.Play(5);
    }

    static void Open(GameRehearsal game, int level)
    {
        game.Show.Finish(Scenes.Prepare(Island));
        var record = DataSystemUtility.LoadGameData(Island);
        while (record.GradeList.Count < level)
            record.GradeList.Add(new());
        record.CurrentGrade = level;
        DataSystemUtility.SaveGameData(Island, record);
        game.Show.Open(Island);
    }
}
