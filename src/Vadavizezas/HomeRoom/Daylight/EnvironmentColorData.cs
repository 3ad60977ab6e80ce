namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The palette of one part of a scene: a tint for each of its sprites.</summary>
public sealed class EnvironmentColorData(params Rgba[] tints)
{
    public int SpriteCount => tints.Length;

    public int ColorCount => tints.Distinct().Count();

    public Rgba GetColor(int spriteIndex) => tints[spriteIndex];

    /// <summary>Takes the tints that these have now, in place of its own.</summary>
    public void AddColorData(IEnumerable<SpriteRenderer> sprites)
    {
        tints = [.. sprites.Select(sprite => sprite.Colour)];
        Log.Info($"{SpriteCount} sprites with {ColorCount} unique colors captured!");
    }
}
