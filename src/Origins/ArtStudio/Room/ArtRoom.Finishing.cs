using Corvanta.Look.Widgets;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.ArtApp;

// The check mark, the signature, the frame, and the ways out.
public abstract partial class ArtRoom
{
    const float SecondsToLookAgain = 240;
    double openedAt;
    Beat? question;
    bool isAwaited;
    bool isLeaving;

    string Name => $"{Course.Name}_{Course.Activity}";

    static string LastOneKey => $"{Constants.USER_CHILD_PROFILE_ID}_LastArtwork";

    // The child has just finished one like it.
    bool IsLastOne => Settings.GetText(LastOneKey) == Name;

    void ShowSignature()
    {
        NoteTouch();
        choice.Close();
        if (isLeaving || Technique.IsClosed)
            return;
        if (!Technique.HasPlacedSomethingOnCanvas)
        {
            done.Shake(new Vector2(12, 0), 0.5f);
            davev.Say("Audio_Done_Start");
            return;
        }
        if (rewards.IsPlaying)
        {
            done.Nod();
            if (!isAwaited)
                StartRoutine(FinishAfterReward());
            return;
        }
        var isEarly = !Technique.IsComplete && Clock.Time - openedAt < SecondsToLookAgain;
        // Asked once. Whoever has heard it and taps again means it, however long it has thought about it.
        if (isEarly && question is not { IsOver: true })
        {
            question ??= AskForMore();
            return;
        }
        StartRoutine(Finish());
    }

    Beat AskForMore()
    {
        // Things that were found have their own colours.
        var isForColours = Tools.Any(tool => tool.IsColour && !Technique.colorUsedList.Contains(tool));
        // A picture may have a check mark of its own.
        hand.Tap(done);
        return davev.Say(
            isForColours ? Chance.Pick(["Audio_Done_Finished", "Audio_Done_AddAnythingElse"]) : "Audio_Done_Finished"
        );
    }

    // Nobody is cut short, and the child need not tap again.
    Story FinishAfterReward()
    {
        isAwaited = true;
        yield return Wait.Until(() => !rewards.IsPlaying && !Technique.IsBusy);
        isAwaited = false;
        ShowSignature();
    }

    Story Finish()
    {
        Technique.IsClosed = true;
        controls.Object.IsOn = false;
        davev.Exit();
        sounds.Play("SFX_DoneTap");
        yield return Wait.For(Technique.ClearAway());
        if (Technique.IsComplete)
            yield return Wait.For(Technique.PlayEndAnimation());
        var board = Put("Signature", new Signature(easel, davev, hand, sounds));
        yield return Wait.For(board.Ask());
        if (board.IsSigned)
        {
            isLeaving = true;
            yield return Wait.For(Hang(board));
            yield break;
        }
        board.Object.Destroy();
        controls.Object.IsOn = true;
        Technique.IsClosed = false;
    }

    // Only a picture that is on the disk counts, and only then is the unfinished one let go.
    Story Hang(Signature board)
    {
        yield return Wait.For(board.PutOnCanvas());
        yield return Wait.EndOfFrame;
        sounds.Play("SFX_Screenshot");
        var hanging = Exhibition.Hang(Course, easel.Photograph());
        yield return Wait.For(board.Frame());
        yield return Wait.For(hanging);
        if (hanging.Result is { } file)
        {
            yield return Wait.For(Technique.Forget());
            ActivityTracker.Current.UnlockActivity(Course.Technique, Course.Activity + 1);
            ActivityProgressRecorder.RecordArtAppCompletion($"{Course.Technique}");
            ArtReports.Ended(Course, Course.Activity, Clock.Time - openedAt, isFinished: true);
            ArtReports.Upload(file).Forget();
            Settings.SetText(LastOneKey, Name);
            ActivityScreen.NewPicture = file;
        }
        yield return Wait.For(board.Admire(Technique));
        LoadNextSceneWithCanvasFade(Course.Easels, BLUE);
    }

    void BackToActivityScreen()
    {
        choice.Close();
        if (isLeaving || Technique.IsClosed)
            return;
        isLeaving = true;
        ArtReports.Ended(Course, Course.Activity, Clock.Time - openedAt, isFinished: false);
        davev.Exit();
        LoadNextSceneWithCanvasFade(Course.Easels, BLUE);
    }
}
