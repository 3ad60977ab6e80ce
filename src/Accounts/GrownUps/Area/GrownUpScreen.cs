using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.Bootstrap.AppFlow.Controller;
using Corvanta.Bootstrap.AppFlow.State;
using Corvanta.Bundles;

namespace Corvanta.Accounts;

/// <summary>The grown-ups' area, behind the scenery: a page each for the children, the account, and help.</summary>
public sealed partial class GrownUpScreen : Component
{
    const int Order = 10;
    const float MusicBackstage = .05f;

    static readonly SoundTable words = SoundTable.Named(nameof(GrownUpScreen));

    readonly Flat flat;
    readonly IndexCard card;
    readonly SoundSource? music = Find.Named("Music")?.Get<SoundSource>();
    readonly float musicOnStage;

    GrownUpScreen(StageObject holder)
    {
        musicOnStage = music?.Volume ?? 0;
        flat = Flat.On(holder, Order);
        flat.Page.PutScenery(BackstageScenery.Wall);
        flat.Page.PutLabel(words["heading"].Text, Canvas.Spot(1640, 150), size: 50);
        flat.Page.PutActor(Robin.Front, Canvas.Spot(1620, 904)).FacesLeft = true;
        card = new IndexCard(flat.Page);
        pageOfChildren = card.AddPage(words["page of children"].Text);
        LayOutChildren();
        LayOutAccount(card.AddPage(words["page of account"].Text));
        LayOutHelp(card.AddPage(words["help"].Text));
        var _backBtn = flat.Page.PutTextButton(
            words["_backBtn"].Text,
            Canvas.Spot(1640, 1060),
            role: CueRole.GrownUp,
            sign: Sign.Back,
            width: 400
        );
        _backBtn.TakesEscape = true;
        _backBtn.Clicked.Add(OnBackBtnClicked);
    }

    [BuiltIn("CanvasGrownUpScreen")]
    public static Template Template { get; } =
        new(
            "CanvasGrownUpScreen",
            made => made.Add(new GrownUpScreen(made)),
            [
                BackstageScenery.Sheet,
                AvatarConfig.Pictures,
                Robin.Front,
                RateUs.Template,
                NameAndEmailVerification.Template,
                VersionUpdateChecker.Template,
            ]
        );

    // No moment to ask how the game is liked.
    static bool HasJustDeletedChild =>
        Constants.USER_CHILD_PROFILE_SELECTED_FOR_EDIT_DELETE is not "" and var id
        && !Household.Children.Exists(child => child.profID == id);

    public void OnBackBtnClicked()
    {
        music.OrNone()?.FadeTo(musicOnStage, 1);
        ModuleRegistry.Instance.GetModuleOrNull<IProfileSelectionViewManager>()?.OnGrownUpScreenClose();
        flat.Leave();
    }

    /// <summary>The settings of the device and of the children stay.</summary>
    public void Logout()
    {
        flat.IsBlocked = true;
        Settings.Delete(ProfileSelectionUI.PROFILE_SELECTION_UI_KEY);
        ProfileHandlingBackendMethods.ForgetLogin();
        MainFlow.SwitchTo(new AppEntryState(), new AppEntryController());
    }

    protected override void OnFirstFrame()
    {
        music.OrNone()?.FadeTo(MusicBackstage, 1);
        AnalyticsSystemManager.LogAnalyticsPropertiesPlatform?.Invoke("grownupscreen_visited");
        if (SessionWeb.NeedsPassword)
            NewPasswordCard.Show();
        else if (!HasJustDeletedChild && CountVisit() is 1 or 4 or 10)
            AskForARating().Forget(this);
        else
            VersionUpdateChecker.Template.Copy(Object);
    }

    /// <summary>Answers how many there were before this one.</summary>
    static int CountVisit()
    {
        if (Household.Service.UserData.User is not { } parent)
            return 0;
        _ = int.TryParse(parent.RatingPopupAutoDisplayed, out var before);
        parent.RatingPopupAutoDisplayed = $"{before + 1}";
        Household.Service.OnChildDataUpdated();
        RateUs.SetRatingPopupAutoDisplayedCounter(before + 1);
        return before;
    }

    async Task AskForARating()
    {
        await ProfileHandlingBackendMethods.GetUserRatingInfo();
        if (IsDestroyed || flat.IsBlocked)
            return;
        if (GameConstantsTrainer.PLAYER_RATING == 0)
            RateUs.Template.Copy();
        else
            VersionUpdateChecker.Template.Copy(Object);
    }

    /// <summary>Nothing can be touched until the server has answered.</summary>
    async Task Await(Task<WebAnswer> errand, Action succeeded)
    {
        var focused = Control.Focused;
        flat.IsBlocked = true;
        card.Tell(words["please wait"].Text);
        var answer = await errand;
        if (IsDestroyed)
            return;
        flat.IsBlocked = false;
        focused.OrNone()?.Focus();
        card.Tell(answer.Succeeded ? "" : Refusals.InWords(answer.Status, words["refused"].Text));
        if (answer.Succeeded)
            succeeded();
    }
}
