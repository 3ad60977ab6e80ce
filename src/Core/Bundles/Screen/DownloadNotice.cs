/*
 * Puts up a card with one of two texts and hooks its buttons to the caller's actions. Only NoRoom
 * is told apart; any other trouble gets the text on damaged data, so a lost connection has to be
 * dealt with before Show is called. A spoken clip plays once the card is up.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.Bundles;

/// <summary>Tells a grown-up why a download has stopped, where the connection is not to blame.</summary>
public static class DownloadNotice
{
    public static void Show(DownloadTrouble trouble, Action tryAgain, Action back)
    {
        var (title, text) =
            trouble == DownloadTrouble.NoRoom
                ? ("Not enough space", $"There is too little space on this device. {Advice()}")
                : (
                    "The download did not work",
                    "What the server sent was damaged or incomplete. Nothing on this device has been harmed. Please try again later."
                );
        var card = NoticeCard.Show(title, text, "Try again", "Back");
        card.Confirmed.Add(tryAgain);
        card.Declined.Add(back);
        CallGrownUp(card);
    }

    // A child cannot read the card.
    static void CallGrownUp(NoticeCard card) =>
        card.Object.Add(new SoundSource()).Play(SoundTable.Named("SpokenScreens")["ForceUpdate"]);

    /// <summary>
    /// Rounds down to whole megabytes and adds one: 5,000,000 bytes give 4 + 1 = 5 MB. Zero or less
    /// gives the text without a number.
    /// </summary>
    static string Advice() =>
        DownloadController.RoomLacking is > 0 and var bytes
            ? $"Please free at least {(bytes >> 20) + 1} MB, then try again."
            : "Please make some room, then try again.";
}
