using Corvanta.Backend.Accounts;
using Corvanta.Backend.Children;

namespace Corvanta.Backend.Progress;

/// <summary>A child's place in the curriculum, as the family's devices hand it to each other.</summary>
sealed class CurriculumCalls(Database database, ChildRegister register)
{
    public IResult GetSyncTime(Call call, Parent parent) =>
        Answer.Json(new JsonObject { ["timestamp"] = SyncTime(StandingOf(Named(call, parent))?.Stamp ?? "") });

    public IResult Get(Call call, Parent parent)
    {
        var child = Named(call, parent);
        var row =
            database.Row($"SELECT * FROM progress WHERE child = {child.Id}") ?? throw Refusal.NotFound("progress");
        return Answer.Json(
            new JsonObject
            {
                ["ChildId"] = child.Id,
                ["CompletedOpeningExperience"] = row.Number("opening_completed") == 1,
                ["CurriculumProgression"] = JsonNode.Parse(row.Text("curriculum")),
                ["CollectedScatterbots"] = JsonNode.Parse(row.Text("bots")),
                ["timestamp"] = SyncTime(row.Text("stamp")),
            }
        );
    }

    public IResult Save(Call call, Parent parent)
    {
        var child = Named(call, parent);
        var curriculum = call.Fields.RequiredObject("CurriculumProgression");
        var bots = call.Fields.RequiredObject("CollectedScatterbots");
        var state = curriculum.RequiredObject("CurriculumState");
        var opened = string.Equals(
            call.Fields.Line("CompletedOpeningExperience"),
            "true",
            StringComparison.OrdinalIgnoreCase
        );
        var posted = new Standing(
            state.Number("TotalGamesCompleted") ?? 0,
            StampIn(call.Fields),
            state.Line("CurrentStage"),
            curriculum.ToJson()
        );
        var stored = StandingOf(child) ?? posted;

        if (stored.Beats(posted))
            database.Run($"UPDATE progress SET stamp = {stored.StampOver(posted)} WHERE child = {child.Id}");
        else
            database.Run(
                $"""
                INSERT OR REPLACE INTO progress VALUES (
                    {child.Id}, {posted.StampOver(stored)}, {posted.GamesCompleted}, {posted.Stage},
                    (SELECT count(*) FROM progress WHERE child = {child.Id} AND opening_completed),
                    {posted.Curriculum}, {bots.ToJson()})
                """
            );
        if (opened)
            database.Run($"UPDATE progress SET opening_completed = 1 WHERE child = {child.Id}");
        return Answer.Ok;
    }

    Standing? StandingOf(Child child) =>
        database.Row($"SELECT * FROM progress WHERE child = {child.Id}") is { } row
            ? new(row.Number("games_completed"), row.Text("stamp"), (string?)row["stage"], row.Text("curriculum"))
            : null;

    Child Named(Call call, Parent parent) => register.Demand(parent, call.Fields.RequiredLine("ChildId"));

    static JsonObject SyncTime(string stamp) => new() { ["timestamp"] = stamp };

    static string StampIn(Fields fields) =>
        fields.Object("timestamp")?.Line("timestamp") switch
        {
            null => "",
            var stamp when Stamps.Read(stamp) is { Year: < 9999 } => stamp,
            _ => throw Fields.Bad("timestamp"),
        };
}
