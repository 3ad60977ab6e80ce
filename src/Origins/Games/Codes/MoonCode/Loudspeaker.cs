using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Codes.MoonCode.MoonSounds;

namespace Corvanta.Games.Codes.MoonCode;

/// <summary>It reads the codes out, with a lamp for right and one for not yet. Tapped, it says the code again.</summary>
sealed class Loudspeaker : InteractableObject
{
    public static readonly Sheet Sheet = new("moon speaker");

    const string Shell = "#E7903C";

    static readonly Sprite mast = Sheet.Add("mast", DrawMast, lift: 9);
    static readonly Sprite cone = Sheet.Add("cone", c => c.Cut(Oval(0, 0, 26), Colour.Coral, 0), lift: 5);
    static readonly Sprite waves = Sheet.Add("waves", DrawWaves, lift: 4);
    static readonly Sprite red = Sheet.Add("red", c => DrawLamp(c, Colour.Coral));
    static readonly Sprite green = Sheet.Add("green", c => DrawLamp(c, Colour.Leaf));

    static readonly Vector2 middle = new(0, 4.1f);
    static readonly Vector2 lamps = new(0.58f, 4.9f);

    readonly Springy spring = new();
    readonly SpriteRenderer heart = new(cone) { Order = MoonBase.People + 1 };
    readonly SpriteRenderer ripples = new(waves) { Order = MoonBase.People };
    readonly SpriteRenderer redLamp = new(red) { Order = MoonBase.People + 1 };
    readonly SpriteRenderer greenLamp = new(green) { Order = MoonBase.People + 1 };
    Tween? beating;

    /// <summary>A child wants to hear it once more.</summary>
    public event Action? Asked;

    public bool IsTalking
    {
        set
        {
            beating?.Kill();
            ripples.Object.IsOn = value;
            heart.Object.LocalScale = Vector3.One;
            if (value)
                beating = heart.ScaleTo(1.5f, 0.14f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        }
    }

    /// <summary>Green for right, red for not yet, neither for none.</summary>
    public void Light(bool? isRight)
    {
        redLamp.Object.IsOn = isRight == false;
        greenLamp.Object.IsOn = isRight == true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(spring);
        Object.Put("Mast", new SpriteRenderer(mast) { Order = MoonBase.People });
        Object.Put("Heart", heart, middle);
        Object.Put("Waves", ripples, middle);
        Object.Put("Red", redLamp, lamps with { X = -lamps.X });
        Object.Put("Green", greenLamp, lamps);
        IsTalking = false;
        Light(null);
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        Sounds.SFX_Tap.Play();
        Asked?.Invoke();
    }

    static void DrawMast(SKCanvas c)
    {
        const float height = 500;
        c.Ground(0, 0, 150);
        c.Cut(Poly(6, -70, 0, -40, -34, 40, -34, 70, 0), Tone(Shell, -.3f), 6);
        c.Cut(Box(-12, -height, 24, height - 20, 4), Colour.Kraft, 6, Wood(Colour.Bark, 7, .4f, true));
        c.Cut(Box(-112, -height - 120, 224, 218, 40), Shell, 11, Dots(Tone(Shell, .25f), 4, 28, .4f));
        c.Cut(Oval(0, 8 - height, 84), Colour.Cream, 4);
        using (c.InHole(Oval(0, 8 - height, 70), "#2A3550", 8))
        {
            for (var ring = 3; ring > 0; ring--)
                c.Ink(Oval(0, 8 - height, ring * 18), Colour.Egg, 4, .45f);
        }
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 70, -height - 88, 17), Tone(side < 0 ? Colour.Coral : Colour.Leaf, -.4f), 3);
    }

    static void DrawWaves(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            for (var wave = 0; wave < 2; wave++)
            {
                var arc = D(
                    $"M{side * (136 + wave * 30)} {-34 - wave * 14} Q{side * (158 + wave * 34)} 0 {side * (136 + wave * 30)} {34 + wave * 14}"
                );
                c.Cut(Strip(arc, 11), Colour.Cream, 0);
            }
    }

    static void DrawLamp(SKCanvas c, string colour)
    {
        Backdrop.Glow(c, 0, 0, 80, .6f);
        c.Cut(Oval(0, 0, 17), Tone(colour, .25f), 3);
    }
}
