/*
 * Takes one piece of a word through its states: in Frank's hands, afloat, held by the child, sunk,
 * or dry in the wall. Ready and Land bring it onto the water, a touch lifts it, and the end of a
 * drag asks Dropped whether it may stay, with FallBack for when it may not. Fit is final; Sink can
 * be followed by Surface or another throw. IsAfloat, IsHeld and isDry tell the state, and drawing
 * order, clip and wake have to change along with them. The movements are spread over nested
 * objects: the log travels, the wood inside it bobs, and the body inside that tilts, bounces and
 * sinks.
 */
using static Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>It carries a piece of a word down the river: it bobs, is bumped, and goes under when it is not wanted.</summary>
sealed class FloatingLog(Item piece, Joint joint, Sayer sayer) : InteractableObject, IChoice
{
    const float Held = 1.08f;
    const float HalfHeight = 0.62f;
    /// <summary>
    /// Measured from the middle of the log. With a HalfHeight of 0.62, just the lowest 0.12 of a
    /// level log is under water.
    /// </summary>
    const float Waterline = -0.5f;
    /// <summary>
    /// How far the body goes down. The upper edge of a level log then lies at -1.7 + 0.62 = -1.08,
    /// well under the Waterline.
    /// </summary>
    const float Depth = 1.7f;
    const float Pause = 2;

    /// <summary>
    /// What shows while it is in the water: everything from the Waterline up. In the hand or in the
    /// wall the clip is null, or the lower edge would be missing.
    /// </summary>
    static readonly Box aboveWater = new(new(-6, Waterline), new(6, 6));
    static readonly ParticleKind drips = ParticleKind.Splash with { Burst = 5, Size = (0.12f, 0.24f), Speed = (1, 3) };

    static readonly ParticleKind litter = ParticleKind.Leaves with
    {
        Colours = ["#BF5A3C", "#D98E3F", "#E3AC4E"],
        Burst = 14,
    };

    readonly TextRenderer letters = new(LetteringExtensions.Played.OnLog(piece.Text), Timber.LetterSize) { Order = 1 };
    readonly SortingGroup group = new() { Order = Valley.Afloat };
    readonly SortingGroup wood = new() { Clip = aboveWater };
    readonly SpriteRenderer wake = new(Timber.Wake) { Order = 2 };
    /// <summary>
    /// Shifts the time in Update, so that logs do not bob in step.
    /// </summary>
    readonly float number = Chance.Range(0, 50f);
    readonly BoxCollider touch = new();
    /// <summary>
    /// Filled in by OnCreated, so the log must be on the stage before it is told to land, rock,
    /// sink or fit.
    /// </summary>
    StageObject body = null!;
    StageObject? leaves;
    /// <summary>
    /// Set by Fit and not taken back.
    /// </summary>
    bool isDry;

    public Item Means => piece;

    public float Width { get; } = Timber.WidthOf(piece.Text.Length);

    public Vector2 Place => Object.Position.AsVector2();

    /// <summary>Leaves lie on its letters until somebody touches it.</summary>
    public bool IsCovered { get; init; }

    /// <summary>Neither under a bank nor in somebody's hands.</summary>
    public bool IsWithinReach => IsAfloat && Valley.Stream.Grown(0.6f).Contains(Place);

    /// <summary>Where it comes to rest between the banks.</summary>
    public int Berth { get; set; }

    /// <summary>In units a second.</summary>
    public Vector2 Drift { get; set; }

    /// <summary>
    /// Neither this nor IsHeld is true while it flies, sinks or sits in the wall.
    /// </summary>
    public bool IsAfloat { get; private set; }

    public bool IsHeld { get; private set; }

    /// <summary>
    /// Height alone decides; the margin of 0.4 keeps a log at the very edge in the river.
    /// </summary>
    public bool IsOutOfRiver => Place.Y > Valley.Stream.Max.Y + 0.4f;

    /// <summary>It is let go here. Does it stay?</summary>
    public Func<FloatingLog, bool>? Dropped { get; set; }

