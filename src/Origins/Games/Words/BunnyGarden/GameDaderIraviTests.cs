using Corvanta.Game.Tests;
using Corvanta.Look.Paper;
using Corvanta.PerfectTracingTool;
using Corvanta.Services.GameData;
using Corvanta.Zadarid;
using Corvanta.Zadarid.Platform.OX;
using Zadarid.GameData.DaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

public sealed class GameDaderIraviTests
{
    const string Scene = "GameDaderIravi";

    // The first grade has four cards. Whoever was led through them on its first day finds the story going on.
    [Theory]
    [InlineData(true, "Comic2_V1")]
    [InlineData(false, "Loading")]
    public void Only_the_first_day_has_a_story_after_it_and_the_next_one_has_hungry_bunnies_again(
        bool isFirstDay,
        string next
    )
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare(Scene));
        if (!isFirstDay)
            new OpeningExperienceServices().SetOXCompleted();
        game.OpenAgain(Scene, answered: 2);

        game.Show.LetPlay(Temper.Clever, until: () => InGame.IsWon);
        // Whoever closes the program while the bunnies dance need not feed them again.
        Assert.Equal(isFirstDay, new OpeningExperienceServices().GetCurrentSavedScene() == next);
        game.Show.LetPlay(Temper.Clever);

        Assert.Equal((true, 4), (Constants.IS_CURRENT_GAME_COMPLETED, Constants.CORRECT_ANSWER));
        Assert.Equal(
            1,
            ModuleRegistry.Instance.GetModule<IGameDataService>().GetGameData<DaderIraviData>().IsDaderIraviCompleted
        );
        game.Show.PlayUntil(() => Scenes.Active.Name == next, atMost: 5);
        game.Show.Open(Scene);
        Assert.Equal(0, Constants.CORRECT_ANSWER);
    }

    [Fact]
    public void A_word_that_is_left_half_written_has_its_letters_and_what_grows_in_them()
    {
        using var game = new GameRehearsal();
        game.Open(Scene);
        game.Show.LetPlay(Temper.Clever, until: () => Word.Written.Any());
        var (word, strokes) = (Word.Text, Word.Written.Count());

        game.Open(Scene);
        game.Show.PlayUntil(() => Word.Segment != null, atMost: 60);

        Assert.Equal((word, strokes), (Word.Text, Word.Written.Count()));
        Assert.NotNull(Word.Object.Child("Plant"));
    }

    static PerfectTracingMain Word => Find.First<PerfectTracingMain>()!;

    [Fact]
    public void No_day_is_like_the_one_before()
    {
        const int cards = 6;
        using var show = new Rehearsal();
        var days = Enumerable.Range(0, 30).Select(day => new GardenDay(new DateTime(2027, 3, 1).AddDays(day))).ToList();

        Assert.All(
            days.Zip(days.Skip(1)),
            pair =>
            {
                Assert.NotEqual(pair.First.Guest, pair.Second.Guest);
                Assert.NotEqual(pair.First.HungryFor(0), pair.Second.HungryFor(0));
                Assert.NotEqual(pair.First.LostUnder(0), pair.Second.LostUnder(0));
            }
        );
        Assert.All(
            days,
            day => Assert.Equal(cards, Enumerable.Range(0, cards).Select(day.LostUnder).Distinct().Count())
        );
    }

    [Fact]
    public void Each_month_has_the_season_that_children_see_outside()
    {
        Assert.Equal("winter winter spring spring spring summer", HalfYear(from: 1, isDownUnder: false));
        Assert.Equal("summer summer autumn autumn autumn winter", HalfYear(from: 7, isDownUnder: false));
        Assert.Equal("summer summer autumn autumn autumn winter", HalfYear(from: 1, isDownUnder: true));

        static string HalfYear(int from, bool isDownUnder) =>
            string.Join(
                ' ',
                Enumerable
                    .Range(from, 6)
                    .Select(month => Season.Of(new DateTime(2027, month, 1), isDownUnder).Sheet.Name.Split('-')[^1])
            );
    }

    [Fact]
    public void A_word_card_stays_large_in_the_hand()
    {
        using var game = new GameRehearsal();
        game.OpenAgain(Scene, answered: 3);
        var sizes = new List<float>();
        Theatre.Current.On(FrameStage.EndOfFrame, Measure);

        game.Show.LetPlay(Temper.Clever);

        Assert.NotEmpty(sizes);
        Assert.All(sizes, size => Assert.InRange(size, 0.8f, 1.2f));

        void Measure()
        {
            if (Find.First<FlashCard>() is { Dragged: true } card)
                sizes.Add(card.Object.LocalScale.X);
        }
    }

    [Fact]
    public void A_finger_that_sweeps_along_a_card_hears_its_first_piece_first()
    {
        using var game = new GameRehearsal();
        game.OpenAgain(Scene, answered: 2);
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<FlashCard>() is { Swept: not null });
        var card = Find.First<FlashCard>()!;
        var (before, middle) = (game.Show.Heard().Count, Sight.Centre(card.Object));

        new Finger(game.Show).Drag(middle - new Vector2(200, 0), middle + new Vector2(200, 0));
        game.Show.Play(1);

        Assert.Equal(card.Word.Phonemes[0].Audio!.Name, game.Show.Heard()[before]);
    }

    [Fact]
    public void A_word_is_written_and_read_sound_by_sound_and_hangs_where_it_belongs()
    {
        using var game = new GameRehearsal();
        game.OpenAgain(Scene, answered: 2);
        var played = Find.First<WordGame>()!;
        var claims = new Claims(
            game.Show,
            [
                ("One more bunny|one more tummy", () => InGame.Answered == 3),
                .. GardenScenery.Packets.Select(packet => (NameOf(packet), (Func<bool>)(() => IsUnderFinger(packet)))),
            ]
        );
        HashSet<string> read = [];
        Theatre.Current.On(FrameStage.EndOfFrame, ReadCard);

        game.Show.LetPlay(Temper.Clever, until: () => Find.Named("Shed") != null);
        while (!InGame.IsWon)
        {
            var before = game.Show.Heard().Count;
            game.Show.LetPlay(Temper.Clever, until: () => Find.First<FlashCard>() != null);
            game.Show.LetPlay(Temper.Clever, until: () => Find.First<FlashCard>() == null);
            game.Show.Play(5);

            var word = played.Done[^1].Wanted;
            var sounds = string.Join(' ', word.Phonemes.Select(piece => piece.Audio!.Name));
            // Before that, whoever is quick need not hear each letter that it writes.
            Assert.EndsWith(
                $"{word.Text} {sounds} {word.Text} {word.Text}",
                string.Join(' ', game.Show.Heard().Skip(before))
            );
            Assert.Equal(
                played.Done.Select(each => each.Wanted.Text),
                Find.First<Gallery>()!.Object.Children.Select(frame => played.Level.WordOn(frame)).OfType<string>()
            );
        }
        claims.Check();
        Assert.Empty(read);

        // From its beginning to what has been heard.
        void ReadCard()
        {
            if (Find.First<FlashCard>() is not { } card)
                return;
            var lit = card.Object.AllInChildren<TextRenderer>().FindAll(piece => piece.Colour == Colour.Coral);
            var letters = string.Concat(lit.Select(piece => piece.Plain));
            if (!card.Word.Text.StartsWith(letters))
                read.Add($"{letters} is lit in {card.Word.Text}.");
        }

        static string NameOf(Sprite packet) => packet.Name.Split(' ')[^1].TrimEnd('s') + "[a-z]*!";

        static bool IsUnderFinger(Sprite packet) =>
            Find.All<SeedPacket>()
                .MinBy(each => Vector2.Distance(each.Object.Position.AsVector2(), Input.InWorld))!
                .Object.Need<SpriteRenderer>()
                .Sprite == packet;
    }

    [Fact]
    public void What_was_lost_in_the_soil_is_called_what_it_is() =>
        Assert.All(
            LostThing.All,
            thing =>
                Assert.All(
                    SoundTable.Named(nameof(OriginAudioDataDaderIravi))[$"{thing.Name}"].Takes,
                    take => Assert.Contains(thing.Look.Name, take.Text)
                )
        );
}
