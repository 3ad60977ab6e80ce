using System.Globalization;
using Sounds = Corvanta.Games.Beetles.CleanBotGame.CleanbotAudioDB;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A helper comes in and asks for one thing after the other. The child finds each on a line and brings it.</summary>
public abstract partial class CleaningGame(BaseAudioContainer sounds, string paper) : MiniGame(sounds, paper)
{
    const int MissesBeforeHelp = 3;
    const float BeforeItGoesByItself = 8;

    readonly List<Hanging> things = [];
    Hanging? asked;
    Hanging? brought;
    Routine? talk;
    int misses;
    int helperTaps;

    private protected IReadOnlyList<Hanging> Things => things;

    private protected abstract Actor Helper { get; }

    /// <summary>Where the helper stands while it asks.</summary>
    private protected abstract Vector2 HelperPlace { get; }

    /// <summary>Where it looks at what it has been brought.</summary>
    private protected abstract Vector2 CheckPlace { get; }

    private protected abstract Hanging Hang(Item word, Vector2 place);

    /// <summary>Folds the door away, or back.</summary>
    private protected abstract Tween TurnDoor(bool isOpen);

    /// <summary>Says only what is wanted.</summary>
    private protected abstract Story SayWord(Item word);

    /// <summary>What becomes of the right thing. So many have been brought before.</summary>
    private protected abstract Story Keep(Hanging thing, int number);

    private protected abstract Story Celebrate();

    /// <summary>By the name that the sound has in the table of the robot.</summary>
    private protected abstract void Ring(Sounds sound);

    private protected abstract Beat Speak(Sounds line);

    private protected abstract void FadeOut(Sounds sound);

    protected override void Learn(Lesson lesson)
    {
        foreach (var (place, word) in lesson.Wanted.Index())
        {
            var hook = WashingLine.Hook(place, lesson.Questions.Count);
            var thing = Put($"Thing {word.Text}", Hang(word, hook), hook);
            thing.Object.LocalScale = default;
            thing.Touched += Name;
            thing.Offered += Take;
            Put("Peg", new SpriteRenderer(WashingLine.Peg) { Order = 4 }, hook);
            things.Add(thing);
        }
    }

    protected override Story Play()
    {
        Ring(Sounds.BGM);
        yield return Enter();
        if (things is [])
        {
            Log.Warning("There is nothing to clean.", this);
            Back.OnBackToMissionArea();
            yield break;
        }
        yield return Wait.For(ComeIn());

        List<Hanging> order = [.. things];
        order.Shuffle();
        foreach (var (number, thing) in order.Index())
        {
            Analytics.CreateQuestion(thing.Word.Text, "", 0, "drag");
            Analytics.StartQuestion();
            yield return Wait.For(Fetch(thing));
            Analytics.CompleteQuestion(number, Accuracy(left: things.Count - number));
            if (number == 0)
                Analytics.RecordTapsForScreen1();
            Ring(Sounds.CorrectAnswer);
            yield return thing.FlyTo(CheckPlace);
            yield return Wait.For(Keep(thing, number));
        }

        Complete();
        Helper.Play("ask");
        yield return Speak(Sounds.ProgrammeComplete);
        yield return Wait.For(Celebrate());
        Finish();
    }

    /// <summary>Tapped, it says only the word, and the next time the whole request.</summary>
    private protected void Repeat()
    {
        Ring(Sounds.ClickTap);
        Helper.Play("ask");
        if (asked == null)
            return;
        Hush();
        talk = StartRoutine(Request(isWhole: ++helperTaps % 2 == 0));
    }

    Story ComeIn()
    {
        foreach (var thing in things)
        {
            Ring(Sounds.Popup);
            thing.Unfold();
            yield return Wait.Seconds(0.16f);
        }
        Ring(Sounds.ElevatorOpen);
        yield return TurnDoor(isOpen: true);
        Ring(Sounds.ArmFixBack);
        Helper.Play("sweep");
        yield return Helper.MoveTo(HelperPlace, 1.5f).Eased(Ease.InOutSine);
        Ring(Sounds.ElevatorClose);
        TurnDoor(isOpen: false);
        Helper.Play("idle");
        Ring(Sounds.CartoonSlide);
        Helper.Play("ask");
        yield return Speak(Sounds.HelpCleanBot);
    }

    Story Fetch(Hanging thing)
    {
        (misses, helperTaps, brought, asked) = (0, 0, null, thing);
        foreach (var other in Left)
            other.Ready(isWanted: other == thing);
        talk = StartRoutine(Request(isWhole: true));
        yield return Ask(Wait.Until(() => brought == thing), PulseAll, () => Show(thing));
        asked = null;
        Hush();
        Analytics.QuestionInteracted();
    }

    Story Request(bool isWhole)
    {
        if (isWhole)
        {
            Helper.Play("ask");
            yield return Speak(Sounds.CleanbotWants);
        }
        yield return Wait.For(SayWord(asked!.Word));
        if (isWhole)
            PulseAll();
    }

    void Hush()
    {
        talk?.Stop();
        FadeOut(Sounds.CleanbotWants);
    }

    IEnumerable<Hanging> Left => things.Where(thing => !thing.IsKept);

    string Accuracy(int left) => Math.Clamp(1 - misses / (float)left, 0, 1).ToString(CultureInfo.InvariantCulture);
}
