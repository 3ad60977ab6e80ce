using SkiaSharp;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>One thing is looked for at a time. A cart comes along and shows it.</summary>
abstract class LandWithCart : Land
{
    protected LandWithCart(string sheet, params float[] standHeights)
        : base(sheet, standHeights)
    {
        Cart = Sheet.Add("cart", DrawCart, lift: 6);
        Bunting = Sheet.Add("bunting", c => Props.Bunting(c, -660, 0, 660, 0, 56, 17, 1.3f));
    }

    public Sprite Cart { get; }

    /// <summary>Both its ends are at the height of its pivot.</summary>
    public Sprite Bunting { get; }

    /// <summary>On the cart: where it shows what is looked for.</summary>
    public abstract Vector2 Patch { get; }

    /// <summary>On the cart: where it is loaded.</summary>
    public abstract Vector2 Rim { get; }

    protected abstract void DrawCart(SKCanvas c);
}
