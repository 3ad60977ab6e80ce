using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>A word such as "it" has no picture. So its letters come to life themselves, with eyes and boots.</summary>
sealed class LivingWord(string text, float size, int order) : Component
{
    const float EyesApart = 0.3f;
    const float InLetters = 0.08f;

    public static readonly Sheet Sheet = new("living-word");

    static readonly Sprite openEye = Sheet.Add("open eye", c => DrawEye(c, "open"), lift: 5);
    static readonly Sprite shutEye = Sheet.Add("shut eye", c => DrawEye(c, "shut"), lift: 5);
    static readonly Sprite boot = Sheet.Add("boot", DrawBoot, lift: 4);

    readonly List<SpriteRenderer> eyes = [];

    protected override void OnCreated()
    {
        var letters = new TextRenderer(text, 1)
        {
            Area = new Vector2(size, 0.8f * size),
            AutoSize = (0.4f, 0.8f * size),
            Wraps = false,
            Level = Level.Midline,
            Colour = Colour.Coral,
            OutlineColour = Colour.Cream,
            OutlineWidth = 0.06f,
            Order = order + 1,
        };
        Object.Put("Letters", letters);
        var ink = letters.LocalBounds;
        foreach (var side in (int[])[-1, 1])
        {
            var foot = new Vector2(side * Math.Max(0.24f, 0.24f * ink.Width), ink.Min.Y + InLetters);
            Object.Put("Boot", new SpriteRenderer(boot) { Order = order }, foot);
            var eye = new SpriteRenderer(openEye) { Order = order + 2 };
            eyes.Add(Object.Put("Eye", eye, new Vector2(side * EyesApart, ink.Max.Y + InLetters)));
        }
        StartRoutine(Blink());
    }

    Story Blink()
    {
        while (true)
        {
            eyes.ForEach(eye => eye.Sprite = openEye);
            yield return Wait.Seconds(Chance.Range(1.4f, 3.2f));
            eyes.ForEach(eye => eye.Sprite = shutEye);
            yield return Wait.Seconds(0.14f);
        }
    }

    static void DrawEye(SKCanvas c, string mood)
    {
        c.Cut(Oval(0, 0, 35, 37), Colour.Cream, 5);
        Faces.Eye(c, 0, -2, 20, mood);
    }

    static void DrawBoot(SKCanvas c)
    {
        c.Cut(Strip(D("M0 -12 V24"), 15), Colour.Plum, 3);
        c.Cut(D("M-20 48 Q-20 20 2 20 Q26 22 30 48Z"), Colour.Marigold, 4);
    }
}
