using Sounds = Corvanta.Dovodizudud.SyllableCollider.SyllableColliderAudioDB.Clips;

namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>A battery or a rune with a part of a word. It says it at each touch, and is carried to the machine.</summary>
/// <param name="word">Whose part it is.</param>
sealed class Piece(
    Dressing dressing,
    StandardCurriculumData word,
    StandardPhonemeData part,
    int kind,
    LetterColours colours
) : InteractableObject, IChoice
{
    const float Room = 1.05f;

    readonly SpriteRenderer paper = new(dressing.PieceOf(kind, isLit: false));
    TextRenderer letters = null!;
    Routine? lighting;

    /// <summary>It was let go over the machine, and leaves the rest to the game.</summary>
    public event Action<Piece>? Dropped;

    public event Action? Touched;

    public StandardCurriculumData Word => word;

    public StandardCurriculumData Means { get; } = new(part.Text, part.Audio, null, null);

    public required Machine Machine { get; init; }

    /// <summary>Over when the next may speak.</summary>
    public Beat Say()
    {
        letters.PunchScale(0.2f, 0.4f, vibrato: 3);
        lighting?.Stop();
        var speaking = part.Audio.PlayInTurn();
        lighting = StartRoutine(LightUp(meanwhile: speaking));
        return speaking;
    }

    public Tween Hop(float after = 0) => this.PunchScale(0.14f, 0.5f, vibrato: 3).After(after);

    public Tween ComeUp(float after)
    {
        var home = Object.Position;
        Object.Position -= Vector3.UnitY * 4;
        OriginalPosition = home;
        return this.MoveYTo(home.Y, 0.5f).Eased(Ease.OutBack).After(after);
    }

    public Tween GoHome()
    {
        Sounds.Genie_In_the_Lamp_FlyBack.Play();
        return this.JumpTo(OriginalPosition, 0.8f, 0.5f);
    }

    /// <summary>It has been tried in vain.</summary>
    public void Darken() => (Object.Get<ContentFader>() ?? Object.Add(new ContentFader())).GreyOut();

    public void FallAway()
    {
        Tweens.Of(Object).Kill();
        this.MoveYTo(-9, 0.6f).Eased(Ease.InBack).Then(Object.Destroy);
    }

    /// <summary>It snaps into its socket, and is lit from then on.</summary>
    public Tween LockIn(Vector2 socket)
    {
        (Draggable, Role, DropTarget) = (false, CueRole.Toy, null);
        var fit = Layout.Size * 0.98f;
        OriginalSize = new Vector3(fit, fit, 1);
        this.ScaleTo(fit, 0.25f);
        return this.MoveTo(socket, 0.25f).Eased(Ease.OutBack).Then(Light);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (InteractionScale, MoveSpeed) = (1.08f, 0.4f);
        Object.Add(paper);
        Object.Add(new BoxCollider { Size = new Vector2(1.6f, 2.2f), Offset = new Vector2(0, 1.05f) });
        letters = Object.Put("Letters", new TextRenderer(part.Text, 0.66f), new Vector2(0, dressing.LettersHeight));
        letters.Size *= Math.Min(1, Room / Math.Max(letters.Width, 0.1f));
        letters.Colour = colours.TextNormalColor;
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        Say();
        Touched?.Invoke();
    }

    protected override void OnDragComplete()
    {
        if (Draggable && Machine.IsUnder(this))
            Dropped?.Invoke(this);
        else if (Draggable)
            GoHome();
    }

    Story LightUp(Beat meanwhile)
    {
        colours.Highlight(letters, isSpoken: true);
        yield return meanwhile;
        colours.Highlight(letters, isSpoken: false);
    }

    void Light()
    {
        paper.Sprite = dressing.PieceOf(kind, isLit: true);
        Sounds.Robo_Repeat_LockIn.Play();
    }
}
