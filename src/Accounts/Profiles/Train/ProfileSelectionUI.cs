using Corvanta.AnalyticsSystem.Zadarid;

namespace Corvanta.Accounts;

/// <summary>The train on which a child finds its own picture. A large family has two, of four wagons each.</summary>
public sealed partial class ProfileSelectionUI : Component, IProfileSelectionView
{
    /// <summary>The stored setting that is 1 if the second train was shown last.</summary>
    public const string PROFILE_SELECTION_UI_KEY = "profileSelectionScreen";

    const int WagonsATrain = 4;
    const float LargestTrain = 1.22f;
    const float LongestTrain = 1800;
    const float SecondsToRollIn = 1.1f;

    static readonly SoundClip away = SoundClip.At("Effects/train-away.ogg");
    static readonly SoundTable lines = SoundTable.Named(nameof(ProfileSelectionUI));

    readonly Canvas canvas = new();
    readonly ChildProfileView[] _profileHolders;
    readonly TextRenderer signboard;
    readonly StageObject profiles;
    readonly Engine engine;
    readonly Image alert;
    readonly Button ProfileScrollLeft;
    readonly Button ProfileScrollRight;
    readonly Image[] dots;

    ProfileSelectionUI(StageObject holder)
    {
        holder.Add(canvas);
        holder.Add(Cue.EndOfDay().While(() => IsDayOver));
        signboard = holder
            .PutPicture("Signboard", TrainParts.Signboard, at: Canvas.Spot(640, 112))
            .PutText(Words["heading"].Text, new(590, 100), letters: 68);
        profiles = holder.Put("Train", new Panel(), at: Canvas.Spot(960, ProfileScenery.Rails)).Object;
        engine = Engine.Put(profiles);
        _profileHolders =
        [
            .. Enumerable.Range(0, 2 * WagonsATrain).Select(i => ChildProfileView.Put(profiles, this, i)),
        ];
        alert = PutButton(
                "Grown-ups",
                Sign.Family,
                100,
                110,
                Colour.Plum,
                () => AskForGrownUp(GrownUpState.GrownUpView)
            )
            .PutAlert(new(52, 52));
        PutButton("Rate", TrainParts.Star, 100, 270, Colour.Plum, () => AskForGrownUp(GrownUpState.RateUsView), 52);
        ProfileScrollLeft = PutButton("First train", Sign.Back, 100, 1110, Colour.Teal, () => MoveProfileLeft(false));
        ProfileScrollRight = PutButton("Second train", Sign.Next, 1820, 1110, Colour.Teal, () => MoveProfileLeft(true));
        dots = [PutDot(920), PutDot(1000)];

        Image PutDot(float x)
        {
            var dot = holder.PutPicture("Dot", TrainParts.SmallWheel, at: Canvas.Spot(x, 1176));
            dot.Object.LocalScale = new Vector3(.7f, .7f, 1);
            return dot;
        }

        Button PutButton(string name, Sprite sign, float x, float y, string colour, Action use, float radius = 74)
        {
            holder.PutPicture("Thread", TrainParts.Tie, at: Canvas.Spot(x, y - radius - 90)).Object.SiblingIndex = 0;
            var button = holder.PutRoundButton(sign, Canvas.Spot(x, y), colour, radius: radius);
            button.Object.Name = name;
            button.Clicked.Add(use);
            return button;
        }
    }

    public static SoundTable Words { get; } = SoundTable.Named("ProfileSelectionUI.texts");

    [BuiltIn("CanvasProfileSelection")]
    public static Template Template { get; } =
        new(
            "CanvasProfileSelection",
            made => made.Add(new ProfileSelectionUI(made)),
            [.. Engine.Needs, Widget.Kit, ProfileSelectionAudioManager.Sounds, away]
        );

    /// <summary>The number of wagons that the family may fill.</summary>
    public static int NoOfProfilesAvailable =>
        Math.Max(Household.Service.UserData.User?.profiles_allowed ?? 0, Household.Children.Count) > WagonsATrain
            ? 2 * WagonsATrain
            : WagonsATrain;

    public bool IsShown => canvas.TakesInput;

    string Heading => Words[IsDayOver ? "heading, all asleep" : "heading"].Text;

    static IProfileSelectionViewManager Manager => ModuleRegistry.Instance.GetModule<IProfileSelectionViewManager>();

