using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// One bin, and all of the level's things around it: so many of them go in, or all of a kind.
public sealed partial class TidyIsland
{
    const int NumbersToChooseFrom = 4;

    // Up to this level she counts along from the first piece on.
    const int LevelsWithHelp = 9;

    const int TriesBeforeHand = 2;

    Routine? counting;
    int emptyTries;
    bool hasToldOfTick;

    bool IsGivingNumber => AskedNow is CountingQuestion { IsFussy: false };

    Story Count(CountingQuestion question)
    {
        if (loads.Count == 0)
            yield return Wait.For(BringAll(question));
        yield return Wait.For(question.IsFussy ? CountKind(question) : GiveNumber(question));
    }

    // "This bin wants four." Whether they are four, the child says by the check mark.
    Story GiveNumber(CountingQuestion question)
    {
        string[] words = ["this-bin-wants", $"{question.Amount}"];
        var bin = PutBin(BinType.Counting, Beach.Middle, _ => true, words);
        bin.PutSign(question.Amount);
        yield return Wait.For(TakeUp(bin, question));
        if (question.Letter == "a")
            yield return Say(Sounds.HungryBin);
        speech.Say(words);
        yield return board.ShowTick();
        var outside = new StageObject("Outside") { Position = new Vector3(FreeSpots().First(), 0) };
        while (true)
        {
            var (seen, taps, surplus) = (deeds, board.Taps, bin.Held.Count - question.Amount);
            board.Tick!.Role = surplus == 0 ? CueRole.Wanted : CueRole.Wrong;
            foreach (var load in loads)
                load.DropTarget = surplus < 0 ? bin.Object : null;
            foreach (var load in bin.Held)
                load.DropTarget = surplus > 0 ? outside : null;
            // The guide knows of hungry bins only.
            Guide.IsHeldBack = surplus >= 0;
            followUp =
                surplus < 0 ? null
                : surplus == 0 ? () => Say(Sounds.TapTheTick)
                : () => speech.Say(words);
            if (surplus == 0 && !hasToldOfTick)
                Announce(Sounds.TapTheTick, unless: () => board.Taps != taps || bin.Held.Count != question.Amount);
            hasToldOfTick |= surplus == 0;
            yield return Offer(
                Wait.Until(() => deeds != seen || board.Taps != taps),
                surplus switch
                {
                    < 0 => [ShowLoad],
                    0 => [CallTick, () => Hand.Tap(board.Tick!)],
                    _ => [() => CountAloud([.. bin.Held]), () => Hand.Drag(bin.Held[^1], outside.Position.AsVector2())],
                }
            );
            (followUp, Guide.IsHeldBack) = (null, false);
            Hand.Hide();
            if (board.Taps == taps)
                continue;
            if (bin.Held.Count == question.Amount)
                break;
            Correct(bin, question.Amount);
        }
        outside.Destroy();
        Hit();
    }

    // She has told once what it is for.
    Tween CallTick() => board.Tick!.PunchScale(0.25f, 0.9f, vibrato: 4);

    void Correct(TalkingBin bin, int amount)
    {
        var back = bin.Held.ToList();
        if (back.Count > 0)
            Miss(isTold: false);
        if (back.Count > amount)
        {
            bin.Burp([.. FreeSpots()]);
            loads.AddRange(back);
            back.ForEach(load => NoteBringing(load, isIn: false));
        }
        else
            bin.Beg();
        // What could go in hops; who still asks an empty bin is shown.
        if (back.Count == 0)
        {
            loads.ForEach(load => load.PunchScale(0.15f, 0.5f, vibrato: 3));
            if (++emptyTries % TriesBeforeHand == 0)
                ShowLoad();
        }
        Say(
            back.Count > amount ? Sounds.TooMany
            : back.Count == 0 ? Sounds.StillEmpty
            : Sounds.TooFew
        );
    }

    // "It eats only one kind." How many have there been?
    Story CountKind(CountingQuestion question)
    {
        string[] words = ["this-bin-wants", question.Trash];
        var bin = PutBin(BinType.Counting, Beach.Middle, load => load.Trash.Is(question.Trash), words);
        bin.PutSign(Flotsam.SignOf(question.Trash));
        yield return Wait.For(TakeUp(bin, question));
        // Whoever was called away when all was in has only their number to tell.
        if (bin.Held.Count < question.Amount)
        {
            yield return Say(question.Letter == "a" ? Sounds.FussyBin : Sounds.OneKind);
            speech.Say(words);
        }
        yield return Wait.For(Feed(() => bin.Held.Count == question.Amount));
        foreach (var load in bin.Held)
            load.Draggable = false;
        bin.IsFull = true;

        var least = Math.Max(1, question.Amount - Chance.Range(0, NumbersToChooseFrom));
        // Nobody can answer before the question.
        using (InputController.Disabled)
        {
            yield return Wait.While(() => speech.HasMoreToSay);
            yield return board.ShowNumbers([.. Enumerable.Range(least, NumbersToChooseFrom)], Choose);
        }
        // The guide speaks of hungry bins.
        Guide.IsHeldBack = true;
        followUp = () => Say(Sounds.HowMany);
        followUp();
        var answer = board.Plates.First(plate => plate.Number == question.Amount);
        yield return Offer(answer.Means, board.Plates, () => CountAloud([.. bin.Held]), () => Hand.Tap(answer));
        (followUp, Guide.IsHeldBack) = (null, false);
        Hand.Hide();
        counting?.Stop();
        answer.Shine();
    }

