using Corvanta.Utilities.FuePellix;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// Somebody shows a code. The child lays it out in blocks, and what it has laid is performed as it stands: right or
/// wrong, there is something to see.
/// </summary>
public abstract class CodeGame(string name, BaseAudioContainer sounds) : InGame(name, sounds)
{
    // Who is told more often stops listening.
    const int TimesToExplain = 2;

    // So often in a row a child may touch anything but blocks, and so often see the code again, before it is shown what
    // the blocks are for.
    const int StraysBeforeHand = 7;
    const int RepeatsBeforeHand = 2;

    // After so many misses a block comes by itself, and another one after each two more.
    const int MissesBeforeBlock = 4;

    static readonly AudioDB<PellixLines> pellixLines = new(table: "RobotRooPellix.AudioClips");

    IReadOnlyList<CodeQuestion>? codes;
    Routine? showing;
    Routine? solving;
    int blocksShown;
    int pressesBefore;
    int repeats;
    int startRemarks;
    int reminders;
    double toldAt = double.NegativeInfinity;
    double shownAt = double.NegativeInfinity;

    public sealed override IEnumerable<Question> Taught => codes ??= Draw(Invent);

    /// <summary>The board of the question that is asked.</summary>
    private protected CodeRow Row
    {
        get;
        set
        {
            field = value;
            FindBlocks();
            value.Tried = FindBlocks;
            // Whoever is called away finds the code as far as it had got.
            value.Kept = Recall(value.Mark);
            value.Changed = OnChanged;
        }
    } = null!;

    /// <summary>The child was called away from this very code: it has begun to lay it, and may go on at once.</summary>
    protected bool IsKnown { get; private set; }

    /// <summary>Without one, a full row starts by itself.</summary>
    private protected StartButton? Start { get; init; }

    private protected Tune Tune { get; } = new();

    /// <summary>At least the last block: it is nothing to praise a child for.</summary>
    protected bool IsLaidByHand { get; private set; }

    /// <summary>Somebody is just showing the code.</summary>
    protected bool IsShowing => showing is { IsRunning: true };

    /// <summary>The child is still building the code: only then does anybody say how that is done.</summary>
    protected bool IsBuilding => Row.IsAlive() && !Row.IsClosed;

    // It is the child's turn.
    bool IsLaying => solving is { IsRunning: true };

    /// <summary>For his words on a child's first visit.</summary>
    protected static IEnumerable<Asset> PellixNeeds => [pellixLines, GuidingPellix.AtStart];

    protected void PutPellixLines() => Put("Pellix's lines", new AudioHandler(pellixLines));

    private protected abstract IReadOnlyList<CodeQuestion> Invent();

    protected sealed override Story Play()
    {
        Object.Add(Tune);
        Start?.PressedTooSoon = ShowWhereBlocksBelong;
        PlayMusic();
        yield return Enter();
        foreach (var question in Questions.Cast<CodeQuestion>())
        {
            IsKnown = HasDone(question.Mark);
            yield return Wait.For(Present(question));
            UpdateFueStatus();
            if (IsKnown && Row.IsReady)
                AskForStart(isAgain: false);
            else if (IsKnown)
                ShowAgain(Guide.Say(Moment.Task));
            yield return solving = StartRoutine(Solve());
            yield return Wait.For(Rejoice(question));
        }
        yield return Wait.For(Celebrate());
        Finish();
    }

    protected abstract void PlayMusic();

    /// <summary>The code is shown, and the board comes, with its <see cref="Row"/>.</summary>
    private protected abstract Story Present(CodeQuestion question);

    /// <summary>What the child has laid is performed, and each block is told whether it was right.</summary>
    protected abstract Story Perform();

    /// <summary>It was another code: the board comes back for another try, while the child hears so.</summary>
    protected abstract Story Reopen();

    /// <summary>The code was right, and the board goes.</summary>
    private protected abstract Story Rejoice(CodeQuestion question);

    protected abstract Story Celebrate();

    /// <summary>By whoever knows the code.</summary>
    protected abstract Story ShowCode();

    /// <summary>Words for that, if nobody has asked for it.</summary>
    protected abstract void AnnounceAgain();

    /// <summary>The hand is about to bring a block: words for that.</summary>
    private protected virtual void OnBlockShown(Place place) { }

    /// <summary>All spaces are full, and the child waits: words for the start button.</summary>
    /// <param name="isAgain">Now the hand points to it, too.</param>
    protected virtual Beat AskForStart(bool isAgain) => Wait.Frame;

    /// <summary>Some space has no block yet, or a wrong one: words for that.</summary>
    protected virtual void AskForBlocks() { }

    protected virtual void ShowOpenPlaces() => Row.ShowOpenPlaces();

    /// <summary>The child asks whoever knows the code.</summary>
    protected void Repeat()
    {
        if (repeats++ < RepeatsBeforeHand || !IsLaying)
            ShowAgain();
        else
            ShowHow();
    }

    protected override void Update()
    {
        // While it is touched, the hand would leave at once.
        if (
            Input.Presses - pressesBefore >= StraysBeforeHand
            && !Input.IsPressed
            && IsLaying
            && !IsShowing
            && InputController.InputAvailable
        )
            ShowHow();
    }

    void FindBlocks() => (pressesBefore, repeats) = (Input.Presses, 0);

    /// <summary>The hand brings a block, or starts what is laid.</summary>
    protected void ShowHow()
    {
        FindBlocks();
        if (Hand.IsShowing)
            return;
        if (Row.IsReady && Start != null)
            ShowStart();
        else
            ShowBlock();
    }

