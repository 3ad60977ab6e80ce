namespace Corvanta.Stage;

/// <summary>Carries the bound object to where others stand: <c>{ start, seconds, goal }</c>, with an ease if need be.</summary>
public sealed class MoverTrack(string name, Binding? binding = null) : Track(name, binding)
{
    public void Add(float start, float seconds, Binding goal, Ease? ease = null) =>
        Add(new MoverCue(start, goal) { Length = seconds, Ease = ease ?? Ease.InOutSine });
}
