using Corvanta.Look.Cast;
using Corvanta.ProgressionSystem.Schema;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>Pellix watches beside the key how it grows, and says where it leads.</summary>
public sealed class KeyHangerPellix : Component
{
    static readonly SoundTable lines = SoundTable.Named("KeyHangerAudio.AudioArray");
    static readonly Vector2 besideTheKey = Screen.Spot(1395, 1165);

    readonly SoundSource voice = new();
    readonly Actor pellix = new(Pellix.Front) { FacesLeft = true };

    public static Asset[] Needs => [Pellix.Front, lines];

    /// <summary>If nothing to see has been earned, he says nothing.</summary>
    public Story ShowKeyHangerPellix(Reward? reward)
    {
        var (line, motion) = reward?.Name switch
        {
            nameof(Reward.Location) => (0, "cheer"),
            nameof(Reward.Story) => (1, "point"),
            nameof(Reward.Pet) => (2, "surprise"),
            _ => (-1, ""),
        };
        if (line < 0)
            yield break;
        pellix.Play(motion);
        yield return voice.Play(lines.Entries[line]);
        yield return Wait.Seconds(0.3f);
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        pellix.Voice = voice;
        Object.Put("Pellix", pellix, besideTheKey);
    }
}
