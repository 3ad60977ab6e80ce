namespace Corvanta.Origin.VedudRedo;

// A child's first visit: it learns to hold the button, and says hello.
public sealed partial class VedudRedoGame
{
    const float LongestHello = 6;

    static string LearntKey => Constants.VEDUD_CHILD_PLAYED_TUTORIAL + Constants.USER_CHILD_PROFILE_ID;

    static string UnderstoodKey => $"VedudRedoMechanicsUnderstood{Constants.USER_CHILD_PROFILE_ID}";

    static bool IsLessonDue => Settings.GetInt(LearntKey) == 0;

    Story Teach()
    {
        yield return button.Come(step);
        yield return Wait.All(vedud.Play("wave"), Say(Dialogues.MakeFriends));
        if (!mic.IsDeaf)
            yield return Wait.For(SayHello());
        yield return Wait.For(AskFor(practice));
        vedud.Play("giggle");
        board.MoveUp();
        yield return button.Go();
        Settings.SetInt(LearntKey, 1);
        if (Settings.GetInt(UnderstoodKey) == 1 || IsHelped)
            yield break;
        Settings.SetInt(UnderstoodKey, 1);
        Report("mechanic_understood");
    }

    Story SayHello()
    {
        Say(Dialogues.TapAndHold);
        yield return Wait.For(Listen(LongestHello));
        yield return Wait.All(
            vedud.Play(taken!.HasVoice ? "giggle" : "puzzled"),
            Say(taken.HasVoice ? Dialogues.PowerfulVoice : Dialogues.SpeakLoudly)
        );
        vedud.Play("idle");
    }
}
