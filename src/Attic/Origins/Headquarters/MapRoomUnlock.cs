namespace Corvanta.HQ;

/// <summary>The film that opens the map room for the first time. The globe introduces itself, so nobody asks for it yet.</summary>
public static class MapRoomUnlock
{
    static readonly LoadSceneWithCanvasFadingLoader mapRoomUnlockScene = new("UnlockingMapRoomEvent_Timeline");

    public static bool IsFirstTimeMapRoomStart => Settings.GetInt(Key) == 0;

    static string Key => $"FirstTimeMapRoom{Constants.USER_CHILD_PROFILE_ID}";

    public static void GoToMapRoomUnlockScene()
    {
        Settings.SetInt(Key, 1);
        mapRoomUnlockScene.LoadScene();
    }
}
