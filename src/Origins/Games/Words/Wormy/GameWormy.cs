using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Words.Wormy.OriginAudioDataWormy;

namespace Corvanta.Games.Words.Wormy;

/// <summary>A child steers a hungry worm to the letters of a word, one after the other.</summary>
[Scene("GameWormy")]
[Habits(Habit.IsSteered, Habit.SetsOff, Habit.TellsMore, Habit.LeavesLying)]
public sealed partial class GameWormy() : WordGame("Wormy", new AudioDB<Sounds>())
{
    const int WrongLettersBeforeHelp = 3;
    const int LevelsWithPointer = 2;

    // Whoever leaves it with a letter for so long has chosen that.
    const float Doubt = 2;

    // In radians. What lies one beside the swipe has to be so many units nearer.
    const float WidestAngle = MathF.PI / 3;
    const float WorthOfAngle = 40;
    const float SameLine = 0.15f;

    // Whoever swipes the same way again so soon has not seen yet that it has arrived, or has eaten.
    const float SecondsToSee = 1.2f;

    // There is nothing to read on it yet.
    static readonly Vector2 signAway = Pavement.SignPlace + new Vector2(0, 4);

    readonly Sign sign = new();
    readonly List<Stone> stones = [];
    readonly List<Rider> riders = [];
    readonly List<SpriteRenderer> path = [];
    SpriteRenderer hole = null!;
    Worm worm = null!;
    Steering steering = null!;
    Item word = null!;
    Item? dreamtOf;
    int eaten;

    int wrongLetters;
    bool isBusy;
    bool isWormTapped;

    // The child has shown which letter it means, and not only the way.
    bool isSure;

    // The worm is on its way there, or waits there to be steered on. This was the swipe.
    Stone? chosen;
    Vector2 chosenBy;

    // When it came there, or last ate.
    double arrivedAt;

    // It had come there, and the child has swiped there once more.
    bool isMeant;

    protected override IEnumerable<Asset> Needs =>
        [Pavement.Sheet, WormPuppets.Head, GuidingPellix.AtStart, GuidingPellix.AtEnd, WormPuppets.Ant, bat];

    protected override float TimeToThink => Patience.Reading;

    bool IsSpelt => eaten == word.Text.Length;

    // Who stands where, back to front.
    protected override void Cast()
    {
        path.Add(Put("Slabs", new SpriteRenderer(Pavement.Slabs) { Colour = Pavement.Light[0] }, Pavement.Corner));
        hole = Put("Hole", new SpriteRenderer(Pavement.Hole) { Order = 1 }, Pavement.Burrow);
        Put("Sign", sign, signAway);
        List<Item> known = [.. HasDone(Lesson) ? (Item[])[bat.Item] : [], .. Done.Select(question => question.Wanted)];
        worm = new(new Actor(WormPuppets.Head) { HasShadow = false }, words: known.Count);
        Put("Worm", worm, Pavement.Burrow).With(new Toy(() => Sounds.Step.Play()));
        worm.Bumped = () => riders.ForEach(rider => rider.FlyUp());
        worm.FellAsleep = TalkInSleep;
        foreach (var each in known)
            TakeAlong(each);
        steering = Put(
            "Steering",
            new Steering(worm)
            {
                IsLetter = place => StoneAt(place) != null,
                PulledTo = NotePull,
                Tapped = NoteTap,
            }
        );
        Put("Leaves", new SpriteRenderer(Pavement.Leaves) { Order = Pavement.LeavesOrder }, Pavement.Corner);
        worm.Head.SpeaksAs("Worm");
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        worm.Object.LocalScale = new Vector3(0.01f);
        yield return Enter();
        yield return Wait.For(ClimbOut());
        if (IsFirstVisit)
            yield return Wait.For(LearnToSteer());
        foreach (var question in Questions)
        {
            yield return Wait.For(Spell(question.Wanted));
            yield return Wait.For(Celebrate());
        }
        yield return Wait.For(SkipRope());
        Finish();
    }

    Story ClimbOut()
    {
        Sounds.Grows.Play();
        yield return worm.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        StartRoutine(CoverHole());
        yield return worm.CrawlTo(Pavement.Start);
    }

    // When the last fold is out, and not before.
    Story CoverHole()
    {
        yield return Wait.Until(() => worm.Folds[^1].Object.IsOn);
        Sounds.HoleCloses.Play();
        var slab = Put("Slab", new SpriteRenderer(Pavement.Plug) { Order = 2 }, Pavement.Burrow + new Vector2(-4, 0));
        slab.Colour = path[0].Colour;
        path.Add(slab);
        yield return slab.MoveTo(Pavement.Burrow, 0.5f).Eased(Ease.OutBack);
        hole.Object.Destroy();
    }

