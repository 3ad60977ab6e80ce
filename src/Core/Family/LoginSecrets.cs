namespace Corvanta.Services.UserData;

/// <summary>
/// The part of a login that lies in the protected store, with the parent to whom it belongs and the server that a
/// grown-up had named by then. No other server ever gets to see it.
/// </summary>
/// <param name="Username">None in the files of earlier versions.</param>
sealed record LoginSecrets(string UserId, string SessionId, string Password, string? Server, string? Username = null)
{
    const string Entry = "RememberedLogin";

    public bool IsForThisServer => (Server ?? "") == GameSettings.Current.NamedServer;

    public static LoginSecrets? Read() =>
        ProtectedStore.Has(Entry) ? GeneralJson.Read<LoginSecrets>(ProtectedStore.GetText(Entry)) : null;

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
}
