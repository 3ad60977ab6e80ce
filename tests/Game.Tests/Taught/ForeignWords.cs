using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>
/// Notes each word of the curriculum that belongs to no question of a game, and what a child has missed before it was asked.
/// </summary>
sealed class ForeignWords
{
    const string Speaker = " s Curriculum: ";
    const int FramesBetweenLooks = Clock.FramesPerSecond / 5;

    readonly PlayedGame game;
    readonly HashSet<SoundClip?> known = [];
    readonly HashSet<SoundClip> heard = [];

    // A wrong answer that stands anywhere but on the answers, while the right one does not.
    readonly HashSet<string> written = [];

    // Nobody can be wrong about what was neither said nor shown.
    readonly HashSet<string> unasked = [];
    readonly HashSet<string> shown = new(StringComparer.OrdinalIgnoreCase);
    readonly HashSet<Sprite?> pictured = [];

    public ForeignWords(PlayedGame game)
    {
        this.game = game;
        foreach (var question in game.Taught)
            Learn(question);
        game.Missed += NoteMiss;
    }

    /// <param name="log">It knows who has spoken.</param>
    /// <param name="isWaitedFor">The child answers only what it was asked.</param>
    public IEnumerable<string> Faults(IEnumerable<string> log, bool isWaitedFor)
    {
        var words = log.Where(line => line.Contains(Speaker))
            .Select(line => line[(line.IndexOf(Speaker, StringComparison.Ordinal) + Speaker.Length)..].Trim())
            .ToHashSet();
        var said =
            from clip in heard
            where words.Contains(clip.Name) && !known.Contains(clip)
            select $"\"{clip.Name}\" is said, and belongs to no question.";
        return
        [
            .. written,
            .. isWaitedFor && !game.Has(Habit.AsksByShape) ? unasked : [],
            .. game.Has(Habit.TellsMore) ? [] : said,
        ];
    }

    /// <summary>In every frame.</summary>
    public void Look()
    {
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            // Some of them have the name of a word.
            if (playback is { Clip: { } clip, Group: not Mixer.Effects })
                heard.Add(clip);
        if (Clock.Frame % FramesBetweenLooks == 0)
            Read();
    }

    void Read()
    {
        // The right one is among what is offered, and tells nothing.
        var choices = Seen.All<IChoice>();
        var texts = Teaching.TextsInSight(choices);
        shown.UnionWith(texts);
        pictured.UnionWith(Teaching.PicturesInSight(choices));
        if (game.AskedNow is not { } asked)
            return;
        Learn(asked);
        if (choices.Count == 0 || texts.Contains(asked.Wanted.Text))
            return;
        foreach (var other in asked.Others)
            if (other.Text != "" && texts.Contains(other.Text))
                written.Add($"\"{other.Text}\" is written while \"{asked.Wanted.Text}\" is asked.");
    }

    // A part is asked for as soon as its word is, and a word as soon as it is spelled. Who wants something by its size
    // says so in words of its own.
    void NoteMiss(Item wanted)
    {
        if (wanted is { Audio: null, Image: null })
            return;
        List<Item> asked = [wanted, .. game.AskedNow is { } question ? question.Parts.Prepend(question.Wanted) : []];
        if (!asked.Exists(HasBeenPut))
            unasked.Add($"\"{wanted.Text}\" is missed, and was neither said nor shown.");

        bool HasBeenPut(Item item) =>
            (item.Audio is { } word && heard.Contains(word))
            || shown.Contains(item.Text)
            || (item.Image != null && pictured.Contains(item.Image));
    }

    void Learn(Question question)
    {
        foreach (var item in question.Parts.Concat(question.Others).Prepend(question.Wanted))
        {
            known.Add(item.Audio);
            known.UnionWith(item.Phonemes.Select(static piece => piece.Audio));
            // Who knows their sounds learns what the letters are called.
            if (game is InGame)
                known.UnionWith(item.Text.Select((_, place) => item.NameOf(place)));
        }
    }
}
