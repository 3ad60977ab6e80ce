namespace Corvanta.Stage;

/// <summary>Plays clips on the bound object: <c>{ start, clip }</c>, or <c>{ start, clip, seconds }</c>.</summary>
public sealed class AnimationTrack(string name, Binding? binding = null) : Track(name, binding)
{
    public void Add(float start, AnimationClip clip) => Add(new AnimationCue(start, clip));

    public void Add(float start, AnimationClip clip, float seconds) =>
        Add(new AnimationCue(start, clip) { Length = seconds });
}
