namespace Corvanta;

/// <summary>Gives a bot's silhouette the bot's own parts, all but the first two.</summary>
public sealed class BotSilhouetteHandler(
    IReadOnlyList<SpriteRenderer> botSprites,
    IReadOnlyList<SpriteRenderer> silhouetteRenderer
) : Component
{
    protected override void OnFirstFrame()
    {
        foreach (var (shape, part) in silhouetteRenderer.Zip(botSprites.Skip(2)))
            shape.Sprite = part.Sprite;
    }
}
