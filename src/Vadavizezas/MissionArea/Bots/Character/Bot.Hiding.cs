using Corvanta.MissionArea;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.BotSystem;

// In a piece of scenery: ducking, peeking, and answering taps on the piece.
public sealed partial class Bot
{
    const float ShowsFrom = .35f;
    const float FoldsBelow = .3f;
    const float Glimpse = .9f;

    // Its place, and the one that it is in now: they differ from the moment at which a hop begins.
    Hideout? hideout;
    Hideout? inside;
    bool isPutAway;
    bool isHinting;
    float untilGlimpse;
    int tapCount;

    // 0 is covered, 1 looks out.
    float outside;

    bool IsInside => inside != null;

    bool IsShowing => !isPutAway && (!IsInside || outside >= ShowsFrom);

    float AtRest => State == BotState.HIDDEN ? 0 : 1;

    bool IsIdle => IsInteractable && IsInside && !isPutAway && move is not { IsRunning: true };

    /// <summary>Puts it into a piece of scenery. The last digit of its name is its <see cref="Variant"/>.</summary>
    public void AssignTagData(TagData tagData, BotState state)
    {
        (hideout, State, IsInteractable) = (new Hideout(tagData), state, true);
        Variant = char.IsAsciiDigit(Object.Name[^1]) ? Object.Name[^1] - '0' : 1;
        SetTransform();
        PlayIdle();
    }

    /// <summary>At once to where it rests in its piece.</summary>
    public void SetTransform()
    {
        Enter();
        outside = isPutAway ? 0 : AtRest;
        StayInHideout();
    }

    public void HideAfterGeneration()
    {
        isPutAway = true;
        SetTransform();
    }

    /// <summary>Ducks while another bot has the stage. A hop is ended where it was to lead.</summary>
    public void HideForCollection()
    {
        Halt();
        (isPutAway, IsInteractable) = (true, true);
        if (hideout == null)
            Vanish();
        else if (inside == hideout)
            Slide(0, Config.hideOtherBotsDuration);
        else
            SetTransform();
    }

    public void ShowAfterCollection()
    {
        if (!isPutAway)
            return;
        Halt();
        isPutAway = false;
        PlayIdle();
        if (hideout == null)
            Object.ScaleTo(1, Config.hideOtherBotsDuration).Eased(Ease.OutBack);
        else
            Slide(AtRest, Config.hideOtherBotsDuration);
    }

    /// <summary>For any tapped scenery. On its own piece it shows itself, then hops away, then comes into the open.</summary>
    public void OnElementTapped(StageObject element)
    {
        if (inside?.Tags.Object == element && !isPutAway)
            Jump(first: false);
    }

    public void StartPeek()
    {
        if (IsInteractable && IsInside)
            Begin(Peek());
    }

    /// <summary>The first hint: it wiggles or peeks, or shakes what covers it.</summary>
    public Story DoScafFirst()
    {
        yield return Wait.Frame;
        if (!IsInteractable || isPutAway)
            yield break;
        var peeks = RandomGenerator.Range(0, 2) == 1;
        Begin(
            !IsInside ? PlayTap2()
            : peeks ? Peek()
            : State == BotState.HIDDEN ? Rattle()
            : Wiggle()
        );
        isHinting = true;
    }

    /// <summary>The later hints: it hops to another place in view.</summary>
    public Story DoScafSecond()
    {
        if (!IsInteractable || isPutAway)
            yield break;
        if (IsInside)
            Jump(first: true);
        else
            Begin(PlayTap2());
        isHinting = true;
        yield return Wait.Seconds(2);
    }

    protected override void Update()
    {
        isHinting &= move is { IsRunning: true };
        if (!IsIdle || State != BotState.HIDDEN || (untilGlimpse -= Clock.Delta) > 0)
            return;
        // Out of sight it looks again soon, so that a child who scrolls past has a chance.
        untilGlimpse = hideout!.IsOnScreen ? Config.glimpseInterval.Random() : .3f;
        if (hideout.IsOnScreen)
            Begin(GiveItselfAway());
    }

    Story Peek() => LookOut(Sound.BotPeek, Config.moveToPeekDuration, Config.peekDuration);

    Story DoReveal() => LookOut(Sound.Reveal, Config.moveToRevealDuration, Config.revealDuration.Random());

    Story LookOut(Sound sound, float seconds, float stay)
    {
        sound.Play();
        // One that is in sight already ducks first, or there would be nothing to see.
        if (outside > ShowsFrom)
            yield return Slide(ShowsFrom, seconds / 2);
        Slide(1, seconds).Eased(Ease.OutBack);
        yield return BotAnim.PlayPeek(Math.Max(1, animIndex % 4));
        PlayIdle();
        yield return Wait.Seconds(stay);
        if (State != BotState.HIDDEN)
            yield break;
        Sound.GoBack.Play();
        yield return Slide(0, seconds).Eased(Ease.InBack);
        untilGlimpse = Config.glimpseInterval.Random();
    }

    Story GiveItselfAway()
    {
        hideout!.Shake(twice: false);
        yield return Wait.Seconds(.2f);
        Slide(Glimpse, .4f);
        yield return BotAnim.PlayPeek(1);
        yield return Slide(0, .25f).Eased(Ease.InQuad);
    }

    Story Rattle()
    {
        Sound.VisualHint.Play();
        yield return hideout!.Shake(twice: true);
        yield return Wait.For(Peek());
    }

    Story Wiggle()
    {
        Sound.VisualHint.Play();
        Slide(1, .2f);
        yield return Animator.Play("Wiggle");
        PlayIdle();
    }

    void Vanish()
    {
        ComeOut(Config.botSoOnJumpStart);
        figure.Object.TurnTo(0, Config.hideOtherBotsDuration);
        Object.MoveYTo(Math.Min(Object.Position.Y, Config.openAirAreaHeight.Max), Config.hideOtherBotsDuration);
        Object.ScaleTo(0, Config.hideOtherBotsDuration).Eased(Ease.InBack);
    }

    Tween Slide(float to, float seconds) => Tween.Of(Object, () => outside, value => outside = value, to, seconds);

    void Enter()
    {
        inside?.Vacate();
        (inside, figure.HasShadow) = (hideout, false);
        UpdateSortingOrder(hideout!.Order, set: true);
    }

    void ComeOut(int order)
    {
        inside?.Vacate();
        (inside, uncovered.Clip, figure.Object.LocalScale) = (null, null, Vector3.One);
        UpdateSortingOrder(order, set: true);
    }

    void StayInHideout()
    {
        if (inside == null)
            return;
        var shown = inside.Hold(Object, outside);
        figure.Object.LocalAngle = inside.Lean * shown;
        uncovered.Clip = inside.OpeningFor(Object);
        // Not every piece is as big as its bot, so it folds itself away on the last stretch.
        figure.Object.LocalScale = new(Ease.OutQuad.At(Math.Clamp(shown / FoldsBelow, 0, 1)));
    }
}
