namespace Corvanta.Zadarid.MiniMission;

/// <summary>The stored records of the mini-missions.</summary>
public static class Data
{
    public sealed class WorldState
    {
        public string WorldName = "";
        public bool IsGameCompleted;
        public bool HasGivenStamp;

        /// <summary>Of a map that is half mended: which of its pieces are in their places.</summary>
        public List<int> LaidPieces = [];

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
