namespace Corvanta.Core;

/// <summary>The names of the scenes that have opened so far in place of another. Those beside one are no place to go back to.</summary>
public interface ISceneHistory
{
    /// <exception cref="ArgumentOutOfRangeException">There is none yet.</exception>
    string GetCurrentSceneName();

    /// <summary>The one before the current one.</summary>
    /// <exception cref="ArgumentOutOfRangeException">There is none yet.</exception>
    string GetLastSceneName();

    /// <summary>A copy, the oldest first.</summary>
    string[] GetHistoryStack();
}
