/*
 * Brings the puzzle bot in, lets it wait and sends it off. TumbleIn ends in SetPuzzleBotReady,
 * which makes it tappable; from then on isPuzzleBotReady decides whether OnScrolled counts as a
 * refusal, until BeFound or the first scroll clears it. The other methods play single motions for
 * callers.
 */
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.BotSystem;

// The puzzle bot does not hide: it tumbles in, all mixed up, and waits to be helped.
public sealed partial class Bot
{
    bool isPuzzleBotReady;

    public void SetPuzzleBotReady()
    {
        (isPuzzleBotReady, IsInteractable, figure.HasShadow) = (true, true, true);
        BotAnim.PlayIdle(2);
        Sound.PuzzleBotBroken.Play();
    }

    /// <summary>A puzzle bot that is waiting takes this for a no.</summary>
    public void OnScrolled()
    {
        if (!isPuzzleBotReady)
            return;
        (isPuzzleBotReady, IsInteractable, figure.HasShadow) = (false, false, false);
        Sound.PuzzleBotBroken.Stop();
        Sound.PuzzleBotLeaveOnScroll.Play();
        DataSystem.SetPuzzleBotRejection(true);
        // Halts any other move first. The object is destroyed only when the leaving motion ends,
        // and the calls below do not wait for that.
        Begin(RollAway());
        Generator.Search.OnPuzzleBotLeft();
        Generator.OnNormalGameSuccess();
    }

    public void PlayPuzzleBotLeave() => BotAnim.PlayPuzzleBotLeave();

    public Story PuzzleLeave() => Begun(BotAnim.PlayRefuseRun());

    public Story Motherboard_Running() => Begun(BotAnim.PlayMotherboardRunning());

    public Story Motherboard_Happy() => Begun(BotAnim.PlayMotherboardHappy());

    public Story Motherboard_In()
    {
        yield return BotAnim.PlayMotherboardIn();
    }

    public Story Motherboard_HappyIn()
    {
        yield return BotAnim.PlayMotherboardHappyIn();
        ShowSuccess();
    }

    internal Story TumbleIn(Vector3 spot)
    {
        (State, figure.HasShadow) = (BotState.OPEN, false);
        Sound.PuzzleBotIntro.Play();
        // Two full turns, clockwise when heading right, in the same time as the three hops, so it
        // lands upright.
        BotFigure.Somersault(uncovered.Object, spot.X > Object.Position.X ? 2 : -2, Config.botMoveDuration);
        yield return Object.JumpTo(spot, 1.5f, Config.botMoveDuration, hops: 3);
        SetPuzzleBotReady();
    }

    /// <summary>
    /// The motion starts while the argument is evaluated, before anyone waits on the story; the
    /// wait itself lasts a frame at most.
    /// </summary>
    static Story Begun(Beat motion)
    {
        yield return Wait.Any(motion, Wait.Frame);
    }

    Story RollAway()
    {
        yield return BotAnim.PlayPuzzleBotLeave();
        Object.Destroy();
    }
}
