using Corvanta.PetRoom;

namespace Corvanta.Zadarid.LostCompass;

/// <summary>The story's turning points.</summary>
public static class LostCompassEvents
{
    static bool HasSession => Progression.IsInitialized && Progression.HasLoadedData;

    /// <summary>From now on playing earns zore.</summary>
    public static void IntroComplete()
    {
        if (!HasSession)
            Log.Warning("[Progression System] Intro Complete called without a Progression System session!");
        else if (!Progression.IsStarted)
        {
            // The map room raises the first grade, which was only the way there.
            Progression.Grade = Math.Max(2, DataSystem.CurrentGrade);
            Progression.SetStarted();
        }
    }

    /// <summary>The key falls to bits again, and everything begins anew, a grade higher.</summary>
    public static void InitiateReplay()
    {
        if (!HasSession)
        {
            Log.Warning("[Progression System] Initiate Replay called without a Progression System session!");
            return;
        }
        Progression.FreshStart();
        PetSaveManager.ResetPetUserData();
        Rewards.MarkProgressionReplayed();
        DataSystem.GradeUpWithLevel();
    }
}
