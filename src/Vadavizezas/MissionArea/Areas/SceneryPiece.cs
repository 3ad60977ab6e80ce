using Corvanta.Look.Areas;
using SkiaSharp;

namespace Corvanta.MissionArea;

/// <summary>
/// A thing in the area that answers a touch with its small surprise, and has room for a bot between its sheets. The
/// bot needs the sorting order of the piece and the depth of <see cref="Hide"/>.
/// </summary>
public sealed class SceneryPiece(PieceSheet sheet) : Component, IPressed
{
    const float SheetDepth = 0.001f;
    const float SurpriseOut = 0.2f;
    const float SurpriseStays = 0.7f;
    const float SurpriseBack = 0.3f;
    const float GuestOut = 0.4f;
    const float SurpriseSeconds = SurpriseOut + SurpriseStays + SurpriseBack;

    // From a bot's feet to the middle of its face, at size 1.
    const float FaceHeight = 88;

    readonly SKRect opening = sheet.Place.Window?.TightBounds ?? new(-3000, -3000, 3000, sheet.Place.Floor);
    SpriteRenderer whole = null!;
    SpriteRenderer front = null!;
    PolygonCollider skin = null!;
    float surpriseLeft;

    /// <summary>From 0 to 1: how far a bot may look out. On a first visit, the pictures for it come a little later.</summary>
    public float Room { get; private set; } = sheet.CanMove ? 1 : 0;

    /// <summary>A bot is in it, so its front sheets are drawn once more, over the bot.</summary>
    public bool IsOccupied { get; set; }

    /// <summary>Its lid or door is open for the bot to look out.</summary>
    public bool IsAjar { get; set; }

    /// <summary>Where the feet of a hidden bot are, in the world.</summary>
    public Vector3 Hide => InWorld(sheet.Place.Hide);

    /// <summary>Where they are while it looks out.</summary>
    public Vector3 Peek => InWorld(sheet.Place.Peek);

    /// <summary>Where its face is then.</summary>
    public Vector3 Head => InWorld(FaceOf(sheet.Place));

    /// <summary>The scale of a bot that fits.</summary>
    public float BotSize => sheet.Place.Size * Object.Scale.Y;

    /// <summary>The angle of a bot that looks out.</summary>
    public float Lean => -sheet.Place.Lean * MathF.Sign(Object.Scale.X);

    /// <summary>What may show of a bot, in the world: its window, or else all that is above its floor.</summary>
    public Box Opening =>
        Box.Around(InWorld(new(opening.Left, opening.Top)).AsVector2(), default)
            .Including(Box.Around(InWorld(new(opening.Right, opening.Bottom)).AsVector2(), default));

    /// <summary>Where a peeking bot's face is, in the piece's pixels.</summary>
    public static SKPoint FaceOf(HidingPlace place) => place.Peek - new SKPoint(0, FaceHeight * place.Size);

    /// <summary>One that is out already stays out.</summary>
    public void Surprise() => surpriseLeft = SurpriseSeconds - SurpriseOut * Openness;

    void IPressed.OnPressed(Pointer pointer)
    {
        Surprise();
        Particles.Burst(Drift.Touch, pointer.InWorld);
    }

    protected override void OnCreated()
    {
        whole = Object.Need<SpriteRenderer>();
        front = Object.Put("Front", new SpriteRenderer { Enabled = false });
        front.Object.LocalPosition = new Vector3(0, 0, -2 * SheetDepth);
        Object.Add(skin = new PolygonCollider());
        Wear(sheet.Surprise[0]);
    }

    protected override void LateUpdate()
    {
        if (!sheet.CanMove)
            return;
        Room = MathF.Min(1, Room + Clock.Delta / GuestOut);
        surpriseLeft = MathF.Max(0, surpriseLeft - Clock.Delta);
        if (front.Enabled != IsOccupied)
            front.Enabled = IsOccupied;
        // Petals that have opened for a bot are touched, too.
        Wear(IsOccupied && IsAjar ? sheet.Ajar.Whole : sheet.Surprise[0]);
        if (!IsOccupied)
        {
            whole.Sprite = sheet.Surprise[(int)MathF.Ceiling(Openness * (sheet.Surprise.Count - 1))];
            return;
        }
        (whole.Sprite, front.Sprite) = IsAjar ? sheet.Ajar : sheet.Shut;
        (front.Order, front.Colour) = (whole.Order, whole.Colour);
    }

    float Openness =>
        Math.Clamp(MathF.Min((SurpriseSeconds - surpriseLeft) / SurpriseOut, surpriseLeft / SurpriseBack), 0, 1);

    void Wear(Sprite paper)
    {
        if (skin.Loops != paper.Outlines)
            skin.Loops = paper.Outlines;
    }

    Vector3 InWorld(SKPoint pixel) =>
        Object.ToWorld(new Vector3(new Vector2(pixel.X, -pixel.Y) / Screen.PixelsPerUnit, -SheetDepth));
}
