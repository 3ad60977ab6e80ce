using Corvanta.Zadarid;

namespace Corvanta.Games.Town.StampingCrab;

// Two pictures, three words for each, and three that fit neither.
public sealed partial class GameStamper
{
    const int Alike = 3;

    // From round to round he leaps higher, at last out of sight.
    static readonly float[] leaps = [1.7f, 3.4f, 9];

    readonly List<BeachWord> words = [];
    readonly List<StageObject> prints = [];
    readonly HashSet<Item> soundedOut = [];
    readonly List<StampLines> advice = [];
    int found;

    /// <summary>Counted from 0.</summary>
    int Round => Math.Clamp((Level.Questions.Count - left.Count) / boards.Count, 0, leaps.Length - 1);

    // The last leaps shake the whole beach: what is alike gets its letters all at once. So it does for who only watches.
    bool IsGreatLeap => Round == leaps.Length - 1 || IsHelped;

    Story LayOut(IReadOnlyList<WordPair> questions)
    {
        if (Round == leaps.Length - 1 && questions.Count > 1)
            Say(StampLines.LastTwo);
        StampSounds.PicturesCome.Play();
        foreach (var (board, question) in boards.Zip(questions))
            board.Show(question);
        coach.Play("cheer");
        var places = Chance.Pick(Beach.Layouts).ToList();
        places.Shuffle();
        var slots = new Dictionary<BeachWord, int>();
        foreach (var (place, (word, letters)) in places.Zip(WordsFor(questions)))
        foreach (var slot in place)
            slots[PutWord(word, letters)] = slot;
        words.AddRange(slots.Keys);
        yield return Wait.All([.. Beach.Paths.Index().Select(path => StartRoutine(Bring(path.Index, slots)))]);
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
            .Concat(Enumerable.Range(Round, Alike - questions.Count).Select(number => others.Looped(number)));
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
        List<Vector2> places = [];
        foreach (var (word, slot) in slots.Where(pair => pair.Value % Beach.Paths.Length == column))
        {
            crab.Carry(word);
            places.Add(Beach.Slots[slot] + new Vector2(Chance.Range(-0.2f, 0.2f), Chance.Range(-0.08f, 0.08f)));
        }
        yield return crab.RunTo(to);
        yield return Wait.For(crab.ThrowAll(places));
        crab.RunOff(from);
    }

    PictureBoard? BoardOf(BeachWord word) => boards.Find(board => board.Word == word.Means);

    BeachWord? NextWord => words.Find(word => !word.IsTaken && BoardOf(word) != null);

    Story FindWords()
    {
        while (NextWord != null)
        {
            var before = found;
            yield return Offer(Wait.Until(() => found != before), CallNext, () => Hand.Tap(NextWord ?? words[0]));
            UpdateFueStatus();
        }
        yield return Wait.While(() => coach.IsBusy);
    }

    void Choose(BeachWord word)
    {
        word.Take();
        FallSilent();
        if (BoardOf(word) is not { } board)
        {
            foreach (var shown in boards.Where(each => each.Word != null))
                score.AddWrong(shown.Word!.Text);
            Miss(boards.Find(each => !each.IsOpen)?.Question, isTold: false);
            coach.Do(Refuse(word));
            return;
        }
        List<BeachWord> all = [word];
        if (IsGreatLeap)
            all.AddRange(words.Where(each => !each.IsTaken && each.Means == word.Means));
        all.ForEach(each => each.Take());
        Hit();
        found++;
        score.AddRight(word.Means.Text);
        AnalyticsSystemManager.LogAnalyticsPropertiesGameStepCompleted?.Invoke(word.Means.Text);
        coach.Do(Stamp(all, board));
    }

