namespace Corvanta.Vadavizeza.Curriculum;

// Colouring. Unless it says otherwise, an answer has one colour for each character; pieces are laid end to end.
public sealed partial class CurriculumLoader
{
    public static List<string> GetLetterColors(string text, string skillColor) => [.. text.Select(_ => skillColor)];

    /// <summary>In turn, beginning with the second colour.</summary>
    public static List<string> GetLetterColors(string text, string skillColor1, string skillColor2) =>
        [.. text.Select((_, place) => place % 2 == 0 ? skillColor2 : skillColor1)];

    /// <summary>Marks where the letter first stands, in any case; a blend only as it is written.</summary>
    public static List<string> GetLetterColors(string letter, string text, string skillColor, string baseColor)
    {
        var at = text.IndexOf(
            letter,
            letter.Length == 1 ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal
        );
        return
        [
            .. text.Select((_, place) => at >= 0 && place >= at && place < at + letter.Length ? skillColor : baseColor),
        ];
    }

    /// <summary>Marks small vowels.</summary>
    public static List<string> GetVowelColors(string text, string skillColor1, string baseColor) =>
        [.. text.Select(letter => "aeiou".Contains(letter) ? skillColor1 : baseColor)];

    /// <summary>Marks in each piece the letters of the entry of <paramref name="vowel"/> at the same place.</summary>
    public static List<string> GetVowelColorsByText(
        List<string> text,
        List<string>? vowel,
        string skillColor1,
        string baseColor
    ) =>
        [
            .. text.SelectMany(
                (piece, place) =>
                    piece.Select(letter =>
                        (vowel?.ElementAtOrDefault(place) ?? "").Contains(letter, StringComparison.OrdinalIgnoreCase)
                            ? skillColor1
                            : baseColor
                    )
            ),
        ];

    /// <summary>Marks each digraph wherever it stands, in a colour of its own. When colours run out, they begin again.</summary>
    public static List<string> GetConsonantDigraphsColors(
        string word,
        List<string> graphemes,
        List<string> skillColors,
        string baseColor
    )
    {
        var colours = GetLetterColors(word, baseColor).ToArray();
        foreach (var (index, digraph) in graphemes.Index())
            for (var place = 0; place < word.Length; place++)
                if (word.AsSpan(place).StartsWith(digraph))
                    Array.Fill(colours, skillColors[index % skillColors.Count], place, digraph.Length);
        return [.. colours];
    }

    /// <summary>A colour for each sound. When colours run out, they begin again.</summary>
    public static List<string> GetSplittingPhonemesColors(List<string> phonemes, List<string> colors) =>
        ByPiece(phonemes, place => colors[place % colors.Count]);

    public static List<string> GetIsolationColors(
        List<string> phonemes,
        int index,
        string skillColor1,
        string baseColor
    ) => ByPiece(phonemes, place => place == index ? skillColor1 : baseColor);

    public static List<string> GetCommonPhonemeColors(
        List<string> phonemes,
        string common,
        string skillColor1,
        string baseColor
    ) => ByPiece(phonemes, place => phonemes[place] == common ? skillColor1 : baseColor);

    /// <summary>The first sound of the first word that all words have; empty if they share none.</summary>
    public static string FindCommonPhoneme(List<Data.WordData> data) =>
        Pieces(data[0].PhonemeBreakdown)
            .Find(sound => data.TrueForAll(word => Pieces(word.PhonemeBreakdown).Contains(sound)))
        ?? "";

    /// <summary>The one colour that the word names, or none.</summary>
    public static List<string> GetWordColor(string word) =>
        DataSystem.GetColorData(word) is { } row ? [row.Hexcode] : [];

    /// <summary>The game's base colour and its three highlights.</summary>
    public static List<string> GetAllColors(string game)
    {
        if (DataSystem.GetColorCode(game) is { } row)
            return [row.BaseColor, row.SkillHighlightColor1, row.SkillHighlightColor2, row.SkillHighlightColor3];
        Log.Warning($"[Curriculum Loader] Color codes for {game} not available.");
        return ["", "", "", ""];
    }

    /// <summary>One colour: the first that is not in use, where each use is overlooked with that chance.</summary>
    public static List<string> GetUniqueColors(List<string> allColors, List<List<string>> colors, float skipChance) =>
        [
            allColors.Find(colour =>
                !colors.Exists(used => used.Contains(colour) && RandomGenerator.value >= skipChance)
            ) ?? allColors.Random(),
        ];

    public static bool CheckCount(int count1, int count2) => count1 == count2;

    /// <summary>The colour of ordinary letters.</summary>
    internal static string Base(GameData game) => RowOf(game).BaseColor;

    /// <summary>The colour of the letters that are being taught.</summary>
    static string Skill(GameData game) => RowOf(game).SkillHighlightColor1;

    static List<string> Highlights(GameData game) =>
        [Skill(game), RowOf(game).SkillHighlightColor2, RowOf(game).SkillHighlightColor3];

    static ColorCode RowOf(GameData game) =>
        DataSystem.GetColorCode(game.Game)
        ?? throw new InvalidOperationException($"The table of colours has no row for \"{game.Game}\".");

    static List<string> ByPiece(List<string> pieces, Func<int, string> colourAt) =>
        [.. pieces.SelectMany((piece, place) => GetLetterColors(piece, colourAt(place)))];
}
