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

    /// <summary>Drawn by lot: from this kind on, the first that the child does not have is given next.</summary>
    public int NextBunnyType;

    public List<BunnyStatusLevelSaveData> ListBunnyStatus = [];
    public List<PoopsForSave> ListPoopsSaved = [];

    /// <summary>0, unless it is kept.</summary>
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
    public SavedVector Position = new();
    public SavedVector ParentScale = new();
}

public sealed class SavedVector
{
    public float x;
    public float y;
    public float z;

    public SavedVector() { }

    public SavedVector(float x, float y, float z) => (this.x, this.y, this.z) = (x, y, z);
}
