using Corvanta.Zadarid;

namespace Corvanta.Games.Town.StampingCrab;

// Two pictures, three words for each, and three that fit neither.
public sealed partial class GameStamper
{
    const int Alike = 3;

    static readonly string[] shells = CrabPuppets.Shells.Split(' ');

    readonly List<BeachWord> words = [];
    int found;

    // Counted from 0.
    int round;

    // First the words lie in the sand, then they swim, and at last they run about.
    bool IsTideIn => round == 1;

    bool AreWordsOnLegs => round == leaps.Length - 1;

    Story LayOut(IReadOnlyList<WordPair> questions)
    {
        if (IsTideIn)
            Say(StampLines.TideIsIn);
        StampSounds.PicturesCome.Play();
        foreach (var (board, question) in boards.Zip(questions))
            board.Show(question, open: Recall(question.Wanted.Text));
        coach.Play("cheer");
        var places = Chance.Pick(Beach.Layouts).ToList();
        places.Shuffle();
        var slots = new Dictionary<BeachWord, int>();
        foreach (var (place, (word, letters)) in places.Zip(WordsFor(questions)))
        foreach (var slot in place.Skip(HasDone(word.Text) ? 1 : 0))
            slots[PutWord(word, letters)] = slot;
        words.AddRange(slots.Keys);
        yield return Wait.All([
            .. Beach.Paths.Index().Select(path => StartRoutine(Bring(path.Index, slots))),
            StartRoutine(NamePictures()),
        ]);
        if (AreWordsOnLegs)
            yield return Say(StampLines.WordsRun);
    }

    // Some pictures could be called otherwise, too.
    Story NamePictures()
    {
        foreach (var board in boards.Where(board => board.Word != null))
        {
            yield return Wait.While(() => Ducking.IsAnyoneHeard());
            board.Call();
            yield return Tell(board.Word!);
        }
    }

    // The words of the pictures, and what the letters would spoil.
    IEnumerable<(Item Word, string Letters)> WordsFor(IReadOnlyList<WordPair> questions)
    {
        var others = Level
            .Questions.Where(question => question.Others.Count > 0)
            .DistinctBy(question => question.Others[0])
            .Select(question => (question.Others[0], question["OtherLetters"]))
            .ToList();
        return questions
            .Select(question => (question.Wanted, group.Text))
            .Concat(Enumerable.Range(round, Alike - questions.Count).Select(number => others.Looped(number)));
    }

    BeachWord PutWord(Item word, string letters)
    {
        var made = Put($"Word {word.Text}", new BeachWord(word, letters) { Touched = Choose }, Beach.Paths[0].From);
        made.Wash();
        made.Role = BoardOf(made) == null ? CueRole.Wrong : CueRole.Wanted;
        return made;
    }

    // A crab for each column.
    Story Bring(int column, Dictionary<BeachWord, int> slots)
    {
        var (from, to) = Beach.Paths[column];
        var crab = Put("Crab", new TeamCrab(column), from);
        List<BeachWord> load = [.. slots.Keys.Where(word => slots[word] % Beach.Paths.Length == column)];
        load.ForEach(crab.Carry);
        yield return crab.RunTo(to);
        yield return Wait.For(
            crab.ThrowAll([
                .. load.Select(word =>
                    Beach.Slots[slots[word]] + new Vector2(Chance.Range(-0.2f, 0.2f), Chance.Range(-0.08f, 0.08f))
                ),
            ])
        );
        if (from.X == 0)
            crab.RunOff(from);
        else
            StayToWatch(crab);
        foreach (var (number, word) in load.FindAll(word => !word.IsTaken).Index())
            if (IsTideIn)
                word.Swim();
            else if (AreWordsOnLegs)
                word.GetLegs(shells[(column + 2 * number) % shells.Length]);
    }

    PictureBoard? BoardOf(BeachWord word) => boards.Find(board => board.Word == word.Means);

    BeachWord? NextWord => words.Find(word => !word.IsTaken && BoardOf(word) != null);

    Story FindWords()
    {
        while (NextWord != null)
        {
            var before = found;
            yield return Offer(
                Wait.Until(() => found != before),
                () => WhenCoachIsFree(CallNext),
                () => WhenCoachIsFree(() => Hand.Tap(NextWord ?? words[0]))
            );
            UpdateFueStatus();
        }
        yield return Wait.While(() => coach.IsBusy);
    }

    // While he is at work, there is enough to look at.
    Routine WhenCoachIsFree(Func<Beat> hint)
    {
        var before = found;
        return StartRoutine(Hinting());

        Story Hinting()
        {
            yield return Wait.While(() => coach.IsBusy);
            if (found == before)
                yield return hint();
        }
    }

    void Choose(BeachWord word)
    {
        // Both pictures are found: what is left waits for the wave. And who aims at a running pile may hit the word beside.
        if (NextWord == null || (word.IsOnItsWay && BoardOf(word) == null))
        {
            word.Call();
            return;
        }
        word.Take();
        FallSilent();
        if (BoardOf(word) is not { } board)
        {
            score.AddWrong(boards.Where(each => each.Word != null).Select(each => each.Word!.Text));
            Miss(BoardOf(NextWord)!.Question, isTold: false);
            coach.Do(Refuse(word));
            return;
        }
        var alike = words.FindAll(each => each != word && each.Means == word.Means);
        // Who has found a word twice knows it, and the last leaps shake whatever is alike.
        var takesAll = AreWordsOnLegs || HasDone(word.Means.Text);
        List<BeachWord> all = [word, .. alike.Where(each => takesAll && !each.IsTaken)];
        all.ForEach(each => each.Take());
        Hit();
        found++;
        score.AddRight();
        if (DoneBy == Doer.Child)
            known.Add(word.Means.Text);
        ReportStep(word.Means.Text);
        if (takesAll)
            Keep(board.Question!);
        else
            Note(word.Means.Text, board.Next);
        coach.Do(Stamp(all, board));
    }
}
