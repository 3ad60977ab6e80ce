namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>The string by which a bot holds a badge like a balloon.</summary>
sealed class Tether : Component
{
    SpriteRenderer line = null!;

    /// <summary>Without one, there is no string.</summary>
    public StageObject? Holder { get; set; }

    protected override void OnCreated() =>
        line = Object.Put("String", new SpriteRenderer(OfferPictures.String) { Order = -2, Enabled = false });

    protected override void LateUpdate()
    {
        line.Enabled = Holder.IsAlive();
        if (!line.Enabled)
            return;
        var way = Object.ToLocal(Holder!.Position).AsVector2();
        line.Object.LocalAngle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        line.Object.LocalScale = new(way.Length(), 1, 1);
    }
}
