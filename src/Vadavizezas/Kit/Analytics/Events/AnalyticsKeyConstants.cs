/*
 * Spells the property names under which AnalyticsManager and Identity file an event's values. The
 * spelling is not uniform: GameId and pouchColour break the snake_case of their neighbours, so
 * take a key from here and do not type it from habit.
 */
namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>The keys of the properties of the newer half's events.</summary>
public static class AnalyticsKeyConstants
{
    public const string Video = "video";
    public const string Name = "name";
    /// <summary>
    /// Also carries a video's name in the two skip button events, which videos and songs share.
    /// </summary>
    public const string Song = "song";
    public const string Profile_id = "profile_id";
    public const string SessionId = "session_id";
    public const string Age = "age";
    public const string CurrentPlatform = "current_platform";
    /// <summary>
    /// The place of the grade's letter in the alphabet, so "c" gives 3, or 0 where no single letter
    /// is known.
    /// </summary>
    public const string Grade = "grade";
    public const string Completed = "completed";
    /// <summary>
    /// Seconds of game time: whole ones in game_ended, with fractions in the reports of videos and
    /// songs.
    /// </summary>
    public const string Duration = "duration";
    public const string Auto = "auto";
    public const string Game = "game";
    public const string GameId = "GameId";
    public const string Pillars = "pillars";
    public const string GameplayDifficulty = "gameplay_difficulty";
    public const string VocabularyDifficulty = "vocabulary_difficulty";
    public const string DistractorDifficulty = "distractor_difficulty";
    public const string GameOptions = "game_options";
    public const string Theme = "theme";
    public const string Subjects = "subjects";
    public const string Competencies = "competencies";
    public const string Skills = "skills";
    public const string GameFunction = "game_function";
    public const string Vocabulary = "vocabulary";
    public const string QuestionText = "question_text";
    public const string Mechanic = "mechanic";
    public const string NoOfDistractors = "no_of_distractors";
    public const string QuestionCompleted = "question_completed";
    public const string Attempts = "attempts";
    public const string DurationPerQuestion = "duration_per_question";
    public const string Accuracy = "accuracy";
    public const string GameCompletions = "game_completions";
    public const string BotCollected = "bot_collected";
    public const string DurationGameCompletion = "duration_game_completion";
    public const string DurationFirstLegitimateTap = "duration_first_legitimate_tap";
    public const string TapsScreen1 = "taps_screen1";
    public const string LoadingGame = "loadinggame";
    public const string PouchColor = "pouchColour";
    public const string BotIndex = "bot_index";
    /// <summary>
    /// Filled from the device's screen type at the time of sending, or with empty text if there is
    /// no DeviceInfoService.
    /// </summary>
    public const string DeviceType = "signup_device_type";
}
