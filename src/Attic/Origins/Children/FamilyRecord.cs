namespace Corvanta.OriginDataSystem;

/// <summary>The record of a family as the device kept it before the server did.</summary>
public static class FamilyRecord
{
    static string FamilyFile => Path.Combine(Folders.Data, "AppParentAndChildData.json");

    extension(DataSystemUtility)
    {
        /// <summary>Without such a record, one with an empty place for each child that a family may have.</summary>
        public static FamilyData.ParentData LoadAppParentAndChildData()
        {
            if (Files.Read(FamilyFile, RecordJson.Read<FamilyData.ParentData>) is { } found)
                return found;
            var family = new FamilyData.ParentData();
            for (var child = 0; child < Data.MAX_NO_OF_PROFILES_ALLOWED; child++)
                family.AllChildProfiles.Add(new());
            SaveAppParentAndChildData(family);
            return family;
        }

        public static void SaveAppParentAndChildData(FamilyData.ParentData family)
        {
            family.STRING_PASSWORD = "-1";
            Files.Save(FamilyFile, RecordJson.Write(family)).Forget();
        }
    }
}
