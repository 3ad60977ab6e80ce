/*
 * Gives events the exact text under which they are sent. AnalyticsManager passes these strings to
 * its Send methods, and its Show records pick three apiece for videos and songs. Some serve as
 * keys as well: the started codes of the home room and the mission area name timers, and two game
 * codes name marks in the settings, so a changed string reaches beyond the event itself.
 */
namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>The names of the newer half's events.</summary>
public static class AnalyticsEventCodes
{
    public const string VideoStarted = "video_started";
    public const string VideoProgress = "video_progress";
    public const string VideoEnded = "video_ended";
    public const string GamesOffered = "games_offered";
    public const string GamesChosen = "game_chosen";
    public const string GameNotChosen = "game_not_chosen";
    public const string GradeIncreased = "grade_increased";
    public const string VadavizezasEnded = "vadavizezas_ended";
    public const string LoadingGameStarted = "loadinggame_started";
    public const string LoadingGameEnded = "loadinggame_ended";
    public const string HomeRoomStarted = "homeroom_started";
    public const string HomeRoomEnded = "homeroom_ended";
    public const string MissionAreaStarted = "mission_area_started";
    public const string MissionAreaEnded = "mission_area_ended";
    public const string OpeningExperienceCompleted = "openingexperience_completed";
    public const string SongStarted = "song_started";
    public const string SongEnded = "song_ended";
    /// <summary>
    /// Sent as the progress report of a song that is still playing, every few seconds, not once
    /// when it is broken off.
    /// </summary>
    public const string SongNotCompleted = "song_notcompleted";
    public const string SkipButtonShown = "skipbutton_shown";
    public const string SkipButtonPressed = "skipbutton_pressed";
    public const string DoorOpens = "door_opened";
    public const string NameSelected = "name_selected";
    public const string FirstSlide = "first_slide";
    public const string FirstBotTap = "first_bot_tap";
    public const string FirstGameSelected = "first_game_selected";
    public const string OpeningExperiencePouchChosen = "openingexperience_pouch_chosen";
    public const string OpeningExperienceBotTapped = "openingexperience_bot_tapped";
    public const string OpeningExperienceGameChosen = "openingexperience_game_chosen";
    public const string OpeningExperienceGameEnded = "openingexperience_game_ended";
    /// <summary>
    /// Part of the settings key that IsFirstTime checks, so with a new text the event would go out
    /// again for children who have already had it.
    /// </summary>
    public const string TutorialShown = "tutorial_shown";
    public const string GameStarted = "game_started";
    public const string MechanicUnderstood = "mechanic_understood";
    public const string GameQuestion = "game_question";
    public const string GameEnded = "game_ended";
}
