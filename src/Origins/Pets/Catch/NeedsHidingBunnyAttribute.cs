using Corvanta.PetRoom;

namespace Corvanta.CatchThePet;

/// <summary>Opened by itself, the scene finds a child who has just been given a bunny.</summary>
public sealed class NeedsHidingBunnyAttribute : NeedsClassicChildAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        if (!PetSaveManager.IsItTimeToCatchBunny())
            BunnyList.SetBunnyToCatchForLevel(1);
    }
}
