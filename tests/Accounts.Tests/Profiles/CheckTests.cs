using static Corvanta.Accounts.Tests.AtTheTrain;

namespace Corvanta.Accounts.Tests;

public sealed class CheckTests : IDisposable
{
    readonly Visit visit = Of("Mila", "Tom");

    static bool IsAtTheDoor => Find.First<GrownUpPopup>() != null;

    static bool IsBackstage => Find.First<GrownUpScreen>() != null;

    public void Dispose() => visit.Dispose();

    [Fact]
    public void The_key_turns_only_once_the_sum_is_right_and_only_if_it_is_held_to_the_end()
    {
        visit.Click("Grown-ups");
        visit.HoldKey(6);
        Assert.Equal((true, false), (IsAtTheDoor, IsBackstage));
        // More than all tables that are learned at school.
        Assert.InRange(RightAnswer, 78, 171);

        visit.Answer(RightAnswer + 1);
        visit.HoldKey(6);
        Assert.Equal((true, false), (IsAtTheDoor, IsBackstage));

        visit.Answer(RightAnswer);
        visit.HoldKey(3.9f);
        Assert.Equal((true, false), (IsAtTheDoor, IsBackstage));
        visit.Show.Play(12);
        Assert.Equal((false, false), (IsAtTheDoor, IsBackstage));

        visit.Click("Grown-ups");
        visit.HoldKey(6);
        Assert.False(IsBackstage);
        visit.PassCheck();
        Assert.Equal((false, true), (IsAtTheDoor, IsBackstage));
    }

    [Fact]
    public void Who_taps_a_second_time_before_the_check_is_there_is_not_sent_home()
    {
        var place = ((Aim)Visit.Named("Grown-ups")).Pixels;

        visit.Hand.Tap(place);
        visit.Show.Play(.7f);
        visit.Hand.Tap(place);
        visit.Show.Play(1);

        Assert.True(IsAtTheDoor);
    }

    [Fact]
    public void Digits_are_typed_into_the_sum_also_after_a_tap_on_the_pad_or_beside_it()
    {
        visit.Click("Grown-ups");
        var answer = $"{RightAnswer}";

        visit.Hand.Tap(Screen.Size * new Vector2(.5f, .98f));
        visit.Hand.Type(answer[..1]);
        visit.Hand.Tap(Visit.Named(answer[1..2]));
        visit.Hand.Type(answer[2..]);
        visit.Hand.Strike(Key.Enter);
        visit.HoldKey(4.1f);

        Assert.True(IsBackstage);
    }

    [Fact]
    public void Whoever_leaves_the_area_closes_its_door_to_the_children_at_the_train()
    {
        visit.GoBackstage("Children");
        visit.Click("Name, age or time");
        Assert.False(IsAtTheDoor);
        visit.Click("Save");
        visit.Show.Play(1);
        Assert.True(IsBackstage);
        visit.Click("Back");
        visit.Show.Play(2);

        foreach (var way in (string[])["Grown-ups", "Edit", "Delete", "Add", "Rate"])
        {
            visit.Click(way);
            Assert.True(IsAtTheDoor);
            visit.Click("home");
            visit.Show.Play(1);
        }
    }

    [Theory]
    [InlineData("Log out", "Log out", "users/logout")]
    [InlineData("Delete account", "Delete everything", "deleteAccount")]
    public void What_cannot_be_undone_is_asked_of_a_grown_up_during_its_visit_too(string name, string yes, string post)
    {
        visit.GoBackstage("Account");

        visit.Click(name);
        visit.Click(yes);
        visit.Show.Play(2);
        Assert.Equal((true, true), (IsAtTheDoor, IsBackstage));
        Assert.True(Visit.Reads($"{name}?"));
        visit.Click("home");
        visit.Show.Play(2);
        Assert.Empty(visit.Wire.To(post));

        visit.Click(name);
        visit.Click(yes);
        visit.PassCheckByKeys();
        visit.Show.PlayUntil(() => Scenes.IsLoaded("SignupLoginScn"));
        Assert.Single(visit.Wire.To(post));
    }

    [Fact]
    public void Three_guesses_lead_back_to_the_train()
    {
        visit.Click("Grown-ups");

        for (var guess = 1; guess <= 3; guess++)
            visit.Answer(guess);
        visit.Show.Play(1);

        Assert.Equal((false, 0), (IsAtTheDoor, Constants.GROWN_UP_VERIFICATION_STATE));
    }

    [Fact]
    public void A_deletion_that_was_given_up_is_not_carried_out_by_a_later_check()
    {
        visit.Tap(Wagon(0, "Tools/Delete"));
        Assert.True(Visit.Reads("Delete Mila?"));
        visit.Click("home");

        visit.GoBackstage("Children");

        Assert.Equal(2, visit.OnServer.Count);
    }

    /// <summary>Unlike the pretend child, this one spares no button, holds on for long, and drums on the keyboard.</summary>
    [Fact]
    public void Ten_minutes_of_tapping_about_open_nothing_and_delete_nobody()
    {
        Key[] keys = [Key.Tab, Key.Enter, Key.Space, Key.Escape, Key.Backspace];
        var (dice, until, secondsAtTheDoor) = (new Random(7), Clock.Time + 600, 0.0);
        var before = Children.Take(2).Select(child => (child.profID, child.name)).ToList();
        Find.First<ProfileToGameFlow.ProfileToGameFlow>()!.Destroy();
        while (Clock.Time < until)
        {
            var began = Clock.Time;
            if (ModuleRegistry.Instance.GetModuleOrNull<Onboarding.Managers.IProfileSelectionViewManager>() == null)
                visit.Game.Open(Selection);
            Fidget();
            secondsAtTheDoor += IsAtTheDoor ? Clock.Time - began : 0;
            Assert.False(IsBackstage || Visit.Reads("Edit profile") || Find.First<RateUs>() != null);
        }

        Assert.InRange(secondsAtTheDoor, 120, 600);
        Assert.Equal(before, visit.OnServer.Take(2).Select(child => (child.profID, child.name)));

        void Fidget()
        {
            var controls = Find.First<GrownUpPopup>()?.Object.AllInChildren<Control>() ?? Find.All<Control>();
            var whim = dice.Next(10);
            if (whim == 0)
                visit.Hand.Strike(keys[dice.Next(keys.Length)]);
            else if (whim == 1)
                visit.Hand.Type($"{dice.Next(10)}");
            else
            {
                visit.Hand.Press(
                    whim < 4
                        ? Screen.Size * new Vector2(dice.NextSingle(), dice.NextSingle())
                        : (Aim)controls[dice.Next(controls.Count)]
                );
                visit.Show.Play(dice.Next(12) == 0 ? 5 : .1f);
                visit.Hand.Release();
            }
            visit.Show.Play(.3f);
        }
    }
}
