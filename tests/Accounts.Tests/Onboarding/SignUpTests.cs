using Corvanta.Onboarding.Managers;
using static Corvanta.Accounts.Tests.Visit;

namespace Corvanta.Accounts.Tests;

public sealed class SignUpTests
{
    const string MainButton = "NEXT";
    const string Closing = "Now it is your child's turn";

    [Theory]
    [InlineData("2 years", 2, 2)]
    [InlineData("4 years", 2, 4)]
    [InlineData("8 years or older", 2, 8)]
    [InlineData("3 years", 5, 5)]
    public void A_mouse_alone_leads_to_the_childs_own_profile_with_the_age_that_was_chosen(
        string choice,
        int lowest,
        int age
    )
    {
        using var visit = new Visit();
        GameSettings.Current = GameSettings.Current with { LowestAge = lowest };
        visit.FillSignUp(choice);
        visit.Click(MainButton);
        var password = Family.UserData.Password;
        Assert.True(Reads(password));
        // It spells nothing rude.
        Assert.DoesNotMatch("[aeioukt]", password);
        Assert.False(Named(MainButton).Interactable);

        visit.Click(MainButton);
        Assert.False(Reads(password));

        visit.Show.PlayUntil(() => Constants.PROFILE_NAME == "Mila");
        Assert.Equal($"{age}", visit.Wire.To("createChildProfile").Single()["age"]);
        Assert.Equal((age, 30), (Family.CurrentChild!.age, Family.CurrentChild.timeOut));
        Assert.Equal("gb", Family.UserData.User!.accent);
        Assert.Equal(2, ModuleRegistry.Instance.GetModule<IAvatarService>().GetSpriteIdForChildIndex(0));
        var reported = visit.Wire.To("create-analytics").ConvertAll(call => call.Body);
        Assert.DoesNotContain(reported, body => body.Contains("micpermission"));
        var created = Assert.Single(reported, body => body.Contains("profile_created"));
        Assert.Contains($"\"current_platform\":\"{Family.CurrentChild.CurrentPlatform}\"", created);
        Assert.Contains($"\"grade\":{Family.CurrentChild.InitialStageAssigned[0] - 'a' + 1}", created);
    }

    [Fact]
    public void A_keyboard_alone_leads_there_too()
    {
        using var visit = new Visit();
        visit.Strike(Key.Tab);
        foreach (var choice in (string[])["Sign up", "Australian", "Picture", "next", "Rabbit"])
        {
            visit.TabTo(choice);
            visit.Strike(Key.Enter);
        }
        visit.Hand.Type("Mila");
        visit.Strike(Key.Enter);
        Assert.Equal("Age", Control.Focused?.Object.Name);
        visit.Strike(Key.Down, Key.Down, Key.Tab);
        visit.Hand.Type("Hanna");
        visit.Strike(Key.Tab);
        visit.Hand.Type($" {Address} ");
        visit.Strike(Key.Tab, Key.Tab, Key.Right);
        visit.TabTo("E-mail");
        visit.Strike(Key.Enter, Key.Enter);
        visit.Await(MainButton);
        visit.Strike(Key.Enter);

        visit.Show.PlayUntil(() => Constants.PROFILE_NAME == "Mila");
        Assert.Equal((3, 35), (Family.CurrentChild!.age, Family.CurrentChild.timeOut));
        Assert.Equal((Address, "au"), (Family.UserData.Username, Family.UserData.User!.accent));
        Assert.Equal(6, ModuleRegistry.Instance.GetModule<IAvatarService>().GetSpriteIdForChildIndex(0));
    }

    [Fact]
    public void Whoever_taps_the_pale_button_too_early_hears_what_is_missing_and_can_type_on()
    {
        using var visit = new Visit();
        foreach (var choice in (string[])["Sign up", "British"])
            visit.Click(choice);
        visit.Await("Picture");
        visit.Hand.Tap(Named(MainButton));
        Assert.True(Reads(SignupLoginAudioManager.HintOf(SignupFueManager.SignupFueStep.Second).Text));
        foreach (var choice in (string[])["Picture", "Fox"])
            visit.Click(choice);
        visit.Fill("Child's name", "Mi");

        visit.Hand.Tap(Named(MainButton));
        visit.Hand.Type("la");

        Assert.Equal("Mila", ((TextField)Named("Child's name")).Text);
        Assert.True(Reads(SignupLoginAudioManager.HintOf(SignupFueManager.SignupFueStep.Sixth).Text));

        foreach (var choice in (string[])["Picture", "Fox"])
            visit.Click(choice);
        Assert.True(Reads(SignupLoginAudioManager.HintOf(SignupFueManager.SignupFueStep.Sixth).Text));
    }

