using System.Runtime.CompilerServices;

namespace Corvanta.Stage;

/// <summary>
/// Something that takes time and can be waited for: a wait, a tween, a sound, a scene load, another routine. A story
/// yields it, a task awaits it. Whatever is killed or destroyed counts as over, so that nobody hangs.
/// </summary>
public abstract class Beat
{
    public abstract bool IsOver { get; }

    public TaskAwaiter GetAwaiter() => AsTask().GetAwaiter();

    public Task AsTask()
    {
        var over = new TaskCompletionSource();
        Theatre.Keep<Prompter>().Awaiters.Start(Watch());
        return over.Task;

        Story Watch()
        {
            yield return this;
            over.SetResult();
        }
    }
}
