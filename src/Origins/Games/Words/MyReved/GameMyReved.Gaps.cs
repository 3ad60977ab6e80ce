using static Corvanta.Games.Words.MyReved.BookParts;
using Sounds = Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

// Something is missing on both pages, and the same words or pictures hang over them. Any may be tried anywhere.
public partial class GameMyReved
{
    const int Choices = 4;
    const float BetweenWords = 2.7f;
    const float SecondsToGap = 0.2f;
    const int TimesToTellWay = 2;

    // From the middle of the rack: her head looks out between them.
    static readonly Vector2[] pictures =
    [
        new(-4.15f, -0.75f),
        new(-1.75f, -0.75f),
        new(1.75f, -0.75f),
        new(4.15f, -0.75f),
    ];

    readonly List<Leaf> open = [];
    readonly List<Card> answers = [];
    Leaf? tried;
    Leaf? filled;
    Routine? reading;
    int trials;
    int timesToldWay;

    Story FillGaps(Spread spread)
    {
        open.AddRange(leaves.FindAll(leaf => IsOpen(leaf.Question!)));
        yield return Wait.For(BeAskedFor());
        // What stands in the book already hangs there no more.
        var words = spread
            .Questions.Concat(Level.Questions.Except(spread.Questions))
            .Take(Choices)
            .Except(spread.Questions.Except(open.Select(leaf => leaf.Question!)))
            .Select(each => each.Wanted);
        var rack = HangUp(words, areWritten: spread.Kind == Missing.Word, Weigh);
        yield return Wait.For(LowerRack(rack));
        task = () => Say(spread.Kind == Missing.Word ? Sounds.missing_word : Sounds.missing_picture);
        task();
        while (open.Count > 0)
        {
            // The next card may have come while the last page was still being read.
            Try(tried ?? open[0]);
            answers.ForEach(card => card.IsToRead = spread.Kind == Missing.Word && tried!.Misses == 0);
            if (filled == null)
                Expect();
            yield return Ask(Wait.Until(() => filled != null), LookAtPage, ReadPage, ShowWay);
            yield return Wait.For(Complete(filled!, spread));
        }
        answers.Clear();
        TakeAway(rack);
    }

    Story LowerRack(StageObject rack)
    {
        Sounds.page_focus.Play();
        using (InputController.Disabled)
            yield return rack.MoveTo(rackPlace, 0.6f).Eased(Ease.OutBack);
        answers.ForEach(card => card.OriginalPosition = card.Object.Position);
    }

    static void TakeAway(StageObject rack) =>
        rack.MoveTo(rackPlace + rackAway, 0.6f).Eased(Ease.InBack).Then(rack.Destroy);

    // The gaps call. A tap on a page, or some patience, brings what could belong there.
    Story BeAskedFor()
    {
        Beat[] taps = [.. open.Select(leaf => leaf.Tap())];
        open.ForEach(leaf => leaf.Pulse());
        if (turned == 0)
            yield return Wait.Any([.. taps, Say(Sounds.tap_here)]);
        yield return Wait.Any([.. taps, Wait.Seconds(Patience.BeforeOpening)]);
        open.ForEach(leaf => leaf.Role = CueRole.Toy);
    }

    StageObject HangUp(IEnumerable<Item> choices, bool areWritten, Func<Card, bool> letGo)
    {
        var rack = Put(
            "Rack",
            new SpriteRenderer(places[PlaceOf(turned) - 1].Rack) { Order = 50 },
            rackPlace + rackAway
        );
        var words = choices.ToList();
        words.Shuffle();
        var width = WidestOf(words.Select(word => word.Text), Leaf.TextSize);
        foreach (var (number, word) in words.Index())
        {
            var place = areWritten ? new(number.CenterAlign(words.Count) * BetweenWords, 0) : pictures[number];
            var card = new Card(word, areWritten ? Slips[width] : PictureCard) { LetGo = letGo };
            answers.Add(rack.Object.Put("Answer", card, place));
            card.Show(areWritten ? Leaf.TextSize : 0, areWritten ? 0 : 1.45f);
        }
        return rack.Object;
    }

