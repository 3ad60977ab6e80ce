using Corvanta.Backend.Accounts;

namespace Corvanta.Backend.Progress;

/// <summary>How often the children of a family have finished each picture of the art studio, and how long they took.</summary>
sealed class ArtCalls(Database database)
{
    const int LongestName = 64;
    const int MostPictures = 500;

    /// <summary>Counters only grow, whichever device sends them last.</summary>
    public IResult Save(Call call, Parent parent)
    {
        var name = call.Fields.RequiredLine("activity_name");
        if (name.Length > LongestName)
            throw Refusal.Malformed("The name is too long.");
        var (count, seconds) = (call.Fields.RequiredNumber("count"), call.Fields.RequiredNumber("time_spent"));
        if (database.Number($"SELECT count(*) FROM art WHERE parent = {parent.Id} AND name <> {name}") >= MostPictures)
            throw Refusal.TooLarge("There are not so many pictures.");
        database.Run(
            $"""
            INSERT INTO art VALUES ({parent.Id}, {name}, {count}, {seconds}) ON CONFLICT DO UPDATE
            SET count = max(count, excluded.count), time_spent = max(time_spent, excluded.time_spent)
            """
        );
        return Answer.Ok;
    }

    public IResult Get(Call call, Parent parent)
    {
        var answer = new JsonObject();
        foreach (var row in database.Rows($"SELECT name, count, time_spent FROM art WHERE parent = {parent.Id}"))
            answer[row.Text("name")] = new JsonObject
            {
                ["count"] = $"{row.Number("count")}",
                ["time_spent"] = $"{row.Number("time_spent")}",
            };
        return Answer.Json(answer);
    }
}
