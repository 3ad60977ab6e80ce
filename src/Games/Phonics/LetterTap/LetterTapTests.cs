/*
 * Plays lessons on a GameRehearsal and checks what the child would see and hear, and what
 * analytics records. xUnit makes a new instance for each case, so each has a rehearsal of its own,
 * which Dispose closes. A test opens a scene, may swap its lesson by BareLesson, and then drives
 * time through game.Show: LetPlay plays as a child of the given temper, PlayUntil stops at a
 * condition. Controller reads the static GameController.Instance, so it is of use only once a
 * scene is open.
 */
using Corvanta.Game.Tests;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>Whole games.</summary>
public sealed class LetterTapTests : IDisposable
{
    const string Street = "Letter Doors";
    const string Space = "Letter Doors Space";
    const string Train = "Number Train";

    readonly GameRehearsal game = new();

    static GameController Controller => GameController.Instance!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(Street, "gr st bl tr")]
    [InlineData(Space, "B i g")]
    public void Behind_the_doors_may_be_blends_and_capitals_too(string scene, string letters)
    {
        // The letters are handed over in lower case, and capitals are asked for through
        // LetterCase: "B i g" becomes b, i, g with "U", as its first character is upper case.
        var set = letters.Split(' ').ToList();
        game.OpenLesson(scene, set: set.ConvertAll(letter => letter.ToLowerInvariant()), change: AskForAll);
        Assert.Equal(set.Count, Controller.Configuration.Levels.Count);

        game.Show.LetPlay(Temper.Clever);

        Assert.Equal(set.Select(_ => 1), Controller.Analytics.Questions.Select(question => question.QuestionCompleted));

        void AskForAll(GameData row)
        {
            row.NumberOfQuestions.SetCurrentData($"{set.Count}");
            row.LetterCase.SetCurrentData(char.IsUpper(letters[0]) ? "U" : "L");
            row.Competency = set[0].Length > 1 ? "Letter Blends 1" : row.Competency;
        }
    }

    [Fact]
    public void The_train_reports_the_two_numbers_that_it_plays()
    {
        game.Open(Train);

        game.Show.LetPlay(Temper.Clumsy);

        Assert.Equal([1, 1], Controller.Analytics.Questions.Select(question => question.QuestionCompleted));
    }

    [Fact]
    public void It_opens_from_the_curriculums_offer_and_leaves_to_the_mission_area()
    {
        game.Show.Finish(Scenes.Prepare(Street));
        var curriculum = new CurriculumController();
        // Up to 200 offers are drawn, lazily, until one belongs to this group; if none does, First
        // throws and the test fails.
        var offer = Enumerable
            .Range(0, 200)
            .SelectMany(_ => curriculum.GetGamesToPlayNext().games)
            .First(row => row.GroupName == "LetterTap");
        game.Show.Finish(TrialLesson.HandOver(offer, offer.Game));
        game.Show.Open(offer.Game);

        // Collects every report of completion, so the comparison below also fails if the game
        // reports twice.
        var ends = new List<(string, bool)>();
        AnalyticsSystem.AnalyticsData.OnGameCompletion += (name, isComplete) => ends.Add((name, isComplete));

        game.Show.LetPlay(Temper.Clever);

        game.Show.PlayUntil(() => Scenes.IsLoaded("MissionArea") && !Scenes.IsLoaded(offer.Game));
        Assert.Equal([(offer.Game, true)], ends);
    }

    [Theory]
    [InlineData(Street)]
    [InlineData(Space)]
    [InlineData(Train)]
    public void A_child_that_waits_is_reminded_then_called_by_the_doors_and_then_shown_by_the_hand(string scene)
    {
        game.Open(scene);
        game.Show.PlayUntil(() => Controller.IsChildsTurn && !Controller.Guide.IsSpeaking);

        // The first hint has to come with the spoken reminder and without the hand; the hand may
        // show only as a later step.
        game.Show.PlayUntil(() => Controller.Guide.IsHinting, atMost: 60);
        Assert.Equal((true, false), (Controller.Guide.HasSaid(Moment.Again), Controller.Hand.IsShowing));
        game.Show.PlayUntil(() => Controller.Hand.IsShowing, atMost: 60);
    }

    [Fact]
    public void Who_goes_on_tapping_an_open_door_is_shown_the_next_one()
    {
        game.Open(Street);
        game.Show.PlayUntil(() => Controller.IsChildsTurn);
        var (door, finger) = (Controller.DoorsInPlay[0], new Finger(game.Show));

        // One tap a second on the same door, until the hand shows or 60 taps are over. The check
        // afterwards tells the two endings apart.
        for (var second = 0; second < 60 && !Controller.Hand.IsShowing; second++)
        {
            finger.Tap(door);
            game.Show.Play(1);
        }

        Assert.Equal((Door.State.Appear, true), (door.ActiveState, Controller.Hand.IsShowing));
    }

    [Theory]
    [InlineData(Street)]
    [InlineData(Space)]
    public void Missing_pictures_clips_words_and_strokes_never_stop_it(string scene)
    {
        game.Open(scene);
        BareLesson.Give(
            "Literacy",
            ["a", "b", "?"],
            BareLesson.Words("ant", "", "one two three four five six seven eight nine")
        );

        game.Show.LetPlay(Temper.Clever);

        // Two of the three letters are left as levels. The loop of PlayLevels counts on after the
        // last one, so activeLevel ends at 2, one past the last index.
        Assert.Equal(["a", "?"], Controller.Configuration.Levels.Select(level => level.Wanted.Text));
        Assert.Equal(2, Controller.activeLevel);
    }

    [Theory]
    [InlineData(Street, "Literacy")]
    [InlineData(Street, "Maths")]
    [InlineData(Train, "Music")]
    public void A_lesson_with_nothing_to_play_is_left_at_once(string scene, string pillar)
    {
        game.Open(scene);
        // With null for the words there is nothing to play in any of the three cases: leaving must
        // begin within the limit, and no question may count as completed.
        BareLesson.Give(pillar, ["1"], words: null);

        game.Show.PlayUntil(() => Controller.Back.IsLeaving, atMost: 3);

        Assert.DoesNotContain(Controller.Analytics.Questions, question => question.QuestionCompleted == 1);
    }

    [Fact]
    public void A_wagon_gets_the_colour_that_the_child_has_chosen_and_so_do_the_next_ones()
    {
        game.Open(Train);
        game.Show.PlayUntil(() => Controller.IsChildsTurn);
        new Finger(game.Show).Tap(Controller.DoorsInPlay[0].Handle);
        game.Show.PlayUntil(() => Controller.tracing);

        // Last picks the final pot among the doorway's children, which the check below expects to
        // be the blue one. Choosing a colour must not be answered as a mistake.
        new Finger(game.Show).Tap(Controller.traceDoor.Doorway.Object.Children.Last(child => child.Name == "Pot"));
        Assert.False(Controller.Guide.HasSaid(Moment.Miss));
        game.Show.LetPlay(Temper.Clever);

        Assert.All(Controller.DoorsInPlay, wagon => Assert.Equal(CommonPaper.Blue.Colour, ColourOf(wagon)));

        static Rgba ColourOf(Door wagon) => wagon.Root.Child("Roof")!.Need<SpriteRenderer>().Colour;
    }

    [Fact]
    public void Who_has_painted_a_number_hears_at_the_next_wagon_only_which_one_it_is()
    {
        game.Open(Train);
        game.Show.LetPlay(Temper.Clever, until: () => Controller.completedDoors == 1);
        game.Show.PlayUntil(() => Controller.IsChildsTurn && !Controller.Guide.IsSpeaking);
        // Empties the log, so that what is taken later holds only what was logged from the next
        // wagon on.
        game.Show.Take(Severity.Info);

        new Finger(game.Show).Tap(Controller.DoorsInPlay.Find(door => door.ActiveState == Door.State.Closed)!.Handle);
        game.Show.PlayUntil(() => Controller.tracing);
        game.Show.Play(3);

        var said = game.Show.Take(Severity.Info).Where(line => line.Contains(" s "));
        // Assert.Single demands exactly one such line, and hands it on to be compared with the
        // number's own clip.
        Assert.EndsWith($" s Curriculum: {Controller.Level.Wanted.Audio!.Name}", Assert.Single(said));
    }

    [Fact]
    public void Three_wagons_carry_one_number_as_a_numeral_as_so_many_ducks_and_by_its_name()
    {
        game.Open(Train);
        game.Show.PlayUntil(() => Controller.IsChildsTurn);
        var number = Controller.Level.Wanted;
        var wagons = Controller.DoorsInPlay.Cast<Wagon>().ToList();

        // For the number 3 this is "3", "3 ducks" and its name. Both sides are sorted, as the
        // order of the wagons does not matter.
        string[] expected = [number.Text, $"{number.Text} ducks", GameController.numberTextConversions[number.Text]];
        Assert.Equal(expected.Order(), wagons.Select(LoadOf).Order());
        Assert.All(wagons, wagon => Assert.Equal(number.Audio, wagon.Curriculum.Audio));

        static string LoadOf(Wagon wagon) =>
            wagon.Pile is []
                ? wagon.Object.AllInChildren<TextRenderer>().Select(text => text.Plain).First(text => text != "")
                : $"{wagon.Pile.Count} ducks";
    }

    [Fact]
    public void A_single_number_is_played_with_its_pile_in_the_middle_of_the_window()
    {
        game.Open(Train);
        BareLesson.Give("Maths", ["9"], new List<string> { "nine" });
        game.Show.PlayUntil(() => Controller.DoorsInPlay.Count > 0);

        var wagon = Controller.DoorsInPlay.Cast<Wagon>().Single(each => each.Pile is not []);
        Assert.Equal(9, wagon.Pile.Count);
        // Joins the bounds of all nine ducks into one box, whose centre has to agree with the
        // wagon's middle to two decimals.
        var pile = wagon.Pile.Select(duck => duck.Bounds).Aggregate((all, box) => all.Including(box));
        Assert.Equal(0, Vector2.Distance(wagon.Middle, pile.Centre), 2);
        Assert.InRange(pile.Width, 2, 3);
        game.Show.LetPlay(Temper.Clever);
        Assert.Equal(1, Controller.activeLevel);
    }
}

/// <summary>Replaces the lesson of a game that has just opened by one without pictures and clips.</summary>
static class BareLesson
{
    /// <summary>
    /// Takes one string for each letter, in the order of the letters, with its words parted by
    /// spaces. Empty entries are removed, so extra spaces add no empty words.
    /// </summary>
    public static List<List<string>> Words(params string[] ofEachLetter) =>
        [.. ofEachLetter.Select(words => words.Split(' ', StringSplitOptions.RemoveEmptyEntries).ToList())];

    /// <summary>
    /// The words are an object because their shape varies: a list of lists, a flat list, or null.
    /// The lesson reaches the game as an event, so its scene has to be open before this is called.
    /// </summary>
    public static void Give(string pillar, List<string> letters, object? words)
    {
        DataEvents.OnDataEvent.Invoke(
            new GameData
            {
                Pillar = pillar,
                Template = pillar == "Maths" ? "Peach" : "Plum",
                Competency = pillar == "Maths" ? "Number Writing" : "Letter Sounds",
            },
            ["letters", "sounds", "pictures", "words"],
            new() { ["letters"] = new(letters, "letters"), ["words"] = new(words, "words") }
        );
        DataEvents.OnColorEvent.Invoke(null);
    }
}
