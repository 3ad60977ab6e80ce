using System.Collections.Concurrent;
using System.Reflection;

namespace Corvanta.Stage;

/// <summary>Calls the hooks that components get frame by frame.</summary>
sealed class Lifecycle
{
    static readonly ConcurrentDictionary<Type, (bool Fixed, bool Update, bool Late)> hooksOf = new();

    readonly Queue<Component> newcomers = new();
    readonly Queue<Component> destroyed = new();
    readonly Roster<Component> stepping = new();
    readonly Roster<Component> updating = new();
    readonly Roster<Component> late = new();

    public Lifecycle(Theatre theatre)
    {
        theatre.On(FrameStage.FixedStep, () => Call(stepping, static each => each.RunFixedStep()));
        theatre.On(FrameStage.FirstFrame, Welcome);
        theatre.On(FrameStage.Update, () => Call(updating, static each => each.RunUpdate()));
        // What this frame has made is set up before it is drawn.
        theatre.On(FrameStage.LateUpdate, Welcome);
        theatre.On(FrameStage.LateUpdate, () => Call(late, static each => each.RunLateUpdate()));
        theatre.On(FrameStage.Sweep, Sweep);
    }

    public void Join(Component component)
    {
        if (!component.HasStarted)
        {
            newcomers.Enqueue(component);
            return;
        }
        var hooks = hooksOf.GetOrAdd(component.GetType(), FindHooks);
        if (hooks.Fixed)
            stepping.Add(component);
        if (hooks.Update)
            updating.Add(component);
        if (hooks.Late)
            late.Add(component);
    }

    public void Leave(Component component)
    {
        stepping.Remove(component);
        updating.Remove(component);
        late.Remove(component);
    }

    public void Bury(Component component) => destroyed.Enqueue(component);

    public void Sweep()
    {
        while (destroyed.TryDequeue(out var component))
            component.RunDestroyed();
    }

    void Welcome()
    {
        while (newcomers.TryDequeue(out var component))
            component.RunFirstFrame();
    }

    static void Call(Roster<Component> roster, Action<Component> hook)
    {
        foreach (var component in roster)
            Guard.Run(hook, component, component);
    }

    // Most components only stand there; they are not called three times a frame for nothing.
    static (bool, bool, bool) FindHooks(Type type)
    {
        return (Overrides("FixedStep"), Overrides("Update"), Overrides("LateUpdate"));

        bool Overrides(string hook) =>
            type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes)?.DeclaringType
            != typeof(Component);
    }
}
