namespace Corvanta.AudioTool;

/// <summary>The verbs of <see cref="AudioHandler"/> on the values of every table's enum.</summary>
public static class EnumExtensions
{
    extension<T>(T audio)
        where T : struct, Enum
    {
        /// <summary>It sounds from this call on; a story that yields it waits for its end.</summary>
        public Beat Play(Action? callback = null) => AudioHandler.PlayAndWait(audio, callback);

        public Beat PlayAndWait() => AudioHandler.PlayAndWait(audio);

        public void Stop() => AudioHandler.Stop(audio);

        public bool IsPlaying() => AudioHandler.IsPlaying(audio);

        public Beat FadeOut(float time, Action? callback = null) => AudioHandler.FadeOut(audio, time, callback);

        public Beat FadeOutAndWait(float time) => AudioHandler.FadeOutAndWait(audio, time);

        public Beat FadeVolume(float volume, float time, Action? callback = null) =>
            AudioHandler.FadeVolume(audio, volume, time, callback);

        public Beat FadeVolumeAndWait(float volume, float time) => AudioHandler.FadeVolumeAndWait(audio, volume, time);

        public float GetClipLength() => AudioHandler.GetClipLength(audio);

        public SoundSource? GetAudioSource() => AudioHandler.GetAudioSource(audio);

        public float GetVolume() => AudioHandler.GetVolume(audio);

        /// <summary>As loud as it is now.</summary>
        public float GetSourceVolume() => audio.GetAudioSource()?.Volume ?? 0;

        public MRConfigurableAudioClip? GetConfig() => AudioHandler.GetConfig(audio);

        /// <summary>Chooses its next take, counted from 0: <c>Right.FromTake(0)</c> begins a ladder again.</summary>
        public T FromTake(int index)
        {
            AudioHandler.PlayerOf(audio)?.Choose(index);
            return audio;
        }
    }
}
