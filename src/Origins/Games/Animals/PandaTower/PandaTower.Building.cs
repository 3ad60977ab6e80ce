using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

// Block by block, up to the leaves. What falls goes home, and is built anew.
public sealed partial class PandaTower
{
    const float LongestFall = 6;
    const float BetweenFlights = 0.12f;
    const float SecondsToStir = 2.5f;
    const float BetweenSwings = 0.7f;
    const float SecondsToConfirm = 4;
    const float SecondsToTakeTrick = 3;

    readonly HashSet<Placed> triedFrom = [];
    Block? next;
    Placed? planned;
    Block? surplus;
    Block? chosen;
    int tickles;
    bool hasShownTrick;
    double askedToStartOver = double.NegativeInfinity;

    Dictionary<BlockKind, int> Stock => shelf.ToDictionary(slot => slot.Key, slot => slot.Value.Count);

    // Nothing that is on the shelf leads up to the leaves: one has to come out of the tower.
    bool IsStuck => planned == null && surplus != null;

    bool IsAnyFlying => blocks.Exists(block => block.State == BlockState.Returning);

    Story Build()
    {
        // A child in a hurry has built already while the panda was speaking.
        for (var seen = 0; ; )
        {
            yield return Wait.For(PlanAhead());
            yield return Offer(Wait.Until(() => pile.Changes != seen), PointOut, ShowPlace, ShowHow);
            // It goes at once: what has stood for a moment never falls by itself.
            var column = Balance.ThinColumnOf(pile.Standing);
            if (column != null)
                yield return Wait.For(Topple(column));
            // Whoever is just taking one out needs no advice to do so.
            yield return Wait.While(() => blocks.Exists(block => block.IsTakenOut));
            yield return Wait.Any(Wait.Until(() => pile.IsCalm && !IsAnyFlying), Wait.Seconds(LongestFall));
            pile.Settle();
            if (!pile.Blocks.All(pile.IsSound))
            {
                yield return Wait.For(TidyUp(isThinColumn: column != null));
                seen = pile.Changes;
                continue;
            }
            var standing = pile.Standing;
            if (standing.Exists(block => Foreman.Reaches(tower, block)))
            {
                Report();
                Right();
                yield return Wait.For(ClimbUp(reachesLeaves: true));
                yield break;
            }
            KeepTower();
            // From the same block, the panda will not try it twice.
            if (standing.Exists(block => Foreman.IsOnTop(tower, block) && triedFrom.Add(block)))
                yield return Wait.For(ClimbUp(reachesLeaves: false));
            // Whoever builds on while the panda thinks is seen, too.
            seen = pile.Changes;
            yield return Wait.For(PlanAhead());
            coach.Stands(standing, isStuck: planned == null);
        }
    }

    // The child builds as it likes. This is what it is shown if it hesitates: what to put where, or what to take off. It
    // may take a thousand towers to find that out, and the picture must not stand still meanwhile.
    async Task PlanAhead()
    {
        var (standing, stock) = (pile.Standing, Stock);
        var loose = pile.Blocks.Where(block => block is { Draggable: true, Place: not null }).Reverse().ToList();
        var places = loose.ConvertAll(block => (block.Place!, block.Own));
        var (step, tooMuch) = await Workers.Run(() => Advise(tower, standing, stock, places));
        if (IsDestroyed)
            return;
        (planned, surplus) = (step, loose.ElementAtOrDefault(tooMuch));
        PickNext();
    }

    // Of the loose ones, too much is the one without which it can go on, or else the last.
    static (Placed? Step, int TooMuch) Advise(
        TowerLevel tower,
        List<Placed> standing,
        Dictionary<BlockKind, int> stock,
        List<(Placed Place, BlockKind Own)> loose
    )
    {
        var step = Foreman.Plan(tower, standing, stock)?.FirstOrDefault();
        return (step, step != null ? 0 : Math.Max(0, loose.FindIndex(CanGoOnWithout)));

        bool CanGoOnWithout((Placed Place, BlockKind Own) block)
        {
            var rest = standing.FindAll(other => other != block.Place);
            var left = new Dictionary<BlockKind, int>(stock) { [block.Own] = stock[block.Own] + 1 };
            return Foreman.Plan(tower, rest, left) != null;
        }
    }

    void PickNext()
    {
        next = planned == null ? surplus : shelf[planned.Kind].First;
        if (planned != null)
            target.Position = new Vector3(site.MiddleOf(planned), 0);
        else if (next != null)
            target.Position = new Vector3(next.Home, 0);
        Expect();
    }

    // Where nothing more can be planned, the one that was chosen may go anywhere all the same.
    void Expect()
    {
        // Once it has been in the tower, it is one like all others.
        if (chosen is { IsWaiting: false })
            chosen = null;
        foreach (var block in blocks)
            block.DropTarget =
                block == next ? target
                : block != chosen || !block.IsWaiting ? null
                : planned != null ? target
                : cells[^1];
    }

