using Sounds = Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

// In the yard the wind blows a sentence onto the washing line.
public partial class GameMyReved
{
    const int FirstGradeOfThree = 10;
    const int MostPlaces = 4;

    // Who only listens is to be helped, too.
    const float SecondsToListen = 15;

    static readonly Vector2 listenPlace = Screen.Spot(400, 980);

    // Two words go the first time. The second sentence loses one more, and so does each of an older child. What it is about
    // is always among them: that stands beside its picture.
    static List<int> WordsToLose(string sentence, Item subject, int number)
    {
        var words = sentence.TrimEnd('.').Split(' ').ToList();
        var about = words.FindIndex(word => word.Equals(subject.Text, StringComparison.OrdinalIgnoreCase));
        List<int> others = [.. Enumerable.Range(0, words.Count).Where(place => place != about)];
        others.Shuffle();
        return [about, .. others.Take(Math.Min(MostPlaces, 2 + number + (Grade < FirstGradeOfThree ? 0 : 1)) - 1)];
    }

    Story PutInOrder(Spread spread)
    {
        var question = spread.Questions[0];
        var sentence = leaves[1].Sentence!;
        Begin(question);
        yield return Wait.Seconds(0.4f);
        using (InputController.Disabled)
        {
            yield return Wait.While(() => Ducking.IsAnyoneHeard());
            yield return Wait.For(sentence.Read());
        }
        var (line, cards) = BlowAway(sentence, Recall(Hanging(question)).Split(' '));
        Say(Sounds.windy);
        task = () => Say(Sounds.hang_back);
        var (moves, hasTold) = (sentence.IsRight ? 1 : 0, false);
        Routine? telling = null;
        var ear = Put("Listen", new Toy(Repeat) { InputCooldown = SecondsToListen }, listenPlace);
        ear.Object.Add(new SpriteRenderer(BookParts.Ear) { Order = CardOrder - 1 });
        Sounds.play_button.Play();

        for (var isRight = false; !isRight; moves = 0)
        {
            cards.ForEach(card => card.LetGo = each => PutDown(each, sentence, Moved));
            Expect(cards, sentence);
            yield return Ask(
                Wait.Until(() => moves > 0 && sentence.Spots.All(spot => !spot.IsOpen || spot.Laid != null)),
                () => hasTold ? Call(cards, sentence) : TellOnce(),
                () => Call(cards, sentence),
                () =>
                    Strays(cards, sentence) is [var (card, spot), ..]
                        ? Hand.Drag(card, spot.Object.Position.AsVector2())
                        : Wait.Frame
            );
            telling?.Stop();
            isRight = sentence.IsRight;
            if (isRight)
                Answer(question);
            else
            {
                Note(question, isRight: false);
                Miss();
            }
            using (InputController.Disabled)
            {
                yield return Wait.Seconds(0.4f);
                yield return Wait.For(sentence.Read());
            }
            if (isRight)
                break;
            children[1].Wonder();
            foreach (var spot in sentence.Spots.Where(spot => !spot.IsRight))
                spot.Laid!.Wobble();
            Say(Sounds.wrong_sentence);
        }
        FallSilent();
        Sounds.correct.Play();
        ear.Object.Destroy();
        foreach (var spot in sentence.Spots.Where(spot => spot.IsOpen))
        {
            Particles.Burst(ParticleKind.Stars with { Burst = 8 }, spot.Object.Position.AsVector2());
            spot.Fill();
        }
        TakeAway(line);
        children[0].BeHappy(StickChild.OpinionOn(spread.TextOf(question)));
        yield return Wait.Seconds(1.4f);

        Beat TellOnce()
        {
            hasTold = true;
            return telling = StartRoutine(SayWhole(question, spread, isFirst: true));
        }

        void Moved()
        {
            moves++;
            Note(Hanging(question), string.Join(' ', sentence.Spots.Select(spot => spot.Laid?.Means.Text)));
            Expect(cards, sentence);
            Advance();
        }

        // What hangs there so far, or else how it was.
        void Repeat()
        {
            if (telling is { IsRunning: true })
                return;
            if (sentence.Spots.Any(spot => spot.Laid != null))
                telling = StartRoutine(sentence.Read());
            else if (!hasTold)
                TellOnce();
            else
                telling = StartRoutine(SayWhole(question, spread, isFirst: false));
        }
    }

