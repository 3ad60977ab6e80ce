using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>A bubble in which somebody may be hiding: something in it sings.</summary>
sealed class Hideout(SoundClip? song) : Component
{
    const float Swollen = 1.35f;

    static readonly ParticleKind note = new([ChoirProps.Note], [Colour.Marigold])
    {
        Burst = 1,
        Size = (1.5f, 1.5f),
        Speed = (3, 3),
        Direction = (75, 105),
        Lifetime = (1.5f, 1.5f),
    };

    readonly Tappable skin = new();
    readonly SpriteRenderer heard = new(ChoirProps.HeardBubble) { Order = 1, Enabled = false };

    public Vector2 Place { get; private set; }

    /// <summary>The child has heard this one last: a note is to be seen on it.</summary>
    public bool IsChosen
    {
        get;
        set => heard.Enabled = field = value;
    }

    /// <summary>It has sung to its end.</summary>
    public bool WasHeard { get; private set; }

    public Beat Tap(CueRole role) => skin.Tap(role);

    /// <summary>Lit, and larger than the others, until it is over.</summary>
    public Story Sing()
    {
        heard.Enabled = true;
        this.ScaleTo(Swollen, 0.2f).Eased(Ease.OutBack);
        try
        {
            yield return song.PlayInTurn();
            WasHeard = true;
        }
        finally
        {
            if (!IsDestroyed)
            {
                heard.Enabled = IsChosen;
                this.ScaleTo(1, 0.2f);
            }
        }
    }

    /// <summary>Nobody was in it.</summary>
    public void LetNoteOut() => Particles.Burst(note, Place);

    public void Pop()
    {
        Sounds.BubbleTap.Play();
        Particles.Burst(ParticleKind.Bubbles, Place);
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        Place = Object.Position.AsVector2();
        Object.Add(new SortingGroup { Order = Depth.Waiting });
        Object.Add(new CircleCollider(1.3f));
        Object.Add(skin);
        Object.Put("Paper", new BubblePaper()).Object.Put("Heard", heard);
        Object.LocalScale = new Vector3(0, 0, 1);
        Sounds.Bubble.Play();
        this.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
    }
}
