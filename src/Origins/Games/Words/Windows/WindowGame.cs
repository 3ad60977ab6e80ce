using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Words.Windows.WindowsAudioDB;

namespace Corvanta.Games.Words.Windows;

/// <summary>
/// A street whose shutters are closed. Behind them live words and their pictures, and a child opens two at a time until
/// all have found each other. Each street has its own houses, people and ending.
/// </summary>
/// <param name="look">The street, as the table of sounds calls it.</param>
public abstract partial class WindowGame(string name, string look) : WordGame(name, new AudioDB<Sounds>(look))
{
    const int PairsOfFirstHouse = 2;
    const float BetweenHouses = 18;
    const float SecondsToRemember = 2;

    // And not before all help has been given. After misses that comes at once, and the child still has to think.
    const float SecondsOpen = 30;
    const float SecondsToWiggle = 5;

    readonly List<Window> windows = [];
    readonly List<Window> open = [];
    readonly List<Question> found = [];
    StageObject? house;
    double touchedAt;

    // Where was it?
    protected override float TimeToThink => Patience.Reading;

    /// <summary>Who stands in the street, and is glad with the child.</summary>
    protected abstract Actor Friend { get; }

    private protected IReadOnlyList<Window> Windows => windows;

    protected sealed override IEnumerable<Asset> Needs =>
        [WindowSprites.Sheet, GuidingPellix.AtStart, GuidingPellix.AtEnd, .. StreetNeeds];

    protected abstract IEnumerable<Asset> StreetNeeds { get; }

    /// <summary>As large as the screen.</summary>
    protected abstract Sprite HouseAt(int number);

    /// <summary>Who or what tells the word. Its picture is behind another window.</summary>
    private protected abstract Resident Teller(Item word, int number);

    protected sealed override Story Play()
    {
        Guide.Add(Moment.Again, "AgainOpen", () => open.Count == 1, isAlone: true);
        Sounds.Music.Play();
        Sounds.Ambience.Play();
        found.AddRange(Done);
        WordPair[][] houses =
        [
            [.. Level.Questions.Take(PairsOfFirstHouse)],
            [.. Level.Questions.Skip(PairsOfFirstHouse)],
        ];
        var first = houses[0].All(found.Contains) ? 1 : 0;
        house = Build(first);
        Prepare(house);
        yield return Enter();
        for (var number = first; number < houses.Length; number++)
        {
            if (number > first)
                yield return Wait.For(MoveOn(number));
            yield return Wait.For(HangWindows(houses[number]));
            if (number == first)
                yield return Wait.For(Arrive(house));
            yield return Wait.For(FindPairs(houses[number]));
        }
        yield return Wait.For(Celebrate());
        Finish();
    }

    /// <summary>Behind the clouds.</summary>
    protected virtual void Prepare(StageObject firstHouse) { }

    /// <summary>The clouds have gone, and the first house is there with all its windows.</summary>
    protected virtual Story Arrive(StageObject firstHouse)
    {
        yield break;
    }

    /// <summary>All pairs are found.</summary>
    protected abstract Story Celebrate();

    protected override void Update()
    {
        var waited = Clock.Time - touchedAt;
        if (open.Count == 1 && waited > SecondsOpen && !Guide.IsHelpClimbing && !IsFirstVisit)
            CloseOpenOnes();
        // While the child is shown its first pair, none calls for it.
        if (open.Count > 0 || waited < SecondsToWiggle || windows.Exists(window => window.IsLocked))
            return;
        if (windows.FindAll(window => !window.IsOpen) is not [_, ..] shut)
            return;
        touchedAt = Clock.Time;
        Chance.Pick(shut).Rattle();
    }

    /// <summary>The houses go by, and what comes next is put in their place.</summary>
    protected Story PassBy(StageObject next)
    {
        Sounds.NextHouse.Play();
        Friend.Play("hop");
        next.Position = new Vector3(BetweenHouses, 0, 0);
        var before = house!;
        house = next;
        yield return Wait.All(
            before.MoveXTo(-BetweenHouses, 1.5f).Eased(Ease.InOutSine),
            next.MoveXTo(0, 1.5f).Eased(Ease.InOutSine)
        );
        windows.Clear();
        before.Destroy();
    }

    Story MoveOn(int number)
    {
        yield return Wait.Seconds(1.6f);
        yield return Wait.For(PassBy(Build(number)));
    }

    StageObject Build(int number)
    {
        var built = Put("House");
        built.Put("Walls", new SpriteRenderer(HouseAt(number)) { Order = 2 }, Screen.Spot(0, 0));
        return built;
    }

    Story FindPairs(WordPair[] living)
    {
        if (IsFirstVisit)
            yield return Wait.For(LearnToPair());
        while (!living.All(found.Contains))
        {
            var before = found.Count;
            yield return Ask(Wait.Until(() => found.Count > before), Beckon, ShowWay);
            KeepFound();
        }
    }

    void KeepFound()
    {
        foreach (var pair in found.Except(Done).ToList())
            Right(pair);
    }

    // Whether the child had to be shown it, as everybody is at first. What it has forgotten was noted at once.
    protected override float? Share(Question question) =>
        IsFirstVisit ? null
        : DoneBy == Doer.Child ? 1
        : 0;

