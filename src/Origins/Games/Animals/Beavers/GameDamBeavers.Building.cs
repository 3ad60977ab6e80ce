using Sounds = Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

// One word: a course of the wall, and the logs for its gaps.
public sealed partial class GameDamBeavers
{
    const float BetweenThrows = 0.45f;
    const float BetweenQuickThrows = 1;
    const float UntilThrownAgain = 1.6f;
    const float Roar = 0.7f;

    // Each dam has a river of its own: one that lies still, one that runs, and one that is full of leaves.
    const int QuickWater = 1;
    const int FallenLeaves = 2;
    const float QuickFlow = 0.7f;

    readonly List<FloatingLog> placed = [];
    Gap? next;
    int early;
    bool isTold;

    Story Build(WordPair question)
    {
        placed.Clear();
        StartRoutine(ClimbUp());
        Sounds.River.FadeVolume(Roar, 1);
        yield return Wait.For(dam!.Lay([.. question.Parts]));
        // Who comes back to half a word has heard it.
        if (!dam.IsWhole && !HasDone(DeedOf(question)))
            Say(
                DamsDone switch
                {
                    QuickWater => Sounds.StartNext,
                    FallenLeaves => Sounds.StartLast,
                    _ => Sounds.StartFirst,
                }
            );
        foreach (var gap in dam.Gaps)
        {
            if (HasDone(DeedOf(question)))
            {
                Place(PutLog(gap.Piece, gap), gap);
                continue;
            }
            StartRoutine(Throw(Prepare(gap)));
            gap.IsNext = true;
            next = gap;
            if (gap == dam.Gaps[^1])
                StartRoutine(Strain(gap));
            foreach (var log in river.Logs)
                log.DropTarget = gap.Object;
            barbara.LookAt(gap.Place);
            if (!isTold)
                Guide.Say(Moment.Task);
            isTold = true;
            yield return Offer(gap.Piece, river.Logs, () => StartRoutine(Echo(gap)), () => ShowWay(gap));
            next = null;
            hasChildBuilt |= !IsHelped;
            UpdateFueStatus();
        }
    }

    // The next log of its word.
    string DeedOf(Question question) => $"{question.Wanted.Text} {placed.Count + 1}";

    // She always stands on top.
    Story ClimbUp()
    {
        barbara.Play("hop");
        yield return Wait.Seconds(0.6f);
        yield return barbara.JumpTo(barbara.Object.Position.AsVector2() with { Y = dam!.Top }, 0.9f, 0.6f);
    }

    // The whole river wants through the last gap, and the logs in the wall rattle.
    Story Strain(Gap gap)
    {
        gap.Gush();
        Sounds.River.FadeVolume(1, 0.6f);
        if (dam!.IsWhole)
            Announce(Sounds.OneMoreLog, unless: () => !gap.IsOpen);
        while (gap.IsOpen)
        {
            foreach (var log in placed)
                log.Rock(2.5f);
            yield return Wait.Seconds(0.8f);
        }
    }

    // What is still missing in the river: the log that fits, and others beside it. Those that have floated there for
    // long make room, so that the new one need not be the right one. Beside two fewer than the most, and the one that may
    // have come early, the log that fits always finds its place.
    List<FloatingLog> Prepare(Gap gap)
    {
        List<Item> word = [.. dam!.Gaps.Select(each => each.Piece)];
        var mostAfloat = Math.Min(Valley.Berths.Count, 1 + Decoys.Count);
        foreach (var old in river.Logs.Where(log => !word.Contains(log.Means)).SkipLast(mostAfloat - 2).ToList())
            Retire(old);
        List<Item> missing =
        [
            gap.Piece,
            .. word.Skip(placed.Count + 1).Take(Chance.Range(0, 2)),
            .. Decoys.For(gap.Piece, word),
        ];
        missing.RemoveAll(piece => river.Logs.Exists(log => log.Means.Text == piece.Text));
        missing = [.. missing.DistinctBy(piece => piece.Text).Take(mostAfloat - river.Logs.Count)];
        missing.Shuffle();
        return missing.ConvertAll(piece => PutLog(piece, gap));
    }

    static bool Fits(FloatingLog log, Gap gap) =>
        log.Means.Text.Equals(gap.Piece.Text, StringComparison.OrdinalIgnoreCase);

    void Retire(FloatingLog log)
    {
        river.Logs.Remove(log);
        StartRoutine(GoUnder());

        Story GoUnder()
        {
            yield return Wait.While(() => log.IsHeld);
            if (log.Object.IsOn)
                yield return Wait.For(log.Sink(log.Place));
            log.Object.Destroy();
        }
    }

    FloatingLog PutLog(Item piece, Gap gap)
    {
        var joint = (dam!.Gaps.FirstOrDefault(each => each.Piece == piece) ?? gap).Joint;
        var log = Put(
            $"Log {piece.Text}",
            new FloatingLog(piece, joint, sayer)
            {
                Berth = river.FreeBerth(),
                IsCovered = DamsDone == FallenLeaves,
                OriginalSize = Vector3.One,
                Dropped = Drop,
            },
            Valley.FranksHands
        );
        log.Object.IsOn = false;
        river.Logs.Add(log);
        return log;
    }

