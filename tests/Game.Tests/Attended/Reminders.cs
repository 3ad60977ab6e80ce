namespace Corvanta.Game.Tests;

/// <summary>
/// Listens after an error. A child then hears what it has chosen and what is wanted, and not that something else is wanted.
/// </summary>
sealed class Reminders(PlayedGame game)
{
    const float Silence = 2;

    readonly List<string> said = [];
    Item? wanted;
    int errors;
    int presses;
    double heardUntil;

    bool IsOver => game.AskedNow == null || wanted == null || presses != Input.Presses;

    /// <summary>Something of the lesson begins to be said.</summary>
    public void Hear(SoundClip clip)
    {
        if (IsOver || game.Has(Habit.WantsSeveral))
            return;
        var asked = game.AskedNow!;
        heardUntil = Clock.Time + clip.Length;
        if (IsSaid(asked.Parts.Append(wanted!).Append(asked.Wanted), clip))
        {
            said.Clear();
            return;
        }
        var others = asked.Others.Concat(game.Taught.Select(question => question.Wanted));
        if (others.FirstOrDefault(other => IsSaid([other], clip)) is not { } wrong)
            return;
        said.Add(wrong.Text);
        if (said.Distinct().Count() > 1)
            Complain();
    }

    public void Look()
    {
        // What was chosen may be said twice, but then comes what is wanted.
        if (said.Count > 1 && !IsOver && Clock.Time > heardUntil + Silence)
            Complain();
        if (errors == game.Errors)
            return;
        (errors, presses, wanted) = (game.Errors, Input.Presses, game.Sought ?? game.AskedNow?.Wanted);
        said.Clear();
    }

    void Complain()
    {
        Attendance.Complain($"After an error, {string.Join(", ", said)} are said, and \"{wanted!.Text}\" is wanted.");
        said.Clear();
    }

    static bool IsSaid(IEnumerable<Item> items, SoundClip clip) =>
        items.Any(item => item.Audio == clip || item.Phonemes.Exists(piece => piece.Audio == clip));
}