    Story Spell(Item wanted)
    {
        Show(wanted);
        for (; HasDone(DeedOf(eaten)); eaten++)
            sign.Fill(eaten);
        yield return Wait.Seconds(0.6f);
        yield return Wait.Seconds(wanted.Audio.PlayCurriculum());
        // Whoever has pulled it about until now, or tapped it, meant none of them.
        worm.Stop();
        isWormTapped = false;
        yield return Wait.For(LayStones());
        worm.CrawlOn();
        while (!IsSpelt)
        {
            var before = eaten;
            if (Grade <= LevelsWithPointer)
                sign.Point(eaten);
            steering.PointTo(Next.Object);
            yield return Offer(Wait.Until(() => eaten > before), PointOnSign, ShowWay, LightWay);
            if (IsSpelt)
                Right();
            else
                Note(DeedOf(before));
            yield return Wait.While(() => isBusy);
        }
    }

    string DeedOf(int letter) => $"{word.Text} {letter}";

    // Once for each word; then it only snores.
    void TalkInSleep()
    {
        if (isLearning || dreamtOf == word)
            return;
        dreamtOf = word;
        Announce(Sounds.TalksInSleep, unless: () => !worm.IsAsleep);
    }

    // Which letter comes next, and how it sounds. Where it lies is for the child to find.
    Beat PointOnSign()
    {
        sign.Point(eaten);
        return Tell(word.Spell(eaten));
    }

    void Show(Item wanted)
    {
        (word, eaten, wrongLetters) = (wanted, 0, 0);
        sign.Show(wanted);
        sign.MoveTo(Pavement.SignPlace, 0.5f).Eased(Ease.OutBack);
    }

    /// <summary>Where there is room, and none under the worm or too close to it. Their order tells nothing of the word's.</summary>
    Story LayStones()
    {
        Sounds.StonesAppear.Play();
        var places = Pavement
            .Places.OrderBy(_ => Chance.Value)
            .OrderBy(place => IsHidden(place) || Vector2.Distance(place, worm.Place) < 2.4f);
        var letters = Enumerable.Range(eaten, word.Text.Length - eaten).OrderBy(_ => Chance.Value);
        foreach (var (letter, place) in letters.Zip(places))
        {
            Lay(letter, place);
            yield return Wait.Seconds(0.12f);
        }
    }

    Stone Lay(int letter, Vector2 place)
    {
        var stone = Put("Stone", new Stone($"{word.Text[letter]}", word.Spell(letter)), place);
        stone.Object.LocalScale = new Vector3(0.01f);
        stone.ScaleTo(word.Text.Length > 6 ? 0.88f : 1, 0.4f).Eased(Ease.OutBack);
        stones.Add(stone);
        return stone;
    }

    // Under the worm, or behind what rides on it.
    bool IsHidden(Vector2 place) =>
        Vector2.Distance(place, worm.Place) < Worm.Reach
        || worm.LiesOn(place)
        || riders.Exists(rider => Vector2.Distance(rider.Object.Position.AsVector2(), place) < Stone.Radius);

    Stone Nearest => stones.MinBy(stone => Vector2.Distance(stone.Place, worm.Place))!;

    Stone Next => stones.Find(IsNext)!;

    protected override void Update()
    {
        // While it goes where the child has sent it, there is only to watch.
        Guide.LetsWatch = worm.IsCrawling && (worm.IsSteered || worm.Goal != null);
        // By now the paper hand would come down on what rides there.
        if (steering.IsPulling && Hand.IsShowing)
            Hand.Hide();
        // Whoever touches anything is not done with thinking: it neither eats nor falls asleep.
        if (steering.IsPulling && !worm.IsCrawling)
            worm.Stop();
        if (stones.Count == 0 || IsSpelt)
            return;
        // While a letter still flies, the next one can be chosen.
        if (worm is { IsCrawling: true, IsSteered: true, Goal: null } && !(isBusy && IsThere))
            Follow();
        if (isBusy)
            return;
        if (!worm.IsCrawling && IsThere)
        {
            // To come by is no answer yet, right or wrong: the child may steer it on.
            if (worm.Rested > (isMeant ? 0 : Doubt))
                Judge(chosen!);
            return;
        }
        if (!worm.IsCrawling || worm is { IsSteered: false, Goal: null })
            UncoverStone();
        if (!worm.IsCrawling)
            return;
        // By itself it goes to no letter: it waits in front of it.
        if (worm is { IsSteered: false, Goal: null } && IsBefore(Nearest))
            worm.Stop();
        // On its way to a goal it minds nothing else.
        if (stones.Find(stone => stone.Place == worm.Goal) is { } goal && IsAt(goal))
            Arrive(goal);
    }

