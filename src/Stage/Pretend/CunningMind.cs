/*
 * Guesses without regard to which cues are right, by trying pairs of a thing and a place, the most
 * promising first. Watch gathers impressions of what is in sight, and the promise chosen in the
 * constructor ranks the options, for some tricks from these impressions. Consider drops what was
 * already tried, takes the best of the rest and lets Try play it. Where there is nothing to
 * choose, it falls back on DoAsAsked.
 */
namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Cunning"/>
sealed class CunningMind : Mind
{
    const int FramesBetweenLooks = 6;
    const float Fading = 0.9f;
    const float Near = 1;

    readonly Func<Option, float> promise;
    readonly bool onlyTaps;
    readonly Dictionary<StageObject, Impression> seen = [];
    /// <summary>
    /// Holds pairs of object and place, with no place for a tap, so that a guess is recognised when
    /// the same object is sighted again.
    /// </summary>
    readonly HashSet<(StageObject, StageObject?)> tried = [];
    double triedAt;

    public CunningMind(Hand hand, Headway headway)
        : base(hand, headway)
    {
        // Each seed has a trick of its own.
        var trick = (Theatre.Current.Options.Seed ?? Dice.Next(Tricks)) % Tricks;
        // A seed of 6 gives 6 % 4 = 2, the trick that ranks by liveliness. Trick 1 negates X, so
        // the leftmost thing has the highest promise.
        onlyTaps = trick == 1;
        promise = trick switch
        {
            1 => option => -option.Thing.OnScreen.X,
            2 => option => seen.GetValueOrDefault(option.Object)?.Liveliness ?? 0,
            3 => option => -seen.GetValueOrDefault(option.Object)?.Since ?? 0,
            _ => LooksAsked,
        };
    }

    /// <summary>All in turn, by taps; what moves or glows; what came first; what looks like something else on stage.</summary>
    public static int Tricks => 4;

    public override string Lack => "It does not know what is right.";

    /// <summary>What it could be is seen by whoever looks; what it is, nobody tells.</summary>
    public override void Watch()
    {
        if (Clock.Frame % FramesBetweenLooks != 0)
            return;
        foreach (var cue in Cue.All)
        {
            var thing = cue.Object;
            // It comes into sight before it can be touched.
            if (cue is not { Gesture: Gesture.Press or Gesture.Drag, Role: not CueRole.Exit } || !Sight.Shows(thing))
                continue;
            if (!seen.TryGetValue(thing, out var impression))
                seen[thing] = impression = new() { Since = Clock.Frame, Outline = Sight.Extent(thing) };
            var outline = Sight.Extent(thing);
            var change =
                (outline.Centre - impression.Outline.Centre).Length()
                + (outline.Size - impression.Outline.Size).Length();
            // Old movement fades with each look: 10 becomes 9, then 8.1 if the thing rests, while
            // a steady change of 5 climbs towards 50.
            impression.Liveliness = Fading * impression.Liveliness + change;
            impression.Outline = outline;
            foreach (var sparks in Find.All<Particles>())
                if (
                    sparks.IsPlaying
                    && Vector2.Distance(sparks.Object.Position.AsVector2(), thing.Position.AsVector2()) < Near
                )
                    impression.Liveliness += Screen.Width;
        }
    }

    protected override Story Consider()
    {
        // A step forward later than the last guess makes all options open again. At 50 seconds,
        // with 3 since moving on, a guess made at 45 is forgotten, one made at 48 is kept.
        if (Clock.UnscaledTime - Headway.SinceMovingOn > triedAt)
            tried.Clear();
        var left = Options();
        // A stroke, or a word to be typed, leaves nothing to choose.
        if (left.Count == 0)
        {
            yield return Wait.For(DoAsAsked());
            yield break;
        }
        // When all have been tried, the round begins again; otherwise nothing would be left and
        // Max would throw.
        if (left.TrueForAll(IsTried))
            tried.Clear();
        left.RemoveAll(IsTried);
        var best = left.Max(promise);
        // Equal promises are common, as LooksAsked gives just 1 or 0, so the dice decide among
        // them.
        var equal = left.FindAll(option => promise(option) >= best);
        yield return Wait.For(Try(equal[Dice.Next(equal.Count)]));
    }

