namespace Corvanta.HearMeVedud.Utilities;

public static class Utils
{
    public static void SetTagOnChildren(StageObject parent, string tag)
    {
        parent.Tag = tag;
        foreach (var child in parent.Children)
            SetTagOnChildren(child, tag);
    }

    /// <summary>What lies between the first two numbers, as far between the last two.</summary>
    public static float Remap(float value, float from1, float to1, float from2, float to2) =>
        (value - from1) / (to1 - from1) * (to2 - from2) + from2;
}
