using System.Text;
using System.Text.RegularExpressions;

namespace Corvanta.Core;

/// <summary>
/// Blots out what must not be handed on in a report: the family's password and session, every e-mail address, and the
/// home folder, which may hold a name. Made on the game thread, it serves on any.
/// </summary>
public sealed partial class Blotter
{
    const string Blot = "***";

    readonly string[] secrets;

    public Blotter()
    {
        var family = ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>()?.UserData;
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string?[] known = [family?.Password, family?.SessionId, SessionWeb.Query.Split('=')[^1], home];
        secrets =
        [
            .. known
                .Where(secret => secret is { Length: > 1 })
                .SelectMany(secret =>
                    new[] { secret!, Uri.EscapeDataString(secret!), GeneralJson.Write(secret)[1..^1] }
                )
                .Distinct()
                .OrderByDescending(secret => secret.Length),
        ];
    }

    public string Clean(string text) =>
        Telling.Replace(secrets.Aggregate(text, (clean, secret) => clean.Replace(secret, Blot)), Blot);

    /// <summary>What is no text stays as it is.</summary>
    public byte[] Clean(byte[] file)
    {
        var text = Encoding.UTF8.GetString(file);
        return text.Contains('\uFFFD') ? file : Encoding.UTF8.GetBytes(Clean(text));
    }

    [GeneratedRegex(@"[\w.+-]+(@|%40)[\w-]+(\.[\w-]+)+|(?<=session_id=)[^&\s""]+")]
    static partial Regex Telling { get; }
}
