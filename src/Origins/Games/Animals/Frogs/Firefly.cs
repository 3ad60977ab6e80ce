/*
 * Builds a firefly from a thread, a glow, two wings and a body, keeps it dancing, and reports
 * presses through Touched. OnCreated puts the parts together that Update then moves. Shines has no
 * field of its own: it is read from the glow, and it quickens both wings and dance.
 */
using static Corvanta.Games.Animals.Frogs.FroggieAudioDB;

namespace Corvanta.Games.Animals.Frogs;

/// <summary>It dances on its thread, and shines when the frogs have earned it.</summary>
sealed class Firefly(Flavour flavour) : InteractableObject
{
    const float Size = 0.95f;
    const float WingBeats = 3;

    readonly SpriteRenderer glow = new(Pond.Glow);
    readonly StageObject[] wings = new StageObject[2];
    /// <summary>
    /// Shifts its time and picks its noise, so that several flies do not dance in step.
    /// </summary>
    readonly float number = Chance.Range(0, 100f);
    StageObject body = null!;

    public Flavour Flavour => flavour;

    public Action<Firefly>? Touched { get; set; }

    public bool Shines
    {
        get => glow.Object.IsOn;
        set
        {
            // Only the change from dark to shining makes it swell; setting it once more does not.
            if (value && !Shines)
                glow.PunchScale(0.3f, 0.5f, vibrato: 4);
            glow.Object.IsOn = value;
        }
    }

    /// <summary>Curving, as flies do.</summary>
    public Tween FlyTo(Vector2 place, float seconds)
    {
        FireFlyzipping.Play();
        return this.JumpTo(place, Chance.Range(-1.2f, 1.2f), seconds).Eased(Ease.InOutSine);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new CircleCollider(0.75f));
        body = Object.Put("Body", new SortingGroup { Order = Pond.Flies }).Object;
        body.LocalScale = new Vector3(Size, Size, 1);
        body.Put("Thread", new SpriteRenderer(Pond.Thread));
        body.Put("Glow", glow).Object.IsOn = false;
        for (var side = 0; side < 2; side++)
            wings[side] = body.Put(
                "Wing",
                new SpriteRenderer(Pond.Wing) { Order = 2 },
                new Vector2(0.18f * (2 * side - 1), 0.12f)
            ).Object;
        body.Put("Fly", new SpriteRenderer(Pond.Fireflies[(int)flavour]) { Order = 3 });
    }

    protected override void Update()
    {
        var time = (float)Clock.Time + number;
        // Three beats a second, or 4.8 when it shines; the angles swing between 52 and 92,
        // mirrored for the other wing.
        var beat = MathF.Sin(WingBeats * MathF.Tau * time * (Shines ? 1.6f : 1));
        wings[0].LocalAngle = 72 + 20 * beat;
        wings[1].LocalAngle = -72 - 20 * beat;
        var pace = Shines ? 0.8f : 0.4f;
        // Moves the body within the object, so the dance does not fight with FlyTo, which moves
        // the object itself.
        body.LocalPosition = new Vector3(
            0.5f * (Noise.At(pace * time, number) - 0.5f),
            0.4f * (Noise.At(pace * time, number + 7) - 0.5f),
            0
        );
    }

    protected override void OnStartPointerDown()
    {
        FireFlyzipping.Play();
        this.PunchScale(0.25f, 0.5f, vibrato: 5);
        Touched?.Invoke(this);
    }
}
