using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// What all questions share: something is carried to a bin.
public sealed partial class TidyIsland
{
    const int RefusalsBeforeDeed = 5;
    const float ReachOfRerorore = 1.5f;
    const int StraysBeforeWords = 3;

    int strays;

    // They get smaller from the first level to the last.
    float SizeOfTrash => 1 / float.Lerp(0.8f, 1.05f, LevelNow / (float)Levels.Count);

    // By any bin.
    Load? WantedLoad => loads.Find(load => bins.Exists(bin => bin.Wants(load)));

    TalkingBin PutBin(BinType type, Vector2 place, Func<Load, bool> wants, params string[] words)
    {
        var bin = Put($"{type}", new TalkingBin(type, loads, wants, Describe));
        if (type == BinType.Counting)
            bin.Sized(1.3f);
        bin.Arrive(place);
        bins.Add(bin);
        foreach (var load in loads)
            if (bin.Wants(load))
                load.DropTarget = bin.Object;
            else
                load.MayStrayTo(bin);
        return bin;

        void Describe(TalkingBin bin)
        {
            if (bin.IsHungry)
                speech.SayAside(words);
            else
                AskAgain();
        }
    }

    Story Feed(Func<bool> isDone, params Func<Beat>[] hints)
    {
        while (!isDone())
        {
            var seen = deeds;
            yield return Offer(Wait.Until(() => deeds != seen), [.. hints, ShowLoad]);
            Hand.Hide();
            counting?.Stop();
            PraiseChild();
        }
    }

    // Without a sign, it has to be told.
    Beat DescribeHungry()
    {
        bins.Find(bin => bin.IsHungry)?.Describe();
        return Wait.Frame;
    }

    Beat ShowLoad()
    {
        if (WantedLoad is not { } load)
            return Wait.Frame;
        var bin = bins.First(bin => bin.Wants(load));
        // Nobody likes to be shown things in silence.
        if (Guide.IsHeldBack || speech.IsMissed)
            bin.Describe();
        return Hand.Drag(load, bin.Mouth);
    }

    bool Drop(Load load)
    {
        if (FindTaker(load) is not { } bin)
            return false;
        Hit();
        Give(load, bin);
        return true;
    }

    // Whoever takes it where it has been dropped. Others say that they don't.
    TalkingBin? FindTaker(Load load)
    {
        if (Vector2.Distance(load.Place, Beach.Rerorore + Vector2.UnitY) < ReachOfRerorore)
        {
            rerorore.Play("surprise");
            Say(Sounds.NoThankYou);
            return null;
        }
        // A tray is wide: held by its edge, it is beside the bin that the finger is on.
        var bin = BinAt(load.Place) ?? (load.IsPile ? BinAt(Input.InWorld) : null);
        if (bin?.Wants(load) == true)
            return bin;
        if (bin != null)
            Refuse(bin);
        // Who carries a whole pile about wants to know where to.
        else if (load.IsPile && ++strays % StraysBeforeWords == 0)
            bins.Find(each => each.IsHungry)?.Describe();
        return null;
    }

    TalkingBin? BinAt(Vector2 place) => bins.Find(bin => !bin.IsFull && bin.IsBelow(place));

    // In the end, what it wants comes by itself.
    void Refuse(TalkingBin bin)
    {
        Miss(isTold: false);
        bin.Refuse();
        if (bin.Refusals == RefusalsBeforeDeed && loads.Find(bin.Wants) is { } wanted)
            StartRoutine(FlyIn(wanted, bin));
    }

    Story FlyIn(Load load, TalkingBin bin)
    {
        // The hand may just be showing where it goes.
        yield return Wait.While(() => load.IsCarried);
        if (!loads.Contains(load))
            yield break;
        (load.Draggable, load.Order) = (false, Beach.InHand);
        Say(Sounds.HasWaited);
        yield return load.JumpTo(bin.Mouth, 1.5f, 0.7f);
        load.Draggable = true;
        Bring(() => load.Dropped!(load));
    }

    void Give(Load load, TalkingBin bin)
    {
        loads.Remove(load);
        NoteBringing(load);
        StartRoutine(bin.Eat(load));
        deeds++;
    }
}
