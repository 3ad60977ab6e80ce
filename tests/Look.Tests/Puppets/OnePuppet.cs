namespace Corvanta.Look.Tests;

/// <summary>A bot with its feet in the middle of an empty stage.</summary>
public abstract class OnePuppet : IDisposable
{
    protected OnePuppet() => Bot = Stand(Bots.Front);

    protected Rehearsal Show { get; } = new();
    protected Actor Bot { get; }

    protected float Height => Bot.PlaceOf("root").Y - Bot.Object.Position.Y;

    public void Dispose()
    {
        Show.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static Actor Stand(Puppet puppet)
    {
        var figure = new StageObject(puppet.Name);
        figure.Hold(puppet);
        return figure.Add(new Actor(puppet));
    }

    /// <summary>What is seen in each frame of so many seconds.</summary>
    protected List<T> Watch<T>(float seconds, Func<T> see)
    {
        var seen = new List<T>();
        for (var frame = 0; frame < seconds * Clock.FramesPerSecond; frame++)
        {
            Show.Step();
            seen.Add(see());
        }
        return seen;
    }
}
