using Corvanta.MissionArea;
using static Corvanta.Dovodizudud.OpeningExperience.MissionArea.OEMAAudioDB.AudioEvent;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Shows on the meadow how its hills are dragged and its bots are tapped.</summary>
public sealed class OEScaffoldingHandController(FUEHand ScaffoldingHand, BackgroundScroller scroller) : Component
{
    const float SecondsBack = 0.5f;

    /// <summary>Drags the hills aside with a friend who stands on them, and lets both slip back.</summary>
    public Story ShowScaffoldingHandScroll(IPlaced friend, float amount, float seconds)
    {
        var (start, hills) = (friend.Object.Position, scroller.Manager.BasePostion.X);
        yield return ScaffoldingHand.Drag(friend, start.AsVector2() + new Vector2(amount, 0), seconds, Follow);
        SFX_CameraSlideBack.Play();
        friend.MoveXTo(start.X, SecondsBack);
        yield return Wait.For(scroller.ScrollToPositionInDuration(hills, SecondsBack));

        void Follow(Vector2 finger)
        {
            friend.Object.Position = start with { X = finger.X };
            scroller.MoveToPosition(hills + finger.X - start.X);
        }
    }

    public Beat ShowScaffoldingHandTapOnBot(IPlaced bot) => ScaffoldingHand.Tap(bot);
}
