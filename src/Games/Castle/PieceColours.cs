namespace Corvanta.Games.Castle;

static class PieceColours
{
    /// <summary>
    /// Of each part of a question. The letters of a word have one each, and a sound of several letters takes that of its
    /// first. None where the lesson shows none.
    /// </summary>
    public static List<Rgba?> ColoursOfParts(this Lesson lesson, Question question)
    {
        var parts = question.Parts;
        List<string> letters =
            parts is [var first, ..] && parts.Skip(1).All(part => part.Colors is []) ? first.Colors : [];
        List<Rgba?> colours = [];
        var letter = 0;
        foreach (var part in parts)
        {
            var html = letters is [] ? part.Colors.FirstOrDefault() : letters.ElementAtOrDefault(letter);
            colours.Add(lesson.IsColourCoded && Rgba.TryParse(html, out var colour) ? colour : (Rgba?)null);
            letter += part.Text.Length;
        }
        return colours;
    }
}