    // Over quick water they skip, and at the third dam they turn in the air.
    Story Throw(List<FloatingLog> logs)
    {
        // A quick child may not need all of them any more.
        foreach (var log in logs.Where(river.Logs.Contains))
        {
            frank.Play("throw");
            log.Ready();
            log.Object.Position = new Vector3(Valley.FranksHands, 0);
            log.Object.LocalScale = new Vector3(0.4f, 0.4f, 1);
            log.ScaleTo(0.8f, 0.3f).Eased(Ease.OutBack);
            yield return Wait.Seconds(0.32f);
            Sounds.Throws.Play();
            log.ScaleTo(1, 0.4f);
            if (DamsDone == FallenLeaves)
                log.TurnBy(360, 0.85f).Eased(Ease.OutQuad);
            var (height, hops) = DamsDone == QuickWater ? (0.9f, 3) : (2.2f, 1);
            log.JumpTo(river.LandingOf(log), height, 0.85f, hops).Then(log.Land);
            yield return Wait.Seconds(river.Flow > 0 ? BetweenQuickThrows : BetweenThrows);
        }
        if (dam!.IsWhole && !hasJoked)
            yield return Wait.For(ThrowOddment());
        frank.Play("gnaw");
        Sounds.Chop.Play();
    }

    // Anywhere on the wall will do.
    bool Drop(FloatingLog log)
    {
        if (next is not { } gap || !log.IsOutOfRiver)
            return false;
        if (Judge(log))
        {
            Note(DeedOf(AskedNow!));
            Place(log, gap);
            if (placed.Count < dam!.Gaps.Count)
                sayer.Say(log.Means);
        }
        else
            StartRoutine(Refuse(log, gap));
        return true;
    }

    void Place(FloatingLog log, Gap gap)
    {
        river.Logs.Remove(log);
        log.Object.IsOn = true;
        placed.Add(log);
        log.Object.SetParent(dam!.Object);
        log.Fit(gap.Place);
        gap.Close();
        Sounds.Fits.Play();
        Sounds.Sits.Play();
        Particles.Burst(ParticleKind.Splash, gap.Place);
        var share = placed.Count / (float)dam.Gaps.Count;
        dam.Rise(share);
        Sounds.River.FadeVolume(Roar * (1 - share), share < 1 ? 0.6f : 0.15f);
        if (share < 1)
            return;
        Sounds.WallStands.Play();
        view.Quake(0.09f, 0.4f);
    }

    // It goes under, and Frank throws it again. What only came too early is not sent so far.
    Story Refuse(FloatingLog log, Gap gap)
    {
        var isEarly = dam!.Gaps.Skip(placed.Count + 1).Any(each => Fits(log, each));
        if (!isEarly)
            Sounds.Wrong.Play();
        Advise(log, isEarly);
        yield return Wait.For(log.Sink(new Vector2(gap.Place.X, Valley.Stream.Max.Y)));
        if (!isEarly)
            yield return Wait.Seconds(UntilThrownAgain);
        if (!river.Logs.Contains(log))
            yield break;
        if (isEarly)
            log.Surface();
        else
            yield return Wait.For(Throw([log]));
    }

    // The child has seen where an early log belongs, and is right about that.
    void Advise(FloatingLog log, bool isEarly)
    {
        var gapNow = next;
        if (isEarly)
            next?.IsNext = true;
        var words = isEarly
            ? early++ % 2 == 0
                ? Sounds.ForLater
                : Sounds.LeftToRight
            : dam!.Gaps.Take(placed.Count).Any(gap => Fits(log, gap))
                ? Sounds.GapIsFull
                : Sounds.NotThisSound;
        Guide.Note(Moment.Miss);
        // By then the child may have the right one in its hand.
        Announce(words, unless: () => next != gapNow || river.Logs.Exists(other => other != log && other.IsHeld));
    }

    FloatingLog? LogFor(Gap gap) => river.Logs.Find(log => log.IsWithinReach && Fits(log, gap));

    // The gap says its sound, and the log that fits says it, too.
    Story Echo(Gap gap)
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        if (next != gap)
            yield break;
        yield return gap.Say();
        if (next == gap && LogFor(gap) is { } log)
            yield return log.Call();
    }

    Beat ShowWay(Gap gap) =>
        LogFor(gap) is not { } log ? gap.Say()
        : Hand.Acts ? StartRoutine(Show(log, gap))
        : StartRoutine(Demonstrate(log, gap));

    // Quick water waits for the hand.
    Story Show(FloatingLog log, Gap gap)
    {
        river.Shown = log;
        try
        {
            yield return Hand.Drag(log, gap.Place);
        }
        finally
        {
            river.Shown = null;
        }
    }

    // What the hand has put back is for the child.
    Story Demonstrate(FloatingLog log, Gap gap)
    {
        yield return Wait.For(Show(log, gap));
        if (next == gap && !Input.IsPressed)
            Say(Sounds.YourTurn);
    }
}
