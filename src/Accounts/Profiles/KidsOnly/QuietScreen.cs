namespace Corvanta.Accounts;

/// <summary>Before a listening game: Pellix hushes and listens by turns, and then offers the way on.</summary>
public sealed class QuietScreen : Component
{
    const int Order = 100;
    const float SecondsAPicture = 1.5f;
    const float SecondsToReminder = 5;

    readonly SoundSource voice = new();
    readonly Image hush;
    readonly Image listen;
    readonly Button next;

    QuietScreen(StageObject page)
    {
        page.Add(new Canvas { Order = Order });
        page.Add(voice);
        page.PutScenery(QuietScenery.Night);
        hush = page.PutPicture("QS_Hush", QuietScenery.Hush, at: Canvas.Spot(860, 1080));
        listen = page.PutPicture("QS_Listen", QuietScenery.Listen, at: Canvas.Spot(860, 1080));
        next = page.PutRoundButton(Sign.Next, Canvas.Spot(1560, 900), role: CueRole.Wanted, radius: 110);
        (next.Object.Name, next.Object.IsOn, listen.Object.IsOn) = ("Next", false, false);
        next.Object.Add(Cue.Hint());
        next.Clicked.Add(StartGame);
    }

    [BuiltIn(nameof(QuietScreen))]
    public static Template Template { get; } =
        new(nameof(QuietScreen), made => made.Add(new QuietScreen(made)), [QuietScenery.Sheet, Widget.Kit]);

    static SoundEntry BeQuiet => SoundTable.Named(nameof(QuietScreen))["be-quiet clip"];

    public void StartListenCarefully()
    {
        Show(listen);
        voice.Play(BeQuiet);
    }

    [Operation]
    public void EnableShhhh() => Show(hush, then: nameof(EnableListen));

    [Operation]
    public void EnableListen() => Show(listen, then: nameof(EnableShhhh));

    [Operation]
    public void ShowNext()
    {
        next.PopUp();
        CallAfter(nameof(Remind), SecondsToReminder);
    }

    // Who only listens is taken along.
    [Operation]
    public void Remind()
    {
        next.PunchScale(0.14f, 1.2f, vibrato: 4);
        CallAfter(nameof(StartGame), voice.Play(BeQuiet).Length + SecondsToReminder);
    }

    [Operation]
    public void StartGame()
    {
        CancelCalls();
        next.Interactable = false;
        AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeOut, 1);
        // Its clouds close over this page.
        Find.First<IPlayObject>()?.LoadGameScene();
    }

    protected override void OnFirstFrame()
    {
        CallAfter(nameof(ShowNext), voice.Play(BeQuiet).Length + .4f);
        EnableShhhh();
    }

    void Show(Image picture, string? then = null)
    {
        (picture == hush ? listen : hush).Object.IsOn = false;
        picture.Object.IsOn = true;
        picture.PunchScale(new Vector2(.03f, -.05f), .4f, vibrato: 3);
        if (then == null)
            return;
        CancelCalls(then);
        CallAfter(then, SecondsAPicture);
    }
}
