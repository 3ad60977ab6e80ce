namespace Corvanta.Game.Tests;

/// <summary>
/// Listens. What lights up is what is heard at that moment, what is asked for by name is what is right, and whatever a game
/// reads by itself comes in its order.
/// </summary>
sealed class ReadAlong(PlayedGame game)
{
    // Lights go on and off in a fifth of a second.
    const float UntilLit = 0.25f;
    const float Silence = 0.3f;
    const float LongestPause = 1.5f;

    // What the child or the hand has touched lights up, too, and may have to wait for its word.
    const float AfterTouch = 2.5f;

    // What was led somewhere speaks when it arrives, and a bug may walk for long.
    const float AfterLead = 10;

    // The sum of its three parts.
    const float LeastColour = 0.15f;
    const float LongestFading = 4;
    const int FramesBetweenLooks = Clock.FramesPerSecond / 5;

    // Whatever pulses is as large on its way back as it was on its way out.
    const int LooksAtRest = 3;

    readonly Dictionary<SoundClip, HashSet<string>> texts = [];
    readonly Dictionary<TextRenderer, Rgba[]> latest = [];
    readonly Dictionary<TextRenderer, Rgba[]> usual = [];
    readonly Dictionary<TextRenderer, (Stance Stance, int Looks)> latestStances = [];
    readonly Dictionary<TextRenderer, Stance> usualStances = [];
    readonly List<Moment> moments = [];
    readonly HashSet<Playback> heard = [];
    readonly HashSet<Playback> seen = [];
    readonly List<(SoundClip Clip, double At)> said = [];
    readonly Speaking speaking = new();
    readonly Reminders reminders = new(game);
    readonly Marks marks = new(game);
    readonly Echoes echoes = new(game);
    Question? asked;
    int errors;
    int saidSince;
    int presses = Input.Presses;
    double touchedAt;
    double heardAt;

    /// <summary>In every frame.</summary>
    public void Look()
    {
        if (Input.IsPressed || game.Hand.IsShowing || game.Guide.IsHinting)
            touchedAt = Clock.Time;
        if (game.AskedNow is { } now && now != asked)
            Learn(now);
        reminders.Look();
        marks.Look();
        echoes.Look();
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
        {
            if (playback.Clip is not { } clip || !texts.TryGetValue(clip, out var names))
                continue;
            heardAt = Clock.Time;
            if (heard.Add(playback))
                Hear(clip);
            speaking.Look(playback, names, isTouched: Clock.Time < touchedAt + AfterTouch);
            if (playback.Time >= UntilLit && Clock.Time > touchedAt + AfterTouch && seen.Add(playback))
                LookAtLights(names, clip.Length - playback.Time);
        }
        foreach (var moment in moments)
            if (moment.IsToBeReadStill() && Clock.Time > touchedAt + AfterTouch && !IsInSight(moment.Names))
                Attendance.Complain($"\"{string.Join('/', moment.Names)}\" vanishes before it has been heard.");
        if (Clock.Frame % FramesBetweenLooks == 0 && Clock.Time > heardAt + Silence)
            LookRound();
    }

    // Only what has the same colours for a while has come to rest. A letter that keeps its new ones has been learnt.
    void LookRound()
    {
        var before = new Dictionary<TextRenderer, Rgba[]>(latest);
        latest.Clear();
        foreach (var text in Seen.All<TextRenderer>())
        {
            var now = latest[text] = ColoursOf(text);
            if (!before.TryGetValue(text, out var then) || !then.SequenceEqual(now))
                continue;
            foreach (var moment in moments)
                moment.Compare(text, now);
            usual[text] = now;
        }
        var stances = new Dictionary<TextRenderer, (Stance Stance, int Looks)>(latestStances);
        latestStances.Clear();
        foreach (var text in latest.Keys)
        {
            var now = Stance.Of(text);
            var looks = stances.TryGetValue(text, out var then) && !then.Stance.Differs(now) ? then.Looks + 1 : 1;
            latestStances[text] = (now, looks);
            if (looks < LooksAtRest)
                continue;
            foreach (var moment in moments)
                moment.Compare(text, now);
            usualStances[text] = now;
        }
        moments.RemoveAll(IsOver);
    }

    static bool IsInSight(HashSet<string> names) =>
        Seen.All<TextRenderer>().Exists(text => names.Contains(text.Plain) && Seen.Shows(text.Object));

    bool IsOver(Moment moment)
    {
        if (Clock.Time < moment.At + LongestFading)
            return false;
        if (moment.Shining is not "" and var shining && !moment.Names.Any(name => IsOf(shining, name)))
            Attendance.Complain($"\"{shining}\" lights up while \"{string.Join('/', moment.Names)}\" is heard.");
        return true;
    }

