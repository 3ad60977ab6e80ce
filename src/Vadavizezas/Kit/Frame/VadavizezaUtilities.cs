using System.Globalization;

namespace Corvanta.Vadavizeza;

/// <summary>Small things that several games ask for.</summary>
public static class VadavizezaUtilities
{
    public static ref string colorVowels => ref Theatre.Keep<State>().Of("#FF0006");

    public static FUEHand CreateFueHand() => FUEHand.Create();

    public static void DestroyFueHands() =>
        Find.All<VadavizezasScaffoldingHand>().ForEach(hand => hand.Object.Destroy());

    /// <summary>Puts the pause button on stage, which brings its menu.</summary>
    public static void ShowPauseMenu() => PauseMenuSceneCaller.Template.Copy();

    public static bool IsVowel(string text) => text is [var letter] && IsVowel(letter);

    /// <summary>The text with a colour tag around each vowel.</summary>
    public static string CheckVowel(string text) =>
        string.Concat(text.Select(letter => IsVowel(letter) ? $"<color={colorVowels}>{letter}</color>" : $"{letter}"));

    public static string? GetOutlineColor(string color) => DataSystem.GetColorOutline(color);

    /// <summary>Six digits, or exactly eight with alpha; "#" and "0x" do not count.</summary>
    public static Rgba HexToColor(string hex)
    {
        var digits = hex.Replace("0x", "").Replace("#", "");
        return new Rgba(Channel(0), Channel(2), Channel(4), digits.Length == 8 ? Channel(6) : 1);

        float Channel(int at) =>
            digits.Length >= at + 2
            && byte.TryParse(digits.AsSpan(at, 2), NumberStyles.AllowHexSpecifier, null, out var value)
                ? value / 255f
                : throw new ArgumentException($"\"{hex}\" is no colour.", nameof(hex));
    }

    /// <summary>"#RRGGBB", without alpha.</summary>
    public static string ColorToHex(Rgba color)
    {
        return $"#{Byte(color.R):X2}{Byte(color.G):X2}{Byte(color.B):X2}";

        static int Byte(float channel) => (int)MathF.Round(Math.Clamp(channel, 0, 1) * 255);
    }

    static bool IsVowel(char letter) => "aeiouAEIOU".Contains(letter);

    sealed class State : Pigeonholes;
}
