using Sounds = Corvanta.Dovodizudud.SyllableCollider.SyllableColliderAudioDB.Clips;

namespace Corvanta.Dovodizudud.SyllableCollider;

// One part of a word: what lies on the board, what is tried, and how the child is helped.
public abstract partial class ColliderGame
{
    bool hasHeardBoard;
    Routine? replaying;

    Story AskFor(Question question, int part)
    {
        SetOut(question, part);
        machine.SocketTouched = () => ShowGap(question, part);
        yield return Wait.All([.. board.Select((piece, i) => piece.ComeUp(after: i * 0.12f))]);
        machine.WaitFor(part);
        if (!hasHeardBoard)
            yield return Wait.For(ReadBoard());
        yield return Ask(StartRoutine(Find(question, part)), HopInTurn, ShowHand);
    }

    // The right piece is the first on the list, wherever it lies.
    void SetOut(Question question, int part)
    {
        dropped = null;
        var wanted = question.Wanted.Phonemes[part];
        List<(StandardCurriculumData Word, StandardPhonemeData Part)> choice = [(question.Wanted, wanted)];
        foreach (var other in question.Others)
            if (
                other.Phonemes.FindAll(piece => choice.TrueForAll(one => one.Part.Text != piece.Text))
                is [_, ..] fitting
            )
                choice.Add((other, fitting.Random()));
        var places = Enumerable.Range(0, choice.Count).ToList();
        places.Shuffle();
        foreach (var (i, (word, piece)) in choice.Index())
            board.Add(PutPiece(word, piece, places[i], Layout.BoardPlace(places[i], choice.Count)));
        foreach (var piece in board)
            (piece.DropTarget, piece.Role) = (machine.SocketObject, piece == board[0] ? CueRole.Wanted : CueRole.Wrong);
    }

    Piece PutPiece(StandardCurriculumData word, StandardPhonemeData part, int kind, Vector2 at)
    {
        var piece = pieceRoom.Put("Piece", new Piece(dressing, word, part, kind) { Machine = machine }, at);
        piece.Dropped += Take;
        piece.Touched += () => Answer(piece);
        return piece;
    }

    // A quick child brings it while the others are still being read.
    void Take(Piece piece)
    {
        if (dropped == null)
            dropped = piece;
        else
            piece.GoHome();
    }

    void Answer(Piece piece)
    {
        GetToKnow(piece);
        if (placed.IndexOf(piece) is >= 0 and var part)
            machine.Point(part);
        else
            machine.Call();
    }

    // Only once, and only until the child begins.
    Story ReadBoard()
    {
        hasHeardBoard = true;
        var hasBegun = false;
        foreach (var piece in board.OrderBy(piece => piece.Object.Position.X).TakeWhile(_ => !hasBegun))
            yield return Wait.Any(Wait.Seconds(piece.Say()), Wait.Until(() => hasBegun = Input.IsPressed));
    }

    Story Find(Question question, int part)
    {
        while (true)
        {
            yield return Wait.Until(() => dropped != null);
            replaying?.Stop();
            if (dropped == board[0])
                break;
            yield return Wait.For(Reject(dropped!, part));
            dropped = null;
        }
        Hit();
        var right = board[0];
        board.Remove(right);
        board.ForEach(piece => piece.FallAway());
        board.Clear();
        yield return Wait.For(Connect(right, part, question));
    }

    // The machine tries it, shows what it belongs to, and gives it back.
    Story Reject(Piece piece, int part)
    {
        using (InputController.Disabled)
        {
            yield return piece.MoveTo(machine.Socket(part), 0.25f);
            yield return Wait.All(machine.Show(part, piece.Word), Wait.Seconds(piece.Say()));
            yield return Wait.All(machine.Show(part, piece.Word, share: 0), piece.GoHome());
        }
        Miss();
        if (MissesNow == MissesBeforePointing)
            board[0].Hop().Times(3);
        if (MissesNow != MissesBeforeLeavingOne)
            yield break;
        foreach (var other in board.Skip(1))
            other.FallAway();
        board.RemoveRange(1, board.Count - 1);
    }

    Beat HopInTurn()
    {
        var inTurn = board.OrderBy(piece => piece.Object.Position.X).ToList();
        return Wait.All([.. inTurn.Select((piece, i) => piece.Hop(after: i * 0.3f))]);
    }

    // While the right one is being fitted, nothing lies on the board.
    Beat ShowHand() =>
        board is [var right, ..]
            ? Hand.Drag(right, to: machine.SocketObject.Position.AsVector2() + Vector2.UnitY)
            : Wait.Frame;

    // A tap on the machine says what it has, piece by piece, and then the whole word.
    void Replay(Question question)
    {
        Reply(Replaying());

        Story Replaying()
        {
            yield return Wait.For(ReadPlaced());
            yield return Tell(question.Wanted);
        }
    }

    // A tap on the open socket shows what of the picture is missing there, and what there is to choose from.
    void ShowGap(Question question, int part)
    {
        Reply(Showing());

        Story Showing()
        {
            yield return machine.Show(part, question.Wanted);
            yield return HopInTurn();
            yield return Wait.Seconds(0.4f);
            yield return machine.Show(part, question.Wanted, share: 0);
        }
    }

    void Reply(Story touch)
    {
        if (!AudioHandler.IsCurriculumPlaying() && !Guide.IsSpeaking && replaying is not { IsRunning: true })
            replaying = StartRoutine(touch);
    }
}
