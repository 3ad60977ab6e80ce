namespace Corvanta.MapRoom;

/// <summary>How a globe is turned and seen for each place. An unknown name has an empty record.</summary>
public sealed record CoordinatesDB(
    IReadOnlyList<CoordinatesDB.Coordinate> zoomCoordinates,
    IReadOnlyList<CoordinatesDB.Location> locations
)
{
    public Coordinate GetCoordinate(string name) => zoomCoordinates.FirstOrDefault(each => each.name == name);

    public Location GetLocation(string name) => locations.FirstOrDefault(each => each.name == name);

    public readonly record struct Coordinate(string? name, Vector3 rotation, Vector3 scale, float fieldOfView);

    public readonly record struct Location(string? name, Vector3 rotation);
}
