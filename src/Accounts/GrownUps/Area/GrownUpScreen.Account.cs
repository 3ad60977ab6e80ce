using Corvanta.MicPermission;
using Corvanta.ServerSystem;
using static Corvanta.Core.GrownUpGate;
using static Corvanta.Core.ParentAccount;
using static Corvanta.Core.ParentReports;

namespace Corvanta.Accounts;

// The pages for the account and for help.
public sealed partial class GrownUpScreen
{
    const float ButtonWidth = 500;
    const float ButtonColumn = (IndexCard.Width - ButtonWidth) / 2;
    const float FirstRow = 255;
    const float LastRow = -260;

    FormField invitedEmailID = null!;

    public void DeleteAccount() => Await(Farewell.ToFamily(), Logout).Forget(this);

    // What cannot be taken back is asked of a grown-up, however short ago the last check was. The keyboard begins on the
    // harmless answer.
    static async Task Confirm(string title, string text, string yes, string no, Action confirmed)
    {
        var question = $"{words[title].Text}?";
        var card = NoticeCard.Show(question, text, words[yes].Text, words[no].Text, CueRole.Exit);
        card.Object.AllInChildren<Button>()[^1].Focus();
        // Under a card that is only just leaving, the sum could not be typed.
        await Wait.Until(() => card.IsDestroyed);
        if (card.IsConfirmed == true)
            GrownUpErrand.AskFirst(confirmed, question);
    }

    void ReadLetters() =>
        LetterCard.Show(Household.Service.UserData.Username, password => UsePassword(password).Forget(this));

    async Task UsePassword(string password)
    {
        card.Tell(words["please wait"].Text);
        var refusal = await SessionWeb.LogInAgain(password);
        if (!IsDestroyed)
            card.Tell(
                refusal == null
                    ? string.Format(words["password in use"].Text, password)
                    : Refusals.InWords(refusal.ResponseCode, words["refused"].Text)
            );
    }

    static void PutRow(Panel page, float y, string name, string colour, Action use)
    {
        page.PutLabel(
            words[$"{name}, text"].Text,
            new(-ButtonWidth / 2 - 15, y),
            38,
            Align.Left,
            IndexCard.Width - ButtonWidth - 30
        ).Face = Typeface.Regular;
        page.PutTextButton(words[name].Text, new(ButtonColumn, y), colour, width: ButtonWidth).Clicked.Add(use);
    }

    void LayOutAccount(Panel page)
    {
        var parent = page.PutText(
            Household.Service.UserData.Username,
            new(IndexCard.Width, 80),
            new(0, 380),
            letters: 48
        );
        (parent.Wraps, parent.HasEllipsis) = (false, true);
        List<(string Name, string Colour, Action Use)> rows =
        [
            .. Letter.IsReadHere ? [("letters", Colour.Teal, ReadLetters)] : ((string, string, Action)[])[],
            ("NameAndEmailPopup", Colour.Teal, () => NameAndEmailVerification.Show(saved: NameParent)),
            (
                "ResetPasswordEnter",
                Colour.Teal,
                () =>
                    Await(ChangePassword(), Letter.IsReadHere ? ReadLetters : ResetPasswordPopup.ShowSent).Forget(this)
            ),
            ("Logout", Colour.Plum, AskToLogOut),
            ("DeleteAccount", Colour.Coral, AskToDeleteAccount),
        ];
        foreach (var (place, row) in rows.Index())
            PutRow(page, FirstRow - place * (FirstRow - LastRow) / (rows.Count - 1), row.Name, row.Colour, row.Use);

        void NameParent() => parent.Text = Household.Service.UserData.Username;
    }

    void AskToLogOut()
    {
        var text = string.Format(words["Logout, question"].Text, Household.Service.UserData.Username);
        Confirm("Logout", text, "Logout", "cancel", Logout).Forget(this);
    }

    void AskToDeleteAccount()
    {
        const string Card = "deleteAccountConfirmationPopup";
        var text = words[Letter.Here(Card)].Text;
        Confirm("DeleteAccount", text, $"{Card} ok", $"{Card} Cancel", DeleteAccount).Forget(this);
    }

    void LayOutHelp(Panel page)
    {
        PutRow(page, 340, "bugReporterPopup", Colour.Teal, BugReportCard.Show);
        var isHeard = MicPermissionHandler.HasUserAuthorization;
        page.PutSwitch(words["microphone"].Text, new(0, 205), IndexCard.Width, isHeard).Changed += isOn =>
            MicPermissionHandler.HasUserAuthorization = isOn;
        PutNote(MicPermissionTestGUI.WhatBecomesOfIt, 90);
        page.PutLabel(words["invitation"].Text, new(4, -60), 42, Align.Left, IndexCard.Width);
        invitedEmailID = page.PutField(words[Letter.Here("invitedEmailID")].Text, new(-180, -200), width: 730);
        invitedEmailID.Input.Submitted += _ => Invite();
        page.PutTextButton(words[Letter.Here("InviteParents")].Text, new(395, -200), Colour.Teal, width: 310)
            .Clicked.Add(Invite);
        PutNote(words["full screen"].Text, -330);
        var settings = GameSettings.Current;
        PutLink("help page", settings.HelpPage, -370, Help);
        PutLink("privacy policy", settings.PrivacyPage, 0, ButtonCallbackShowPrivacyPolicy);
        PutLink("terms of use", settings.TermsPage, 370, ButtonCallbackShowTerms);

        void PutLink(string name, string address, float x, Action open)
        {
            if (address != "")
                page.PutLink(words[name].Text, new(x, -390)).Clicked.Add(open);
        }

        void PutNote(string text, float y) =>
            page.PutLabel(text, new(4, y), 38, Align.Left, IndexCard.Width).Face = Typeface.Regular;
    }

    void Invite()
    {
        var email = invitedEmailID.Input.Text.Trim();
        if ((invitedEmailID.Message = FieldHints.OfEmail(email)) == "")
            Await(InviteParents(email), Invited).Forget(this);
        else
            invitedEmailID.Input.Focus();

        void Invited()
        {
            invitedEmailID.Input.Text = "";
            if (Letter.IsReadHere)
                ReadLetters();
            else
                card.Tell(ForgotPasswordScreen.WhereItIs);
        }
    }
}
