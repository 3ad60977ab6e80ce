/*
 * Builds the testers' login page and wires its widgets to a LoginController, which does the work.
 * The left side holds the fields, the accent and the message strip; the right side holds the lists
 * for the screen, the Rurizu event and the mission area. Both the "Open" button and the "Set"
 * button use the same screen list, so one choice serves both.
 */
using Corvanta.Look.Widgets;
using Corvanta.MissionArea;
using Corvanta.Tools;
using Corvanta.Vadavizeza.Analytics;

namespace Corvanta.Vadavizeza;

/// <summary>The testers' way in: a login on the left, and on the right what the next visit is to bring.</summary>
[Scene(SceneName), NeedsStartedGame]
public sealed class LoginScreen : Storyboard
{
    public const string SceneName = "LoginScreen";

    const float Left = 504;

    readonly Canvas canvas = new();

    protected override IEnumerable<Asset> Needs => [QAPaper.Sheet, Widget.Kit];

    protected override void Cast()
    {
        Put("Desk", new SpriteRenderer(QAPaper.Desk), Screen.Spot(0, 0));
        // LoginController.LogIn needs Server.Instance, so a server is put here unless one exists
        // already.
        if (Server.Instance == null)
            Put("Server", new Server());
        Put("Login", canvas);
        var strip = canvas.Put(
            "Notification",
            new Panel(800, 100),
            new Image { Colour = Colour.Ink },
            Canvas.Spot(Left, 1040)
        );
        // The controller's widgets are required at its creation, so they are built within the
        // initializer. The strip comes earlier because the notification is a label on it.
        var controller = Object.Add(
            new LoginController
            {
                emailInput = canvas.PutField("E-mail", Canvas.Spot(Left, 200), 800).Input,
                passwordInput = canvas.PutField("Password", Canvas.Spot(Left, 400), 800).Input,
                accentValue = canvas.PutDropDown("Accent", ["AUS", "UK", "US"], Canvas.Spot(Left, 600), 800),
                selectScreenValue = PutList("Screen", 170, "Front door", "Home room", "Mission area"),
                rurizuEventValue = PutList(
                    "Rurizu",
                    340,
                    "Under the carpet",
                    "Runs around",
                    "On the sill",
                    "Behind the desk",
                    "By chance"
                ),
                notification = strip.PutLabel(""),
            }
        );
        controller.passwordInput.IsSecret = true;
        // Place 4 is "By chance", the last option. It is set before the handler is attached, so
        // opening this screen leaves the home room's settings alone until the tester picks
        // something.
        controller.rurizuEventValue.SetQuietly(4);
        controller.rurizuEventValue.Changed += _ => controller.ForceSetRurizuEvent();
        PutButton("Log in", Left, 800, controller.OnLoginClicked);
        PutAreaSettings(controller.selectScreenValue);
        PutButton("Open", 1440, 1100, controller.GoToSelectedScreen);
        Object.Add(Cue.End());
    }

    void PutAreaSettings(DropDown screen)
    {
        var difficulty = PutList("Difficulty", 510, Enum.GetNames<AreaDifficulties>());
        // "On the left" must stay at place 1, which UpdateMissionAreaSettings takes for left.
        var door = PutList("Door", 680, "On the right", "On the left");
        var area = canvas.PutField("Area", Canvas.Spot(1270, 850), 300, "by chance").Input;
        // With digits alone no minus sign can be typed, which keeps negative numbers free to mean
        // "by chance".
        area.Accepts = char.IsAsciiDigit;
        // The widgets are read at the click, not when the button is built. An area of "3" is
        // passed as 3; an empty field or a number too large for an int fails to parse and becomes
        // -1, so the area comes by chance. The difficulty's caption is an enum name, as the
        // parsing on the other side demands.
        PutButton(
            "Set",
            1610,
            850,
            () =>
                LoginController
                    .UpdateMissionAreaSettings(
                        difficulty.Caption!.Text,
                        door.Index,
                        int.TryParse(area.Text, out var number) ? number : -1,
                        screen.Index
                    )
                    .Forget(this)
        );
    }

    DropDown PutList(string label, float y, params string[] options) =>
        canvas.PutDropDown(label, options, Canvas.Spot(1440, y), 640);

    void PutButton(string label, float x, float y, Action act) =>
        canvas.PutTextButton(label, Canvas.Spot(x, y), width: 300).Clicked.Add(act);
}
