using static Corvanta.Dovodizudud.FrogChoir.FrogChoirManager;
using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// In the child's hand. It locks as soon as the finger reaches its place: a small hand need not let go.
sealed partial class IceBlock : IPressed, IReleased, IDragged
{
    const float FlightSeconds = 0.2f;

    // How high above the stage, for its shadow.
    const float Held = 2.6f;

    // How far it trails behind the finger.
    const float Drag = 130;

    // In virtual pixels. Who lets go sooner has only pulled at it, and that is a tap.
    const float Tug = 84;

    // Let go so near to its place, it covers a good part of it.
    const float Near = 2.2f;

    static readonly Box playArea = new(new Vector2(-5.5f, -4), new Vector2(5.5f, 2));

    Pointer? holder;
    Tween? travel;
    Vector2 finger;
    bool isChosen;
    bool isShownHome;

    /// <summary>Where it waits, and flies back to.</summary>
    public Vector2 Home { get; set; }

    /// <summary>Those that light up for it: which one sounds the same is for the child to find out, until it needs help.</summary>
    List<Silhouette> Offered => isShownHome ? [place] : [.. game.Choir.Free];

    bool AnswersTaps => CurrentState == IceBlockState.LOCKED && (game.TakesTaps || game.TakesRequests);

    bool CanBeMoved => CurrentState != IceBlockState.LOCKED && game.CurrentState == GameState.GAME_PLAY;

    /// <summary>It swings behind whoever carries it.</summary>
    public void CarryTo(Vector2 point)
    {
        Lean(Drag * (point.X - Object.Position.X));
        Object.Position = new Vector3(point, 0);
    }

    /// <summary>For a child that taps where others drag: after its singer, it has tapped its place.</summary>
    public bool ComesToTap()
    {
        if (!isChosen || !CanBeMoved)
            return false;
        Lock();
        return true;
    }

    /// <summary>Another place was tapped after it: it stays, and shows that it was asked.</summary>
    public void ShakeIfChosen()
    {
        if (!isChosen || !CanBeMoved)
            return;
        Seal.Actor.Play("surprise");
        this.PunchTurn(9, 0.5f, vibrato: 4);
    }

    public void OnPressed(Pointer pointer)
    {
        Wobble();
        if (AnswersTaps)
        {
            Sounds.Tap.Play();
            if (game.TakesRequests)
                Singing(game.Dressing.SwellsToSing);
            else
                game.HandleTapOnRow();
        }
        if (!CanBeMoved || holder != null)
            return;
        Sounds.Tap.Play();
        Take(pointer);
        CurrentState = IceBlockState.TAP;
        StartRoutine(AnswerTap());
    }

    public void OnDragged(Pointer pointer)
    {
        if (!CanBeMoved || (holder ?? pointer) != pointer)
            return;
        if (CurrentState != IceBlockState.DRAGGING)
            Lift(pointer);
        finger = pointer.InWorld;
        if (place.Contains(finger))
            Lock();
    }

    public void OnReleased(Pointer pointer)
    {
        if (pointer != holder)
            return;
        (holder, Seal.IsCarried) = (null, false);
        isChosen = CurrentState == IceBlockState.TAP || IsOnlyTugged(pointer);
        if (!isChosen && IsNearlyThere())
        {
            Lock();
            return;
        }
        if (!isChosen)
        {
            isShownHome = true;
            game.CountMiss();
        }
        if (CurrentState == IceBlockState.DRAGGING)
            FlyBack();
        CurrentState = IceBlockState.IDLE;
        if (!IsSinging)
            Rest();
    }

    protected override void Update()
    {
        var height = Seal.IsCarried ? Held : 0;
        casting.ForEach(paper => paper.Lift = float.Lerp(paper.Lift, height, Math.Min(1, 12 * Clock.Delta)));
        raft.IsAfloat = CurrentState == IceBlockState.LOCKED ? game.Dressing.Water != null : game.Dressing.IsAtSea;
        if (CurrentState != IceBlockState.DRAGGING)
            return;
        var share = Math.Min(1, Clock.Delta * game.VariableSettings.IceBlockDragSensitivity);
        CarryTo(Vector2.Lerp(Place, playArea.Closest(finger), share));
    }

    static bool IsOnlyTugged(Pointer pointer) =>
        pointer.Touch is { } touch && (touch.WasInterrupted || Vector2.Distance(touch.Start, touch.Position) < Tug);

    bool IsNearlyThere() =>
        Vector2.Distance(finger, place.Object.Position.AsVector2()) < Near
        && game.Choir.Silhouettes.MinBy(each => Vector2.Distance(finger, each.Object.Position.AsVector2())) == place;

    void Take(Pointer pointer)
    {
        holder = pointer;
        Sounds.RoboInstruct.Stop();
        Seal.Watched = null;
        ForceStopScaling();
        Offered.ForEach(each => each.HighlightColor());
    }

    Story AnswerTap()
    {
        yield return Singing(doScale: true);
        if (holder is { IsHelping: false })
            game.RecordLegitTap();
        else if (holder == null && CanBeMoved)
            Rest();
    }

    void Lift(Pointer pointer)
    {
        Take(pointer);
        travel?.Kill();
        CurrentState = IceBlockState.DRAGGING;
        Seal.IsCarried = true;
        Resize(Choir.Swollen, FlightSeconds);
        game.Dressing.Lifted?.Play();
    }

    void Lock()
    {
        (CurrentState, holder, Seal.IsCarried) = (IceBlockState.LOCKED, null, false);
        game.SetState(GameState.CHECKING);
        game.Choir.Silhouettes.ForEach(each => each.NormalColor());
        travel = this.MoveTo(Vector2.Zero, FlightSeconds, local: true);
    }

    /// <summary>It has nothing else to do. One that waits flies high, and comes down where it was.</summary>
    public void Hop()
    {
        Seal.Actor.Play("glad");
        if (!CanBeMoved)
            return;
        travel?.Kill();
        travel = this.JumpTo(Home, height: 1.6f, seconds: 0.8f).Then(Wobble);
    }

    public void FlyBack()
    {
        Sounds.FlyBack.Play();
        LeaveLit();
        Seal.Actor.Play("surprise");
        travel = this.JumpTo(Home, height: 0.7f, FlightSeconds).Then(Wobble);
    }

    void Rest()
    {
        Resize(1, FlightSeconds);
        LeaveLit();
    }

    // Who needs help goes on seeing where it belongs.
    void LeaveLit()
    {
        foreach (var each in game.Choir.Silhouettes)
            if (isShownHome && each == place)
                each.HighlightColor();
            else
                each.NormalColor();
    }
}
