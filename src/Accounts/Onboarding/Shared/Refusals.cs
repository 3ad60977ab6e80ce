namespace Corvanta.Accounts;

/// <summary>Puts into plain words what can go wrong with any call to the server.</summary>
public static class Refusals
{
    public const int WrongPassword = 401;
    public const int NotKnown = 404;
    public const int Taken = 406;

    /// <param name="otherwise">For a refusal that only the caller can explain.</param>
    public static string InWords(long errorCode, string otherwise) =>
        errorCode switch
        {
            0 => Text("no answer"),
            200 => Text("no sense"),
            403 or 404 when SessionWeb.NeedsPassword => Text("login needed"),
            403 => Text("turned away"),
            429 => Text("too often"),
            507 => Text("full disk"),
            >= 500 => Text("server trouble"),
            _ => otherwise,
        };

    static string Text(string name) => SoundTable.Named(nameof(Refusals))[name].Text;
}
