namespace Corvanta.Core.Tests.Profiles;

public sealed class RefusalTests : FamilyTest
{
    public static TheoryData<string, long> Faults =>
        new()
        {
            { "401", 401 },
            { "403", 403 },
            { "404", 404 },
            { "406", 406 },
            { "500", 500 },
            { "507", 507 },
            { Wire.NoAnswer, 0 },
            { Wire.HalfAnAnswer, 0 },
        };

    [Theory]
    [MemberData(nameof(Faults))]
    public void Every_call_reports_a_refusal_and_works_afterwards(string fault, long code)
    {
        SignUp(4, 5);
        var (email, password) = (Family.UserData.Username, Family.UserData.Password);

        Refused("authenticate", fault, code, () => Manager.Login(email, password));
        Refused("getNumberOfChild", fault, code, () => Manager.Login(email, password));
        Refused("resetpassword", fault, code, () => Manager.OnForgotPassword(email));
        Refused("editChild", fault, code, () => Manager.EditChildProfile(0, "Robyn", 5, 10, 2));
        Refused("deleteChild", fault, code, () => Manager.DeleteProfile(1));
        Assert.Equal("Robyn", Children.Single().name);
        Refused("createChild", fault, code, () => Manager.CreateChild("Noor", 3, 10, 2));
        Assert.Equal("Noor", Children[^1].name);
    }

    [Theory]
    [MemberData(nameof(Faults))]
    public void A_sign_up_that_breaks_off_at_any_step_can_be_repeated_and_makes_one_child(string fault, long code)
    {
        foreach (var step in new[] { "createParental", "authenticate", "createChild", "getNumberOfChild" })
        {
            Refused(
                step,
                fault,
                code,
                () => Manager.RegisterParent("Sam", $"{step}@example.org", 20, "us", "Ada", 3, 2)
            );

            Assert.Equal(("Ada", 2), (Children.Single().name, Avatars.GetSpriteIdForChildIndex(0)));
            Family.OnLogout();
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("{\"session_id\":\"cvs_")]
    [InlineData("<html>Welcome to the hotel's network</html>")]
    public void A_success_without_sense_is_a_failure_and_loses_no_child(string body)
    {
        SignUp(4, 5);
        var (email, password) = (Family.UserData.Username, Family.UserData.Password);

        Refused("authenticate", body, 200, () => Manager.Login(email, password));
        Refused("getNumberOfChild", body, 200, () => Manager.Login(email, password));
        Refused("deleteChild", body, 200, () => Manager.DeleteProfile(1));
        Refused("createChild", body, 200, () => Manager.CreateChild("Noor", 3, 10, 2));

        Assert.Equal(["Mila", "Noor"], Children.Select(child => child.name));
    }

    [Fact]
    public void An_address_that_is_taken_is_told_as_such_however_the_tries_before_went()
    {
        Register();
        Family.OnLogout();

        Assert.Equal(406, Register().ErrorCode);
        Assert.Single(Wire.To("authenticate"));
        Wire.Spoil("", Wire.NoAnswer);
        Register();
        Wire.Mend();

        Assert.Equal(406, Register().ErrorCode);
        Assert.False(Family.IsLoggedIn);
    }

    [Theory]
    [InlineData("""{"Data":{"Data":[{"Key":"A","Value":{}}]}}""")]
    [InlineData("""{"Data":{"Data":[null],"UpdatedAtUtc":"2099-01-01T00:00:00Z"}}""")]
    [InlineData("""{"Data":null}""")]
    [InlineData("")]
    [InlineData("500")]
    public void Bad_game_data_does_not_end_the_login(string fault)
    {
        SignUp(4, 5);
        Wire.Spoil("getGameData", fault);
        var before = Wire.To("getGameData").Count;

        Assert.True(LogInAgain().Status);

        Assert.Equal(before + 2, Wire.To("getGameData").Count);
        Assert.Equal(2, Avatars.GetSpriteIdForChildIndex(1));
    }

    [Fact]
    public void One_childs_bad_profile_does_not_end_the_login()
    {
        SignUp(4);
        Wire.Spoil(
            "getNumberOfChild",
            $$"""
            {"numberofProfiles": [
                null,
                {"profID": "../../Settings", "name": "Nobody"},
                {"profID": "c2", "name": "Ada \"A\"", "age": "many", "readStories": 7, "picture": null},
                {"profID": "{{Children[0].profID}}", "NAME": "Mila", "age": "4"}
            ]}
            """
        );

        Assert.True(LogInAgain().Status);

        Assert.Equal(["Ada \"A\" 0", "Mila 4"], Children.Select(child => $"{child.name} {child.age}"));
        Assert.Equal("", Children[0].picture);
    }

    void Refused<T>(string path, string fault, long code, Func<Task<T>> call)
        where T : ProfileManagerResponse
    {
        Wire.Spoil(path, fault);
        var refused = Finish(call());
        Assert.Equal((path, false, code), (path, refused.Status, refused.ErrorCode));
        Assert.NotEmpty(refused.ErrorMessage);

        Wire.Mend();
        Assert.Equal((path, true), (path, Finish(call()).Status));
    }
}
