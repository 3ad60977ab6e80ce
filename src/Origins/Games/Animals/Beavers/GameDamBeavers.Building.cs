using Sounds = Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

// One word: a course of the wall, and the logs for its gaps.
public sealed partial class GameDamBeavers
{
    const float BetweenThrows = 0.45f;
    const float UntilThrownAgain = 1.6f;
    const float Roar = 0.7f;

    // Held back by the last log, the pond swells and spills over its brim.
    static readonly ParticleKind surge = ParticleKind.Splash with
    {
        Burst = 70,
        Area = new Vector2(15, 0.2f),
        Speed = (4, 9),
    };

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
        if (!dam.IsWhole && DamsDone != 1)
            Say(DamsDone == 0 ? Sounds.StartFirst : Sounds.StartLast);
        foreach (var gap in dam.Gaps)
        {
            StartRoutine(Throw(Prepare(gap)));
            gap.IsNext = true;
            next = gap;
            foreach (var log in river.Logs)
                log.DropTarget = gap.Object;
            barbara.LookAt(gap.Place);
            if (!isTold)
                Guide.Say(Moment.Task);
            isTold = true;
            yield return Offer(gap.Piece, river.Logs, gap.Say, () => ShowWay(gap));
            next = null;
            UpdateFueStatus();
        }
    }

    // She always stands on top.
    Story ClimbUp()
    {
        barbara.Play("hop");
        yield return Wait.Seconds(0.6f);
        yield return barbara.JumpTo(barbara.Object.Position.AsVector2() with { Y = dam!.Top }, 0.9f, 0.6f);
    }

    /// <summary>
    /// What is still missing in the river: the log that fits, and others beside it. Those that have floated there for
    /// long make room, so that the new one need not be the right one.
    /// </summary>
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
            new FloatingLog(piece, joint)
            {
                Berth = river.FreeBerth(),
                OriginalSize = Vector3.One,
                Dropped = Drop,
                Touched = FallSilent,
            },
            Valley.FranksHands
        );
        log.Object.IsOn = false;
        river.Logs.Add(log);
        return log;
    }

    // At the second dam they skip over the water, and at the third they turn in the air.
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
            if (DamsDone == 2)
                log.TurnBy(360, 0.85f).Eased(Ease.OutQuad);
            var (height, hops) = DamsDone == 1 ? (0.9f, 3) : (2.2f, 1);
            log.JumpTo(Valley.Berths[log.Berth], height, 0.85f, hops).Then(log.Land);
            yield return Wait.Seconds(BetweenThrows);
        }
        frank.Play("gnaw");
        Sounds.Chop.Play();
    }

    /// <summary>Anywhere on the wall will do.</summary>
    bool Drop(FloatingLog log)
    {
        if (next is not { } gap || !log.IsOutOfRiver)
            return false;
        if (Judge(log))
            Place(log, gap);
        else
            StartRoutine(Refuse(log, gap));
        return true;
    }

    void Place(FloatingLog log, Gap gap)
    {
        river.Logs.Remove(log);
        placed.Add(log);
        log.Object.SetParent(dam!.Object);
        log.Fit(gap.Place);
        gap.Close();
        Sounds.Fits.Play();
        Sounds.Sits.Play();
        Particles.Burst(ParticleKind.Splash, gap.Place);
        var share = placed.Count / (float)dam.Gaps.Count;
        dam.Rise(share);
        Sounds.River.FadeVolume(Roar * (1 - share), 0.6f);
    }

    // It goes under, and Frank throws it again.
    Story Refuse(FloatingLog log, Gap gap)
    {
        Sounds.Wrong.Play();
        Advise(log);
        yield return Wait.For(log.Sink(new Vector2(gap.Place.X, Valley.Stream.Max.Y)));
        yield return Wait.Seconds(UntilThrownAgain);
        if (river.Logs.Contains(log))
            yield return Wait.For(Throw([log]));
    }

    void Advise(FloatingLog log)
    {
        var isLater = dam!.Gaps.Skip(placed.Count + 1).Any(gap => Fits(log, gap));
        var isPast = dam.Gaps.Take(placed.Count).Any(gap => Fits(log, gap));
        if (isLater && early++ % 2 == 0)
            next?.IsNext = true;
        else
            Say(
                isLater ? Sounds.LeftToRight
                    : isPast ? Sounds.GapIsFull
                    : Sounds.NotThisSound,
                insteadOf: Moment.Miss
            );
    }

    Beat ShowWay(Gap gap) =>
        river.Logs.Find(log => log.IsAfloat && Fits(log, gap)) is { } log ? Hand.Drag(log, gap.Place) : gap.Say();

    // Sound by sound, and then the word that they make.
    Story Read(Item word)
    {
        Sounds.WaterAway.Play();
        Particles.Burst(surge, new Vector2(0, dam!.Top));
        Cheer(barbara);
        Cheer(frank);
        foreach (var left in river.Logs.ToList())
            Retire(left);
        yield return Say(Sounds.Hooray);
        foreach (var log in placed)
        {
            log.Shine(isOn: true);
            yield return Tell(log.Means);
            yield return Wait.Seconds(0.2f);
            log.Shine(isOn: false);
        }
        dam.PutSign(word);
        Sounds.SignComes.Play();
        foreach (var log in placed)
            log.Shine(isOn: true);
        Particles.Burst(ParticleKind.Leaves with { Burst = 26 }, new Vector2(0, dam.Top));
        yield return Wait.Seconds(0.3f);
        yield return Tell(word);
        yield return Wait.Seconds(0.6f);
        foreach (var log in placed)
            log.Shine(isOn: false);
    }
}
