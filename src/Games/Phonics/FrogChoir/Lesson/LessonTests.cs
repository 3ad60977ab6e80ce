/*
 * Builds lessons from rows and items made by hand and checks how the row's wording sets the kind
 * of lesson, and which words are kept. Each skipped word leaves a warning in show, which the tests
 * take out to see how many were dropped.
 */
using static Corvanta.Dovodizudud.FrogChoir.FrogChoirManager;

namespace Corvanta.Dovodizudud.FrogChoir;

public sealed class LessonTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Theory]
    [InlineData("GROWING Phonemes", "", "", CurriculumType.PHONEMES, true, true)]
    [InlineData("Phoneme Blends", "", "Audio to picture", CurriculumType.PHONEMES, false, false)]
    [InlineData("Growing Syllables", "", "", CurriculumType.SYLLABLES, true, false)]
    [InlineData("Number Order 1", "", "", CurriculumType.NUMBER, false, true)]
    [InlineData("Number Order 1", "Awareness Audio Only", "", CurriculumType.SYLLABLES, false, false)]
    public void The_row_decides_what_is_sung_and_shown(
        string competency,
        string skill,
        string content,
        CurriculumType type,
        bool grows,
        bool showsText
    )
    {
        // The lists are empty because only the row matters here. "Growing Syllables" mentions both
        // kinds, and syllables win because they are looked for first.
        var lesson = new Lesson(
            new GameData
            {
                Competency = competency,
                Skill = skill,
                Content = content,
            },
            [],
            []
        );

        Assert.Equal((type, grows, showsText), (lesson.curriculumType, lesson.Grows, lesson.ShowsText));
    }

    [Fact]
    public void A_run_whose_numbers_do_not_join_is_skipped_and_spoils_no_other()
    {
        // Each run takes as many numbers as it names: 1 2, then 3 7 5, then 9 10. The second does
        // not join to 3,4,5 and is dropped, but the third still finds its own.
        var lesson = new Lesson(
            new GameData { Competency = "Number Order 1" },
            [Item("1 2"), Item("3 4 5"), Item("9 10")],
            [.. "1 2 3 7 5 9 10".Split().Select(number => Item(number))]
        );

        Assert.Equal(["1,2", "9,10"], lesson.Words.Select(run => string.Join(',', run.phonemes)));
        Assert.Contains("3,4,5", Assert.Single(show.Take(Severity.Warning)));
    }

    [Fact]
    public void A_growing_word_keeps_its_own_chunks_when_words_before_it_are_skipped()
    {
        // Skipped words use up their chunks too: "a" takes one, "stamp" five and "hen" three,
        // which leaves c, ca, cat. "a" has too few parts, "stamp" too many, and "h a n" does not
        // spell "hen".
        var lesson = new Lesson(
            new GameData { Competency = "Growing Words" },
            [Item("a", "a"), Item("stamp", "s t a m p"), Item("hen", "h a n"), Item("cat", "c a t")],
            [.. "a s st sta stam stamp h he hen c ca cat".Split().Select(chunk => Item(chunk))]
        );

        Assert.Equal(["c", "ca", "cat"], Assert.Single(lesson.Words).combineAudioLetters.Select(clip => clip!.Name));
        Assert.Equal(3, show.Take(Severity.Warning).Count);
    }

    /// <summary>
    /// The text also names the clip, so a test can tell by name which audio a word received.
    /// Without parts the item has no phonemes.
    /// </summary>
    static StandardCurriculumData Item(string text, string? parts = null) =>
        new(text, new SoundClip(text, [0], rate: 8000), null, null)
        {
            Phonemes = [.. (parts?.Split() ?? []).Select(part => new StandardPhonemeData(part, null))],
        };
}
