using Corvanta.Backend.Analytics;
using Corvanta.Backend.Outbox;

namespace Corvanta.Backend.Accounts;

/// <summary>The ways into an account. Hashing is slow on purpose, so it is done between transactions.</summary>
sealed class LoginCalls(Database database, Sessions sessions, Postbox postbox, Reports reports, ServerOptions options)
{
    static readonly TimeSpan OfferLifetime = TimeSpan.FromDays(1);
    static readonly TimeSpan TimeBetweenOffers = TimeSpan.FromMinutes(15);
    static readonly string[] DeviceFields = ["signup_device", "signup_os", "signup_os_version", "signup_game_version"];

    public IResult SignUp(Call call)
    {
        var fields = call.Fields;
        var (name, email, password) = (fields.RequiredLine("name"), fields.RequiredEmail("email"), PasswordIn(fields));
        var device = new Fields(DeviceFields.Select(field => (field, fields.Line(field) ?? "")));
        var hash = Passwords.Hash(password, options.PasswordIterations);
        return database.Transact(() =>
        {
            if (Find(email) is not null)
                throw Refusal.NotAcceptable("This e-mail address has an account already.");
            var id = Database.NewId();
            database.Run(
                $"""
                INSERT INTO parents (id, email, name, password_hash, accent, created_at)
                VALUES ({id}, {email}, {name}, {hash}, {Parent.AccentIn(fields)}, {options.Time.Stamp()})
                """
            );
            Parent.SaveTracking(database, id, fields);
            reports.Keep("sign-up", device, id);
            postbox.Post(Letters.Welcome(email, name, options.WelcomesWithPassword ? password : null));
            return Answer.Ok;
        });
    }

    public IResult LogIn(Call call)
    {
        var (email, password) = (call.Fields.RequiredLine("userID").ToLowerInvariant(), PasswordIn(call.Fields));
        var seen = database.Transact(() => Find(email)) ?? throw WrongLogin();
        var matched = HashesOf(seen).FirstOrDefault(hash => Passwords.Match(password, hash)) ?? throw WrongLogin();
        return database.Transact(() =>
        {
            if (Find(email) is not { } parent || !HashesOf(parent).Contains(matched))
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
        var email = call.Fields.RequiredLine("email").ToLowerInvariant();
        var password = Passwords.Invent();
        var hash = Passwords.Hash(password, options.PasswordIterations);
        return database.Transact(() =>
        {
            var parent = Find(email) ?? throw Refusal.NotFound("account");
            // Or a stranger could spoil each letter before the parent has read it.
            if (HasOfferYoungerThan(parent, TimeBetweenOffers))
                return Answer.Ok;
            database.Run(
                $"UPDATE parents SET offered_hash = {hash}, offered_at = {options.Time.Stamp()} WHERE id = {parent.Id}"
            );
            postbox.Post(Letters.NewPassword(parent, password));
            return Answer.Ok;
        });
    }

    string?[] HashesOf(Parent parent) =>
        HasOfferYoungerThan(parent, OfferLifetime) ? [parent.PasswordHash, parent.OfferedHash] : [parent.PasswordHash];

    bool HasOfferYoungerThan(Parent parent, TimeSpan age) => options.Time.GetUtcNow() - parent.OfferedAt < age;

    void TakeUpOffer(Parent parent)
    {
        database.Run(
            $"""
            UPDATE parents SET password_hash = offered_hash, offered_hash = NULL, offered_at = NULL
            WHERE id = {parent.Id}
            """
        );
        sessions.CloseAll(parent);
    }

    Parent? Find(string email) =>
        database.Row($"SELECT * FROM parents WHERE email = {email}") is { } row ? new(row) : null;

    static string PasswordIn(Fields fields) =>
        fields.Text("password") is { Length: > 0 and <= Fields.LongestLine } password
            ? password
            : throw Fields.Bad("password");

    static Refusal WrongLogin() => Refusal.Unauthorised("The e-mail address or the password is wrong.");
}
