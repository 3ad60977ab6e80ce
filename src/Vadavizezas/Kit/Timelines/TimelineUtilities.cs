namespace Corvanta.Dovodizudud;

/// <summary>
/// Fills a timeline in play, and runs it:
/// <c>ending.UpdateCurriculumTrack("Curriculum", "Word", word); yield return ending.PlayAndWait();</c>.
/// </summary>
public static class TimelineUtilities
{
    /// <summary>Depth first.</summary>
    public static Track? GetTrackRecursively(IEnumerable<Track> tracks, string trackName) =>
        tracks.SelectMany(track => Below(track).Prepend(track)).FirstOrDefault(track => track.Name == trackName);

    extension(Track? track)
    {
        public void AddChildTracksRecursively(List<Track> allTracks) => allTracks.AddRange(Below(track));

        /// <summary>The first of this name, if it is of this kind.</summary>
        public T? GetClip<T>(string clipName)
            where T : TrackCue => track?.Cue<T>(clipName);

        /// <summary>Of exactly this kind.</summary>
        public List<T> GetClips<T>()
            where T : TrackCue => [.. (track?.Cues ?? []).Where(cue => cue.GetType() == typeof(T)).Cast<T>()];

        /// <summary>Of every clip of this name.</summary>
        public void UpdateClipDuration(string clipName, float duration)
        {
            foreach (var cue in track?.Cues ?? [])
                if (cue.Name == clipName)
                    cue.Length = duration;
        }
    }

    extension(TimelinePlayer timeline)
    {
        public Track? GetTrack(string trackName) => timeline.FindTrack(trackName);

        public T? GetClip<T>(string trackName, string clipName)
            where T : TrackCue => timeline.GetTrack(trackName).GetClip<T>(clipName);

        public List<T> GetClips<T>()
            where T : TrackCue => [.. timeline.Timeline.SelectMany(track => track.GetClips<T>())];

        public void UpdateTrackReference(string trackName, Binding? reference) =>
            timeline.Track(trackName).Bind(reference);

        /// <summary>Gives a clip its item and the flags that are named. Unless it is to be silent, it takes the item's length.</summary>
        public void UpdateCurriculumTrack(
            string trackName,
            string clipName,
            IPlayableCurriculum item,
            bool? highlight = null,
            bool? scale = null,
            bool? playAudio = null
        )
        {
            var track = timeline.Track(trackName);
            var clip =
                track.GetClip<CurriculumClip>(clipName)
                ?? throw new KeyNotFoundException($"{track} has no curriculum clip \"{clipName}\".");
            clip.Highlight = highlight ?? clip.Highlight;
            clip.Scale = scale ?? clip.Scale;
            clip.PlayAudio = playAudio ?? clip.PlayAudio;
            var before = clip.Length;
            clip.UpdateCurriculum(item);
            if (playAudio == false)
                clip.Length = before;
            else
                track.UpdateClipDuration(clipName, item.GetCurriculumDuration());
        }

        public Beat PlayAndWait() => timeline.Play();

        /// <inheritdoc cref="TimelinePlayer.PlayAlone"/>
        public Beat PlayAndWaitAfterDisablingAnimators() => timeline.PlayAlone();

        /// <summary>The animators stay without their controllers, also after its end, until these are handed back.</summary>
        public List<StateChart?> PlayAfterDisablingAnimators()
        {
            var animators = AnimatorsOf(timeline);
            var controllers = animators.ConvertAll(animator => animator.Controller);
            animators.ForEach(animator => animator.Controller = null);
            timeline.Play();
            return controllers;
        }

        public void StopAfterEnablingAnimators(List<StateChart?>? controllers = null)
        {
            timeline.Stop();
            foreach (var (animator, controller) in AnimatorsOf(timeline).Zip(controllers ?? []))
                animator.Controller = controller;
        }
    }

    static IEnumerable<Track> Below(Track? track) => (track as TrackGroup)?.Descendants ?? [];

    static List<Animator> AnimatorsOf(TimelinePlayer player) =>
        [
            .. player
                .Timeline.OfType<AnimationTrack>()
                .Select(track => track.Get<Animator>())
                .OfType<Animator>()
                .Distinct(),
        ];
}
