using Corvanta.Game.Tests;
using Corvanta.Look;
using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;

namespace Corvanta.Games.Codes.RobotRoo;

public sealed class CodeGameTests
{
    const string Dance = "ZoraZovezOdu";
    const string Song = "ZoraZovezOdu_Tribal";
    const string Temple = "ZoraZovezOdu_Mayan";

    [Theory]
    [InlineData(Dance, 1)]
    [InlineData(Song, 24)]
    public void Whoever_has_played_before_begins_with_the_first_code(string scene, int grade)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: SavedGameOf(scene), grade: grade);

        game.Show.LetPlay(Temper.Clumsy);

        Assert.Equal((true, 3), (InGame.IsWon, InGame.Answered));
    }

    [Theory]
    [InlineData(3, 0, "0,3,6,1,4")]
    [InlineData(3, 2, "2,5,0,3,6,1,4")]
    [InlineData(11, 0, "0,2,4,1,3,5")]
    public void Notes_of_a_song_are_far_enough_apart_to_be_told(int level, int first, string chain) =>
        Assert.Equal(chain, string.Join(',', new Composer(level, 0).Chain(first, chain.Split(',').Length)));

    [Fact]
    public void Every_level_has_three_codes_that_can_be_built_of_their_blocks()
    {
        using var show = new Rehearsal();
        for (var level = 1; level <= 60; level++)
            foreach (
                var codes in new[]
                {
                    [.. CurriculumData.Of(level).Select((row, index) => row.GetQuestion(index + 1))],
                    RRSACurriculumModel.GetQuestions(level),
                    RRMexCurriculumModel.GetQuestions(level),
                }
            )
            {
                Assert.Equal([1, 2, 3], codes.Select(code => code.Number));
                Assert.All(codes, code => Assert.InRange(code.Code.Count, 2, 6));
                Assert.All(codes, code => Assert.Empty(code.Code.Except(code.Blocks)));
                Assert.All(codes, code => Assert.Equal(code.Blocks.Distinct(), code.Blocks));
            }
        Assert.Equal(0, RRSACurriculumModel.GetQuestions(7)[2].Code[^1]);
        Assert.Equal((30, 1), (CurriculumData.Of(30)[0].Level, CurriculumData.Of(31)[0].Level));
        Assert.Empty(show.Take(Severity.Warning));
    }

    [Fact]
    public void What_is_laid_wrongly_is_danced_waits_to_be_replaced_and_is_taken_back_after_the_third_time()
    {
        using var game = new GameRehearsal();
        game.OpenAgain(Dance, saved: SavedGameOf(Dance), grade: 1);
        var (show, finger) = (game.Show, new Finger(game.Show));
        show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        show.Play(1.5f);
        var (row, start) = (Find.First<CodeRow>()!, Find.First<StartButton>()!);
        var (wrong, tunes) = (row.Code[1], ListenToTunes());

        // The same block for both places: there is always another, however quick the finger.
        for (var times = 1; times <= 3; times++)
        {
            Bring(row.Places[0]);
            if (times == 1)
                Bring(row.Places[1]);
            show.Play(0.5f);
            Assert.True(start.IsAwake);
            finger.Tap(start);
            show.PlayUntil(() => !InputController.InputAvailable);
            show.PlayUntil(() => InputController.InputAvailable);
            show.Step(2);

            Assert.Equal((times, false, true), (InGameMisses(), start.IsAwake, row.Places[1].Block!.IsRight));
            Assert.Equal(wrong, NoteAt(tunes[^1], 0, "RobotRoo.Data.piecesJoey"));
            Assert.Equal(times < 3, row.Places[0].Block != null);
            if (times < 3)
                row.SendHome(row.Places[0].Block!);
            show.Play(1);
        }
        Assert.Equal(row.Code.Order(), row.Spares.Select(block => block.Number).Order());

        void Bring(Place place) => finger.Drag(row.Spares.First(block => block.Number == wrong), place);

        static int InGameMisses() => Constants.WRONG_ANSWER;
    }

    [Theory]
    [InlineData(Dance)]
    [InlineData(Song)]
    [InlineData(Temple)]
    public void Tapped_after_its_block_each_place_gets_it_in_any_order_and_in_place_of_a_wrong_one(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: SavedGameOf(scene), grade: 1);
        var (show, finger) = (game.Show, new Finger(game.Show));
        show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        show.Play(3);
        var row = Find.First<CodeRow>()!;
        var (first, last) = (row.Places[0], row.Places[^1]);
        Assert.NotEqual(row.Code[0], row.Code[^1]);

        Bring(row.Code[^1], last.Object);
        Assert.True(row.IsRight(last));

        finger.Drag(row.Spares.First(block => block.Number == row.Code[^1]), first);
        show.Play(1);
        if (Find.First<StartButton>() is { } start)
            finger.Tap(start);
        show.PlayUntil(() => !InputController.InputAvailable);
        show.PlayUntil(() => InputController.InputAvailable);
        show.Play(1);
        Bring(row.Code[0], (first.Block?.Object).OrNone() ?? first.Object);
        Assert.True(row.IsRight(first));

        void Bring(int number, StageObject to)
        {
            // Small hands slip.
            var block = Sight.Centre(row.Spares.First(block => block.Number == number).Object);
            finger.Drag(block, block + new Vector2(60, 20));
            show.Play(0.3f);
            finger.Tap(to);
            show.Play(1.5f);
        }
    }

    [Theory]
    [InlineData(Dance, "Dancer")]
    [InlineData(Dance, "Robot")]
    [InlineData(Song, "Bird")]
    [InlineData(Song, "Zizu")]
    [InlineData(Temple, "Quetzal")]
    public void Who_taps_only_its_friend_is_shown_what_the_blocks_are_for(string scene, string friend)
    {
        const int enough = 10;
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: SavedGameOf(scene), grade: 1);
        game.Show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        game.Show.Play(1);
        var hand = Find.First<FUEHand>(includeInactive: true)!;

        // Every few seconds, so that no silence ever helps.
        for (var taps = 0; taps < enough && !hand.IsShowing; taps++)
        {
            new Finger(game.Show).Tap(Find.Named(friend)!);
            for (var step = 0; step < 12 && !hand.IsShowing; step++)
                game.Show.Play(0.5f);
        }

        Assert.True(hand.IsShowing);
    }

    [Theory]
    [InlineData(Dance)]
    [InlineData(Song)]
    [InlineData(Temple)]
    public void Who_lays_the_same_wrong_code_again_and_again_is_brought_on(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: SavedGameOf(scene), grade: 3);
        var (show, finger) = (game.Show, new Finger(game.Show));
        show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        show.Play(3);
        var row = Find.First<CodeRow>()!;

        for (var tries = 0; tries < 4 * row.Code.Count && !row.IsSolved; tries++)
        {
            foreach (var place in row.Places.Where(place => place.IsOpen).ToList())
            {
                var wrong = row.Spares.First(block => block.Number != row.Code[place.Index]);
                finger.Drag(Sight.Centre(wrong.Object), Sight.Centre(place.Object));
                show.Play(1);
            }
            if (Find.First<StartButton>() is { } start)
                finger.Tap(start);
            show.PlayUntil(() => !InputController.InputAvailable);
            show.PlayUntil(() => InputController.InputAvailable);
            // It looks on while the code is shown again.
            show.Play(8);
            if (scene == Temple && !row.IsSolved)
                Assert.All(row.Places.Where(place => place.Block is { IsRight: true }), AssertFreed);
        }
        Assert.True(row.IsSolved);

        // The last block was laid for it, and is nothing to praise it for.
        if (Find.First<StartButton>() is { } last)
            finger.Tap(last);
        show.PlayUntil(() => InGame.Answered == 1, atMost: 60);
        show.Play(12);
        Assert.Empty(Credit.Faults([.. show.Lines.Select(line => line.Text)]));

        // What was in the stone hovers over it.
        static void AssertFreed(Place place) =>
            Assert.Contains(
                Find.All<SpriteRenderer>(),
                paper => Vector2.Distance(paper.Object.Position.AsVector2(), TempleRow.Over(place)) < 0.1f
            );
    }

    [Theory]
    [InlineData(Song)]
    [InlineData(Temple)]
    public void Nobody_tells_how_to_build_a_code_that_is_right(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: SavedGameOf(scene), grade: 1);
        var child = PretendChild.Start(Temper.Clever, Scenes.Named(scene)!);
        game.Show.PlayUntil(() => Find.First<CodeRow>() is { IsClosed: true }, atMost: 300);
        child.Object.DestroyNow();
        game.Show.PlayUntil(() => InputController.InputAvailable);

        new Finger(game.Show).Tap(Find.Named(scene == Song ? "Bird" : "Quetzal")!);
        game.Show.Play(0.5f);

        Assert.False(RRMayanAudioDB.RRMayan_NeedCode.IsPlaying() || RRMayanAudioDB.RRMayan_PutCode.IsPlaying());
        Assert.True(scene == Temple || Ducking.IsAnyoneHeard(), "The bird's praise has been cut off.");
    }

    [Theory]
    [InlineData(Dance, 1, "RobotRoo.Data.piecesJoey", 1, 0)]
    [InlineData(Dance, 2, "RobotRoo.Data.numbers", 1, 0)]
    [InlineData(Song, 1, "CurriculumAudioController.curriculumSoundsBird", 0.6, 1)]
    public void A_code_is_heard_as_it_is_to_be_laid(string scene, int level, string table, double beat, int tunesBefore)
    {
        using var game = new GameRehearsal();
        OpenLevel(game, scene, level);
        var tunes = ListenToTunes();
        game.Show.PlayUntil(() => Find.First<CodeRow>() != null && tunes.Count > tunesBefore, atMost: 60);

        var code = Find.First<CodeRow>()!.Code;
        Assert.Equal(code, code.Select((_, place) => NoteAt(tunes[tunesBefore], place * beat, table)));
    }

    [Fact]
    public void What_the_dancer_shows_is_what_is_to_be_laid_by_day_and_by_night()
    {
        foreach (var level in (int[])[1, 2])
        {
            using var game = new GameRehearsal();
            OpenLevel(game, Dance, level);
            List<string> shown = [];
            var dancer = Find.Named("Dancer")!.Need<Actor>();
            Theatre.Current.On(FrameStage.EndOfFrame, Look);

            game.Show.PlayUntil(() => Find.First<CodeRow>() != null, atMost: 60);

            var code = Find.First<CodeRow>()!.Code;
            Assert.Equal(code.Select(step => level == 1 ? DanceSteps.Of(step) : $"{step}"), shown);

            void Look()
            {
                var now =
                    level == 1
                        ? dancer.Doing
                        : Find.Named("Bubble")?.AllInChildren<TextRenderer>().FirstOrDefault()?.Plain ?? "";
                var isStep = level == 2 ? now != "" : Enumerable.Range(0, 8).Any(step => DanceSteps.Of(step) == now);
                if (isStep && shown.LastOrDefault() != now)
                    shown.Add(now);
            }
        }
    }

    [Theory]
    [InlineData(Song, Temper.Clever)]
    [InlineData(Song, Temper.Clumsy)]
    [InlineData(Temple, Temper.Clever)]
    [InlineData(Temple, Temper.Clumsy)]
    public void Whatever_is_shown_over_a_place_belongs_there(string scene, Temper temper)
    {
        const float near = 0.1f;
        using var game = new GameRehearsal();
        game.OpenAgain(scene, saved: SavedGameOf(scene), grade: 3);
        HashSet<string> faults = [];
        Dictionary<StageObject, Vector3> latest = [];
        var seen = 0;
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(temper);

        Assert.Empty(faults);
        Assert.True(seen > 0);

        void Look()
        {
            if (Find.First<CodeRow>() is not { IsClosed: false } row)
                return;
            foreach (var paper in Find.All<SpriteRenderer>())
            {
                var isAtRest = latest.TryGetValue(paper.Object, out var before) && before == paper.Object.Position;
                latest[paper.Object] = paper.Object.Position;
                if (
                    !isAtRest
                    || row.Places.FirstOrDefault(place => Math.Abs(place.Object.Position.X - before.X) < near)
                        is not { } place
                )
                    continue;
                var number = row.Code[place.Index];
                Sprite? right =
                    Savanna.NotesInColour.Contains(paper.Sprite) ? Savanna.NotesInColour[number]
                    : paper.Object.Parent?.Name != "Stone" ? null
                    : paper.Object.Name == "Sign" ? TempleParts.Signs[Stones.SignOf(number)]
                    : TempleParts.Blanks[Stones.ColourOf(number)];
                if (right == null)
                    continue;
                seen++;
                if (paper.Sprite != right)
                    faults.Add($"{paper.Sprite} is shown where {right} belongs.");
            }
        }
    }

    [Fact]
    public void Each_stone_is_called_by_its_sign_whenever_it_is_shown_or_tapped()
    {
        using var game = new GameRehearsal();
        game.OpenAgain(Temple, saved: SavedGameOf(Temple), grade: 3);
        game.Show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        game.Show.Play(12);
        var row = Find.First<CodeRow>()!;
        Assert.Equal(row.Code, Said());

        new Finger(game.Show).Tap(Find.Named("Quetzal")!);
        game.Show.Play(12);
        Assert.Equal(row.Code, Said());

        var stone = row.Spares.First();
        new Finger(game.Show).Tap(stone);
        game.Show.Play(3);
        Assert.Equal([stone.Number], Said());

        IEnumerable<int> Said() =>
            game
                .Show.Take(Severity.Info)
                .FindAll(line => line.Contains("Curriculum:"))
                .Select(line => row.Spares.First(spare => line.Contains(Stones.Signs[Stones.SignOf(spare.Number)])))
                .Select(spare => spare.Number);
    }

    [Fact]
    public void How_high_a_note_sounds_is_seen_only_after_a_first_mistake()
    {
        using var game = new GameRehearsal();
        game.OpenAgain(Song, saved: SavedGameOf(Song), grade: 3);
        game.Show.PlayUntil(() => Find.First<CodeRow>() != null && InputController.InputAvailable);
        var (row, finger) = (Find.First<CodeRow>()!, new Finger(game.Show));
        Assert.Single(HeightsOfSong());

        foreach (var place in row.Places)
        {
            finger.Drag(row.Spares.First(block => block.Number != row.Code[place.Index]), place);
            game.Show.Play(1);
        }
        finger.Tap(Find.First<StartButton>()!);
        game.Show.PlayUntil(() => !InputController.InputAvailable);
        game.Show.PlayUntil(() => InputController.InputAvailable);

        Assert.Equal(row.Code.Distinct().Count(), HeightsOfSong().Count());

        IEnumerable<float> HeightsOfSong()
        {
            game.Show.PlayUntil(() => Notes().Count == row.Code.Count);
            game.Show.Play(1);
            return Notes().Select(note => MathF.Round(note.Object.Position.Y, 2)).Distinct();
        }

        static List<SpriteRenderer> Notes() => Find.All<SpriteRenderer>().FindAll(note => note.Object.Name == "Note");
    }

    [Fact]
    public void Whoever_taps_the_bird_in_the_concert_hears_it_to_its_end()
    {
        using var game = new GameRehearsal();
        game.OpenAgain(Song, saved: SavedGameOf(Song));
        game.Show.LetPlay(Temper.Clever, until: () => InGame.IsWon);
        game.Show.PlayUntil(() => Find.All<CodeRow>() is [{ Code.Count: 0 }]);
        var tunes = ListenToTunes();
        game.Show.PlayUntil(() => tunes.Count > 0);

        game.Show.Play(1);
        new Finger(game.Show).Tap(Find.Named("Bird")!);
        game.Show.Play(3);

        Assert.Single(tunes);
    }

    // By day in odd levels, and mostly by night in the others.
    static void OpenLevel(GameRehearsal game, string scene, int level)
    {
        game.Show.Finish(Scenes.Prepare(scene));
        var record = DataSystemUtility.LoadGameData(scene);
        while (record.GradeList.Count < level)
            record.GradeList.Add(new());
        record.CurrentGrade = level;
        DataSystemUtility.SaveGameData(scene, record);
        new GetSavedXmlData(SavedGameOf(scene)).SetString("1", GetSavedXmlData.FUE_STATUS);
        game.Show.Open(scene);
    }

    static List<SoundClip> ListenToTunes()
    {
        List<SoundClip> tunes = [];
        Theatre.Current.On(
            FrameStage.EndOfFrame,
            () =>
            {
                foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                    if (playback.Clip is { Name: nameof(Tune) } tune && !tunes.Contains(tune))
                        tunes.Add(tune);
            }
        );
        return tunes;
    }

    // The one of a table that is most like what is heard at a moment.
    static int NoteAt(SoundClip tune, double at, string table)
    {
        const double seconds = 0.3;
        var heard = tune.OpenTape()!;
        var entries = SoundTable.Named(table).Entries;
        return Enumerable.Range(0, entries.Count).MaxBy(Likeness);

        double Likeness(int number)
        {
            var note = entries[number].Takes[0].InAccent(Accents.Current).Clip.OpenTape()!;
            var (both, first, second) = (0.0, 0.0, 0.0);
            for (var time = 0.0; time < seconds; time += 0.0002)
            {
                var (one, other) = (SampleAt(heard, at + time), SampleAt(note, time));
                (both, first, second) = (both + one * other, first + one * one, second + other * other);
            }
            return both / Math.Sqrt(first * second + 1e-12);
        }

        static double SampleAt(Tape tape, double time) =>
            (int)(time * tape.Format.Rate) is var frame && frame < tape.Format.Frames ? tape[frame].X : 0;
    }

    static string SavedGameOf(string scene) =>
        scene switch
        {
            Song => "GameSavedDataRobotRooTribal.xml",
            Temple => "GameSavedDataRobotRooMayan.xml",
            _ => "GameSavedDataRobotRoo.xml",
        };
}
