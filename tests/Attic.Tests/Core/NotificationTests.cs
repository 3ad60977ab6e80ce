/*
 * Answers the notification popup three times and checks that the two refusals are counted and the
 * yes is not.
 */
using Corvanta.Platform.TransitionBetOriginAndVadavizeza;

namespace Corvanta.Attic.Tests;

public sealed class NotificationTests
{
    [Fact]
    public void Only_declined_notifications_are_counted_and_the_login_goes_on()
    {
        using var game = GameRehearsal.WithFamily(4);
        // Read before the first popup, because the login that goes on after an answer brings a new
        // id.
        var before = Constants.SESSION_ID;

        foreach (var answer in new[] { "No", "Yes", "No" })
        {
            var popup = PushNotificationHandler.Template.Copy();
            game.Show.Play(2);
            new Finger(game.Show).Tap(Find.Named(answer)!);
            game.Show.Play(1);
            Assert.True(popup.IsDestroyed);
        }

        Assert.Equal(2, Settings.GetInt("CheckedForNotification"));
        Assert.NotEqual(before, Constants.SESSION_ID);
    }
}
