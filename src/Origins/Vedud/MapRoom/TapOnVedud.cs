using Corvanta.MapRoom;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Origin.VedudRedo;

/// <summary>
/// Leads from the map room to Vedud's tower. Whether he may listen is asked where grown-ups are; without their leave he
/// wears his muffs.
/// </summary>
public sealed class TapOnVedud(Actor vedud) : Component
{
    const string Tower = "VedudRedoGame";

    static readonly SoundTable sounds = SoundTable.Named("VedudRedo.Scenes");

    readonly SoundSource voice = new();

    public static IEnumerable<Asset> Needs => [sounds];

    /// <summary>The child is on its way to him.</summary>
    public bool IsTapped { get; private set; }

    protected override void OnCreated()
    {
        Object.Add(voice);
        Object.Add(new BoxCollider { Size = new(2.4f, 3.4f), Offset = new(0, 1.7f) });
        Object.Add(new Tappable { Role = CueRole.Exit }).Tapped.Add(Answer);
    }

    void Answer()
    {
        voice.Play(sounds["MapRoom_VedudHappy"]);
        vedud.Play("giggle");
        if (IsTapped)
            return;
        IsTapped = true;
        SFXPlayer.Instance?.StopAll(mute: false);
        DialoguePlayer.Instance?.StopDialogue();
        StartRoutine(GoUp());
    }

    static Story GoUp()
    {
        yield return Wait.Seconds(0.8f);
        // Not before: who has tapped the way out meanwhile stays with Pellix, and hears him.
        DialoguePlayer.Instance?.OnVedudTapped();
        Settings.SetInt(Constants.VEDUD_COMING_FROM_MAPROOM, 1);
        Settings.SetInt($"VedudValueSettingDone_{DataSystem.ChildID}", 0);
        LoadNextSceneWithCanvasFade(Tower, BLUE);
    }
}