    Story Stamp(List<BeachWord> all, PictureBoard board)
    {
        var word = all[0];
        yield return Wait.For(coach.StampOn(word.GapPlace - new Vector2(0, 0.4f), leaps[Round]));
        view.Shake(0.05f + 0.07f * Round, 0.4f, vibrato: 14);
        all.ForEach(each => each.Fill(Colour.Coral));
        yield return Tell(group);
        coach.HopTo(Beach.CoachsHome);
        var helper = PutHelper(word);
        // Who is quick has heard it before.
        if (soundedOut.Add(word.Means) || coach.Waiting == 0)
            yield return Wait.For(SoundOut(word));
        StampSounds.SoundedOut.Play();
        helper.Play("throw");
        StampSounds.CrabThrows.Play();
        foreach (var each in all)
        {
            LeavePrint(each, "#E9A793");
            each.Layer = Beach.Air;
            each.TurnTo(0, 0.5f);
            each.ScaleTo(0.6f, 0.5f);
            yield return each.JumpTo(board.Place, 0.8f, 0.5f);
            each.Object.IsOn = false;
            yield return board.OpenOne();
        }
        helper.RunOff(helper.Object.Position.AsVector2() with { X = 11 * MathF.Sign(helper.Object.Position.X) });
        if (board.IsOpen)
            yield return Wait.For(Admire(board));
    }

    Story SoundOut(BeachWord word)
    {
        var from = 0;
        foreach (var piece in word.Means.Phonemes)
        {
            word.Shine(from, piece.Text.Length);
            yield return Tell(piece.Audio);
            yield return Wait.Seconds(0.12f);
            from += piece.Text.Length;
        }
        word.Shine();
    }

    // It waits beside the word until that has been read.
    TeamCrab PutHelper(BeachWord word)
    {
        var place = word.Object.Position.AsVector2();
        var side = place.X >= 0 ? 1 : -1;
        var crab = Put("Helper", new TeamCrab(words.IndexOf(word)), new Vector2(11 * side, place.Y - 0.7f));
        crab.RunTo(new Vector2(place.X + 2.3f * side, place.Y - 0.7f));
        return crab;
    }

    void LeavePrint(BeachWord word, string colour)
    {
        var print = Put("Print", word.Print(colour), word.Object.Position.AsVector2()).Object;
        print.LocalAngle = word.Object.LocalAngle;
        prints.Add(print);
    }

    Story Admire(PictureBoard board)
    {
        StampSounds.PictureDone.Play();
        board.Name();
        Particles.Burst(ParticleKind.Stars with { Burst = 22 }, board.Place);
        coach.Play("cheer");
        yield return Tell(board.Word!);
        StampSounds.CoachLaughs.Play();
        Keep(board.Question!);
        yield return Wait.Seconds(0.5f);
    }

    // Its own letters come up, and it leaves with them.
    Story Refuse(BeachWord word)
    {
        yield return Wait.For(coach.StampOn(word.GapPlace - new Vector2(0, 0.4f), leaps[0]));
        word.Fill(Colour.Plum);
        coach.HopTo(Beach.CoachsHome);
        yield return Tell(word.Means);
        if (advice.Count == 0)
            advice.AddRange([StampLines.OwnPicture, StampLines.OffItSwims, StampLines.SaySlowly]);
        var line = Chance.Pick(advice);
        advice.Remove(line);
        Say(line, insteadOf: Moment.Miss);
        StampSounds.DriftsOff.Play();
        LeavePrint(word, "#D9B6BE");
        yield return word.JumpTo(word.Object.Position.AsVector2() with { Y = -7 }, 1.2f, 0.8f);
        word.Object.IsOn = false;
    }

    Story ClearBeach()
    {
        yield return Wait.Seconds(0.4f);
        StampSounds.PicturesGo.Play();
        foreach (var board in boards.Where(board => board.Word != null))
            board.Leave();
        coach.Play("leap");
        yield return Wait.For(Flood(TakeAlong));
        coach.Play("idle");

        void TakeAlong()
        {
            prints.ForEach(print => print.Destroy());
            words.ForEach(word => word.Object.Destroy());
            prints.Clear();
            words.Clear();
        }
    }
}
