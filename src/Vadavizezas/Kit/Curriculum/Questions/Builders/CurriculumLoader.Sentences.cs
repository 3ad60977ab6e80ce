namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Sentences to be put together. One that has no recordings is missing from both lists of clips.</summary>
/// <param name="acSen">For each sentence, a list with the one clip that says all of it.</param>
/// <param name="acWords">For each sentence, a clip for each word.</param>
/// <param name="listColor">One list with one colour for each word, sentence after sentence.</param>
public sealed record SentenceQuestions(
    List<string> sentences,
    List<List<SoundClip>> acSen,
    List<List<SoundClip>> acWords,
    List<List<string>> listColor,
    List<string> groups
);

public sealed partial class CurriculumLoader
{
    /// <summary>PineApple: sentences by their words.</summary>
    public SentenceQuestions GetSentencesData(GameData game)
    {
        List<string> colours = [Base(game), .. Highlights(game)];
        var questions = new SentenceQuestions([], [], [], [], []);
        foreach (var row in DataUtility.GetSentences(game))
        {
            var words = row.GetWords();
            // Selected in a copy: another worker may be reading the table's own.
            var group = row.Groups.Clone();
            group.SelectRandomOption();
            questions.sentences.Add(row.Sentence);
            questions.groups.Add(group);
            questions.listColor.AddRange(words.Select((_, place) => new List<string> { colours[place] }));
            var clips = resourceLoader.LoadFullAudioGroup(group, row.Sentence, Mappings.Audio.Sentences);
            if (clips.Count == 0)
                continue;
            questions.acSen.Add([Named(row.Sentence)]);
            questions.acWords.Add(words.ConvertAll(Named));

            SoundClip Named(string text) => clips.Find(clip => clip.Name == text)!;
        }
        return questions;
    }
}
