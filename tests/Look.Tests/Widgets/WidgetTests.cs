using Corvanta.Look.Widgets;

namespace Corvanta.Look.Tests;

public class WidgetTests
{
    [Theory]
    [InlineData(Key.Enter, "Go on", true)]
    [InlineData(Key.Escape, "Go on", false)]
    [InlineData(Key.Escape, null, true)]
    public void A_notice_takes_the_keys_in_a_pause_answers_once_and_hands_them_back(Key key, string? no, bool confirms)
    {
        using var show = new Rehearsal();
        var (finger, answers) = (new Finger(show), new List<bool>());
        var field = new StageObject("Form").Add(new Canvas()).PutField("Name").Input;
        field.Focus();
        Clock.Scale = 0;
        var card = NoticeCard.Show("Stop?", "The game is kept.", "Stop", no);
        card.Confirmed.Add(() => answers.Add(true));
        card.Declined.Add(() => answers.Add(false));
        show.Play(1);

        finger.Type("lost");
        finger.Strike(key);
        finger.Strike(key);
        show.Play(1);
        finger.Type("Mila");

        Assert.Equal([confirms], answers);
        Assert.True(card.Answer.IsOver && card.IsDestroyed);
        Assert.Equal("Mila", field.Text);
    }

    [Fact]
    public void A_fields_message_stays_until_the_parent_types()
    {
        using var show = new Rehearsal();
        var finger = new Finger(show);
        var field = new StageObject("Form").Add(new Canvas()).PutField("E-mail");

        field.Message = "This address has no ending yet.";
        finger.Tap(field);
        Assert.NotEmpty(field.Message);

        finger.Type(".");
        Assert.Empty(field.Message);
    }
}
