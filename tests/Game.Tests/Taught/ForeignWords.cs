namespace Corvanta.Game.Tests;

/// <summary>
/// Notes each word of the curriculum that belongs to no question of a game, and what a child has missed before it was asked.
/// </summary>
sealed class ForeignWords
{
    const string Speaker = " s Curriculum: ";

    readonly PlayedGame game;
    readonly HashSet<SoundClip?> known = [];
    readonly HashSet<SoundClip> heard = [];
    readonly HashSet<string> written = [];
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

    /// <summary>Nobody can be wrong about what was neither said nor shown.</summary>
    public IEnumerable<string> Unasked => unasked;

    /// <summary>A wrong answer that stands anywhere but on the answers, while the right one does not.</summary>
    public IEnumerable<string> Written => written;

    /// <param name="log">It knows who has spoken.</param>
    public IEnumerable<string> Said(IEnumerable<string> log)
    {
        var words = log.Where(line => line.Contains(Speaker))
            .Select(line => line[(line.IndexOf(Speaker, StringComparison.Ordinal) + Speaker.Length)..].Trim())
            .ToHashSet();
        return from clip in heard
            where words.Contains(clip.Name) && !known.Contains(clip)
            select $"\"{clip.Name}\" is said, and belongs to no question.";
    }

    public void Listen()
    {
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            if (playback.Clip is { } clip)
                heard.Add(clip);
    }

    public void Read()
    {
        if (game.IsLeaving || game.AskedNow is not { } asked)
            return;
        Learn(asked);
        // The right one is among what is offered, and tells nothing.
        var choices = Find.All<IChoice>();
        var texts = Teaching.TextsInSight(choices);
        shown.UnionWith(texts);
        pictured.UnionWith(Teaching.PicturesInSight(choices));
        if (choices.Count == 0 || texts.Contains(asked.Wanted.Text))
            return;
        foreach (var other in asked.Others)
            if (other.Text != "" && texts.Contains(other.Text))
                written.Add($"\"{other.Text}\" is written while \"{asked.Wanted.Text}\" is asked.");
    }

    // A part is asked for as soon as its word is, and a word as soon as it is spelled.
    void NoteMiss(Item wanted)
    {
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
        }
    }
}
