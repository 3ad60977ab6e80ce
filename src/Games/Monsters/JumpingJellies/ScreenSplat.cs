using System.Runtime.InteropServices;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>Jelly all over the screen. It wobbles, and wherever it is wiped, the room can be seen again.</summary>
sealed class ScreenSplat(Sprite picture) : Renderer
{
    /// <summary>What stands in front of it counts from here.</summary>
    public const int InFront = 200;

    const int Columns = 60;
    const int Rows = 40;
    const float SoftEdge = 0.35f;

    // Nobody has to search for the last drops.
    const float Enough = 0.9f;

    // Below are only drips. When the rest is clean, a child has done it.
    static readonly Box screen = Box.Around(
        Vector2.UnitY,
        (Screen.Size - new Vector2(120, 360)) / Screen.PixelsPerUnit
    );

    // How much paper is left at each corner of the mesh, from 0 to 1.
    readonly float[] left = new float[(Columns + 1) * (Rows + 1)];
    readonly MeshCorner[] corners = new MeshCorner[(Columns + 1) * (Rows + 1)];
    readonly List<ushort> triangles = [];
    Vector2? last;
    float wobble;

    public override Box LocalBounds => picture.Bounds;

    public bool IsWiped { get; private set; }

    /// <summary>From the middle of a stroke.</summary>
    public float Reach { get; set; } = 1.15f;

    /// <summary>An unseen thing where there is still something to wipe.</summary>
    public StageObject Dirt { get; private set; } = null!;

    public Beat Cover()
    {
        wobble = 1;
        Object.LocalScale = default;
        return this.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
    }

    /// <summary>From wherever the last stroke has come to.</summary>
    public void WipeTo(Vector2 place)
    {
        var from = last ?? place;
        last = place;
        var stroke = place - from;
        for (var i = 0; i < left.Length; i++)
        {
            var way = CornerAt(i) - from;
            var share = Vector2.Dot(way, stroke) / Math.Max(0.0001f, stroke.LengthSquared());
            var distance = Vector2.Distance(way, stroke * Math.Clamp(share, 0, 1));
            left[i] = Math.Min(left[i], Math.Clamp((distance - Reach) / SoftEdge, 0, 1));
        }
        wobble = Math.Max(wobble, 0.25f);
        Survey();
    }

    /// <summary>Ends a stroke. The next one leads to what is farthest away.</summary>
    public void Lift()
    {
        var (from, farthest) = (last ?? default, 0f);
        last = null;
        for (var i = 0; i < left.Length; i++)
        {
            var distance = Vector2.Distance(CornerAt(i), from);
            if (left[i] <= 0.5f || distance <= farthest || !screen.Contains(CornerAt(i)))
                continue;
            farthest = distance;
            Dirt.LocalPosition = new Vector3(CornerAt(i), 0);
        }
    }

    /// <summary>It slides off by itself.</summary>
    public Beat SlideOff()
    {
        wobble = 1;
        return this.MoveYTo(-13, 1.4f).Eased(Ease.InCubic).Then(Object.Destroy);
    }

    protected override void OnCreated()
    {
        Order = InFront;
        Array.Fill(left, 1);
        Dirt = new StageObject("Dirt", Object);
        Survey();
        Lift();
    }

    protected override void Update() => wobble *= MathF.Exp(-1.6f * Clock.Delta);

    protected override void Draw(Batch batch)
    {
        if (picture.Cutout is not { } cutout)
            return;
        var time = (float)Clock.Time;
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = CornerAt(i);
            var sway = new Vector2(MathF.Sin(1.3f * corner.Y + 11 * time), MathF.Cos(1.1f * corner.X + 9 * time));
            corners[i] = new(corner + 0.14f * wobble * sway, cutout.TexelAt(corner), Colour with { A = left[i] });
        }
        batch.Mesh(cutout.Texture, corners, CollectionsMarshal.AsSpan(triangles), Object.LocalToPlane);
    }

    Vector2 CornerAt(int i)
    {
        var share = new Vector2(i % (Columns + 1), i / (Columns + 1)) / new Vector2(Columns, Rows);
        return picture.Bounds.Min + share * picture.Bounds.Size;
    }

    // What is wiped need not be painted any more.
    void Survey()
    {
        triangles.Clear();
        for (var row = 0; row < Rows; row++)
        for (var column = 0; column < Columns; column++)
        {
            var i = row * (Columns + 1) + column;
            ReadOnlySpan<int> cell = [i, i + 1, i + Columns + 1, i + Columns + 2];
            if (left[cell[0]] + left[cell[1]] + left[cell[2]] + left[cell[3]] > 0)
                triangles.AddRange([
                    (ushort)cell[0],
                    (ushort)cell[1],
                    (ushort)cell[2],
                    (ushort)cell[1],
                    (ushort)cell[3],
                    (ushort)cell[2],
                ]);
        }
        var (seen, dirty) = (0, 0);
        for (var i = 0; i < left.Length; i++)
        {
            if (!screen.Contains(CornerAt(i)))
                continue;
            seen++;
            dirty += left[i] > 0.5f ? 1 : 0;
        }
        IsWiped = dirty <= (1 - Enough) * seen;
    }
}
