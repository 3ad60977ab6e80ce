/*
 * Lets a character greet the child and leave again. OnCreated sets up canvas, voice and character;
 * from the first frame on, a routine waits, waves, speaks, slides the character out and only then
 * raises Greeted. The platform decides between the two characters, and picture, size and spoken
 * line all follow the same test, so they must be changed together.
 */
namespace Corvanta.Accounts;

/// <summary>Over any scene, the child's half says hello: Pellix, or Robin. Then he goes, and it is the child's turn.</summary>
public sealed class CameraAttacher : Component
{
    const int Order = 10;
    const float SecondsToGo = 0.5f;

    static readonly SoundTable dialogues = SoundTable.Named(nameof(CameraAttacher));

    readonly SoundSource voice = new();
    Actor host = null!;

    /// <summary>It has been said.</summary>
    public event Action? Greeted;

    public float delayForStartingDialogue { get; init; } = 2;

    public static Asset[] Needs => [Pellix.Front, Robin.Front, dialogues];

    static bool IsClassic =>
        ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform == Constants.PLATFORM_ORIGIN;

    /// <summary>
    /// Needs the host that OnCreated makes, and destroys its object at the end of the slide, so it
    /// can serve only once.
    /// </summary>
    public Tween PellixPopDown() =>
        host.MoveBy(new Vector2(0, -Screen.Height), SecondsToGo, local: true)
            .Eased(Ease.InBack)
            .Then(host.Object.Destroy);

    protected override void OnCreated()
    {
        Object.Add(new Canvas { Order = Order });
        Object.Add(voice);
        host = Object.PutActor(IsClassic ? Pellix.Front : Robin.Front, Canvas.Spot(960, 1180), IsClassic ? 2.4f : 2);
        host.Voice = voice;
    }

    protected override void OnFirstFrame() => StartRoutine(StartPellixDialogue());

    Story StartPellixDialogue()
    {
        yield return Wait.Seconds(delayForStartingDialogue);
        host.Play("wave");
        // The routine goes on only when the line has been spoken, so the slide does not cut it
        // off.
        yield return voice.Play(dialogues[IsClassic ? "pellixDialogueRevoVer" : "pellixDialogue"]);
        yield return PellixPopDown();
        Guard.Raise(Greeted, this);
    }
}