    // The child has swiped.
    void Follow()
    {
        var reached = IsThere ? chosen : null;
        var due = reached != null && IsNext(reached) ? eaten + 1 : eaten;
        var ahead = Ahead(due, except: reached);
        var isDue = ahead != null && Fits(ahead, due);
        var isSameWay = Vector2.Dot(steering.Way, chosenBy) > 0.95f;
        var isSoon = Clock.Time < arrivedAt + SecondsToSee;
        if (isDue && due > eaten)
            GoTo(ahead!);
        else if (isSameWay && !isDue && reached == chosen && (isSoon || (reached != null && ahead == null)))
        {
            worm.Stop();
            isMeant = true;
        }
        else
        {
            chosen = (isSameWay && reached == null ? chosen : null) ?? ahead;
            if (chosen != null)
                SendTo(chosen);
        }
    }

    // The letter calls at once: the child sees which one it has chosen.
    void SendTo(Stone stone)
    {
        (worm.Goal, chosen, chosenBy, isMeant) = (stone.Place, stone, steering.Way, false);
        stone.PunchScale(0.3f, 0.8f, vibrato: 5);
    }

    void Arrive(Stone stone)
    {
        if (stone.Place == worm.Shown || isLearning || (isSure && !steering.IsPulling))
        {
            chosenBy = steering.Way;
            Judge(stone);
            return;
        }
        worm.Stop();
        worm.Goal = null;
        (chosen, arrivedAt) = (stone, Clock.Time);
        stone.PunchScale(0.2f, Doubt, vibrato: 16);
    }

    void Judge(Stone stone)
    {
        chosen = null;
        StartRoutine(IsNext(stone) ? Eat(stone) : SpitOut(stone));
    }

    bool IsThere => chosen != null && IsAt(chosen);

    bool IsAt(Stone stone) => Vector2.Distance(stone.Place, worm.Place) <= Worm.Reach;

    bool IsBefore(Stone stone) =>
        Vector2.Distance(stone.Place, worm.Place) < 1.5f * Worm.Reach
        && Vector2.Dot(stone.Place - worm.Place, worm.Heading) > 0;

    bool IsNext(Stone stone) => Fits(stone, eaten);

    bool Fits(Stone stone, int place) => place < word.Text.Length && stone.Letter == $"{word.Text[place]}";

    // The letter at which the child has pointed, right or wrong: a near one need not be met as well, and what the worm has
    // only just left is not meant. Of two in one line, nobody can tell which it is, and it is the one that is due.
    Stone? Ahead(int due, Stone? except)
    {
        var others = stones.FindAll(stone => stone != except && AngleTo(stone) < WidestAngle);
        return others.Find(stone => Fits(stone, due) && AngleTo(stone) < SameLine)
            ?? others
                .OrderBy(IsAt)
                .ThenBy(stone => Vector2.Distance(stone.Place, worm.Place) + WorthOfAngle * AngleTo(stone))
                .FirstOrDefault();
    }

    float AngleTo(Stone stone) =>
        MathF.Acos(Math.Clamp(Vector2.Dot(Vector2.Normalize(stone.Place - worm.Place), steering.Way), -1, 1));

    // Whoever thinks between two swipes need not turn it at the right moment: it finds the letter to which it was pulled.
    // A swipe from elsewhere only happens to end there, and shows the way.
    void NotePull(Vector2 place)
    {
        isWormTapped = false;
        isSure = steering.HasHeldHead && StoneAt(place) != null;
        if (isSure)
            GoTo(StoneAt(place)!);
    }

    // Whoever leads it from the right letter to the one that follows takes the first for eaten.
    void GoTo(Stone stone)
    {
        if (!isBusy && IsThere && IsNext(chosen!) && stone != chosen && Fits(stone, eaten + 1))
            Judge(chosen!);
        worm.CrawlTo(stone.Place);
        SendTo(stone);
    }

    // Who taps a letter wants to hear it, as often as it likes. Who has tapped the worm just before sends it there.
    void NoteTap(Vector2 place)
    {
        var stone = StoneAt(place);
        if (isWormTapped && stone != null)
        {
            isSure = true;
            GoTo(stone);
        }
        isWormTapped = steering.HasHeldWorm && stone == null;
    }

