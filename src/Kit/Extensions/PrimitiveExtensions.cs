using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace Corvanta.Dovodizudud;

/// <summary>Small words for numbers, texts, colours and places.</summary>
public static partial class PrimitiveExtensions
{
    /// <summary>None, or destroyed.</summary>
    public static bool IsNull([NotNullWhen(false)] this object? thing) =>
        thing is null or IMortal { IsDestroyed: true };

    public static bool NotNull([NotNullWhen(true)] this object? thing) => !thing.IsNull();

    /// <summary>If the reference is none or destroyed, puts the first one on stage in its place.</summary>
    public static bool NotNullFind<T>([NotNullWhen(true)] ref T? reference)
        where T : class => reference.NotNull() || (reference = Find.First<T>()) != null;

    /// <summary>So many seconds of game time, counted from this call.</summary>
    public static Beat AsDelay(this float seconds) => Wait.Seconds(seconds);

    /// <inheritdoc cref="AsDelay(float)"/>
    public static Beat AsDelay(this int seconds) => Wait.Seconds(seconds);

    /// <summary>Where one of a row stands if the row is centred on 0: of four, -1.5, -0.5, 0.5 and 1.5.</summary>
    public static float CenterAlign(this int index, int total) => index - (total - 1) / 2f;

    public static float Abs(this float number) => Math.Abs(number);

    public static int Abs(this int number) => Math.Abs(number);

    /// <summary>Both ends count.</summary>
    public static bool Between(this float number, float lower, float upper) => lower <= number && number <= upper;

    /// <inheritdoc cref="Between(float, float, float)"/>
    public static bool Between(this int number, int lower, int upper) => lower <= number && number <= upper;

    public static float Min(this float number, float bound) => Math.Min(number, bound);

    public static int Min(this int number, int bound) => Math.Min(number, bound);

    public static float Max(this float number, float bound) => Math.Max(number, bound);

    public static int Max(this int number, int bound) => Math.Max(number, bound);

    /// <summary>A number between the two, in whichever order they stand.</summary>
    public static float Random(this Vector2 range) => RandomGenerator.Range(range.X.Min(range.Y), range.X.Max(range.Y));

    /// <summary>A whole number from the smaller up to, but never, the larger.</summary>
    public static int Random(this (int X, int Y) range) =>
        RandomGenerator.Range(range.X.Min(range.Y), range.X.Max(range.Y));

    /// <summary>Without all from a "&lt;" to the next "&gt;", or to the end if none follows.</summary>
    public static string StripRichTags(this string text) => Tag().Replace(text, "");

    /// <summary>Answers true, so that it can stand inside a condition.</summary>
    public static bool Log(this object? message) => Write(Stage.Log.Info, message);

    /// <inheritdoc cref="Log"/>
    public static bool LogWarning(this object? message) => Write(Stage.Log.Warning, message);

    /// <inheritdoc cref="Log"/>
    public static bool LogError(this object? message) => Write(Stage.Log.Error, message);

    static bool Write(Action<string, object?> log, object? message)
    {
        log($"{message}", null);
        return true;
    }

    [GeneratedRegex("<[^>]*>?")]
    private static partial Regex Tag();
}