    [Fact]
    public void However_often_the_pale_button_is_tapped_Pellix_finishes_his_sentence()
    {
        using var visit = new Visit();
        foreach (var choice in (string[])["Sign up", "British"])
            visit.Click(choice);
        visit.Await("Picture");
        visit.Hand.Tap(Named(MainButton));
        var voice = Find.All<SoundSource>().Single(source => source.Clip?.Name.Contains("second-1") == true);
        var before = voice.Time;

        for (var tap = 0; tap < 3; tap++)
        {
            visit.Show.Play(.3f);
            visit.Hand.Tap(Named(MainButton));
        }

        Assert.True(voice.IsPlaying);
        Assert.InRange(voice.Time, before + .9f, voice.Clip!.Length);
    }

    [Fact]
    public void The_pretend_parent_signs_up_a_child_of_four_who_is_there_after_a_restart()
    {
        using var visit = new Visit();
        PretendChild.Start(Temper.Clever, scene: null);
        visit.Show.PlayUntil(() => Constants.PROFILE_NAME == "Mila", atMost: 90);

        Assert.Equal("ChildProfileSelectionScn", visit.Game.Restart().PlayToFirstScreen());
        Assert.Equal(4, Family.UserData.AllChildProfiles.Single().age);
    }

    [Theory]
    [InlineData("createParental", "401", "That did not work")]
    [InlineData("createParental", "403", "turned us away")]
    [InlineData("createParental", "404", "That did not work")]
    [InlineData("createParental", "429", "in an hour")]
    [InlineData("createParental", "500", "has a problem")]
    [InlineData("createParental", Wire.NoAnswer, "cannot reach")]
    [InlineData("createParental", Wire.HalfAnAnswer, "cannot reach")]
    [InlineData("authenticate", "{\"session", "could not read")]
    [InlineData("createChildProfile", "500", "has a problem")]
    [InlineData("createChildProfile", Wire.HalfAnAnswer, "cannot reach")]
    [InlineData("getNumberOfChildProfiles", Wire.NoAnswer, "cannot reach")]
    public void A_refusal_is_told_and_the_next_try_makes_one_child_as_the_form_then_says(
        string call,
        string fault,
        string words
    )
    {
        using var visit = new Visit();
        visit.FillSignUp();
        visit.Wire.Spoil(call, fault);
        visit.Click(MainButton);
        Assert.True(Reads(words));
        Assert.DoesNotContain(visit.Wire.To("create-analytics"), sent => sent.Body.Contains("profile_created"));

        visit.Wire.Mend();
        visit.Fill("Child's name", "Milla");
        visit.Click(MainButton);

        Assert.True(Reads(Closing) && Reads(Family.UserData.Password));
        visit.Show.Finish(
            ModuleRegistry.Instance.GetModule<IProfileManager>().Login(Address, Family.UserData.Password)
        );
        Assert.Equal("Milla", Family.UserData.AllChildProfiles.Single().name);
    }

    [Fact]
    public void Whose_sign_up_fails_can_write_to_whoever_the_settings_name()
    {
        const string helper = "help@school.example";
        var links = new List<Uri>();
        using var visit = new Visit();
        Device.LinkOpened += links.Add;
        GameSettings.Current = GameSettings.Current with { SupportAddress = helper };
        visit.FillSignUp();
        visit.Wire.Spoil("createParental", "500");
        visit.Click(MainButton);

        visit.Click(helper);
        Assert.Equal($"mailto:{helper}", Assert.Single(links).AbsoluteUri);

        visit.Wire.Mend();
        visit.Click(MainButton);
        Assert.True(Reads(Closing) && !Reads(helper));
    }