    static string Hanging(Question question) => $"Sentence of {question.Wanted.Text}";

    /// <param name="hanging">What lay in each of its places when the child was called away. It comes back there.</param>
    (StageObject Line, List<Card> Cards) BlowAway(Sentence sentence, string[] hanging)
    {
        Sounds.unscramble_popup.Play();
        children[0].BeSurprised();
        var line = Put("Line", new SpriteRenderer(Place.Yard.Rack) { Order = 50 }, rackPlace).Object;
        line.Position += new Vector3(rackAway, 0);
        line.MoveTo(rackPlace, 0.6f).Eased(Ease.OutBack);
        List<Sentence.Spot> gone = [.. sentence.Spots.Where(spot => spot.IsLoose)];
        gone.Shuffle();
        var width = WidestOf(gone.Select(spot => spot.Text), sentence.Size);
        var cards = new List<Card>();
        foreach (var (number, spot) in gone.Index())
        {
            var at = spot.Object.Position.AsVector2();
            spot.Open();
            var card = Put("Washing", new Card(WordOf(spot), BookParts.Cloths[width]), at).Show(sentence.Size);
            var x = (number - (gone.Count - 1) / 2f) * 3.1f;
            card.OriginalPosition = new Vector3(rackPlace + new Vector2(x, -0.15f - 0.25f * MathF.Cos(x / 7)), 0);
            cards.Add(card);
        }
        foreach (var (spot, word) in sentence.Spots.Zip(hanging))
            if (
                cards.Find(card => card.Means.Text == word && !sentence.Spots.Any(each => each.Laid == card)) is
                { } laid
            )
                (spot.Laid, laid.OriginalPosition) = (laid, spot.Object.Position);
        foreach (var (number, card) in cards.Index())
        {
            card.JumpTo(card.OriginalPosition, 1.5f, 0.9f).After(0.15f * number);
            card.TurnBy(360, 0.9f).After(0.15f * number);
        }
        return (line, cards);

        Item WordOf(Sentence.Spot spot) =>
            spot == sentence.Subject
                ? leaves[1].Question!.Wanted
                : new Item(spot.Text, WordMedia.SentenceOf(spot.Spoken) ?? WordMedia.SoundOf(spot.Spoken), null, null);
    }

    // Into the nearest gap. Who lies there changes places with it.
    static bool PutDown(Card card, Sentence sentence, Action moved)
    {
        var spot = sentence
            .Spots.Where(spot => spot.IsOpen)
            .MinBy(spot => Vector2.Distance(spot.Object.Position.AsVector2(), card.Place));
        if (
            spot == null
            || spot.Laid == card
            || Vector2.Distance(spot.Object.Position.AsVector2(), card.Place) > GapReach
        )
            return false;
        var (other, from) = (spot.Laid, card.OriginalPosition);
        if (sentence.Spots.FirstOrDefault(each => each.Laid == card) is { } before)
            before.Laid = other;
        spot.Laid = card;
        other?.MoveHome(from);
        card.MoveHome(spot.Object.Position);
        moved();
        return true;
    }

    // A gap, and the word that was there.
    static Beat Call(List<Card> cards, Sentence sentence)
    {
        if (Strays(cards, sentence) is not [var (card, spot), ..])
            return Wait.Frame;
        card.Wobble();
        return spot.Object.PunchScale(0.2f, 0.9f, vibrato: 4);
    }

    // What a child who can read would do next.
    static List<(Card Card, Sentence.Spot Spot)> Strays(List<Card> cards, Sentence sentence) =>
        [
            .. sentence
                .Spots.Where(spot => !spot.IsRight)
                .Select(spot => (cards.Find(card => card.Means.Text == spot.Text)!, spot)),
        ];

    static void Expect(List<Card> cards, Sentence sentence)
    {
        var strays = Strays(cards, sentence);
        foreach (var card in cards)
        {
            var spot = strays.Find(stray => stray.Card == card).Spot;
            card.DropTarget = spot?.Object;
            // Who taps the word that hangs there means its gap.
            card.OtherPlaces = card.RightPlaces = spot?.Laid is { } other ? [other.Object] : [];
        }
    }

    Story SayWhole(Question question, Spread spread, bool isFirst)
    {
        if (isFirst)
            yield return Say(Sounds.listen);
        yield return Tell(Sentence.Spoken(spread.TextOf(question), question.Wanted));
    }
}
