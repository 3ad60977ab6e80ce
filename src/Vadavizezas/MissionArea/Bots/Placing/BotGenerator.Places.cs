using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.BotSystem;

// Who is where, and where there is room.
public sealed partial class BotGenerator
{
    // So far from the edge of the picture a place is well in view, or well out of it.
    const float Margin = 1.5f;

    static readonly ScreenData inTheOpen = new(-1, null);

    IEnumerable<ScreenData> FreePlaces =>
        tagObjectsInScreens.Where(place => !HasBot(place) && IsBigEnough(place.tagData!) && IsInReach(place));

    ScreenData FirstOnScreen => tagObjectsInScreens.Find(place => IsOnScreen(place.tagData!.Object.Position));

    public static bool IsOnScreen(Vector3 point) => Camera.Main.View.Contains(point.AsVector2());

    public bool HasBot(ScreenData place) => botData.Exists(each => each.screenData == place);

    public bool IsBigEnough(TagData tags) =>
        tags.SpriteRenderer.Bounds.Size / 2 is var half
        && half.X >= config.objectSizeToHide.X
        && half.Y >= config.objectSizeToHide.Y;

    /// <summary>A bot that has no place yet counts as hidden.</summary>
    public bool IsHiddenMoreThanPlain() =>
        AllowedHiddenShare * BotCount < Bots.Count(bot => bot.State == BotState.HIDDEN);

    /// <summary>A bot that is not listed stays so.</summary>
    public void UpdateBot(Bot bot, ScreenData place)
    {
        if (botData.FindIndex(each => each.bot == bot) is >= 0 and var i)
            botData[i] = new(place, bot);
    }

    public void UpdateBotToOpen(Bot bot) => UpdateBot(bot, inTheOpen);

    public void RemoveBot(Bot bot) => botData.RemoveAll(each => each.bot == bot);

    /// <summary>Only one stands in the open: the others hide again.</summary>
    public void KickOpenBots(Bot except) =>
        Bots.Where(bot => bot != except && bot.State == BotState.OPEN)
            .ToList()
            .ForEach(bot => bot.JumpToOffScreenObjects());

    /// <summary>Any free piece well in view; failing that, the nearest, so that the child can follow.</summary>
    public ScreenData FindEmptyByCamera() =>
        FreePlaces.Where(place => Beyond(FaceIn(place).X) < -Margin).ToList() is [_, ..] inView
            ? inView.Random()
            : Nearest(FreePlaces);

    public ScreenData FindEmptyNotByCamera() => Nearest(FreePlaces.Where(IsOutOfSight));

    /// <summary>A place on the ground, in the world, that is in view and clear of scenery and bots.</summary>
    public Vector3 FindEmptyArea() => FindEmptyArea(Camera.Main.Object.Position.X);

    /// <summary>The same around a piece, or in the first view if the piece stands there.</summary>
    public Vector3 FindEmptyAreaSameIndex(TagData tags) =>
        FindEmptyArea(IsInFirstView(tags.Object.Position) ? FirstView!.Value : tags.Object.Position.X);

    public TagData? FindCurrentScreenIndex() => FirstOnScreen.tagData;

    /// <param name="pickLeft">Of several, the leftmost; otherwise any.</param>
    public Bot? FindBotsOnScreen(bool pickLeft)
    {
        var seen = Bots.Where(bot => Beyond(bot.Object.Position.X) < -.3f).ToList();
        return pickLeft ? seen.MinBy(bot => bot.Object.Position.X) : seen.Random();
    }

    /// <summary>The leftmost bot, or the rightmost.</summary>
    public StageObject? GetBotClosestTo(bool dragLeft) =>
        Bots.MinBy(bot => dragLeft ? bot.Object.Position.X : -bot.Object.Position.X)?.Object;

    public Bot? GetRandomBot() => Bots.ToList().Random();

    /// <summary>Whether the nearest bot is to the right; without any, whether most of the area is.</summary>
    public bool IsLeftSideOfMissionArea() =>
        Bots.MinBy(bot => Beyond(bot.Object.Position.X)) is { } nearest
            ? nearest.Object.Position.X > Camera.Main.Object.Position.X
            : FirstOnScreen.index < 1;

    public bool IsBotShowingOptions() => Bots.Append(puzzleBot.OrNone()).Any(bot => bot is { IsGivingOption: true });

    static Vector3 FaceIn(ScreenData place) => place.tagData!.Object.Need<SceneryPiece>().Head;

    // How far outside the picture, as it is when the camera has drawn back. Negative within.
    static float Beyond(float x) =>
        MathF.Abs(x - Camera.Main.Object.Position.X) - Screen.Width / Screen.PixelsPerUnit / 2;

    static bool IsOutOfSight(ScreenData place) => Beyond(FaceIn(place).X) > Margin;

    bool IsInFirstView(Vector3 point) =>
        MathF.Abs(point.X - (FirstView ?? float.NaN)) < Screen.Width / Screen.PixelsPerUnit / 2 - Margin;

    static ScreenData Nearest(IEnumerable<ScreenData> places) =>
        places.OrderBy(place => Beyond(FaceIn(place).X)).FirstOrDefault();

    bool IsInReach(ScreenData place)
    {
        var (ends, centred) = (manager.ScreenSegmenter.GetExtremeEdges(), manager.BasePostion.X - FaceIn(place).X);
        return MathF.Abs(centred - Math.Clamp(centred, ends.X, ends.Y))
            < manager.ScreenSegmenter.Width / 2 - 2 * Margin;
    }

    // The area's own free spots come first; where none is near, the ground in front of all scenery will do.
    Vector3 FindEmptyArea(float around)
    {
        var reach = manager.ScreenSegmenter.Width / 2 - 2 * Margin;
        var spots = GameUtils
            .ShuffleList(manager.OpenSpots.Where(spot => MathF.Abs(spot.X - around) < reach))
            .Concat(Enumerable.Range(0, config.failAttemptForOpenArea).Select(_ => AnyNear()))
            .ToList();
        return new(spots.FirstOrDefault(IsClear, spots[0]), 0);

        Vector2 AnyNear() => new(around + RandomGenerator.Range(-reach, reach), config.openAirAreaHeight.Random());

        bool IsClear(Vector2 spot) =>
            Bots.All(bot => Vector2.Distance(bot.Object.Position.AsVector2(), spot) >= config.openAirDistance);
    }
}
