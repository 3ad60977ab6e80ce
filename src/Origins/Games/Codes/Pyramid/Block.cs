using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Codes.Pyramid.EPAudioDB;

namespace Corvanta.Games.Codes.Pyramid;

/// <summary>A stone with its number, or the place for one. Tapped, it says its number, so that a child can count along.</summary>
sealed class Block(BlockData data, float width) : InteractableObject
{
    const float SizeOfText = 0.92f;

    public static readonly Sheet Sheet = new("pyramid stones");

    static readonly Sprite stone = Sheet.Add("stone", c => DrawStone(c, "#F4DCAA"), lift: 9);
    static readonly Sprite bright = Sheet.Add("bright stone", c => DrawStone(c, "#FFF0CB"), lift: 9);
    static readonly Sprite gap = Sheet.Add("gap", c => DrawGap(c, "#8A5A48"));
    static readonly Sprite next = Sheet.Add("next gap", DrawNextGap);

    // As wide as it is drawn, in units.
    const float Drawn = 200f / 120;

    readonly SpriteRenderer picture = new(data.IsMissing ? gap : stone);
    readonly TextRenderer text = new(data.IsMissing ? "" : data.Item.Text, SizeOfText)
    {
        Order = 1,
        Colour = "#7A4A3A",
    };

    /// <summary>A place where a number is missing was tapped.</summary>
    public event Action? Asked;

    public BlockData Curriculum => data;

    public bool IsComplete { get; private set; } = !data.IsMissing;

    /// <summary>Its turn has come: what is there of the number can be seen.</summary>
    public void ShowSilhouette()
    {
        picture.Sprite = next;
        (text.Text, text.Colour) = (data.WithGap, "#F3D9AC");
        this.PunchScale(0.1f, 0.4f, vibrato: 4);
    }

    public void SetComplete()
    {
        IsComplete = true;
        picture.Sprite = stone;
        (text.Text, text.Colour) = (data.Item.Text, Colour.Coral);
        this.PunchScale(0.12f, 0.4f, vibrato: 4);
        Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2() - new Vector2(0, 0.6f));
    }

    /// <summary>It is being counted.</summary>
    public void Shine(bool isOn) =>
        picture.Sprite =
            isOn ? bright
            : IsComplete ? stone
            : picture.Sprite;

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        // All of it is in front of the dunes, also for a finger.
        Object.Add(new SortingGroup { Order = Desert.Wall + 4 });
        Object.Put("Stone", picture).Object.LocalScale = new Vector3(width / Drawn, 1, 1);
        Object.Put("Number", text);
        Object.Add(new BoxCollider { Size = new Vector2(width, Sphinx.Height / 120) });
    }

    protected override void OnStartPointerDown()
    {
        this.PunchScale(0.08f, 0.3f, vibrato: 4);
        if (IsComplete)
            data.Item.Audio.PlayAside();
        else
        {
            Sounds.BlockScaleUpDown.Play();
            Asked?.Invoke();
        }
    }

    static void DrawStone(SKCanvas c, string sand)
    {
        const float half = Sphinx.Height / 2 - 3;
        c.Cut(Poly(14, -98, -half, 98, -half + 2, 96, half, -96, half - 1), sand, 0, Flecks(Tone(sand, -.22f), 26, 6));
        c.Ink(D($"M-86 {half * .7f} V{-half * .76f} H82"), Tone(sand, .55f), 4, .6f);
    }

    static void DrawGap(SKCanvas c, string shade) =>
        c.Hole(Box(-96, -Sphinx.Height / 2 + 4, 192, Sphinx.Height - 8, 12), shade, 8);

    static void DrawNextGap(SKCanvas c)
    {
        c.Cut(Box(-102, -Sphinx.Height / 2 - 4, 204, Sphinx.Height + 8, 16), Colour.Marigold, 4);
        DrawGap(c, "#6E4638");
    }
}
