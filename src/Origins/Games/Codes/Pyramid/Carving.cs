using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Codes.Pyramid.EPAudioDB;

namespace Corvanta.Games.Codes.Pyramid;

/// <summary>The part of the stone on which the child writes. Its finger may slip anywhere on the stone.</summary>
sealed class Carving() : WritingSheet(Desert.Crane + 1, brush, new(3.6f, -1.9f))
{
    // A digit here is as tall as those that are there already.
    const float Size = 0.82f;

    // A third of a digit.
    const float Lowest = 1.1f;

    public static readonly Sheet Sheet = new("carving");

    static readonly Sprite brush = Sheet.Add("brush", DrawBrush, lift: 9);
    static readonly Sprite digit = Sheet.Add("room for a digit", c => DrawRoom(c, 300));
    static readonly Sprite number = Sheet.Add("room for a number", c => DrawRoom(c, 620));
    static readonly Vector2 stone = new(5.3f, 3.8f);

    // What comes off the stone falls down.
    static readonly ParticleKind dust = ParticleKind.Dust with
    {
        Colours = ["#D9B36A", "#E7C591", Colour.Cream],
        Area = new Vector2(0.2f),
        Lifetime = (0.5f, 0.9f),
        Size = (0.14f, 0.36f),
        Speed = (0.5f, 2.5f),
        Gravity = 9,
    };

    // Between two grains, on the way of the finger.
    const float Grain = 0.09f;

    readonly Particles chips = new(dust) { Order = Desert.Crane + 30 };
    readonly BoxCollider reach = new();
    readonly SpriteRenderer room = new(digit) { Order = Desert.Crane + 1 };

    public override Rgba Ink => Colour.Coral;

    protected override Rgba Shown => Colour.Rose;

    protected override Rgba Faint => "#E7C591";

    protected override Rgba Proud => Colour.Marigold;

    /// <summary>A finger has only slipped: by so little, nobody can mean a number.</summary>
    public bool IsSlip =>
        Strokes.SelectMany(line => line).Select(point => point.Y).ToList() is var heights
        && heights.Max() - heights.Min() < Lowest;

    public void MakeRoom(Vector2 place, int digits)
    {
        room.Sprite = digits > 1 ? number : digit;
        Object.LocalPosition = new Vector3(place, 0);
        Object.LocalScale = new Vector3(Size);
        (reach.Size, reach.Offset) = (stone / Size, -place / Size);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(room);
        Object.Add(reach);
        Object.Put("Chips", chips);
    }

    // Also while it is wiped, and the lines run back.
    protected override void Update()
    {
        if (Tip is not { } tip || Vector2.Distance(tip, chips.Object.LocalPosition.AsVector2()) < Grain)
            return;
        chips.Object.LocalPosition = new Vector3(tip, 0);
        chips.Throw(2);
    }

    protected override void Sound(PenSound sound)
    {
        switch (sound)
        {
            case PenSound.Writes:
                Sounds.BlockCarving.Play();
                break;
            case PenSound.Rests:
                Sounds.BlockCarving.FadeOut(0.2f);
                break;
            case PenSound.Calls:
                Sounds.BlockScaleUpDown.Play();
                break;
            case PenSound.EraserComes:
                Sounds.PopUp.Play();
                break;
            case PenSound.EraserGoes:
                Sounds.PopDown.Play();
                break;
            case PenSound.Erases:
                Sounds.Erase.Play();
                break;
        }
    }

    static void DrawRoom(SKCanvas c, float width) => c.Hole(Box(-width / 2, -300, width, 512, 30), "#EFD6A2", 7);

    static void DrawBrush(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 84, 14, .04f), Colour.Cream, 0);
        c.Cut(Move(Box(-9, -62, 18, 70, 8), 0, 0, 1, 28), Colour.Coral, 3);
        c.Cut(
            Move(Poly(6, -26, 4, 26, 4, 36, 50, -36, 50), 0, 0, 1, 28),
            Colour.Marigold,
            3,
            Stripes(Colour.Bark, 3, 10, 90, .5f)
        );
    }
}
