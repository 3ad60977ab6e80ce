/*
 * Builds the no-internet popup and turns its buttons into events. Template makes the object and
 * calls Build, which hangs the flat one screen height up; OnFirstFrame lets it down, and SayHello
 * speaks once it has landed. Try-again and play-on raise this popup's own event and then the one
 * shared through State, which also reaches subscribers that never held a popup. Those two buttons
 * do not put the popup away: a listener has to call Leave. The close button leaves by itself.
 */
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Corvanta.Managers.Network;

/// <summary>A whole flat, let down in front of the scene, that asks a grown-up to connect.</summary>
public sealed class InternetConnectionPopup : Component
{
    const int JustBehindNotices = 9_000;
    const float ButtonRow = 1084;

    static readonly string[] scenesWithoutAWayOut =
    [
        "ChildProfileSelectionScn",
        "GameStoryBook",
        "DaderIraviResourceCheck",
        "ResourceCheckBeforeMapRoom",
    ];

    static readonly SoundClip slideIn = SoundClip.At("Effects/paper-slide-in.ogg");
    static readonly SoundClip slideOut = SoundClip.At("Effects/paper-slide-out.ogg");
    static readonly SoundTable words = SoundTable.Named("InternetConnectionPopup");
    static readonly SoundTable lines = SoundTable.Named("SpokenScreens");

    readonly Canvas canvas = new() { Order = JustBehindNotices };
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly SoundSource voice = new();
    readonly BrokenTelephone telephone = new();
    /// <summary>
    /// The field's name is also its key in the sound table, so renaming the field changes which
    /// text is looked up. The same goes for the next one.
    /// </summary>
    readonly TextRenderer connectToInternet = new(words[nameof(connectToInternet)].Text, 40);
    readonly TextRenderer continueWithoutInternet = new(words[nameof(continueWithoutInternet)].Text, 40);
    Button tryAgainButton = null!;
    Button closeButton = null!;
    Button continueButton = null!;
    StageObject flat = null!;

    public delegate void ButtonClick();

    public event ButtonClick? backButtonTapped;

    public event ButtonClick? continueButtonTapped;

    /// <summary>
    /// Has to stay below the static clips and tables: static members are initialised from top to
    /// bottom, and further up this list would be filled with nulls.
    /// </summary>
    [BuiltIn("CanvasInternetConnectionPopup")]
    public static Template Template { get; } =
        new(
            "CanvasInternetConnectionPopup",
            made => made.Add(new InternetConnectionPopup()).Build(),
            [.. BrokenTelephone.Needs, Widget.Kit, slideIn, slideOut, words, lines]
        );

    /// <summary>For any screen: raised by the try-again and the close button of every popup.</summary>
    public static event ButtonClick? backButtonTappedOnConnectionFailPopup
    {
        // The subscription belongs to the kept State and not to one popup, so it does not end when
        // a popup is destroyed.
        add => Theatre.Keep<State>().Back += value;
        remove => Theatre.Keep<State>().Back -= value;
    }

    public static event ButtonClick? continueButtonTappedOnConnectionFailPopup
    {
        add => Theatre.Keep<State>().Continue += value;
        remove => Theatre.Keep<State>().Continue -= value;
    }

    /// <summary>It is on its way up, and takes no more touches.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Insists on a connection, or offers to play on without one.</summary>
    public void PopupNeedToConnectToInternet(bool enable)
    {
        connectToInternet.Object.IsOn = enable;
        continueWithoutInternet.Object.IsOn = continueButton.Object.IsOn = !enable;
        closeButton.Object.IsOn = enable && !scenesWithoutAWayOut.Contains(Scenes.Active.Name);
        var isAlone = enable && !closeButton.Object.IsOn;
        // Close and play-on share the spot at 1110 and are never on together. Beside either of
        // them try-again stands at 810, which centres the pair on 960. Alone, as when a connection
        // is insisted on in GameStoryBook, it takes 960 itself.
        tryAgainButton.Panel().Offset = Canvas.Spot(isAlone ? 960 : 810, ButtonRow);
    }

    /// <summary>Flies out and is destroyed; nobody finds it by its name any more.</summary>
    public void Leave()
    {
        // A second call would play the sound again and start another flight.
        if (IsLeaving)
            return;
        (IsLeaving, canvas.TakesInput, Object.Name) = (true, false, "Leaving popup");
        voice.Stop();
        effects.Overlay(slideOut);
        // The object lives on for the 0.35 seconds of the flight, so until then only IsLeaving
        // tells a departing popup from a usable one.
        flat.MoveYTo(Screen.Height + 40, 0.35f, local: true).Eased(Ease.InQuad).Unscaled().Then(Object.Destroy);
    }

    protected override void OnFirstFrame()
    {
        effects.Overlay(slideIn);
        flat.MoveYTo(0, 0.35f, local: true).Eased(Ease.OutCubic).Unscaled().Then(SayHello);
    }

    void SayHello()
    {
        // Leave may have been called while the flat was still coming down; the voice it stopped
        // must not start after that.
        if (!IsLeaving)
            voice.Play(lines[Template.Name]);
    }

    void Build()
    {
        Object.Add(canvas);
        Object.Add(effects);
        Object.Add(voice);
        // Put on the popup's object and not on the flat, so it covers the whole panel while the
        // flat is still moving.
        Object.Put("Shield", Panel.Whole(), new Image { Colour = default });
        flat = Object.Put("Flat", Panel.Whole(), at: new Vector2(0, Screen.Height)).Object;
        flat.Put("Telephone", telephone).Pellix.Voice = voice;
        flat.Put("Heading", new TextRenderer(words["heading"].Text, 80), Canvas.Spot(960, 850));
        flat.Put("Connect", connectToInternet, Canvas.Spot(960, 928));
        flat.Put("Without", continueWithoutInternet, Canvas.Spot(960, 928));
        tryAgainButton = PutButton("Try again", Sign.Again, Colour.Coral, CueRole.GrownUp, TryAgain);
        closeButton = PutButton("Close", Sign.Cross, Colour.Plum, CueRole.Exit, Close);
        continueButton = PutButton("Play on", Sign.Play, Colour.Teal, CueRole.Exit, PlayOn);
        closeButton.TakesEscape = true;
        // Comes last because it reaches for all three buttons.
        PopupNeedToConnectToInternet(true);
    }

    Button PutButton(string name, Sprite sign, string colour, CueRole role, Action act)
    {
        // Each button starts at 1110; only try-again is moved from there, by
        // PopupNeedToConnectToInternet.
        var button = flat.PutRoundButton(sign, Canvas.Spot(1110, ButtonRow), colour, role, radius: 96);
        button.Object.Name = name;
        button.Clicked.Add(act);
        return button;
    }

    void TryAgain()
    {
        // The popup's own event goes first, so if the manager decides to hide the popup, that is
        // under way before the shared subscribers hear of the tap.
        backButtonTapped?.Invoke();
        Theatre.Keep<State>().Back?.Invoke();
    }

    void PlayOn()
    {
        continueButtonTapped?.Invoke();
        Theatre.Keep<State>().Continue?.Invoke();
    }

    void Close()
    {
        Log.Info("Close clicked from Internet popup!");
        // backButtonTapped is not raised here, so the manager's TryAgain does not run and its kept
        // callback is not handed out.
        Find.All<IConnectionPopupListener>().ForEach(listener => listener.OnGivenUp());
        Theatre.Keep<State>().Back?.Invoke();
        Leave();
    }

    sealed class State
    {
        public ButtonClick? Back;
        public ButtonClick? Continue;
    }
}
