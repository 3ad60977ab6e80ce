using static Corvanta.Dovodizudud.FrogChoir.FrogChoirManager;

namespace Corvanta.Dovodizudud.FrogChoir;

public sealed class SongbookTests : IDisposable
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
        var row = new GameData
        {
            Competency = competency,
            Skill = skill,
            Content = content,
        };

        var songbook = new Songbook(new Lesson(row, []));

        Assert.Equal((type, grows, showsText), (songbook.curriculumType, songbook.Grows, songbook.ShowsText));
    }

    [Theory]
    [InlineData("Number Order 1", "1 2=1 2|3 4 5=3 7 5|9 10=9 10", "1,2|9,10", 1)]
    [InlineData("Growing Words", "a=a|stamp=s t a m p|hen=h a n|cat=c a t", "cat", 3)]
    public void A_word_that_its_parts_do_not_spell_is_skipped_and_spoils_no_other(
        string competency,
        string words,
        string kept,
        int skipped
    )
    {
        var questions = words.Split('|').Select(word => Ask(word.Split('=')[0], word.Split('=')[1]));

        var songbook = new Songbook(new Lesson(new GameData { Competency = competency }, [.. questions]));

        Assert.Equal(kept, string.Join('|', songbook.Words.Select(word => word.word)));
        Assert.Equal(skipped, show.Take(Severity.Warning).Count);
    }

    [Theory]
    [InlineData("duck=d u ck|milk=m i l k|pen=p e n", "l i m n e p k")]
    [InlineData("cat=c a t|hat=h a t", "h")]
    public void Beside_the_last_sound_of_a_word_stand_others_that_the_ear_can_tell_from_it(string words, string others)
    {
        var questions = words.Split('|').Select(word => Ask(word.Split('=')[0], word.Split('=')[1]));

        var songbook = new Songbook(new Lesson(new GameData { Competency = "Phoneme Blends" }, [.. questions]));

        var word = songbook.Words[0];
        Assert.Equal(others, string.Join(' ', songbook.OthersFor(word, word.Parts[^1]).Select(part => part.Text)));
    }

    static Question Ask(string text, string parts) =>
        new(
            new(text, null, null, null)
            {
                Phonemes = [.. parts.Split().Select(part => new StandardPhonemeData(part, null))],
            },
            [],
            []
        );
}
