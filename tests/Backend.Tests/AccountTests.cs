using System.Text;

namespace Corvanta.Backend.Tests;

public sealed class AccountTests
{
    [Fact]
    public async Task A_parent_signs_up_and_logs_in()
    {
        await using var backend = await TestBackend.Start();
        var form = new
        {
            name = "Zoë",
            email = "Zoe@Example.org",
            password = "abcdefgh",
            accent = "au",
            utm_source = "",
        };
        (await backend.Post("users/createParentalAccountSimple", null, Caller.Form(form))).Good();

        var login = await backend.LogIn("ZOE@example.org", form.password);

        var user = login.Json["user"]!;
        Assert.Equal(
            ("Zoë", "au", 8),
            ((string?)user["name"], (string?)user["accent"], (int)user["profiles_allowed"]!)
        );
        Assert.Equal("0", (string?)user["RatingPopupAutoDisplayed"]);
        Assert.Equal("15_1", (string?)user["tracking_fields"]!["utm_inappabtesting"]);
        Assert.DoesNotContain("password", login.Text);
        Assert.DoesNotContain(form.password, backend.Letters("welcome").Single());
        Assert.Equal(406, (await backend.Post("users/createParentalAccountSimple", null, form)).Status);
        var weak = new
        {
            form.name,
            email = "b@example.org",
            password = "abcdefg",
        };
        Assert.Equal(400, (await backend.Post("users/createParentalAccountSimple", null, weak)).Status);
        Assert.Equal(401, (await backend.LogIn(form.email, "abcdefgH")).Status);
        Assert.Equal(401, (await backend.LogIn("nobody@example.org", form.password)).Status);
        Assert.Equal(
            404,
            (await backend.Post("users/resetpassword", null, new { email = "nobody@example.org" })).Status
        );
    }

    [Fact]
    public async Task A_session_lasts_while_it_is_used_and_expires_when_it_is_not()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        for (var visit = 0; visit < 3; visit++)
        {
            backend.Pass(TimeSpan.FromDays(29));
            (await backend.Children(family)).Good();
        }

        backend.Pass(TimeSpan.FromDays(30));

