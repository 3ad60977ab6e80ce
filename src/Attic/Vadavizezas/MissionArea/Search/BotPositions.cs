using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>
/// Places for a bot, in the world, reckoned from a sprite's outline alone. A <see cref="SceneryPiece"/> knows its own: see
/// <see cref="Hideout"/>.
/// </summary>
public static class BotPositions
{
    // In heights of the bot.
    const float BehindTheEdge = 1.25f;

    // So far above or below the middle a point still belongs to a side.
    const float SideBand = .5f;

    extension(BotUtils)
    {
        /// <summary>Where a bot sits, and how it is turned. Of two sides it takes either.</summary>
        public static (float Angle, Vector3 Position) FindPosition(TagData tags, Bot bot)
        {
            var (picture, half) = (tags.SpriteRenderer, bot.Height / 2);
            var centre = CentreOf(picture);
            return bot.State switch
            {
                BotState.PLAIN when tags.IsRevealTop => (0, GetPoint(picture, bot)),
                BotState.PLAIN when tags.IsRevealSide => Chance.Value < .5f
                    ? (90, GetPointXNeg(picture, bot))
                    : (-90, GetPointXPos(picture, bot)),
                BotState.HIDDEN when tags.IsRevealTop => (0, centre - half * Vector3.UnitY),
                BotState.HIDDEN when tags.IsRevealSide => Chance.Value < .5f
                    ? (90, centre + half * Vector3.UnitX)
                    : (-90, centre - half * Vector3.UnitX),
                _ => (0, centre),
            };
        }

        public static Vector3 FindPeekPosition(TagData tags, Bot bot) => MovedOut(tags, bot, bot.Height / 2);

        public static Vector3 FindRevealPosition(TagData tags, Bot bot) => MovedOut(tags, bot, bot.Height);

        /// <summary>Behind the top edge.</summary>
        public static Vector3 GetPoint(SpriteRenderer picture, Bot bot)
        {
            var centre = CentreOf(picture);
            var top = STBGameUtils.GetBestHidingPointsOnSprite(picture).Select(point => point.Y).Append(centre.Y).Max();
            return centre with { Y = top - BehindTheEdge * bot.Height };
        }

        /// <summary>Behind the right edge.</summary>
        public static Vector3 GetPointXPos(SpriteRenderer picture, Bot bot) =>
            CentreOf(picture) with
            {
                X = AcrossTheMiddle(picture).Max() - BehindTheEdge * bot.Height,
            };

        /// <summary>Behind the left edge.</summary>
        public static Vector3 GetPointXNeg(SpriteRenderer picture, Bot bot) =>
            CentreOf(picture) with
            {
                X = AcrossTheMiddle(picture).Min() + BehindTheEdge * bot.Height,
            };
    }

    static Vector3 CentreOf(SpriteRenderer picture) => new(picture.Bounds.Centre, picture.Object.Position.Z);

    static IEnumerable<float> AcrossTheMiddle(SpriteRenderer picture)
    {
        var centre = picture.Bounds.Centre;
        return STBGameUtils
            .GetBestHidingPointsOnSprite(picture)
            .Where(point => MathF.Abs(point.Y - centre.Y) <= SideBand)
            .Select(point => point.X)
            .Append(centre.X);
    }

    static Vector3 MovedOut(TagData tags, Bot bot, float distance)
    {
        var picture = tags.SpriteRenderer;
        if (tags.IsRevealTop)
            return GetPoint(picture, bot) + distance * Vector3.UnitY;
        if (!tags.IsRevealSide)
            return CentreOf(picture);
        var liesToTheRight = MathF.Abs(MathF.IEEERemainder(bot.Object.Angle + 90, 360)) < 1;
        return liesToTheRight
            ? GetPointXPos(picture, bot) + distance * Vector3.UnitX
            : GetPointXNeg(picture, bot) - distance * Vector3.UnitX;
    }
}
