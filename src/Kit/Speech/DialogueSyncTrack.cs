using static Corvanta.Dovodizudud.SimpleDialogueSync;

namespace Corvanta.Dovodizudud;

/// <summary>
/// What a figure with a <see cref="SimpleDialogueSync"/> says: <c>{ start, clip }</c>; <c>{ start, "Name" }</c> for a
/// line that is chosen in play; <c>{ time, SyncType.Happy }</c> for a face.
/// </summary>
public sealed class DialogueSyncTrack(string name, Binding? speaker = null) : Track(name, speaker)
{
    public void Add(float start, SoundClip? clip, SyncType face = SyncType.Normal) =>
        Add(new CustomAudioPlayableAsset(start, clip) { SyncType = face });

    public void Add(float start, string clipName) => Add(new CustomAudioPlayableAsset(start, null) { Name = clipName });

    public void Add(float time, SyncType face) => Add(new DialogueSyncAnimationMarker(time, face));
}
