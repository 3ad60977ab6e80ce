using Corvanta.Backend.Analytics;
using Corvanta.Backend.Outbox;

namespace Corvanta.Backend.Accounts;

/// <summary>The ways into an account. Hashing is slow on purpose, so it is done between transactions.</summary>
sealed class LoginCalls(Database database, Sessions sessions, Postbox postbox, Reports reports, ServerOptions options)
{
    const int WrongGuesses = 20;
    const int ShortestPassword = 8;

    static readonly TimeSpan OfferLifetime = TimeSpan.FromDays(1);
    static readonly TimeSpan TimeBetweenOffers = TimeSpan.FromMinutes(15);
    static readonly string[] DeviceFields = ["signup_device", "signup_os", "signup_os_version", "signup_game_version"];

    readonly Allowance signUps = new(options.Time, options.SignUpsInAnHour, TimeSpan.FromHours(1));

    // By account and caller: nobody can keep a parent out by guessing from elsewhere. Addresses are guessed by caller alone.
    readonly Allowance wrongGuesses = new(options.Time, WrongGuesses, TimeSpan.FromMinutes(10));

    public IResult SignUp(Call call)
    {
        var fields = call.Fields;
        var (name, email, password) = (fields.RequiredLine("name"), fields.RequiredEmail("email"), PasswordIn(fields));
        if (password.Length < ShortestPassword)
            throw Refusal.Malformed($"A password has at least {ShortestPassword} letters.");
        var caller = Call.CallerOf(call.Request);
        signUps.Demand(caller);
        var device = new Fields(DeviceFields.Select(field => (field, fields.Line(field) ?? "")));
        var hash = Passwords.Hash(password, options.PasswordIterations);
        return database.Transact(() =>
        {
            if (Find(email) is not null)
                throw Taken();
            if (fields.Line("userId") is { } known && reports.HasLeft(known, parent: null))
                throw Unknown();
            signUps.Spend(caller);
            database.OnFailure(() => signUps.GiveBack(caller));
            var id = database.IdFor("parents", fields.Line("userId"));
            database.Run(
                $"""
                INSERT INTO parents (id, email, name, password_hash, accent, created_at)
                VALUES ({id}, {email}, {name}, {hash}, {Parent.AccentIn(fields)}, {options.Time.Stamp()})
                """
            );
            Parent.SaveTracking(database, id, fields);
            reports.Keep("sign-up", device, id);
            postbox.Post(Letters.Welcome(email, name), id);
            return Answer.Ok;
        });
    }

    public IResult LogIn(Call call)
    {
        var (who, password) = (call.Fields.RequiredLine("userID").ToLowerInvariant(), PasswordIn(call.Fields));
        // Or a list of addresses would soon tell which of them have an account. Nobody has a list of ids.
        var seen = database.Transact(() => Find(who)) ?? throw (who.Contains('@') ? WrongLogin() : Unknown());
        var matched = MatchOf(seen, password, call);
        return database.Transact(() =>
        {
            if (Find(who) is not { } parent || !HashesOf(parent).Contains(matched))
                throw WrongLogin();
            if (matched == parent.OfferedHash)
                TakeUpOffer(parent);
            return Answer.Json(
                new JsonObject
                {
                    ["session_id"] = sessions.Open(parent),
                    ["uid"] = parent.Id,
                    ["user"] = parent.Describe(options.ChildrenAllowed),
                }
            );
        });
    }

    /// <summary>Anybody may ask, so a new password is only offered: the old one holds until the new one is used.</summary>
    public IResult ResetPassword(Call call)
    {
        var (who, caller) = (call.Fields.RequiredLine("email").ToLowerInvariant(), Call.CallerOf(call.Request));
        // Or a list of addresses would soon tell which of them have an account.
        wrongGuesses.Demand(caller);
        if (database.Transact(() => Find(who)) is not { } known)
        {
            wrongGuesses.Spend(caller, who);
            throw Unknown();
        }
        if (IsAwaitingLetter(known))
            return Answer.Ok;
        var password = Passwords.Invent();
        var hash = Passwords.Hash(password, options.PasswordIterations);
        return database.Transact(() =>
        {
            var parent = Find(who) ?? throw Unknown();
            if (IsAwaitingLetter(parent))
                return Answer.Ok;
            database.Run(
                $"UPDATE parents SET offered_hash = {hash}, offered_at = {options.Time.Stamp()} WHERE id = {parent.Id}"
            );
            postbox.Post(Letters.NewPassword(parent, password), parent.Id);
            return Answer.Ok;
        });
    }

