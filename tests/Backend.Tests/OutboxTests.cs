namespace Corvanta.Backend.Tests;

public sealed class OutboxTests
{
    [Theory]
    [InlineData("POST users/CreateAndSendCertificate", "certificate", "Little Ada")]
    [InlineData("POST vadavizezas/generatepdf", "plan", "Now at step 2 of 6")]
    [InlineData("POST game/SendStoryPDF", "story", "Beetle Bakery")]
    public async Task A_page_to_print_goes_to_the_parent(string route, string kind, string words)
    {
        await using var backend = await TestBackend.Start();
        var family = await Samples.BusyFamily(backend, "Ada");

        (await Samples.Of(route, family).Send(backend, family.Session)).Good();

        var (letter, page) = (backend.Letters(kind).Single(), backend.Outbox.Single(file => file.EndsWith(".pdf")));
        Assert.StartsWith($"To: {family.Email}\n", letter);
        Assert.Contains($"Attachment: {Path.GetFileName(page)}", letter);
        Assert.Contains($"\n{words}\n", letter);
        var pdf = File.ReadAllText(page);
        Assert.Contains(Convert.ToHexString([.. words.Select(sign => (byte)sign)]), pdf);
        Assert.StartsWith("xref", pdf[int.Parse(pdf.Split('\n')[^3])..]);
    }

    [Fact]
    public async Task The_first_learning_plan_tells_of_the_first_day()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        family = family with { Child = await backend.AddChild(family, "Bo", 4) };
        var progress = Caller.Members(Samples.Progress(family.Child, games: 0, "2027-01-04T08:00:00Z"));
        progress["CurriculumProgression"]!["CurriculumState"]!["CurrentStage"] = "A";
        progress["CollectedScatterbots"] = JsonNode.Parse(
            """{ "CollectedScatterBotsData": [{ "Type": "Round", "Count": 5 }, { "Type": "Square", "Count": 1 }, "odd"] }"""
        );
        (await backend.Post("vadavizezas/progress", family, progress)).Good();
        foreach (
            var (answer, isDone) in ((string, int)[])
                [("green", 1), ("d", 1), ("I see a cat", 1), ("pig", 0), ("green", 1)]
        )
            (
                await backend.Post("api/v1/analytics/create-analytics", family, Samples.Answer(family, answer, isDone))
            ).Good();

        (await backend.Post("vadavizezas/generatepdf", family, new { childId = family.Child })).Good();

        var pdf = File.ReadAllText(backend.Outbox.Single(file => file.EndsWith(".pdf")));
        foreach (
            var line in (string[])
                ["Started at step 3 of 6", "Now at step 3 of 6", "Lately: green, d", "Games completed: 6"]
        )
            Assert.Contains(Convert.ToHexString([.. line.Select(sign => (byte)sign)]), pdf);
    }

    [Fact]
    public async Task The_same_plan_is_one_letter_and_a_certificate_names_its_grade()
    {
        await using var backend = await TestBackend.Start();
        var family = await Samples.BusyFamily(backend, "Ada");
        foreach (var seconds in (int[])[0, 0, 5])
        {
            backend.Pass(TimeSpan.FromSeconds(seconds));
            (await backend.Post("vadavizezas/generatepdf", family, new { childId = family.Child })).Good();
        }
        foreach (var level in (int[])[4, 5])
            (
                await backend.Post(
                    "users/CreateAndSendCertificate",
                    family,
                    new
                    {
                        profID = family.Child,
                        CertificateType = "GradeComplete",
                        level,
                    }
                )
            ).Good();

        Assert.Single(backend.Letters("plan"));
        Assert.Equal(2, backend.Letters("certificate").Length);
        Assert.Single(backend.Letters("certificate"), letter => letter.Contains("all the way through grade 5."));
        Assert.Equal(3, backend.Outbox.Count(file => file.EndsWith(".pdf")));
    }

    [Fact]
    public async Task A_plan_comes_also_while_the_same_one_lies_open()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        (await backend.Post("vadavizezas/generatepdf", family, new { childId = family.Child })).Good();
        // No system deletes a folder as a file, and only Windows refuses it for one that is open.
        var page = backend.Outbox.Single(file => file.EndsWith(".pdf"));
        File.Delete(page);
        Directory.CreateDirectory(page);
        backend.Pass(TimeSpan.FromSeconds(5));

        (await backend.Post("vadavizezas/generatepdf", family, new { childId = family.Child })).Good();

        Assert.Single(backend.Outbox, file => file.EndsWith(".pdf"));
    }

    [Fact]
    public async Task A_deleted_child_takes_its_own_letters_along()
    {
        await using var backend = await TestBackend.Start();
        var (family, namesake) = (await backend.SignUp(), await backend.SignUp());
        var sister = await backend.AddChild(family, "Ada", 4);
        foreach (
            var (whose, childId) in ((Family, string)[])
                [(family, family.Child), (family, sister), (namesake, namesake.Child)]
        )
            (await backend.Post("vadavizezas/generatepdf", whose, new { childId })).Good();
        (await backend.Post("users/editChildProfile", family, new { profID = family.Child, name = "Ada" })).Good();

        (await backend.Post("users/deleteChildProfile", family, new { profID = family.Child })).Good();

        Assert.Equal(2, backend.Outbox.Count(file => file.EndsWith(".pdf")));
        Assert.Single(backend.Letters("plan"), letter => letter.Contains(family.Id) && letter.Contains(" for Ada\n"));
        Assert.Single(backend.Letters("plan"), letter => letter.Contains(namesake.Id));
    }

    [Theory]
    [InlineData("users/deleteChildProfile")]
    [InlineData("users/deleteAccount")]
    public async Task Who_is_deleted_while_a_page_lies_open_is_gone_and_the_page_follows(string call)
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        (await backend.Post("vadavizezas/generatepdf", family, new { childId = family.Child })).Good();
        var page = backend.Outbox.Single(file => file.EndsWith(".pdf"));
        File.Delete(page);
        Directory.CreateDirectory(page);

        (await backend.Post(call, family, new { profID = family.Child, email = family.Email })).Good();

        Assert.Empty(backend.Letters("plan"));
        Directory.Delete(page);
        File.WriteAllText(page, "Closed at last");
        // The plug was pulled before a letter could go.
        var left = Path.Combine(backend.Options.OutboxFolder, "20270104-080000-story-1.txt");
        File.WriteAllText(left, $"To: {family.Email}\nFamily: {family.Id}\nChild: {family.Child}\n\nHello");
        var postbox = new Outbox.Postbox(backend.Server.Database, backend.Options);
        postbox.Sweep();
        Assert.Equal((false, true), (File.Exists(page), File.Exists(left)));
        backend.Pass(TimeSpan.FromDays(60));
        postbox.Sweep();
        Assert.False(File.Exists(left));
        Assert.Equal(call.EndsWith("Profile"), backend.Letters("welcome").Length == 1);
    }

    [Fact]
    public async Task A_letter_is_taken_back_when_its_transaction_fails()
    {
        await using var backend = await TestBackend.Start();
        var database = backend.Server.Database;
        var postbox = new Outbox.Postbox(database, backend.Options);

        Assert.Throws<IOException>(() =>
            database.Transact<int>(() =>
            {
                postbox.Post(new("welcome", "ada@example.org", "Welcome", "Hello"), family: "ada");
                throw new IOException();
            })
        );

        Assert.Empty(backend.Outbox);
    }
}
