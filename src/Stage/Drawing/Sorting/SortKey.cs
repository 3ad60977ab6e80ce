/*
 * Compares field by field, and the first that differs decides. Z alone is turned round: with equal
 * layer and order, z 1 against z 2 gives 2.CompareTo(1), above 0, so z 1 is in front.
 */
namespace Corvanta.Stage;

/// <summary>A place among the members of one group. The greater is in front.</summary>
readonly record struct SortKey(int Layer, int Order, float Z, int Hierarchy, int Seat = 0)
{
    public static SortKey Of(Sortable? sorting, StageObject standing, int seat = 0) =>
        new(sorting?.SortingLayer.Rank ?? 0, sorting?.Order ?? 0, standing.Position.Z, standing.HierarchyOrder, seat);

    public int CompareTo(SortKey other) =>
        Layer != other.Layer ? Layer.CompareTo(other.Layer)
        : Order != other.Order ? Order.CompareTo(other.Order)
        : Z != other.Z ? other.Z.CompareTo(Z)
        : Hierarchy != other.Hierarchy ? Hierarchy.CompareTo(other.Hierarchy)
        : Seat.CompareTo(other.Seat);
}
