using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Words.Wormy.OriginAudioDataWormy;

namespace Corvanta.Games.Words.Wormy;

/// <summary>A child steers a hungry worm to the letters of a word, one after the other.</summary>
[Scene("GameWormy")]
[Habits(Habit.IsSteered, Habit.SetsOff, Habit.TellsMore, Habit.LeavesLying)]
public sealed partial class GameWormy() : WordGame("Wormy", new AudioDB<Sounds>())
{
    const int LevelsWithPointer = 2;
    const int MostCorrections = 8;

    // A letter, from the worm to the sign.
    const float SecondsToFly = 0.7f;

    // Whoever swipes again so soon has not seen yet that the worm has eaten.
    const float SecondsToSee = 1.2f;

    // With a finger on the worm. After that, it only watches.
    const float SecondsToThink = 8;

    // There is nothing to read on it yet.
    static readonly Vector2 signAway = Pavement.SignPlace + new Vector2(0, 4);

    readonly Sign sign = new();
    readonly List<Stone> stones = [];
    readonly List<Rider> riders = [];
    readonly List<SpriteRenderer> path = [];
    SpriteRenderer hole = null!;
    Worm worm = null!;
    Item word = null!;
    Item? dreamtOf;
    int eaten;

    // The child has sent the worm to this one.
    Stone? chosen;
    Stroke? stroke;
    Touch? leader;
    int sent;
    double eatenAt;

    protected override IEnumerable<Asset> Needs =>
        [Pavement.Sheet, WormPuppets.Head, GuidingPellix.AtStart, GuidingPellix.AtEnd, WormPuppets.Ant, bat];

    protected override float TimeToThink => Patience.Reading;

    // Twice the worm only says where to look.
    protected override int MissesBeforePointing => MissesBeforeLeavingOne;

    // The whole word. How its next letter sounds is told by the sign.
    protected override Item? StillSought => AskedNow?.Wanted;

    bool IsSpelt => eaten == word.Text.Length;