    /// <summary>
    /// In the air or on its way down none of the three holds, so it cannot be caught. IsHeld has to
    /// count, since lifting a log clears IsAfloat.
    /// </summary>
    protected override bool InputAvailable => base.InputAvailable && (IsAfloat || IsHeld || isDry);

    /// <summary>It comes down on the water.</summary>
    public void Land()
    {
        Splash.Play();
        Particles.Burst(ParticleKind.Splash, Place + new Vector2(0, Waterline));
        body.PunchScale(new Vector2(0.1f, -0.22f), 0.5f, vibrato: 4);
        // It dips by half a unit and comes up again, while the log itself stays in its place.
        body.LocalPosition = new Vector3(0, -0.5f, 0);
        body.MoveYTo(0, 0.5f, local: true).Eased(Ease.OutBack);
        Float();
    }

    /// <summary>Something has run into it, or pushes from behind.</summary>
    public void Rock(float degrees = 9) => body.PunchTurn(degrees, 0.7f, vibrato: 5);

    /// <summary>It calls: this one would fit.</summary>
    public Beat Call()
    {
        // Leaves would hide the letters it calls attention to.
        Uncover();
        body.PunchScale(0.18f, 0.9f, vibrato: 5);
        Particles.Burst(ParticleKind.Sparks, Place);
        var call = Object.Add(Cue.Hint());
        // The sound counts for at least one second: 0.6 seconds of it make a beat of 1 + 2 = 3,
        // and 1.5 make 3.5. At the end the hint goes.
        return Tween.Rest(this, Math.Max(1, piece.Audio.PlayCurriculum()) + Pause).Finally(call.Destroy);
    }

    /// <summary>It comes up again where it lay.</summary>
    public void Surface()
    {
        // Undoes the end of Sink, which has switched the log off. The depth stays as it was.
        Object.Position = new Vector3(Valley.Berths[Berth], Object.Position.Z);
        Object.IsOn = true;
        Land();
    }

    /// <summary>Nobody wanted it after all.</summary>
    public void FallBack()
    {
        IsHeld = false;
        if (isDry)
            return;
        // Let go above the bank, it jumps back to its berth and lands there; until then it cannot
        // be touched. Let go over water, it lands on the spot.
        if (IsOutOfRiver)
            this.JumpTo(Valley.Berths[Berth], 0.6f, 0.5f).Then(Land);
        else
            Land();
    }

    /// <summary>Down with a gurgle, and out of sight. Meanwhile it keeps no finger from a log that it sinks over.</summary>
    public Story Sink(Vector2 place)
    {
        (IsAfloat, IsHeld, touch.Enabled) = (false, false, false);
        yield return this.JumpTo(place, 0.5f, 0.4f).Eased(Ease.InQuad);
        Splash.Play();
        Particles.Burst(ParticleKind.Splash, place);
        // Not before the jump is over, as the clip travels with the log and would cut off its
        // lower edge in the air.
        wood.Clip = aboveWater;
        body.TurnBy(-24, 0.8f);
        // The body sinks within the wood, whose clip stays where it is, so the log vanishes at the
        // waterline.
        yield return body.MoveYTo(-Depth, 0.8f, local: true).Eased(Ease.InQuad);
        Bubbles.Play();
        Particles.Burst(ParticleKind.Bubbles with { Duration = 0.8f }, place + new Vector2(0, Waterline));
        // Level and centred again, ready for Surface or the next throw.
        body.LocalAngle = 0;
        body.LocalPosition = default;
        (Object.IsOn, touch.Enabled) = (false, true);
    }

    /// <summary>Into its gap, where it holds the water back.</summary>
    public Beat Fit(Vector2 place)
    {
        IsAfloat = false;
        IsHeld = false;
        isDry = true;
        // It can still be touched to hear its piece, as InputAvailable lets dry logs through.
        Draggable = false;
        (group.Order, wood.Clip) = (Valley.Wall + 4, null);
        // Update does nothing for a log that is not afloat, so its last tilt would remain.
        body.LocalAngle = 0;
        wake.Object.IsOn = false;
        // Under them, its word could not be read.
        leaves?.Destroy();
        leaves = null;
        // Takes back the size it had in the hand.
        this.ScaleTo(1, 0.15f);
        return this.MoveTo(place, 0.15f).Then(() => this.PunchScale(new Vector2(0.08f, -0.08f), 0.5f, vibrato: 5));
    }

