namespace Corvanta.Look;

/// <summary>A reference picture of a scene: the drawings of a sheet, and puppets stopped after some seconds.</summary>
sealed class Tableau(SKCanvas c, Sheet sheet, float seconds)
{
    public void Prop(string name, float x = 0, float y = 0, float scale = 1) =>
        Prop(name, Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(x, y));

    public void Prop(string name, Matrix3x2 place) => Paint(sheet.RecipeOf(name), place);

    /// <summary>A puppet with its feet at (x, y), in a motion that began at a second of the scene.</summary>
    public void Actor(
        Puppet puppet,
        float x,
        float y,
        float scale,
        string motion = "idle",
        float from = 0,
        string wear = "",
        bool shadow = true,
        float sink = 1
    )
    {
        var mime = new Mime(puppet, new Random((int)(x * 7 + y))) { Sink = sink };
        foreach (var look in wear.Split(' '))
            mime.Wear(look);
        // Without a place in the world nothing trails, so that it makes no difference whether the sheet is loaded.
        for (var frame = 0; frame < seconds * Clock.FramesPerSecond; frame++)
        {
            if (frame == (int)(from * Clock.FramesPerSecond) && motion != mime.Motion.Name)
                mime.Play(puppet.Clip(motion));
            mime.Step(Clock.UnscaledDelta, default);
        }
        var place = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(x, y);
        if (shadow)
            Paint(puppet.Sheet.RecipeOf(Puppet.GroundShadow), mime.Shadow.Place * place, mime.Shadow.Strength);
        foreach (var part in mime.Rig.Puppet.ByDepth)
            if (mime.Rig.SpriteOf(part) is { } sprite)
                Paint(puppet.Sheet.RecipeOf(sprite.Name), mime.Rig.PaperOf(part) * place);
    }

    // In a layer of its own, so that holes cut only this drawing.
    void Paint(Recipe recipe, Matrix3x2 place, float strength = 1)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * strength)) };
        var saved = c.Save();
        c.Concat(Puppet.ForCanvas(place));
        if (recipe.Area is { } area)
            c.ClipRect(area);
        c.SaveLayer(paint);
        recipe.Draw(c);
        c.RestoreToCount(saved);
    }
}
