namespace Corvanta.PetRoom;

/// <summary>All that is kept of a child's bunnies between two visits.</summary>
public sealed class PetSaveData
{
    /// <summary>One was given, and still hides.</summary>
    public bool IsItTimeToCatchBunny;

    /// <summary>Those that the child has, a hidden one among them.</summary>
    public int AvailableBunnies;

    /// <summary>Their kinds, the newest first.</summary>
    public List<int> ListBunnyType = [];

    public List<BunnyStatusLevelSaveData> ListBunnyStatus = [];
    public List<PoopsForSave> ListPoopsSaved = [];
    public float WaterLevel;
    public bool IsInNightMode;
}

public sealed class BunnyStatusLevelSaveData
{
    public float HungerLevel;
    public float PoopLevel;
    public float ThirstLevel;
}

public sealed class PoopsForSave
{
    public int Count;
    public Vector3 Position;
    public Vector3 ParentScale;
}
