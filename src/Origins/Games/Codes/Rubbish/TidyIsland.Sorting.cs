namespace Corvanta.Games.Codes.Rubbish;

// Everything into its bin.
public sealed partial class TidyIsland
{
    Story Sort(SortingQuestion question)
    {
        foreach (var wish in question.Wishes)
            for (var i = 0; i < wish.Amount; i++)
                PutLoad(Flotsam.Any(wish.Value, question.Wishes.Select(each => each.Value)), Drop);
        loads.Shuffle();
        yield return Wait.For(vacuum.Shoot(loads.Zip(GameUtils.ShuffleList(Beach.Behind))));
        StartRoutine(PresentBins(question));
        yield return Wait.Until(() => bins.Count > 0);
        // She cannot say "look what they show".
        Guide.IsHeldBack = !question.IsLabelled;
        yield return Wait.For(Feed(() => loads.Count == 0));
        if (!question.IsLabelled)
            yield return Wait.For(HangSigns(question));
        Guide.IsHeldBack = false;
    }

    // Each comes as it is spoken of. Nobody has to wait for the end of the sentence.
    Story PresentBins(SortingQuestion question)
    {
        var count = question.Wishes.Count;
        yield return Guide.Finishes();
        yield return speech.Say("lets-put-the");
        foreach (var (i, wish) in question.Wishes.Index())
        {
            if (i > 0 && i == count - 1)
                yield return speech.Say("all-of-the");
            yield return speech.Say(wish.Value);
            var bin = PutBin(
                wish.Bin,
                Beach.BinPlace(i, count),
                load => load.Trash.Is(wish.Value),
                "this-bin-wants",
                wish.Value
            );
            if (question.IsLabelled)
                bin.PutSign(Flotsam.SignOf(wish.Value));
            yield return speech.Say($"into-the-{ZovoTask.ColourOf(wish.Bin)}-bin");
        }
    }
}
