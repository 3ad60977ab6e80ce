using Corvanta.HQ;

namespace Corvanta.ArtApp;

/// <summary>Opened by itself, the scene finds a child that has come so far, in the country whose art it shows.</summary>
public sealed class NeedsArtistAttribute : NeedsTravellerAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        if (Course.Find(sceneName) is { } course)
            GameConstantsTrainer.CURRENT_WORLD_NAME = course.World;
    }
}
