using Corvanta.Backend.Children;

namespace Corvanta.Backend.Tests;

public sealed class ChildTests
{
    [Theory]
    [InlineData(2, "a")]
    [InlineData(3, "a")]
    [InlineData(4, "c")]
    [InlineData(5, "c")]
    [InlineData(6, "e")]
    [InlineData(8, "e")]
    public async Task A_new_child_starts_in_the_newer_half_at_the_stage_of_its_age(int age, string stage)
    {
        await using var backend = await TestBackend.Start();

        var child = await backend.FirstChild(await backend.SignUp(age: age));

        Assert.Equal($"Dovodizudud {stage} {stage}", Show(child, "CurrentPlatform InitialStageAssigned CurrentGrade"));
        Assert.Equal($"stage_{stage}", (string?)(await backend.Get($"users/getBucketInfo?age={age}")).Json["Stage"]);
    }

    [Fact]
    public async Task A_profile_has_exactly_the_members_that_the_game_reads()
    {
        await using var backend = await TestBackend.Start();

        var child = (await backend.FirstChild(await backend.SignUp())).AsObject();

        Assert.Equal(
            "age:Number CurrentGrade:String CurrentPlatform:String data_id:String difficulty:String "
                + "InitialStageAssigned:String isCurrentWorldComplete:Number language:String latestChildSession:Number "
                + "launchKidOnlyScreen:Number level:Number maxLevel:Number name:String passport:Number picture:String "
                + "profID:String progression_level:Number readStories:Array reward:String stampsCollected:String "
                + "StemGameData:String timeOut:Number world:Number world_level:Number",
            string.Join(
                ' ',
                child
                    .OrderBy(member => member.Key, StringComparer.OrdinalIgnoreCase)
                    .Select(member => $"{member.Key}:{member.Value!.GetValueKind()}")
            )
        );
    }

    [Fact]
    public async Task The_newest_child_is_listed_last_until_the_account_is_full()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        List<string> ids = [];
        for (var count = 0; count < 7; count++)
            ids.Add(await backend.AddChild(family, "Twin", 4));

        Assert.Equal(
            406,
            (await backend.Post("users/createChildProfile", family, new { name = "Bo", age = 4 })).Status
        );
        Assert.Equal(
            "OK",
            (await backend.Post("users/deleteChildProfile", family, new { profID = family.Child })).Text
        );
        ids.Add(await backend.AddChild(family, "Bo", 4));
        // Another device of the family still knows the one that has gone.
        (await backend.Post("users/deleteChildProfile", family, new { profID = ids[0] })).Good();
        var again = new
        {
            profID = ids[0],
            name = "Twin",
            age = 4,
        };
        Assert.Equal(404, (await backend.Post("users/createChildProfile", family, again)).Status);
        ids.RemoveAt(0);

        var listed = (await backend.Children(family)).Json["numberofProfiles"]!.AsArray();
        Assert.Equal(ids, listed.Select(child => (string)child!["profID"]!));
    }

    [Fact]
    public async Task All_devices_hear_who_has_left_and_nobody_can_say_so_of_another_familys_child()
    {
        await using var backend = await TestBackend.Start();
        var (family, stranger) = (await backend.SignUp(), await backend.SignUp("Eve"));
        string[] ids = [family.Child, family.Id, stranger.Child, stranger.Id];
        var farewells = Array.ConvertAll(ids, Roll.FarewellTo);
        (await backend.Post("users/deleteChildProfile", stranger, new { farewell = farewells[0] })).Good();
        (await backend.Post("users/deleteAccount", stranger, new { email = stranger.Email })).Good();
        Assert.Equal(farewells[2..], await WhoHasLeft());

        (await backend.Post("users/deleteChildProfile", family, new { profID = family.Child })).Good();
        Assert.Equal([farewells[0], .. farewells[2..]], await WhoHasLeft());
        Assert.Equal(farewells[0], (string?)(await backend.Children(family)).Json["farewells"]!.AsArray().Single());
        (await backend.Post("users/deleteAccount", family, new { email = family.Email })).Good();
        Assert.Equal(farewells, await WhoHasLeft());

        async Task<IEnumerable<string>> WhoHasLeft()
        {
            var reply = await backend.Post("users/farewells", null, new { known = string.Join(',', farewells) });
            var left = reply.Json["farewells"]!.AsArray().Select(farewell => (string?)farewell).ToHashSet();
            return farewells.Where(left.Contains);
        }
    }

    [Theory]
    [InlineData(
        "editChildProfile",
        "name=Bo&timeOut=15.9&CurrentGrade=1&language=",
        "name timeOut CurrentGrade language",
        "Bo 15 a en"
    )]
    [InlineData(
        "editChildProfile",
        "launchKidOnlyScreen=0&age=0&name=",
        "launchKidOnlyScreen age name",
        "0 3 Little Ada"
    )]
    [InlineData(
        "editChildProfile",
        "CurrentPlatform=Zadarid&CurrentGrade=1",
        "CurrentPlatform CurrentGrade",
        "Zadarid 1"
    )]
    [InlineData("editChildProfile", "progression_level=0", "progression_level launchKidOnlyScreen", "0 1")]
    [InlineData("editChildProfile", "name=Bo&passport=many", "name", "Little Ada")]
    [InlineData("UpdateCurrentLevelData", "level=7", "level maxLevel", "7 7")]
    [InlineData("UpdateStemGameData", "StemGameData=%7B+a+:+1+%7D", "StemGameData", "{ a : 1 }")]
    public async Task An_edit_changes_only_what_it_sets(string call, string form, string members, string expected)
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        var body = new StringContent($"profID={family.Child}&{form}", null, "application/x-www-form-urlencoded");

        await backend.Post($"users/{call}", family, body);

        Assert.Equal(expected, Show(await backend.FirstChild(family), members));
    }

    static string Show(JsonNode child, string members) =>
        string.Join(' ', members.Split(' ').Select(name => child[name]));
}
