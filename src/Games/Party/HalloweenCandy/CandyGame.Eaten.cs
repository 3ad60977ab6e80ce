namespace Corvanta.Dovodizudud.HalloweenCandy;

// Which treats are still to come, and what the two have had, also before the child was called away.
public sealed partial class CandyGame
{
    readonly List<(int Number, Wish Wish)> coming = [];
    double began;

    /// <summary>The child has been here before, and knows the two.</summary>
    bool IsUnderWay => eaters.Exists(eater => eater.Eaten.Count > 0);

    // Each kind is answered when the last of it has been eaten.
    void NoteEaten()
    {
        Note(Eating(coming[0].Number));
        coming.RemoveAt(0);
        // Late, a treat only comes to who has got nothing yet.
        if (Clock.Time - began > GameOptions.Chosen.MaximumGameTime)
            coming.RemoveAll(treat => !tallies[treat.Wish.Name].IsEmpty);
        foreach (var question in Due.Where(question => !coming.Exists(treat => Wants(question, treat.Wish))))
            Right(question);
    }

    void GiveBackEaten()
    {
        foreach (var (number, wish) in coming.FindAll(treat => HasDone(Eating(treat.Number))))
        {
            tallies[wish.Name].Right++;
            var eater = eaters.Find(eater => eater.Wish.IsSameAs(wish))!;
            eater.Eaten.Add(wish.Treats[number % wish.Treats.Length]);
            if (dressing.IsWet)
                eater.Swell();
        }
        if (IsUnderWay)
            eaters.ForEach(eater => eater.Board.PopUp());
        coming.RemoveAll(treat => HasDone(Eating(treat.Number)) || Done.Any(question => Wants(question, treat.Wish)));
    }

    static string Eating(int number) => $"Treat {number}";

    static bool Wants(Question question, Wish wish) => question.Wanted.Text == wish.Name;
}
