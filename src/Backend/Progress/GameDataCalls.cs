using System.Text;
using Corvanta.Backend.Accounts;
using Corvanta.Backend.Children;

namespace Corvanta.Backend.Progress;

/// <summary>A child's saved records: texts under keys, joined with what other devices have sent.</summary>
sealed class GameDataCalls(Database database, ChildRegister register, TimeProvider time)
{
    /// <summary>Real ones take a few KB.</summary>
    public const int RoomOfAChild = 4 << 20;

    public IResult Get(Call call, Parent parent)
    {
        var child = register.Demand(parent, call.Fields.RequiredLine("ProfileId"));
        var records = database.Rows($"SELECT key AS Key, value AS Value FROM game_data WHERE child = {child.Id}");
        var data = new JsonObject
        {
            ["DataId"] = child.DataId,
            ["Data"] = new JsonArray([.. records]),
            ["UpdatedAtUtc"] = child.DataUpdatedAt,
        };
        return Answer.Json(new JsonObject { ["Data"] = data });
    }

    public IResult Save(Call call, Parent parent)
    {
        var child = register.Demand(parent, call.Fields.RequiredLine("ProfileId"));
        var record = call.Fields.RequiredObject("Data");
        // On every device of the family the key becomes the name of a file.
        var (key, sent) = (record.RequiredName("Key"), record.RequiredText("Value"));
        var known = database.Row($"SELECT value FROM game_data WHERE child = {child.Id} AND key = {key}");
        var value = Joined.With(key, known?.Text("value"), sent);
        var taken = database.Number(
            $"SELECT sum(octet_length(value)) FROM game_data WHERE child = {child.Id} AND key <> {key}"
        );
        if (taken + Encoding.UTF8.GetByteCount(value) > RoomOfAChild)
            throw Refusal.TooLarge($"A child's records may take {RoomOfAChild >> 20} MB together.");
        database.Run($"INSERT OR REPLACE INTO game_data VALUES ({child.Id}, {key}, {value})");
        database.Run(
            $"UPDATE children SET data_updated_at = max(data_updated_at, {time.Stamp()}) WHERE id = {child.Id}"
        );
        return Answer.Ok;
    }
}
