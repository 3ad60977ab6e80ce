namespace Corvanta.PetRoom;

/// <summary>What the bunnies remember of a child: whom it has looked after most, and on which day it was last there.</summary>
static class Memories
{
    const int Nobody = -1;
    const int RoomForFlowers = 24;

    public static int Friend
    {
        get => Settings.GetInt(Key("PetFriend"), Nobody);
        set => Settings.SetInt(Key("PetFriend"), value);
    }

    /// <summary>So many it has been given, one a day. They all grow in the garden.</summary>
    public static int Flowers
    {
        get => Math.Clamp(Settings.GetInt(Key("PetFlowers"), 0), 0, RoomForFlowers);
        set => Settings.SetInt(Key("PetFlowers"), value);
    }

    /// <summary>True for the first one in a day.</summary>
    public static bool NoteVisit()
    {
        var today = (int)(Clock.Now.Date - DateTime.UnixEpoch).TotalDays;
        var isNew = Settings.GetInt(Key("PetVisit"), 0) != today;
        Settings.SetInt(Key("PetVisit"), today);
        return isNew;
    }

    static string Key(string of) => $"{of}_{Constants.USER_CHILD_PROFILE_ID}";
}
