using Corvanta.Look.Widgets;

namespace Corvanta.MicPermission;

/// <summary>The question that a tablet's system would ask. It outlives scenes: only a grown-up's answer ends it.</summary>
public sealed class MicPermissionTestGUI : Component
{
    public const string ObjectName = "Mic Permission Tester";

    // Whoever keeps or sends a recording must say so here.
    const string Question =
        "This game wants to hear your child speak. The recording stays on this device, and is gone when the game is closed. "
        + "Do you allow Corvanta to use the microphone?";

    static readonly Template template = new(ObjectName, made => made.Add(new MicPermissionTestGUI()), Widget.Kit);

    public event Action? OnPermissionGranted;

    public event Action? OnPermissionDenied;

    /// <summary>Answers whether it was allowed.</summary>
    public static async Task<bool> Ask(string title)
    {
        var prompt = (await template.CopyWhenReady())!.Need<MicPermissionTestGUI>();
        var answer = new TaskCompletionSource<bool>();
        prompt.OnPermissionGranted += () => answer.SetResult(true);
        prompt.OnPermissionDenied += () => answer.SetResult(false);
        prompt.Show(title);
        return await answer.Task;
    }

    void Show(string title)
    {
        Object.Name = ObjectName;
        Object.Survive();
        var card = NoticeCard.Show(title, Question, "Allow", "Don't Allow");
        card.Object.Survive();
        card.Confirmed.Add(() => Answer(OnPermissionGranted));
        card.Declined.Add(() => Answer(OnPermissionDenied));
    }

    void Answer(Action? listeners)
    {
        Object.Destroy();
        Guard.Raise(listeners, this);
    }
}
