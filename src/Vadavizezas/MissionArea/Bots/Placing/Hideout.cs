using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>A piece of scenery as a bot uses it: where it stands between the sheets, and what of it may show.</summary>
sealed class Hideout(TagData tags)
{
    readonly SceneryPiece piece = tags.Object.Need<SceneryPiece>();

    public TagData Tags => tags;

    /// <summary>Where the feet are while it looks out, in the world.</summary>
    public Vector3 Lookout => piece.Peek;

    public float Size => piece.BotSize;

    public float Lean => piece.Lean + Angles.Between(0, piece.Object.Angle);

    public int Order => tags.SpriteRenderer.Order;

    public bool IsOnScreen => BotGenerator.IsOnScreen(piece.Head);

    /// <summary>For a bot that is on its way.</summary>
    public void Open() => (piece.IsOccupied, piece.IsAjar) = (true, true);

    public void Vacate() => (piece.IsOccupied, piece.IsAjar) = (false, false);

    /// <param name="outside">0 is covered, 1 looks out.</param>
    /// <returns>How far out it is: no farther than there is room.</returns>
    public float Hold(StageObject bot, float outside)
    {
        outside = MathF.Min(outside, piece.Room);
        (piece.IsOccupied, piece.IsAjar) = (true, outside > .02f);
        bot.Position = Vector3.Lerp(piece.Hide, piece.Peek, outside);
        bot.LocalScale = new(Size, Size, 1);
        return outside;
    }

    /// <summary>What may show of a bot, in the bot's own units.</summary>
    public Box OpeningFor(StageObject bot)
    {
        var (min, max) = piece.Opening;
        var feet = bot.Position.AsVector2();
        return new Box((min - feet) / Size, (max - feet) / Size);
    }

    public Tween Shake(bool twice) => piece.PunchTurn(twice ? 5 : 3, twice ? .9f : .45f, vibrato: twice ? 8 : 5);
}
