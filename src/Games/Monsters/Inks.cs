namespace Corvanta.Games.Monsters;

static class Inks
{
    /// <summary>A part that is written with several letters takes the colour of the first.</summary>
    public static Rgba InkOf(this Question question, int part, LetterColours colours)
    {
        var letter = question.Parts.Take(part).Sum(each => each.Text.Length);
        return Rgba.TryParse(question.Wanted.Colors.ElementAtOrDefault(letter), out var colour)
            ? colour
            : colours.TextNormalColor;
    }
}
