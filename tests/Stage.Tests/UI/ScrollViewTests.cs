/*
 * Checks scrolling by finger, wheel, Tab key and page. Each test sends input through form.Finger
 * or form.Keys, lets time pass with form.Show, then compares the view's position or what
 * form.Heard has gathered. All but the paged test build their view with ListOfButtons.
 */
using static Corvanta.Stage.Tests.Form;

namespace Corvanta.Stage.Tests;

public sealed class ScrollViewTests
{
    [Fact]
    public void A_fling_coasts_on_presses_no_button_and_ends_within_the_content()
    {
        using var form = new Form();
        var view = ListOfButtons(form);

        form.Finger.Drag(At(0, -100), At(50, 100));
        var letGoAt = view.Position.Y;
        form.Show.PlayUntil(() => !view.IsMoving);
        Assert.True(letGoAt > 150 && view.Position.Y > letGoAt + 100 && view.Position.X == 0);

        // This pulls 730 further from a position already above 250, so only the end of the content
        // can stop it: 1000 of buttons less 300 of window is 700.
        form.Finger.Drag(At(0, -140), At(0, 590));
        form.Show.PlayUntil(() => !view.IsMoving);
        Assert.Equal(new Vector2(0, 700), view.Position);
        Assert.Empty(form.Heard);
    }

    [Theory]
    [InlineData(200, "")]
    [InlineData(1000, "1")]
    public void A_press_that_slips_scrolls_only_where_there_is_something_to_scroll(float height, string pressed)
    {
        using var form = new Form();
        ListOfButtons(form, height);

        // At both heights the press starts 150 below the top edge, on button 1.
        form.Finger.Drag(At(0, height / 2 - 150), At(40, height / 2 - 150));

        Assert.Equal(pressed, string.Concat(form.Heard));
    }

    [Fact]
    public void The_wheel_and_the_tab_key_bring_hidden_buttons_into_the_window()
    {
        using var form = new Form();
        ListOfButtons(form);
        form.Button("below", 0, -400);

        // Button 3 lies here but outside the window, whose lower edge is at -150, so nothing is
        // heard. Once the wheel has brought it to the centre, the tap there also sets where Tab
        // starts: six steps on is 9.
        form.Finger.Tap(At(0, -200));
        form.Finger.MoveTo(At(0));
        form.Finger.TurnWheel(-2);
        form.Show.Play(1);
        form.Finger.Tap(At(0));
        form.Keys("Tab Tab Tab Tab Tab Tab Enter");
        form.Show.Play(1);
        form.Finger.Tap(At(0, -100));
        form.Keys("Tab Enter");

        Assert.Equal(["3", "9", "9", "below"], form.Heard);
    }

    [Theory]
    [InlineData(-30, 0)]
    [InlineData(-150, 1)]
    [InlineData(-900, 1)]
    [InlineData(200, 0)]
    public void A_paged_view_rests_on_this_page_or_the_next(float swipe, int page)
    {
        using var form = new Form();
        var view = form.Put(new ScrollView { IsPaged = true });
        view.Content.Size = new Vector2(1200, 100);
        view.PageChanged += now => form.Heard.Add($"{now}");

        // A short swipe falls back, a long one still turns a single page, and none leads before
        // the first. Falling back must not raise PageChanged, so the count of calls equals the
        // page.
        form.Finger.Drag(At(0), At(swipe));
        form.Show.PlayUntil(() => !view.IsMoving);

        Assert.Equal((page, page * 400f, 3, page), (view.Page, view.Position.X, view.PageCount, form.Heard.Count));
    }

    static ScrollView ListOfButtons(Form form, float height = 300)
    {
        var view = form.Canvas.Put("list", new Panel(400, height), new ScrollView());
        view.Content.Object.Add(new Column { Hugs = true });
        for (var i = 0; i < 10; i++)
            form.Button($"{i}", parent: view.Content);
        return view;
    }
}
