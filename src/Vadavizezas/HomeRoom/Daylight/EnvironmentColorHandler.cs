namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Tints the sprites of one part of a scene from a palette.</summary>
public sealed class EnvironmentColorHandler(params SpriteRenderer[] spriteRenderers) : Component
{
    EnvironmentColorData colorData = new();

    public void SetColorData(EnvironmentColorData data) => colorData = data;

    public void ApplySpriteColorData()
    {
        if (colorData.SpriteCount != spriteRenderers.Length)
        {
            Log.Error("Invalid Color Data!");
            return;
        }
        foreach (var (i, sprite) in spriteRenderers.Index())
            sprite.OrNone()?.Colour = colorData.GetColor(i);
    }

    public void CaptureSpriteColorData() => colorData.AddColorData(spriteRenderers);
}
