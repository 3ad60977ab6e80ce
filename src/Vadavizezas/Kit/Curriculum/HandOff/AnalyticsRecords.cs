namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Which game was played, and at what level.</summary>
public sealed class SessionData
{
    public string Game = "";
    public string ProfileId = "";
    public string Theme = "";
    public string Stage = "";
    public string Pillars = "";
    public string Subject = "";
    public string Competency = "";
    public string Skill = "";
    public string GameFunction = "";
    public string GameplayDifficulty = "";
    public string CurriculumDifficulty = "";
    public string DistractorDifficulty = "";
    public string VocabularyDifficulty = "";
    public string Vocabulary = "";
}

public static partial class Data
{
    /// <summary>How one play of a game went.</summary>
    public sealed class AnalyticsData
    {
        public string Email = "";
        public int Session;
        public string Date = "";
        public SessionData SessionData = new();
        public int DurationOverall;
        public int DurationGameCompletion;
        public int DurationFirstLegitimateTap;
        public int BotCollected;
        public int GameCompletion;
        public int TapsForScreen1;
        public List<Question> Questions = [];
        public bool SentToServer;
    }

    /// <summary>How one question went.</summary>
    public sealed class Question
    {
        public string QuestionText = "";
        public string Distractors = "";
        public string Mechanic = "";
        public int NoOfDistractors;
        public int QuestionCompleted;
        public int DurationPerQuestionFirstGameCompletion;
        public float AccuracyFirstGameCompletion;
        public string Accuracy = "";
        public int Attempts;
    }
}
