namespace Corvanta.Backend.Tests;

public sealed class OutboxTests
{
    [Theory]
    [InlineData("POST users/CreateAndSendCertificate", "certificate", "Little Ada")]
    [InlineData("POST vadavizezas/generatepdf", "plan", "Now at stage B")]
    [InlineData("POST game/SendStoryPDF", "story", "Beetle Bakery")]
    public async Task A_page_to_print_goes_to_the_parent(string route, string kind, string words)
    {
        await using var backend = await TestBackend.Start();
        var family = await Samples.BusyFamily(backend, "Ada");

        (await Samples.Of(route, family).Send(backend, family.Session)).Good();

        var (letter, page) = (backend.Letters(kind).Single(), backend.Outbox.Single(file => file.EndsWith(".pdf")));
        Assert.StartsWith($"To: {family.Email}\n", letter);
        Assert.Contains($"Attachment: {Path.GetFileName(page)}", letter);
        var pdf = File.ReadAllText(page);
        Assert.Contains(Convert.ToHexString([.. words.Select(sign => (byte)sign)]), pdf);
        Assert.StartsWith("xref", pdf[int.Parse(pdf.Split('\n')[^3])..]);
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
                postbox.Post(new("welcome", "ada@example.org", "Welcome", "Hello"));
                throw new IOException();
            })
        );

        Assert.Empty(backend.Outbox);
    }
}
