namespace Corvanta.Origin.VedudRedo;

/// <summary>Whether a child has said what it was asked. Who understands a small child badly had better be generous.</summary>
public static class Verdict
{
    static readonly string[] jumps = ["jump"];
    static readonly string[] unsure = ["i don't know", "don't know", "i dont know"];

    /// <summary>It wants to see him jump.</summary>
    public static bool IsJump(string result) => jumps.Contains(result.ToLowerInvariant());

    public static bool IsUnsure(string result) => unsure.Contains(result.ToLowerInvariant());

    /// <summary>One of the words that are joined with "+" has the same first or last letter.</summary>
    public static bool CheckFirstLastLetters(string words, string result) =>
        result != "" && words.Split('+', StringSplitOptions.RemoveEmptyEntries).Any(word => IsLike(word, result));

    static bool IsLike(string word, string result) =>
        char.ToLowerInvariant(word[0]) == char.ToLowerInvariant(result[0])
        || char.ToLowerInvariant(word[^1]) == char.ToLowerInvariant(result[^1]);
}
