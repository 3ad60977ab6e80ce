using Corvanta.Backend.Accounts;
using Corvanta.Backend.Analytics;
using Corvanta.Backend.Children;

namespace Corvanta.Backend.Uploads;

/// <summary>A family's files. They lie in the database, so no name a caller chooses ever becomes a real path.</summary>
sealed class UploadCalls(Database database, ChildRegister register, Reports reports, TimeProvider time)
{
    public const int LargestUpload = 8 << 20;
    public const int RoomOfAFamily = 64 << 20;

    public IResult SaveChildFile(Call call, Parent parent)
    {
        var child = register.Demand(parent, call.Fields.RequiredLine("profID"));
        var path = Save(call, parent, child, $"{child.Id}/{call.Fields.RequiredName("folder")}");
        if (call.Fields.Line("uploadType") == "profile-image")
            database.Set("children", child.Id, "picture", path);
        return Answer.Ok;
    }

    /// <summary>Only the last recording of each word is kept.</summary>
    public IResult SaveVoice(Call call, Parent parent)
    {
        Save(call, parent, null, $"Voice/{call.Fields.RequiredName("category")}");
        return Answer.Ok;
    }

    public IResult SaveBugReport(Call call, Parent parent)
    {
        var comment = call.Fields.RequiredText("comment");
        var attachment = call.Body.File is null ? "" : Save(call, parent, null, $"BugReports/{Database.NewId()}");
        reports.Keep("bug", new([("comment", comment), ("attachment", attachment)]), parent.Id);
        return Answer.Ok;
    }

    public IResult ListOfChild(Call call, Parent parent) =>
        List(parent, register.Demand(parent, call.Fields.RequiredLine("profID")).Id);

    public IResult ListOfFamily(Call call, Parent parent) => List(parent, null);

    public IResult CheckDirectory(Call call, Parent parent)
    {
        var exists = database.Number($"SELECT count(*) FROM uploads WHERE parent = {parent.Id}") > 0;
        // Behind a proxy only the caller knows what comes before the path.
        var address = $"users/listFiles{call.Request.QueryString}";
        return Answer.Json(new JsonObject { ["exists"] = exists, ["url"] = exists ? address : "" });
    }

    IResult List(Parent parent, string? childId)
    {
        var files = database.Rows(
            $"""
            SELECT path, length(content) AS size, saved_at FROM uploads
            WHERE parent = {parent.Id} AND ({childId} IS NULL OR child = {childId}) ORDER BY path
            """
        );
        return Answer.Json(new JsonObject { ["files"] = new JsonArray([.. files]) });
    }

    string Save(Call call, Parent parent, Child? child, string folder)
    {
        if (call.Body.File is not { } file || !Disk.IsPlainName(file.Name))
            throw Refusal.Malformed("A file with a plain name is expected.");
        var path = $"{folder}/{file.Name}";
        var taken = database.Number(
            $"SELECT sum(length(content)) FROM uploads WHERE parent = {parent.Id} AND path <> {path}"
        );
        if (taken + file.Content.Length > RoomOfAFamily)
            throw Refusal.TooLarge($"A family's files may take {RoomOfAFamily >> 20} MB together.");
        database.Run(
            $"INSERT OR REPLACE INTO uploads VALUES ({parent.Id}, {child?.Id}, {path}, {time.Stamp()}, {file.Content})"
        );
        return path;
    }
}
