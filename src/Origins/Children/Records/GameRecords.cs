namespace Zadarid.GameData.WorldData
{
    /// <summary>Where on the map the child is.</summary>
    public sealed class WorldData
    {
        public string Location = "";
        public string CurrentWorld = "";
        public bool IsNewLocationUnlocked;
    }
}

namespace Zadarid.GameData.Zeridodoz
{
    /// <summary>How far the child has come with sorting the island's rubbish.</summary>
    public sealed class ZeridodozGameData
    {
        public bool IsZeridOdozFirstTime { get; set; }
        public bool IsZeridodozEnd { get; set; }
        public bool IsZeridodozCleanDialogueDone { get; set; }
        public bool IsZeridodozCompleted { get; set; }
    }
}

namespace Zadarid.GameData.OpeningExperience
{
    /// <summary>How far the child has come with its first day in the classic half.</summary>
    public sealed class OpeningExperienceGameData
    {
        public bool IsOXCompleted { get; set; }
        public List<OXProgressionSavingAttribute> OxProgressionSavingAttributes { get; set; } = [];
    }

    public sealed class OXProgressionSavingAttribute
    {
        public string Name { get; set; } = "";
        public string Value { get; set; } = "";
    }
}

namespace Zadarid.GameData.DaderIravi
{
    public sealed class DaderIraviData
    {
        /// <summary>The child's grade when it last finished the bunny garden; 0 until then.</summary>
        public int IsDaderIraviCompleted { get; set; }
    }
}
