using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Codes.Pyramid;

public sealed class PyramidGameTests
{
    [Fact]
    public void Whoever_is_called_away_from_a_row_finds_the_number_that_it_has_carved()
    {
        const string pyramid = "GameEgyptianPyramids";
        using var game = new GameRehearsal();
        game.OpenAgain(pyramid, answered: 2);
        PretendChild.Start(Temper.Clever, Scenes.Named(pyramid)!);
        game.Show.PlayUntil(() => Carved().Any(), atMost: 120);
        var (carved, stones) = (Carved().Single(), Find.All<Block>().Count);

        game.Show.Open(pyramid);
        game.Show.PlayUntil(() => Find.All<Block>().Count == stones, atMost: 60);

        Assert.Equal([carved], Carved());

        static IEnumerable<string> Carved() =>
            Find.All<Block>()
                .Where(block => block.Curriculum.IsMissing && block.IsComplete)
                .Select(block => block.Curriculum.Item.Text);
    }

    [Fact]
    public void What_was_carved_wrongly_several_times_is_carved_for_the_child_and_the_next_gap_is_its_own_again()
    {
        using var game = new GameRehearsal();
        game.OpenAgain(
            "GameEgyptianPyramids",
            saved: "GameSavedDataEgyptianPyramids.xml",
            grade: Enumerable.Range(1, 31).First(grade => Curriculum.GetQuestions(grade)[0].Blocks.Count(IsGap) > 1)
        );
        var carving = WaitForStone(game);
        var gaps = Find.All<Block>().FindAll(block => !block.IsComplete);
        var other = "0123456789".First(digit => !gaps.Exists(gap => gap.Curriculum.Item.Text.Contains(digit)));

        for (var times = 0; times < 3; times++)
            Carve(game, $"{other}");
        game.Show.PlayUntil(() => gaps.Exists(gap => gap.IsComplete), atMost: 60);
        var open = Find.First<PlayedGame>()!.Bookmark.Notes.Open!;
        Assert.Equal((3, 0, 1), (open.Misses, open.DoneByChild, open.DoneByHand));

        Carve(game, $"{other}");
        game.Show.Play(10);
        Assert.Single(gaps, gap => !gap.IsComplete);
        Assert.DoesNotContain(carving.Object.AllInChildren<PaperLine>(), line => line.Points.Count > 0);

        static bool IsGap(BlockData block) => block.IsMissing;
    }

    [Fact]
    public void Each_stone_says_its_number_when_it_is_tapped()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameEgyptianPyramids", saved: "GameSavedDataEgyptianPyramids.xml");
        WaitForStone(game);
        foreach (var block in Find.All<Block>().FindAll(block => block.IsComplete))
        {
            game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
            var told = game.Show.Heard().Count;
            new Finger(game.Show).Tap(block);
            Assert.Equal([block.Curriculum.Item.Audio!.Name], game.Show.Heard().Skip(told));
        }
    }

    [Fact]
    public void A_finger_that_slips_on_the_stone_has_carved_nothing()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameEgyptianPyramids", saved: "GameSavedDataEgyptianPyramids.xml");
        WaitForStone(game);

        Carve(game, "1", size: 0.25f);

        Assert.Equal(0, Constants.WRONG_ANSWER);
    }

    [Fact]
    public void In_every_grade_rows_count_on_and_neighbours_of_a_mixed_row_lack_different_digits()
    {
        using var game = new GameRehearsal();
        for (var grade = 1; grade <= 31; grade++)
        {
            var rows = Curriculum.GetQuestions(grade);
            Assert.Equal(3, rows.Count);
            var missing = rows.SelectMany(row => row.Blocks).Where(block => block.IsMissing).ToList();
            Assert.Equal(missing.Count, missing.DistinctBy(block => block.Item.Text).Count());
            var ranges = LevelTable.Read<Curriculum>("EgyptianPyramids", grade)[0].NumberRange.Split(';');
            foreach (var (row, range) in rows.Zip(ranges))
            {
                var numbers = row.Blocks.Select(block => int.Parse(block.Item.Text)).ToList();
                var ends = range.Split('-').Select(int.Parse).ToList();
                Assert.All(numbers, number => Assert.InRange(number, ends[0], ends[1]));
                Assert.Single(numbers.Zip(numbers.Skip(1), (one, next) => next - one).Distinct());
                Assert.All(numbers, number => Assert.InRange(number, 0, 99));
                Assert.InRange(row.Blocks.Count(block => block.IsMissing), 1, 3);
                Assert.All(row.Blocks, block => Assert.NotNull(block.Item.Audio));
            }
        }
    }

    [Theory]
    [InlineData("71", 0, "7")]
    [InlineData("71", 1, "1")]
    public void A_carved_digit_makes_the_number_that_is_said(string number, int place, string missing)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameEgyptianPyramids");
        var stone = Find.First<HangingStone>()!;

        stone.Take(new BlockData(new Item(number, null, null, null), place, missing));

        var rest = number.Remove(place, 1);
        var isLeft = stone.Carving.Object.LocalPosition.X < stone.Object.Child("Rest")!.LocalPosition.X;
        Assert.Equal(number, isLeft ? missing + rest : rest + missing);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    public void A_row_is_counted_to_its_gap_each_carved_number_is_named_and_at_last_all_are_in_their_order(int grade)
    {
        const string pyramid = "GameEgyptianPyramids";
        using var game = new GameRehearsal();
        game.OpenAgain(pyramid, saved: "GameSavedDataEgyptianPyramids.xml", grade: grade);
        var row = (NumberRow)Find.First<InGame>()!.Taught.First();
        HashSet<Playback> heard = [];
        List<string> said = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Listen);
        PretendChild.Start(Temper.Clever, Scenes.Named(pyramid)!);

        game.Show.PlayUntil(() => EPAudioDB.NextChallenge.IsPlaying(), atMost: 200);

        var numbers = row.Blocks.Select(block => block.Item.Text).ToList();
        var gaps = row.Blocks.Where(block => block.IsMissing).Select(block => block.Item.Text);
        var before = row.Blocks.SkipWhile(block => block.IsMissing).TakeWhile(block => !block.IsMissing);
        Assert.Equal([.. before.Select(block => block.Item.Text), .. gaps, .. numbers], said);

        void Listen()
        {
            foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                if (row.Parts.FirstOrDefault(item => item.Audio == playback.Clip) is { } number && heard.Add(playback))
                    said.Add(number.Text);
        }
    }

    static Carving WaitForStone(GameRehearsal game)
    {
        var carving = Find.First<HangingStone>()!.Carving;
        game.Show.PlayUntil(
            () => carving is { IsOpen: true, HasInk: false } && InputController.InputAvailable,
            atMost: 60
        );
        return carving;
    }

    static void Carve(GameRehearsal game, string number, float size = 1)
    {
        var (carving, finger) = (WaitForStone(game), new Finger(game.Show));
        foreach (var line in WritingModel.Of(number))
        {
            finger.Press(At(line[0]));
            foreach (var place in line)
                finger.MoveTo(At(place));
            finger.Release();
        }
        game.Show.PlayUntil(() => !carving.HasInk, atMost: 60);

        Aim At(Vector2 place)
        {
            var world = carving.Object.ToWorld(new Vector3(place * size, 0));
            return Aim.World(world.X, world.Y);
        }
    }
}