    Story HangWindows(WordPair[] living)
    {
        touchedAt = Clock.Time + 2;
        // Each time in the same places, until all pairs of the street are found.
        windows.AddRange(Draw(() => Furnish(living)));
        foreach (var (number, window) in windows.Index())
        {
            Sounds.WindowAppears.Play();
            house!.Put("Window", window, StreetPlan.WindowAt(number / 2, living.Length, isUpper: number % 2 == 0));
            window.Object.LocalScale = new Vector3(0.01f);
            window.ScaleTo(StreetPlan.SizeOf(living.Length), 0.4f).Eased(Ease.OutBack);
            if (found.Exists(pair => pair.Wanted == window.Word))
                window.StayOpen();
            yield return Wait.Seconds(0.12f);
        }
        Chance.Pick(windows.FindAll(window => !window.IsOpen)).PutPot(0.95f);
        Expect();
    }

    // In each column somebody tells a word, above or below some picture.
    List<Window> Furnish(WordPair[] living)
    {
        var designs = WindowSprites.Designs.ToList();
        designs.Shuffle();
        var tellers = living.Select(pair => (pair.Wanted, Resident: Teller(pair.Wanted, pair.Number))).ToList();
        var portraits = living.Select(pair => (pair.Wanted, Resident: (Resident)new Portrait(pair.Wanted))).ToList();
        tellers.Shuffle();
        portraits.Shuffle();
        // A child would soon know where to look if each lived above or below its own picture.
        if (tellers.Zip(portraits).All(column => column.First.Wanted == column.Second.Wanted))
            portraits.Reverse();
        return
        [
            .. tellers
                .Zip(portraits)
                .SelectMany(column =>
                    Chance.Range(0, 2) == 0 ? new[] { column.First, column.Second } : [column.Second, column.First]
                )
                .Zip(
                    designs,
                    (one, design) =>
                        new Window(design, one.Wanted, one.Resident) { Touched = OnTouched, Knocked = OnKnocked }
                ),
        ];
    }

    // Who wants to hear a word again has its window open for as long again.
    void OnTouched()
    {
        FallSilent();
        touchedAt = Clock.Time;
    }

    void OnKnocked(Window window)
    {
        touchedAt = Clock.Time;
        // It was on its way to what is wrong now, or has opened another one at the same time.
        if (Input.IsPressed || Input.PressEnded)
            Hand.Hide();
        // Whoever is quick need not wait until two that do not match have closed.
        if (open.Count == 2)
            CloseOpenOnes();
        open.Add(window);
        StartRoutine(Judge(window, open[0]));
        Expect();
    }

    Story Judge(Window window, Window first)
    {
        var isPair = window.IsPartnerOf(first);
        // Where nobody has looked yet, a child can only guess. That is no error, and brings no help.
        var couldKnow = windows.Exists(other => other.IsPartnerOf(first) && other.WasSeen);
        if (isPair)
            open.Clear();
        yield return window.Open();
        if (isPair)
            yield return Wait.For(Unite(first, window));
        else if (window != first && open.Contains(window))
        {
            if (couldKnow)
            {
                Forget(first);
                first.Resident.Explain();
                window.Resident.Explain();
            }
            else
                Guide.Say(Moment.Miss);
            yield return Guide.Finishes();
            yield return Wait.Seconds(SecondsToRemember);
            if (open.Contains(window))
                CloseOpenOnes();
        }
    }

    // It costs this word, and no other one that is found later.
    void Forget(Window first)
    {
        Miss(PairOf(first));
        JsonParser.wrongAnswerCounter = 0;
    }

    WordPair PairOf(Window window) => Level.Questions.First(pair => pair.Wanted == window.Word);

    Story Unite(Window first, Window second)
    {
        found.Add(PairOf(first));
        FallSilent();
        Sounds.Match.Play();
        foreach (var window in (Window[])[first, second])
        {
            window.Shine();
            Particles.Burst(ParticleKind.Confetti with { Burst = 24 }, window.Object.Position.AsVector2());
        }
        Friend.Play("cheer");
        Expect();
        yield return Wait.For(Window.ComeForward(first, second));
        if (found.Count == Level.Questions.Count - 1)
        {
            Sounds.FifthPair.Play();
            yield return Say(Sounds.OneLeft);
        }
        else
            Sounds.Toss.Play();
    }

    void CloseOpenOnes()
    {
        open.ForEach(window => window.Close());
        open.Clear();
        touchedAt = Clock.Time;
        Expect();
    }

    // What a child who remembers everything would open now.
    void Expect()
    {
        var next = NextToOpen;
        foreach (var window in windows)
            window.Role =
                window == next ? CueRole.Wanted
                : open.Count == 1 && !window.IsOpen ? CueRole.Wrong
                : CueRole.Toy;
    }

    Window? NextToOpen =>
        open.Count == 1
            ? windows.Find(window => window.IsPartnerOf(open[0]))
            : windows.Find(window => !window.IsOpen && !window.IsFound);

    // Where the other one lives is for the child to remember.
    Beat Beckon() => open is [var one] ? one.Repeat() : StartRoutine(RattleAll());

    Story RattleAll()
    {
        foreach (var window in windows.FindAll(window => !window.IsOpen))
        {
            window.Rattle();
            yield return Wait.Seconds(0.25f);
        }
    }

    // Any may be opened first. The one that goes with it is the answer.
    Beat ShowWay() =>
        NextToOpen is not { } next ? Wait.Frame
        : open.Count == 1 ? TellsWhich(() => Hand.Tap(next))()
        : Hand.Tap(next);
}