    /// <summary>A session alone must not hand the account to another address, to which a new password could then go.</summary>
    public IResult ChangeNameAndEmail(Call call)
    {
        var (name, email) = (call.Fields.Line("name"), call.Fields.RequiredEmail("email"));
        var before = database.Transact(() => sessions.Demand(call.Request));
        if (email != before.Email)
        {
            if (database.Transact(() => Find(email)) is not null)
                throw Taken();
            MatchOf(before, PasswordIn(call.Fields), call);
        }
        return database.Transact(() =>
        {
            var parent = sessions.Demand(call.Request);
            if (Find(email) is { } holder && holder.Id != parent.Id)
                throw Taken();
            if (email != parent.Email)
            {
                // A password offered to the old address must not open the account any longer.
                database.Run(
                    $"UPDATE parents SET email = {email}, offered_hash = NULL, offered_at = NULL WHERE id = {parent.Id}"
                );
                postbox.Burn("password", parent.Email);
                postbox.Post(Letters.NewAddress(parent, email, options.Time.GetLocalNow()), parent.Id);
            }
            if (name is not null)
                database.Set("parents", parent.Id, "name", name);
            return Answer.Ok;
        });
    }

    // Or a stranger could spoil each letter before the parent has read it.
    bool IsAwaitingLetter(Parent parent) => HasOfferYoungerThan(parent, TimeBetweenOffers);

    string?[] HashesOf(Parent parent) =>
        HasOfferYoungerThan(parent, OfferLifetime) ? [parent.PasswordHash, parent.OfferedHash] : [parent.PasswordHash];

    // One from the future is from a clock that was ahead, and has expired too.
    bool HasOfferYoungerThan(Parent parent, TimeSpan age) =>
        options.Time.GetUtcNow() - parent.OfferedAt is { } since && since >= TimeSpan.Zero && since < age;

    /// <summary>The hash that the password fits.</summary>
    string MatchOf(Parent parent, string password, Call call)
    {
        var (who, hashes) = ($"{parent.Id} {Call.CallerOf(call.Request)}", HashesOf(parent));
        // After a new password, all machines of a school try the old one. That is one guess, until it is right again.
        var guess = Passwords.Digest(string.Join('\n', [password, .. hashes]));
        if (wrongGuesses.HasPaidFor(who, guess))
            throw WrongLogin();
        wrongGuesses.Demand(who);
        if (hashes.FirstOrDefault(hash => Passwords.Match(password, hash)) is { } matched)
            return matched;
        wrongGuesses.Spend(who, guess);
        throw WrongLogin();
    }

    void TakeUpOffer(Parent parent)
    {
        database.Run(
            $"""
            UPDATE parents SET password_hash = offered_hash, offered_hash = NULL, offered_at = NULL
            WHERE id = {parent.Id}
            """
        );
        sessions.CloseAll(parent);
        postbox.Burn("password", parent.Email);
    }

    /// <param name="who">An e-mail address, or the id by which a device knows its family whatever address it has now.</param>
    Parent? Find(string who) =>
        database.Row($"SELECT * FROM parents WHERE email = {who} OR id = {who}") is { } row ? new(row) : null;

    static string PasswordIn(Fields fields) =>
        fields.Text("password") is { Length: > 0 and <= Fields.LongestLine } password
            ? password
            : throw Fields.Bad("password");

    static Refusal Unknown() => Refusal.NotFound("account");

    static Refusal Taken() => Refusal.NotAcceptable("This e-mail address has an account already.");

    static Refusal WrongLogin() => Refusal.Unauthorised("The e-mail address or the password is wrong.");
}
