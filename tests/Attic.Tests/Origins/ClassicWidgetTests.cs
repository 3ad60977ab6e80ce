/*
 * Checks older widgets and a helper: a picture that works as a button, a ripple, an endless list,
 * an underline and an event system. The widget tests let the show play or move a finger, then read
 * counts, scales or positions. The event test needs no playing, because handlers run within
 * TriggerEvent.
 */
namespace Corvanta.Attic.Tests;

public sealed class ClassicWidgetTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_drummed_on_picture_is_one_click()
    {
        var clicks = 0;
        var button = new StageObject("Bell").Add(new MrButton { OnClick = { () => clicks++ } });
        button.Object.Add(new SpriteRenderer());
        button.Object.Add(new BoxCollider(2, 2));
        show.Step();
        var finger = new Finger(show);
        finger.Tap(button);
        // Comes right after the first tap and is swallowed. After a second of rest a tap counts
        // again.
        finger.Tap(button);
        show.Play(1);
        Assert.Equal(1, clicks);
        finger.Tap(button);
        show.Play(1);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void A_ripple_comes_as_often_as_it_should_until_the_button_is_tapped()
    {
        var picture = new StageObject("Door").Add(new SpriteRenderer());
        var ripple = picture.Object.Put("Ripple", new ButtonAnimationRippleForTransform { NumberOfRepeats = 3 });
        // Plays on to a moment on the clock, not for a length of time, so the calls must come in
        // rising order.
        bool Swells(float at)
        {
            show.Play(at - (float)Clock.Time);
            return ripple.Object.LocalScale.X > 1;
        }
        Assert.Equal([true, false, true, false], [Swells(0.4f), Swells(1.5f), Swells(2.4f), Swells(3.5f)]);
        ripple.ButtonTapped();
        // After swellings at 0.4 and 2.4 the next would be due around 4.4, but the tap has ended
        // them.
        Assert.False(Swells(4.4f));
    }

    [Fact]
    public void An_endless_list_goes_on_by_an_item_and_follows_a_finger()
    {
        var list = new StageObject("Page")
            .Add(new Canvas())
            .Put("List", new Panel(400, 200), new Image { Colour = default });
        // Four items of 50 fill the height of 200 exactly, so an item that leaves at the top has
        // to come back at the bottom.
        var items = Enumerable.Range(0, 4).Select(i => list.Object.Put($"{i}", new Panel(400, 50)).Object).ToList();
        list.Object.Add(new AutoScrollUIList());
        string Order() =>
            string.Concat(items.OrderByDescending(item => item.LocalPosition.Y).Select(item => item.Name));
        show.Play(3);
        Assert.Equal("0123", Order());
        show.Play(3);
        Assert.Equal("1230", Order());

        var finger = new Finger(show);
        finger.Press(Screen.Size / 2);
        // Dragging up by 100 moves the list on by two items of 50: 1230 becomes 2301 and then
        // 3012.
        finger.MoveTo(Screen.Size / 2 + new Vector2(0, 100), 10);
        finger.Release();
        Assert.Equal("3012", Order());
        // The list does not go on at once after a release: three seconds later the order is the
        // same.
        show.Play(3);
        Assert.Equal("3012", Order());
    }

    [Fact]
    public void A_line_lies_under_all_characters_that_it_names()
    {
        var text = new StageObject("Page")
            .Add(new Canvas())
            .Put("Text", new Panel(600, 100), new TextRenderer("a cat", 60));
        text.Object.Add(new UITextUnderline(2, 4));
        show.Step(2);
        var line = text.Object.Child("Underline")!;
        // Characters 2 to 4 are "cat", the last one included. The line's centre plus half its
        // width must therefore meet the right edge of character 4.
        Assert.Equal(text.Characters[4].Box.Max.X, line.LocalPosition.X + line.Need<Panel>().Size.X / 2, 0.01);
    }

    [Fact]
    public void Who_hears_two_events_with_one_handler_hears_each_twice_until_it_leaves_one()
    {
        var (events, heard) = (new GameEventSystem(), 0);
        void Hear(PlayerEventParams arguments) => heard++;
        events.SubscribeEvent(PlayerEvents.GAME_START, Hear);
        events.SubscribeEvent(PlayerEvents.GAME_END, Hear);
        events.TriggerEvent(PlayerEvents.GAME_END, new GameEndEventArgs());
        // One trigger calls the handler twice, because both subscriptions share it, although only
        // one of them names this event.
        Assert.Equal(2, heard);
        events.UnsubscribeEvent(PlayerEvents.GAME_START, Hear);
        events.TriggerEvent(PlayerEvents.GAME_END, new GameEndEventArgs());
        events.TriggerEvent(PlayerEvents.GAME_START, new GameStartEventArgs());
        // With one subscription gone, the end and the start together add a single call: 2 + 1 = 3.
        Assert.Equal(3, heard);
    }
}