    // Who taps a block of the shelf, and then a place, has put it there. On a block means on top of it.
    void Choose(Block block)
    {
        if (!block.IsWaiting)
        {
            // It can only come out, unless this is the place for another one.
            if (!IsStuck || chosen is { IsWaiting: true })
                return;
            block.DropTarget = null;
            block.GoBack();
            return;
        }
        chosen = block;
        block.RightPlaces = [.. pile.Blocks.Select(other => other.Object)];
        var halves = pile.Blocks.Where(other => other.Kind == block.Kind.Partner).Select(other => other.Object);
        block.OtherPlaces = [.. halves, .. cells, .. block.RightPlaces];
        Expect();
        glow.FreePlaces(pile.Standing);
    }

    Routine PointOut()
    {
        PickNext();
        if (IsStuck)
            return StartRoutine(Stir(Say(Sounds.Empty2)));
        canopy.Shake();
        glow.FreePlaces(pile.Standing);
        return StartRoutine(Beckon(next?.Object ?? again.Object));
    }

    Routine ShowPlace()
    {
        PickNext();
        if (IsStuck)
            return StartRoutine(Stir(Wait.Seconds(SecondsToStir)));
        next?.Wobble();
        if (planned != null)
            ShowGhost(planned);
        return StartRoutine(Beckon(next?.Object ?? again.Object));
    }

    void ShowGhost(Placed place) => StartRoutine(glow.Ghost(place, paints[place.Kind]));

    // The one that can come out, until that is done.
    Story Stir(Beat end)
    {
        var (stirring, hint) = (next!, next!.Object.Add(Cue.Hint()));
        while (!end.IsOver && stirring.State == BlockState.Standing)
        {
            stirring.Rock();
            yield return Wait.Seconds(BetweenSwings);
        }
        hint.Destroy();
    }

    static Story Beckon(StageObject thing)
    {
        var hint = thing.Add(Cue.Hint());
        yield return Wait.Seconds(1);
        hint.Destroy();
    }

    Beat ShowHow()
    {
        PickNext();
        // What is only shown does not take the tower apart.
        return next == null ? Hand.Tap(again)
            : IsStuck && !Hand.Acts ? Hand.Tap(next)
            : Hand.Drag(next, target.Position.AsVector2(), 1.3f);
    }

    // A thin column tips over at the least breath.
    Story Topple(List<Placed> column)
    {
        Sounds.Topple.Play();
        pile.Loosen();
        var side = Chance.Range(0, 2) * 2 - 1;
        foreach (var block in pile.Blocks.ToList())
            if (block.Place is { } place && column.IndexOf(place) is > 0 and var height)
                block.Push(new Vector2(side * 0.9f * height, 0), -side * 30 * height);
        yield return Wait.Seconds(0.3f);
        yield return Wait.Any(Wait.Until(() => pile.IsCalm), Wait.Seconds(LongestFall));
    }

    // The first is shown in any case; later ones only to a child that wants to see them.
    Story OfferTrick(Trick trick)
    {
        var before = tickles;
        // One thing to think about at a time.
        Guide.IsHeldBack = true;
        Sounds.Trick.Play();
        panda.Play("wave");
        yield return Say(Sounds.IKnowATrick);
        yield return Wait.Any(Wait.Until(() => tickles > before), Wait.Seconds(SecondsToTakeTrick));
        if (tickles > before || !hasShownTrick)
        {
            hasShownTrick = true;
            yield return Wait.For(sheet.Show(trick));
        }
        Guide.IsHeldBack = IsWon;
    }

    Story TidyUp(bool isThinColumn)
    {
        var fallen = pile.Blocks.Where(block => !pile.IsSound(block)).ToList();
        Sounds.OhOh.Play();
        panda.Play("oops");
        if (fallen.Count > 1)
            Sounds.Crash.Play();
        if (coach.Fell(fallen, isThinColumn) is { } trick)
            StartRoutine(OfferTrick(trick));
        yield return Wait.Seconds(0.5f);
        foreach (var block in fallen)
        {
            StartRoutine(block.FlyHome());
            yield return Wait.Seconds(BetweenFlights);
        }
        yield return Wait.Until(() => !IsAnyFlying);
    }

    // A single tap may be a mistake, and a tower is soon gone: it only asks.
    void StartOver()
    {
        again.Nudge();
        var isMeant = Clock.Time - askedToStartOver < SecondsToConfirm;
        askedToStartOver = Clock.Time;
        if (isMeant)
            coach.BeginAnew();
        foreach (var block in pile.Blocks.ToList())
            if (isMeant)
                StartRoutine(block.FlyHome());
            else
                block.Wobble();
        if (!isMeant && pile.Blocks.Count > 0)
            Say(Sounds.Empty3);
    }
}
