using System.Text.Json;
using Corvanta.Backend.Accounts;
using Corvanta.Backend.Children;

namespace Corvanta.Backend.Analytics;

/// <summary>All that the game reports, kept as JSON until its child or parent is deleted.</summary>
sealed class Reports(Database database, TimeProvider time)
{
    /// <summary>What one kind of report may take of each family, and of nobody. Then the oldest go.</summary>
    const int Room = 16 << 20;

    // Adding up takes a while, so it is done only now and then: by chance, or after a start it would be every family's turn.
    const int BytesBetweenSums = 1 << 19;

    public void Keep(
        string kind,
        Fields report,
        string? parentId = null,
        string? childId = null,
        string? receipt = null
    )
    {
        var body = Sessions.Blank(report.ToJson());
        database.Run(
            $"""
            INSERT INTO reports (received_at, kind, parent, child, body, receipt)
            VALUES ({time.Stamp()}, {kind}, {parentId}, {childId}, {body}, {receipt})
            """
        );
        if (body.Length < Random.Shared.Next(BytesBetweenSums))
            return;
        database.Run(
            $"""
            DELETE FROM reports WHERE id IN (
                SELECT id FROM (
                    SELECT id, sum(octet_length(body)) OVER (ORDER BY id DESC) AS taken
                    FROM reports WHERE parent IS {parentId} AND kind = {kind}
                ) WHERE taken > {Room}
            )
            """
        );
    }

    /// <summary>To the children who have left a family, also if only one of its devices says so.</summary>
    public IEnumerable<JsonNode> FarewellsOf(Parent parent) =>
        Receipts($"SELECT receipt FROM reports WHERE parent = {parent.Id} AND kind IN ('farewell', 'hearsay')");

    public IEnumerable<JsonNode> FarewellsAmong(string[] known) =>
        Receipts(
            $"""
            SELECT receipt FROM reports
            WHERE kind = 'farewell' AND receipt IN (SELECT value FROM json_each({JsonSerializer.Serialize(known)}))
            """
        );

    /// <summary>Whether somebody was deleted here, or has left this family, as one of its devices says.</summary>
    public bool HasLeft(string id, Parent? parent) =>
        Roll.FarewellTo(id) is var farewell && (Has(farewell, parent) || FarewellsAmong([farewell]).Any());

    /// <summary>One family's receipt says nothing about another's report.</summary>
    public bool Has(string? receipt, Parent? parent) =>
        receipt != null
        && database.Number(
            $"SELECT EXISTS (SELECT 1 FROM reports WHERE receipt = {receipt} AND parent IS {parent?.Id})"
        ) == 1;

    IEnumerable<JsonNode> Receipts(FormattableString sql) =>
        database.Rows(sql).Select(row => (JsonNode)row.Text("receipt"));
}
