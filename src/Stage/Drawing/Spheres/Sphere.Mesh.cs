/*
 * Builds the ball's triangles anew at each Draw: Outlook tells how a way from the centre is seen,
 * CornerAt makes a lit corner of it, and PatchesFor picks the copy of the map that a piece is cut
 * from. AddRim runs before AddNet, so that within one patch the net covers the rim's inner strip.
 * The arrays and patches are reused from one painting to the next, so they must be refilled before
 * they are read.
 */
namespace Corvanta.Stage;

// Its near side as triangles: a net of meridians over a soft rim.
public sealed partial class Sphere
{
    /// <summary>
    /// At 7.5 degrees a side, the slants within one piece differ by at most about 0.185, which
    /// keeps ReachOfAPiece wide enough; fewer columns or rows would need a larger reach.
    /// </summary>
    const int Columns = 48;
    const int Rows = 24;
    const int RimPieces = 96;
    const float RimWidth = 0.15f;
    const float Softness = 1.5f;

    // A piece that has a corner beyond the horizon reaches no farther.
    const float ReachOfAPiece = 0.2f;

    static readonly GlobePlace[] net =
    [
        .. from row in Enumerable.Range(0, Rows + 1)
        from column in Enumerable.Range(0, Columns + 1)
        select new GlobePlace(column * 360f / Columns - 180, 90 - row * 180f / Rows),
    ];
    static readonly Vector3[] ways = Array.ConvertAll(net, place => place.Direction);
    static readonly Vector3 towardsLamp = Vector3.Normalize(new Vector3(-0.5f, 0.6f, -0.75f));

    readonly NetCorner[] corners = new NetCorner[net.Length];
    readonly float[] slants = new float[net.Length];
    readonly Patches[] patches = [new(), new(), new()];

    protected internal override void Draw(Batch batch)
    {
        if (Map.Cutout is not { } cutout)
        {
            batch.Sprite(Map, Object.LocalToPlane, Colour);
            return;
        }
        var view = new Outlook(Ball, Radius * Object.Scale.X, Object.Position.Z, eye);
        patches[0].Begin(cutout.Texture, cutout.Source);
        for (var i = 0; i < smallMaps.Length; i++)
            patches[i + 1].Begin(smallMaps[i], smallMaps[i].Info.Rect);
        AddRim(view, Softness / batch.PixelsPerUnit(Matrix3x2.Identity));
        AddNet(view);
        // From the smallest copy to the full map, so that the sharper pieces lie on top where they
        // meet.
        for (var i = smallMaps.Length; i >= 0; i--)
            patches[i].Draw(batch);
    }

    void AddNet(in Outlook view)
    {
        for (var i = 0; i < net.Length; i++)
        {
            var way = Vector3.TransformNormal(ways[i], view.Turn);
            slants[i] = view.SlantOf(way);
            // A corner farther beyond the horizon keeps its stale value, which no piece that is
            // drawn reads.
            if (slants[i] >= 0)
                corners[i] = CornerAt(view, way, net[i]);
            else if (slants[i] > -ReachOfAPiece)
                corners[i] = CornerOnHorizon(view, view.OnHorizon(way), net[i].Longitude);
        }
        for (var row = 0; row < Rows; row++)
        for (var column = 0; column < Columns; column++)
        {
            var (a, c) = (row * (Columns + 1) + column, (row + 1) * (Columns + 1) + column);
            // One corner on the near side is enough to draw a piece, since its hidden corners have
            // been pulled onto the horizon.
            var nearest = Math.Max(Math.Max(slants[a], slants[a + 1]), Math.Max(slants[c], slants[c + 1]));
            if (nearest >= 0)
                PatchesFor(nearest).Add(corners[a], corners[a + 1], corners[c], corners[c + 1]);
        }
    }

    // Beyond the horizon it fades out within a pixel or two. Each piece has one colour of the map.
    void AddRim(in Outlook view, float softness)
    {
        // The ring closes, as the last piece ends at 360 degrees, where this one starts.
        var start = view.OnHorizon(Vector3.UnitX);
        for (var piece = 1; piece <= RimPieces; piece++)
        {
            var round = Angles.Direction(piece * 360f / RimPieces);
            var end = view.OnHorizon(new Vector3(round, 0));
            var place = view.PlaceOf(start);
            var (a, b) = (CornerAt(view, start, place), CornerAt(view, end, place));
            var (c, d) = (FadedOut(a, start), FadedOut(b, end));
            PatchesFor(0)
                .Add(CornerAt(view, Inside(view, start), place), CornerAt(view, Inside(view, end), place), a, b);
            PatchesFor(0).Add(a, b, c, d);
            start = end;
        }

        NetCorner FadedOut(NetCorner corner, Vector3 way) =>
            corner with
            {
                Position = corner.Position + Vector2.Normalize(way.AsVector2()) * softness,
                Colour = corner.Colour with { A = 0 },
            };

        static Vector3 Inside(in Outlook view, Vector3 edge) => Vector3.Normalize(edge + view.ToEye * RimWidth);
    }

    /// <summary>
    /// A slant of 0.3 asks for patch 1, but gets patch 0 while there are no small maps.
    /// </summary>
    Patches PatchesFor(float slant) =>
        patches[
            Math.Min(
                smallMaps.Length,
                slant > 0.5f ? 0
                    : slant > 0.25f ? 1
                    : 2
            )
        ];

    // The map ends at the date line, so a piece must not reach across that.
    NetCorner CornerOnHorizon(in Outlook view, Vector3 way, float near)
    {
        var place = view.PlaceOf(way);
        return CornerAt(view, way, place with { Longitude = near + Angles.Between(near, place.Longitude) });
    }

    NetCorner CornerAt(in Outlook view, Vector3 way, GlobePlace place)
    {
        // Runs from 0.6, where the dot product is -0.5 or less, up to 1 from 0.75 on. Blue falls
        // only to 0.68, so the shaded side turns bluish.
        var light = 0.6f + 0.4f * Math.Clamp(0.4f + 0.8f * Vector3.Dot(way, towardsLamp), 0, 1);
        return new NetCorner(view.Project(way), place, Colour * new Rgba(light, light, 0.2f + 0.8f * light));
    }
}
