using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

/// <summary>
/// Miss Reved is a book, and her pages are empty. The child wakes her, feeds her words and shakes them up; then she opens,
/// and on each pair of pages something is missing. Every leaf that the child turns takes the world along.
/// </summary>
[Scene("GameMyReved")]
[Habits(Habit.TellsMore, Habit.NamesFirst, Habit.LeavesLying)]
public partial class GameMyReved() : WordGame("MyReved", new AudioDB<Sounds>(table: "MyReved.AudioSettings"), Table)
{
    /// <summary>The order of what the child carries.</summary>
    internal const int CardOrder = 100;

    const string Table = "WrittenToSemantics_V3";
    const int BookOrder = 70;
    const int FrontOrder = 60;

    static readonly float screenWidth = Screen.Width / Screen.PixelsPerUnit;
    static readonly Vector2 spine = Screen.Spot(960, 770);
    static readonly Vector2 carpet = Screen.Spot(960, 1076);
    static readonly Vector2 corner = Screen.Spot(0, 0);

    /// <summary>From left to right, as the leaves bring them along. In the yard she lies for two sentences.</summary>
    static readonly Place[] places = [Place.Greenhouse, Place.Den, Place.Yard];

    readonly Actor reved = new(BookParts.Shut) { Order = 20 };
    readonly Shaken body = new();
    readonly List<StickChild> children = [];
    readonly List<Sheet> held = [];
    StageObject world = null!;
    Func<Beat>? task;
    Func<Beat>? told;
    double toldAt;

    /// <summary>She need not be woken: the words are in her already.</summary>
    protected virtual bool IsOpenAlready => Answered > 0 || HasDone(Shaken);

    /// <summary>Nothing is asked any more.</summary>
    protected virtual bool IsReadAlready => false;

    /// <summary>Three misses, and the right card calls; one more, and the others step back.</summary>
    protected override int MissesBeforePointing => 3;

    protected override int MissesBeforeLeavingOne => 4;

    protected sealed override bool ReportsItself => true;

    // Only where something is missing on a page is there anything to read.
    protected override float TimeToThink =>
        leaves.Exists(leaf => leaf.Question is { } question && IsOpen(question)) ? Patience.Reading : Patience.Thinking;

    // Miss Reved says herself what there is to do, and once more to a child that waits or comes back.
    protected override Beat? ShowTask()
    {
        if (task == null || task == told && Clock.Time < toldAt + Patience.BetweenReminders)
            return null;
        (told, toldAt) = (task, Clock.Time);
        return task();
    }

    protected sealed override IEnumerable<Asset> Needs => [.. BookParts.Needs, Place.Stage, GuidingPellix.AtStart];

    protected sealed override void Cast()
    {
        world = Put("World");
        PutStage(0);
        PutStage(places.Length + 1);
        foreach (var (who, x) in new[] { 170f, 1750, 1750 }.Index())
            children.Add(Put("Child", new StickChild(who), Screen.Spot(x, 1100)));
        Put("Miss Reved", reved.SpeaksAs("Miss Reved"), carpet).Sized(1.72f).With(body);
        PutBook();
    }

    protected sealed override Story Play()
    {
        (Guide.IsHeldBack, Hand.Speaks) = (true, false);
        Sounds.music.Play();
        reved.Play(HasBegun ? "idle" : "sleep");
        var nightcap = HasBegun || IsOpenAlready ? null : PutNightcapOn();
        foreach (var word in Level.Questions.Select(question => question.Wanted).Where(HasEaten))
            StickOn(word);
        var coming = BringPlaces();
        if (IsOpenAlready)
        {
            yield return Wait.For(coming);
            OpenAtOnce();
        }
        yield return Enter();
        if (!IsOpenAlready)
        {
            if (nightcap != null)
                yield return Wait.For(WakeUp(nightcap));
            yield return Wait.For(SwallowWords());
            yield return Wait.For(GetShaken());
            yield return Wait.For(coming);
            yield return Wait.For(FlyOpen());
        }
        if (!IsReadAlready)
            yield return Wait.For(ReadOn());
        Complete();
        if (!IsReadAlready)
            yield return Wait.For(TellNonsense());
        yield return Wait.For(SayGoodbye());
        Finish();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        held.ForEach(sheet => sheet.Release());
    }

    // Nobody sees them before she has woken up.
    async Task BringPlaces()
    {
        foreach (var (number, place) in places.Index())
        {
            await Workers.Run(place.Sheet.Hold);
            if (IsDestroyed)
            {
                place.Sheet.Release();
                return;
            }
            held.Add(place.Sheet);
            var at = corner + new Vector2((number + 1) * screenWidth, 0);
            world.Put("Place", new SpriteRenderer(place.Back), at).With(Sparkling(Sounds.jiggle));
            world.Put("Front", new SpriteRenderer(place.Front) { Order = FrontOrder }, at);
        }
    }

    void PutStage(int number) =>
        world
            .Put("Stage", new SpriteRenderer(Place.Curtains), corner + new Vector2(number * screenWidth, 0))
            .With(Sparkling(Sounds.jiggle));

    /// <summary>The world comes along until this part of it is seen.</summary>
    Tween MoveOn(float to, float seconds) => world.MoveXTo(-to * screenWidth, seconds).Eased(Ease.InOutSine);
}

/// <summary>The same from where she lies open, for whoever asks for that scene.</summary>
[Scene("GameMyReved1")]
[Habits(Habit.BeginsAtOnce)]
public sealed class GameMyReved1 : GameMyReved
{
    protected override bool IsOpenAlready => true;
}

/// <summary>Only her goodbye.</summary>
[Scene("GameMyReved2")]
[Habits(Habit.AsksNothing)]
public sealed class GameMyReved2 : GameMyReved
{
    protected override bool IsOpenAlready => true;

    protected override bool IsReadAlready => true;
}
