namespace Corvanta.Backend.Tests;

public sealed class ProgressTests
{
    const string Early = "2027-01-04T08:00:00Z";
    const string Late = "2027-01-04T08:00:00.25Z";
    const string AfterLate = "2027-01-04T08:00:00.2510000Z";

    [Fact]
    public async Task The_counters_of_a_picture_never_fall()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        foreach (var (count, time_spent) in new[] { (3, 125), (2, 180) })
            (
                await backend.Post(
                    "artApp/new",
                    family,
                    new
                    {
                        activity_name = "AUS_Dot_1",
                        count,
                        time_spent,
                    }
                )
            ).Good();

        var picture = (await backend.Get("artApp", family)).Json["AUS_Dot_1"]!;
        Assert.Equal(("3", "180"), ((string?)picture["count"], (string?)picture["time_spent"]));
    }

    [Fact]
    public async Task Records_come_back_as_saved_with_the_time_of_the_last_change()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        var sibling = family with { Child = await backend.AddChild(family, "Bo", 4) };
        await backend.Save(family, "CurriculumState", "old");
        backend.Pass(TimeSpan.FromMinutes(5));
        await backend.Save(family, "CurriculumState", "{\n  \"bots\": \"🐸\",\"Deeds\":2}");

        Assert.Equal(
            new() { ["CurriculumState"] = "{\n  \"bots\": \"🐸\",\"Deeds\":2}" },
            await backend.Records(family)
        );
        Assert.Empty(await backend.Records(sibling));
        var data = (await backend.Get($"users/getGameData?ProfileId={family.Child}", family)).Json["Data"]!;
        Assert.Equal(new DateTime(2027, 1, 4, 8, 5, 0, DateTimeKind.Utc), (DateTime)data["UpdatedAtUtc"]!);
        Assert.Equal(400, (await backend.Save(family, "../UserData", "{}")).Status);
    }

    [Fact]
    public async Task Progress_comes_back_as_posted_and_has_no_sync_time_before()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        var progress = Samples.Progress(family.Child, 3, Late, opened: true);
        Assert.Equal("", await SyncTime(backend, family));

        (await backend.Post("vadavizezas/progress", family, progress)).Good();

        Assert.Equal(Late, await SyncTime(backend, family));
        Assert.True(JsonNode.DeepEquals(Caller.Members(progress), await Fetch(backend, family)));
    }

    [Theory]
    [InlineData(3, Early, 4, Late, 4, Late)]
    [InlineData(3, Early, 3, Late, 3, Late)]
    [InlineData(3, Late, 3, Early, 3, Late)]
    [InlineData(4, Late, 3, Early, 4, Late)]
    [InlineData(4, Late, 0, "", 4, Late)]
    [InlineData(4, Early, 3, Late, 4, AfterLate)]
    [InlineData(3, Late, 4, Early, 4, AfterLate)]
    public async Task The_further_progress_wins_and_gets_the_later_time(
        int firstGames,
        string firstTime,
        int secondGames,
        string secondTime,
        int games,
        string time
    )
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();

        await backend.Post("vadavizezas/progress", family, Samples.Progress(family.Child, firstGames, firstTime, true));
        await backend.Post("vadavizezas/progress", family, Samples.Progress(family.Child, secondGames, secondTime));

        var expected = Caller.Members(Samples.Progress(family.Child, games, time, opened: true));
        Assert.Equal(expected.ToJsonString(), (await Fetch(backend, family)).ToJsonString());
    }

    [Fact]
    public async Task Of_two_with_one_time_the_same_stays_whoever_comes_first_and_both_devices_fetch_it()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        var sibling = family with { Child = await backend.AddChild(family, "Bo", 4) };
        foreach (var (child, stages) in new[] { (family, "BC"), (sibling, "CB") })
        foreach (var stage in stages)
        {
            var progress = Caller.Members(Samples.Progress(child.Child, 3, Late));
            progress["CurriculumProgression"]!["CurriculumState"]!["CurrentStage"] = $"{stage}";
            (await backend.Post("vadavizezas/progress", child, progress)).Good();
        }

        foreach (var child in new[] { family, sibling })
            Assert.Equal(
                ("C", AfterLate),
                (
                    (string?)
                        (await Fetch(backend, child))["CurriculumProgression"]!["CurriculumState"]!["CurrentStage"],
                    await SyncTime(backend, child)
                )
            );
    }

    static async Task<JsonNode> Fetch(Caller caller, Family family) =>
        (await caller.Get($"vadavizezas/progress?ChildId={family.Child}", family)).Json;

    static async Task<string?> SyncTime(Caller caller, Family family) =>
        (string?)
            (await caller.Get($"vadavizezas/progresssynctime?ChildId={family.Child}", family)).Json["timestamp"]![
                "timestamp"
            ];
}