    bool IsTried(Option option) => tried.Contains((option.Object, option.Place));

    // Each thing might belong wherever any of them does. Whoever is led to an answer is only another way to choose that.
    static List<Option> Options()
    {
        var things = Sighting.All(static cue =>
            cue is { Role: CueRole.Wanted or CueRole.Wrong, Gesture: Gesture.Press or Gesture.Drag }
        );
        things.RemoveAll(each => PlaceOf(each) is { } goal && things.Exists(other => goal.IsWithin(other.Cue.Object)));
        // Three things to drag and two different places make six options; a thing to press makes
        // one, without a place.
        var places = things.Select(PlaceOf).OfType<StageObject>().ToHashSet();
        return
        [
            .. things
                .SelectMany(
                    each => PlaceOf(each) == null ? (IEnumerable<StageObject?>)[null] : places,
                    (each, place) => new Option(each, place)
                )
                .DistinctBy(static option => (option.Object, option.Place)),
        ];

        static StageObject? PlaceOf(Sighting thing) => (thing.Cue.Gesture as Gesture.Drag)?.To;
    }

    Story Try(Option option)
    {
        yield return Hand.Reach(() => option.Thing.Cue.IsShown ? option.Thing.OnScreen : null);
        if (!option.Thing.StillHolds)
            yield break;
        // Noted only once the hand has arrived and the thing still holds, and before the touch, so
        // that the progress it brings is later than triedAt.
        tried.Add((option.Object, option.Place));
        triedAt = Clock.UnscaledTime;
        Note($"a guess with {option.Thing}");
        Headway.NoteAnswer();
        if (option.Place is not { } place)
            yield return Hand.Tap();
        else if (!onlyTaps)
            yield return Hand.Make(new Gesture.Drag(place), option.Object);
        else
        {
            yield return Hand.Tap();
            yield return Hand.Rest(Between(1, 1.5f));
            yield return Hand.Reach(() => Sight.IsInView(place) ? Sight.Centre(place) : null);
            if (!LeadsOut())
                yield return Hand.Tap();
        }
        yield return Hand.Rest(Between(1.5f, 2.5f));
    }

    // The same word or picture stands on a board, perhaps.
    static float LooksAsked(Option option)
    {
        // Answers are left out of the search, since each would find its own look on itself and
        // score 1.
        var looks = LooksOf(option.Object).ToHashSet();
        var answers = Cue.Answers;
        return Find.All<Renderer>()
            .Exists(paper =>
                paper.IsRunning
                && LookOf(paper) is { } look
                && looks.Contains(look)
                && !answers.Exists(paper.Object.IsWithin)
            )
            ? 1
            : 0;
    }

    static IEnumerable<object> LooksOf(StageObject thing) =>
        thing.AllInChildren<Renderer>().Where(static paper => paper.IsRunning).Select(LookOf).OfType<object>();

    // It cannot read: the picture of a hen is no word.
    static object? LookOf(Renderer paper) =>
        paper switch
        {
            TextRenderer { Plain: not "" } text => text.Plain,
            SpriteRenderer { Sprite: { } sprite } => sprite,
            _ => null,
        };

    sealed record Option(Sighting Thing, StageObject? Place)
    {
        public StageObject Object => Thing.Cue.Object;
    }

    sealed class Impression
    {
        /// <summary>
        /// The frame of the look that first found it, so things that appear between two looks share
        /// it and tie.
        /// </summary>
        public long Since { get; init; }
        public Box Outline { get; set; }
        public float Liveliness { get; set; }
    }
}
