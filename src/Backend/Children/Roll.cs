using System.Security.Cryptography;
using System.Text;

namespace Corvanta.Backend.Children;

/// <summary>
/// Who belongs to a family, as a device or a server knows it. That somebody is missing says nothing: it may be new, or have been
/// forgotten with a disk. Only a farewell removes a child, and whoever has heard one keeps it and passes it on. So all who meet,
/// in any order, come to the same.
/// </summary>
sealed record Roll(HashSet<string> Children, HashSet<string> Farewells)
{
    /// <summary>It tells nobody whom it means, and so may stay where nothing else of a child does.</summary>
    public static string FarewellTo(string id) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(id)));

    public static bool IsFarewell(string text) =>
        text.Length == 2 * SHA256.HashSizeInBytes && text.All(char.IsAsciiHexDigitLower);

    /// <summary>What both know together.</summary>
    public Roll With(Roll other)
    {
        HashSet<string> farewells = [.. Farewells, .. other.Farewells];
        return new([.. Children.Union(other.Children).Where(id => !farewells.Contains(FarewellTo(id)))], farewells);
    }

    /// <summary>What the other one has to hear, the farewells first: whoever has left makes room.</summary>
    public (List<string> Farewells, List<string> Children) NewsFor(Roll other) =>
        ([.. Farewells.Except(other.Farewells)], [.. Children.Except(other.Children)]);
}
