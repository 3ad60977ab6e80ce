namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>The loop with its lanterns. It lights the one whose segment she is flying.</summary>
public sealed partial class GameElements(VariableSettings settings) : Component
{
    const float StillInTheEar = 2.5f;

    /// <summary>Of the three rounds of a word. Each is as much smaller as the lanterns move inwards.</summary>
    public static readonly float[] ElementSizes = [1, 0.85f, 0.85f * 0.85f];

    readonly CurriculumDataSet[] curriculumBallSets = [new([180, 360]), new([110, 240, 360]), new([90, 180, 270, 360])];

    CurriculumBall? heard;
    double heardAt;

    public EnergyGirl EnergyGirl { get; set; } = null!;

    /// <summary>That of the word being played.</summary>
    public CurriculumDataSet Set { get; private set; } = null!;

    public List<CurriculumBall> CurriculumBalls => Set.CurriculumBalls;

    /// <summary>She is not on the loop, and no lantern answers her.</summary>
    public bool InTransition { get; set; } = true;

    /// <summary>The lantern that she flies to, or is passing.</summary>
    public CurriculumBall CurrentBall => CurriculumBalls[EnergyGirl.CurrentMoveSegment];

    public bool Holds(StandardCurriculumData word) => SetFor(word) != null;

    /// <summary>The place in the world of a point of the loop.</summary>
    public Vector2 PlaceAt(float degrees) => loop.ToWorld(new Vector3(Ring.At(degrees), 0)).AsVector2();

    /// <summary>Hangs up the lanterns of a word, around a loop that is still folded.</summary>
    /// <param name="size">Of its first round, or of a later one for who comes back to it.</param>
    public void PrepareQuestion(StandardCurriculumData word, int size)
    {
        Set = SetFor(word)!;
        Stowaway.Hide(word.Image);
        Object.LocalScale = DarkArea.Object.LocalScale = Vector3.One;
        loop.LocalScale = new Vector3(ElementSizes[size], ElementSizes[size], 1);
        foreach (var set in curriculumBallSets)
            for (var i = 0; i < set.Count; i++)
                set.CurriculumBalls[i].Object.IsOn = set.EnergyBolts[i].IsOn = set == Set;
        for (var i = 0; i < Set.Count; i++)
        {
            CurriculumBalls[i].Object.LocalPosition = new Vector3(PlaceOf(i, size), 0);
            CurriculumBalls[i].PrepareCurriculumBall(word.Phonemes[i]);
        }
    }

    /// <summary>The lanterns go out and draw closer together.</summary>
    public Beat Shrink(int size)
    {
        for (var i = 0; i < Set.Count; i++)
        {
            CurriculumBalls[i].Show(BallLook.Idle, 0.5f);
            CurriculumBalls[i].MoveTo(PlaceOf(i, size), 0.5f, local: true).Eased(Ease.InBack);
        }
        return loop.ScaleTo(ElementSizes[size], 0.5f).Eased(Ease.InBack);
    }

    /// <summary>She is flying past.</summary>
    public void HandlePlayBallAudio()
    {
        if (InTransition || CurrentBall.Look == BallLook.Lit)
            return;
        CurrentBall.Show(BallLook.Lit);
        // A finger that only hesitates need not hear it anew.
        if (CurrentBall == heard && Clock.Time < heardAt + StillInTheEar)
            return;
        (heard, heardAt) = (CurrentBall, Clock.Time);
        CurrentBall.Speak();
    }

    /// <summary>She has flown past: its star stays, and the one that she has reached jumps.</summary>
    public void HandlePreSegmentAdvancement()
    {
        CurrentBall.Show(BallLook.Complete);
        Set.EnergyBolts[(EnergyGirl.CurrentMoveSegment + 1) % Set.Count].PunchScale(0.6f, 0.5f, 4);
    }

    protected override void OnCreated()
    {
        PutPaper();
        EnergyGirl.EnergyGirlReleased += HandleStopBallAudio;
    }

    protected override void LateUpdate()
    {
        if (Object.IsOn && Set != null)
            CurriculumBalls.ForEach(ball => ball.MakeRoom(InTransition ? null : EnergyGirl.Place));
    }

    Vector2 PlaceOf(int ball, int size) => Ring.At(Set.MiddleOf(ball)) * ElementSizes[size];

    CurriculumDataSet? SetFor(StandardCurriculumData word) =>
        Array.Find(curriculumBallSets, set => set.Count == word.Phonemes.Count);

    // While she is led, only her own way is heard.
    void HandleTapOnCurriculumBall(CurriculumBall ball)
    {
        if (!EnergyGirl.Dragged)
            StartRoutine(ball.AnswerTap());
    }

    // Where she flies on by herself the lantern stays lit, or its sound would stutter.
    void HandleStopBallAudio()
    {
        if (!EnergyGirl.IsPastBound)
            CurrentBall.Show(BallLook.Idle);
    }
}
