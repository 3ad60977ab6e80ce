namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>Sorts its object's picture so far before another, whenever it is switched on.</summary>
public sealed class BotLayerFixer(Sortable target, int addition) : Component
{
    protected override void OnEnabled() => Object.Need<SpriteRenderer>().Order = target.Order + addition;
}