    void Choose(NumberPlate plate)
    {
        // The second half of a double tap finds the question answered.
        if (plate.Role == CueRole.Toy || Judge(plate))
            return;
        Sounds.No.Play();
        plate.PunchTurn(12, 0.5f, vibrato: 5);
        // The first time, the hint that comes next says enough, and after the third the number itself does.
        if (MissesNow is 2 or 3)
            Say(MissesNow == 2 ? Sounds.CountAgain : Sounds.ThisNumber);
    }

    // Whoever goes on by itself need not listen to the end.
    Beat CountAloud(params IReadOnlyList<IPlaced> things)
    {
        counting?.Stop();
        return counting = StartRoutine(Counting());

        Story Counting()
        {
            var hint = things[0].Object.Add(Cue.Hint());
            try
            {
                foreach (var (i, thing) in things.Index())
                {
                    if (Input.IsDragging)
                        break;
                    thing.PunchScale(0.4f, 0.5f, vibrato: 2);
                    yield return speech.Say($"{i + 1}");
                }
            }
            finally
            {
                hint.Destroy();
            }
        }
    }

    bool DropIntoCount(Load load)
    {
        var wasIn = bins.Find(bin => bin.Held.Contains(load));
        var bin = FindTaker(load);
        if (wasIn != null)
            wasIn.GiveBack(load);
        if (bin != null || wasIn != null)
            NoteBringing(load, isIn: bin != null);
        if (bin != null)
        {
            loads.Remove(load);
            bin.Keep(load);
            if (wasIn == null)
                Hit();
            if (wasIn == null && ((IslandQuestion)AskedNow!).Level <= LevelsWithHelp | Misses > 0)
            {
                ShowCount(bin.Held.Count, bin.Mouth);
                speech.SayNext($"{bin.Held.Count}");
            }
        }
        else if (wasIn != null)
        {
            loads.Add(load);
            var spot = FreeSpots().First();
            load.ScaleTo(load.Size, 0.3f);
            load.JumpTo(spot, 0.6f, 0.3f).Then(() => load.Lie(spot));
        }
        else
            return false;
        deeds++;
        return true;
    }

    // A number is something to be seen, heard and laughed at: whatever the bin does now, it does so many times.
    Story Digest(CountingQuestion question)
    {
        var (bin, size) = (bins[0], bins[0].Object.LocalScale.Y);
        if (question.IsFussy)
            yield return speech.Say($"{question.Amount}");
        Sounds.TickFits.Play();
        board.GoUp();
        yield return Wait.For(bin.Swallow());
        yield return Guide.Finishes();
        for (var number = 1; number <= question.Amount; number++)
        {
            switch (question.Letter)
            {
                case "a":
                    bin.Hiccup();
                    break;
                case "b":
                    Stamp(bin);
                    break;
                case "c":
                    bin.Spout(number.CenterAlign(question.Amount + 2));
                    break;
                default:
                    bin.Swell(size * (1 + 0.07f * number));
                    break;
            }
            ShowCount(number, bin.Mouth);
            yield return Wait.All(speech.Say($"{number}"), Wait.Seconds(0.8f));
        }
        if (question.Letter == "d")
            yield return bin.Deflate(size);
    }

    // All that lies on the beach hops with it.
    void Stamp(TalkingBin bin)
    {
        Sounds.BinArrives.Play();
        bin.Stamp();
        foreach (var thing in (IPlaced[])[.. loads.Where(load => !load.IsCarried), rerorore, sock])
            thing.NudgeBy(new Vector2(0, 0.55f), 0.16f).Eased(Ease.OutQuad).After(0.12f).ThereAndBack();
    }

    IEnumerable<Vector2> FreeSpots() =>
        Beach.Around.OrderByDescending(spot =>
            loads.Select(load => Vector2.Distance(load.OriginalPosition.AsVector2(), spot)).DefaultIfEmpty(9).Min()
        );
}