    [Theory]
    [InlineData("m", "ia", "Mia")]
    [InlineData("anna-lena zo", "ë", "Anna-Lena Zoë")]
    [InlineData("Maria ", "del Mar", "Maria del Mar")]
    public void A_name_begins_with_a_capital_and_can_be_typed_on_after_an_explanation(
        string first,
        string rest,
        string name
    )
    {
        using var visit = new Visit();
        visit.Click("Sign up");
        visit.Click("British");
        visit.Click("Picture");
        visit.Click("Fox");
        visit.Fill("Child's name", first);
        visit.Click("Day one is longer");
        visit.Click("Close");
        visit.Hand.Type(rest);
        visit.Strike(Key.Tab);

        Assert.Equal(name, ((TextField)Named("Child's name")).Text);
    }

    [Theory]
    [InlineData("hanna@gmial.com", "hanna@gmail.com")]
    [InlineData("hanna@gmial.con", "hanna@gmail.com")]
    [InlineData("o'brien@example.org", "o'brien@example.org")]
    public void An_account_lies_under_the_address_that_was_meant(string typed, string meant)
    {
        using var visit = new Visit();
        visit.FillSignUp(email: typed);

        visit.Click(MainButton);

        Assert.Equal(meant, Family.UserData.Username);
    }

    [Fact]
    public void On_a_machine_that_can_listen_the_grown_up_is_asked_before_the_child_is_called()
    {
        using var visit = new Visit();
        Microphone.Source = new DeafEar();
        visit.FillSignUp();
        visit.Click(MainButton);
        Assert.True(Reads("Do you allow Corvanta to use the microphone?"));
        Assert.False(Reads(Closing));

        visit.Click("Allow");
        Assert.True(Reads(Closing));
        visit.Click(MainButton);

        visit.Show.PlayUntil(() => Constants.PROFILE_NAME == "Mila");
        Assert.Contains(visit.Wire.To("create-analytics"), sent => sent.Body.Contains("micpermission_given"));
    }

    [Fact]
    public void A_child_can_be_photographed_while_its_parent_signs_up()
    {
        using var visit = new Visit();
        using var room = new Texture(64, 36);
        Webcam.Source = new PretendWebcam(room);
        visit.FillSignUp();
        visit.Click("Picture");
        visit.Click("Photo");
        visit.Click("Allow");
        visit.Click("Take Picture");
        visit.Show.Play(1);

        visit.Click(MainButton);

        visit.Show.PlayUntil(() => visit.Wire.To("uploadFile").Count == 1);
        visit.Show.PlayUntil(() => Find.First<LastMissionView>() != null);
        var pictures = Find.First<LastMissionView>()!.Object.AllInChildren<Image>();
        Assert.Contains(pictures, picture => picture.Sprite?.Name == "photo in its window");
    }

    [Fact]
    public void A_faulty_address_is_explained_at_its_field_and_keeps_the_button_off()
    {
        using var visit = new Visit();
        visit.FillSignUp();
        foreach (
            var (typed, words) in new[]
            {
                ("hanna", "no @"),
                ("hanna@post.c", "no ending"),
                (".hanna@post.com", "start with a dot"),
                ("han na@post.com", "a space"),
                ("hän@post.com", "check this address"),
                (" ", "type an e-mail"),
            }
        )
        {
            visit.Fill("E-mail", typed);
            visit.Strike(Key.Enter);
            Assert.Contains(words, MessageAt("E-mail"));
            Assert.False(Named(MainButton).Interactable);
        }
    }

    [Fact]
    public void A_name_that_cannot_be_drawn_is_taken_with_a_word_about_it()
    {
        using var visit = new Visit();
        visit.FillSignUp();

        visit.Fill("Child's name", "आरव");
        visit.Strike(Key.Tab);

        Assert.Contains("A to Z", MessageAt("Child's name"));
        Assert.True(Named(MainButton).Interactable);
    }

