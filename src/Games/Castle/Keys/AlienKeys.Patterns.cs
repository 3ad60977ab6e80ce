using Sounds = Corvanta.Games.Castle.KeysGame.NakedKnightAudioDB;

namespace Corvanta.Games.Castle.KeysGame;

// A pattern is read out, drifts apart, and is judged when all its places are taken again.
public sealed partial class AlienKeys
{
    const int BoardOrder = 12;

    // The whole pattern, once it has been read out.
    const float TimeToRemember = 4;

    // In radians a second. A small hand finds each piece where it has just seen it.
    const float RoundInWindow = 0.05f;

    readonly List<Gap> gaps = [];
    readonly List<Card> cards = [];
    SpriteRenderer board = null!;
    Routine? advising;

    bool IsWhole => gaps.TrueForAll(gap => gap.IsRight);

    protected override StandardCurriculumData? StillSought => gaps.Find(gap => gap.IsFree)?.Part;

    IEnumerable<Card> Loose => cards.Where(card => card.Place == null);

    Story Rebuild(Panel panel, int done)
    {
        using (InputController.Disabled)
        {
            Sounds.panelOpen.Play();
            yield return panel.Slide(isOpen: true);
            Lay(panel.Pattern.Parts);
            Sounds.TransitionSpaceshipToParts.Play();
            yield return board.MoveTo(Cockpit.BoardPlace, 0.7f).Eased(Ease.OutBack);
            if (done == 0)
            {
                captain.Play("say");
                yield return Say(Sounds.patternIntro);
            }
            yield return Wait.For(ReadOut());
            yield return Wait.Seconds(TimeToRemember);

            Sounds.burst.Play();
            List<Vector2> places = [.. Cockpit.Adrift];
            places.Shuffle();
            foreach (var (card, place) in cards.Zip(places))
                card.Home = place;
            // What the child has found its place for stays there.
            var adrift = cards.FindAll(card => !HasDone(Laying(card.Place!)));
            Float(adrift, done);
            yield return Wait.All([.. adrift.Select(card => card.FlyHome())]);
            if (done == 0)
                Say(Sounds.patternInstruction, insteadOf: Moment.Task);
            foreach (var card in cards)
            {
                card.Touched += _ => Hush();
                card.PassedPlace += () => Sounds.SFX_KeyOverlap.Play();
                card.Landed = Land;
                card.Left = gone => Forget(Laying(gone.Place!));
                card.Floor = Cockpit.Air;
                gaps.ShineFor(card);
                // Who does so again and again needs help.
                if (IsPractice)
                    card.Strayed = () => Miss(isTold: false);
            }
            if (IsPractice)
                gaps.TakeOnlyTheirOwn(cards);
            Direct();
        }

        while (true)
        {
            yield return Offer(Wait.Until(() => gaps.TrueForAll(gap => !gap.IsFree)), PulseLoose, ShowTheWay);
            using (InputController.Disabled)
            {
                yield return Guide.Finishes();
                if (IsWhole)
                {
                    yield return Wait.For(Shine());
                    yield break;
                }
                yield return Wait.For(ReadOut());
                yield return Wait.For(SendBack());
            }
        }
    }

    void Hush()
    {
        FallSilent();
        advising?.Stop();
    }

    void Lay(IReadOnlyList<Item> pattern)
    {
        gaps.Clear();
        cards.Clear();
        board = Put("Board", new SpriteRenderer(Cockpit.Board) { Order = BoardOrder }, Cockpit.BoardDown);
        foreach (var (i, item) in pattern.Index())
        {
            var gap = new Gap(item, Cockpit.Gap, Cockpit.ShiningGap, BoardOrder + 1, Cockpit.Card);
            gaps.Add(board.Object.Put($"Gap {i}", gap, Cockpit.OnBoard(i, pattern.Count)));
            gap.Sized(Cockpit.Card.Size);
            var card = Put(
                $"Card {item.Text}",
                new Card(item, Cockpit.Card, InkOf(item), colours, gap.Middle),
                gap.Middle
            );
            card.PutInto(gap);
            card.Touched += _ => Sounds.keyTap.Play();
            cards.Add(card);
        }
    }

