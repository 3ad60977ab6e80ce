namespace Corvanta.PetRoom;

/// <summary>Opened by itself, the garden finds a child that has as many bunnies as its name says.</summary>
public sealed class NeedsBunniesAttribute : NeedsClassicChildAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        BunnyList.SetBunnyToCatchForLevel(
            sceneName switch
            {
                PetRoomScene.First => 1,
                PetRoomScene.Full => BunnyList.Count,
                _ => 3,
            }
        );
        PetSaveManager.SetTimeToCatchBunny(false);
        Settings.SetInt(BunnyList.CATCH_NEW_PET, sceneName == PetRoomScene.WithNewcomer ? 1 : 0);
    }
}
