namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>What is written at one go: a letter, a whole number or a shape.</summary>
/// <param name="Sound">Heard once it is written. The "s" of "ship" has none: its sound comes with the "h".</param>
sealed record Step(string Text, SoundClip? Sound)
{
    public static List<Step> Of(Question question, bool isWord)
    {
        var wanted = question.Wanted;
        if (!isWord)
            return [new Step(wanted.Text, wanted.Audio)];
        var sounds = new SoundClip?[wanted.Text.Length];
        var next = 0;
        foreach (var part in question.Parts)
            if (wanted.Text.IndexOf(part.Text, next, StringComparison.OrdinalIgnoreCase) is >= 0 and var at)
                sounds[Math.Max(0, (next = at + part.Text.Length) - 1)] = part.Audio;
        return [.. wanted.Text.Select((letter, i) => new Step($"{letter}", sounds[i]))];
    }
}