    // Of the second pattern, the crew puts on what it can get hold of. The third floats in a ring.
    void Float(List<Card> adrift, int done)
    {
        var loose = GameUtils.ShuffleList(adrift);
        if (done == 1)
            foreach (var (alien, hat) in new[] { captain, mate }.Zip(loose))
                Wear(alien, hat);
        else if (done > 1)
            foreach (var (i, card) in loose.Index())
                card.Object.Add(
                    new Ride(
                        card,
                        () => Cockpit.InWindow((float)Clock.Time * RoundInWindow + i * MathF.Tau / loose.Count)
                    )
                );
    }

    // It is ticklish about its new hat.
    static void Wear(Actor alien, Card hat)
    {
        hat.Object.Add(new Ride(hat, () => alien.PlaceOf("body") + Cockpit.AboveHead));
        hat.Touched += _ => Hop(alien);
    }

    // Shapes and numbers are told apart by their colours, too.
    Rgba? InkOf(StandardCurriculumData item) =>
        Lesson.Game.SkillContains("colour") && Rgba.TryParse(item.Colors.FirstOrDefault(), out var ink)
            ? ink
            : (Rgba?)null;

    Story ReadOut()
    {
        foreach (var gap in gaps)
        {
            if (gap.Piece is Card card)
                yield return card.Speak();
            yield return Wait.Seconds(0.12f);
        }
    }

    void Land(Piece card)
    {
        if (IsWhole || gaps.Exists(gap => gap.IsFree))
            Hit();
        else
            Miss(isTold: false);
        if (((Gap)card.Place!).IsRight)
            Note(Laying(card.Place));
        if (IsWhole)
            Right();
        Sounds.keyPlaced.Play();
        Direct();
    }

    string Laying(Place gap) => $"{gap.Object.Name} of {Done.Count}";

    void Direct()
    {
        foreach (var card in cards)
            card.Suits(
                gaps.Find(gap => gap.IsFree && card.Says(gap.Part)) ?? gaps.Find(gap => gap.IsFree),
                isRight: true
            );
    }

    // Each piece is read once more and lights up, higher and higher.
    Story Shine()
    {
        foreach (var gap in gaps)
        {
            Sounds.laser.Play();
            Particles.Burst(ParticleKind.Sparkles, gap.Middle);
            yield return ((Card)gap.Piece!).Speak();
        }
        Sounds.finalCorrect.Play();
        Sounds.TransitionPatternComplete.Play();
        yield return board.MoveTo(Cockpit.BoardDown, 0.6f).Eased(Ease.InBack);
        board.Object.Destroy();
    }

    Story SendBack()
    {
        List<Gap> wrong = gaps.FindAll(gap => !gap.IsRight);
        Sounds.wrongPiece.FromTake(0).Play();
        captain.Play("puzzled");
        foreach (var gap in wrong)
            gap.Piece!.PunchTurn(9, 0.6f);
        yield return Wait.Seconds(0.7f);
        Sounds.FlyBack.Play();
        yield return Wait.All([.. wrong.Select(gap => gap.Piece!.FlyHome())]);
        foreach (var gap in gaps.Except(wrong))
            gap.Piece!.Draggable = false;
        Direct();
        advising = StartRoutine(Advise());
        if (Misses < 2)
            yield break;
        Sounds.CorrectAnswerHighlight.Play();
        gaps.TakeOnlyTheirOwn(cards);
    }

    // The places tell what belongs there, until the child takes a piece; after a second time they go on showing it.
    Story Advise()
    {
        yield return Guide.Say(Moment.Miss);
        foreach (var gap in gaps)
        {
            if (gap.IsFree)
                gap.Tell(stays: Misses > 1);
            gap.Pulse();
            yield return gap.Part.Audio.PlayInTurn();
        }
    }

    Routine PulseLoose() => StartRoutine(Loose.PulseInTurn(Sounds.scaleUpDown));

    Routine ShowTheWay()
    {
        return StartRoutine(
            gaps.Find(gap => gap.IsFree) is { } gap && Loose.FirstOrDefault(card => card.Says(gap.Part)) is { } next
                ? next.ShownBy(Hand, gap)
                : Loose.PulseInTurn(Sounds.scaleUpDown)
        );
    }
}
