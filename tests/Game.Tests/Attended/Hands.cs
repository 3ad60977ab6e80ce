namespace Corvanta.Game.Tests;

/// <summary>
/// Watches the hands, where a game judges by itself. What they have laid somewhere, and what still lies there once a question
/// is answered, reads from left to right as what was asked; and it is that question which is written down.
/// </summary>
sealed class Hands(PlayedGame game)
{
    const int FramesBetweenLooks = Clock.FramesPerSecond / 5;

    readonly Dictionary<Interactable, Journey> journeys = [];
    readonly HashSet<int> filed = [];
    Question? asked;

    /// <summary>In every frame.</summary>
    public void Look()
    {
        Follow(Theatre.Keep<InputGate>().Interactable);
        Follow(Theatre.Keep<InputGate>().Legacy);
        if (Clock.Frame % FramesBetweenLooks == 0)
            foreach (var journey in journeys.Values)
                journey.Look();
        if (game is MiniGame newer && newer.TimesFiled() != filed.Count)
            CheckRecord(newer.Analytics.Questions.ConvertAll(each => (each.QuestionText, each.QuestionCompleted == 1)));
        if (game.AskedNow == asked)
            return;
        // What is an IChoice is judged by the kit.
        if (asked != null && IsAnswered(asked) && !game.Has(Habit.LeavesLying) && Seen.All<IChoice>().Count == 0)
            ReadWhatLies(asked);
        asked = game.AskedNow;
        journeys.Clear();
    }

    // Who begins with something else is asked about that from then on.
    bool IsAnswered(Question question) =>
        game.AskedNow == null || game.Done.Any(each => game.NameOf(each) == game.NameOf(question));

    void Follow(Grip grip)
    {
        Follow(grip.Held);
        Follow(grip.Shown);
    }

    void Follow(Interactable? thing)
    {
        if (thing == null)
            return;
        if (!journeys.TryGetValue(thing, out var journey))
            journeys[thing] = journey = new(thing);
        journey.IsHeld = true;
    }

    void ReadWhatLies(Question question)
    {
        var texts = journeys
            .Values.Where(journey => journey.Place != null && journey.Text != "")
            .OrderBy(journey => journey.Place!.Value.X)
            .Select(journey => journey.Text)
            .ToList();
        if (!Reads(texts, question) && !(game.Has(Habit.WantsSeveral) && ReadsAsPair(texts, question)))
            Attendance.Complain($"\"{string.Join(' ', texts)}\" is taken for \"{question}\".");
    }

    // Some of it may have been there before. What was asked without a word cannot be read.
    static bool Reads(List<string> texts, Question question) =>
        question is { Wanted.Text: "", Parts: [] }
        || texts.TrueForAll(text => IsSame(text, question.Wanted.Text))
        || IsPart(texts, question.Parts.Select(part => part.Text))
        || IsPart(
            texts.SelectMany(text => text).Select(letter => $"{letter}").ToList(),
            question.Wanted.Text.Select(letter => $"{letter}")
        );

    static bool ReadsAsPair(List<string> texts, Question question)
    {
        var changes = texts.Zip(texts.Skip(1)).Count(pair => !IsSame(pair.First, pair.Second));
        return changes < 2 && texts.TrueForAll(text => question.Parts.Any(part => IsSame(text, part.Text)));
    }

    static bool IsPart(List<string> texts, IEnumerable<string> whole)
    {
        var found = 0;
        foreach (var text in whole)
            if (found < texts.Count && IsSame(text, texts[found]))
                found++;
        return found == texts.Count;
    }

    static bool IsSame(string one, string other) => one.Equals(other, StringComparison.OrdinalIgnoreCase);

    // Who leaves a run has answered all of it at once.
    void CheckRecord(List<(string Text, bool IsAnswered)> record)
    {
        var fresh = record.Index().Where(each => each.Item.IsAnswered && filed.Add(each.Index)).ToList();
        if (fresh is not [(_, var (text, _))] || asked == null || game.Has(Habit.AsksTogether))
            return;
        var words = text.Split(',');
        if (!Has(asked) && game.Taught.Any(Has))
            Attendance.Complain($"\"{asked}\" is written down as \"{text}\".");

        bool Has(Question question) => words.Contains(question.Wanted.Text, StringComparer.OrdinalIgnoreCase);
    }

    /// <summary>Of something that was carried.</summary>
    sealed class Journey(Interactable thing)
    {
        const float NearHome = 0.5f;
        const float Stillness = 0.02f;

        readonly Vector2 home = thing.Object.Position.AsVector2();
        Vector2 latest;

        public bool IsHeld { get; set; }

        // A horse may carry what is another thing.
        public string Text { get; } =
            thing
                .Object.AllInChildren<TextRenderer>()
                .Find(text => text.Plain != "" && OwnerOf(text.Object) == thing)
                ?.Plain
            ?? "";

        /// <summary>Where it lies, if that is not its home, and can be seen.</summary>
        public Vector2? Place { get; private set; }

        public void Look()
        {
            if (thing.IsDestroyed || !thing.Object.IsActive)
                return;
            var here = thing.Object.Position.AsVector2();
            if (IsHeld || IsLoose || Vector2.Distance(here, home) < NearHome || !Seen.Shows(thing.Object))
                Place = null;
            else if (Vector2.Distance(here, latest) < Stillness && IsUpright)
                Place = here;
            (IsHeld, latest) = (false, here);
        }

        // What belongs into a place, and lies in none, may hop about by itself.
        bool IsLoose => thing is InteractableObject { Slottable: true, Slotted: false };

        // Nobody reads a key that is turned in its lock.
        bool IsUpright =>
            (thing.Object.ToWorld(Vector3.UnitX) - thing.Object.Position).AsVector2() is var right
            && right.X > 0.9f * right.Length();

        static Interactable? OwnerOf(StageObject? part)
        {
            for (; part != null; part = part.Parent)
                if (part.Get<Interactable>() is { } owner)
                    return owner;
            return null;
        }
    }
}
