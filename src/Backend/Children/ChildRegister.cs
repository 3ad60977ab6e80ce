using Corvanta.Backend.Accounts;

namespace Corvanta.Backend.Children;

/// <summary>The only way from an id that a caller names to a child: through the child's own parent.</summary>
sealed class ChildRegister(Database database)
{
    public Child Demand(Parent parent, string id) =>
        new(
            database.Row($"SELECT * FROM children WHERE id = {id} AND parent = {parent.Id}")
                ?? throw Refusal.NotFound("child")
        );

    /// <summary>The same for a call that need not name a child.</summary>
    public Child? DemandIfNamed(Parent parent, string? id) => id is null ? null : Demand(parent, id);

    /// <summary>Oldest profile first: the game takes the last one for the child it has just made.</summary>
    public List<Child> Of(Parent parent) =>
        database
            .Rows($"SELECT * FROM children WHERE parent = {parent.Id} ORDER BY position")
            .ConvertAll(row => new Child(row));
}
