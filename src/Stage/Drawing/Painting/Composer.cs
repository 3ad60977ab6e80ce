/*
 * Draws the lineup of the current theatre into the list by way of the batch. Compose calls Begin,
 * which sorts the lineup and sets the clip, and then Shoot for each camera, which sets the camera,
 * view and lamp that all later drawing reads. Draw walks the members, goes down into groups and
 * opens and closes masked stretches of the list. Each such stretch runs in one order: BeginMasked,
 * the contents, BeginShapes, the shapes, EndMasked.
 */
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>Walks through the current theatre, camera by camera and back to front, and has everybody draw.</summary>
sealed class Composer(DrawList list, Batch batch)
{
    static readonly Rgba bareStage = "#FFF4DF";

    Lineup lineup = null!;
    Camera? camera;
    Matrix3x2 screenToWindow;
    Matrix3x2 view;
    Lamp? lamp;

    /// <summary>All that the child sees.</summary>
    public void Compose(Matrix3x2 toWindow, SKRectI area)
    {
        Begin(toWindow, area);
        batch.Wash(bareStage);
        // The cameras' pictures come first; what is on the screen lies over them, without camera
        // or lamp.
        foreach (var each in Theatre.Keep<Cameras>().Passes())
            Shoot(each);
        (camera, view, lamp) = (null, screenToWindow, null);
        Draw(lineup.OnScreen, Rgba.White);
    }

    /// <summary>What one camera sees, and nothing behind it.</summary>
    public void Compose(Matrix3x2 toWindow, SKRectI area, Camera only)
    {
        // Without the bare stage and the members on the screen; the camera's own background is
        // still washed in.
        Begin(toWindow, area);
        Shoot(only);
    }

    void Begin(Matrix3x2 toWindow, SKRectI area)
    {
        lineup = Theatre.Keep<Lineup>();
        lineup.Sort();
        (screenToWindow, batch.Clip) = (toWindow, area);
    }

    void Shoot(Camera? through)
    {
        camera = through;
        // From the world to the screen, then to the window. Without a camera the usual view holds,
        // and there is a lamp.
        view = (camera?.WorldToScreen() ?? Camera.UsualView) * screenToWindow;
        lamp = camera is { HasLamp: false } ? null : new Lamp(screenToWindow);
        if (camera?.Background is { } background)
            batch.Wash(background);
        Draw(lineup.World, Rgba.White);
    }

    // Neighbours under the same masks are cut together.
    void Draw(List<Sortable> members, Rgba tint)
    {
        // The first member of the run that is being masked, or null outside of one. It stands for
        // the whole run when the masks are drawn.
        Sortable? masked = null;
        foreach (var member in members)
        {
            // Only renderers are sorted out by layer here; a group is entered, and its members are
            // tested in turn. A skipped one does not end a run.
            if (member is Renderer && camera?.Shows(member.Object.Layer) == false)
                continue;
            // The old run has to be cut before a new one begins. If A and B share a mask and C has
            // none, A and B are cut together and C is drawn straight.
            if (masked != null && !AreMaskedAlike(masked, member))
            {
                CutByMasks(masked);
                masked = null;
            }
            if (masked == null && IsMasked(member))
            {
                list.BeginMasked(batch.Clip);
                masked = member;
            }
            DrawRevealed(member, tint);
        }
        // A run that lasts to the end has nobody after it to close it.
        if (masked != null)
            CutByMasks(masked);
    }

    void DrawRevealed(Sortable member, Rgba tint)
    {
        // The brush cuts this member alone, inside any masked run that is already open.
        var brush = member.RevealedBy;
        if (brush != null)
            list.BeginMasked(batch.Clip);
        if (member is Renderer renderer)
            Draw(renderer, tint);
        else
            Draw((SortingGroup)member, tint);
        if (brush == null)
            return;
        list.BeginShapes(Masking.Inside);
        DrawShape(brush, static (brush, batch) => brush.Draw(batch));
        list.EndMasked();
    }

    void Draw(SortingGroup group, Rgba tint)
    {
        var before = batch.Clip;
        // A turned group is clipped to the upright box around its rectangle. Intersecting keeps it
        // within the clip of the groups around it, which is put back at the end.
        if (group.Clip?.Transformed(group.Object.LocalToPlane * ViewOf(group)) is { } clip)
            batch.Clip = SKRectI.Intersect(before, SKRectI.Round(new(clip.Min.X, clip.Min.Y, clip.Max.X, clip.Max.Y)));
        if (group.Colour.A > 0 && batch.Clip is { Width: > 0, Height: > 0 })
            Draw(group.Members, tint * group.Colour);
        batch.Clip = before;
    }

    void Draw(Renderer renderer, Rgba tint)
    {
        // Everything is set anew for each renderer, because drawing a shape leaves the batch as a
        // mask without lamp or renderer.
        batch.Renderer = renderer;
        batch.Tint = tint;
        batch.Lamp = renderer.IsLit ? lamp : null;
        batch.IsMask = false;
        Guarded(renderer, static (renderer, batch) => renderer.Draw(batch));
    }

    void DrawShape<T>(T shape, Action<T, Batch> draw)
        where T : Component
    {
        (batch.Renderer, batch.Lamp, batch.IsMask) = (null, null, true);
        if (shape.IsAttached)
            Guarded(shape, draw);
    }

    void Guarded<T>(T component, Action<T, Batch> draw)
        where T : Component
    {
        // Set for each component, since under perspective the view depends on its depth.
        batch.View = ViewOf(component);
        Guard.Run(static call => call.draw(call.component, call.batch), (draw, component, batch), component);
    }

    Matrix3x2 ViewOf(Component component) =>
        camera is { Projection: Projection.Perspective }
            ? camera.WorldToScreen(component.Object.Position.Z) * screenToWindow
            : view;

    bool IsMasked(Sortable member)
    {
        // A member that shows inside is always masked, even if no mask covers it; one that shows
        // outside only if some mask does.
        if (member.Masking != Masking.Outside)
            return member.Masking == Masking.Inside;
        foreach (var mask in lineup.Masks)
            if (mask.Covers(member))
                return true;
        return false;
    }

    bool AreMaskedAlike(Sortable a, Sortable b)
    {
        if (a.Masking != b.Masking)
            return false;
        // Each mask must cover both or neither. Comparing with the first of a run is therefore
        // enough for all of it.
        foreach (var mask in lineup.Masks)
            if (mask.Covers(a) != mask.Covers(b))
                return false;
        return true;
    }

    void CutByMasks(Sortable member)
    {
        list.BeginShapes(member.Masking);
        foreach (var mask in lineup.Masks)
            if (mask.Covers(member))
                DrawShape(mask, static (mask, batch) => mask.Draw(batch));
        list.EndMasked();
    }
}
