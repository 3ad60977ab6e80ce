using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>The two looks of the game.</summary>
public enum Theme
{
    Halloween,
    Jungle,
}

/// <summary>All that one look has of its own.</summary>
abstract class Dressing
{
    public abstract Sheet Sheet { get; }

    /// <summary>Who waits for treats, to the left and to the right.</summary>
    public abstract Puppet[] Eaters { get; }

    /// <summary>The part of them that takes a treat, and where on it.</summary>
    public abstract (string Part, Vector2 Inside) Mouth { get; }

    public abstract Sprite Board { get; }

    /// <summary>It takes what nobody wants. Its foot is at (0, 0).</summary>
    public abstract Sprite Basket { get; }

    /// <summary>Whoever comes to the dance.</summary>
    public abstract Puppet Guest { get; }

    /// <summary>Treats swim, each on a leaf.</summary>
    public virtual bool IsWet => false;

    public static Dressing Of(Theme theme) => theme == Theme.Halloween ? new Street() : new Pond();

    /// <summary>Behind the two, and then what they stand behind.</summary>
    public abstract void PutBackground(StageObject stage);

    public abstract void PutForeground(StageObject stage, Func<float> passed);

    /// <summary>The last thing to be seen, after the dance.</summary>
    public abstract Story Rest(IReadOnlyList<Eater> eaters);

    /// <summary>A round board on a stick, for a wish.</summary>
    protected static void DrawBoard(SKCanvas c, string rim, int stick)
    {
        c.Cut(Box(-10, 84, 20, stick, 6), Colour.Kraft, 5, Wood(Colour.Bark, 5, .4f, true));
        c.Cut(Scallop(0, 0, 134, 18, .04f), rim, 9, Dots(Tone(rim, .4f), 5, 26, .6f));
        c.Cut(Oval(0, 0, 109), Colour.Cream, 3);
    }
}
