using System.Security.Cryptography;

namespace Corvanta.Backend.Accounts;

/// <summary>Who is logged in. Only a session's hash is stored, and it expires when it lies unused.</summary>
sealed class Sessions(Database database, ServerOptions options)
{
    // The mark lets a session be recognised in any text that is about to be stored.
    const string Mark = "cvs_";
    const int Digits = 64;
    const string Bearer = "Bearer ";

    DateTimeOffset Now => options.Time.GetUtcNow();

    string OldestLiving => (Now - options.SessionLifetime).ToStamp();

    public string Open(Parent parent)
    {
        var session = Mark + RandomNumberGenerator.GetHexString(Digits, lowercase: true);
        database.Run($"DELETE FROM sessions WHERE parent = {parent.Id} AND used_at <= {OldestLiving}");
        database.Run($"INSERT INTO sessions VALUES ({Hash(session)}, {parent.Id}, {Now.ToStamp()})");
        return session;
    }

    /// <summary>Ends the session that the call carries.</summary>
    public IResult Close(Call call, Parent parent)
    {
        database.Run($"DELETE FROM sessions WHERE hash = {Hash(In(call.Request))}");
        return Answer.Ok;
    }

    public void CloseAll(Parent parent) => database.Run($"DELETE FROM sessions WHERE parent = {parent.Id}");

    public void Admit(HttpRequest request)
    {
        // All families ask at the same address: no proxy may answer one with what it has kept of another.
        request.HttpContext.Response.Headers.CacheControl = "no-store";
        database.Transact(() => Demand(request));
    }

    /// <summary>Answers a call for the parent of its session, in one transaction.</summary>
    public IResult Serve(Call call, Func<Call, Parent, IResult> answer)
    {
        var (result, seenAt) = database.Transact(() =>
        {
            var parent = Demand(call.Request);
            return (answer(call, parent), parent.SeenAt);
        });
        Prolong(call.Request, seenAt);
        call.Afterwards?.Invoke();
        return result;
    }

    /// <summary>The parent whose session the request carries; without one the call is refused.</summary>
    public Parent Demand(HttpRequest request) =>
        new(
            database.Row(
                $"""
                SELECT parents.*, used_at FROM sessions JOIN parents ON parents.id = sessions.parent
                WHERE hash = {Hash(In(request))} AND used_at > {OldestLiving}
                """
            ) ?? throw Refusal.NoSession()
        );

    /// <summary>Older games put it into the address.</summary>
    public static string In(HttpRequest request) =>
        request.Headers.Authorization is [{ } header] && header.StartsWith(Bearer, StringComparison.Ordinal)
            ? header[Bearer.Length..]
            : request.Query["session_id"].ToString();

    /// <summary>The text with every session blanked out: reports quote addresses and stored logins.</summary>
    public static string Blank(string text) =>
        string.Concat(text.Split(Mark).Select((piece, index) => index == 0 ? piece : BlankStart(piece)));

    static string BlankStart(string piece) =>
        piece.Length >= Digits && piece.Take(Digits).All(char.IsAsciiHexDigit) ? "***" + piece[Digits..] : Mark + piece;

    void Prolong(HttpRequest request, string seenAt)
    {
        // Seldom, so that reading is not also writing.
        var due = (Now - options.SessionLifetime / 30).ToStamp();
        if (string.CompareOrdinal(seenAt, due) >= 0)
            return;
        var hash = Hash(In(request));
        try
        {
            database.Transact(() => database.Run($"UPDATE sessions SET used_at = {Now.ToStamp()} WHERE hash = {hash}"));
        }
        catch (Exception fault) when (Disk.TakesNothing(fault))
        {
            options.Log?.Invoke("The disk is full or read-only: a session was not prolonged.");
        }
    }

    static string Hash(string session) => Passwords.Digest(session);
}
