namespace Corvanta.Look.Widgets;

/// <summary>An ink ribbon along its panel's edge, round whose corners a marigold running stitch creeps.</summary>
sealed class FocusRibbon(float radius) : Renderer
{
    const float Thickness = 15;
    const float StitchThickness = 6;
    const float StitchGap = 30;
    const float PixelsASecond = 14;
    const int PiecesInCorner = 10;

    static readonly Rgba ink = Paper.Colour.Ink;
    static readonly Rgba thread = Paper.Colour.Marigold;

    public override Box LocalBounds => this.Panel().Box.Grown(Thickness / 2);

    /// <summary>Puts one around a part of a control, and makes it that control's mark.</summary>
    /// <param name="radius">Of the part's corners.</param>
    public static void Tie(Control control, IPlaced part, float radius, float gap)
    {
        var ribbon = part.Put("Focus", Panel.Whole(-gap), new FocusRibbon(radius + gap));
        control.FocusMark = ribbon.Object;
    }

    protected override void Draw(Batch batch)
    {
        var inner = this.Panel().Box.Grown(-radius);
        var (corner, around) = (radius * MathF.PI / 2, 2 * (inner.Width + inner.Height + radius * MathF.PI));
        var way = 0f;
        for (var side = 0; side < 4; side++)
        {
            Lay(way, way += side % 2 == 0 ? inner.Height : inner.Width, Thickness, ink);
            for (var piece = 0; piece < PiecesInCorner; piece++)
                Lay(way, way += corner / PiecesInCorner, Thickness, ink);
        }
        var gap = around / MathF.Round(around / StitchGap);
        var crept = (float)(Clock.UnscaledTime * PixelsASecond % gap);
        for (way = gap - crept; way < around + gap / 2 - crept; way += gap)
            Lay(way % around, (way + gap * .42f) % around, StitchThickness, thread);

        void Lay(float from, float to, float thickness, Rgba colour) =>
            Dash(batch, PointAt(inner, from), PointAt(inner, to), thickness, colour);
    }

    // Anticlockwise, from the lower end of the right side.
    Vector2 PointAt(Box inner, float way)
    {
        for (var side = 0; ; side++)
        {
            var (outwards, onwards) = (Angles.Direction(90 * side), Angles.Direction(90 * side + 90));
            var end = inner.Centre + (outwards + onwards) * inner.Size / 2;
            way -= side % 2 == 0 ? inner.Height : inner.Width;
            if (way <= 0)
                return end + outwards * radius + onwards * way;
            if (way <= radius * MathF.PI / 2)
                return end + Angles.Direction(90 * side + float.RadiansToDegrees(way / radius)) * radius;
            way -= radius * MathF.PI / 2;
        }
    }

    void Dash(Batch batch, Vector2 from, Vector2 to, float thickness, Rgba colour)
    {
        var height = ButtonPaper.Dash.Bounds.Height;
        var scale = thickness / height;
        var area = Stage.Box.Around(Vector2.Zero, new Vector2(Vector2.Distance(from, to) / scale + height, height));
        var place = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(MathF.Atan2(to.Y - from.Y, to.X - from.X));
        place.Translation = (from + to) / 2;
        batch.Sprite(ButtonPaper.Dash, area, SpriteFill.Sliced, place * Object.LocalToPlane, colour * Colour);
    }
}
