namespace Corvanta.Vadavizeza.Curriculum;

public static partial class Data
{
    /// <summary>Who is playing on this device: "User.json".</summary>
    public sealed record User
    {
        /// <summary>Empty in the file: a session is stored in the protected store only.</summary>
        public string SessionID = "";

        public string Email = "";
        public string ChildId = "";
        public int SessionIndex;

        /// <summary>"AUS", "UK" or "US".</summary>
        public string Accent = "";

        /// <summary>The stage in which the child starts.</summary>
        public string Bucket = "";

        public string Name = "";
    }
}
