using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>What else can be done with the sounds of the doors. A name that is not in the table is silent.</summary>
static class OtherSounds
{
    extension(AudioController)
    {
        public static SoundSource? GetBGMSource() => Sounds.BGM.GetAudioSource();

        public static void StopBGM() => Sounds.BGM.Stop();

        public static void PlaySFX2(string label) => AudioController.PlaySFX(label);

        public static void StopSFX(string label) => AudioController.Named(label)?.Stop();

        public static void FadeSFX(string label, float time) => AudioController.Named(label)?.FadeOut(time);

        public static float GetClipTime(string label) => AudioController.Named(label)?.GetClipLength() ?? 0;

        /// <summary>Plays a clip that is not in the table, as one of the effects.</summary>
        public static void PlaySFX(SoundClip clip, float volume)
        {
            var speaker = Find.First<Speaker>() ?? new StageObject("Speaker").Add(new Speaker());
            (speaker.Source.Volume, speaker.Source.Group) = (
                volume,
                Sounds.Tap.GetAudioSource()?.Group ?? Mixer.Master
            );
            speaker.Source.Overlay(clip);
        }
    }

    extension(TraceDoor)
    {
        /// <summary>Only leaves a line in the log: what the child has painted is never taken away.</summary>
        public static void ResetTrace() => Log.Info("Reset Trace");
    }

    sealed class Speaker : Component
    {
        public SoundSource Source { get; } = new();

        protected override void OnCreated() => Object.Add(Source);
    }
}
