namespace Corvanta.Services.UserData;

/// <summary>
/// The part of a login that lies in the protected store, with the parent to whom it belongs and the server that a
/// grown-up had named by then. No other server ever gets to see it.
/// </summary>
/// <param name="Username">None in the files of earlier versions.</param>
sealed record LoginSecrets(string UserId, string SessionId, string Password, string? Server, string? Username = null)
{
    const string Entry = "RememberedLogin";

    static string PutAwayEntry => $"{Entry} at {Plain(GameSettings.Current.NamedServer)}";

    public bool IsForThisServer => Plain(Server) == Plain(GameSettings.Current.NamedServer);

    public static LoginSecrets? Read() =>
        ProtectedStore.Has(Entry) ? GeneralJson.Read<LoginSecrets>(ProtectedStore.GetText(Entry)) : null;

    /// <summary>The login that was <see cref="PutAway"/> when this server's address was changed to another's.</summary>
    public static LoginSecrets? TakeBack()
    {
        var kept = ProtectedStore.GetText(PutAwayEntry);
        ProtectedStore.Delete(PutAwayEntry);
        return kept == "" ? null : GeneralJson.Read<LoginSecrets>(kept);
    }

    /// <summary>Whoever has left is not logged in again at the server where the family was before.</summary>
    public static void Forget(string[] ids)
    {
        foreach (var key in ProtectedStore.Keys.Where(key => key.StartsWith($"{Entry} at ")))
            if (
                GeneralJson.Read<LoginSecrets>(ProtectedStore.GetText(key)) is not { } kept
                || ids.Contains(kept.UserId)
            )
                ProtectedStore.Delete(key);
    }

    public void PutAway() => ProtectedStore.SetText($"{Entry} at {Plain(Server)}", GeneralJson.Write(this));

    /// <summary>Makes the entry follow the record, and answers whether it is on the disk.</summary>
    public static Task<bool> Save(UserData record)
    {
        if (record.IsLoggedIn)
            ProtectedStore.SetText(
                Entry,
                GeneralJson.Write(
                    new LoginSecrets(
                        record.UserId,
                        record.SessionId,
                        record.Password,
                        GameSettings.Current.NamedServer,
                        record.Username
                    )
                )
            );
        else
            ProtectedStore.Delete(Entry);
        return ProtectedStore.Save();
    }

    // However this machine is called, it is the same.
    static string Plain(string? server) =>
        Uri.TryCreate(server, UriKind.Absolute, out var address)
            ? new UriBuilder(address) { Host = address.IsLoopback ? "localhost" : address.Host }.ToString()
            : "";
}
