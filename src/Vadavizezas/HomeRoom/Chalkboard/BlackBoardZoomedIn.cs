using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The large board, on which the child draws.</summary>
public sealed class BlackBoardZoomedIn(HomeRoomBindings room, FeatherPaint featherPaint) : CloseUp(room)
{
    public const string SlideDownState = "BlackboardSlideDown";
    public const string SlideUpState = "BlackboardSlideUp";
    public const string PopIn = "ChalkPopIn";
    public const string PopOut = "ChalkPopOut";

    /// <summary>In the order in which they pop in. The last is the duster's.</summary>
    public required Animator[] chalkAnimators { get; init; }
    public required CanvasHolder holderToShow { get; init; }
    public required CanvasHolder holderToDraw { get; init; }

    protected override double LastDrawn => featherPaint.LastDrawn;

    protected override void Open()
    {
        Animator!.Play(SlideDownState);
        SlideDown.Play();
        holderToDraw.MoveInside(CanvasHolder.BoardType.DRAW);
        StartRoutine(LetTheChildDraw());
        StartRoutine(ChalkDropIn());
        StartRoutine(VisualHint());
    }

    protected override void Close()
    {
        featherPaint.DisableInput();
        Array.ForEach(chalkAnimators, chalk => chalk.Play(PopOut));
        Animator!.Play(SlideUpState);
        StartRoutine(HandBack());
    }

    protected override void TidyUp() => featherPaint.brushes.ForEach(button => button.ResetPosition());

    Story LetTheChildDraw()
    {
        InputController.DisableInput();
        yield return Wait.Seconds(Tuning.BoardEnableDelay);
        InputController.EnableInput();
        featherPaint.EnableInput();
    }

    // While the rising sheet still hides the small board.
    Story HandBack()
    {
        yield return Wait.Seconds(0.6f * Tuning.ChalkPopOutDisableDelay);
        holderToShow.MoveInside(CanvasHolder.BoardType.SHOW);
    }

    Story ChalkDropIn()
    {
        yield return Wait.Seconds(Tuning.ChalkPopInDelay);
        foreach (var chalk in chalkAnimators)
        {
            yield return Wait.Seconds(Tuning.ChalkPopInOffsetDelay);
            chalk.Play(PopIn);
            PopDown.Play();
        }
    }

    // Who has drawn knows how, and may look at it for as long as it likes.
    Story VisualHint()
    {
        // The first chalk is in the hand by itself.
        yield return Wait.Seconds(Tuning.BoardEnableDelay + 0.1f);
        var opened = featherPaint.TimeSinceLastInteraction = Clock.Time;
        var silence = Tuning.ChalkboardVisualHintTimer;
        while (true)
        {
            yield return Wait.Until(() => IsIdle(silence));
            if (silence < Patience.BetweenBreaths && featherPaint.TimeSinceLastInteraction <= opened)
            {
                yield return Room.Voice.NormalTalkingEnumSync(PellixRobinAudioDB.NAME.RobinChalkboardHint);
                yield return Wait.Seconds(0.5f);
            }
            foreach (var chalk in chalkAnimators.SkipLast(1).TakeWhile(_ => IsIdle(silence)))
            {
                PopDown.Play();
                yield return chalk.Play("Pulse");
            }
            featherPaint.TimeSinceLastInteraction = opened = Clock.Time;
            silence = Patience.BetweenBreaths;
        }

        bool IsIdle(float seconds) => Clock.Time - featherPaint.TimeSinceLastInteraction > seconds;
    }
}
