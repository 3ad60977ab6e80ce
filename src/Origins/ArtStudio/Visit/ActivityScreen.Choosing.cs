/*
 * Decides what follows a tap on an easel, on the way home or on the gallery. The flag isLeaving is
 * shared by all these ways and is raised before a scene is loaded, so that only the first one
 * counts.
 */
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.ArtApp;

// Where a tap leads.
public sealed partial class ActivityScreen
{
    void ChooseActivity(EaselInPark easel)
    {
        hand.Hide();
        sounds.Play("SFX_Tap");
        if (isLeaving || choice.IsOpen)
            return;
        // A locked easel only answers and leads nowhere, so isLeaving stays down and other easels
        // can still be tapped.
        if (easel.IsLocked)
        {
            easel.ShakeCloth();
            davev.Say(Lines["Audio_ActivitySelection_Locked"]);
        }
        else if (easel.HasOldWork)
            StartRoutine(AskOldOrNew(easel));
        else
            StartRoutine(LoadTech(easel.Activity));
    }

    Story AskOldOrNew(EaselInPark easel)
    {
        yield return Wait.For(choice.Ask(easel.Activity, easel.Paint));
        // No answer means the question was closed, as GoToMenu does, and the child stays in the
        // park.
        if (choice.Answer is not { } isOld)
            yield break;
        ArtRoom.PutsOldAway = !isOld;
        yield return Wait.For(LoadTech(easel.Activity, isOld));
    }

    Story LoadTech(int activity, bool isOld = false)
    {
        isLeaving = true;
        Course.Activity = activity;
        // Going on with an old picture is not reported as a new start.
        if (!isOld)
            ArtReports.Started(Course, activity);
        yield return davev.Say(Line("AfterPicking"));
        LoadNextSceneWithCanvasFade(Course.Name, BLUE);
    }

    void GoToGallery() => Leave(Gallery.SceneName);

    void GoToMenu()
    {
        if (choice.IsOpen)
            choice.Close();
        else
            Leave(ArtMenu.SceneName);
    }

    void Leave(string scene)
    {
        if (isLeaving)
            return;
        isLeaving = true;
        ArtMenu.IsWayOut = scene == ArtMenu.SceneName;
        LoadNextSceneWithCanvasFade(scene, BLUE);
    }
}
