namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>The place of one part in the row. It begins apart from its neighbours, and can close up to them.</summary>
sealed class BlockPivot(Vector2 joined) : Component
{
    public Tween ReturnToOrigin(float seconds) => this.MoveTo(joined, seconds, local: true).Eased(Ease.InBack);
}
