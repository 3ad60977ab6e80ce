using System.Globalization;
using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Look.Paper;

namespace Corvanta.Vadavizeza;

/// <summary>
/// The storyboard of a game of the newer half: a <see cref="PlayedGame"/> with a cover, the lesson and the analytics
/// handler. Its story begins with <see cref="Enter"/> and ends with <see cref="PlayedGame.Finish"/>.
/// </summary>
/// <param name="sounds">Its table, as in <c>new AudioDB&lt;PondAudioDB&gt;()</c>.</param>
/// <param name="paper">The colour of its cover.</param>
[NeedsPlayer]
public abstract class MiniGame(BaseAudioContainer? sounds = null, string paper = Colour.Teal) : PlayedGame(sounds)
{
    /// <summary>What the child is asked. It is there before the story begins.</summary>
    public Lesson Lesson { get; private set; } = Lesson.None;

    public override IEnumerable<Question> Taught => Lesson.Questions;

    /// <summary>How it is answered, for the analytics: "tap", "drag", "trace" or "song".</summary>
    protected virtual string Mechanic => "tap";

    /// <summary>A question as the analytics call it.</summary>
    protected virtual string Describe(Question question) => question.Wanted.Text;

    public BackButton Back { get; private set; } = null!;

    public AnalyticsHandler Analytics { get; private set; } = null!;

    /// <summary>Pulls the cover away. If the curriculum has sent the game back, the story goes no further.</summary>
    protected Beat Enter() =>
        Back.IsLeaving ? Wait.Until(() => false) : StartRoutine(FadeInOutController.FadeInOnEnterGame());

    /// <summary>
    /// For what opens by itself once it has called often enough and nobody has touched anything, such as a present. Where the
    /// last step was already done for nobody, it waits like any task.
    /// </summary>
    /// <param name="call">It wiggles, from the last word on.</param>
    protected Beat OfferOrGoOn(Beat deed, Func<Beat> call)
    {
        return Offer(Wait.Any(deed, StartRoutine(Calling())));

        Story Calling()
        {
            yield return Wait.While(() => Ducking.IsAnyoneHeard());
            var presses = Input.Presses;
            // Who plays with something else for so long has seen it call.
            var latest = Clock.Time + Patience.LongestPlay;
            for (
                var calls = 0;
                !deed.IsOver && (Nap.IsDue || calls < Patience.CallsBeforeOpening && Clock.Time < latest);
                calls++
            )
            {
                yield return call();
                yield return Wait.Seconds(Patience.BetweenCalls);
                if (Input.Presses != presses)
                    (calls, presses) = (0, Input.Presses);
            }
            if (!deed.IsOver)
                Bring(Nap.NoteStep);
        }
    }

    /// <summary>The lesson has come; nobody has had a first frame yet. For games that prepare their questions.</summary>
    protected virtual void Learn(Lesson lesson) { }

    protected sealed override WayOut CastHalf(Canvas buttons)
    {
        Analytics = Put("Analytics", new AnalyticsHandler());
        Put("Lesson", new LessonListener(Take));
        Put("Entry", new FadeInOutController(Put("Entry cover", new PaperCover(paper))));
        Back = BackButton.PutOn(buttons, Put("Exit cover", new PaperCover(paper)));
        Back.Leaving += Announce;
        return Back;
    }

    protected sealed override void OnAsked(Question question)
    {
        Announce();
        Analytics.StartQuestion();
    }

    protected sealed override void OnTried() => Analytics.QuestionInteracted();

    protected sealed override Bookmark Bookmark => Lesson.Game.Mark;

    // With the last answer the game is won, whenever the child leaves.
    protected sealed override void OnAnswered(Question question, float? share)
    {
        Analytics.CompleteQuestion(PlaceInReport(question), share?.ToString(CultureInfo.InvariantCulture) ?? "");
        Lesson.Game.Mark.Add(NameOf(question));
        // Only one of both is written: nobody finds a game in which all is done, and which is not won.
        if (Due.Any())
            Lesson.Game.Mark.Save();
        else
            Complete();
    }

    protected sealed override void OnHinted() => Lesson.Game.ApplyTutorialShown();

    protected sealed override void OnUnderstood() => Lesson.Game.ApplyMechanicUnderstood();

    protected sealed override void OnCompleted()
    {
        Lesson.Game.Mark.Close();
        Analytics.CompleteGame(answeredBefore: Lesson.Game.Mark.FoundDone);
    }

    /// <summary>Its place among those of the analytics. Some games ask the same several times.</summary>
    protected virtual int PlaceInReport(Question question)
    {
        var asked = Agenda
            .Index()
            .Where(each => each.Item.Wanted == question.Wanted)
            .Select(each => each.Index)
            .ToList();
        return asked.Find(number => Analytics.Questions[number].QuestionCompleted == 0) is var open and > 0
            ? open
            : asked[0];
    }

    void Take(Lesson lesson)
    {
        Lesson = lesson;
        Guard.Run(Learn, lesson, this);
        BuiltIn.Need<IOutdoors>().ComeAlong(Object.Scene);
    }

    // Also for a child that leaves before the first one.
    void Announce()
    {
        if (Analytics.Questions.Count > 0)
            return;
        foreach (var each in Agenda)
            Analytics.CreateQuestion(
                Describe(each),
                string.Join(',', each.Others.Select(other => other.Text)),
                each.Others.Count,
                Mechanic
            );
    }
}
