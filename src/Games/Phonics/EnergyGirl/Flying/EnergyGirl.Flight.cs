using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

// A finger leads her, but never faster than the sounds can be heard.
public sealed partial class EnergyGirl : IPressed, IDragged, IReleased
{
    /// <summary>So many degrees before its end, a segment counts as flown.</summary>
    const float NearEnough = 5;

    /// <summary>A small finger trembles: a shorter move has no direction.</summary>
    const float Tremble = 0.07f;

    /// <summary>The radius of a circle ahead of her, in which the finger draws her on.</summary>
    const float DragRange = 5;

    /// <summary>So far she flies past a finger that rests.</summary>
    const float Overshoot = 0.5f;

    /// <summary>So near to her middle, a finger still touches her.</summary>
    const float Near = 2;

    /// <summary>A press that has led her no further is a tap, however slow the finger.</summary>
    const float FurthestTap = 15;

    Pointer? holder;
    float takenFrom;
    Vector2 pointerPosition;
    float heldAhead;
    bool isHeard;

    /// <summary>A finger has come down on her.</summary>
    public event Action? EnergyGirlTaken;

    /// <summary>The child has let her go, or she has broken off by herself.</summary>
    public event Action? EnergyGirlReleased;

    /// <summary>She was only tapped.</summary>
    public event Action? EnergyGirlTapped;

    /// <summary>She was pulled against the wind, and has not moved.</summary>
    public event Action? Misled;

    /// <summary>Led by a finger, she has reached the end of her segment.</summary>
    public event Action? SegmentComplete;

    /// <summary>In degrees a second.</summary>
    public float FlySpeed { get; set; } = 80;

    public int CurrentMoveSegment { get; set; }

    /// <summary>In degrees from the start of the loop.</summary>
    public float TotalAmountMoved { get; private set; }

    /// <summary>A finger is leading her forwards.</summary>
    public bool Dragged { get; private set; }

    /// <summary>The child has flown her at least once.</summary>
    public bool SuccessfullyDragged { get; private set; }

    /// <summary>The finger that came down on her is still there, wherever it has gone.</summary>
    public bool IsHeld => holder != null;

    /// <summary>She has the pose of flight, whether she moves or not.</summary>
    public bool IsFlying { get; private set; }

    /// <summary>A finger is drawing her on at this moment.</summary>
    public bool IsUnderWay => Dragged && IsFingerInRange;

    public float SegmentEnd => path.Set.MoveSegmentPoints[CurrentMoveSegment];

    /// <summary>She has flown this word often enough: once set off, she needs nobody for the rest of the loop.</summary>
    public bool KnowsTheWay { get; set; }

    /// <summary>Let go here, she flies the rest of the segment by herself.</summary>
    public bool IsPastBound =>
        TotalAmountMoved > (KnowsTheWay ? 0 : path.Set.BoundOf(CurrentMoveSegment)) || IsPulledToLantern;

    /// <summary>The finger has left the loop.</summary>
    public bool IsAstray => !IsFingerInRange && Vector2.Distance(pointerPosition, Place) > Near;

    // A quick finger is there before her.
    bool IsPulledToLantern => TotalAmountMoved > takenFrom && path.CurrentBall.IsAt(pointerPosition);

    bool IsFingerInRange =>
        Vector2.Distance(pointerPosition, Place + Forward * (heldAhead + DragRange - Overshoot)) <= DragRange;

    /// <summary>The lantern on her way lights up, and speaks.</summary>
    public void Glide(float degrees)
    {
        path.HandlePlayBallAudio();
        FlyTo(degrees);
    }

    public void FlyTo(float degrees)
    {
        TotalAmountMoved = degrees;
        Pivot.LocalAngle = -degrees;
        path.PathFill.Amount = degrees / Ring.Whole;
    }

    public void ReleaseInput()
    {
        (Dragged, isHeard) = (false, false);
        Sounds.SFX_Flying.Stop();
        if (IsFlying)
            ShowFlying(false);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        if (!InputController.InputAvailable || holder?.Touch is { HasOnlyRested: false })
            return;
        EnergyGirlTaken?.Invoke();
        (holder, pointerPosition) = (pointer, GameCamera.GetWorldPoint(pointer.Position));
        takenFrom = TotalAmountMoved;
        heldAhead = Math.Min(0, Vector2.Dot(pointerPosition - Place, Forward));
        ShowFlying(true);
        Sounds.SFX_Tap.Play();
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        var finger = GameCamera.GetWorldPoint(pointer.Position);
        var move = finger - pointerPosition;
        if (pointer != holder || move.Length() < Tremble)
            return;
        pointerPosition = finger;
        if (!InputController.InputAvailable)
            return;
        if (Vector2.Dot(move, Forward) < 0)
            Resist();
        // A pointer that comes after its finger catches up at the end.
        else if (IsTooFast(pointer.Delta) && IsTooFast(pointer.Touch!.Delta))
            StartRoutine(HandleTooFast());
        else
            TakeOff();
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        if (pointer != holder)
            return;
        holder = null;
        if (!InputController.InputAvailable)
            return;
        var isTap = IsFlying && TotalAmountMoved - takenFrom < FurthestTap && !IsPastBound;
        LetGo();
        if (isTap)
            EnergyGirlTapped?.Invoke();
    }

    protected override void Update()
    {
        if (!IsUnderWay)
            return;
        SuccessfullyDragged |= holder is { IsHelping: false };
        Glide(Math.Min(TotalAmountMoved + Clock.Delta * FlySpeed, Ring.Whole));
        if (TotalAmountMoved >= SegmentEnd - NearEnough)
            SegmentComplete?.Invoke();
    }

    // A slow frame gathers more of the finger's way, which is not the child's doing.
    bool IsTooFast(Vector2 pixels) =>
        (pixels / Math.Max(1, Clock.UnscaledDelta * 60)).LengthSquared() > settings.TooFastThreshold_FlyingTheLoop;

    void TakeOff()
    {
        Dragged = true;
        if (!IsFlying)
            ShowFlying(true);
        if (!isHeard)
            Sounds.SFX_Flying.Play();
        isHeard = true;
    }

    void Resist()
    {
        var isMisled = IsFlying && TotalAmountMoved == takenFrom;
        LetGo();
        if (isMisled)
            Misled?.Invoke();
    }

    void LetGo()
    {
        if (!IsFlying)
            return;
        ReleaseInput();
        EnergyGirlReleased?.Invoke();
    }

    Story HandleTooFast()
    {
        var fliesOn = IsPastBound;
        InputController.DisableInput();
        EnergyGirlReleased?.Invoke();
        if (fliesOn)
            yield break;
        Sounds.SFX_Woosh.Play();
        SetTrigger("ExplosionPose");
        Tween.Over(paper, 1, share => tumble = share * Ring.Whole).Eased(Ease.InOutBack);
        yield return Wait.While(AudioHandler.IsCurriculumPlaying);
        yield return Sounds.Dialogue_TooFast.Play();
        InputController.EnableInput();
    }
}
