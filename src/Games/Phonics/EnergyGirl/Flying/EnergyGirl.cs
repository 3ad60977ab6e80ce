using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>
/// The girl on the kite. She hangs under a pivot: in the loop's centre its turn flies her round, and on her body its
/// moves carry her about. Her object's up is the way she flies; her paper only leans towards it.
/// </summary>
public sealed partial class EnergyGirl(VariableSettings settings, GameElements path) : Component
{
    const float SizeAside = 1.05f;
    const float SizeOnTrack = 0.76f;
    const float HeldSwell = 1.2f;
    const float LeanInFlight = 58;
    const float LeanAtRest = 26;

    readonly Actor paper = new(KiteMoves.Puppet) { HasShadow = false, Order = Depth.Girl };
    readonly LightRibbon ribbon = new() { Order = Depth.Ribbon };
    readonly Particles sparkleEffect = new(ParticleKind.Sparkles) { Order = Depth.Blast };
    IPlaced? watched;
    float lean;
    float leanSpeed;
    float tumble;

    public StageObject Pivot => Object.Parent!;

    public Vector2 Place => Object.Position.AsVector2();

    /// <summary>The hand that throws.</summary>
    public Vector2 Palm => paper.PlaceOf("armR");

    public float OriginalScale { get; private set; } = SizeAside;

    Vector2 Forward => Angles.Direction(Object.Angle + 90);

    public static EnergyGirl Put(StageObject parent, EnergyGirl girl, Vector2 at) =>
        new StageObject("Pivot", parent) { Position = new Vector3(at, 0) }.Put("Girl", girl);

    /// <summary>Who waits goes on after one pass of the motion.</summary>
    public Beat SetTrigger(string trigger)
    {
        if (trigger == "LookToIdle")
            paper.Play("idle");
        return paper.Play(KiteMoves.Of(trigger));
    }

    /// <summary>Moves the pivot, and leaves her where she is.</summary>
    public void AnchorPivot(IPlaced target)
    {
        var place = Object.Position;
        Pivot.Position = target.Object.Position;
        Object.Position = place;
    }

    public void StartEyeTracking(IPlaced target) => watched = target;

    public void StopEyeTracking() => (watched, paper.Gaze) = (null, default);

    public Story MoveOnTrack()
    {
        AnchorPivot(this);
        SetTrigger("Idle");
        Sounds.SFX_MoveOnTrack.Play();
        Resize(SizeOnTrack, 0.5f);
        yield return Pivot
            .MoveXTo(path.PlaceAt(0).X, 0.5f)
            .Eased(Ease.InOutSine)
            .With(Pivot.MoveYTo(path.PlaceAt(0).Y, 0.5f));
        AnchorPivot(path);
        (CurrentMoveSegment, TotalAmountMoved) = (0, 0);
    }

    public Beat MoveOffTrack()
    {
        AnchorPivot(this);
        Sounds.SFX_MoveOffTrack.Play();
        Resize(SizeAside, 0.3f);
        Pivot.TurnTo(0, 0.2f);
        return Pivot.MoveTo(Places.Side, 0.3f);
    }

    /// <summary>From the wings to her place beside the loop.</summary>
    public Beat FlyIn()
    {
        Pivot.Position = new Vector3(Places.Wings, 0);
        ribbon.Gather();
        SetTrigger("Flying");
        Sounds.SFX_FlyIn.Play();
        return Pivot.JumpTo(Places.Side, 1.6f, 1).Then(() => SetTrigger("Idle"));
    }

    /// <summary>Out of sight and back at another point of the loop.</summary>
    public Story Teleport(float degrees)
    {
        Sounds.SFX_EnergyTeleport.Play();
        yield return SetTrigger("Teleport Out");
        Particles.Burst(ParticleKind.Stars, Place);
        FlyTo(degrees);
        ribbon.Gather();
        yield return SetTrigger("Teleport In");
    }

    public void Pulse() => Object.ScaleTo(OriginalScale * 1.4f, 0.2f).ThereAndBack();

    /// <summary>She looks as she does in flight, or no longer.</summary>
    public void ShowFlying(bool flies)
    {
        IsFlying = flies;
        Tweens.Of(Object).Kill();
        Object.ScaleTo(OriginalScale * (flies ? HeldSwell : 1), 0.2f);
        SetTrigger(flies ? "Flying" : "FlyingEnd");
        if (flies)
            sparkleEffect.Play();
        else
            sparkleEffect.Stop();
    }

    protected override void OnCreated()
    {
        (Object.LocalAngle, Object.LocalScale) = (90, new Vector3(OriginalScale, OriginalScale, 1));
        Object.Put("Ribbon", ribbon);
        Object.Put("Sparkles", sparkleEffect);
        Object.Put("Paper", paper.SpeaksAs("Imani")).With(new CircleCollider { Radius = 2.1f });
        Object.Put("Reach", new SortingGroup { Order = Depth.Reach }).With(new CircleCollider { Radius = 1.2f });
        InputController.InputDisabled += ReleaseInput;
    }

    protected override void LateUpdate()
    {
        var goal = path.InTransition ? 0 : -Forward.X * (IsFlying ? LeanInFlight : LeanAtRest);
        lean = Smoothing.Step(lean, goal, ref leanSpeed, 0.12f, Clock.Delta);
        paper.Object.Angle = lean + tumble;
        if (watched != null)
            paper.LookAt(watched.Object.Position.AsVector2());
        else
            paper.Gaze = path.InTransition ? default : Forward;
    }

    protected override void OnDestroyed() => InputController.InputDisabled -= ReleaseInput;

    void Resize(float size, float seconds)
    {
        Tweens.Of(Object).Kill();
        Object.ScaleTo(OriginalScale = size, seconds);
    }
}
