/*
 * Puts the microphone question to a grown-up on a card and turns the button pressed into a bool.
 * Ask copies the template, listens to both events of the copy, shows the card and waits. The
 * button leads to Answer, which destroys the prompt and raises one of the events, and that
 * completes the task Ask is waiting for.
 */
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Corvanta.MicPermission;

/// <summary>The question that a tablet's system would ask. It outlives scenes: only a grown-up's answer ends it.</summary>
public sealed class MicPermissionTestGUI : Component
{
    public const string ObjectName = "Mic Permission Tester";

    static readonly Template template = new(ObjectName, made => made.Add(new MicPermissionTestGUI()), Widget.Kit);

    /// <summary>Whoever keeps or sends a recording must say so here.</summary>
    public static string WhatBecomesOfIt =>
        GameSettings.Current.NamedServer == ""
            ? "What your child says is understood on this device. No recording leaves it, and the last one is deleted when that game is left, or at the next start."
            : $"What your child says is sent to your own server, {new Uri(GameSettings.Current.NamedServer).Host}, which keeps nothing of it. The last recording here is deleted when that game is left, or at the next start.";

    public event Action? OnPermissionGranted;

    public event Action? OnPermissionDenied;

    /// <summary>Answers whether it was allowed.</summary>
    public static async Task<bool> Ask(string title)
    {
        var prompt = (await template.CopyWhenReady())!.Need<MicPermissionTestGUI>();
        // Made anew for each question, as a source takes only one result; a second SetResult would
        // throw.
        var answer = new TaskCompletionSource<bool>();
        // Both listeners are attached before the card is shown, so no answer can come too early to
        // be heard.
        prompt.OnPermissionGranted += () => answer.SetResult(true);
        prompt.OnPermissionDenied += () => answer.SetResult(false);
        prompt.Show(title);
        return await answer.Task;
    }

    void Show(string title)
    {
        Object.Name = ObjectName;
        Object.Survive();
        var card = NoticeCard.Show(
            title,
            $"Some games want to hear your child speak. {WhatBecomesOfIt} Do you allow Corvanta to use the microphone?",
            "Allow",
            "Don't Allow"
        );
        // The card is an object of its own, so it has to be kept through scene changes as well as
        // the prompt.
        card.Object.Survive();
        // For whoever cannot read all that.
        var corner = new Vector2(-430, card.Card.Size.Y / 2 - 120);
        card.Card.PutPicture("Microphone", Sign.Microphone, at: corner).Colour = Colour.Teal;
        card.Confirmed.Add(() => Answer(OnPermissionGranted));
        card.Declined.Add(() => Answer(OnPermissionDenied));
    }

    void Answer(Action? listeners)
    {
        // Destroyed before the listeners run, so that the prompt goes even if one of them throws.
        Object.Destroy();
        Guard.Raise(listeners, this);
    }
}
