namespace Corvanta.Services.UserData;

/// <summary>The part of a login that lies in the protected store, with the parent to whom it belongs.</summary>
sealed record LoginSecrets(string UserId, string SessionId, string Password)
{
    const string Entry = "RememberedLogin";

    public static LoginSecrets? Read() =>
        ProtectedStore.Has(Entry) ? GeneralJson.Read<LoginSecrets>(ProtectedStore.GetText(Entry)) : null;

    /// <summary>Makes the entry follow the record, and answers whether it is on the disk.</summary>
    public static Task<bool> Save(UserData record)
    {
        if (record.IsLoggedIn)
            ProtectedStore.SetText(
                Entry,
                GeneralJson.Write(new LoginSecrets(record.UserId, record.SessionId, record.Password))
            );
        else
            ProtectedStore.Delete(Entry);
        return ProtectedStore.Save();
    }
}
