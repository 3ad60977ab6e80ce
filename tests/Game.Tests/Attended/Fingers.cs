namespace Corvanta.Game.Tests;

/// <summary>Touches along: what can be carried says what stands on it as soon as a finger comes down on it.</summary>
sealed class Fingers(PlayedGame game)
{
    const int LatestAnswer = 2;

    readonly Dictionary<SoundClip, HashSet<string>> texts = [];
    readonly HashSet<Playback> heard = [];
    readonly List<string> wrong = [];
    int right;
    Question? asked;
    List<string> touched = [];
    long touchedAt;

    /// <summary>In every frame.</summary>
    public void Look()
    {
        if (game.AskedNow is { } now && now != asked)
            foreach (var question in game.Taught.Append(asked = now))
                Learn(question);
        if (Input.PressBegan)
            // A hint has words of its own.
            (touched, touchedAt) = (game.Guide.IsHinting ? [] : WrittenUnder(Input.Position), Clock.Frame);
        var isAnswer = touched is [_, ..] && Clock.Frame <= touchedAt + LatestAnswer;
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            if (playback.Clip is { } clip && heard.Add(playback) && texts.TryGetValue(clip, out var names) && isAnswer)
                Compare(names);
    }

    // Somebody else may begin to speak at the same moment, but not again and again.
    void Compare(HashSet<string> names)
    {
        if (touched.Exists(names.Contains))
            right++;
        else
            wrong.Add($"\"{touched[0]}\" is touched, and says \"{names.First()}\".");
        if (wrong.Count > Math.Max(1, right))
            wrong.ForEach(fault => Attendance.Complain(fault));
    }

    void Learn(Question question)
    {
        foreach (var item in question.Parts.Concat(question.Others).Prepend(question.Wanted))
            if (item is { Audio: { } clip, Text: not "" })
            {
                if (!texts.TryGetValue(clip, out var names))
                    texts[clip] = names = new(StringComparer.OrdinalIgnoreCase);
                names.Add(item.Text);
            }
    }

    // Only what is taught, and speaks for itself.
    List<string> WrittenUnder(Vector2 finger)
    {
        var thing = Picking.Front(finger)?.Object;
        while (thing != null && thing.Get<Interactable>() is not { Draggable: true })
            thing = thing.Parent;
        if (thing == null)
            return [];
        var written = thing
            .AllInChildren<TextRenderer>()
            .Where(text => Seen.Shows(text.Object))
            .Select(text => text.Plain);
        return [.. written.Where(text => texts.Values.Any(names => names.Contains(text)))];
    }
}
