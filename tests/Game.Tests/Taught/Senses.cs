using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>What a child that knows all words of a classic game reads and hears.</summary>
static class Senses
{
    const string Voice = " s Curriculum: ";

    /// <summary>All that is taught and was said, by the names of the recordings.</summary>
    public static List<string> Heard(this Rehearsal show) =>
        [.. show.Lines.Select(line => line.Text.Split(Voice)).Where(line => line.Length > 1).Select(line => line[1])];

    /// <summary>The word that is written or pictured on a thing; none where there is no such, or more than one.</summary>
    public static string? WordOn(this WordLevel level, StageObject thing)
    {
        var texts = thing.AllInChildren<TextRenderer>().ConvertAll(text => text.Plain);
        var pictures = thing.AllInChildren<SpriteRenderer>().ConvertAll(picture => picture.Sprite);
        var words = level
            .Questions.SelectMany(question => question.Others.Prepend(question.Wanted))
            .Where(word => texts.Contains(word.Text) || (word.Image != null && pictures.Contains(word.Image)))
            .Select(word => word.Text)
            .Distinct()
            .ToList();
        return words is [var only] ? only : null;
    }
}
