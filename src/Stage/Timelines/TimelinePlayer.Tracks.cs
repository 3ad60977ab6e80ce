namespace Corvanta.Stage;

// Its tracks, and the figures they drive.
public sealed partial class TimelinePlayer
{
    readonly List<(Animator Animator, StateChart Controller)> taken = [];

    /// <summary>The first track or group of this name, at any depth.</summary>
    public Track? FindTrack(string name) => Timeline.FirstOrDefault(track => track.Name == name);

    /// <summary>Like <see cref="FindTrack"/>, for what must be there.</summary>
    public Track Track(string name) =>
        FindTrack(name) ?? throw new KeyNotFoundException($"The timeline \"{Timeline}\" has no track \"{name}\".");

    /// <summary>
    /// Gives others the parts of the objects with these names, on all animation and activation tracks. Each track is
    /// asked once, so objects can change places.
    /// </summary>
    public void Recast(IReadOnlyDictionary<string, StageObject?> understudies)
    {
        foreach (var track in Timeline.Where(track => track is AnimationTrack or ActivationTrack))
            if (track.Object is { } bound && understudies.TryGetValue(bound.Name, out var understudy))
                track.Bind(understudy);
    }

    /// <summary>
    /// Like <see cref="Play"/>, with the controllers taken off the animators that its tracks drive. When it stops,
    /// however it does, each gets its own back in the same order, unless it was given one meanwhile.
    /// </summary>
    public Beat PlayAlone()
    {
        var playing = Play();
        if (run == null)
            return playing;
        foreach (var track in Timeline.OfType<AnimationTrack>())
        {
            if (track.Get<Animator>() is not { Controller: { } controller } animator)
                continue;
            taken.Add((animator, controller));
            animator.Controller = null;
        }
        return playing;
    }

    void GiveControllersBack()
    {
        foreach (var (animator, controller) in taken)
            if (!animator.IsDestroyed)
                animator.Controller ??= controller;
        taken.Clear();
    }
}
