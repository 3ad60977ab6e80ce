using System.Text.Json;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>What the island keeps on this device. The toys belong to all children of a family.</summary>
sealed class GameSaveData
{
    /// <summary>Bits of <see cref="showFUEFlags"/>.</summary>
    public const int Coding = 1;
    public const int Maths = 2;

    const string DATA_KEY = "GameData";

    public int currentLevel = 1;
    public int showFUEFlags;
    public float volumeSFX = 1;
    public float volumeMusic = 1;
    public int currentRemovedLayer;
    public bool goToZovo;
    public List<SerializeData> unlockedSpecialGifts = [];

    public static GameSaveData Load()
    {
        try
        {
            return RecordJson.Read<GameSaveData>(Settings.GetText(DATA_KEY, "{}")) ?? new();
        }
        catch (JsonException error)
        {
            Log.Warning($"The island's record cannot be read, and begins anew: {error.Message}");
            return new();
        }
    }

    public void Save() => Settings.SetText(DATA_KEY, RecordJson.Write(this));

    /// <summary>The child has been to this part of the island.</summary>
    public void HandleFUE(int area)
    {
        if ((showFUEFlags & area) == area)
            return;
        showFUEFlags |= area;
        Save();
    }

    /// <summary>A toy on the shelf.</summary>
    public sealed class SerializeData
    {
        public int SOCKET_ID = -1;
        public int ITEM_ID;
    }
}
