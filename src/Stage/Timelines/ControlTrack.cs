namespace Corvanta.Stage;

/// <summary>Runs other objects' timelines and particles: <c>{ start, name, object }</c>, with seconds if need be.</summary>
public sealed class ControlTrack(string name) : Track(name)
{
    public void Add(float start, string cueName, Binding? controlled) =>
        Add(new ControlCue(start, controlled) { Name = cueName });

    public void Add(float start, string cueName, Binding? controlled, float seconds) =>
        Add(new ControlCue(start, controlled) { Name = cueName, Length = seconds });
}
