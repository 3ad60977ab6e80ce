namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>The braid on the part of the loop that has been flown.</summary>
public sealed class RingFill : Renderer
{
    const int Steps = 48;
    const float HalfWidth = 0.55f;

    /// <summary>How much of the loop it covers, from 0 to 1.</summary>
    public float Amount { get; set; }

    /// <summary>If not, it reaches back from the end of the loop.</summary>
    public bool Clockwise { get; set; } = true;

    public override Box LocalBounds => LoopPaper.Braid.Bounds;

    protected override void Draw(Batch batch)
    {
        if (Amount <= 0 || LoopPaper.Braid.Cutout is not { } braid)
            return;
        Span<MeshCorner> corners = stackalloc MeshCorner[2 * (Steps + 1)];
        for (var i = 0; i < corners.Length; i++)
        {
            var degrees = (Clockwise ? Ring.Whole : -Ring.Whole) * Amount * (i / 2) / Steps;
            var point = braid.Bounds.Closest(Ring.At(degrees, Ring.Radius + (i % 2 == 0 ? -HalfWidth : HalfWidth)));
            corners[i] = new MeshCorner(point, braid.TexelAt(point), Colour);
        }
        batch.Band(braid.Texture, corners, Object.LocalToPlane);
    }
}
