using Corvanta.Look.Widgets;

namespace Corvanta.Origin.VedudRedo;

// A child's first visit, where it learns to hold the button and says hello; and what is kept of every visit.
public sealed partial class VedudRedoGame
{
    const float LongestHello = 6;

    Canvas? question;
    List<SoundSource> interrupted = [];

    static string LearntKey => Constants.VEDUD_CHILD_PLAYED_TUTORIAL + Constants.USER_CHILD_PROFILE_ID;

    static string UnderstoodKey => $"VedudRedoMechanicsUnderstood{Constants.USER_CHILD_PROFILE_ID}";

    static string GradeSuffix => $"{Constants.USER_CHILD_PROFILE_ID}{DataSystem.CurrentGrade}";

    static bool IsLessonDue => Settings.GetInt(LearntKey) == 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        DataSystem.IsComingFromProfileSelection = false;
        Settings.SetInt(Constants.VEDUD_COMPLETED + GradeSuffix, 0);
        Settings.SetInt(Constants.VEDUD_SKIP + GradeSuffix, 0);
        Settings.SetInt(Constants.VEDUD_VISITED, 1);
        PauseMenuController.OnSkip += AskBack;
    }

    protected override void OnDestroyed()
    {
        PauseMenuController.OnSkip -= AskBack;
        // The stars sing what is left of them.
        if (Way.LeadsTo != Ending)
            Voices.Kept.Clear();
        base.OnDestroyed();
    }

    Story Teach()
    {
        yield return button.Come(step);
        yield return Wait.All(Vedud.Play("wave"), Say(Dialogues.MakeFriends));
        if (!Mic.IsDeaf)
        {
            Say(Dialogues.TapAndHold);
            yield return Wait.For(Listen(LongestHello));
        }
        if (!IsDeaf)
        {
            var isHeard = Mic.Last.HasVoice;
            yield return Wait.All(
                Vedud.Play(isHeard ? "giggle" : "puzzled"),
                Say(isHeard ? Dialogues.PowerfulVoice : Dialogues.SpeakLoudly)
            );
        }
        yield return Wait.For(AskFor(practice));
        Report("step_completed");
        Vedud.Play("giggle");
        board.MoveUp();
        yield return button.Go();
        Settings.SetInt(LearntKey, 1);
        if (Settings.GetInt(UnderstoodKey) == 1 || IsHelped)
            yield break;
        Settings.SetInt(UnderstoodKey, 1);
        Report("mechanic_understood");
    }

    // That is soon tapped, and he then stays away from the map room until the next grade.
    void AskBack()
    {
        if (question.OrNone() != null)
            return;
        Report(AnalyticsSystemEventsConstantOrigins.VedudSkipPopupOpened);
        question = Put("Question", new Canvas { Order = ButtonsOrder + 1 });
        question.Object.Put("Dusk", Panel.Whole(), new Image { Colour = (Rgba)Colour.Ink with { A = 0.6f } });
        question.PutRoundButton(Sign.Home, Canvas.Spot(700, 600), Colour.Coral, radius: 120).Clicked.Add(Skip);
        var play = question.PutRoundButton(Sign.Play, Canvas.Spot(1180, 600), Colour.Leaf, CueRole.Wanted, radius: 170);
        play.Clicked.Add(ClimbOn);
        // He would talk on behind it.
        interrupted = Ducking.Speaking;
        interrupted.ForEach(voice => voice.Pause());
        Clock.Hold(question);
        question.StartRoutine(AwaitAnswer(play));
    }

    // Who has gone is asked no more often than elsewhere, and then only beckoned to.
    static Story AwaitAnswer(Button play)
    {
        for (var (signs, presses) = (0, Input.Presses); ; signs++)
        {
            if (presses != Input.Presses)
                (signs, presses) = (0, Input.Presses);
            play.PunchScale(0.1f, 0.8f, vibrato: 5).Unscaled();
            if (signs < Patience.Remarks)
                Dialogues.StayOrGo.Play();
            yield return Tween.Rest(play, Dialogues.StayOrGo.GetClipLength() + Patience.BetweenReminders).Unscaled();
            yield return Wait.While(() => PauseMenuController.Pause);
        }
    }

    void ClimbOn()
    {
        question!.Object.Destroy();
        Dialogues.StayOrGo.Stop();
        interrupted.ForEach(voice => voice.Resume());
    }

    void Skip()
    {
        ClimbOn();
        if (IsFromMapRoom)
            Settings.SetInt(Constants.VEDUD_SKIP + GradeSuffix, 1);
        Report(AnalyticsSystemEventsConstantOrigins.VedudSkipPressed);
        Way.Leave();
    }
}
