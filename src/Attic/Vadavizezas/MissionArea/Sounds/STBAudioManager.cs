/*
 * Turns an entry's name into a clip of the sound table and plays, stops or queries that clip.
 * Where ClipOf finds none, a call does nothing, waits a single frame or answers false, so callers
 * need not check first.
 */
using Corvanta.Audio.Common;
using Clip = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>Plays the search's sounds by the names of their entries. A name that the table lacks plays nothing.</summary>
public static class STBAudioManager
{
    public static void PlaySFX(AudioContent entry, bool looped = false)
    {
        ClipOf(entry)?.Play();
        // Set at every play, so a clip that looped before stops looping when played without the
        // flag.
        ClipOf(entry)?.GetAudioSource()?.Loops = looped;
    }

    public static void StopSFX(AudioContent entry) => ClipOf(entry)?.Stop();

    public static void PlayDialogue(AudioContent entry) => PlaySFX(entry);

    public static Beat PlaySFXAndWait(AudioContent entry) => ClipOf(entry)?.Play() ?? Wait.Frame;

    public static Beat PlayDialogueAndWait(AudioContent entry) => PlaySFXAndWait(entry);

    public static Beat PlayAudioAndWait(Clip clip) => clip.Play();

    public static bool IsPlayingClip(AudioContent entry) => ClipOf(entry)?.GetAudioSource()?.IsPlaying ?? false;

    static Clip? ClipOf(AudioContent entry) => Enum.TryParse<Clip>(entry.name, out var clip) ? clip : null;
}
