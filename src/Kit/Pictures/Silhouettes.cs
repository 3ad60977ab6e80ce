using Corvanta.Look.Paper;

namespace Corvanta;

/// <summary>A picture that lies face down: only its shape tells what it is. No pixels are copied for it.</summary>
public static class Silhouettes
{
    /// <summary>Plum, unless another colour is given.</summary>
    public static T AsSilhouette<T>(this T picture, Rgba? colour = null)
        where T : Renderer
    {
        (picture.Effect, picture.Colour) = (Effect.Silhouette, colour ?? Colour.Plum);
        return picture;
    }

    /// <summary>It is turned over like a card, springs up a little, and shows its colours.</summary>
    public static Tween TurnFaceUp(this Renderer picture, float seconds = 0.6f)
    {
        var size = picture.Object.LocalScale.AsVector2();
        return picture
            .ScaleTo(size * new Vector2(0, 1.15f), seconds * 0.35f)
            .Eased(Ease.InQuad)
            .Then(() => (picture.Effect, picture.Colour) = (null, Rgba.White))
            .Then(picture.ScaleTo(size, seconds * 0.65f).Eased(Ease.OutBack));
    }
}
