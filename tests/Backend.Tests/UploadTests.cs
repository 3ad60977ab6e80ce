namespace Corvanta.Backend.Tests;

public sealed class UploadTests
{
    [Fact]
    public async Task An_upload_is_kept_and_found_through_the_directory_check()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        Assert.False((bool)(await backend.Get("users/checkDirectoryOnServer", family)).Json["exists"]!);

        (await Upload(backend, family, "ProfileData", "ProfilePic.png", [0, 255, 13, 10])).Good();

        var address = (string)(await backend.Get("users/checkDirectoryOnServer", family)).Json["url"]!;
        // A link from anywhere else could take the session along to a stranger.
        Assert.Equal("users/listFiles", address);
        var file = (await backend.Get(address, family)).Json["files"]![0]!;
        Assert.Equal($"{family.Child}/ProfileData/ProfilePic.png", (string?)file["path"]);
        Assert.Equal("00FF0D0A", (string?)backend.Sql("SELECT hex(content) AS bytes FROM uploads").Single()["bytes"]);
    }

    [Theory]
    [InlineData("..", "a.png")]
    [InlineData("/tmp", "a.png")]
    [InlineData("ProfileData", "../a.png")]
    [InlineData("ProfileData", "C:a.png")]
    public async Task A_name_that_leads_elsewhere_is_refused(string folder, string name)
    {
        await using var backend = await TestBackend.Start();

        Assert.Equal(400, (await Upload(backend, await backend.SignUp(), folder, name, [1])).Status);
    }

    [Fact]
    public async Task A_family_cannot_fill_the_disk_but_can_still_replace_a_file()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        (await Upload(backend, family, "Art", "last.png", new byte[1000])).Good();
        var room = Uploads.UploadCalls.RoomOfAFamily - 1000;
        backend.Sql($"INSERT INTO uploads VALUES ('{family.Id}', NULL, 'earlier', '', zeroblob({room}))");

        Assert.Equal(413, (await Upload(backend, family, "Art", "more.png", [1])).Status);
        (await Upload(backend, family, "Art", "last.png", new byte[1000])).Good();
    }

    static Task<Reply> Upload(Caller caller, Family family, string folder, string name, byte[] content) =>
        caller.Post("users/uploadFile", family, Caller.Multipart(new { profID = family.Child, folder }, name, content));
}
