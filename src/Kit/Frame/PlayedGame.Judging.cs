namespace Corvanta.Kit;

// What is asked, and how the child answers. Right and wrong are known here, and counted once.
public abstract partial class PlayedGame
{
    const double SecondsOfDeed = 4;

    List<Question>? agenda;
    Question? asked;
    Answering? begun;
    StandardCurriculumData? sought;
    IReadOnlyList<IChoice> offered = [];
    int mostOffered;
    bool isFound;
    bool hasAsked;
    int burstOfMiss = -1;
    double missedAt;

    /// <summary>For tests: the child has chosen something else than this.</summary>
    internal event Action<StandardCurriculumData>? Missed;

    /// <summary>For tests: so well it was known, as it is written down.</summary>
    internal event Action<Question, float?>? Answered;

    /// <summary>One thing is right now, and whatever else is chosen is wrong.</summary>
    internal bool IsChoosing => sought != null && !isFound;

    /// <summary>For tests: that thing.</summary>
    internal StandardCurriculumData? Sought => sought;

    /// <summary>For tests: as it would be written down now.</summary>
    internal float? ShareNow => asked == null ? null : Share(asked);

    /// <summary>For tests: so often something else was chosen, whatever was asked.</summary>
    internal int Errors { get; private set; }

    /// <summary>For tests: nobody can tell whether the child knows what is asked for now.</summary>
    internal bool WasShown => answering.WasShown;

    /// <summary>For tests: what is asked now was begun at an earlier visit.</summary>
    internal bool GoesOn { get; private set; }

    // What was tried at an earlier visit still counts.
    Answering answering => begun ??= Bookmark.Notes.Open ?? new();

    // Who touches the right one again and again knows which, and only sees how.
    bool HasChosenRight =>
        Tutor.Chosen is StageObject chosen && offered.Any(each => Means(each, sought) && chosen.IsWithin(each.Object));

    /// <summary>
    /// Whose deed it is: that of what comes right now, or did so last. All that is written down of a child goes by it, and
    /// nothing else may guess.
    /// </summary>
    public Doer DoneBy => Tutor.Pupil.DoneBy;

    /// <summary>What is asked now, until it is answered.</summary>
    public virtual Question? AskedNow => asked;

    /// <summary>From so many misses on, what is right is pointed out.</summary>
    protected virtual int MissesBeforePointing => 2;

    /// <summary>From so many on, the others step back.</summary>
    protected virtual int MissesBeforeLeavingOne => 3;

    /// <summary>So often the child has answered the question with something else.</summary>
    protected int Misses => answering.Misses;

    /// <summary>So often the child has done what the question had it asked for, and not the hand.</summary>
    protected int StepsByChild => answering.StepsByChild;

    /// <summary>One of those misses is written down already.</summary>
    protected bool IsMissKept => answering.MissesKept > 0;

    /// <summary>
    /// What the child is asked, one after the other. Each is timed, and counts as answered when the next is asked for, or
    /// sooner by <see cref="Right"/>.
    /// </summary>
    protected IEnumerable<Question> Questions
    {
        get
        {
            foreach (var question in Due.ToList())
            {
                Begin(question);
                yield return question;
                Right();
            }
        }
    }

    /// <summary>The same, each with its place among all that the child answers: the first is 0.</summary>
    protected IEnumerable<(int Number, Question Question)> NumberedQuestions
    {
        get
        {
            var before = Done.Count;
            return Questions.Select((question, number) => (before + number, question));
        }
    }

    /// <summary>What the game asks. Some have no room for all of their lesson.</summary>
    public virtual IEnumerable<Question> Taught => [];

    /// <summary>How often it is the child's turn to answer; some games put several questions into one.</summary>
    public virtual int TimesAsked => Taught.Count();

    /// <summary><see cref="Taught"/>, as it was when the first question was asked.</summary>
    protected IReadOnlyList<Question> Agenda => agenda ??= [.. Taught];

    /// <summary>For a game with an order of its own, in place of <see cref="Questions"/>.</summary>
    protected void Begin(Question question)
    {
        var name = NameOf(question);
        GoesOn = !hasAsked && answering.Of == name;
        if (!GoesOn)
            begun = new() { Of = name };
        (asked, hasAsked) = (question, true);
        (answering.Since, mostOffered) = (Clock.Time, 0);
        OnAsked(question);
    }

    /// <summary>
    /// "Which of these is it?" The game has <see cref="Judge"/> decide about each that the child chooses, and shows what
    /// becomes of it. After two misses the right one is pointed out; after three the others step back, and the hand
    /// brings it.
    /// </summary>
    protected Beat Ask(StandardCurriculumData wanted, IEnumerable<IChoice> among, params Func<Beat>[] hints) =>
        Ask(Seek(wanted, among), hints);

    /// <summary>The same without praise: for a game that shows, and says, itself how glad it is.</summary>
    protected Beat Offer(StandardCurriculumData wanted, IEnumerable<IChoice> among, params Func<Beat>[] hints) =>
        Offer(Seek(wanted, among), hints);

    /// <summary>The child has decided for this one. While nothing is asked, nothing is right, and nothing is counted.</summary>
    protected bool Judge(IChoice chosen)
    {
        if (sought == null || isFound)
            return false;
        answering.IsJudged = true;
        if (!Means(chosen, sought))
        {
            Missed?.Invoke(sought);
            Miss();
            return false;
        }
        (isFound, sought) = (true, null);
        ShowHelp(static _ => Help.None);
        foreach (var choice in offered)
            if (choice is Touchable thing)
                thing.Role = CueRole.Toy;
        Hit();
        return true;
    }

