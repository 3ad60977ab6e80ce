using Corvanta.ServerSystem;
using static Corvanta.Accounts.Tests.AtTheTrain;

namespace Corvanta.Accounts.Tests;

public sealed class ChildFormTests : IDisposable
{
    readonly Visit visit = Of("Mila");

    static bool IsOnTheForm => Find.First<CreateEditProfileMiniView>() != null;

    public void Dispose() => visit.Dispose();

    [Fact]
    public void A_child_is_added_changed_and_deleted_with_the_mouse()
    {
        visit.FillNewChild(" Tom ");
        visit.Click("Save");
        Assert.Equal(("Tom", 3, 30, 4), Second());

        visit.Show.Play(1);
        visit.Tap(Wagon(1, "Tools/Edit"));
        visit.PassCheck();
        visit.Fill("Child's name", "Tommy");
        var slider = Find.First<Slider>()!.Panel().OnScreen;
        visit.Hand.Tap(new Vector2(slider.Max.X - 10, slider.Centre.Y));
        visit.Click("Picture");
        visit.Click("Frog");
        visit.Click("Save");
        Assert.Equal(("Tommy", 3, 60, 3), Second());

        visit.Show.Play(1);
        visit.Tap(Wagon(0, "Tools/Delete"));
        visit.PassCheck();
        Assert.Equal("Tommy", Assert.Single(visit.OnServer).name);
        Assert.Equal(["Tommy"], Riders);

        visit.Click("Add");
        visit.PassCheck();
        Assert.False(Visit.Named("Save").Interactable);
        visit.Fill("Child's name", "Ben");
        Assert.False(Visit.Named("Save").Interactable);
    }

    [Fact]
    public void A_child_is_added_changed_and_deleted_with_the_keyboard()
    {
        Use("Add");
        visit.PassCheckByKeys();
        visit.Hand.Type("Tom");
        visit.Strike(Key.Enter, Key.Enter, Key.Down, Key.Enter);
        Use("Picture");
        Use("Owl");
        Use("Save");
        Assert.Equal(("Tom", 3, 30, 4), Second());

        Use(Wagon(1, "Tools/Edit"));
        visit.PassCheckByKeys();
        visit.Strike(Key.End);
        visit.Hand.Type("my");
        visit.TabTo("Play time each day");
        visit.Strike(Key.Left);
        Use("Save");
        Assert.Equal(("Tommy", 3, 25, 4), Second());

        Use(Wagon(1, "Tools/Delete"));
        visit.PassCheckByKeys();
        Assert.Equal("Mila", Assert.Single(visit.OnServer).name);
        Assert.Equal(["Mila"], Riders);
    }

    [Theory]
    [InlineData("401", "was not added", "were not saved", "was not deleted")]
    [InlineData("403", "turned us away", null, null)]
    [InlineData("404", "was not added", "deleted on another device", "was not deleted")]
    [InlineData("406", "no room for another child", "were not saved", "was not deleted")]
    [InlineData("500", "has a problem", null, null)]
    [InlineData(Wire.NoAnswer, "cannot reach", null, null)]
    [InlineData(Wire.HalfAnAnswer, "cannot reach", null, null)]
    public void A_refusal_is_told_in_plain_words_and_a_second_try_succeeds(
        string fault,
        string adding,
        string? editing,
        string? deleting
    )
    {
        visit.FillNewChild("Tom");
        SaveTwice("createChildProfile", adding);
        Assert.Equal(["Mila", "Tom"], visit.OnServer.Select(child => child.name));

        visit.Tap(Wagon(1, "Tools/Edit"));
        visit.PassCheck();
        visit.Fill("Child's name", "Tommy");
        SaveTwice("editChildProfile", editing ?? adding);
        Assert.Equal(["Mila", "Tommy"], Riders);

        visit.Wire.Spoil("deleteChildProfile", fault);
        Delete();
        Assert.True(Visit.Reads(deleting ?? adding));
        visit.Wire.Mend();
        visit.Click("OK");
        Delete();
        Assert.Equal(["Mila"], Riders);
        Assert.Equal("Mila", Assert.Single(visit.OnServer).name);

        void SaveTwice(string call, string words)
        {
            visit.Wire.Spoil(call, fault);
            visit.Click("Save");
            Assert.True(Visit.Reads(words));
            visit.Wire.Mend();
            visit.Click("Save");
            visit.Show.Play(1);
            Assert.False(IsOnTheForm);
        }

        void Delete()
        {
            visit.Tap(Wagon(1, "Tools/Delete"));
            visit.PassCheck();
        }
    }

