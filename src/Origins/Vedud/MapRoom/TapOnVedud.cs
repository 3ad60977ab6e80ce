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
    bool isTapped;

    public static IEnumerable<Asset> Needs => [sounds];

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
        if (isTapped)
            return;
        isTapped = true;
        SFXPlayer.Instance?.StopAll(mute: false);
        DialoguePlayer.Instance?.OnVedudTapped();
        StartRoutine(GoUp());
    }

    static Story GoUp()
    {
        Settings.SetInt(Constants.VEDUD_COMING_FROM_MAPROOM, 1);
        Settings.SetInt($"VedudValueSettingDone_{DataSystem.ChildID}", 0);
        yield return Wait.Seconds(0.8f);
        LoadNextSceneWithCanvasFade(Tower, BLUE);
    }
}
