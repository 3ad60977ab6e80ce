using Corvanta.Dovodizudud.Utilities;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The room to which the child goes next. It gets ready unseen, and one that fails to is tried once more.</summary>
sealed class RoomAhead(string name)
{
    const int Tries = 2;

    SceneLoad? load;

    /// <summary>None until it has opened.</summary>
    public Scene? Scene => load?.Scene;

    public void GetReady()
    {
        if (load is not { Failed: false })
            load = Bundles.SceneManager.LoadSceneAsync(name, LoadMode.Additive, null, activateOnLoad: false);
    }

    /// <summary>Beside the others. Afterwards there is a <see cref="Scene"/>, or the child must go another way.</summary>
    public Story Open()
    {
        TimeTracker.StartTrack(name);
        try
        {
            for (var tries = 0; tries < Tries && Scene == null; tries++)
            {
                GetReady();
                yield return load?.Activate() ?? Wait.Frame;
            }
        }
        finally
        {
            TimeTracker.StopTrack(name);
        }
    }
}
