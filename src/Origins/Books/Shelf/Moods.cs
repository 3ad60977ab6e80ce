namespace Corvanta.PictureBooks;

/// <summary>How somebody looks, before the joints are turned.</summary>
static class Moods
{
    /// <param name="lx">Where the eyes look: 1 is to the right.</param>
    /// <param name="ly">1 is down.</param>
    public static Pose Mood(string eyes = "open", string mouth = "smile", float lx = 0, float ly = 0) =>
        new()
        {
            Eyes = eyes,
            Mouth = mouth,
            Lx = lx,
            Ly = ly,
        };
}
