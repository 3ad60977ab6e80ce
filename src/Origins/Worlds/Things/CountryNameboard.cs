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
                Thread(c, -150, -300, -52);
                Thread(c, 150, -300, -52);
                Cut(c, Box(-290, -56, 580, 112, 26), Colour.Cream, 9);
                Cut(c, Box(-278, -44, 556, 88, 20), Tone(Colour.Sand, .25f), 2, Wood(Colour.Kraft, 13, .14f));
            }
        );

    static readonly Vector2 hanging = Screen.Spot(960, 74);

    protected override void OnCreated()
    {
        Object.Position = new Vector3(hanging, 0);
        Object.Add(effects);
        Object.Add(spring);
        Object.Put("Board", new SpriteRenderer(Board));
        var name = audios[$"{world.WorldName}[0]"].Text.TrimEnd('!');
        Object.Put(
            "Name",
            new TextRenderer(name, 0.56f)
            {
                Colour = Colour.Ink,
                Area = new(4.3f, 0.7f),
                AutoSize = (0.3f, 0.56f),
                Wraps = false,
            }
        );
        Object.Add(new Tappable { Tapped = { Tell } });
    }

    void Tell()
    {
        spring.Nudge();
        if (voice.IsPlaying || world.VisualTransitionsCount > 0)
            return;
        var next = _nameBoardTapCounter++ % _nameBoardTapCap;
        if (next == 0)
        {
            Particles.Burst(ParticleKind.Confetti with { Burst = 30 }, hanging);
            effects.Play(sounds["_nameBoardParticles"]);
        }
        voice.Play(audios[$"{world.WorldName}[{next}]"]);
    }
}
