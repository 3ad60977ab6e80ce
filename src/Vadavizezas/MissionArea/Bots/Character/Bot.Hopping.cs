using Corvanta.MissionArea;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.BotSystem;

// From piece to piece, into the open, across the screen, and into a pouch.
public sealed partial class Bot
{
    const float ShortestHop = .7f;
    const float LongestHop = 4;
    const float BeyondTheEdge = 10;

    BotState previousState = BotState.PLAIN;

    /// <summary>One tap on its piece. While it hops, none is counted.</summary>
    /// <param name="first">It hops to another piece, whatever the count.</param>
    public void Jump(bool first)
    {
        if (IsMoving || !IsInteractable)
            return;
        tapCount++;
        if (!first && tapCount >= Config.OpenAirTapCount)
            HopIntoTheOpen(Generator.FindEmptyArea(), presents: true);
        else if (!first && (tapCount == 1 || Config.alwaysRevealOnly))
            Begin(DoReveal());
        else if (!HopTo(Generator.FindEmptyByCamera()))
            Begin(IsInside ? DoReveal() : PlayTap2());
    }

    /// <summary>Out of the open and out of sight. Without a free piece there, it stays.</summary>
    public void JumpToOffScreenObjects()
    {
        if (!IsMoving && HopTo(Generator.FindEmptyNotByCamera()))
            tapCount = 2;
    }

    /// <summary>It comes out beside its piece and cheers.</summary>
    public void OpenAirFirstScreen()
    {
        if (IsInteractable && TagData is { } piece)
            HopIntoTheOpen(Generator.FindEmptyAreaSameIndex(piece), presents: false);
    }

    /// <summary>Runs through the picture towards the larger part of the area, and is gone.</summary>
    public void MoveRunningBot() => Begin(RunAcross(Generator.IsLeftSideOfMissionArea() ? 1 : -1));

    /// <summary>Hops to the edge of the screen, waves the child on, and hops back. Waving, it can be caught.</summary>
    public Story MoveBotToEdge(Vector3 position)
    {
        if (IsInteractable && !isPutAway)
            yield return Begin(Beckon(position.X));
    }

    /// <summary>Flies on a swerving arc, and slips behind the pouch's front on the way.</summary>
    public void MoveToPouch(Vector3 position, int sortOrder, int finalOrder, Action? arrived, Action? sparkle) =>
        Begin(FlyInto(position + new Vector3(0, IsPuzzleBot ? .5f : 0, 0), sortOrder, finalOrder, arrived, sparkle));

    bool HopTo(BotGenerator.ScreenData place)
    {
        if (place.tagData == null)
            return false;
        State = State == BotState.OPEN ? previousState : State;
        Generator.UpdateBot(this, place);
        Begin(Move(new Hideout(place.tagData)));
        return true;
    }

    void HopIntoTheOpen(Vector3 spot, bool presents)
    {
        Generator.UpdateBotToOpen(this);
        Generator.KickOpenBots(this);
        Begin(OpenAir(Generator.MidGround.ToLocal(spot), presents));
    }

    Story TakeOff(Hideout? next)
    {
        (IsMoving, IsInteractable) = (true, false);
        Sound.BotJump.Play();
        Animator.Play("FlyLoop");
        // From here on its place is the new one, even if the hop is cut short.
        (hideout, figure.HasShadow) = (next, false);
        if (IsInside && outside < 1)
            yield return Slide(1, Config.moveEffectDuration * 2);
        yield return IsInside ? Slide(.8f, Config.moveEffectDuration) : Wait.Seconds(Config.moveEffectDuration);
        ComeOut(Config.botSoOnJumpStart);
    }

    Story Fly(Vector3 goal, float size, float lean)
    {
        var from = Object.LocalPosition;
        var seconds = Seconds(from, goal, Config.speed);
        Sound.Jump.Play();
        Object.ScaleTo(size, seconds);
        figure.Object.TurnTo(lean, seconds);
        BotFigure.Somersault(uncovered.Object, goal.X > from.X ? 1 : -1, seconds);
        yield return Object
            .MoveAlong([.. Generator.Curve.GetPath_2(from, goal)], seconds, local: true)
            .Eased(Config.ease);
        Sound.Land.Play();
    }