    Stone? StoneAt(Vector2 place) =>
        stones.Find(stone => Vector2.Distance(stone.Object.Position.AsVector2(), place) < Stone.Radius);

    // Where it has crawled by itself, or has come to rest, it hides none. One comes out after the other, the next one or not.
    void UncoverStone()
    {
        if (stones.Exists(stone => stone.IsHopping) || stones.Find(stone => IsHidden(stone.Place)) is not { } hidden)
            return;
        var landing = LandingOf(hidden);
        if (IsHidden(landing))
            return;
        worm.Shown = worm.Shown == hidden.Place ? landing : worm.Shown;
        hidden.HopTo(landing, 1.2f, 0.5f);
    }

    Story Eat(Stone stone)
    {
        (isBusy, arrivedAt) = (true, Clock.Time);
        worm.Stop();
        worm.Swallow();
        stones.Remove(stone);
        var place = eaten++;
        wrongLetters = 0;
        var letter = Put("Letter", new TextRenderer(stone.Letter, 1) { Order = 50, Colour = Colour.Coral }, worm.Place);
        stone.Burst();
        sign.FallSilent();
        FallSilent();
        word.Spell(place).PlayCurriculum();
        worm.Goal = worm.Shown = null;
        steering.PointTo(null);
        Sounds.LetterFlies.Play();
        yield return letter.JumpTo(sign.PlaceOf(place), 1.2f, 0.7f);
        letter.Object.Destroy();
        sign.Fill(place);
        if (!IsSpelt && chosen == null)
            worm.CrawlOn(isHungry: true);
        isBusy = false;
    }

    // It flies off, and can be eaten later.
    Story SpitOut(Stone stone)
    {
        (isBusy, arrivedAt) = (true, Clock.Time);
        worm.Stop();
        worm.Goal = null;
        Miss(isTold: false);
        yield return stone.ScaleTo(0.3f, 0.2f);
        Sounds.Spits.Play();
        worm.Head.Play("spit");
        yield return Wait.All(stone.HopTo(LandingOf(stone), 1.6f, 0.6f), stone.ScaleTo(1, 0.6f));
        wrongLetters++;
        Help();
        isBusy = false;
    }

    // The nearest free place that is not under the worm.
    Vector2 LandingOf(Stone stone) =>
        Pavement
            .Places.Where(place =>
                stones.TrueForAll(other => other == stone || Vector2.Distance(place, other.Place) > 1)
            )
            .Where(place => Vector2.Distance(place, worm.Place) > 2.6f)
            .OrderBy(IsHidden)
            .ThenBy(place => Vector2.Distance(place, worm.Place))
            .First();

    void Help()
    {
        if (wrongLetters % WrongLettersBeforeHelp == 0)
        {
            Say(Sounds.SeeTheShiningOne);
            Next.LightUp();
            worm.Shown = Next.Place;
            return;
        }
        Say(wrongLetters % WrongLettersBeforeHelp == 1 ? Sounds.AnotherLetter : Sounds.NotYet);
        sign.Point(eaten);
    }

    /// <summary>The hand swipes towards the next letter. Whoever follows it gets there, and so does the hand itself.</summary>
    Beat ShowWay()
    {
        var place = Next.Place;
        worm.Shown = place;
        var swipe = Hand.Drag(worm, worm.Place + 2.5f * Worm.Along(place - worm.Place), seconds: 0.9f);
        return Hand.Acts ? Wait.All(swipe, StartRoutine(Arrive())) : swipe;

        // The letter would cut off what is being said about the hand.
        Story Arrive()
        {
            yield return Guide.Finishes();
            yield return worm.CrawlTo(place);
        }
    }

    Beat LightWay()
    {
        Next.LightUp();
        return ShowWay();
    }

    // The word is read, and makes the worm longer.
    Story Celebrate()
    {
        worm.Stop();
        yield return Wait.Seconds(0.5f);
        yield return Guide.Finishes();
        yield return sign.Read();
        worm.Grow();
        Particles.Burst(ParticleKind.Confetti, Pavement.SignPlace);
        worm.Head.Play("chew");
        TakeAlong(word).HopOn(sign.PicturePlace);
        yield return Say(
            riders.Count switch
            {
                2 => Sounds.HopOn,
                5 => Sounds.Heavy,
                _ => Sounds.Yummy,
            }
        );
    }

    // On its back, and the day goes on.
    Rider TakeAlong(Item known)
    {
        riders.Add(Put("Rider", new Rider(worm, known, seat: riders.Count)));
        foreach (var stone in path)
            stone.TintTo(Pavement.Light[riders.Count % Pavement.Light.Count], 2);
        return riders[^1];
    }
}