    /// <summary>For who starts too soon, or takes a block elsewhere.</summary>
    protected void ShowWhereBlocksBelong()
    {
        if (!IsBuilding || Row.IsReady)
            return;
        ShowOpenPlaces();
        // Before that, somebody is about to say what it is all about. Who pounds on the button has been told.
        if (!IsLaying || Guide.IsSpeaking || Ducking.IsAnyoneHeard() || Clock.Time < toldAt + Patience.Thinking)
            return;
        toldAt = Clock.Time;
        AskForBlocks();
    }

    /// <summary>From its beginning, in place of what is just being shown.</summary>
    /// <param name="words">What is said before.</param>
    protected Beat ShowAgain(Beat? words = null)
    {
        StopShowing();
        return showing = StartRoutine(Showing(words));
    }

    /// <summary>The child has gone on.</summary>
    protected virtual void StopShowing()
    {
        showing?.Stop();
        Guide.LetsWatch = false;
    }

    private protected static SoundClip ClipOf(SoundEntry entry) => entry.Takes[0].InAccent(Accents.Current).Clip;

    /// <summary>The guide is glad of what the child has laid, if it is not saying anything else about the answer.</summary>
    protected Beat BeGlad()
    {
        if (!Guide.IsSpeaking && !IsLaidByHand)
            Guide.Say(Moment.Right);
        return Guide.Finishes();
    }

    // Blocks are put in order; to press a button, or to wake somebody, takes no such thought.
    protected override float TimeToThink =>
        IsBuilding && Start is not { IsAwake: true } ? Patience.Reading : Patience.Thinking;

    // Somebody who has laid a block need not know yet what a code is.
    protected override void OnUnderstood()
    {
        if (Row.IsAlive() && Row.IsSolved)
            base.OnUnderstood();
    }

    protected override string StepOf(LevelQuestion question) => $"{question.Number}";

    /// <summary>For testers: all codes count as found.</summary>
    [Operation]
    public void FinishGame()
    {
        foreach (var question in Due.ToList())
            Right(question);
        Finish();
    }

    // Who looks on has no eyes for the hand.
    Story Showing(Beat? words)
    {
        Guide.LetsWatch = true;
        if (words != null)
            yield return words;
        yield return Wait.For(ShowCode());
        (Guide.LetsWatch, shownAt) = (false, Clock.Time);
    }

    // What the hand was about to show belongs elsewhere now.
    void OnChanged()
    {
        NoteCode();
        if (Hand is { IsShowing: true, Acts: false })
            Hand.Withdraw();
    }

    void NoteCode() => Note(Row.Mark, Row.Kept);

    Story Solve()
    {
        while (true)
        {
            yield return Wait.For(Lay());
            // Whoever leaves during the performance has laid it all the same.
            if (Row.IsSolved)
                Right();
            else
            {
                Miss(isTold: false);
                Note(Row.Mark, Row.KeptAsJudged);
            }
            FallSilent();
            using (InputController.Disabled)
            {
                StopShowing();
                yield return Wait.For(Perform());
                if (Row.IsSolved)
                {
                    Row.Close();
                    yield break;
                }
                Guide.Say(Moment.Miss);
                yield return Wait.For(Reopen());
                // Before anybody is quicker with the next wrong one.
                if (Misses >= MissesBeforeBlock && Misses % 2 == 0)
                {
                    Row.LayNext();
                    IsLaidByHand = true;
                }
                NoteCode();
            }
            Row.PointsOut = Misses >= MissesBeforePointing;
            ShowAgain(Guide.Finishes());
        }
    }

    Story Lay()
    {
        while (true)
        {
            var changes = Row.Changes;
            var isReady = Row.IsReady;
            Start?.IsAwake = isReady;
            if (!isReady)
            {
                yield return Offer(Wait.Until(() => Row.Changes > changes), Remind, ShowBlock);
                IsLaidByHand = IsHelped;
            }
            else if (Start == null)
                yield break;
            else
            {
                var presses = Start.Presses;
                // The guide only knows how blocks are laid.
                Guide.IsHeldBack = true;
                var hasGoneOn = Wait.Until(() => Start.Presses > presses || Row.Changes > changes);
                yield return Wait.Any(hasGoneOn, Wait.Seconds(Patience.Thinking));
                if (!hasGoneOn.IsOver)
                    yield return Wait.Any(hasGoneOn, AskForStart(isAgain: false));
                startRemarks = 1;
                yield return Offer(hasGoneOn, ShowStart);
                Guide.IsHeldBack = false;
                if (Start.Presses > presses)
                    yield break;
            }
        }
    }

    // Now the code itself, now words about it.
    protected override Beat? ShowTask() => IsBuilding && !Row.IsReady && reminders++ % 2 == 0 ? Remind() : null;

    // Whoever has just seen the code, as after an error, needs it no second time.
    Beat Remind()
    {
        if (Clock.Time < shownAt + Patience.Thinking)
        {
            Row.Pulse();
            return Wait.Frame;
        }
        AnnounceAgain();
        return ShowAgain();
    }

    Beat ShowBlock()
    {
        if (Row.Next is not var (block, place))
            return Wait.Frame;
        if (blocksShown++ < TimesToExplain)
            OnBlockShown(place);
        return Hand.Drag(block, place.Object.Position.AsVector2());
    }

    Beat ShowStart()
    {
        if (startRemarks++ < Patience.Remarks)
            AskForStart(isAgain: true);
        return Hand.Tap(Start!);
    }
}
