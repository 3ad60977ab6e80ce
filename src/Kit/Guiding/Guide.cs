namespace Corvanta.Kit;

/// <summary>
/// The friendly voice that leads a child through a game, in words of that scene's own. <see cref="PlayedGame"/> has it say
/// most of them by itself. It waits until nobody else speaks, and gives way to whoever does.
/// </summary>
/// <param name="lines">The scene's table; without one, it keeps silent but still knows how long the child has waited.</param>
/// <param name="spare">What a scene without words of its own for a moment says then.</param>
public sealed class Guide(SoundTable? lines, Func<Moment, SoundEntry?>? spare = null) : Component
{
    internal const float GivingWay = 0.07f;

    // Praise that would cut into the next word is better left out.
    const float BreathBeforePraise = 0.7f;
    const float BreathBeforeAdvice = 1.2f;

    // Longer than between two sounds of a word.
    const float Breath = 0.35f;
    const float LongestWait = 4;

    const float LongestHold = 3;
    const float FingersBreadth = 100;

    readonly SoundSource voice = new();
    readonly Dictionary<Vector2, (StageObject Thing, object Kind)> touched = [];
    readonly Dictionary<Moment, double> said = [];
    readonly List<Wording> bound = [];
    readonly Dictionary<SoundEntry, double> saidAt = [];
    GuideLine? line;
    Tween? givingWay;
    double lastPraise = double.NegativeInfinity;

    /// <summary>
    /// What the child is busy with, and is reminded of: <see cref="Moment.First"/>, Task or Paint. Saying one begins it.
    /// </summary>
    public Moment Phase { get; set; } = Moment.Task;

    /// <summary>For so many seconds nobody has spoken, and the child has left the open stage alone.</summary>
    public float Idle => Math.Min(Silence.Quiet, Silence.Untouched);

    /// <summary>Has a line begun, or is one waiting for its moment?</summary>
    public bool IsSpeaking => line is { IsOver: false };

    /// <summary>The child is being praised. A word that can wait lets that be heard.</summary>
    public bool IsPraising => line is { IsOver: false, IsHeard: true, Moment: Moment.Right };

    /// <summary>
    /// So long, in seconds, nobody has touched anything since the last word of what the child was asked.
    /// </summary>
    public float Untouched => Silence.Untouched;

    internal double LastTouch => Silence.LastTouch;

    /// <inheritdoc cref="Silence.IsAlone"/>
    public bool IsAlone => Silence.IsAlone;

    /// <summary>Until the next turn begins, it is that of the last one.</summary>
    internal Tutor Tutor { get; private set; } =
        new(Pupil.Next(), 0, static () => Patience.Thinking, 0) { IsOver = true };

    /// <summary>Another child plays from now on. It thinks for as long as it likes itself.</summary>
    public static void ForgetChild() => Pupil.Leave();

    /// <summary>The child was asked for something, and has not seen all the help yet that there is.</summary>
    public bool IsHelpClimbing => Tutor is { IsOver: false, IsAtTop: false };

    /// <inheritdoc cref="Tutor.IsHinting"/>
    public bool IsHinting => Tutor.IsHinting;

    /// <summary>While it is on, only the game itself decides what is said: <see cref="Say"/> speaks all the same.</summary>
    public bool IsHeldBack { get; set; }

    /// <summary>The hand did it: no word may say that the child has.</summary>
    internal Func<bool> IsHelped { get; set; } = static () => false;

    /// <summary>For a game that is steered: who holds a finger still for long does not know where to go.</summary>
    public bool TakesHoldingForWaiting { get; set; }

    /// <summary>While what the child is asked about is still on its way, watching it is no waiting.</summary>
    public bool LetsWatch { get; set; }

    internal static bool IsActing => Theatre.Keep<Earshot>().Guide is { IsDestroyed: false, Tutor.IsActing: true };

    /// <summary>Who was touched may say what it has to say. Only voices of a game's own need to ask.</summary>
    public static bool MayAnswer =>
        Theatre.Keep<Earshot>().Guide is not { IsDestroyed: false, Tutor: { IsOver: false, MayAnswer: false } };

    /// <summary>
    /// A word may be said part by part. Who goes on asking for it hears that, too, but not while there is help to be heard.
    /// </summary>
    public static bool MayRead => MayAnswer || Theatre.Keep<Earshot>().Guide is { IsHelpHeard: false };

    // What the guide says, or the letter or word of a hint.
    bool IsHelpHeard => IsSpeaking || IsHinting && AudioHandler.IsCurriculumPlaying();

    bool IsResting => TakesHoldingForWaiting && Input.Touches.All(static touch => touch.StillFor >= LongestHold);

    Silence Silence => field ??= new(() => IsAnotherHeard || voice.IsPlaying);

