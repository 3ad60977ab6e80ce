/*
 * Shows the world's name on a hanging board and answers taps with three spoken entries in turn.
 * The text on the board and the spoken words come from the same table, under a key made of the
 * world's name, the current look and the tap's place in the round. TurnTo narrows the board to
 * nothing, changes the look while it cannot be seen, and widens it again.
 */
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.WorldScreens;

/// <summary>The place's name on a board. It says the name, claps it in beats, and tells something about the place.</summary>
public sealed class CountryNameboard(IWorldScreenController world, SoundSource voice) : Component
{
    const int _nameBoardTapCap = 3;

    static readonly SoundTable audios = SoundTable.Named("CountryNameboard._nameBoardAudios");
    static readonly SoundTable sounds = SoundTable.Named(nameof(CountryNameboard));

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Springy spring = new();
    int _nameBoardTapCounter;

    public static Sheet Sheet { get; } = new("world-nameboard");

    static Sprite Board { get; } =
        Sheet.Add(
            "board",
            c =>
            {
                c.Thread(-150, -300, -52);
                c.Thread(150, -300, -52);
                c.Cut(Box(-290, -56, 580, 112, 26), Colour.Cream, 9);
                c.Cut(Box(-278, -44, 556, 88, 20), Tone(Colour.Sand, .25f), 2, Wood(Colour.Kraft, 13, .14f));
            }
        );

    static readonly Vector2 hanging = Screen.Spot(960, 74);

    readonly TextRenderer name = new("", 0.56f)
    {
        Colour = Colour.Ink,
        Area = new(4.3f, 0.7f),
        AutoSize = (0.3f, 0.56f),
        Wraps = false,
    };

    string look = "";

    /// <summary>A world that has changed can have another name, as in " clean".</summary>
    public string Look
    {
        get => look;
        set
        {
            // This comes first, because Words reads the field to build its key.
            look = value;
            name.Text = Words(0).Text.TrimEnd('!');
        }
    }

    /// <summary>It turns over, and bears the other name.</summary>
    public Beat TurnTo(string newLook) =>
        this.ScaleTo(new Vector2(0, 1), 0.25f)
            .Eased(Ease.InQuad)
            .Then(() => Look = newLook)
            .Then(this.ScaleTo(new Vector2(1, 1), 0.4f).Eased(Ease.OutBack));

    protected override void OnCreated()
    {
        Object.Position = new Vector3(hanging, 0);
        Object.Add(effects);
        Object.Add(spring);
        Object.Put("Board", new SpriteRenderer(Board));
        Object.Put("Name", name);
        // Goes through the setter to fill in the text, which is empty until a look is set.
        Look = look;
        Object.Add(new Tappable { Tapped = { Tell } });
    }

    void Tell()
    {
        spring.Nudge();
        // The voice is shared with the things of the world, so the board waits for them too. Such
        // a tap only nudges it and does not count, so no entry is skipped.
        if (voice.IsPlaying || world.VisualTransitionsCount > 0)
            return;
        // Answered taps give 0, 1, 2, 0 and so on, so the confetti comes with the first, fourth
        // and seventh.
        var next = _nameBoardTapCounter++ % _nameBoardTapCap;
        if (next == 0)
        {
            Particles.Burst(ParticleKind.Confetti with { Burst = 30 }, hanging);
            effects.Play(sounds["_nameBoardParticles"]);
        }
        voice.Play(Words(next));
    }

    SoundEntry Words(int tap) => audios[$"{world.WorldName}{look}[{tap}]"];
}
