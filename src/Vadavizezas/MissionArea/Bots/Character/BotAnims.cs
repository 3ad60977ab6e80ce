/*
 * Turns calls into state names for the animator, whose chart in BotFigure decides which motion
 * each name shows. A string here must therefore match a state in the chart of the bot that plays
 * it, and the same call can look different on a puzzle bot.
 */
namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>The states of a searched bot's animator. Each begins at once and can be waited for.</summary>
public sealed class BotAnims(Animator animator)
{
    // A crowd that fidgets in step looks like one machine.
    public Beat PlayIdle(int variant) => animator.Play($"Idle{variant}", from: Chance.Value);

    public Beat PlayPeek(int variant) => animator.Play($"Peek{variant}");

    /// <summary>
    /// The charts hold only 1 and 2, so GameOptionHint passes 2 for any count other than 1.
    /// </summary>
    public Beat PlayOptionTapOnMe(int options) => animator.Play($"OptionTapOnMe_{options}");

    public Beat PlayTap2() => animator.Play("Tap2");

    /// <summary>
    /// Shares the "run" clip with RunRight1; in the Searching chart, entering this state turns the
    /// figure left and leaving it turns it back.
    /// </summary>
    public Beat PlayRunLeft1() => animator.Play("RunLeft1");

    public Beat PlayRunRight1() => animator.Play("RunRight1");

    public Beat PlayAntennaUp() => animator.Play("AntennaUp");

    public Beat PlayAntennaDown() => animator.Play("AntennaDown");

    public Beat PlayTransition() => animator.Play("Transition");

    public Beat PlayTransitionBack() => animator.Play("TransitionBack");

    public Beat PlaySuccess() => animator.Play("Success");

    /// <summary>
    /// Shows "leave" on a searched bot but "wave" on a puzzle bot, whose exit is PuzzleBotLeave.
    /// </summary>
    public Beat PlayRefuseRun() => animator.Play("RefuseRun");

    public Beat PlayMotherboardIn() => animator.Play("Motherboard_In");

    public Beat PlayMotherboardRunning() => animator.Play("Motherboard_Running");

    public Beat PlayMotherboardHappy() => animator.Play("Motherboard_Happy");

    public Beat PlayMotherboardHappyIn() => animator.Play("Motherboard_HappyIn");

    public Beat PlayOptionIdle() => animator.Play("OptionIdle");

    public Beat PlayEdge() => animator.Play("EdgeScreen");

    public Beat PlayTapOnBot() => animator.Play("TapOnBot");

    public Beat PlayHesitentWalkFull() => animator.Play("HesitantWalk_Full");

    public Beat PlayTapScale() => animator.Play("TapScale");

    public Beat PlayPuzzleBotLeave() => animator.Play("PuzzleBotLeave");
}