    // A word that waits for the end of a sentence is not heard yet, but comes next.
    bool IsAnotherHeard => AudioHandler.IsCurriculumPlaying() || Ducking.IsAnyoneHeard(except: voice);

    /// <summary>The table of a scene, by its name without blanks and signs.</summary>
    public static SoundTable? TableOf(string scene) =>
        SoundTable.IfThere($"Guide.{string.Concat(scene.Where(char.IsLetterOrDigit))}");

    public bool Knows(Moment moment) => lines?.Find($"{moment}") != null;

    public bool HasSaid(Moment moment) => said.ContainsKey(moment);

    /// <summary>
    /// As soon as nobody speaks. It is over when the words are, or at once where there are none; praise that finds no
    /// gap is dropped.
    /// </summary>
    public Beat Say(Moment moment)
    {
        // Who errs on and on has heard that, and is helped as soon as nobody speaks.
        if (
            moment == Moment.Miss
            && Tutor.Misses > Patience.Remarks
            && !IsTimeToRepeat(moment, Patience.BetweenReminders)
        )
            return Wait.Frame;
        Note(moment);
        if (moment == Moment.Right && IsHelped())
            return Wait.Frame;
        var fitting = bound.FindAll(each => each.Moment == moment && each.Holds());
        if (!fitting.Exists(each => each.IsAlone) && (lines?.Find($"{moment}") ?? spare?.Invoke(moment)) is { } usual)
            fitting.Add(new(moment, usual, () => !bound.Exists(each => each.RulesOut(moment))));
        var due = fitting.GroupBy(each => saidAt.GetValueOrDefault(each.Entry)).MinBy(group => group.Key)?.ToList();
        if (due == null)
            return Wait.Frame;
        var next = due.Count > 1 ? Chance.Pick(due) : due[0];
        saidAt[next.Entry] = Clock.Time;
        return Say(next.Entry, moment, next.Holds);
    }

    /// <summary>
    /// More words for a moment, which are true only while something holds. They and the usual ones take turns, so
    /// <c>Guide.Add(Moment.Again, "AgainEmpty", () => row.IsEmpty)</c> needs a row "AgainEmpty" in the scene's table.
    /// </summary>
    /// <param name="isAlone">While it holds, the usual ones are untrue.</param>
    public void Add(Moment moment, string name, Func<bool> holds, bool isAlone = false)
    {
        if (lines?.Find(name) is { } entry)
            bound.Add(new(moment, entry, holds, isAlone));
    }

    /// <summary>Other words for a moment, in place of what it was about to say.</summary>
    /// <param name="holds">For words about how things stand: asked when they would begin. If not, they are left out.</param>
    public Beat Say(SoundEntry entry, Moment moment, Func<bool>? holds = null)
    {
        if (Earshot.IsSpared)
            return Wait.Frame;
        if (line is { IsOver: false, IsHeard: false })
            line.Drop();
        return line = new GuideLine(entry, moment, Clock.Time + PatienceFor(moment), holds);
    }

    /// <summary>Until it has said what it wants to say. Words that would cut it off wait for this.</summary>
    public Beat Finishes() => Wait.While(() => IsSpeaking);

    /// <summary>Now and then; a child that is praised for everything stops listening.</summary>
    public void Praise()
    {
        if (IsHeldBack || Phase == Moment.First || Clock.Time - lastPraise < Patience.BetweenPraises)
            return;
        lastPraise = Clock.Time;
        Say(Moment.Right);
    }

    /// <summary>It counts as said: the game has words of its own for it.</summary>
    public void Note(Moment moment)
    {
        said[moment] = Clock.Time;
        Drop(moment);
        if (moment > Moment.Paint)
            return;
        Phase = moment;
        // What the child has gone past needs no words any more.
        if (line is { IsOver: false, IsHeard: false } && line.Moment <= Moment.Paint && line.Moment != moment)
            line.Drop();
    }

    /// <summary>If it has not begun yet, it is of no use any more.</summary>
    internal void Drop(Moment moment)
    {
        if (line is { IsOver: false, IsHeard: false } && line.Moment == moment)
            line.Drop();
    }

    /// <summary>Unless the game holds it back, or is saying it in its own words.</summary>
    internal Beat SayByItself(Moment moment) => IsHeldBack || AudioHandler.IsSentenceHeard ? Wait.Frame : Say(moment);

    /// <summary>The same, once in a game. What is held back is still to be said.</summary>
    internal Beat SayOnce(Moment moment) =>
        !IsHeldBack && said.TryAdd(moment, Clock.Time) ? SayByItself(moment) : Wait.Frame;

    /// <summary>What still invites somebody after so many words is silent.</summary>
    internal bool MaySpeak => !IsHeldBack && Silence.Signs < Patience.Remarks;

