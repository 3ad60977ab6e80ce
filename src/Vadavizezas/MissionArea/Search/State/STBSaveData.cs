using Corvanta.Dovodizudud.Scatterbots;

namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>Kept while a game is played, so that the same bot and the same place come back after it.</summary>
public sealed class STBSaveData : VadavizezasProgressionBase
{
    public string gameName = "";
    public List<STBHidingSpotData>? bots;
    public STBLastPickedBot? lastPickedBot;
    public List<Vector3Converter> parallaxPositionsConverted = [];

    /// <summary>
    /// The playing child's, if there is one, and only once. Whoever rescues its bot in the same frame changes both records
    /// in one stroke.
    /// </summary>
    public static STBSaveData? Take()
    {
        var record = VadavizezasProgressionDataUtility.Load<STBSaveData>();
        if (record.gameName == "")
            return null;
        VadavizezasProgressionDataUtility.Discard<STBSaveData>();
        return record;
    }

    public static List<Vector3> GetVector3ParallexPositions(List<Vector3Converter> stored) =>
        stored.ConvertAll(each => new Vector3(each.x, each.y, each.z));

    public void ConvertVector3ForSerialization(List<Vector3> positions) =>
        parallaxPositionsConverted = positions.ConvertAll(each => new Vector3Converter
        {
            x = each.X,
            y = each.Y,
            z = each.Z,
        });
}

/// <summary>The bot that offered the game.</summary>
public sealed class STBLastPickedBot
{
    public ScatterbotType scatterBotType;
    public SpotBotType botType;

    /// <summary>Chooses its colour.</summary>
    public int botIndex;
}

/// <summary>A place as it is stored.</summary>
public sealed class Vector3Converter
{
    public float x;
    public float y;
    public float z;
}