    [Fact]
    public void Pellix_speaks_in_the_chosen_accent_and_only_the_field_that_is_next_flashes()
    {
        using var visit = new Visit();
        visit.Click("Sign up");
        visit.Click("British");
        visit.Click("Picture");
        visit.Click("Fox");
        Assert.Contains(Find.All<SoundSource>(), source => source.Clip?.Name.Contains("fifth-1-uk") == true);

        visit.Show.Play(10);
        var flashing = Find.All<OutlineHighlight>().Where(rim => rim.IsHighlighting);
        Assert.Equal(["Child's name"], flashing.Select(rim => rim.Object.Parent!.Name));
        Assert.False(IsAsking());
        visit.Show.PlayUntil(IsAsking, atMost: 15);

        static bool IsAsking() =>
            Find.All<SoundSource>().Exists(source => source.IsPlaying && source.Clip?.Name.Contains("fifth") == true);
    }

    [Fact]
    public void A_parent_in_a_hurry_chooses_among_the_pictures_that_come_while_Pellix_greets()
    {
        using var visit = new Visit();
        visit.Click("Sign up");
        visit.Click("British");
        visit.Show.PlayUntil(() => Find.Named("Volunteer") is { IsActive: true });
        visit.Show.Play(.5f);
        visit.Hand.Tap(Find.Named("Volunteer")!);

        visit.Fill("Child's name", "Mila");
        Assert.False(((Component)Named("Picture")).Object.Need<AvatarFrame>().IsEmpty);
    }

    [Fact]
    public void Who_goes_back_finds_the_form_as_it_was_and_may_choose_another_accent()
    {
        using var visit = new Visit();
        visit.FillSignUp();
        visit.Click("Back");
        visit.Click("Sign up");
        visit.Click("American");
        visit.Show.Play(1);
        visit.Click(MainButton);

        Assert.True(Reads(Closing));
        Assert.Equal("us", Family.UserData.User!.accent);
    }

    [Fact]
    public void A_known_address_is_offered_its_login_which_survives_a_failure_and_a_reset()
    {
        using var visit = OfKnownParent();
        visit.FillSignUp();
        visit.Click(MainButton);
        visit.Click("Back");
        Assert.Contains("has an account", MessageAt("E-mail"));

        visit.Click(MainButton);
        visit.Wire.Spoil("resetpassword", "500");
        visit.Click("Forgot your password?");
        Assert.Contains("has a problem", MessageAt("Password"));
        Assert.False(Reads("Your new password is ready"));

        visit.Wire.Mend();
        visit.Click("Forgot your password?");
        visit.Click("Read it");
        visit.PassCheck();
        Assert.True(Reads(PasswordInLetter()));
        visit.Click("Close");
        visit.Fill("Password", PasswordInLetter());
        visit.Click("Log in");
        visit.Show.PlayUntil(() => Scenes.Active.Name == "ChildProfileSelectionScn");
        Assert.Equal("Tom", Family.UserData.AllChildProfiles.Single().name);
    }

    [Fact]
    public void A_wrong_password_for_a_known_address_leads_to_the_login_with_that_address()
    {
        using var visit = OfKnownParent();
        visit.FillSignUp();
        visit.Click(MainButton);
        visit.Fill("Password", "wrong");
        visit.Click("Log in");
        Assert.Contains("do not match", MessageAt("Password"));
        Assert.Equal(Address, ((TextField)Named("E-mail")).Text);

        visit.Click("Sign up");
        visit.Click("British");
        visit.Fill("E-mail", "other@example.org");
        visit.Click(MainButton);
        Assert.True(Reads(Closing));
    }

    [Fact]
    public void After_a_wrong_password_for_a_known_address_the_right_one_can_be_typed_at_once()
    {
        using var visit = OfKnownParent();
        visit.FillSignUp();
        visit.Click(MainButton);
        foreach (var password in (string[])["wrong", visit.Password])
        {
            visit.Hand.Type(password);
            visit.Strike(Key.Enter);
            visit.Show.Play(1);
        }

        visit.Show.PlayUntil(() => Scenes.Active.Name == "ChildProfileSelectionScn");
    }

    sealed class DeafEar : IDevices<IRecording>
    {
        public IReadOnlyList<string> Names => ["Ear"];

        public IRecording? Open(string name) => null;
    }
}
