namespace Corvanta.Game.Tests;

/// <summary>
/// Knows what things are called, whether a question is open or not. What is touched says its own name; a picture and a word
/// that hang on the same thing mean the same; and a picture that calls while a word is heard is that of the word.
/// </summary>
sealed class Names
{
    const int FramesBetweenLooks = Clock.FramesPerSecond / 2;
    const float LongestWait = 3;

    readonly Dictionary<SoundClip, HashSet<string>> spoken = [];
    readonly Dictionary<Sprite, string> pictured = [];
    readonly HashSet<string> written = new(StringComparer.OrdinalIgnoreCase);

    // A thing may bear a letter of its word, or be one of many that are counted.
    readonly HashSet<string> parts = new(StringComparer.OrdinalIgnoreCase);
    CallingPictures calling = new();

    // None for what has no name, or several.
    readonly List<(string? Name, double At)> touched = [];
    HashSet<Playback> heard = [];
    HashSet<Playback> before = [];
    PlayedGame? game;
    Question? asked;

    // Before the game hears of a press.
    public Names() => Theatre.Current.On(FrameStage.Tasks, NoteTouch);

    /// <summary>In every frame.</summary>
    public void Look(PlayedGame played)
    {
        if (game != played)
        {
            // It knows the pictures of one game, and would keep its whole scene.
            (game, calling) = (played, new());
            // In the next one, the same picture may stand for a part of its word.
            pictured.Clear();
            spoken.Clear();
            written.Clear();
            parts.Clear();
            foreach (var question in played.Taught)
                Learn(question);
        }
        if (played.AskedNow is { } now && now != asked)
        {
            Learn(asked = now);
            touched.Clear();
        }
        if (Input.IsPressed || game.Hand.IsShowing || played.Has(Habit.StirsOthers))
            calling.Forget();
        // What the hand takes, or a hint is about, says its own name.
        if (game.Hand.IsShowing || game.Guide.IsHinting)
            touched.Clear();
        Listen();
        foreach (var fault in calling.Look(pictured, (played.Sought ?? asked?.Wanted)?.Text ?? ""))
            Attendance.Complain(fault);
        if (Clock.Frame % FramesBetweenLooks == 0 && !played.Has(Habit.CarriesOthers))
            Read();
    }

    void Learn(Question question)
    {
        parts.UnionWith(question.Parts.Where(part => part != question.Wanted).Select(static part => part.Text));
        foreach (var item in question.Parts.Concat(question.Others).Prepend(question.Wanted))
        {
            if (item.Text == "")
                continue;
            written.Add(item.Text);
            if (item.Image != null)
                pictured.TryAdd(item.Image, item.Text.ToLowerInvariant());
            if (item.Audio == null)
                continue;
            if (!spoken.TryGetValue(item.Audio, out var names))
                spoken[item.Audio] = names = [];
            names.Add(item.Text.ToLowerInvariant());
        }
    }

    void NoteTouch()
    {
        if (!Input.PressBegan)
            return;
        var thing = Picking.Front(Input.Position)?.Object.GetInParents<IPressed>();
        var names = thing is Component { Object: var whole } && !HoldsOthers(whole) ? NamesOn(whole) : [];
        touched.Add((names.Count == 1 ? names.First() : null, Clock.Time));
    }

    void Listen()
    {
        (heard, before) = (before, heard);
        heard.Clear();
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
        {
            heard.Add(playback);
            if (before.Contains(playback) || playback.Clip is not { } clip || !spoken.TryGetValue(clip, out var names))
                continue;
            calling.Hear(names);
            // What answers a touch beside the task has waited until others had spoken.
            touched.RemoveAll(touch => Clock.Time > touch.At + LongestWait);
            if (
                touched.Count > 0
                && clip != asked?.Wanted.Audio
                && !AudioHandler.HasSaid(clip, since: Clock.Time)
                && touched.TrueForAll(touch => touch.Name is { } name && name != clip.Name && Contradict(name, names))
            )
                Attendance.Complain($"\"{touched[^1].Name}\" is touched, and \"{clip.Name}\" is heard.");
        }
    }

    // Up to where the name of some picture is written.
    void Read()
    {
        foreach (var picture in Seen.All<SpriteRenderer>())
        {
            if (picture.Sprite == null || !pictured.TryGetValue(picture.Sprite, out var name))
                continue;
            for (var whole = picture.Object.Parent; whole != null; whole = whole.Parent)
            {
                if (PicturesOn(whole).Count > 1)
                    break;
                var texts = TextsOn(whole);
                texts.IntersectWith(pictured.Values);
                // What can be touched is one thing. Around it may be others.
                if (texts.Count == 0 && whole.Get<IPressed>() == null)
                    continue;
                if (texts.Count == 1 && !texts.Contains(name) && !parts.Overlaps(texts) && Seen.Shows(whole))
                    Attendance.Complain($"\"{texts.First()}\" is written on {whole.Path}, and \"{name}\" is pictured.");
                break;
            }
        }
    }

    // Whoever touches a letter may complete a word with it.
    bool Contradict(string touch, HashSet<string> word) =>
        !word.Any(touch.Contains) && (!parts.Contains(touch) || parts.Overlaps(word));

    // A chest says its own word, whatever key lies in it.
    static bool HoldsOthers(StageObject whole) =>
        whole
            .AllInChildren<TextRenderer>()
            .Exists(text => text.Object.GetInParents<IPressed>() != whole.Get<IPressed>());

    HashSet<string> NamesOn(StageObject whole) => [.. PicturesOn(whole), .. TextsOn(whole)];

    HashSet<string> PicturesOn(StageObject whole) =>
        [
            .. whole
                .AllInChildren<SpriteRenderer>()
                .Select(picture => picture.Sprite == null ? null : pictured.GetValueOrDefault(picture.Sprite))
                .OfType<string>(),
        ];

    // Some are split into letters.
    HashSet<string> TextsOn(StageObject whole) =>
        [
            .. whole
                .AllInChildren<TextRenderer>()
                .GroupBy(text => text.Object.Parent)
                .Select(pieces => string.Concat(pieces.Select(text => text.Plain)).TrimEnd('.'))
                .Where(written.Contains)
                .Select(text => text.ToLowerInvariant()),
        ];
}
