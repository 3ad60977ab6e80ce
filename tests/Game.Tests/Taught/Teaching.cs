using Corvanta.PerfectTracingTool;

namespace Corvanta.Game.Tests;

/// <summary>What of a lesson has been heard, and whether it was in sight meanwhile.</summary>
/// <param name="withPictures">Each word is shown by its own picture, and not only written.</param>
/// <param name="looks">Off, where it only listens.</param>
sealed class Teaching(PlayedGame game, List<Question> questions, bool withPictures, bool looks)
{
    const int FramesBetweenLooks = Clock.FramesPerSecond / 10;

    readonly List<Item> items = [.. questions.SelectMany(question => question.Parts.Prepend(question.Wanted))];
    readonly List<SoundClip?> sounds =
    [
        .. questions.SelectMany(question => question.Wanted.Phonemes).Select(sound => sound.Audio),
    ];
    readonly HashSet<Item> shown = [];
    readonly HashSet<Item> pictured = [];
    readonly HashSet<Item> heard = [];
    readonly HashSet<Item> heardInSight = [];
    readonly Dictionary<Question, HashSet<Item>> saidDuring = [];
    List<Item> said = [];

    /// <summary>Something of the lesson is being said, if only a sound of a word.</summary>
    public bool IsHeard => said.Count > 0 || sounds.Exists(IsBeingSaid);

    /// <summary>In every frame: the shortest sounds last only a few.</summary>
    public void Look()
    {
        var before = said;
        said = items.FindAll(IsBeingSaid);
        if (!looks)
            return;
        if (game.AskedNow is { } asked)
            NoteFor(asked);
        if (said.Except(before).Any() || Clock.Frame % (IsHeard ? FramesBetweenLooks : Clock.FramesPerSecond) == 0)
            LookAround();
    }

    void NoteFor(Question asked)
    {
        if (!saidDuring.TryGetValue(asked, out var soFar))
            saidDuring[asked] = soFar = [];
        soFar.UnionWith(said);
        soFar.UnionWith(asked.Others.Where(IsBeingSaid));
    }

    void LookAround()
    {
        var pictures = PicturesInSight();
        var texts = TextsInSight();
        pictured.UnionWith(items.Where(HasPicture));
        shown.UnionWith(items.Where(item => HasPicture(item) || IsWritten(item)));
        heard.UnionWith(said);
        // A word that is written beside the picture of another is the wrong word.
        heardInSight.UnionWith(said.Where(IsInSight));

        bool IsInSight(Item item) =>
            HasPicture(item) || IsWritten(item) && (item.Image == null || !withPictures && !items.Exists(HasPicture));

        bool HasPicture(Item item) => item.Image != null && pictures.Contains(item.Image);
        bool IsWritten(Item item) => texts.Contains(item.Text);
    }

    public IEnumerable<string> Faults()
    {
        var wanted = questions
            .Select(question => question.Wanted)
            .Where(item => item.Audio != null && !heardInSight.Contains(item));
        var parts = questions.SelectMany(question => question.Parts).ToList();
        var areSaid = parts.Exists(heard.Contains);
        var missed = parts.Where(part =>
            (areSaid || pictured.Contains(part)) && !(shown.Contains(part) ? heardInSight : heard).Contains(part)
        );
        return wanted
            .Concat(missed)
            .Select(item => $"\"{item.Text}\" is never said while it is in sight.")
            .Concat(Misled());
    }

    IEnumerable<string> Misled() =>
        from row in saidDuring
        where row.Value.Count > 0 && !row.Value.Overlaps(row.Key.Parts.Prepend(row.Key.Wanted))
        select $"\"{row.Key.Wanted.Text}\" is asked, and \"{row.Value.First().Text}\" is said.";

    static bool IsBeingSaid(Item item) => IsBeingSaid(item.Audio);

    static bool IsBeingSaid(SoundClip? clip)
    {
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            if (clip != null && playback.Clip == clip)
                return true;
        return false;
    }

    /// <param name="apartFrom">Whatever belongs to these does not count.</param>
    public static HashSet<Sprite?> PicturesInSight(params List<IChoice> apartFrom) =>
        [
            .. InSight<SpriteRenderer>(apartFrom).Select(picture => picture.Sprite),
            .. InSight<Image>(apartFrom).Select(picture => picture.Sprite),
        ];

    /// <summary>Also those that are split into letters, or traced.</summary>
    /// <inheritdoc cref="PicturesInSight"/>
    public static HashSet<string> TextsInSight(params List<IChoice> apartFrom)
    {
        var texts = InSight<TextRenderer>(apartFrom);
        var split = texts.GroupBy(text => text.Object.Parent).Select(pieces => string.Concat(pieces.Select(Plain)));
        var traced = InSight<PerfectTracingMain>(apartFrom);
        var letters = traced.SelectMany(tracing => tracing.Text.Select(letter => $"{letter}").Append(tracing.Text));
        return new([.. texts.Select(Plain), .. split, .. letters], StringComparer.OrdinalIgnoreCase);

        static string Plain(TextRenderer text) => text.Plain;
    }

    static List<T> InSight<T>(List<IChoice> apartFrom)
        where T : Component =>
        Seen.All<T>()
            .FindAll(part =>
                Seen.Shows(part.Object) && !apartFrom.Exists(choice => part.Object.IsWithin(choice.Object))
            );
}
