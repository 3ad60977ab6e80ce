using Corvanta.Backend.Accounts;

namespace Corvanta.Backend.Analytics;

/// <summary>All that the game reports and never asks back, kept as JSON until its child or parent is deleted.</summary>
sealed class Reports(Database database, TimeProvider time)
{
    public void Keep(
        string kind,
        Fields report,
        string? parentId = null,
        string? childId = null,
        string? receipt = null
    ) =>
        database.Run(
            $"""
            INSERT INTO reports (received_at, kind, parent, child, body, receipt)
            VALUES ({time.Stamp()}, {kind}, {parentId}, {childId}, {Sessions.Blank(report.ToJson())}, {receipt})
            """
        );

    public bool Has(string? receipt) =>
        receipt != null && database.Number($"SELECT EXISTS (SELECT 1 FROM reports WHERE receipt = {receipt})") == 1;
}
