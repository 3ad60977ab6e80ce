using System.Text;

namespace Corvanta.Backend.Tests;

/// <summary>What one caller may ask of the server, so that there is enough of it for all.</summary>
public sealed class LimitTests
{
    const string Hour = "01:00";

    [Theory]
    [InlineData("wrong password", 401, 20, 429, "00:10")]
    [InlineData("unknown address", 404, 20, 429, "00:10")]
    [InlineData("sign-up", 200, 5, 429, Hour)]
    [InlineData("invitation", 200, 20, 429, "24:00")]
    [InlineData("record", 200, 5, 413, null)]
    [InlineData("large report of nobody", 413, 1, 413, null)]
    public async Task Whoever_asks_too_much_is_refused_plainly(
        string what,
        int usual,
        int most,
        int status,
        string? after
    )
    {
        await using var backend = await TestBackend.Start(options => options with { SignUpsInAnHour = 5 });
        var family = await backend.SignUp();
        // The family has signed up itself.
        for (var times = what == "sign-up" ? 1 : 0; times < most; times++)
            Assert.Equal(usual, (await Ask(times)).Status);

        Assert.Equal(status, (await Ask(most)).Status);

        (await backend.Children(family)).Good();
        if (after == null)
            return;
        backend.Pass(after == "24:00" ? TimeSpan.FromDays(1) : TimeSpan.Parse(after));
        Assert.Equal(usual, (await Ask(most + 1)).Status);

        Task<Reply> Ask(int times) =>
            what switch
            {
                "wrong password" => backend.LogIn(family.Email, $"guess{times}"),
                "unknown address" => backend.Post(
                    "users/resetpassword",
                    null,
                    new { email = times == most ? family.Email : $"bo{times}@example.org" }
                ),
                "sign-up" => SignUp(backend, "Bo", $"bo{times}@example.org"),
                "invitation" => backend.Post("users/sendInvite", family, new { email = $"bo{times}@example.org" }),
                "record" => backend.Save(family, $"Record{times}", new string('x', 800_000)),
                _ => backend.Post(
                    "users/getCurrentABtest",
                    null,
                    new { signup_os = "x", more = new string('x', 9000) }
                ),
            };
    }

    /// <summary>A whole school has one address for a server outside.</summary>
    [Fact]
    public async Task Slips_at_the_login_cost_nobody_a_new_password()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        for (var times = 0; times < 25; times++)
        {
            Assert.Equal(401, (await backend.LogIn($"bo{times}@example.org", "guess")).Status);
            Assert.Equal(404, (await backend.LogIn($"{times:x24}", "guess")).Status);
        }

        (await backend.Post("users/resetpassword", null, new { email = family.Email })).Good();
    }

    /// <summary>One account on thirty machines, on each of which the old password is remembered.</summary>
    [Fact]
    public async Task The_same_wrong_password_costs_as_much_as_one()
    {
        await using var backend = await TestBackend.Start(options => options with { PasswordIterations = 100_000 });
        var family = await backend.SignUp();

        var machines = await Task.WhenAll(Enumerable.Range(0, 30).Select(_ => backend.LogIn(family.Email, "guess")));

        Assert.All(machines, machine => Assert.Equal(401, machine.Status));
        Assert.Equal(401, (await backend.LogIn(family.Email, "guess")).Status);
        (await backend.LogIn(family.Email, family.Password)).Good();
    }

    [Fact]
    public async Task Only_an_account_that_is_made_counts_as_a_sign_up()
    {
        await using var backend = await TestBackend.Start(options => options with { SignUpsInAnHour = 2 });
        var family = await backend.SignUp();
        for (var times = 0; times < 3; times++)
            Assert.Equal(406, (await SignUp(backend, "Bo", family.Email)).Status);

        (await SignUp(backend, "Bo", "bo@example.org")).Good();
        Assert.Equal(429, (await SignUp(backend, "Cy", "cy@example.org")).Status);
    }

    [Fact]
    public async Task Only_a_letter_that_is_written_counts()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        Directory.Delete(backend.Options.OutboxFolder, recursive: true);
        File.WriteAllText(backend.Options.OutboxFolder, "Not a folder");
        for (var times = 0; times < 20; times++)
            Assert.Equal(500, (await Invite()).Status);

        File.Delete(backend.Options.OutboxFolder);
        (await Invite()).Good();

        Task<Reply> Invite() => backend.Post("users/sendInvite", family, new { email = "bo@example.org" });
    }

    [Fact]
    public async Task Of_too_many_reports_the_oldest_go_and_nobody_elses()
    {
        await using var backend = await TestBackend.Start();
        var (family, other) = (await backend.SignUp(), await backend.SignUp("Eve"));
        (await backend.Post("users/analytics", other, new { Number = -1 })).Good();
        for (var number = 0; number < 25; number++)
            (
                await backend.Post("users/analytics", family, new { Number = number, Text = new string('x', 900_000) })
            ).Good();

        var kept = backend.Sql("SELECT json_extract(body, '$.Number') AS number FROM reports WHERE kind = 'usage'");

        Assert.Equal(-1, (long)kept[0]["number"]!);
        Assert.Equal(24, (long)kept[^1]["number"]!);
        Assert.InRange(kept.Count, 15, 21);
    }

    [Fact]
    public async Task While_many_ask_for_what_is_costly_everything_else_is_answered_at_once()
    {
        await using var backend = await TestBackend.Start(options => options with { PasswordIterations = 600_000 });
        var costly = Enumerable.Range(0, 24).Select(each => SignUp(backend, "Bo", $"bo{each}@example.org")).ToList();

        (await backend.Get("probe")).Good();

        Assert.True(costly.Count(call => call.IsCompleted) < 12);
        await Task.WhenAll(costly);
    }

    [Fact]
    public async Task A_letter_to_a_stranger_holds_no_link_that_somebody_has_put_into_a_name()
    {
        await using var backend = await TestBackend.Start();
        const string name = "J.R., you have won at http://prize.example/x";

        (await SignUp(backend, name, "bo@example.org")).Good();

        Assert.Contains("Dear J. R., you have won at http prize. example x,", backend.Letters("welcome").Single());
    }

    [Fact]
    public async Task A_strange_web_page_may_not_call()
    {
        await using var backend = await TestBackend.Start();
        var request = new HttpRequestMessage(HttpMethod.Post, "users/resetpassword")
        {
            Headers = { { "Origin", "https://strange.example" } },
            Content = new StringContent("email=a@example.org", Encoding.UTF8, "application/x-www-form-urlencoded"),
        };

        Assert.Equal(403, (int)(await backend.Http.SendAsync(request)).StatusCode);
    }

    static Task<Reply> SignUp(TestBackend backend, string name, string email) =>
        backend.Post(
            "users/createParentalAccountSimple",
            null,
            new
            {
                name,
                email,
                password = "marigold",
            }
        );
}
