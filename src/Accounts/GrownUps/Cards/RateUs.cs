using Corvanta.ServerSystem;

namespace Corvanta.Accounts;

/// <summary>Asks a grown-up for stars; then, by their number, for a recommendation or for what could be better.</summary>
public sealed partial class RateUs : Component
{
    /// <summary>The stored setting that, above 0, leads five stars to the store's own review.</summary>
    const string RatingSys = "RatingSys";

    const string NotLikely = "Not Likely";
    const string VeryLikely = "Very Likely";

    int starCount;

    [BuiltIn("CanvasRateUsPopup")]
    public static Template Template { get; } =
        new("CanvasRateUsPopup", made => made.Add(new RateUs(made)), Widget.Kit, BackstageScenery.Sheet);

    public static void SetRatingPopupAutoDisplayedCounter(int value)
    {
        ModuleRegistry.Instance.GetModule<IRateUsDataService>().UpdateDisplayedCounter(value);
        ProfileHandlingBackendMethods
            .PostInSession(ServerAPI.UpdateUserData, ("RatingPopupAutoDisplayed", $"{value}"))
            .Forget();
    }

    public void SetStarCount(int count)
    {
        starCount = count;
        foreach (var (index, star) in starHolder.Index())
            star.Face!.Need<Image>().Sprite = index < count ? BackstageScenery.LitStar : BackstageScenery.PaleStar;
        CancelCalls();
        CallAfter(nameof(HandleStarRating), 1);
    }

    public void CancelRateUs()
    {
        CancelCalls();
        card.Close();
    }

    public void CancelRecommendation()
    {
        PopupCurrentScreen(
            leaveReview,
            starCount == 4 ? "Thanks so much\nfor rating us\n4 stars!"
                : Outside.Store.HasPage ? words["leaveReview InfoText1"].Text
                : words[Letter.Here("ThanksInfoText")].Text
        );
        Post("", NotLikely, from: recommendation).Forget(this);
    }

    public void VeryLikelyRecommendation() => Answer("", VeryLikely, from: recommendation);

    public void SubmitFeedback(string text) => Answer(text.ReplaceLineEndings(" "), NotLikely, from: feedbackLowStar);

    public void LeaveReviewOnAppStore()
    {
        Outside.Store.OpenPage();
        CancelRateUs();
    }

    [Operation]
    void HandleStarRating()
    {
        if (starCount == starHolder.Length && Settings.GetInt(RatingSys) > 0)
            RequestReview().Forget(this);
        else
            Ask(starCount >= 4 ? recommendation : feedbackLowStar);
    }

    // Whether or not the store can ask, nothing is left to do here.
    async Task RequestReview()
    {
        await Outside.Store.AskForReview();
        CancelRateUs();
    }

    void Answer(string feedback, string recommend, Panel from)
    {
        PopupCurrentScreen(null, words["please wait"].Text);
        Post(feedback, recommend, from).Forget(this);
    }

    async Task Post(string feedback, string recommend, Panel from)
    {
        var answer = await ProfileHandlingBackendMethods.PostPlayerFeedback(starCount, feedback, true, recommend);
        if (answer.Succeeded)
            GameConstantsTrainer.PLAYER_RATING = starCount;
        if (IsDestroyed || leaveReview.Object.IsOn)
            return;
        if (answer.Succeeded)
            PopupCurrentScreen(null, words[Letter.Here("ThanksInfoText")].Text);
        else
            PopupCurrentScreen(from, "Something went wrong. \nPlease try again.");
    }
}
