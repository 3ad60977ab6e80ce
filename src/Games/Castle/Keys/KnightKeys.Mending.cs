using Sounds = Corvanta.Games.Castle.KeysGame.NakedKnightAudioDB;

namespace Corvanta.Games.Castle.KeysGame;

// A key is heard as a whole, falls apart, and is put together again.
public sealed partial class KnightKeys
{
    const string NextHint = "NumberOrderHint";

    static readonly Sounds[] numberHints =
    [
        Sounds.numberHint1,
        Sounds.numberHint2,
        Sounds.numberHint3,
        Sounds.numberHint4,
        Sounds.numberHint5,
    ];

    BrokenKey key = null!;
    Routine? judging;
    Routine? advising;

    Story MendKey(Chest chest, int opened)
    {
        var question = chest.Question;
        using (InputController.Disabled)
        {
            Sounds.cameraZoomIn.Play();
            dark.ShowDarkBackground();
            var parts = PartsOf(question);
            // In a row of numbers, colours would mean nothing.
            var inks = Lesson.Game.Competency.StartsWith("Number Order") ? [] : Lesson.ColoursOfParts(question);
            key = Put("Key", new BrokenKey(lair, chest, parts, inks, colours), Lair.BoardUp);
            key.Asked += Remind;
            Sounds.slideDown.Play();
            yield return key.MoveTo(Lair.BoardPlace, 0.9f).Eased(Ease.OutBack);
            yield return SayWord(question);
            yield return Wait.For(key.ReadOut());
            Sounds.burst.Play();
            Particles.Burst(ParticleKind.Dust, Lair.BoardPlace);
            hero.Play("surprise");
            var laid = key.Pieces.FindAll(piece => HasDone(Laying((Gap)piece.Place!)));
            yield return key.Burst(except: laid);
            laid.ForEach(piece => piece.Draggable = false);
            Sounds.bounce.Play();
            LetThievesIn(opened);
            if (opened == 0 && laid is [])
                Say(cracks.Random(), insteadOf: Moment.Task);
            if (IsPractice)
                key.Gaps.TakeOnlyTheirOwn(key.Pieces);
            foreach (var piece in key.Pieces)
            {
                piece.Floor = Lair.Floor;
                piece.Touched += _ => Hush();
                key.Gaps.ShineFor(piece);
                piece.PassedPlace += () => Sounds.SFX_KeyOverlap.Play();
                piece.Landed += Judge;
                // Who does so again and again needs help.
                if (IsPractice)
                    piece.Strayed = () => Miss(isTold: false);
            }
            Direct();
        }

        yield return Offer(Wait.Until(() => key.IsWhole), PulsePieces, ShowTheWay);
        yield return judging;
        advising?.Stop();
        using (InputController.Disabled)
        {
            yield return Guide.Finishes();
            yield return Wait.For(key.ReadOut());
            yield return SayWord(question);
            Sounds.particleBurst.Play();
            Particles.Burst(ParticleKind.Confetti, Lair.BoardPlace);
            hero.Play("eager");
            Sounds.cameraZoomOut.Play();
            dark.HideDarkBackground();
            Sounds.KeySlideDown.Play();
            yield return Wait.For(key.FlyIntoLock());
            Sounds.ChestSlideUp.Play();
            Sounds.unlock.Play();
            key.Vanish();
        }
    }

    // Out of the first chest, or out of the sand. They take a piece of the second key, and all of the third.
    void LetThievesIn(int opened)
    {
        foreach (var piece in key.Loose.Take(opened < 2 ? opened : key.Pieces.Count).ToList())
        {
            Sounds.moths.Play();
            Put("Thief", new Thief(lair, piece, InFrontOfDark + 1), piece.Home + lair.ThiefBelow);
        }
    }

    static Beat SayWord(Question question) =>
        question.Wanted.Audio == null ? Wait.Frame : question.Wanted.Audio.PlayInTurn();

    void Direct()
    {
        foreach (var piece in key.Pieces)
            piece.Suits(key.GapFor(piece), isRight: true);
    }

    // Touched, the head of the key says its word again. Rows of numbers have a hint in its place, each time another one.
    void Remind()
    {
        Sounds.keyTap.Play();
        if (!InputController.InputAvailable || Ducking.IsAnyoneHeard())
            return;
        if (chosen!.Question.Wanted.Audio is { } word)
        {
            word.PlayCurriculum();
            PulsePieces();
            return;
        }
        var next = Settings.GetInt(NextHint);
        Say(numberHints.IndexBounded(next));
        Settings.SetInt(NextHint, (next + 1) % numberHints.Length);
    }

    void Hush()
    {
        FallSilent();
        advising?.Stop();
        Sounds.keyTap.Play();
    }

    void Judge(Piece piece)
    {
        Sounds.keyPlaced.Play();
        var gap = (Gap)piece.Place!;
        if (!gap.IsRight)
        {
            judging = StartRoutine(SendBack(piece));
            return;
        }
        Hit();
        Note(Laying(gap));
        if (key.IsWhole)
            Right();
        Sounds.keyMatch.Play();
        Particles.Burst(ParticleKind.Sparkles, gap.Middle);
        gap.Keep();
        foreach (var _ in key.Pieces.Where(static other => other.WakeUp()))
            Sounds.FadeIn.Play();
        // It may have fallen asleep on its way there.
        piece.Draggable = false;
        Direct();
    }

    string Laying(Gap gap) => $"Piece {key.Gaps.IndexOf(gap)} of {Bookmark.Answered.Count}";

    Story SendBack(Piece piece)
    {
        var gap = piece.Place!;
        Miss(isTold: false);
        Sounds.wrongPiece.FromTake(0).Play();
        yield return Wait.For(piece.Refuse(Sounds.FlyBack));
        Direct();
        // The child has laid another one there meanwhile.
        if (!gap.IsFree)
            yield break;
        if (MissesNow >= MissesBeforeLeavingOne)
            LeaveOnly(piece);
        else if (!Piece.IsAnyHeld)
            advising = StartRoutine(Advise());
    }

    void LeaveOnly(Piece piece)
    {
        Sounds.CorrectAnswerHighlight.Play();
        ((Card)piece).Glows = true;
        piece.WakeUp();
        foreach (var other in key.Loose.Where(other => other != piece && !other.IsHeld).ToList())
            other.FallAsleep();
    }

    // All places tell in turn what belongs there, until the child takes another piece; after a second miss they go on
    // showing it.
    Story Advise()
    {
        yield return Guide.Say(Moment.Miss);
        foreach (var gap in key.Gaps)
        {
            if (gap.IsFree)
                gap.Tell(stays: MissesNow == 2);
            gap.Pulse();
            yield return gap.Part.Audio.PlayInTurn();
        }
    }

    Routine PulsePieces() => StartRoutine(key.Loose.PulseInTurn(Sounds.scaleUpDown));

    // From the beginning, as far as the pieces are still there.
    Routine ShowTheWay()
    {
        var next = key.Loose.OrderBy(piece => key.Gaps.IndexOf(key.GapFor(piece)!)).FirstOrDefault();
        return StartRoutine(
            next != null && key.GapFor(next) is { } gap
                ? next.ShownBy(Hand, gap)
                : key.Loose.PulseInTurn(Sounds.scaleUpDown)
        );
    }
}