    public void RefreshView()
    {
        UpdateProfileUI();
        RollIn(from: -300);
    }

    public void Hide()
    {
        canvas.TakesInput = false;
        EnableFUE(false);
    }

    public void Show()
    {
        (canvas.TakesInput, signboard.Text) = (true, Heading);
        EnableFUE(true);
    }

    public void ShowServerStatus(string status) => signboard.Text = status;

    public void OnProfileSelected() => Hide();

    /// <param name="moveLeft">To the second train.</param>
    public void MoveProfileLeft(bool moveLeft)
    {
        Settings.SetInt(PROFILE_SELECTION_UI_KEY, moveLeft ? 1 : 0);
        UpdateProfileUI();
        RollIn(from: moveLeft ? Screen.Width : -Screen.Width);
    }

    public static void AskForGrownUp(GrownUpState state)
    {
        Manager.OnGrownUpShownWithState(state);
        ProfileHandlingBackendMethods.GrwonUpVerificationState((int)state);
    }

    protected override void OnCreated()
    {
        Constants.PREVIOUS_GAME_SCENE = Scenes.Active.Name;
        engine.Pellix.Voice = Object.Add(voice);
        Object.Add(effects);
        engine
            .Put("Pellix's reach", new Panel(170, 230), new Image { Colour = default }, new(-86, 530))
            .Object.Add(new Poke(Tickle));
        UpdateProfileUI();
    }

    protected override void OnFirstFrame()
    {
        Manager.SetProfileSelectionView(this);
        AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeIn, 1);
        RollIn(from: -300);
        if (Household.Children is [{ launchKidOnlyScreen: 1, world: 1, level: 1 }])
        {
            Manager.OnChildProfileSelected(0);
            return;
        }
        engine.Pellix.Play("wave");
        EnableFUE(true);
        CallAfter(nameof(LogAnalyticsEvent), 1);
    }

    protected override void Update() => alert.Enabled = SessionWeb.NeedsPassword;

    [Operation]
    static void LogAnalyticsEvent() =>
        AnalyticsSystemManager.LogAnalyticsProperties?.Invoke(new() { ["name"] = "profileselectionscreen_visited" });

    void UpdateProfileUI()
    {
        var children = Household.Children.Count;
        // On a train without a child nobody would find itself, so the fifth is offered a place on the first.
        var hasTwoTrains = children > WagonsATrain;
        var train = hasTwoTrains ? Settings.GetInt(PROFILE_SELECTION_UI_KEY) : 0;
        var hasRoom = children < NoOfProfilesAvailable && train == (hasTwoTrains ? 1 : 0);
        (ProfileScrollLeft.Object.IsOn, ProfileScrollRight.Object.IsOn) = (train == 1, hasTwoTrains && train == 0);
        foreach (var (i, dot) in dots.Index())
            (dot.Object.IsOn, dot.Colour) = (hasTwoTrains, Rgba.White with { A = i == train ? 1 : .4f });
        foreach (var (i, wagon) in _profileHolders.Index())
            wagon.SetProfileState(i / WagonsATrain == train && i < children, hasRoom && i == children);
        signboard.Text = Heading;
        Couple([.. _profileHolders.Where(wagon => wagon.Object.IsOn).OrderBy(wagon => wagon.HasChild)]);
    }

    // A short train is shown larger.
    void Couple(ChildProfileView[] wagons)
    {
        var length = wagons.Length * ChildProfileView.Length + Engine.Length;
        // With one wagon in the middle, Pellix would stand before the signboard.
        var front = Math.Max(length / 2, ChildProfileView.Length + Engine.Length / 2);
        foreach (var (i, wagon) in wagons.Index())
            wagon.Object.LocalPosition = new Vector3((i + .5f) * ChildProfileView.Length + front - length, 0, 0);
        engine.Object.LocalPosition = new Vector3(front - Engine.Length + 200, 0, 0);
        profiles.LocalScale = new Vector3(new Vector2(Math.Min(LargestTrain, LongestTrain / length)), 1);
    }

    void RollIn(float from)
    {
        Tweens.Of(profiles).Kill();
        profiles.LocalPosition = profiles.LocalPosition with { X = from };
        profiles.MoveXTo(0, SecondsToRollIn, local: true).Eased(Ease.OutCubic);
    }
}