    // Who pulls may still lead it on, and who rests on the way may think; but not on the letter itself, nor for ever.
    bool IsPulling =>
        stroke != null
        && Input.IsPressed
        && Input.Main is { } finger
        && finger.StillFor < SecondsToThink
        && !(finger.IsResting && chosen != null && Vector2.Distance(chosen.Place, Input.InWorld) < Stone.Radius);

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
        yield return Wait.Seconds(0.6f);
        yield return Wait.Seconds(wanted.Audio.PlayCurriculum());
        // Whoever has pulled it about until now meant none of them.
        Halt();
        LayStones(
            Pavement
                .Places.OrderBy(_ => Chance.Value)
                .OrderBy(place => IsHidden(place) || Vector2.Distance(place, worm.Place) < 2.4f)
        );
        while (!IsSpelt)
            yield return Wait.For(FindNext());
        Right();
    }

    Story FindNext()
    {
        var deed = DeedOf(eaten);
        yield return Offer(Next.Means, stones, PointOnSign, () => StartRoutine(ShowWay()));
        if (!IsSpelt)
            Note(deed);
    }

    string DeedOf(int letter) => $"{(IsFirstVisit ? Lesson : word.Text)} {letter}";

    // Once for each word; then it only snores.
    void TalkInSleep()
    {
        if (Guide.IsHeldBack || dreamtOf == word)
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
        (word, eaten) = (wanted, 0);
        sign.Show(wanted);
        sign.MoveTo(Pavement.SignPlace, 0.5f).Eased(Ease.OutBack);
        for (; HasDone(DeedOf(eaten)); eaten++)
            sign.Fill(eaten);
    }

    /// <summary>Their order tells nothing of the word's.</summary>
    void LayStones(IEnumerable<Vector2> places)
    {
        Sounds.StonesAppear.Play();
        var size = word.Text.Length > 6 ? 0.88f : 1;
        var letters = Enumerable.Range(eaten, word.Text.Length - eaten);
        foreach (var (letter, place) in letters.Zip(places).OrderBy(_ => Chance.Value))
        {
            var means = new Item($"{word.Text[letter]}", word.Spell(letter), null, null);
            var stone = new Stone(means) { DropTarget = worm.Object, OriginalSize = new Vector3(size) };
            Put("Stone", stone, place).Object.LocalScale = new Vector3(0.01f);
            stone.ScaleTo(size, 0.4f).Eased(Ease.OutBack).After(0.12f * stones.Count);
            stones.Add(stone);
        }
        PointForBeginner(eaten);
    }

    void PointForBeginner(int letter)
    {
        if (Grade <= LevelsWithPointer && letter < word.Text.Length)
            sign.Point(letter);
    }

    // Under the worm, or behind what rides on it.
    bool IsHidden(Vector2 place) =>
        Vector2.Distance(place, worm.Place) < Worm.Reach
        || worm.LiesOn(place)
        || riders.Exists(rider => Vector2.Distance(rider.Object.Position.AsVector2(), place) < Stone.Radius);

    Stone Next => stones.Find(IsNext)!;

    bool IsNext(Stone stone) => stone.Letter == $"{word.Text[eaten]}";

    protected override void Update()
    {
        if (!worm.IsCrawling && !IsPulling)
            UncoverStone();
        FollowFinger();
        if (chosen != null && !IsPulling && IsAt(chosen))
            chosen.Meet();
    }

    void FollowFinger()
    {
        if (Input.Main != leader)
            (leader, stroke) = (Input.Main, null);
        // The paper hand does a step that the child has long tried in vain: nobody pulls the worm away from it.
        var isLed = Hand.Acts && Guide.IsHinting;
        if (!InputController.InputAvailable || PauseMenuController.Pause || isLed || stones.Exists(IsCarried))
            stroke = null;
        else if (Input.IsPressed && leader is { IsResting: false })
            stroke ??= new(worm.Place, Input.InWorld, isHasty: Clock.Time < eatenAt + SecondsToSee);
        if (stroke?.Lead(Input.InWorld, stones.Select(stone => (stone.Place, IsNext(stone)))) is { } goal)
            Send(goal);
    }

    // The other hand may rest on one.
    static bool IsCarried(Stone stone) =>
        stone.Dragged && Vector2.Distance(stone.Object.Position.AsVector2(), Input.InWorld) < 2 * Stone.Radius;

    // The letter calls at once: the child sees which one it has chosen.
    void Send(Vector2 goal)
    {
        var letter = stones.Find(stone => stone.Place == goal);
        // On its way there, there is only to watch. Who sends it to and fro and never lets it arrive needs help.
        Guide.LetsWatch = letter != null && ++sent <= MostCorrections;
        // Only who sends it to the same one again wants it to hurry.
        if (letter != chosen)
            worm.Stop();
        chosen = letter;
        worm.Steer(goal);
        chosen?.PunchScale(0.3f, 0.8f, vibrato: 5);
    }

    void Halt()
    {
        worm.Stop();
        (chosen, stroke, sent, Guide.LetsWatch) = (null, null, 0, false);
    }

    bool IsAt(Stone stone) => Vector2.Distance(stone.Object.Position.AsVector2(), worm.Place) <= Worm.Reach;

    // Where it has come to rest, it hides none.
    void UncoverStone()
    {
        if (
            stones.Find(stone => stone != chosen && !stone.Dragged && IsHidden(stone.Place)) is { } hidden
            && LandingOf(hidden) is var landing
            && !IsHidden(landing)
        )
            hidden.HopTo(landing, 1.2f, 0.5f);
    }

    // It has come to the letter, or the child has brought it.
    protected override bool Accept(CarriedAnswer answer)
    {
        Halt();
        eatenAt = Clock.Time;
        var isRight = base.Accept(answer);
        if (isRight)
            Eat((Stone)answer);
        else
            // It has words of its own.
            Guide.Note(Moment.Miss);
        return isRight;
    }

    void Eat(Stone stone)
    {
        worm.Swallow();
        stones.Remove(stone);
        stone.Burst();
        sign.FallSilent();
        FallSilent();
        var place = eaten++;
        word.Spell(place).PlayCurriculum();
        Sounds.LetterFlies.Play();
        var letter = Put("Letter", new TextRenderer(stone.Letter, 1) { Order = 50, Colour = Colour.Coral }, worm.Place);
        letter.JumpTo(sign.PlaceOf(place), 1.2f, SecondsToFly).Then(Arrive);

        void Arrive()
        {
            letter.Object.Destroy();
            sign.Fill(place);
            PointForBeginner(place + 1);
        }
    }

    protected override Story Refuse(CarriedAnswer answer)
    {
        yield return answer.ScaleTo(0.3f, 0.2f);
        Sounds.Spits.Play();
        worm.Head.Play("spit");
    }

    // It flies off, and can be eaten later.
    protected override Story SendHome(CarriedAnswer answer)
    {
        var stone = (Stone)answer;
        yield return Wait.All(stone.HopTo(LandingOf(stone), 1.6f, 0.6f), stone.ScaleTo(stone.OriginalSize.X, 0.6f));
        // Who has found the right one meanwhile needs no advice.
        if (MissesNow == 0)
            yield break;
        sign.Point(eaten);
        // Once the next one shines, that is said now and then.
        if (MissesNow % MissesBeforePointing == 0)
            Say(Sounds.SeeTheShiningOne);
        else if (MissesNow < MissesBeforePointing)
            Say(MissesNow == 1 ? Sounds.AnotherLetter : Sounds.NotYet);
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

    /// <summary>The hand draws the way to the next letter. Whoever follows it gets there, and so does the hand itself.</summary>
    Story ShowWay()
    {
        var next = Next;
        next.Show(Help.PointOut);
        if (Hand.Acts)
            Halt();
        yield return Hand.Drag(worm, next.Place);
        // The letter would cut off what is being said about the hand.
        yield return Guide.Finishes();
        if (!Hand.Acts)
            yield break;
        Send(next.Place);
        yield return Wait.While(() => worm.IsCrawling);
    }

    // The word is read, and makes the worm longer.
    Story Celebrate()
    {
        worm.Stop();
        yield return Wait.Seconds(SecondsToFly + 0.5f);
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
        riders.Add(Put("Rider", new Rider(worm, known, ahead: [.. riders])));
        foreach (var stone in path)
            stone.TintTo(Pavement.Light[riders.Count % Pavement.Light.Count], 2);
        return riders[^1];
    }
}
