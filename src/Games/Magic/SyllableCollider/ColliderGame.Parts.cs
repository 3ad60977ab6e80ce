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
        yield return Wait.All([.. board.Select((piece, i) => piece.ComeUp(after: i * 0.12f))]);
        machine.WaitFor(part);
        if (!hasHeardBoard)
            yield return Wait.For(ReadBoard());
        yield return Ask(StartRoutine(Find(question, part)), HopInTurn, ShowHand);
    }

    // The right piece is the first on the list, wherever it lies.
    void SetOut(Question question, int part)
    {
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
        piece.Dropped += taken => dropped = taken;
        piece.Touched += machine.Call;
        return piece;
    }

    // Only once, and only until the child begins.
    Story ReadBoard()
    {
        hasHeardBoard = true;
        var hasBegun = false;
        foreach (var piece in board.OrderBy(piece => piece.Object.Position.X).TakeWhile(_ => !hasBegun))
            yield return Wait.Any(Wait.Seconds(piece.Say() + 0.25f), Wait.Until(() => hasBegun = Input.IsPressed));
    }

    Story Find(Question question, int part)
    {
        dropped = null;
        while (true)
        {
            yield return Wait.Until(() => dropped != null);
            if (dropped == board[0])
                break;
            var wrong = dropped!;
            dropped = null;
            yield return Wait.For(Reject(wrong, part));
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
            yield return Wait.All(machine.Show(part, piece.Word), Wait.Seconds(piece.Say() + 0.3f));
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

    Beat ShowHand() => Hand.Drag(board[0], to: machine.SocketObject.Position.AsVector2() + Vector2.UnitY);

    // A tap on the machine says what it has, piece by piece, and then the whole word.
    void Replay(Question question)
    {
        if (!AudioHandler.IsCurriculumPlaying() && !Guide.IsSpeaking && replaying is not { IsRunning: true })
            replaying = StartRoutine(Replaying());

        Story Replaying()
        {
            yield return Wait.For(ReadPlaced());
            yield return Tell(question.Wanted);
        }
    }
}
