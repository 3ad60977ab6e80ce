using Corvanta.Backend.Accounts;

namespace Corvanta.Backend.Analytics;

/// <summary>All that the game reports and never asks back, kept as JSON until its child or parent is deleted.</summary>
sealed class Reports(Database database, TimeProvider time)
{
    public void Keep(string kind, Fields report, string? parentId = null, string? childId = null) =>
        database.Run(
            $"""
            INSERT INTO reports (received_at, kind, parent, child, body)
            VALUES ({time.Stamp()}, {kind}, {parentId}, {childId}, {Sessions.Blank(report.ToJson())})
            """
        );
}
