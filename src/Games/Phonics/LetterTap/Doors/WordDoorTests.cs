/*
 * Checks the marking of a sound in a word, the colouring of letters, the tap sequence of two doors
 * and the choice of scenery. The door and scenery tests each run in a rehearsal of their own,
 * disposed at the end, and the door test drives the show with PlayUntil and Step.
 */
namespace Corvanta.Dovodizudud.LetterTap;

public sealed class WordDoorTests
{
    [Theory]
    [InlineData("banana", "A", 1, 1)]
    [InlineData("fish", "sh", 2, 2)]
    [InlineData("cat", "k", 0, 0)]
    public void The_sound_is_marked_where_it_first_stands(string word, string sound, int start, int length) =>
        Assert.Equal((start, length), WordCard.SkillLetters(word, sound));

    /// <summary>
    /// Two colours for three letters: the last one, blue, also serves the t.
    /// </summary>
    [Fact]
    public void A_word_is_not_cut_to_its_colours() =>
        Assert.Equal(
            "<color=red>c</color><color=blue>a</color><color=blue>t</color>",
            new StandardCurriculumData("cat", null, null, ["red", "blue"]).ColoredText
        );

    [Fact]
    public void Two_taps_reveal_a_word_and_while_its_door_speaks_the_next_one_may_be_opened()
    {
        using var game = new GameRehearsal();
        game.Open("Letter Doors");
        var (controller, finger) = (GameController.Instance!, new Finger(game.Show));
        game.Show.PlayUntil(() => controller.IsChildsTurn);
        var (door, other) = (controller.DoorsInPlay[0], controller.DoorsInPlay[1]);

        // Round one opens both doors, round two reveals the first. Three of the six taps count,
        // two openings and a reveal, as the assertion after the loop shows.
        foreach (var expected in new[] { Door.State.Opened, Door.State.Appear })
        {
            finger.Tap(door);
            finger.Tap(other);
            finger.Tap(door);
            game.Show.PlayUntil(() => door.TakesTaps && other.TakesTaps);
            Assert.Equal((expected, Door.State.Opened), (door.ActiveState, other.ActiveState));
        }

        Assert.Equal(
            (1, 3),
            (controller.completedDoors, controller.Analytics.SessionAnalytics.QuestionInteractionCount)
        );

        game.Show.Step();
        finger.Tap(door);
        Assert.Equal((true, false), (door.IsTelling, other.IsTelling));
        // A tap on the other door breaks off the repeat.
        finger.Tap(other);
        Assert.Equal((false, true), (door.IsTelling, other.IsTelling));
        game.Show.PlayUntil(() => !other.IsTelling);
        Assert.Equal((Door.State.Appear, 2), (other.ActiveState, controller.completedDoors));
    }

    [Fact]
    public void Scenery_is_never_that_of_last_time_even_after_a_stale_choice()
    {
        using var show = new Rehearsal();
        Settings.SetInt(DoorStreet.LastBackground, 7);

        // Lazy: the six draws run inside Concat below. The stored 7 is neither 0 nor 1, so either
        // may come first, and from then on they alternate.
        var choices = Enumerable.Range(0, 6).Select(_ => DoorStreet.ChooseAnother(DoorStreet.LastBackground, 2));

        Assert.Matches("^(010101|101010)$", string.Concat(choices));
    }
}
