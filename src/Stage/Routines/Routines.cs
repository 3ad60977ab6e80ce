namespace Corvanta.Stage;

/// <summary>The running routines of one owner: a component, or the holder of a scene's name.</summary>
public sealed class Routines
{
    readonly List<Routine> running = [];

    internal Routines(object source, Prompter? prompter = null)
    {
        Source = source;
        Prompter = prompter ?? Theatre.Keep<Prompter>();
    }

    internal object Source { get; }

    internal Prompter Prompter { get; }

    /// <summary>Runs the first step inside the call.</summary>
    public Routine Start(Story story)
    {
        var routine = new Routine(story, this);
        running.Add(routine);
        routine.Resume();
        return routine;
    }

    /// <summary>Stops all that were made by the method of this name.</summary>
    public void Stop(string name) =>
        running.FindAll(routine => routine.Name == name).ForEach(routine => routine.Stop());

    public void StopAll()
    {
        foreach (var routine in running.ToArray())
            routine.Stop();
    }

    internal void Remove(Routine routine)
    {
        running.Remove(routine);
        Prompter.Forget(routine);
    }
}
