/*
 * Registers listeners with the message bus, sends messages and checks who is called, in what order
 * and with what. The listeners are Ears, which write into one shared list, either their own name
 * or the message they got. Listen registers one for its plain Hear method and can give it an
 * action to run while the delivery is still going on. What the bus logs is read from the
 * rehearsal.
 */
using Mirolune.MRLogLibrary.Impl.Providers;

namespace Corvanta.Core.Tests;

public sealed class BusTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly List<string> heard = [];

    public BusTests() => MRLogger.AddProvider<ConsoleLoggerProvider>(LogLevel.All);

    /// <summary>
    /// Gives a new object at every use, so registering and sending meet only because the bus
    /// matches events by what they say and not by identity.
    /// </summary>
    static LabeledEvent Bell => new("Bell");

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_delivery_calls_those_who_listened_when_it_began_in_order()
    {
        // Being removed and registered again puts this ear behind "first".
        var second = Listen(Bell, "second");
        EventMessagingBus.DeregisterAll(second);
        Listen(Bell, "first", () => EventMessagingBus.Deregister(second, nameof(Ear.Hear), Bell));
        EventMessagingBus.Register(second, nameof(Ear.Hear), Bell);
        // Must exist before Listen is called, because the action refers to it; by the time the
        // bell rings it holds the ear.
        Ear once = null!;
        once = Listen(
            Bell,
            "once",
            () =>
            {
                EventMessagingBus.DeregisterAll(once);
                Listen(Bell, "late");
            }
        );

        // In the first ring "second" is still heard although "first" has just removed it, and
        // "late", added during that ring, is not. The second ring finds only "first" and "late".
        // The delivery is complete when the call returns.
        Assert.True(Ring().IsCompleted);
        Ring();

        Assert.Equal(["first", "second", "once", "first", "late"], heard);
        Assert.False(EventMessagingBus.Busy);
    }

    /// <summary>
    /// The message sent is the number 7. A parameter that can hold it gets it; another message type
    /// gets an empty message of that type, a plain bool gets False, and an interface that the
    /// message lacks gets null, noted as "nothing".
    /// </summary>
    [Theory]
    [InlineData(nameof(Ear.HearAny), "7")]
    [InlineData(nameof(Ear.HearNumber), "7")]
    [InlineData(nameof(Ear.HearAnswer), "False")]
    [InlineData(nameof(Ear.HearColour), "RGBA(0.000, 0.000, 0.000, 0.000)")]
    [InlineData(nameof(Ear.HearList), "null")]
    [InlineData(nameof(Ear.HearFlag), "False")]
    [InlineData(nameof(Ear.HearOtherInterface), "nothing")]
    public void A_listener_for_another_message_gets_an_empty_one_of_its_own(string method, string expected)
    {
        EventMessagingBus.Register(new Ear(heard, ""), method, Bell);

        EventMessagingBus.SendMessage(Bell, new IntMessage(7));

        Assert.Equal([expected], heard);
    }

    /// <summary>
    /// In order: the case of the name is wrong, the mark is missing, the name is overloaded, a
    /// value is returned, there are two parameters, and a static method is registered on an
    /// instance.
    /// </summary>
    [Theory]
    [InlineData("hear")]
    [InlineData(nameof(Ear.Unmarked))]
    [InlineData(nameof(Ear.Twin))]
    [InlineData(nameof(Ear.Answering))]
    [InlineData(nameof(Ear.Greedy))]
    [InlineData(nameof(Ear.HearStatically))]
    public void A_method_that_does_not_fit_is_refused(string method) =>
        Assert.Throws<ArgumentException>(() => EventMessagingBus.Register(new Ear(heard, ""), method, Bell));

    [Fact]
    public void A_failing_listener_is_reported_once_even_to_one_who_fails_at_hearing_it()
    {
        // The failure of "clumsy" is logged and sent on as an exception event. When the witness of
        // that event fails too, this is logged but not sent on again, which would otherwise go
        // round without end. Then "next" has its turn.
        Listen(Bell, "clumsy", Fail);
        Listen(Bell, "next");
        Listen(ExceptionEvent.Instance, "clumsy witness", Fail);

        Ring();

        Assert.Equal(["clumsy", "clumsy witness", "next"], heard);
        Assert.Collection(
            show.Take(Severity.Error),
            line =>
                Assert.Contains(
                    "[EMB] Exception in Hear with Bell and Mirolune.EventHandling.SimpleMessage:\n\nOops",
                    line
                ),
            line => Assert.Contains("with EXCEPTION_EVENT", line)
        );
    }

    [Fact]
    public void An_unmanaged_failure_ends_the_delivery_but_not_the_sender()
    {
        // With exceptions unmanaged, the first failure cuts the delivery short, so "next" hears
        // nothing. The sender gets no exception, either from the call or from waiting; the failure
        // appears in the log.
        EventMessagingBus.ManageExceptions = false;
        Listen(Bell, "clumsy", Fail);
        Listen(Bell, "next");

        show.Finish(Ring().Wait());

        Assert.Equal(["clumsy"], heard);
        Assert.Equal(["InvalidOperationException: Oops"], show.Take(Severity.Error));
    }

    [Fact]
    public void The_trace_shows_a_send_and_its_two_notices()
    {
        Settings.SetInt(EventMessagingBus.DebugEnabled, 1);
        // A static method is registered with its type in place of an instance.
        EventMessagingBus.Register(typeof(Ear), nameof(Ear.HearStatically), Bell);

        EventMessagingBus.SendMessage(Bell, new StringListMessage(new[] { "ding", "dong" }));

        // The send is traced before the listener runs. Two notices follow it, one with an event
        // named after the method and one with a common event that carries the method's name.
        Assert.Equal(
            [
                "[EMB] Bell | [ding, dong]",
                "Heard.",
                "[EMB] On_HearStatically_Completed | Mirolune.EventHandling.SimpleMessage",
                "[EMB] EVENT_COMPLETED_EVENT | HearStatically",
            ],
            show.Take(Severity.Info)
        );
    }

    static AwaitableMessage Ring() => EventMessagingBus.SendMessage(Bell, SimpleMessage.Instance);

    static void Fail() => throw new InvalidOperationException("Oops");

    Ear Listen(IEvent awaited, string name, Action? then = null)
    {
        var ear = new Ear(heard, name, then);
        EventMessagingBus.Register(ear, nameof(Ear.Hear), awaited);
        return ear;
    }

    sealed class Ear(List<string> heard, string name, Action? then = null)
    {
        [Operation]
        public static void HearStatically() => Log.Info("Heard.");

        [Operation]
        public void Hear()
        {
            // The name is noted before the action runs, so an ear whose action throws still counts
            // as having heard.
            heard.Add(name);
            then?.Invoke();
        }

        [Operation]
        public void HearAny(IMessageBlob message) => Note(message);

        [Operation]
        public void HearNumber(IntMessage message) => Note(message);

        [Operation]
        public void HearAnswer(BoolMessage message) => Note(message);

        [Operation]
        public void HearColour(ColorMessage message) => Note(message);

        [Operation]
        public void HearList(StringListMessage message) => Note(message);

        [Operation]
        public void HearFlag(bool flag) => Note(flag);

        [Operation]
        public void HearOtherInterface(IDisposable? message) => Note(message);

        public void Unmarked() => Hear();

        [Operation]
        public void Twin() => Hear();

        [Operation]
        public void Twin(IntMessage message) => Note(message);

        [Operation]
        public string Answering() => name;

        [Operation]
        public void Greedy(IntMessage one, IntMessage two) => Note(one.Value + two.Value);

        /// <summary>
        /// Keeps a null argument apart from an empty message, whose own text may be "null".
        /// </summary>
        void Note(object? message) => heard.Add(message?.ToString() ?? "nothing");
    }
}
