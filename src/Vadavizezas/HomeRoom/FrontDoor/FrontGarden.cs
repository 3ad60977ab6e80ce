/*
 * Builds the garden in its constructor, from the sky to the leaves in front, and hands out the
 * door, the camera and the actors that the story needs. Props get a spring and a rustle through
 * Swinging, actors a hop through Playful, and bushes a shake that may startle whoever is behind
 * them. PutEnvironment comes afterwards: it takes the parts, lamp and light made here to set up
 * the day and night intros.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look;
using Corvanta.Look.Cast;
using Scenery = Corvanta.Look.Areas.FrontDoorScenery;

namespace Corvanta.Dovodizudud.FrontDoor;

/// <summary>The house from outside and who stands before it, back to front. It knows no story.</summary>
public sealed class FrontGarden
{
    static readonly SoundClip chirp = SoundClip.At("Effects/finch-chirp.ogg");
    static readonly SoundClip giggle = SoundClip.At("Effects/bot-giggle-1.ogg");
    static readonly SoundClip rustle = SoundClip.At("Effects/paper-rustle-1.ogg");

    /// <summary>
    /// Groups of sprites that change colour together: PutEnvironment makes one
    /// EnvironmentColorHandler for each group.
    /// </summary>
    readonly SpriteRenderer[][] parts;
    readonly SoundSource effects;
    readonly Animator lamp;
    readonly Animator light;

    public FrontGarden(StageObject root)
    {
        // Root must be set before the helpers below are called, since Put, PutHeavens, PutBush and
        // Playful build under it.
        Root = root;
        effects = root.Add(new SoundSource { Group = Mixer.Effects });
        Camera = root.Put("Camera", new Camera { Size = DoorMoves.FirstSize, Layers = 1 });
        Camera.Object.LocalPosition = new Vector3(DoorMoves.FirstView, -10);

        var sky = Put("Sky", Scenery.Sky, 0, 0);
        light = PutHeavens();
        var cloud = Swinging(Put("Cloud", Scenery.Cloud, 1640, -20), push: 25);
        var land = Put("Land", Scenery.Land, 0, 0);
        var house = Put("House", Scenery.House, 0, 0);
        SpriteRenderer[] windows = [Put("Window", Scenery.Window, 640, 700), Put("Window", Scenery.Window, 1384, 700)];
        lamp = Swinging(Put("Lamp", Scenery.Lamp, 1218, 440), push: 90).Object.Add(new Animator(DoorMoves.Lamp));

        var mat = root.PutSprite("Doormat", Scenery.Doormat, Scenery.Mat, 0);
        Put("Doorway", Scenery.Doorway, 1008, 960);
        // Robin comes after the doorway and before the door's leaf, which puts him inside the
        // house, behind the door.
        Robin = root.Put("Robin", new Actor(Look.Cast.Robin.Front).SpeaksAs("Robin"), Screen.Spot(1044, 840))
            .Sized(0.64f);
        var beam = Put("Beam", Scenery.Beam, 0, 0).Object;
        // The beam starts dark, and is handed to the door as its glow.
        beam.IsOn = false;
        var leaf = Put("Door", Scenery.Leaf, 855, 960);
        Door = PutKnocker(leaf.Object, beam);

        // The bot is made before the bushes, so that it stands behind them and can be given to the
        // first one as its dweller.
        var bot = Playful("Bot", new Actor(Bots.Front).Wear("lilac leafhat"), Screen.Spot(1500, 868), giggle)
            .Sized(0.92f);
        SpriteRenderer[] bushes = [PutBush(Scenery.Bush, 1450, 1040, bot), PutBush(Scenery.SmallBush, 660, 1024)];
        var postBox = Swinging(Put("Post box", Scenery.PostBox, 1730, 1060), push: 90);
        Pellix = Playful("Pellix", new Actor(Look.Cast.Pellix.Front), Screen.Spot(-160, 1130), chirp).Sized(1.25f);
        var leaves = Put("Leaves", Scenery.Leaves, 0, 0);
        parts =
        [
            [sky, cloud, land],
            [postBox, leaves],
            [house, mat, leaf, .. windows],
            bushes,
        ];
    }

    public static Asset[] Sounds => [chirp, giggle, rustle];

    public StageObject Root { get; }
    public Camera Camera { get; }
    public DoorInteractable Door { get; }
    public Actor Robin { get; }
    public Actor Pellix { get; }

    /// <param name="entry">How Pellix comes in. Usually he walks.</param>
    public FrontDoorEnvironmentHandler PutEnvironment(StageObject stage, Action? entry = null)
    {
        entry ??= WalkIn;
        // The parent of the intros starts switched off with both timelines under it, and the
        // environment handler is given all three.
        var intros = new StageObject("Intros", stage) { IsOn = false };
        return stage.Add(
            new FrontDoorEnvironmentHandler
            {
                environmentColorComponenets = [.. parts.Select(part => stage.Add(new EnvironmentColorHandler(part)))],
                lampAnimator = lamp,
                lightAnimator = light,
                normalTimelineParent = intros,
                introDay = intros.Put("Day", new TimelinePlayer(Intro("Sun", entry))),
                introNight = intros.Put("Night", new TimelinePlayer(Intro("Moon", entry))),
            }
        );
    }

    /// <summary>
    /// The luminary must be the exact name of a child made in PutHeavens, Sun or Moon, because the
    /// light track finds its target by that name.
    /// </summary>
    Timeline Intro(string luminary, Action entry) =>
        new(luminary)
        {
            new AnimationTrack("Camera", Camera) { { 0, DoorMoves.DrawBack } },
            new AnimationTrack("Light", light.Object.Child(luminary)) { { 0.1f, DoorMoves.ComeDown } },
            new SignalTrack("Pellix") { { 0.1f, entry } },
        };

    /// <summary>
    /// Pellix starts beyond the left edge at -160 and walks 530 to the right, to 370, at the same
    /// height of 1130.
    /// </summary>
    void WalkIn()
    {
        Pellix.Pace = 1.7f;
        Pellix.WalkTo(Screen.Spot(370, 1130));
    }

    Animator PutHeavens()
    {
        var heavens = new StageObject("Heavens", Root);
        heavens.PutSprite("Stars", Scenery.Stars, Scenery.Corner, 0);
        // Sun and moon wait at the same place above the picture, at -460, until ComeDown moves the
        // one whose intro plays.
        Swinging(heavens.PutSprite("Sun", Scenery.Sun, Screen.Spot(400, -460), 0), push: 40);
        Swinging(heavens.PutSprite("Moon", Scenery.Moon, Screen.Spot(400, -460), 0), push: 40);
        return heavens.Add(new Animator(DoorMoves.Light));
    }

    static DoorInteractable PutKnocker(StageObject leaf, StageObject beam)
    {
        // Rosette and knocker are children of the leaf, so their places are measured from it and
        // they move with the door.
        var rosette = leaf.PutSprite("Rosette", Scenery.Rosette, new(1.275f, 1.85f), 0).Object;
        var knocker = leaf.PutSprite("Knocker", Scenery.Knocker, new(1.275f, 2.18f), 0).Object;
        rosette.Add(new Animator(DoorMoves.Rosette));
        // The chime sits on the knocker's own object, where the knocker's animator is added too.
        knocker.Add(new FrontDoorButtonBehaviour());
        return leaf.Add(
            new DoorInteractable(leaf.Add(new Animator(DoorMoves.Door)), knocker.Add(new Animator(DoorMoves.Knocker)))
            {
                doorGlow = beam,
                doorAffordance = rosette,
            }
        );
    }

    SpriteRenderer PutBush(Sprite sprite, float x, float y, Actor? dweller = null)
    {
        var bush = Put("Bush", sprite, x, y);
        var leaves = Root.Put("Falling leaves", new Particles(ParticleKind.Leaves) { Order = 1 });
        var shaking = bush.Object.Add(new Animator(DoorMoves.Bush));
        bush.Object.Add(new BushInteractable(shaking, leaves));
        shaking.StateEntered += state =>
        {
            // Other states, and a bush nobody lives in, such as the small one, stay quiet.
            if (state != DoorMoves.Shake || dweller == null)
                return;
            dweller.Play("surprise");
            effects.Play(giggle);
        };
        return bush;
    }

    SpriteRenderer Put(string name, Sprite sprite, float x, float y) =>
        Root.PutSprite(name, sprite, Screen.Spot(x, y), 0);

    SpriteRenderer Swinging(SpriteRenderer prop, float push)
    {
        var spring = prop.Object.Add(new Springy());
        // Push sets how hard a tap nudges the spring, from 25 for the cloud to 90 for the lamp and
        // the post box.
        prop.Object.Add(new Tappable { Tapped = { () => spring.Nudge(push), () => effects.Play(rustle) } });
        return prop;
    }

    Actor Playful(string name, Actor actor, Vector2 at, SoundClip sound)
    {
        Root.Put(name, actor, at)
            .Object.Add(new Tappable { Tapped = { () => actor.Play("hop"), () => effects.Play(sound) } });
        // The actor itself is returned, so the caller can go on to size it and keep it.
        return actor;
    }
}
