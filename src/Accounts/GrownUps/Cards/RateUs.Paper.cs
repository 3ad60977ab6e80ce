namespace Corvanta.Accounts;

// The card: one question at its top, and below it one panel of answers at a time.
public sealed partial class RateUs
{
    static readonly SoundTable words = SoundTable.Named(nameof(RateUs));

    readonly List<Panel> panels = [];
    readonly NoticeCard card;
    readonly TextRenderer question;
    readonly Button[] starHolder;
    readonly Panel recommendation;
    readonly Panel feedbackLowStar;
    readonly Panel leaveReview;

    RateUs(StageObject holder)
    {
        card = NoticeCard.Blank(holder, words["heading"].Text, 900);
        question = card.Card.PutText("", new(900, 160), new(0, 190), letters: 46);
        question.Face = Typeface.Regular;

        var starRating = PutPanel("starRating");
        starHolder = [.. Enumerable.Range(1, 5).Select(count => PutStar(starRating, count))];

        recommendation = PutPanel(nameof(recommendation));
        recommendation.PutTextButton(VeryLikely, new(-240, 0), width: 410).Clicked.Add(VeryLikelyRecommendation);
        recommendation.PutTextButton(NotLikely, new(240, 0), Colour.Teal, width: 410).Clicked.Add(CancelRecommendation);

        feedbackLowStar = PutPanel(nameof(feedbackLowStar));
        var feedback = feedbackLowStar.PutField("", new(-135, 0), width: 630, lines: 4).Input;
        var submit = feedbackLowStar.PutTextButton(
            words[Letter.Here("feedback4StarSubmit, feedbackLowSytarSubmit")].Text,
            new(335, 0),
            width: 250
        );
        submit.Interactable = false;
        submit.Clicked.Add(() => SubmitFeedback(feedback.Text));
        feedback.Changed += text => submit.Interactable = text.Trim() != "";

        leaveReview = PutPanel(nameof(leaveReview));
        if (Outside.Store.HasPage)
            leaveReview.PutTextButton(words["LeaveReviewOnAppStore"].Text).Clicked.Add(LeaveReviewOnAppStore);

        var close = card.Card.PutTextButton(words["CancelRateUs"].Text, new(0, -315), Colour.Plum, CueRole.GrownUp);
        close.TakesEscape = true;
        close.Clicked.Add(CancelRateUs);
        Ask(starRating);
    }

    Panel PutPanel(string name)
    {
        panels.Add(card.Card.Object.Put(name, new Panel(900, 300), new(0, -60)));
        return panels[^1];
    }

    Button PutStar(Panel row, int count)
    {
        var at = new Vector2((count - 3) * 180, 0);
        var star = row.PutPictureButton($"Star {count}", BackstageScenery.PaleStar, new(170), at, CueRole.Exit, 85);
        star.Clicked.Add(() => SetStarCount(count));
        return star;
    }

    void Ask(Panel panel) => PopupCurrentScreen(panel, words[Letter.Here(panel.Object.Name)].Text);

    void PopupCurrentScreen(Panel? shown, string text)
    {
        question.Text = text;
        question.Panel().Offset = new Vector2(0, shown == null ? 30 : 190);
        panels.ForEach(panel => panel.Object.IsOn = false);
        shown?.PopUp();
        shown?.Object.GetInChildren<TextField>()?.Focus();
    }
}
