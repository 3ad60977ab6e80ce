namespace Corvanta.ProgressionSystem.Impl;

/// <summary>Loads what the classic half knows of a child, and lets go of it.</summary>
public static class ProgressionSystemSessionHandler
{
    /// <summary>Of the child that <see cref="Constants"/> name.</summary>
    public static void LoadProfileData()
    {
        if (!Progression.IsInitialized)
            ProgressionSystemAdapter.InitializeProgressionSystem();
        Log.Info("Progression System: Must load progression system data for user.");
        var folder = DataSystemUtility.GetChildIDPath();
        ProgressionSystemAdapter.LoadProfileData(folder);
        Rewards.LoadProfileData(folder);
    }

    public static void UnloadProfileData()
    {
        Progression.UnloadData();
        Rewards.UnloadProfileData();
    }
}
