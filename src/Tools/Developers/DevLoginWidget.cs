/*
 * Keeps one login with a child's number and a scene, and opens that scene with or without logging
 * in. Cast builds the card, and Recall fills it from the last run. "Log in" stores what was typed
 * and then passes it to DirectSceneLoader's static login; "Go on" skips all that and has the
 * loader on the stage open the chosen scene.
 */
using System.Globalization;
using Corvanta.Base;
using Corvanta.Look.Widgets;
using Corvanta.MissionArea;

namespace Corvanta.DevTools;

/// <summary>A developer's own login, remembered from run to run, and a scene to begin with.</summary>
[Scene("DevLogin"), NeedsStartedGame]
public sealed class DevLoginWidget : Storyboard
{
    public const string KeyUsername = "DevLoginWidget_Username";
    public const string KeyPassword = "DevLoginWidget_Password";
    public const string KeyChildIndex = "DevLoginWidget_ChildIndex";
    public const string KeyScene = "DevLoginWidget_Scene";

    /// <summary>
    /// Made without options, so its LoadScene opens the scene straight away and does not try to log
    /// in.
    /// </summary>
    readonly DirectSceneLoader _bootstrapper = new();
    TextField _inputFieldUsername = null!;
    TextField _inputFieldPassword = null!;
    TextField _inputFieldChildIndex = null!;
    DropDown _dropdownScenes = null!;
    TextRenderer status = null!;

    protected override IEnumerable<Asset> Needs => [Widget.Kit];

    // The classic half's, as soon as it has them.
    static List<string> ScenesOnOffer =>
        [
            .. DirectSceneLoader
                .MainScenes.Concat(["HomeRoom", MissionAreaManager.SceneName])
                .Where(Theatre.Current.Options.Repertoire.Contains),
        ];

    public void OnButtonContinueFlowClicked()
    {
        _bootstrapper.Scene = _dropdownScenes.Caption!.Text;
        _bootstrapper.LoadScene();
    }

    /// <summary>Without a child's number nothing is stored.</summary>
    public void OnButtonLoginClicked()
    {
        // " 2 " is read as 2, while an empty field or "two" stops here without a word. A number
        // the family does not have, such as 0, gets through and is turned down after the login.
        if (!int.TryParse(_inputFieldChildIndex.Text.Trim(), CultureInfo.InvariantCulture, out var child))
            return;
        var (username, scene) = (_inputFieldUsername.Text.Trim(), _dropdownScenes.Caption!.Text);
        Settings.SetText(KeyUsername, username);
        // The password goes to the protected store, apart from the other three, and is kept
        // untrimmed. Recall must read it from the same store.
        ProtectedStore.SetText(KeyPassword, _inputFieldPassword.Text);
        Settings.SetInt(KeyChildIndex, child);
        Settings.SetText(KeyScene, scene);
        // The values are stored before the login is tried, so a refused one is remembered as well.
        LogIn(username, child, scene).Forget(this);
    }

    protected override void Cast()
    {
        Put("Backdrop", new Canvas()).Put("Paper", Panel.Whole(), new Image { Colour = Colour.Teal });
        Put("Loader", _bootstrapper);
        var card = NoticeCard.Blank(Put("Login"), "Developer", height: 1060).Card;
        _inputFieldUsername = card.PutField("E-mail", new(0, 260), 800).Input;
        _inputFieldPassword = card.PutField("Password", new(0, 80), 800).Input;
        _inputFieldPassword.IsSecret = true;
        _inputFieldChildIndex = card.PutField("Child", new(-290, -100), 220).Input;
        _dropdownScenes = card.PutDropDown("Scene", ScenesOnOffer, new(130, -100), 540);
        // The fields and the dropdown have to exist by now, as Recall writes into them.
        Recall();
        card.PutTextButton("Log in", new(-210, -270), width: 380).Clicked.Add(OnButtonLoginClicked);
        card.PutTextButton("Go on", new(210, -270), Colour.Plum, width: 380).Clicked.Add(OnButtonContinueFlowClicked);
        status = card.PutLabel("", new(0, -400));
        Object.Add(Cue.End());
    }

    void Recall()
    {
        _inputFieldUsername.Text = Settings.GetText(KeyUsername);
        _inputFieldPassword.Text = ProtectedStore.GetText(KeyPassword);
        _inputFieldChildIndex.Text = $"{Settings.GetInt(KeyChildIndex, fallback: 1)}";
        // A scene that is no longer on offer gives -1, which becomes 0, the first in the list. The
        // same goes for a first run, when nothing is stored.
        _dropdownScenes.SetQuietly(Math.Max(0, ScenesOnOffer.IndexOf(Settings.GetText(KeyScene))));
    }

    async Task LogIn(string username, int child, string scene)
    {
        status.Text = "Logging in…";
        // False stands for a refused login and for a child's number out of range alike; the log
        // tells which of the two it was.
        if (!await DirectSceneLoader.AutoLoginSilentlyAsync(username, _inputFieldPassword.Text, child, scene))
            status.Text = "That login is not known here.";
    }
}
