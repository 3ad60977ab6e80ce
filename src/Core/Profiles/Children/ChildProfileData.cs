namespace Mirolune.ProfileSystem.Data;

/// <summary>One child as the server lists it.</summary>
public sealed class ChildProfileData
{
    /// <summary>Levels by game, as in "{GameA:1,GameB:3}".</summary>
    public string StemGameData { get; set; } = "";

    public int world_level { get; set; }

    public string picture { get; set; } = "";

    /// <summary>The key of all that is kept for this child.</summary>
    public string profID { get; set; } = "";

    public string name { get; set; } = "";

    public int age { get; set; }

    public string language { get; set; } = "";

    /// <summary>Minutes of play at a time.</summary>
    public int timeOut { get; set; }

    /// <summary>Where the child begins in the newer half.</summary>
    public string InitialStageAssigned { get; set; } = "";

    public string CurrentGrade { get; set; } = "";

    /// <summary>The half it plays: "Zadarid" or "Dovodizudud".</summary>
    public string CurrentPlatform { get; set; } = "";

    public int progression_level { get; set; }

    public int latestChildSession { get; set; }

    public int passport { get; set; }

    public string stampsCollected { get; set; } = "";

    public string difficulty { get; set; } = "";

    public int isCurrentWorldComplete { get; set; }

    public string data_id { get; set; } = "";

    /// <summary>1 if the kids-only screen comes first.</summary>
    public int launchKidOnlyScreen { get; set; }

    public List<string> readStories { get; set; } = [];

    public string reward { get; set; } = "";

    public int maxLevel { get; set; }

    public int level { get; set; }

    public int world { get; set; }
}
