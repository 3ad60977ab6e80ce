using Sounds = Corvanta.Dovodizudud.JurassicRace.JurassicRaceAudioDB.Clips;

namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>A rock in a lane, with a word. Tapped, it has the word that is looked for said again.</summary>
sealed class Rock(Item word, int lane, LetterColours colours) : InteractableObject, IChoice
{
    readonly SpriteRenderer stone = new(Finds.Rock) { Order = 1 };
    readonly SpriteRenderer glow = new(Finds.Glow);
    readonly TextRenderer text = new(word.Text, 1)
    {
        Area = Finds.PlateSize,
        AutoSize = (0.3f, 0.95f),
        Wraps = false,
        Order = 2,
        Colour = colours.TextNormalColor,
    };

    public event Action? Touched;

    public Item Means => word;

    public int Lane => lane;

    /// <summary>What it is to do for a child that has erred.</summary>
    public Help Help { get; private set; }

    /// <summary>It has been tried.</summary>
    public bool IsOut { get; private set; }

    // One runs to it.
    protected override CueRole OwnRole => CueRole.Toy;

    public void Show(Help help) => Help = help;

    /// <summary>It swells while its word is said.</summary>
    public Beat Read() =>
        this.DoAudioHighlight(word.Audio, text, colours.TextHighlightColor, colours.StrokeHighlightColor);

    public void Shine()
    {
        if (glow.Object.IsOn)
            return;
        glow.Object.IsOn = true;
        glow.Object.ScaleTo(1.06f, 0.5f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    public void Jiggle()
    {
        Sounds.SFX_Jiggle.Play();
        this.PunchTurn(7, 1, vibrato: 8);
    }

    public void Dim()
    {
        IsOut = true;
        stone.TintTo((Rgba)Colour.Lilac, 0.3f);
    }

    public void Crumble()
    {
        IsOut = true;
        Particles.Burst(ParticleKind.Dust with { Burst = 24, Speed = (3, 8) }, Object.Position.AsVector2());
        Particles.Burst(ParticleKind.Leaves, Object.Position.AsVector2() + Finds.Plate);
        this.ScaleTo(0, 0.25f).Eased(Ease.InBack).Then(() => Object.IsOn = false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SortingGroup { Order = Places.OrderAt(Places.Lanes[lane]) });
        Object.Put("Glow", glow).Object.IsOn = false;
        Object.Put("Stone", stone);
        Object.Put("Word", text, Finds.Plate);
        Object.Add(new BoxCollider { Size = new Vector2(2.9f, 2), Offset = new Vector2(0, 0.9f) });
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        this.PunchScale(0.08f, 0.4f, vibrato: 4);
        Touched?.Invoke();
    }
}
