namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Strips of paper that bend.</summary>
static class Bands
{
    /// <param name="corners">One from each edge in turn.</param>
    public static void Band(
        this Batch batch,
        Texture texture,
        scoped ReadOnlySpan<MeshCorner> corners,
        in Matrix3x2 place
    )
    {
        Span<ushort> triangles = stackalloc ushort[3 * (corners.Length - 2)];
        for (var i = 0; i < triangles.Length; i++)
            triangles[i] = (ushort)(i / 3 + i % 3);
        batch.Mesh(texture, corners, triangles, place);
    }
}
