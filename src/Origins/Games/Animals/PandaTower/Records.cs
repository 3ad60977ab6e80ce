namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>How often each child has come to the end of each tower. The file is only kept; nothing is played after it.</summary>
static class Records
{
    const string File = "game-saved-div-ado.txt";

    public static void Add(int level)
    {
        var path = Path.Combine(Folders.Data, File);
        var user = Files.Read(path, RecordJson.Read<UserData>) ?? new();
        var child = DataSystem.ChildID;
        var known = user.userData.Find(each => each.level == level && each.profileID == child);
        if (known == null)
            user.userData.Add(known = new SavedDivAdoSession { level = level, profileID = child });
        // A tower that falls is built again, and nobody loses.
        (known.successCount, known.failureCount) = (known.successCount + 1, 0);
        Files.Save(path, RecordJson.Write(user));
    }

    sealed class UserData
    {
        public List<SavedDivAdoSession> userData = [];
    }

    sealed class SavedDivAdoSession
    {
        public int level;
        public string profileID = "";
        public int successCount;
        public int failureCount;
    }
}
