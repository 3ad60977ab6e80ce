using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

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
        var surprise = question is { IsLabelled: true, Letter: "c" } ? StartRoutine(ChangePlaces(question)) : null;
        yield return Wait.For(Feed(() => loads.Count == 0));
        surprise?.Stop();
        if (!question.IsLabelled)
            yield return Wait.For(HangSigns(question));
        Guide.IsHeldBack = false;
    }

    // After the first bite, two of them hop over each other: their signs are worth a second look.
    Story ChangePlaces(SortingQuestion question)
    {
        var before = deeds;
        yield return Wait.Until(() =>
            deeds > before
            && bins.Count == question.Wishes.Count
            && bins.TrueForAll(bin => !bin.IsEating)
            && !speech.IsSpeaking
            && !Input.IsPressed
            && !Hand.IsShowing
        );
        var (first, last) = (bins[0].Object.Position.AsVector2(), bins[^1].Object.Position.AsVector2());
        Sounds.BinArrives.Play();
        rerorore.Play("surprise");
        bins[0].JumpTo(last, 2.6f, 0.8f);
        yield return bins[^1].JumpTo(first, 1.2f, 0.8f);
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
