using System.Globalization;
using System.Text;

namespace Corvanta.Stage;

/// <summary>
/// Hebrew and Arabic run from right to left, and Arabic letters hold hands. Fonts keep the shapes that a letter has then as
/// characters of their own, side by side: alone, at the end, at the beginning, between two.
/// </summary>
static class Leftward
{
    const char FirstArabic = '\u0621';
    const int FirstShape = 0xFE80;

    // How many shapes each letter has. Who has only two never holds on to the next one.
    const string ShapesOfArabic = "122224242444442222444444440000004444444224";

    const char Lam = '\u0644';
    const int FirstLamWithAlef = 0xFEF5;

    // The two are always one shape.
    const string Alefs = "\u0622\u0623\u0625\u0627";

    // Of Persian and Urdu.
    static readonly Dictionary<char, (int First, int Count)> others = new()
    {
        ['\u0679'] = (0xFB66, 4),
        ['\u067E'] = (0xFB56, 4),
        ['\u0686'] = (0xFB7A, 4),
        ['\u0688'] = (0xFB88, 2),
        ['\u0691'] = (0xFB8C, 2),
        ['\u0698'] = (0xFB8A, 2),
        ['\u06A9'] = (0xFB8E, 4),
        ['\u06AF'] = (0xFB92, 4),
        ['\u06BA'] = (0xFB9E, 2),
        ['\u06BE'] = (0xFBAA, 4),
        ['\u06C1'] = (0xFBA6, 4),
        ['\u06CC'] = (0xFBFC, 4),
        ['\u06D2'] = (0xFBAE, 2),
    };

    /// <summary>Whether it stands to the left of what comes before it, as a blank between two such letters does.</summary>
    /// <param name="end">Of its line, where a blank is left out.</param>
    public static bool IsAt(string text, int i, int end) =>
        IsLetter(text[i])
        || text[i] is ' ' or '-' && i > 0 && i + 1 < end && IsLetter(text[i - 1]) && IsLetter(text[i + 1]);

    /// <summary>The character to draw in its place; none for an alef that the lam before it has taken in.</summary>
    public static int? ShapeAt(string text, int i)
    {
        var (first, count) = ShapesOf(text[i]);
        if (count == 0)
            return Rune.GetRuneAt(text, i).Value;
        var (before, after) = (Neighbour(text, i, -1), Neighbour(text, i, 1));
        if (before == Lam && Alefs.Contains(text[i]))
            return null;
        var isHeld = count > 1 && ShapesOf(before).Count == 4;
        if (text[i] == Lam && Alefs.IndexOf(after) is >= 0 and var alef)
            return FirstLamWithAlef + 2 * alef + (isHeld ? 1 : 0);
        var holds = count == 4 && ShapesOf(after).Count > 1;
        return first + (isHeld ? 1 : 0) + (holds ? 2 : 0);
    }

    static bool IsLetter(char letter) => letter is (>= '\u0590' and < '\u0700') or (>= '\uFB1D' and < '\uFE00');

    static (int First, int Count) ShapesOf(char letter) =>
        letter - FirstArabic is >= 0 and var place && place < ShapesOfArabic.Length
            ? (FirstShape + ShapesOfArabic.Take(place).Sum(CountOf), CountOf(ShapesOfArabic[place]))
            : others.GetValueOrDefault(letter);

    static int CountOf(char digit) => digit - '0';

    // Marks above and below stand between nobody.
    static char Neighbour(string text, int i, int step)
    {
        do i += step;
        while (i >= 0 && i < text.Length && char.GetUnicodeCategory(text[i]) == UnicodeCategory.NonSpacingMark);
        return i >= 0 && i < text.Length ? text[i] : ' ';
    }
}
