namespace Corvanta.Backend.Tests;

public sealed class OutboxTests
{
    [Theory]
    [InlineData("POST users/CreateAndSendCertificate", "certificate", "Little Ada")]
    [InlineData("POST vadavizezas/generatepdf", "plan", "Now at step 2 of 6, after one game")]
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
    public async Task A_plan_tells_only_what_the_child_did_itself_and_lately()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        family = family with { Child = await backend.AddChild(family, "Bo", 4) };

        Assert.Contains("\nBegins, as all of this age do, at step 3 of 6\n", await Plan());
        foreach (
            var (isDone, half) in ((int, string)[])[(0, "game_completions"), (1, "game_completions"), (1, "completed")]
        )
            await Report("game_ended", new JsonObject { [half] = isDone });
        foreach (
            var (answer, isDone, accuracy) in ((string, int, string)[])
                [
                    ("green", 1, "1"),
                    ("d", 1, "0"),
                    ("pig", 1, "1"),
                    ("I see a cat", 1, "1"),
                    ("have,that", 1, "1"),
                    ("abc_song", 1, "1"),
                    ("sun", 0, "1"),
                    ("hen", 1, ""),
                    ("d", 1, "1"),
                    ("pig", 1, "0.5"),
                    ("green", 0, "0"),
                ]
        )
            await Report(
                "game_question",
                new
                {
                    question_text = answer,
                    question_completed = isDone,
                    accuracy,
                }
            );

        var plan = await Plan();
        Assert.Contains("\n4 January 2027\n", plan);
        Assert.Contains("\nNow at step 3 of 6, after 2 games\n", plan);
        Assert.Contains("\nLately right at once: d, green\n", plan);

        // Its reports have been let go meanwhile, and it has gone on.
        backend.Pass(TimeSpan.FromDays(29));
        var progress = Caller.Members(Samples.Progress(family.Child, 900, "2027-02-02T08:00:00Z"));
        progress["CurriculumProgression"]!["CurriculumState"]!["Bucket"] = "c";
        (await backend.Post("vadavizezas/progress", family, progress)).Good();
        plan = await Plan();
        Assert.Contains("\nNow at step 2 of 6, after 900 games\n", plan);
        Assert.DoesNotContain("Lately", plan);

        // Its device tells of the old place until it plays again.
        await Edit(new { profID = family.Child, InitialStageAssigned = "e" });
        Assert.Contains("\nNow at step 5 of 6,", await Plan());

        await Edit(
            new
            {
                profID = family.Child,
                CurrentPlatform = "Zadarid",
                level = 6,
            }
        );
        Assert.Contains("\nNow at level 6 of the big world\n", await Plan());

        async Task Report(string eventName, object eventProperties) =>
            (
                await backend.Post(
                    "api/v1/analytics/create-analytics",
                    family,
                    new
                    {
                        gameId = 2,
                        eventName,
                        childId = family.Child,
                        email = family.Email,
                        eventProperties,
                    }
                )
            ).Good();

        async Task Edit(object profile) => (await backend.Post("users/editChildProfile", family, profile)).Good();

        async Task<string> Plan()
        {
            backend.Pass(TimeSpan.FromSeconds(1));
            (await backend.Post("vadavizezas/generatepdf", family, new { childId = family.Child })).Good();
            return backend.Letters("plan")[^1];
        }
    }

    [Fact]
    public async Task The_same_plan_is_one_letter_and_a_certificate_names_its_level()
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
        Assert.Single(
            backend.Letters("certificate"),
            letter => letter.Contains("the end of level 5 of the big world.")
        );
        Assert.Equal(3, backend.Outbox.Count(file => file.EndsWith(".pdf")));
    }

    [Fact]
    public async Task The_latest_letter_comes_last_whatever_the_clock_says()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        foreach (var (grade, days) in new[] { (1, 0), (2, 0), (3, 20), (4, -20), (5, 0) })
        {
            backend.Pass(TimeSpan.FromDays(days));
            var level = new
            {
                profID = family.Child,
                CurrentPlatform = "Zadarid",
                level = grade,
            };
            (await backend.Post("users/editChildProfile", family, level)).Good();
            (await backend.Post("vadavizezas/generatepdf", family, new { childId = family.Child })).Good();

            Assert.Contains($"Now at level {grade} ", backend.Letters("plan")[^1]);
        }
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
        var welcome = backend.Outbox.Single(file => file.Contains("-welcome-"));

        // A scanner keeps a letter to itself for a moment.
        using (File.Open(welcome, FileMode.Open, FileAccess.Read, FileShare.None))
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
        // Their files go by the machine's own clock, in whatever year that is.
        backend.Pass(TimeSpan.FromDays(36_500));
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
