using Sounds = Corvanta.Dovodizudud.SyllableCollider.SyllableColliderAudioDB.Clips;

namespace Corvanta.Dovodizudud.SyllableCollider;

// One part of a word: what lies on the board, what is tried, and how the child is helped.
public abstract partial class ColliderGame
{
    Routine? replaying;
    Routine? telling;
    Routine? trying;
    Piece? tried;

    Story AskFor(int number, int part)
    {
        var question = Words[number];
        var right = SetOut(question, part);
        machine.SocketTouched = () => ShowGap(question, part);
        machine.WaitFor(part);
        telling = StartRoutine(Present(number, isFirst: part == (IsGiven(question) ? 1 : 0)));
        yield return Offer(right.Means, board, HopInTurn, () => ShowHand(right));
        if (part == question.Parts.Count - 1)
            Right();
        else
            Note(Finding(part, number));
        GiveBack();
        replaying?.Stop();
        board.Remove(right);
        board.ForEach(piece => piece.FallAway());
        board.Clear();
        yield return Wait.For(Connect(right, part, question));
        PraiseChild();
    }

    static string Finding(int part, int number) => $"Part {part} of {number}";

    /// <summary>Answers with the right one.</summary>
    Piece SetOut(Question question, int part)
    {
        List<(StandardCurriculumData Word, StandardPhonemeData Part)> choice =
        [
            (question.Wanted, question.Wanted.Phonemes[part]),
        ];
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
        board.ForEach(piece => piece.DropTarget = machine.SocketObject);
        return board[0];
    }

    // What there is to do is said when there is something to do it with, and all pieces are read once: as long as the child
    // has not begun. To whoever comes back, the guide says it by itself.
    Story Present(int number, bool isFirst)
    {
        if (!HasBegun)
            Guide.Note(Moment.Task);
        var presses = Input.Presses;
        var inTurn = board.OrderBy(piece => piece.Object.Position.X).ToList();
        yield return Wait.All([.. inTurn.Select((piece, i) => piece.ComeUp(after: i * 0.12f))]);
        if (isFirst && number == 1 && doneBefore == 0)
            Guide.Say(Moment.Task);
        if (!isFirst || number > 0 || Input.Presses != presses)
            yield break;
        yield return Greet();
        foreach (var piece in inTurn)
            if (Input.Presses == presses)
                yield return piece.Say();
    }

    Piece PutPiece(StandardCurriculumData word, StandardPhonemeData part, int kind, Vector2 at)
    {
        var piece = pieceRoom.Put("Piece", new Piece(dressing, word, part, kind, colours) { Machine = machine }, at);
        piece.Dropped += Try;
        piece.Touched += () => Answer(piece);
        return piece;
    }

    // Also while another one is still being tried, or while it is told what to do: who does it hears no more of that.
    void Try(Piece piece)
    {
        telling?.Stop();
        voice.Stop();
        GiveBack();
        if (!board.Contains(piece))
            piece.GoHome();
        else if (!Judge(piece))
            trying = StartRoutine(TryOut(tried = piece, placed.Count));
    }

    // The machine shows what it belongs to, and gives it back.
    Story TryOut(Piece piece, int part)
    {
        yield return piece.MoveTo(machine.Socket(part), 0.25f);
        yield return Wait.All(machine.Show(part, piece.Word), piece.Say());
        GiveBack();
    }

    // Or the child has taken it out again.
    void GiveBack(bool isInHand = false)
    {
        if (tried is not { IsDestroyed: false } piece)
            return;
        tried = null;
        trying?.Stop();
        machine.Show(placed.Count, piece.Word, share: 0);
        piece.Darken();
        if (!isInHand)
            piece.GoHome();
        if (MissesNow < MissesBeforeLeavingOne)
            return;
        var others = board.FindAll(each => each.Role == CueRole.Wrong && (each != piece || !isInHand));
        others.ForEach(other => other.FallAway());
        board.RemoveAll(others.Contains);
    }

    void Answer(Piece piece)
    {
        if (piece == tried)
            GiveBack(isInHand: true);
        if (placed.IndexOf(piece) is >= 0 and var part)
            machine.Point(part);
        else
            machine.Call();
    }

    Beat HopInTurn()
    {
        var inTurn = board.OrderBy(piece => piece.Object.Position.X).ToList();
        return Wait.All([.. inTurn.Select((piece, i) => piece.Hop(after: i * 0.3f))]);
    }

    Beat ShowHand(Piece right) => Hand.Drag(right, to: machine.SocketObject.Position.AsVector2() + Vector2.UnitY);

    // A tap on the machine says what it has, piece by piece, and then the whole word.
    void Replay(Question question)
    {
        // Once it has them all, it does so by itself.
        if (placed.Count < question.Parts.Count)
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