    // Where it was let go is where it is tried. How does it sound there?
    bool Weigh(Card card)
    {
        var leaf = open.MinBy(leaf => Vector2.Distance(PlaceOf(leaf.Gap), card.Place));
        // The right one may already lie there, and wait until the other page has been read.
        if (leaf == null || filled != null || Vector2.Distance(PlaceOf(leaf.Gap), card.Place) > GapReach)
            return false;
        trials++;
        Try(leaf);
        if (card.Means == leaf.Question!.Wanted)
        {
            Hit();
            // Who is called away while the other page is still being read finds it there.
            Answer(leaf.Question);
            (filled, card.Draggable) = (leaf, false);
            // Until it is read, no other belongs anywhere.
            answers.ForEach(static each => (each.DropTarget, each.Role) = (null, CueRole.Toy));
            card.MoveTo(PlaceOf(leaf.Gap), SecondsToGap);
        }
        else
        {
            leaf.Misses++;
            answers.ForEach(static each => each.IsToRead = false);
            Note(leaf.Question, isRight: false);
            Miss(leaf.Question);
            StartRoutine(TryOut(card, leaf));
        }
        return true;
    }

    void Try(Leaf leaf)
    {
        if (tried == leaf)
            return;
        tried = leaf;
        Begin(leaf.Question!);
    }

    Story TryOut(Card card, Leaf leaf)
    {
        var trial = trials;
        FallSilent();
        Sounds.wrong.Play();
        card.Draggable = false;
        yield return card.MoveTo(PlaceOf(leaf.Gap), SecondsToGap);
        leaf.Sentence!.Subject.Laid = card;
        // Who has a better idea need not hear it to the end.
        var trying = StartRoutine(ReadAfterOthers(leaf.Sentence));
        yield return Wait.Any(trying, Wait.Until(() => trials != trial));
        trying.Stop();
        leaf.Sentence.Subject.Laid = null;
        if (trials == trial)
        {
            BesideOf(leaf).Wonder();
            leaf.GiveHint();
        }
        yield return card.GoHome();
        card.Draggable = true;
        if (trials != trial)
            yield break;
        if (leaf.Misses == MissesBeforePointing - 1)
        {
            Say(turned == 0 ? Sounds.wrong_word : Sounds.wrong_picture);
            yield return Wait.Seconds(3);
            leaf.GiveHint();
        }
        else if (leaf.Misses >= MissesBeforePointing)
        {
            Say(Sounds.try_this_one);
            foreach (IChoice answer in answers)
                answer.Show(
                    answer.Means == leaf.Question!.Wanted ? Help.PointOut
                    : leaf.Misses >= MissesBeforeLeavingOne ? Help.StepBack
                    : Help.None
                );
        }
    }

    // The page beside it may still be read, also while between two words nobody is heard.
    Story ReadAfterOthers(Sentence sentence)
    {
        yield return Wait.While(() => reading is { IsRunning: true } || Ducking.IsAnyoneHeard());
        yield return Wait.For(sentence.Read());
    }

    Story Complete(Leaf leaf, Spread spread)
    {
        var card = AnswerTo(leaf);
        open.Remove(leaf);
        answers.Remove(card);
        (tried, filled) = (null, null);
        if (open.Count > 0)
            Expect();
        FallSilent();
        Sounds.correct.Play();
        foreach (IChoice answer in answers)
            answer.Show(Help.None);
        yield return Wait.Seconds(SecondsToGap);
        leaf.Complete(card);
        Particles.Burst(ParticleKind.Stars, PlaceOf(leaf.Gap));
        yield return Read(leaf);
        BesideOf(leaf).BeHappy(StickChild.OpinionOn(spread.TextOf(leaf.Question!)));
        yield return Wait.Seconds(1.2f);
    }

    // What is there tells what is missing.
    Beat LookAtPage()
    {
        tried!.GiveHint();
        tried.Pulse();
        return Wait.Seconds(1);
    }

    Routine ReadPage() => Read(tried!);

    // Who has filled a page need not hear to the end what was missing.
    Routine Read(Leaf leaf)
    {
        reading?.Stop();
        return reading = StartRoutine(leaf.Sentence!.Read());
    }

    // Who still looks on by then knows that, and hears from the card what is missing.
    Beat ShowWay()
    {
        if (Misses == 0 && timesToldWay++ < TimesToTellWay)
            Say(Sounds.drag_here1);
        return Hand.Drag(AnswerTo(tried!), PlaceOf(tried!.Gap));
    }

    // What a child who can read would bring where.
    void Expect()
    {
        foreach (var card in answers)
        {
            var leaf = open.Find(leaf => leaf.Question!.Wanted == card.Means);
            card.DropTarget = (leaf ?? open[0]).Gap;
            card.Role = leaf == null ? CueRole.Wrong : CueRole.Wanted;
        }
    }

    Card AnswerTo(Leaf leaf) => answers.Find(card => card.Means == leaf.Question!.Wanted)!;

    StickChild BesideOf(Leaf leaf) => children[leaf.Side < 0 ? 0 : 1];

    static Vector2 PlaceOf(StageObject thing) => thing.Position.AsVector2();
}