        Assert.Equal(403, (await backend.Children(family)).Status);
        var renewed = (string)(await backend.LogIn(family.Email, family.Password)).Json["session_id"]!;
        (await backend.Children(family with { Session = renewed })).Good();
    }

    [Fact]
    public async Task An_older_game_still_sends_its_session_in_the_address()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();

        var reply = await backend.Get($"users/getGameData?ProfileId={family.Child}&session_id={family.Session}");

        Assert.Equal(200, reply.Status);
    }

    [Fact]
    public async Task No_proxy_may_keep_the_answer_to_a_session()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        using var request = new HttpRequestMessage(HttpMethod.Get, "users/getNumberOfChildProfilesInParentalAccount")
        {
            Headers = { { "Authorization", $"Bearer {family.Session}" } },
        };

        var reply = (await backend.Http.SendAsync(request)).EnsureSuccessStatusCode();

        Assert.True(reply.Headers.CacheControl?.NoStore);
    }

    [Fact]
    public async Task Who_logs_out_ends_this_session_and_no_other()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        var elsewhere = (string)(await backend.LogIn(family.Email, family.Password)).Json["session_id"]!;

        (await backend.Post("users/logout", family, new { })).Good();

        Assert.Equal(403, (await backend.Children(family)).Status);
        (await backend.Children(family with { Session = elsewhere })).Good();
    }

    [Fact]
    public async Task A_reset_locks_nobody_out_until_the_new_password_is_used()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        for (var attempt = 0; attempt < 3; attempt++)
            (await backend.Post("users/resetpassword", null, new { email = family.Email })).Good();

        (await backend.Children(family)).Good();
        (await backend.LogIn(family.Email, family.Password)).Good();
        var offered = PasswordIn(backend.Letters("password").Single());
        // It spells nothing rude.
        Assert.DoesNotMatch("[aeioukt]", offered);
        (await backend.LogIn(family.Email, offered)).Good();
        Assert.Empty(backend.Letters("password"));

        backend.Pass(TimeSpan.FromDays(2));
        Assert.Equal(403, (await backend.Children(family)).Status);
        Assert.Equal(401, (await backend.LogIn(family.Email, family.Password)).Status);
        (await backend.LogIn(family.Email, offered)).Good();
    }

    [Fact]
    public async Task An_offered_password_lapses_after_a_day()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        await backend.Post("users/resetpassword", null, new { email = family.Email });

        backend.Pass(TimeSpan.FromDays(1));

        Assert.Equal(401, (await backend.LogIn(family.Email, PasswordIn(backend.Letters("password").Single()))).Status);
    }

    [Fact]
    public async Task After_a_clock_was_ahead_a_new_password_is_offered_and_the_earlier_one_has_lapsed()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        backend.Pass(TimeSpan.FromDays(365));
        await backend.Post("users/resetpassword", null, new { email = family.Email });
        var early = PasswordIn(backend.Letters("password").Single());

        backend.Pass(TimeSpan.FromDays(-365));

        Assert.Equal(401, (await backend.LogIn(family.Email, early)).Status);
        await backend.Post("users/resetpassword", null, new { email = family.Email });
        Assert.Equal(2, backend.Letters("password").Length);
    }

    [Fact]
    public async Task A_session_without_the_password_cannot_take_the_account_to_another_address()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        const string call = "users/updateCurrentABtest";
        var email = "thief@example.org";

        Assert.Equal(400, (await backend.Post(call, family, new { email })).Status);
        Assert.Equal(401, (await backend.Post(call, family, new { email, password = "guess" })).Status);
        (await backend.Post(call, family, new { email, password = family.Password })).Good();

        (await backend.LogIn(email, family.Password)).Good();
        Assert.Contains($"To: {family.Email}\n", backend.Letters("address").Single());
        // Another device still knows the old one.
        (await backend.LogIn(family.Id, family.Password)).Good();
        (await backend.Post("users/resetpassword", null, new { email = family.Id })).Good();
        Assert.Contains($"To: {email}\n", backend.Letters("password").Single());
        (await backend.Post("users/deleteAccount", family, new { email = family.Email })).Good();
    }

    [Fact]
    public async Task No_password_or_session_lies_in_the_clear_in_the_database_or_the_log()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        await backend.Post("users/resetpassword", null, new { email = family.Email });
        await backend.LogIn(family.Email, family.Password + "!");
        await backend.Get($"no/such/{family.Session}", family);
        var address = $"url: users/update?session_id={family.Session} and {family.Session}";
        (await backend.Post("api/v1/events", null, Caller.Form(new { name = "server_alert", data = address }))).Good();
        (await backend.Post("users/report_bug", family, new { comment = address })).Good();

        var stored = Encoding.Latin1.GetString(ReadWhileOpen(backend.Options.DatabaseFile));

        Assert.Contains("session_id=*** and ***", stored);
        Assert.Contains("401", backend.Log);
        string[] secrets = [family.Password, family.Session[^32..], PasswordIn(backend.Letters("password").Single())];
        Assert.All(secrets, secret => Assert.DoesNotContain(secret, stored + backend.Log));
    }

    [Fact]
    public async Task The_feedback_of_a_login_leaves_the_rating_standing()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        await backend.Post("users/UpdatePlayerFeedback", family, new { userID = family.Email, rating = "4" });
        await backend.Post(
            "users/UpdatePlayerFeedback",
            family,
            new { userID = family.Email, recommend = "Not Likely" }
        );

        var reply = await backend.Get($"users/GetPlayerFeedback?userID={family.Email}", family);

        Assert.Equal("""{"rating":4}""", reply.Text);
    }

    [Fact]
    public async Task A_deleted_account_leaves_nothing_in_any_file_and_takes_nobody_along()
    {
        await using var backend = await TestBackend.Start();
        var (leaving, staying) = (await Samples.BusyFamily(backend, "Ada"), await Samples.BusyFamily(backend, "Cy"));
        (await Samples.Of("POST users/CreateAndSendCertificate", leaving).Send(backend, leaving.Session)).Good();
        var before = backend.DumpOf(staying);

        (await backend.Post("users/deleteAccount", leaving, new { email = leaving.Email })).Good();

        var files = Directory.GetFiles(backend.Options.DataFolder, "*", SearchOption.AllDirectories);
        var stored = string.Concat(files.Select(file => Encoding.Latin1.GetString(ReadWhileOpen(file))));
        Assert.All(
            [leaving.Email, leaving.Id, leaving.Child, "Little Ada"],
            trace => Assert.DoesNotContain(trace, stored)
        );
        Assert.Equal(before, backend.DumpOf(staying));
        Assert.Contains(staying.Email, backend.Letters("welcome").Single());
    }

    static string PasswordIn(string letter) => letter.Split("Password: ")[1].Split('\n')[0];

    static byte[] ReadWhileOpen(string path)
    {
        using var file = File.Open(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return bytes;
    }
}
