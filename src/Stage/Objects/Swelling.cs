namespace Corvanta.Stage;

/// <summary>
/// Makes a thing larger or smaller for a while. Whoever else changes its size meanwhile has the say: it swells from there.
/// </summary>
public struct Swelling
{
    Vector3 resting;
    Vector3? shown;

    /// <summary>Shows it so many times as wide and high as it is by itself.</summary>
    public void Show(StageObject thing, float times)
    {
        if (thing.LocalScale != shown)
            resting = thing.LocalScale;
        thing.LocalScale = resting * new Vector3(times, times, 1);
        shown = thing.LocalScale;
    }
}
