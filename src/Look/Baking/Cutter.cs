namespace Corvanta.Look;

/// <summary>Turns one drawing into pixels: the picture and, for a loose part, its shadow.</summary>
static class Cutter
{
    // So far from its pivot a drawing without an area is looked for.
    const float NearReach = 640;
    const float FarReach = 3200;
    const float RoomForShadows = 48;

    public static (Scrap Picture, Scrap? Shadow) Cut(Recipe recipe, float scale)
    {
        var lift = recipe.Sprite.Lift;
        using var silhouette = lift > 0 || recipe.Area == null ? Silhouette(recipe) : null;
        var margin = lift > 0 ? 2 : RoomForShadows;
        var area = recipe.Area ?? SKRect.Inflate(Measure(silhouette!), margin, margin);
        var picture = new Scrap(area, scale, canvas => Paint(canvas, recipe, lift > 0 ? silhouette : null));
        if (recipe.IsCropped)
            picture.Crop();
        return (picture, lift > 0 ? Shadow(silhouette!, picture.Area, lift, scale) : null);
    }

    /// <summary>A blank card, drawn with nothing that could fail.</summary>
    public static Scrap StandIn(float scale)
    {
        var card = new SKRect(-60, -60, 60, 60);
        using var paper = new SKPaint { Color = Rgb(Colour.Sand), IsAntialias = true };
        return new Scrap(card, scale, canvas => canvas.DrawRoundRect(card, 16, 16, paper));
    }

    static SKPicture Silhouette(Recipe recipe)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(recipe.Area ?? Around(FarReach));
        DrawFlat(canvas, recipe.Draw);
        return recorder.EndRecording();
    }

    // First from afar, since a drawing may have parts that lie apart.
    static SKRect Measure(SKPicture silhouette)
    {
        var whole = Measure(silhouette, FarReach) ?? SKRect.Empty;
        return Around(NearReach).Contains(whole) ? Measure(silhouette, NearReach) ?? whole : whole;
    }

    static SKRect? Measure(SKPicture silhouette, float reach)
    {
        using var small = new Scrap(Around(reach), 160 / reach, canvas => canvas.DrawPicture(silhouette));
        return small.Crop() ? small.Area : null;
    }

    static SKRect Around(float reach) => new(-reach, -reach, reach, reach);

    static void Paint(SKCanvas canvas, Recipe recipe, SKPicture? outline)
    {
        var saved = canvas.Save();
        DrawHanging(canvas, recipe.Hang, recipe.Draw);
        canvas.RestoreToCount(saved);
        if (outline == null)
            return;
        // The shadows between its sheets stay, the outer one goes.
        using var trim = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.SaveLayer(trim);
        canvas.DrawPicture(outline);
        canvas.Restore();
    }

    static Scrap Shadow(SKPicture silhouette, SKRect area, float lift, float scale)
    {
        var blur = 0.8f + lift / 2;
        using var white = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn);
        using var soft = SKImageFilter.CreateBlur(blur, blur);
        using var paint = new SKPaint { ColorFilter = white, ImageFilter = soft };
        // A blurred shape needs few pixels.
        return new Scrap(
            SKRect.Inflate(area, 3 * blur, 3 * blur),
            Math.Min(scale, 2 / blur),
            canvas =>
            {
                canvas.SaveLayer(paint);
                canvas.ClipRect(area);
                canvas.DrawPicture(silhouette);
                canvas.Restore();
            }
        );
    }
}
