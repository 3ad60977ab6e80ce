using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// To each number the pile with as many, before the cake clock is eaten up. If it is, a new one comes.
public sealed partial class TidyIsland
{
    Story Match(PilesQuestion question)
    {
        yield return Wait.For(BringTrash(question));
        foreach (var (i, heap) in Draw(() => GameUtils.ShuffleList(question.Piles)).Index())
        {
            string[] words = ["find-the-pile-with", $"{heap.Size}", "and-drag-it-to-the-bin"];
            var place = Beach.BinPlace(i, question.Piles.Count);
            PutBin(BinType.DumpYellow, place, load => load.Count == heap.Size, words).PutSign(heap.Size);
            yield return Wait.Seconds(0.6f);
        }
        var hungry = bins.FindAll(bin => bin.IsHungry);
        if (hungry.Count > 1)
            yield return Say(Sounds.WhichPile);
        else
            hungry.ForEach(bin => bin.Describe());
        bins.ForEach(bin => bin.Walk());
        var race = StartRoutine(Race(question));
        yield return Wait.For(Feed(() => WantedLoad == null, () => CountAloud(WantedLoad!.Pieces)));
        race.Stop();
        sock.Play("idle");
        sock.Play("wave");
        clock.GoAway();
    }

    Story Race(PilesQuestion question)
    {
        yield return clock.ComeIn();
        // Between two words of the task it is silent as well.
        yield return Wait.While(() => speech.IsSpeaking);
        if (question.Letter == "a")
            Announce(Sounds.ClockStarts);
        while (true)
        {
            sock.Play("idle");
            for (clock.Refill(); clock.Left > 0; clock.Bite())
            {
                // He cannot stand still any longer.
                if (clock.IsRunningOut && sock.Doing != "run")
                    sock.Play("run");
                yield return Wait.Seconds(CakeClock.SecondsForSlice);
            }
            Sounds.Bleh.Play();
            sock.NudgeBy(new Vector2(0, 0.7f), 0.6f).Eased(Ease.OutBack).ThereAndBack();
            sock.Play("bleh");
            yield return Say(Sounds.TryAgain);
        }
    }
}
