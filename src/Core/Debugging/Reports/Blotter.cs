using System.Text;
using System.Text.RegularExpressions;

namespace Corvanta.Core;

/// <summary>
/// Blots out what must not be handed on in a report: the family's names, password and session, every e-mail address, and
/// the home folder, which may hold a name. Made on the game thread, it serves on any.
/// </summary>
public sealed partial class Blotter
{
    const string Blot = "***";

    readonly string[] secrets;
    readonly Regex names;

    public Blotter()
    {
        var family = ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>()?.UserData;
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        secrets = Spellings([family?.Password, family?.SessionId, SessionWeb.Query.Split('=')[^1], home]);
        var people = family?.AllChildProfiles.Select(child => child.name).Append(family.User?.name) ?? [];
        var called = Spellings(people.SelectMany(name => name?.Split(' ') ?? [])).Select(Regex.Escape);
        // No time is a Tim, but "\nTim" is one.
        names = new Regex(
            $@"(?<!(?<!\\)\p{{L}})({string.Join('|', called.DefaultIfEmpty("(?!)"))})(?!\p{{L}})",
            RegexOptions.IgnoreCase
        );
    }

    public string Clean(string text) =>
        names.Replace(
            Telling.Replace(secrets.Aggregate(text, (clean, secret) => clean.Replace(secret, Blot)), Blot),
            Blot
        );

    /// <summary>What is no text stays as it is.</summary>
    public byte[] Clean(byte[] file)
    {
        var text = Encoding.UTF8.GetString(file);
        return text.Contains('\uFFFD') ? file : Encoding.UTF8.GetBytes(Clean(text));
    }

    // As they may stand in an address or a record, too.
    static string[] Spellings(IEnumerable<string?> words) =>
        [
            .. words
                .Where(word => word is { Length: > 1 })
                .SelectMany(word => new[] { word!, Uri.EscapeDataString(word!), GeneralJson.Write(word)[1..^1] })
                .Distinct()
                .OrderByDescending(word => word.Length),
        ];

    [GeneratedRegex(@"[\w.+-]+(@|%40)[\w-]+(\.[\w-]+)+|(?<=session_id=)[^&\s""]+")]
    static partial Regex Telling { get; }
}