    Story Move(Hideout next)
    {
        yield return Wait.For(TakeOff(next));
        next.Open();
        yield return Wait.For(Fly(Generator.MidGround.ToLocal(next.Lookout), next.Size, next.Lean));
        outside = 1;
        Enter();
        (IsMoving, IsInteractable) = (false, true);
        next.Shake(twice: false);
        yield return Animator.Play("Land");
        yield return BotAnim.PlayPeek(3);
        PlayIdle();
        yield return Slide(AtRest, Config.moveToPeekDuration).Eased(Ease.InBack);
    }

    Story OpenAir(Vector3 spot, bool presents)
    {
        (previousState, State) = (State == BotState.OPEN ? previousState : State, BotState.OPEN);
        yield return Wait.For(TakeOff(null));
        yield return Wait.For(Fly(spot, 1, 0));
        (IsMoving, IsInteractable, figure.HasShadow) = (false, true, true);
        Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2());
        yield return Animator.Play("Land");
        if (presents && InputController.InputAvailable)
            BeFound();
        else
            yield return Wait.For(PlayTap2());
    }

    Story PlayTap2()
    {
        Sound.BotOpenAir.Play();
        yield return BotAnim.PlayTap2();
        BotAnim.PlayIdle(1);
    }

    // The child may go on dragging meanwhile, and so follow it. A tap catches it.
    Story RunAcross(int way)
    {
        var middle = new Vector3(Camera.Main.Object.Position.X, Config.openAirAreaHeight.Max, 0);
        var edge = way * BeyondTheEdge * Vector3.UnitX;
        // The zigzag swings about the middle, as wide as this hop would be high.
        _ = Generator.Curve.GetPath_2(-edge, edge);
        var zigzag = Generator.Curve.GetPathMultiControlPoints(-edge, edge).Select(point => middle + point);
        Object.Position = middle - edge;
        State = BotState.OPEN;
        IsMoving = true;
        IsInteractable = true;
        UpdateSortingOrder(Config.botSoOnJumpStart, set: true);
        Sound.RunningAcross.Play();
        _ = way > 0 ? BotAnim.PlayRunRight1() : BotAnim.PlayRunLeft1();
        var seconds = Seconds(-edge, edge, Config.speedForRunningBot);
        yield return Object.MoveAlong([.. zigzag], seconds).Eased(Ease.Linear);
        Object.Destroy();
    }

    Story Beckon(float x)
    {
        var (home, stood) = (hideout, Object.LocalPosition);
        Generator.Search.SetScaf(false);
        yield return Wait.For(TakeOff(home));
        yield return Wait.For(Fly(Generator.MidGround.ToLocal(new(x, Config.openAirAreaHeight.Max, 0)), 1, 0));
        (IsInteractable, figure.HasShadow) = (true, true);
        yield return BotAnim.PlayEdge();
        Generator.Search.SetScaf(true);
        yield return Wait.For(home == null ? OpenAir(stood, presents: false) : Move(home));
    }

    Story FlyInto(Vector3 goal, int sortOrder, int finalOrder, Action? arrived, Action? sparkle)
    {
        ComeOut(sortOrder);
        (IsMoving, IsInteractable, figure.HasShadow) = (true, false, false);
        Animator.Play("FlyLoop");
        var path = Generator.Curve.GetPath_3(Object.Position, goal, Config.curveDramaForPouch);
        var seconds = Seconds(Object.Position, goal, Config.speedForPouch);
        yield return Object.MoveAlong([.. path], seconds, Reached).Eased(Config.easeForPouch);
        if (Config.isEffectEnabledPouch)
            yield return Object
                .MoveBy(new(0, Config.moveEffectDistancePouch), Config.moveEffectDurationPouch)
                .ThereAndBack();
        IsMoving = false;
        arrived?.Invoke();

        void Reached(int waypoint)
        {
            if (waypoint == (int)(Config.pathPercentageToChangeOrder * Config.segments))
                UpdateSortingOrder(finalOrder, set: true);
            if (waypoint == (int)(Config.pathPercentageForParticle * Config.segments))
                sparkle?.Invoke();
        }
    }

    // Within bounds, so that no tuning can make a child wait.
    float Seconds(Vector3 from, Vector3 to, MinMax speed) =>
        Math.Clamp(
            Vector2.Distance(from.AsVector2(), to.AsVector2()) / Math.Max(.01f, Config.distanceFactor * speed.Random()),
            ShortestHop,
            LongestHop
        );
}
