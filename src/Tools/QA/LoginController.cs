/*
 * Lets a tester log in, choose the screen to open, and set what the next trip and the home room
 * will bring. OnLoginClicked checks the two fields and starts LogIn, which asks the server, then
 * either loads the profile or seats a dummy user, and in both cases goes on to NextScreen.
 * UpdateMissionAreaSettings, ForceSetRurizuEvent and GoToSelectedScreen work without a login and
 * pass their choices on through saved data, static settings or the scene to load.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.Homeroom.Rurizu;
using Corvanta.MissionArea;
using Corvanta.Vadavizeza.Analytics;

namespace Corvanta.Vadavizeza;

/// <summary>
/// Logs a tester in without the family's screens. Whatever the server says, the way goes on: after a refusal as a trial
/// child.
/// </summary>
public sealed partial class LoginController : Component
{
    const string NextScreen = "AddressablesScreen";

    /// <summary>
    /// The order must match the options of selectScreenValue, because the list's index is looked up
    /// here, both for opening a screen and for the mission area's settings.
    /// </summary>
    static readonly string[] screens = ["FrontDoor", "HomeRoom", MissionAreaManager.SceneName];
    static readonly Rgba red = new(1, 0, 0);

    bool _disableLoginClick;

    public required TextField emailInput { get; init; }
    public required TextField passwordInput { get; init; }
    public required DropDown accentValue { get; init; }
    public required DropDown selectScreenValue { get; init; }
    public required DropDown rurizuEventValue { get; init; }
    public required TextRenderer notification { get; init; }

    string Accent => accentValue.Options[accentValue.Index];

    public static bool IsValidEmail(string email) => EmailPattern.IsMatch(email);

    public static bool IsValidPassword(string password) => password != "";

    /// <summary>For the next trip of the child who is playing.</summary>
    /// <param name="forcedArea">Below 0, the area comes by chance.</param>
    public static async Task UpdateMissionAreaSettings(string difficulty, int alignment, int forcedArea, int screen)
    {
        VadavizezasProgressionDataUtility.Save(new TransitionData { TransitionState = TransitionStates.FromLogin });
        // The flow data is set up here only if the mission area is the chosen screen, and before
        // its settings are saved.
        if (screens.IndexBounded(screen) == MissionAreaManager.SceneName)
            await DataSystem.InitializePlatformFlowData();
        // The difficulty must be the name of an AreaDifficulties value, or Enum.Parse throws. An
        // alignment of 1 puts the portal on the left, any other number does not. A forcedArea of 0
        // forces the first index, while -1 forces none.
        VadavizezasProgressionDataUtility.Save(
            new MissionAreaSettings
            {
                Difficulty = Enum.Parse<AreaDifficulties>(difficulty),
                PortalLeftAligned = alignment == 1,
                ForceSelectArea = forcedArea >= 0,
                SelectedAreaIndex = forcedArea,
            }
        );
    }

    public void OnLoginClicked()
    {
        if (_disableLoginClick)
            return;
        // Set only when both fields pass, so that a second click cannot start a second login,
        // while a tester with a rejected entry can correct it and click again.
        _disableLoginClick = IsValidEmail(emailInput.Text) && IsValidPassword(passwordInput.Text);
        if (_disableLoginClick)
            LogIn().Forget(this);
        else
            Notify("Invalid email/password", red);
    }

    /// <summary>Until the game is closed, the home room's next scare is the chosen one.</summary>
    public void ForceSetRurizuEvent()
    {
        // The list's places are cast to RurizuEventType, so its options must follow the enum's
        // order. A place at or beyond None leaves the event to chance and the three settings below
        // untouched.
        HomeRoomSettings.UseStaticRurizuParams = rurizuEventValue.Index < (int)RurizuEventType.None;
        if (!HomeRoomSettings.UseStaticRurizuParams)
            return;
        HomeRoomSettings.forceRurizuEvent = (RurizuEventType)rurizuEventValue.Index;
        HomeRoomSettings.percentChanceofRurizuStatic = 100;
        HomeRoomSettings.allowRurizuToAppearOnSameDay = true;
    }

    public void GoToSelectedScreen()
    {
        Open(screens.IndexBounded(selectScreenValue.Index)).Forget(this);

        // Before a login nobody is there to play.
        static async Task Open(string screen)
        {
            // Without game data the screen is prepared first, and the load waits until that is
            // done.
            if (DataSystem.AllGames.GameData is [])
                await Scenes.Prepare(screen);
            _ = Scenes.Load(screen);
        }
    }

    protected override void OnFirstFrame()
    {
        emailInput.Text = DataSystem.Email;
        passwordInput.Text = GameSettings.Current.TestPassword;
        Settings.SetInt(BackButton.QAKey, 0);
    }

    async Task LogIn()
    {
        Notify("Logging in", Rgba.White);
        var (success, answer) = (false, "");
        // The answer arrives through the callback, which fills the two locals. If it is not
        // called, they keep their first values and the login counts as refused.
        await Server.Instance!.Authenticate(
            emailInput.Text,
            passwordInput.Text,
            Accent,
            (isLoggedIn, text) => (success, answer) = (isLoggedIn, text)
        );
        // A success whose answer has no session_id is handled like a refusal, since the profile
        // cannot be asked for without it.
        if (success && FieldOf(answer, "session_id") is { } session)
        {
            await Server.Instance.SetProfileData($"?session_id={session}", Accent, callback: null);
            await VadavizezasProgressionDataUtility.SyncLocalDataWithServer();
        }
        else
        {
            Notify(GetErrorMessage(answer), red);
            // The dummy user is seated before the flow data is initialised, so that there is a
            // user by then.
            DataSystem.SeatDummyUser();
            await DataSystem.InitializePlatformFlowData();
        }
        _ = Scenes.Load(NextScreen);
    }

    static string GetErrorMessage(string answer) => FieldOf(answer, "error") ?? $"Unknown error - {answer}";

    static string? FieldOf(string answer, string name)
    {
        try
        {
            // Text that is not JSON, JSON that is not an object, and a missing field all give
            // null, so callers need only one check.
            return (JsonNode.Parse(answer) as JsonObject)?[name]?.ToString();
        }
        catch (System.Text.Json.JsonException)
        {
            return null;
        }
    }

    void Notify(string text, Rgba colour) => (notification.Text, notification.Colour) = (text, colour);

    [GeneratedRegex(@"[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+.[A-Za-z]{2,}")]
    static partial Regex EmailPattern { get; }
}
