namespace Corvanta.Zadarid;

/// <summary>Screens are written in American spelling. For a family with another accent a few words are spelt anew.</summary>
public static class UpdateTextForAccent
{
    static readonly Dictionary<string, string> spellings = new(StringComparer.OrdinalIgnoreCase)
    {
        ["mom"] = "mum",
        ["color"] = "colour",
        ["colorful"] = "colourful",
        ["colored"] = "coloured",
        ["colors"] = "colours",
        ["coloring"] = "colouring",
        ["favorite"] = "favourite",
        ["gray"] = "grey",
        ["math"] = "maths",
    };

    /// <summary>Every text that can be seen now.</summary>
    public static void ConvertTextToAccent() => Find.All<TextRenderer>().ForEach(ConvertTextToAccent);

    public static void ConvertTextToAccent(TextRenderer text) => text.Text = UpdateTextIfNeeded(text.Text);

    public static string UpdateTextIfNeeded(string text) =>
        Accents.Current == Accent.American ? text : string.Join(' ', text.Split(' ').Select(ChangeWord));

    /// <summary>A whole word, with whatever ending and mark. Its capitals stay.</summary>
    public static string ChangeWord(string word)
    {
        var end = word.TrimEnd('!', ',', '.').Length;
        var stem = word.IndexOf('\'') is > 0 and var apostrophe && apostrophe >= end - 2 ? apostrophe : end;
        if (!spellings.TryGetValue(word[..stem], out var other))
            return word;
        var changed =
            stem > 1 && char.IsUpper(word[1]) ? other.ToUpperInvariant()
            : char.IsUpper(word[0]) ? char.ToUpperInvariant(other[0]) + other[1..]
            : other;
        return changed + word[stem..];
    }
}
