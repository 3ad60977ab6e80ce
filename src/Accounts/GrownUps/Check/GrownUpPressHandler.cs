using Corvanta.AnalyticsSystem.Zadarid;

namespace Corvanta.Accounts;

/// <summary>The key in its flower. While it is held the petals open, and the last one passes the check.</summary>
public sealed class GrownUpPressHandler : Component
{
    public const float SecondsToHold = 4;

    // Who has let go too early may try again for so long.
    const float SecondsToTryAgain = 12;

    const int PetalCount = 12;

    readonly SoundSource sound = new();
    readonly Action passed;
    readonly StageObject glowElement;
    readonly StageObject[] petals;
    readonly Button key;
    readonly Image sign;
    bool isButtonPressed;
    float fill;

    GrownUpPressHandler(StageObject flower, Action passed, Action refused)
    {
        this.passed = passed;
        flower.Add(sound);
        glowElement = flower.PutPicture("Glow", StageDoorScenery.Halo).Object;
        PutRing(StageDoorScenery.Bud);
        petals = PutRing(StageDoorScenery.Petal);
        key = flower.PutRoundButton(Sign.Lock, colour: Colour.Teal, radius: 124);
        (key.Object.Name, sign) = ("Key", key.Face!.Child("Sign")!.Need<Image>());
        key.Pressed.Add(refused);
        ShowFill();

        StageObject[] PutRing(Sprite sprite) =>
            [
                .. Enumerable
                    .Range(0, PetalCount)
                    .Select(place =>
                    {
                        var petal = flower.PutPicture(sprite.Name, sprite).Object;
                        petal.LocalAngle = -360f * (place + .5f) / PetalCount;
                        return petal;
                    }),
            ];
    }

    public static SoundTable Sounds { get; } = SoundTable.Named(nameof(GrownUpPressHandler));

    public bool IsUnlocked { get; private set; }

    public bool GROWN_UP_VERIFIED { get; private set; }

    /// <param name="passed">The flower is full.</param>
    /// <param name="refused">The key is touched; until it is unlocked, nothing else comes of that.</param>
    public static GrownUpPressHandler Put(IPlaced door, Vector2 at, Action passed, Action refused)
    {
        var flower = door.Object.Put("Flower", new Panel(), at).Object;
        return flower.Add(new GrownUpPressHandler(flower, passed, refused));
    }

    public void Unlock()
    {
        (IsUnlocked, sign.Sprite) = (true, Sign.Key);
        Object.PunchScale(.1f, .5f, vibrato: 4);
        key.Focus();
    }

    [Operation]
    public static void GrownUpVerified()
    {
        ProfileHandlingBackendMethods.GrownUpSubmitClicked();
        // What was asked for may be to log out.
        AnalyticsSystemManager.LogAnalyticsPropertiesPlatform?.Invoke("grownupverification_completed");
        EventMessagingBus.SendMessage(new GrownUpPopupSubmitEvent(), SimpleMessage.Instance);
    }

    [Operation]
    public static void GrownUpCanceled() => BackendHandler.instance.profileHandler.GrownUpCancelClicked();

    protected override void Update()
    {
        if (!IsUnlocked || GROWN_UP_VERIFIED)
            return;
        if (key.IsPressed)
            Hold();
        else if (isButtonPressed)
            LetGo();
        isButtonPressed = key.IsPressed;
        ShowFill();
    }

    protected override void OnDisabled() => CancelCalls();

    void Hold()
    {
        if (!isButtonPressed)
        {
            CancelCalls();
            sound.Play(Sounds["hold"]);
        }
        fill += Clock.UnscaledDelta / SecondsToHold;
        if (fill < 1)
            return;
        (GROWN_UP_VERIFIED, sign.Sprite) = (true, Sign.Check);
        sound.Play(Sounds["passed"]);
        CallAfter(nameof(GrownUpVerified), .8f, unscaled: true);
        passed();
    }

    void LetGo()
    {
        fill = 0;
        sound.Play(Sounds["released too early"]);
        Tweens.Of(Object).Complete();
        Object.PunchScale(.1f, .5f, vibrato: 4);
        CallAfter(nameof(GrownUpCanceled), SecondsToTryAgain, unscaled: true);
    }

    void ShowFill()
    {
        glowElement.IsOn = fill > 0;
        for (var place = 0; place < PetalCount; place++)
        {
            var opened = Math.Clamp(fill * PetalCount - place, 0, 1);
            petals[place].IsOn = opened > 0;
            petals[place].LocalScale = new Vector3(opened, .6f + .4f * opened, 1);
        }
    }
}