    internal bool MayRemind =>
        Knows(Moment.Again) && MaySpeak && IsTimeToRepeat(Moment.Again, Patience.BetweenReminders);

    /// <summary>Tells a child that has waited what there is to do. Only the task itself has other words for that.</summary>
    internal Beat Remind()
    {
        Silence.Note();
        said[Moment.Again] = Clock.Time;
        return SayByItself(Phase == Moment.Task ? Moment.Again : Phase);
    }

    internal void NoteRemark() => Silence.Note();

    /// <summary>The child is asked for something new: it has all the time again, from the last word on.</summary>
    internal void BeginTurn(Tutor tutor)
    {
        Silence.Ask();
        Tutor = tutor;
    }

    /// <summary>What was still to be said about the deed is no longer true.</summary>
    internal void EndTurn()
    {
        Tutor.End();
        if (line is { IsOver: false, IsHeard: false, Moment: Moment.Again or Moment.Miss or Moment.Help })
            line.Drop();
    }

    /// <summary>Goes with the hand, now and then. Its words are about the task, too.</summary>
    internal void Help()
    {
        if (Phase != Moment.Task || !MaySpeak || !IsTimeToRepeat(Moment.Help, Patience.BetweenOffersToHelp))
            return;
        Silence.Note();
        SayByItself(Moment.Help);
    }

    /// <summary>The child begins again, and has its time once more.</summary>
    internal static void LeaveAlone() => Theatre.Keep<Earshot>().Guide?.Tutor.LeaveAlone();

    /// <summary>The child has gone on, and what was being said is over.</summary>
    internal void FallSilent()
    {
        line?.Drop();
        GiveWay();
    }

    protected override void OnCreated()
    {
        Theatre.Keep<AudioDesk>().Words.Guide = Object.Add(voice);
        Theatre.Keep<Earshot>().Guide = this;
    }

    protected override void Update()
    {
        if (PauseMenuController.Pause)
            voice.Pause();
        else
            voice.Resume();
        var isAnotherHeard = IsAnotherHeard;
        var isTouched = Input.IsPressed && !PauseMenuController.Pause;
        Silence.Listen();
        var isBusy = isTouched && !IsResting || voice.IsPlaying || !InputController.InputAvailable;
        Tutor.Look(Clock.Delta, new(LetsWatch || IsHinting, isAnotherHeard, isBusy, Untouched, Nap.IsDue));
        if (isAnotherHeard && voice.IsPlaying)
            GiveWay();
        if (line is not { IsOver: false, IsHeard: false } next)
            return;
        if (IsTimeFor(next.Moment) && next.Holds)
        {
            givingWay?.Kill();
            next.Begin(voice);
        }
        else if (Clock.Time >= next.Latest || !next.Holds)
            next.Drop();
    }

    /// <summary>The child has touched something, and nothing has come of it yet. Ten quick taps are one.</summary>
    internal void NoteTouch()
    {
        if (Theatre.Keep<Burst>().IsSecond)
            return;
        var thing = Picking.Front(Input.Position)?.Object ?? Object;
        Tutor.Touch(thing, Cue.Answers.Exists(thing.IsWithin), KindOf(thing));
    }

    // What has come anew where the last one was taken is the same to a child.
    object KindOf(StageObject thing)
    {
        var place = Vector2.Round(Input.Position / FingersBreadth);
        var kind = touched.TryGetValue(place, out var last) && last.Thing.IsDestroyed ? last.Kind : thing;
        touched[place] = (thing, kind);
        return kind;
    }

    // Who is told the same at every turn stops listening.
    bool IsTimeToRepeat(Moment moment, float pause) =>
        !said.TryGetValue(moment, out var last) || Clock.Time - last >= pause;

    static float PauseBefore(Moment moment) => moment == Moment.Right ? BreathBeforePraise : Breath;

    static double PatienceFor(Moment moment) =>
        moment switch
        {
            Moment.First or Moment.Task or Moment.Paint or Moment.Done or Moment.Play => 30,
            Moment.Miss => 2,
            _ => LongestWait,
        };

    // Who tries again at once needs no advice.
    bool IsTimeFor(Moment moment) =>
        Silence.Quiet >= PauseBefore(moment) && (moment != Moment.Miss || Clock.Time >= LastTouch + BreathBeforeAdvice);

    void GiveWay()
    {
        if (givingWay is not { IsOver: false })
            givingWay = voice.FadeTo(0, GivingWay).Then(voice.Stop);
    }

    /// <summary>What may be said at a moment, and when it is true.</summary>
    sealed record Wording(Moment Moment, SoundEntry Entry, Func<bool> Holds, bool IsAlone = false)
    {
        public bool RulesOut(Moment moment) => IsAlone && Moment == moment && Holds();
    }
}
