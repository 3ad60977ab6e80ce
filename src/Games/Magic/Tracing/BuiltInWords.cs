using Corvanta.PerfectTracingTool;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>What is traced if a lesson brings nothing.</summary>
static class BuiltInWords
{
    /// <summary>Each word of the table, as far as its letters have sounds there.</summary>
    public static List<TraceWord> Of(string table) => [.. Read(SoundTable.Named(table))];

    static IEnumerable<TraceWord> Read(SoundTable table)
    {
        for (var i = 0; table.Find($"curriculum {i} word") is { } entry; i++)
        {
            var sounds = table.Entries.Where(each => each.Name.StartsWith($"curriculum {i} phonemes")).ToList();
            var word = new StandardCurriculumData(entry.Text, ClipOf(entry), image: null, colors: null);
            var written = word.Text[..Math.Min(sounds.Count, word.Text.Length)];
            yield return new(new TraceCurriculum(written, sounds.ConvertAll(ClipOf), word.Audio), word);
        }
    }

    static SoundClip? ClipOf(SoundEntry entry) => entry.Takes[0].InAccent(Accents.Current).Clip;
}
