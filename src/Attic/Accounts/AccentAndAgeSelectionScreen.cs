/*
 * Collects an accent and an age, in either order, and creates a child profile from them. The
 * booths and the age picker each store their choice and call GoOn, which opens the submit button
 * once both are there and speaks the next hint. The button starts CreateChildProfile, which blocks
 * the page while the answer is awaited. Success leaves the page for the child selection; refusal
 * frees it again and shows a notice, so that the parent can try once more.
 */
namespace Corvanta.Accounts;

/// <summary>
/// The shortest way to a first child: the accent and the age, on one page over any scene. The child is called Explorer
/// until somebody gives it its name.
/// </summary>
public sealed class AccentAndAgeSelectionScreen : Component
{
    const string Name = "Explorer";
    const float TimeOut = 120;
    const int Avatar = 1;
    const int Order = 10;

    static readonly SoundTable words = SoundTable.Named(nameof(AccentAndAgeSelectionScreen));
    static readonly SoundTable hints = SoundTable.Named("FUEAudioAccentData");

    readonly Flat flat;
    readonly Button submitButton;
    readonly SoundSource voice = new();
    readonly OneErrand errand = new();
    /// <summary>
    /// Empty until an accent is chosen, as the age is 0 until one is picked; GoOn reads both as
    /// "still missing".
    /// </summary>
    string accent = "";
    int age;

    AccentAndAgeSelectionScreen(StageObject holder)
    {
        flat = Flat.On(holder, Order);
        flat.Page.PutScenery(AccentScenery.Hall);
        _ = new AccentBooths(flat.Page, NewOnBoardingAccentSelection);
        flat.Page.PutHeading(words["heading"].Text, Canvas.Spot(960, 80));
        var plate = flat.Page.PutPicture("Plate", FormScenery.Plate, new Panel(980, 226), Canvas.Spot(960, 1064));
        plate.PutAge(new(-230, -24)).Changed += AgeSelected;
        submitButton = plate.PutTextButton(
            words["submitButton"].Text,
            new(240, 0),
            role: CueRole.GrownUp,
            sign: Sign.Check,
            width: 360
        );
        // Stays shut until GoOn finds both choices made.
        submitButton.Interactable = false;
        submitButton.Clicked.Add(() => errand.Run(this, CreateChildProfile));
        holder.Add(voice);
    }

    public static Template Template { get; } =
        new(
            "Accent&AgeSelection",
            made => made.Add(new AccentAndAgeSelectionScreen(made)),
            [AccentScenery.Sheet, FormScenery.Sheet, Widget.Kit]
        );

    protected override void OnFirstFrame() =>
        voice.Play(SoundTable.Named(nameof(TrainerConfigData))["AccentSelectionFUE"]);

    void NewOnBoardingAccentSelection(string chosen)
    {
        accent = chosen;
        GoOn();
    }

    void AgeSelected(int index)
    {
        // The picker reports a position, not an age; Ages translates it.
        age = Ages.At(index);
        GoOn();
    }

    // What is missing is asked for in the voice that was chosen.
    void GoOn()
    {
        submitButton.Interactable = accent != "" && age > 0;
        // If the age comes first, nothing is spoken, as there is no accent yet to speak in. Each
        // later change of either choice plays a hint again.
        if (accent != "")
            voice.Play(hints[age > 0 ? "CreatProfileFUE7" : "CreatProfileFUE6"].Takes[0].InAccent(Accents.Of(accent)));
    }

    async Task CreateChildProfile()
    {
        voice.Stop();
        flat.IsBlocked = true;
        // Set before the answer is known, so the accent stays chosen even if the profile is
        // refused. Without a user, only the constant is set.
        Constants.SELECTED_ACCENT = accent;
        Household.Service.UserData.User?.accent = accent;
        var answer = await ModuleRegistry.Instance.GetModule<IProfileManager>().CreateChild(Name, age, TimeOut, Avatar);
        if (answer.Status)
        {
            ProfileHandlingBackendMethods.PostUserAnalyticsToServer(("AccentSelected", accent)).Forget();
            LoginViewController.SwitchStateToChildSelection();
            flat.Leave();
            return;
        }
        // Only a refusal gives the page back; after a success it stays blocked until it has left.
        flat.IsBlocked = false;
        var otherwise = SoundTable.Named(nameof(CreateEditProfileMiniView))["_createProfileFailedText"].Text;
        NoticeCard.Show(Refusals.InWords(answer.ErrorCode, otherwise), "");
    }
}