    [Fact]
    public void Without_a_connection_nobody_is_caught_at_the_telephone()
    {
        visit.FillNewChild("Tom");
        visit.Wire.Spoil("", Wire.NoAnswer);
        visit.Show.PlayUntil(() => !GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE);

        visit.Click("Save");
        visit.Click("Try again");
        Assert.True(Visit.Reads("cannot reach"));
        visit.Strike(Key.Escape);
        Assert.False(IsOnTheForm);

        visit.Click("Grown-ups");
        visit.Click("Try again");
        visit.Tap(Wagon(0, "Child"));
        Assert.False(Find.First<ProfileSelectionUI>()!.IsShown);
    }

    /// <summary>Ben was deleted on another device, and the line was down as this one was asked to do the same.</summary>
    [Fact]
    public void Only_whom_the_check_has_named_is_deleted()
    {
        foreach (var name in new[] { "Ben", "Tom" })
            visit.Show.Finish(Profiles.CreateChild(name, 5, 30, 2));
        visit.Game.Open(Selection);
        visit.Show.Play(2);
        visit.Show.Finish(ProfileSystem.DeleteChildProfile(new CorvantaDeleteChildProfileRequest(Children[1].profID)));
        visit.Tap(Wagon(1, "Tools/Delete"));
        visit.Wire.Spoil("", Wire.NoAnswer);
        visit.Show.PlayUntil(() => !GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE);
        visit.PassCheck();
        visit.Wire.Mend();
        visit.Show.Finish(Profiles.RefreshChildren(() => false));

        visit.Click("Try again");
        visit.Show.Play(1);

        Assert.Equal(["Mila", "Tom"], visit.OnServer.Select(child => child.name));
        Assert.Equal(["Mila", "Tom"], Riders);
    }

    [Theory]
    [InlineData("Tom", "", null, "e")]
    [InlineData("Mila", "D", "Start anew", "e")]
    [InlineData("Mila", "D", "Go on as now", "c")]
    // It has only had a birthday.
    [InlineData("Mila", "F", null, "c")]
    public void A_wrong_age_is_put_right_and_whoever_has_played_is_moved_only_on_request_and_never_back(
        string name,
        string reached,
        string? answer,
        string stage
    )
    {
        visit.Show.Finish(
            SessionWeb.Send(
                new(HttpMethod.Post, $"{ServerAPI.SERVER}vadavizezas/progress{SessionWeb.Query}")
                {
                    Body = WebBody.Json(
                        $$"""
                        {
                            "ChildId": "{{Children[0].profID}}",
                            "CurriculumProgression": { "CurriculumState": { "Bucket": "c", "CurrentStage": "{{reached}}" } },
                            "CollectedScatterbots": {}
                        }
                        """
                    ),
                }
            )
        );
        visit.FillNewChild("Tom");
        visit.Click("Save");
        visit.Show.Play(1);
        visit.Tap(Wagon(Array.IndexOf(Riders, name), "Tools/Edit"));
        visit.PassCheck();

        visit.Click($"Age {(name == "Tom" ? 3 : 4)}: change");
        visit.Click("Age");
        visit.Hand.Tap(Find.All<TextRenderer>().Last(text => text.Text == "6 years"));
        visit.Click("Save");
        if (answer != null)
            visit.Click(answer);

        var (here, there) = (
            Children.Find(child => child.name == name)!,
            visit.OnServer.Find(child => child.name == name)!
        );
        Assert.Equal((6, stage, stage), (there.age, there.InitialStageAssigned, there.CurrentGrade));
        Assert.Equal(GeneralJson.Write(there), GeneralJson.Write(here));
    }

    (string Name, int Age, int Minutes, int Avatar) Second()
    {
        var child = visit.OnServer[1];
        Assert.Equal(["Mila", child.name], Riders);
        return (
            child.name,
            child.age,
            child.timeOut,
            ModuleRegistry.Instance.GetModule<IAvatarService>().GetSpriteIdForChildIndex(1)
        );
    }

    void Use(string name) => Use(Visit.Named(name).Object);

    void Use(StageObject control)
    {
        visit.Show.Play(1);
        for (var tabs = 0; tabs < 20 && Control.Focused?.Object != control; tabs++)
            visit.Hand.Strike(Key.Tab);
        Assert.Same(control, Control.Focused?.Object);
        visit.Strike(Key.Enter);
    }

    [Fact]
    public void What_is_not_touched_in_the_form_stays()
    {
        visit.FillNewChild("Tom");
        var slider = Find.First<Slider>()!.Panel().OnScreen;
        visit.Hand.Tap(new Vector2(slider.Max.X - 10, slider.Centre.Y));
        visit.Click("Save");
        visit.Show.Play(1);
        var before = visit.OnServer[^1];

        visit.Tap(Wagon(visit.OnServer.Count - 1, "Tools/Edit"));
        visit.PassCheck();
        visit.Fill("Child's name", "Tommy");
        visit.Click("Save");
        visit.Show.Play(1);

        before.name = "Tommy";
        Assert.Equal(GeneralJson.Write(before), GeneralJson.Write(visit.OnServer[^1]));
    }
}
