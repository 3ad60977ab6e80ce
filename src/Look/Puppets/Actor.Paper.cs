namespace Corvanta.Look;

// Where an actor's paper is: for drawing it, touching it, and pinning things to it.
public sealed partial class Actor
{
    readonly Sprite ground = puppet.Sheet[Puppet.GroundShadow];
    readonly List<(string Part, StageObject Pin)> pins = [];

    /// <summary>On the ground. Switch it off for one that flies, or stands on nothing.</summary>
    public bool HasShadow { get; set; } = true;

    public override Box LocalBounds
    {
        get
        {
            Box? all = null;
            foreach (var part in Rig.Puppet.ByDepth)
                if (Rig.SpriteOf(part)?.Bounds.Transformed(InUnits(Rig.PaperOf(part))) is { } box)
                    all = all?.Including(box) ?? box;
            return all ?? default;
        }
    }

    Rig Rig => mime.Rig;

    /// <summary>Whether it shows paper at a point of the world.</summary>
    public bool HasPaperAt(Vector2 world)
    {
        foreach (var part in Rig.Puppet.ByDepth)
            if (
                Rig.SpriteOf(part) is { } sprite
                && Matrix3x2.Invert(InUnits(Rig.PaperOf(part)) * Object.LocalToPlane, out var back)
                && sprite.HasPaperAt(Vector2.Transform(world, back))
            )
                return true;
        return false;
    }

    /// <summary>Where the pivot of a part is in the world, as in "handR".</summary>
    public Vector2 PlaceOf(string part) => (BoneOf(part) * Object.LocalToPlane).Translation;

    /// <summary>The look that a part shows now, as "happy" of the "eyes".</summary>
    public string LookOf(string part)
    {
        var shown = Shown(part);
        return shown.Looks[Rig.LookOf(shown)];
    }

    /// <summary>A child object that moves and turns with a part: <c>pellix.Pin("handR").Put("Key", key)</c>.</summary>
    public StageObject Pin(string part)
    {
        pins.RemoveAll(each => each.Pin.IsDestroyed);
        if (pins.Find(each => each.Part == part).Pin is { } known)
            return known;
        pins.Add((puppet.Need(part).Name, new StageObject(part, Object)));
        MovePins();
        return pins[^1].Pin;
    }

    protected override void Draw(Batch batch)
    {
        var toWorld = Object.LocalToPlane;
        if (HasShadow && mime.Shadow is var (place, strength))
            batch.Sprite(ground, place * toWorld, Colour with { A = Colour.A * strength });
        DrawPaper(batch);
    }

    /// <summary>Without its shadow.</summary>
    internal void DrawPaper(Batch batch)
    {
        var toWorld = Object.LocalToPlane;
        foreach (var part in Rig.Puppet.ByDepth)
            if (Rig.SpriteOf(part) is { } sprite)
                batch.Sprite(sprite, InUnits(Rig.PaperOf(part)) * toWorld, Colour);
    }

    Matrix3x2 InUnits(in Matrix3x2 pixels) =>
        Mime.UnitsToPixels * pixels * Mime.PixelsToUnits * Matrix3x2.CreateScale(FacesLeft ? -1 : 1, 1);

    Matrix3x2 BoneOf(string part) => InUnits(Rig.BoneOf(Shown(part)));

    // A profile has fewer parts: the nearest one that it has stands in.
    PuppetPart Shown(string name)
    {
        for (var part = puppet.Need(name); part.On >= 0; part = puppet.Parts[part.On])
            if (Rig.Puppet.IndexOf(part.Name) is >= 0 and var i)
                return Rig.Puppet.Parts[i];
        return Rig.Puppet.Parts[0];
    }

    void MovePins()
    {
        foreach (var (part, pin) in pins)
        {
            var bone = BoneOf(part);
            pin.LocalPosition = new Vector3(bone.Translation, 0);
            pin.LocalAngle = float.RadiansToDegrees(MathF.Atan2(-bone.M21, bone.M22));
            pin.LocalScale = new Vector3(FacesLeft ? -1 : 1, 1, 1);
        }
    }
}