    void Learn(Question question)
    {
        asked = question;
        foreach (var item in question.Parts.Concat(question.Others).Prepend(question.Wanted))
        {
            speaking.Learn(item);
            Name(item.Audio, item.Text);
            foreach (var piece in item.Phonemes)
                Name(piece.Audio, piece.Text);
        }

        void Name(SoundClip? clip, string text)
        {
            if (clip == null || text == "")
                return;
            if (!texts.TryGetValue(clip, out var names))
                texts[clip] = names = new(StringComparer.OrdinalIgnoreCase);
            names.Add(text);
        }
    }

    void Hear(SoundClip clip)
    {
        said.Add((clip, Clock.Time));
        reminders.Hear(clip);
        CheckDemand(clip);
        if (asked?.Wanted.Audio is not { } whole)
            return;
        CheckSum(clip, whole);
        if (clip == whole)
            CheckOrder(whole, asked.Parts.Select(part => part.Audio).Where(part => part != whole).ToList());
        else if (
            Clock.Time > touchedAt + AfterLead
            && game.Sought == asked.Wanted
            && IsOnlyOther(clip)
            && !IsSaidByAnswer(clip)
        )
            Attendance.Complain($"\"{clip.Name}\" is asked for, and \"{asked}\" is right.");
    }

    // The bug says what it wants at the beginning, and again after a wrong leaf has said what that is.
    void CheckDemand(SoundClip clip)
    {
        if (errors != game.Errors)
            (errors, saidSince, presses) = (game.Errors, 0, Input.Presses);
        if (
            IsWalking
            && ++saidSince == (errors == 0 ? 1 : 2)
            && presses == Input.Presses
            && (game.Sought ?? asked?.Wanted) is { Audio: { } wanted } sought
            && clip != wanted
        )
            Attendance.Complain($"The bug says \"{clip.Name}\", and wants \"{sought.Text}\".");
    }

    bool IsWalking => game.Has(Habit.AsksOnTheWay);

    static string Names(IEnumerable<SoundClip?> clips) => string.Join(' ', clips.Select(clip => clip?.Name));

    bool IsOnlyOther(SoundClip clip) =>
        !IsWalking && asked!.Others.Any(other => other.Audio == clip) && !asked.Parts.Any(part => part.Audio == clip);

    // Some games read out what there is to choose from.
    static bool IsSaidByAnswer(SoundClip clip) =>
        Tweens
            .In(Scenes.Active)
            .Named(typeof(HighlightExtension))
            .Any(each => ((IPlaced)each.Target).Object.GetInParents<IChoice>()?.Means.Audio == clip);

    // What its sounds make is no other word of the lesson. After the last question, there is more to count; and whoever has
    // been answered may count further than the one that is asked.
    void CheckSum(SoundClip clip, SoundClip whole)
    {
        var parts = asked!.Parts.Select(part => part.Audio).ToList();
        var run = said.SkipLast(1).TakeLast(parts.Count).ToList();
        if (
            clip != whole
            && !game.IsComplete
            && !parts.Contains(clip)
            && parts.Count > 1
            && run.Select(each => each.Clip).SequenceEqual(parts)
            && Clock.Time - run[^1].At - run[^1].Clip.Length < LongestPause
            && run[^1].At > touchedAt
            && game.Taught.Any(question => question.Wanted.Audio == clip)
            && !game.Taught.Any(question =>
                question.Parts.Select(part => part.Audio).Take(parts.Count + 1).SequenceEqual([.. parts, clip])
            )
        )
            Attendance.Complain($"\"{clip.Name}\" is what {Names(parts)} make.");
    }

    // The parts that led up to the whole, if no finger has asked for any of them.
    void CheckOrder(SoundClip whole, List<SoundClip?> parts)
    {
        List<SoundClip?> run = [];
        var next = Clock.Time;
        for (var i = said.Count - 2; i >= 0 && run.Count < parts.Count; i--)
        {
            var (clip, at) = said[i];
            if (!parts.Contains(clip) || next - at - clip.Length > LongestPause || at < touchedAt + AfterTouch)
                break;
            run.Insert(0, clip);
            next = at;
        }
        if (run.Count > 1 && !parts.Index().Any(part => parts.Skip(part.Index).Take(run.Count).SequenceEqual(run)))
            Attendance.Complain($"\"{whole.Name}\" is sounded out as {Names(run)}.");
    }