    /// <summary>It is this one's turn to sound.</summary>
    public void Shine(bool isOn)
    {
        letters.Colour = isOn ? Colour.Coral : Colour.Ink;
        if (isOn)
            body.PunchScale(0.14f, 0.5f, vibrato: 4);
    }

    /// <summary>Frank has it over his head.</summary>
    public void Ready()
    {
        (IsAfloat, wood.Clip, group.Order) = (false, null, Valley.InHand);
        wake.Object.IsOn = false;
        Object.IsOn = true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (AutoReturn, InteractionScale) = (false, Held);
        Object.Add(group);
        // It belongs to the log and not to the body, so the area to touch does not bob or tilt.
        touch.Size = new(Width, 2 * HalfHeight);
        Object.Add(touch);
        body = new StageObject("Body", Object.Put("Wood", wood).Object);
        body.Put("Log", new SpriteRenderer(Timber.Log(joint, piece.Text.Length)));
        body.Put("Letters", letters, new Vector2(Timber.LetterX, 0));
        if (IsCovered)
            leaves = body.Put("Leaves", new SpriteRenderer(Timber.Litter(piece.Text.Length)) { Order = 2 }).Object;
        // Outside the wood, so that it is neither clipped nor bobbing.
        Object.Put("Wake", wake, new Vector2(0, Waterline));
        wake.Object.LocalScale = new Vector3(Width / 2.1f, 1, 1);
    }

    protected override void Update()
    {
        if (!IsAfloat)
            return;
        var time = (float)Clock.Time + number;
        // Up and down by 0.05, about once in three seconds.
        wood.Object.LocalPosition = new Vector3(0, 0.05f * MathF.Sin(2.1f * time), 0);
        wood.Object.LocalAngle = 0;
        // Rocks by 2.6 degrees and leans by up to 4 more with the current: a drift of 0.7 gives
        // -2.8. The wood stays level, and so does the waterline that clips it.
        body.LocalAngle = 2.6f * MathF.Sin(1.3f * time) - 4 * Math.Clamp(Drift.X, -1, 1);
    }

    protected override void OnStartPointerDown()
    {
        Uncover();
        if (!IsExplained)
            sayer.Say(piece);
        if (isDry)
        {
            this.PunchScale(0.06f, 0.4f, vibrato: 4);
            return;
        }
        Lifts.Play();
        Particles.Burst(drips, Place + new Vector2(0, Waterline));
        IsAfloat = false;
        IsHeld = true;
        group.Order = Valley.InHand;
        wood.Clip = null;
        wake.Object.IsOn = false;
    }

    protected override void OnDragComplete()
    {
        // No handler counts as a no. A yes means that the log is taken care of, not that it is
        // right: a wrong one dropped at the wall gets a yes, too, and is sunk from there.
        if (Dropped?.Invoke(this) != true)
            FallBack();
    }

    /// <summary>
    /// Lifted and let go without a drag.
    /// </summary>
    protected override void OnDragPointerUpComplete() => FallBack();

    protected override void OnHoldInterrupted() => FallBack();

    void Uncover()
    {
        if (leaves == null)
            return;
        Rustle.Play();
        Particles.Burst(litter with { Area = new Vector2(Width, 0.6f) }, Place);
        leaves.Destroy();
        leaves = null;
    }

    /// <summary>
    /// The counterpart of lifting: what OnStartPointerDown changes is set back here, and the old
    /// drift is dropped.
    /// </summary>
    void Float()
    {
        IsAfloat = true;
        IsHeld = false;
        Drift = default;
        group.Order = Valley.Afloat;
        wood.Clip = aboveWater;
        wake.Object.IsOn = true;
    }
}
