using Corvanta.MissionArea;
using static Corvanta.Dovodizudud.OpeningExperience.MissionArea.OEMAAudioDB.AudioEvent;

namespace Corvanta.Dovodizudud.OpeningExperience.MissionArea;

/// <summary>Lets a child look for the second bot by dragging the hills, and brings the bot to a child who does not.</summary>
public sealed class OEMissionArea2(
    OEMissionAreaBindings Bindings,
    MeadowWalk walk,
    OEMissionAreaBotTransitionController transition
) : Component
{
    // Of the half width of the screen: what is farther out cannot be seen well.
    const float WellInView = 0.9f;

    bool _hasScrolled;

    /// <summary>Books the first bot's game, for a scene that is built for that bot alone.</summary>
    public static Story Run()
    {
        OEGameDataController.SaveGameData();
        TimelineStateMachine.Instance!.SetCurrentState(TimelineStateMachine.GameState.Game01Completed);
        yield break;
    }

    /// <summary>Books the first bot without a game.</summary>
    public static void SaveBotZero() =>
        OEDataUtility.Change(progress => OEGameDataController.Book(0, progress.BotsCollected));

    public bool IsBot1Visible()
    {
        var view = Bindings.camera.View;
        return MathF.Abs(transition.Bot.Position.X - view.Centre.X) < WellInView * view.Size.X / 2;
    }

    /// <summary>Over when the bot's hiding place is in view.</summary>
    public Story PlayerInteractionScrolling()
    {
        OEMAUtils.SetScreenEdges(Bindings, Bindings.LeftScrollEdge, Bindings.RightScrollEdge);
        Bindings.BackgroundScroller.EnableScrolling();
        BackgroundScroller.OnScroll += OnScrolled;
        InputController.EnableInput();
        yield return Wait.For(WaitAndRunScrollToBotScaffolding());
        InputController.DisableInput();
        BackgroundScroller.OnScroll -= OnScrolled;
        Bindings.BackgroundScroller.DisableScrolling();
    }

    /// <summary>Brings it to the middle.</summary>
    public Story PanToBot(IPlaced bot)
    {
        SFX_ScaffoldingCameraPan.Play();
        var way = bot.Object.Position.X - Bindings.camera.Object.Position.X;
        yield return Wait.For(walk.GoTo(way - Bindings.MissionAreaManager.BasePostion.X));
    }

    /// <summary>Before a hammock that shows how many are found, the bot counts as tapped.</summary>
    public Story RunTapOnBot(OEHammockController Hammock)
    {
        InputController.DisableInput();
        Hammock.Initialize(Bindings.HammockParent);
        Hammock.ShowHammock();
        transition.PlayIdle();
        yield return Wait.Seconds(0.5f);
        transition.Figure.Touch.ForceTapByCode();
    }

    // Whoever drags has all the time again.
    Story WaitAndRunScrollToBotScaffolding()
    {
        while (!IsBot1Visible())
        {
            _hasScrolled = false;
            yield return Wait.Any(
                Wait.Until(() => _hasScrolled),
                Wait.Seconds(OEMAVariableSettings.ScrollToBotAutoCompletionTimer)
            );
            if (_hasScrolled)
                continue;
            InputController.DisableInput();
            yield return Wait.For(PanToBot(transition.Bot));
        }
    }

    void OnScrolled() => _hasScrolled = true;
}
