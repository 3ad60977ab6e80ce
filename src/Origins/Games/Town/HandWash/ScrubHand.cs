namespace Corvanta.Games.Town.HandWash;

/// <summary>The child's own hand, so to speak: it rubs wherever a finger does.</summary>
/// <param name="guide">What that shows without doing it washes nothing.</param>
sealed class ScrubHand(FUEHand guide) : InteractableObject
{
    // Who holds still does not rub.
    const float Pause = 0.15f;
    const float Turn = 1;

    static readonly WashSounds[] sounds =
    [
        WashSounds.SFX_Scrub1,
        WashSounds.SFX_Scrub2,
        WashSounds.SFX_Scrub3,
        WashSounds.SFX_Scrub4,
    ];

    readonly SpriteRenderer picture = new() { Order = Washroom.Rubbing + 1 };
    readonly List<Vector2> stroke = [];
    List<Vector2> way = [];
    WashSounds sound = sounds[0];
    Vector2 heading;
    double movedAt = double.NegativeInfinity;

    public Vector2 Place => Object.Position.AsVector2();

    public bool IsRubbing => Dragged && Clock.Time - movedAt < Pause && (!IsShown || guide.Acts);

    /// <summary>The paper hand leads it.</summary>
    public bool IsLed => IsShown;

    /// <summary>The way over all that is still to be washed; none while there is nothing to rub.</summary>
    public Func<IReadOnlyList<Vector2>>? Way { get; set; }

    /// <summary>It comes from aside, held as this pose wants it.</summary>
    public Tween Come(WashPose pose)
    {
        picture.Sprite = pose.Rubbing;
        Object.Position = new Vector3(Washroom.Away, 0);
        WashSounds.SFX_HandAppear.Play();
        return this.MoveTo(Washroom.Beside, 0.5f).Eased(Ease.OutBack);
    }

    public Tween Go() => this.MoveTo(Washroom.Away, 0.4f).Eased(Ease.InQuad);

    // Also for who taps it while the paper hand has it.
    public override void OnPointerDown(Pointer pointer)
    {
        WashSounds.SFX_Scrub1.Play();
        base.OnPointerDown(pointer);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (OriginalPosition, OriginalSize, InteractionScale) = (new Vector3(Washroom.Beside, 0), Vector3.One, 1.06f);
        MoveSpeed = 0.35f;
        // Until there is something to wash, and it has a picture.
        Draggable = false;
        Object.Put("Arm", new SpriteRenderer(WashPose.RubbingArm) { Order = Washroom.Rubbing });
        Object.Put("Hand", picture);
        Object.Add(new BoxCollider { Size = new(3.4f, 3.4f) });
        stroke.Add(default);
        Object.Add(Cue.Trace(stroke)).While(() => stroke.Count > 1 && IsReady);
    }

    // The hand moves along, but what the finger follows stands still.
    protected override void LateUpdate()
    {
        base.LateUpdate();
        if (!Dragged)
            way = Way?.Invoke() is [_, ..] left ? [Place, .. left] : [Place];
        stroke.Clear();
        foreach (var place in way)
            stroke.Add(Object.ToLocal(new Vector3(place, 0)).AsVector2());
    }

    protected override void OnStartPointerDown()
    {
        if (Draggable && !IsShown)
            Object.Position = new Vector3(Washroom.Reach.Closest(Input.InWorld), Object.Position.Z);
    }

    protected override Vector3 OnPostDrag(Vector3 position)
    {
        var place = Washroom.Reach.Closest(position.AsVector2());
        var step = place - Place;
        if (step.Length() > 0.01f)
        {
            movedAt = Clock.Time;
            Sound(Vector2.Normalize(step));
        }
        return new Vector3(place, position.Z);
    }

    // To and fro: each turn sounds anew.
    void Sound(Vector2 direction)
    {
        var turn = Vector2.Abs(direction - heading);
        if (sound.IsPlaying() || Math.Max(turn.X, turn.Y) < Turn)
            return;
        heading = direction;
        sound = Chance.Pick(sounds);
        sound.Play();
    }
}
