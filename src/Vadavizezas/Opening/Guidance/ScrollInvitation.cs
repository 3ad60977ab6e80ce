using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Invites a child to drag the hills. It goes on all the same if nobody does.</summary>
public sealed class ScrollInvitation(
    BackgroundScroller scroller,
    OEScaffoldingHandController ScaffoldingHandController,
    OEMAVariableSettings settings
) : Component
{
    bool _hasScrolled;

    /// <param name="friend">Whom the hand drags along.</param>
    public Story PlayerInteractionScrolling(IPlaced friend)
    {
        _hasScrolled = false;
        BackgroundScroller.ShouldPerformUserScroll = OnAboutToScroll;
        scroller.EnableScrolling();
        InputController.EnableInput();
        var hint = StartRoutine(WaitAndRunMAIntroScaffolding(friend));
        yield return Wait.Any(Wait.Until(() => _hasScrolled), Wait.Seconds(settings.MissionAreaFindFirstBotTimer));
        hint.Stop();
        InputController.DisableInput();
        scroller.DisableScrolling();
        BackgroundScroller.ShouldPerformUserScroll = null;
    }

    // To begin is enough: the story moves the hills itself.
    bool OnAboutToScroll()
    {
        _hasScrolled |= scroller.GetScrollSpeeds().Foreground < 0;
        return false;
    }

    Story WaitAndRunMAIntroScaffolding(IPlaced friend)
    {
        yield return Wait.Seconds(settings.MissionAreaIntroScaffTimer1 + settings.MissionAreaIntroScaffTimer2);
        yield return Wait.For(ScaffoldingHandController.ShowScaffoldingHandScroll(friend, amount: -5, seconds: 2));
    }
}
