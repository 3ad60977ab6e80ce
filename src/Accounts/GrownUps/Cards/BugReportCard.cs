using Corvanta.Zadarid.Platform.BugReporter;

namespace Corvanta.Accounts;

/// <summary>The card on which a grown-up tells the makers of a problem. A report that fails stays, to be sent again.</summary>
sealed class BugReportCard
{
    const int Longest = 190;

    static readonly SoundTable words = SoundTable.Named(nameof(GrownUpScreen));

    readonly NoticeCard card = NoticeCard.Blank(new StageObject("Bug reporter"), words["bugReporterPopup"].Text, 960);
    readonly TextField bugDiscriptionText;
    readonly TextRenderer charCounter;
    readonly TextRenderer status;
    readonly Button send;
    readonly Button cancel;

    BugReportCard()
    {
        var paper = card.Card;
        bugDiscriptionText = paper.PutField(words["bugDiscriptionText"].Text, new(0, 70), width: 900, lines: 4).Input;
        bugDiscriptionText.Limit = Longest;
        bugDiscriptionText.Changed += _ => ShowCharLeftForDiscription();
        charCounter = paper.PutLabel("", new(350, 250), 36, Align.Right, width: 200);
        status = paper.PutText(
            words[Letter.Here("bugReporterDiscritpion")].Text,
            new(900, 130),
            new(0, -170),
            letters: 38
        );
        status.Face = charCounter.Face = Typeface.Regular;
        send = paper.PutTextButton(words[Letter.Here("send")].Text, new(-240, -340), width: 410);
        send.Clicked.Add(() => SendReport().Forget(card));
        cancel = paper.PutTextButton(words["cancel"].Text, new(240, -340), Colour.Plum, CueRole.GrownUp, width: 410);
        cancel.TakesEscape = true;
        cancel.Clicked.Add(card.Close);
        ShowCharLeftForDiscription();
    }

    public static void Show() => new BugReportCard().bugDiscriptionText.Focus();

    void ShowCharLeftForDiscription() =>
        (charCounter.Text, send.Interactable) = (
            $"{bugDiscriptionText.Text.Length}/{Longest}",
            bugDiscriptionText.Text.Trim() != ""
        );

    async Task SendReport()
    {
        send.Interactable = cancel.Interactable = bugDiscriptionText.Interactable = false;
        var answer = await ReportBug.CreateAppDataZipFile(bugDiscriptionText.Text);
        if (card.IsDestroyed)
            return;
        if (answer.Succeeded)
        {
            card.Close();
            Thank();
            return;
        }
        send.Interactable = cancel.Interactable = bugDiscriptionText.Interactable = true;
        status.Text = Refusals.InWords(answer.Status, words["errorPopup"].Text);
        send.Focus();
    }

    static void Thank()
    {
        var title = Letter.IsReadHere ? "bugKept" : "bugReceived";
        var thanks = NoticeCard.Show(
            words[title].Text,
            words[$"{title}, text"].Text,
            words["bugKept, show"].Text,
            words["later"].Text
        );
        thanks.Confirmed.Add(() => Device.OpenPage(Folders.Data));
    }
}
