namespace Corvanta.Dovodizudud.HalloweenCandy;

// Which treats are still to come, and what the two have had, also before the child was called away.
public sealed partial class CandyGame
{
    const char Known = '+';
    const char Lost = '-';

    readonly List<(int Number, Wish Wish)> coming = [];

    // A sign for each treat of a kind.
    readonly Dictionary<string, string> tallies = [];
    double began;

    /// <summary>The child has been here before, and knows the two.</summary>
    bool IsUnderWay => eaters.Exists(eater => eater.Eaten.Count > 0);

    /// <summary>What its treats have come to.</summary>
    protected override float? Share(Question question)
    {
        var tally = tallies[question.Wanted.Text];
        return tally.Count(sign => sign == Known) / (float)tally.Length;
    }

    void Count(Wish wish, char sign) => Keep(TallyOf(wish), tallies[wish.Name] += sign);

    // Each kind is answered when the last of it has been eaten.
    void NoteEaten()
    {
        var (number, eaten) = coming[0];
        Note(Eating(number));
        coming.RemoveAt(0);
        // Late, a treat only comes to who has got nothing yet.
        if (Clock.Time - began > GameOptions.Chosen.MaximumGameTime)
            coming.RemoveAll(treat => eaters.Exists(eater => eater.Eaten.Count > 0 && eater.Wish.IsSameAs(treat.Wish)));
        Analytics.RecordTapsForScreen1();
        // Whoever has guessed has done so with the one that was eaten.
        var answered = Due.Where(question => !coming.Exists(treat => Wants(question, treat.Wish)));
        foreach (var question in answered.OrderByDescending(question => Wants(question, eaten)))
            Right(question);
    }

    void GiveBackEaten()
    {
        foreach (var (number, wish) in coming.FindAll(treat => HasDone(Eating(treat.Number))))
        {
            var eater = eaters.Find(eater => eater.Wish.IsSameAs(wish))!;
            eater.Eaten.Add(wish.Treats[number % wish.Treats.Length]);
            ShowFuller(eater);
        }
        if (IsUnderWay)
            eaters.ForEach(eater => eater.Board.PopUp());
        coming.RemoveAll(treat => HasDone(Eating(treat.Number)) || Done.Any(question => Wants(question, treat.Wish)));
    }

    void ShowFuller(Eater eater)
    {
        if (dressing.IsWet)
            eater.Swell();
        else
            eater.Fill();
    }

    static string Eating(int number) => $"Treat {number}";

    static string TallyOf(Wish wish) => $"Treats of {wish.Name}";

    static bool Wants(Question question, Wish wish) => question.Wanted.Text == wish.Name;
}
