namespace Corvanta.OriginDataSystem;

/// <summary>The classic half's stored records, and the names of its scenes.</summary>
public static partial class Data
{
    public const int LiteracyGameNeededToComplete = 6;
    public const int STEMGameNeededToComplete = 2;
    public const int MAX_NO_OF_PROFILES_ALLOWED = 8;

    /// <summary>A game of the catalogue.</summary>
    public sealed class Games
    {
        public const string Literacy = "Literacy";
        public const string STEM = "STEM";

        /// <summary>Its scene, after which the child's record of it is named too.</summary>
        public string Name = "";

        /// <summary>Any other than the two above is never graded.</summary>
        public string Subject = "";
    }

    /// <summary>A world of the catalogue.</summary>
    public sealed class Worlds
    {
        public string Name = "";

        /// <summary>The lowest grade at which it is open.</summary>
        public int UnlockAt;

        /// <summary>The scene of the game that is played there.</summary>
        public string Game = "";
    }

    /// <summary>What a child has done in one game.</summary>
    public sealed class Game
    {
        public string Name = "";

        /// <summary>Counted from 1.</summary>
        public int CurrentGrade = 1;

        /// <summary>One for each grade reached.</summary>
        public List<Grade> GradeList = [new()];

        public Grade GetGradeDataForCurrentGradeIndex() => GradeList[CurrentGrade - 1];
    }

    public sealed class Grade
    {
        /// <summary>Plays that were finished.</summary>
        public int Completed;

        public int Started;

        /// <summary>The next one's index.</summary>
        public int CurrentQuestion;

        public List<Question> QuestionList = [new() { Name = "WPID_1" }];

        /// <summary>What a game has to know of a level that was begun, beside the answers.</summary>
        public Notebook Notes = new();
    }

    public sealed class Question
    {
        public string Name = "";

        /// <summary>Right answers.</summary>
        public int Completed;

        public int WrongAttempts;
    }

    public sealed class ChildProfile
    {
        public string ChildID = "";

        /// <summary>At the last entry.</summary>
        public int ChildGrade = 1;

        public string CurrentLocation = "Australia";
        public string CurrentWorld = "AustraliaReef";
        public int CurrentSession;
        public JsonDateTime SessionStartTime;
        public JsonDateTime SessionStartDate;

        /// <summary>Days between the last two sessions; -1 before the first.</summary>
        public int LastPlayed = -1;

        public bool IsNewLocationUnlocked;
    }

    /// <summary>A moment as it stands in a file, to the second. One that cannot be read is today.</summary>
    public struct JsonDateTime
    {
        public string value;

        public static implicit operator JsonDateTime(DateTime time) => new() { value = $"{time}" };

        public static implicit operator DateTime(JsonDateTime stored) =>
            DateTime.TryParse(stored.value, out var time) ? time : Clock.Now.Date;
    }

    /// <summary>The child's trips on the map, the newest first.</summary>
    public sealed class ChildTravels
    {
        public string ChildID = "";
        public List<Travel> Travel = [];
    }

    /// <param name="from">The place left.</param>
    /// <param name="to">The place reached.</param>
    /// <param name="worldName">The world that the child was in.</param>
    public sealed class Travel(string from, string to, string worldName)
    {
        public string from = from;
        public string to = to;
        public string worldName = worldName;

        public Travel()
            : this("", "", "") { }
    }

    public sealed class HeroPointsAndLevels
    {
        public int Level;
        public int Kindness;
        public int Wisdom;
        public int Courage;
        public int Justice;
        public int Perseverance;
    }

    public sealed class LevelUpDataForHeroPoints
    {
        public int Level;
        public int Points;
    }

    /// <summary>The visits to scenes that the server has not heard of yet.</summary>
    public sealed class AnalyticsDataWrapper
    {
        public int currentSession;
        public string childId = "";

        /// <summary>When the activity began, in seconds since the start of the game.</summary>
        public float duration;

        /// <summary>The same for the session.</summary>
        public float totalDuration;

        public List<AnalyticsData> data = [];
    }

    /// <summary>One visit to a scene.</summary>
    public sealed class AnalyticsData
    {
        public string profId = "";
        public int session;
        public string time = "";
        public string activity = "";
        public string category = "";
        public string world = "";
        public string grade = "";
        public float duration;
        public float overall_duration;
        public string game_version = "1.91";
    }
}
