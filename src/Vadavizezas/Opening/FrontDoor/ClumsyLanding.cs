using Corvanta.Dovodizudud.FrontDoor;
using Corvanta.Look;
using Corvanta.Look.Areas;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>How Pellix comes into the child's life: head over heels.</summary>
sealed class ClumsyLanding(FrontGarden garden) : Component
{
    const float SecondsOfFall = 0.85f;
    const int Somersaults = 2;
    const float CloseUp = 3.3f;

    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_FRONTDOOR);
    static readonly SoundClip thump = SoundClip.At("Effects/drop.ogg");
    static readonly Vector2 middle = new(0, 2.1f);
    static readonly Vector2 wings = Screen.Spot(-420, 300);
    static readonly Vector2 inTheGarden = Screen.Spot(800, 800);

    // Not before the door, where a red bird is hardly seen.
    static readonly Vector2 besideTheDoor = Screen.Spot(580, 1130);

    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };

    public static Asset[] Needs => [lines, thump];

    public bool IsTalking => voice.IsPlaying;

    Actor Pellix => garden.Pellix;

    /// <summary>He is heard before he is seen.</summary>
    public void Call() => voice.Play(lines["IntroDay.1"]);

    public Story IntroTimeline()
    {
        var said = voice.Play(lines["IntroTimeline.1"]);
        Pellix.HasShadow = false;
        Pellix.Play("flutter");
        yield return Fall();
        Pellix.HasShadow = true;
        effects.Play(thump);
        Particles.Burst(ParticleKind.Dust, besideTheDoor);
        Particles.Burst(ParticleKind.Stars, besideTheDoor + 1.5f * middle);
        garden.Camera.ZoomTo(CloseUp, 0.7f).Eased(Ease.OutSine);
        garden.Camera.MoveTo(inTheGarden, 0.7f).Eased(Ease.OutSine);
        yield return Wait.All(said, Pellix.Play("flop"));
        Pellix.Play("crooked");
        yield return Pellix.Play("rise");
        yield return Wait.All(voice.Play(lines["IntroTimeline.2"]), Pellix.Play("greet"));
        Pellix.Play("idle");
        yield return Pellix.Play("tidy");

        garden.Camera.ZoomTo(Camera.UsualSize, 0.8f).Eased(Ease.InOutSine);
        garden.Camera.MoveTo(Vector2.Zero, 0.8f).Eased(Ease.InOutSine);
    }

    public Beat ShowTheHouse() => Wait.All(voice.Play(lines["IntroTimeline.3"]), PointAtTheDoor());

    public void FrontDoorTapOnMe(bool isAgain = false)
    {
        PointAtTheDoor();
        voice.Play(lines[isAgain ? "FrontDoorTapOnMe.2" : "FrontDoorTapOnMe.1"]);
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        Object.Add(effects);
        Pellix.SpeaksAs("Pellix");
    }

    Beat PointAtTheDoor()
    {
        Pellix.LookAt(garden.Door.buttonAnimator.Object.Position.AsVector2());
        return Pellix.Play("point");
    }

    // Turning about his middle, not about his feet.
    Tween Fall() =>
        Tween
            .Over(
                Pellix,
                SecondsOfFall,
                share =>
                {
                    var (sin, cos) = float.SinCosPi(-2 * Somersaults * share);
                    var place = Vector2.Lerp(wings, besideTheDoor, share) + new Vector2(0, 5 * share * (1 - share));
                    Pellix.Object.LocalAngle = -360 * Somersaults * share;
                    Pellix.Object.LocalPosition = new Vector3(place + middle - middle.Y * new Vector2(-sin, cos), 0);
                }
            )
            .Eased(Ease.Linear);
}
