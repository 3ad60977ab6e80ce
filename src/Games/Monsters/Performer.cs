namespace Corvanta.Games.Monsters;

/// <summary>A figure that is ticklish, and can turn head over heels.</summary>
/// <param name="speaker">Whose lines move its mouth.</param>
sealed class Performer(Puppet puppet, string? speaker = null) : InteractableObject
{
    // About which it rolls.
    const float Height = 1.4f;

    readonly Actor paper = new(puppet);
    StageObject middle = null!;
    bool isInAir;
    bool isRolling;

    public event Action? Touched;

    public int Order
    {
        set => paper.Order = value;
    }

    public Vector2 Head => paper.PlaceOf("eyes");

    /// <summary>It is at home in the air.</summary>
    public bool Floats { get; init; }

    public Beat Play(string motion)
    {
        isInAir = motion is "fly" or "hold";
        CastShadow();
        return paper.Play(motion);
    }

    /// <summary>For whoever wants to ride on it.</summary>
    public StageObject Pin(string part) => paper.Pin(part);

    public void LookAt(Vector2 place) => paper.LookAt(place);

    public void Wear(string look, string on) => paper.Wear(look, on);

    /// <summary>Rolls about its own middle.</summary>
    public Tween Roll(float degrees, float seconds)
    {
        isRolling = true;
        CastShadow();
        return middle.TurnBy(degrees, seconds).Eased(Ease.InOutSine).Finally(Land);

        void Land()
        {
            isRolling = false;
            CastShadow();
        }
    }

    public Tween Somersault(float seconds)
    {
        this.JumpUp(1.3f, seconds);
        return Roll(-360, seconds);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        middle = new StageObject("Middle", Object) { LocalPosition = new Vector3(0, Height, 0) };
        middle.Put("Paper", paper, new Vector2(0, -Height));
        CastShadow();
        if (speaker != null)
            paper.SpeaksAs(speaker).SpeaksAs(AudioHandler.CurriculumSpeaker);
    }

    protected override void OnStartPointerDown()
    {
        paper.Play("giggle");
        Touched?.Invoke();
    }

    // None in the air, and none that would turn head over heels with it.
    void CastShadow() => paper.HasShadow = !Floats && !isInAir && !isRolling;
}