    /// <summary>
    /// For a child that leaves it to others: this one goes by itself where it belongs. It is found, but was not known.
    /// </summary>
    protected void Bring(IChoice wanted) => Bring(() => Judge(wanted));

    /// <summary>The same for a game that judges in a way of its own.</summary>
    protected void Bring(Action deed) => Tutor.Pupil.Bring(deed);

    /// <summary>The question is answered, which is kept at once: a child may leave before the next one.</summary>
    /// <param name="question">For a game that asks several at a time; if none, the one that is asked now.</param>
    protected void Right(Question? question = null)
    {
        if ((question ?? asked) is not { } answered)
            return;
        if (answering.Tries == 0 && DoneBy != Doer.Hand)
            NoteTry();
        // All its tries may be of an earlier visit.
        NotePlay(isAnswer: true);
        // Where nothing can be wrong, it may still have been left to the hand.
        var share = Share(answered) ?? (DoneBy == Doer.Hand ? 0 : null);
        OnAnswered(answered, share);
        Answered?.Invoke(answered, share);
        Tutor.EndQuestion();
        (answering.MissesKept, answering.WasShown) = (0, false);
        // Another one with this name does not go on from it.
        if (answered == asked)
            (asked, answering.Of) = (null, "");
    }

    /// <summary>Any of several would have done. The one that the child has found was asked, and no other.</summary>
    protected void RightWith(Question found)
    {
        asked = found;
        Right();
    }

    /// <summary>
    /// The child has chosen something else. That counts as a try, once for each of its deeds; nobody minds, and the next
    /// hint comes.
    /// </summary>
    /// <param name="question">As for <see cref="Right"/>.</param>
    /// <param name="isTold">The guide says so. Off, where the game does it at a moment of its own.</param>
    protected void Miss(Question? question = null, bool isTold = true)
    {
        // Whoever pounds on it has erred once, and who is still at it after a while has erred again.
        var burst = Theatre.Keep<Burst>().Number;
        if (burst == burstOfMiss && Clock.Time < missedAt + SecondsOfDeed)
            return;
        (burstOfMiss, missedAt) = (burst, Clock.Time);
        answering.IsJudged = true;
        answering.Misses++;
        Tutor.Miss();
        Errors++;
        NoteTry();
        if ((question ?? asked) is { } missed)
        {
            answering.MissesKept++;
            OnMissed(missed);
        }
        SaveDeeds();
        if (isTold)
            Guide.SayByItself(Moment.Miss);
        PointOut();
    }

    /// <summary>The child has done one of several things that the question wants. It counts as a try, and is right.</summary>
    protected void Hit()
    {
        answering.IsJudged = true;
        if (DoneBy == Doer.Hand)
            answering.DoneByHand++;
        else
        {
            answering.DoneByChild++;
            NoteTry();
            NotePlay(isAnswer: true);
        }
        Tutor.Advance(isRight: true);
        declined.Clear();
        SaveDeeds();
    }

    /// <summary>
    /// Which it is, the game has shown by itself, and not in a hint. Only who touches that one again and again knew it already.
    /// </summary>
    protected void NoteShown()
    {
        if (!HasChosenRight)
            NoteTold();
    }

    /// <summary>
    /// With so many misses nothing of a question was known: as many as <see cref="Ask(StandardCurriculumData, IEnumerable{IChoice}, Func{Beat}[])"/>
    /// had to choose from. A game that judges in a way of its own may know better.
    /// </summary>
    protected virtual int Chances(Question question) => mostOffered > 0 ? mostOffered : question.Others.Count + 1;

    /// <summary>How well it was answered, from 0 to 1, or none where nothing can be wrong.</summary>
    protected virtual float? Share(Question question) => answering.Share(Chances(question));

    /// <summary>For an answer of so many deeds: 1 if each was done once, and the less the more it took.</summary>
    protected float ShareOf(int deeds) => answering.ShareOf(deeds);

    protected virtual void OnAsked(Question question) { }

    /// <summary>For every answer, right or wrong.</summary>
    protected virtual void OnTried() { }

    protected virtual void OnMissed(Question question) { }

    protected virtual void OnAnswered(Question question, float? share) { }

    // In "dad", either d will do.
    static bool Means(IChoice choice, StandardCurriculumData? wanted) =>
        choice.Means == wanted
        || (wanted is { Text: not "" } && choice.Means.Text.Equals(wanted.Text, StringComparison.OrdinalIgnoreCase));

    // Nobody can tell any more whether the child knows which it is.
    void NoteTold()
    {
        Tutor.Pupil.SeeWhich();
        answering.WasShown = true;
        SaveDeeds();
    }

    void NoteTry()
    {
        answering.Tries++;
        NotePlay();
        OnTried();
    }

    Beat Seek(StandardCurriculumData wanted, IEnumerable<IChoice> among)
    {
        (sought, offered, isFound) = (wanted, [.. among], false);
        mostOffered = Math.Max(mostOffered, offered.Count);
        foreach (var choice in offered)
            if (choice is Touchable thing)
                thing.Role = Means(choice, wanted) ? CueRole.Wanted : CueRole.Wrong;
        return Wait.Until(() => isFound);
    }

    void PointOut()
    {
        if (sought != null && MissesNow >= MissesBeforePointing)
            ShowHelp(choice =>
                Means(choice, sought) ? Help.PointOut
                : MissesNow >= MissesBeforeLeavingOne ? Help.StepBack
                : Help.None
            );
    }

    void ShowHelp(Func<IChoice, Help> helpOf)
    {
        foreach (var choice in offered)
            if (choice is not Component { IsDestroyed: true })
                choice.Show(helpOf(choice));
    }
}
