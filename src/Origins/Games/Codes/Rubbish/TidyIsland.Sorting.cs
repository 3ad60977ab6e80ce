using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// Everything into its bin.
public sealed partial class TidyIsland
{
    Story Sort(SortingQuestion question)
    {
        yield return Wait.For(BringTrash(question));
        StartRoutine(PresentBins(question));
        yield return Wait.Until(() => bins.Count > 0);
        // She cannot say "look what they show".
        Guide.IsHeldBack = !question.IsLabelled;
        followUp = question.IsLabelled ? null : DescribeHungry;
        yield return Wait.For(Feed(() => loads.Count == 0));
        followUp = null;
        if (!question.IsLabelled)
            yield return Wait.For(HangSigns(question));
        Guide.IsHeldBack = false;
    }

    // Each comes as it is spoken of. Nobody has to wait for the end of the sentence.
    Story PresentBins(SortingQuestion question)
    {
        var (count, before) = (question.Wishes.Count, deeds);
        var isHungry = question.Wishes.ToLookup(wish => loads.Exists(load => load.Trash.Is(wish.Value)));
        // Those that had their fill when the child was called away need no words.
        foreach (var wish in isHungry[false])
            PutBinFor(wish);
        if (!isHungry[true].Any())
            yield break;
        yield return Guide.Finishes();
        yield return speech.Say("lets-put-the");
        foreach (var wish in isHungry[true])
        {
            if (wish != isHungry[true].First() && wish == isHungry[true].Last())
                yield return speech.Say("all-of-the");
            yield return speech.Say(wish.Value);
            PutBinFor(wish);
            yield return speech.Say(IntoBin(wish));
        }
        // Whoever has begun knows where to go, or has something flying there.
        var isNew = deeds == before && Misses == 0 && !Input.IsPressed;
        if (question is { IsLabelled: true, Letter: "c" } && count > 1 && isNew)
            yield return Wait.For(ChangePlaces());

        static string IntoBin(Wish wish) => $"into-the-{ZovoTask.ColourOf(wish.Bin)}-bin";

        void PutBinFor(Wish wish)
        {
            string[] words = ["this-bin-wants", wish.Value];
            var place = Beach.BinPlace(question.Wishes.ToList().IndexOf(wish), count);
            var bin = PutBin(wish.Bin, place, load => load.Trash.Is(wish.Value), words);
            var sign = Flotsam.SignOf(wish.Value);
            if (question.IsLabelled || HasDone(Hanging(wish.Value, question)))
                bin.PutSign(sign);
            else
                bin.PutSign(sign, () => speech.IsSaying(IntoBin(wish)) || speech.IsSaying(words));
        }
    }

    // Two of them hop over each other: their signs are worth a second look.
    Story ChangePlaces()
    {
        var row = bins.OrderBy(bin => bin.Object.Position.X).ToList();
        var (first, last) = (row[0].Object.Position.AsVector2(), row[^1].Object.Position.AsVector2());
        Sounds.BinArrives.Play();
        rerorore.Play("surprise");
        row[0].JumpTo(last, 2.6f, 0.8f);
        yield return row[^1].JumpTo(first, 1.2f, 0.8f);
        yield return Say(Sounds.NewPlaces);
    }
}
