using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>It sleeps until somebody has written on it. Awake, it says what was written.</summary>
sealed class Stone(Question question, int number, Dressing dressing) : InteractableObject
{
    const float Pulse = 1.15f;

    readonly Springy spring = new();
    SpriteRenderer paper = null!;

    public event Action<Stone>? Chosen;

    public Question Question => question;

    /// <summary>Of its question.</summary>
    public int Number => number;

    public bool IsAwake { get; private set; }

    /// <summary>What was written, once it is awake.</summary>
    public StageObject? Face { get; private set; }

    /// <summary>Look at me.</summary>
    public Beat CallOut()
    {
        Sounds.SFX_Rune_Pop_Up.Play();
        return Object.ScaleBy(Pulse, 0.2f).ThereAndBack();
    }

    public void Wiggle()
    {
        spring.Nudge(200);
        Sounds.SFX_Rune_Shake_Selected.Play();
    }

    /// <summary>What was written has arrived.</summary>
    public Story Wake()
    {
        Sounds.SFX_CorrectRune.Play();
        StayAwake();
        Particles.Burst(ParticleKind.Stars, Object.Position.AsVector2());
        yield return Object.ScaleBy(Pulse, 0.2f).ThereAndBack();
        yield return Wait.For(dressing.SetFree(this));
    }

    /// <summary>It was woken at an earlier visit.</summary>
    public void StayAwake()
    {
        IsAwake = true;
        paper.Sprite = dressing.Awake;
        Inscribe();
    }

    /// <summary>It says what stands on it, and swells with pride.</summary>
    public Beat Say() => Wait.All(Object.ScaleBy(Pulse, 0.3f).ThereAndBack(), question.Wanted.Audio.PlayInTurn());

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        paper = Object.Add(new SpriteRenderer(dressing.Asleep) { Order = Dressing.StoneOrder });
        Object.Add(spring);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        Wiggle();
        Chosen?.Invoke(this);
    }

    // Upright, however the stone lies.
    void Inscribe()
    {
        var face = Face = new StageObject("Face", Object) { Angle = 0 };
        var wanted = question.Wanted;
        if (wanted.Image != null && !dressing.ShowsText(question))
            face.PutPicture(wanted.Image, size: 1.15f, order: Dressing.StoneOrder + 1);
        else
            face.Put(
                "Text",
                new TextRenderer(wanted.Text, wanted.Text.Length > 2 ? 0.6f : 1)
                {
                    Order = Dressing.StoneOrder + 1,
                    Colour = dressing.Colours.Skill1Color,
                }
            );
    }
}
