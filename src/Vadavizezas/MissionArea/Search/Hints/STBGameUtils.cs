using Corvanta.Dovodizudud.BotSystem;

namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>The outline of a piece of scenery, and the way to the nearest bot.</summary>
public static class STBGameUtils
{
    // In shares of half the view.
    const float NearEnough = .6f;
    const float StopsShort = .25f;

    /// <summary>Points of the world around its paper, but for those in the excluded areas.</summary>
    public static List<Vector2> GetBestHidingPointsOnSprite(SpriteRenderer picture, List<Box>? excluded = null)
    {
        var points = GetPhysicsVerticesForSprite(picture) is [_, ..] outline
            ? outline
            : GetMeshVerticesForSprite(picture);
        return points.FindAll(point => excluded?.Exists(area => area.Contains(point)) != true);
    }

    /// <summary>The middle of each stretch of its outlines, which are not closed.</summary>
    public static List<Vector2> GetPhysicsVerticesForSprite(SpriteRenderer picture)
    {
        var flip = new Vector2(picture.FlipX ? -1 : 1, picture.FlipY ? -1 : 1);
        return
        [
            .. from loop in picture.Sprite?.Outlines ?? []
            from stretch in loop.Zip(loop.Skip(1))
            select Vector2.Transform(flip * (stretch.First + stretch.Second) / 2, picture.Object.LocalToPlane),
        ];
    }

    /// <summary>Its four corners.</summary>
    public static List<Vector2> GetMeshVerticesForSprite(SpriteRenderer picture)
    {
        var (min, max) = picture.LocalBounds;
        List<Vector2> corners = picture.Sprite == null ? [] : [min, new(max.X, min.Y), max, new(min.X, max.Y)];
        return corners.ConvertAll(corner => Vector2.Transform(corner, picture.Object.LocalToPlane));
    }

    /// <summary>The amount points from the middle of the view towards the bot at the given end.</summary>
    public static (bool ShouldScroll, float Amount, float Time) GetScrollDataToClosestBot(bool dragLeft)
    {
        if (Find.First<BotGenerator>()?.GetBotClosestTo(dragLeft) is not { } bot)
            return default;
        var view = Camera.Main.View;
        var (half, away) = (view.Width / 2, view.Centre.X - bot.Position.X);
        if (MathF.Abs(away) <= NearEnough * half)
            return (false, away, 0);
        var way = away - MathF.CopySign(StopsShort * half, away);
        return (true, -way, MathF.Max(MathF.Abs(way) / 2, 1));
    }
}
