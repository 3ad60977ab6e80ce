/*
 * Shows a card with one field and compares what is typed there with the address entered before.
 * The submit button and the field's own submission both end in Compare, which either shows an
 * error and leaves the card open, or closes it and calls back. Going back closes the card without
 * any call.
 */
namespace Corvanta.Accounts;

/// <summary>Has the parent type the e-mail once more, and calls back when both are the same.</summary>
public static class EmailConfirmPopup
{
    static readonly SoundTable words = SoundTable.Named(nameof(LoginSignupHandler));

    public static void Ask(string enteredEmail, Action confirmed)
    {
        var card = NoticeCard.Blank(new StageObject("E-mail once more"), words["emailConfirmPopup"].Text, 660);
        var field = card.Card.PutField("", new(0, 20), width: 900);
        var submit = card.Card.PutTextButton(words["confirmEmailSubmit"].Text, new(-240, -200), width: 410);
        var back = card.Card.PutTextButton(words["confirmEmailBack"].Text, new(240, -200), Colour.Plum, width: 410);
        (submit.Interactable, back.TakesEscape) = (false, true);
        back.Clicked.Add(card.Close);
        field.Input.Changed += text => (submit.Interactable, field.Message) = (text.Trim() != "", "");
        field.Input.Submitted += _ => Compare();
        submit.Clicked.Add(Compare);
        field.Input.Focus();

        void Compare()
        {
            // Only the typed text is trimmed, and case counts, so enteredEmail must come without
            // blanks around it or nothing will match.
            if (field.Input.Text.Trim() != enteredEmail)
            {
                field.Message = words["emailConfirmationError"].Text;
                return;
            }
            card.Close();
            confirmed();
        }
    }
}