    void LookAtLights(HashSet<string> names, float left)
    {
        if (game.Has(Habit.LightsUpAtOnce))
            return;
        var stays = !game.Has(Habit.KeepsMoving);
        var seen = Seen.All<TextRenderer>().Where(text => IsTaught(text.Plain) && Seen.Shows(text.Object));
        moments.Add(
            new(names, seen.ToDictionary(text => text, ColoursOf), new(usual))
            {
                Stances = stays ? seen.ToDictionary(text => text, Stance.Of) : [],
                UsualStances = new(usualStances),
                ReadUntil = stays && IsInSight(names) ? Clock.Time + left : double.MaxValue,
            }
        );
    }

    bool IsTaught(string text) =>
        text != "" && asked != null && asked.Parts.Append(asked.Wanted).Any(item => IsPart(text, item.Text));

    // Its letters may lie on several things, and some of them light up a little later.
    static bool IsPart(string part, string whole)
    {
        var found = 0;
        foreach (var letter in whole)
            if (found < part.Length && char.ToLowerInvariant(letter) == char.ToLowerInvariant(part[found]))
                found++;
        return found == part.Length;
    }

    static bool IsOf(string shining, string name) => IsPart(shining, name) || IsPart(name, shining);

    static Rgba[] ColoursOf(TextRenderer text) => [.. text.Plain.Select((_, place) => text.ColourOf(place))];

    /// <summary>Something was heard, and these letters were in sight in these colours.</summary>
    sealed class Moment(
        HashSet<string> names,
        Dictionary<TextRenderer, Rgba[]> seen,
        Dictionary<TextRenderer, Rgba[]> before
    )
    {
        readonly Dictionary<(TextRenderer Text, int Place), float> lit = [];
        readonly Dictionary<(TextRenderer Text, int Place), float> leapt = [];

        // A sign may show the next word meanwhile.
        readonly Dictionary<TextRenderer, string> read = seen.Keys.ToDictionary(text => text, text => text.Plain);

        public double At { get; } = Clock.Time;

        /// <summary>How they stood there, and how they do at rest.</summary>
        public required Dictionary<TextRenderer, Stance> Stances { get; init; }
        public required Dictionary<TextRenderer, Stance> UsualStances { get; init; }

        public required double ReadUntil { get; set; }

        public HashSet<string> Names => names;

        /// <summary>From left to right.</summary>
        public string Shining =>
            string.Concat(
                lit.Concat(leapt)
                    .DistinctBy(each => each.Key)
                    .OrderBy(each => each.Value)
                    .Select(each => read[each.Key.Text][each.Key.Place])
            );

        /// <summary>What had other colours before, and has them again.</summary>
        public void Compare(TextRenderer text, Rgba[] after)
        {
            if (!seen.Remove(text, out var then) || read[text] != text.Plain)
                return;
            var known = before.GetValueOrDefault(text, after);
            for (var i = 0; i < then.Length; i++)
                if (Differ(then[i], after[i]) && known.Length == then.Length && Differ(then[i], known[i]))
                    lit[(text, i)] = text.Object.Position.X + 0.01f * i;
        }

        /// <summary>What was larger, or leapt, and is back. Whoever leaps again without a word cannot stand still.</summary>
        public void Compare(TextRenderer text, Stance after)
        {
            if (!Stances.TryGetValue(text, out var then) || read[text] != text.Plain)
                return;
            var known = UsualStances.GetValueOrDefault(text, then);
            var hasLeapt = then.Differs(after) && (leapt.ContainsKey((text, 0)) || !known.Differs(after));
            if (!hasLeapt)
                Stances.Remove(text);
            for (var i = 0; i < text.Plain.Length; i++)
                if (hasLeapt)
                    leapt.TryAdd((text, i), text.Object.Position.X + 0.01f * i);
                else
                    leapt.Remove((text, i));
        }

        /// <summary>Once, when it has been heard.</summary>
        public bool IsToBeReadStill()
        {
            if (Clock.Time < ReadUntil)
                return false;
            ReadUntil = double.MaxValue;
            return true;
        }

        static bool Differ(Rgba one, Rgba other) =>
            Math.Abs(one.R - other.R) + Math.Abs(one.G - other.G) + Math.Abs(one.B - other.B) > LeastColour;
    }

    readonly record struct Stance(float Size, Vector2 Place)
    {
        const float LeastGrowth = 0.05f;
        const float LeastLeap = 0.15f;

        public static Stance Of(TextRenderer text) => new(text.Object.Scale.Y, text.Object.Position.AsVector2());

        public bool Differs(Stance other) =>
            Math.Abs(Size - other.Size) > LeastGrowth * other.Size || Vector2.Distance(Place, other.Place) > LeastLeap;
    }
}
