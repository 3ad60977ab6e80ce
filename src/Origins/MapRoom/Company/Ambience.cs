namespace Corvanta.MapRoom;

/// <summary>The light in the room.</summary>
sealed class Ambience(SpriteRenderer wall) : Component
{
    static readonly Rgba night = new(0.5f, 0.48f, 0.62f);
    static readonly Rgba alert = new(1, 0.62f, 0.6f);

    /// <summary>The lamps go on.</summary>
    public Beat WakeUp() => wall.TintTo(Rgba.White, 1.2f);

    /// <summary>Nobody has come in yet.</summary>
    public void Sleep()
    {
        Tweens.Of(wall).Kill();
        wall.Colour = night;
    }

    /// <summary>The globe is locked. Stones are coming, in a friendly red.</summary>
    public void Alert()
    {
        SFXPlayer.Play("RedAlarm");
        wall.TintTo(alert, 0.9f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        DialoguePlayer.Instance?.PlayBossLoop();
    }
}
