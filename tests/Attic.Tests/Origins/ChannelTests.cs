/*
 * Raises numbers on a channel while listeners leave, return and are destroyed, and checks who
 * hears them in which order.
 */
using Corvanta.Zadarid.Utilities.Events;

namespace Corvanta.Attic.Tests;

public sealed class ChannelTests
{
    [Fact]
    public void All_that_are_enabled_hear_even_if_one_leaves_meanwhile()
    {
        using var show = new Rehearsal();
        var channel = new EventChannelInt();
        var heard = "";
        var listeners = "ABC".ToDictionary(name => name, Listen);
        // A listens already, and adding it again must not make it hear twice.
        channel.AddListener(listeners['A']);

        channel.Raise(1);
        channel.Raise(2);
        listeners['B'].Enabled = true;
        listeners['A'].Object.Destroy();
        channel.Raise(3);

        // The latest to join hears first. B rejoined last, so it leads the third round.
        Assert.Equal("C1 B1 A1 C2 A2 B3 C3 ", heard);

        EventChannelListenerInt Listen(char name)
        {
            var listener = new EventChannelListenerInt();
            listener.SetEventChannel(channel);
            listener.AddEventListener(value =>
            {
                heard += $"{name}{value} ";
                // B switches itself off in the middle of a raise, and A must still hear that one.
                listener.Enabled &= name != 'B';
            });
            return new StageObject($"{name}").Add(listener);
        }
    }
}
