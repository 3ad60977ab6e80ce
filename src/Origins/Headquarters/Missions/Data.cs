namespace Corvanta.Zadarid.MiniMission;

/// <summary>The stored records of the mini-missions.</summary>
public static class Data
{
    public sealed class WorldState
    {
        public string WorldName = "";
        public bool IsGameCompleted;
        public bool HasGivenStamp;

        /// <summary>For that, the friend still has to give the child its piece of the treasure.</summary>
        public bool IsPieceDue;

        /// <summary>Of the map: which of its pieces are in their places.</summary>
        public Notebook Map = new();

        public WorldState() { }

        public WorldState(string worldName) => WorldName = worldName;
    }

    public sealed class StampWrapData
    {
        public List<StampData> stamps = [];
    }

    public sealed class StampData
    {
        public string stampName = "";
        public string timeStamp = "";

        public StampData() { }

        public StampData(string stampName, string timeStamp) =>
            (this.stampName, this.timeStamp) = (stampName, timeStamp);
    }
}
