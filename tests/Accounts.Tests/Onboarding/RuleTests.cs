using Corvanta.Zadarid.EmailValidaion;

namespace Corvanta.Accounts.Tests;

public sealed class RuleTests
{
    [Theory]
    [InlineData("a@gmail.com", 1)]
    [InlineData("a@b.cd", 0)]
    [InlineData("o'brien@b.cd", 0)]
    [InlineData("a@unknown.cd", -1)]
    [InlineData("Ann <a@b.cd>", -1)]
    [InlineData("", -1)]
    public void An_address_is_known_usable_or_invalid(string email, int verdict)
    {
        using var show = new Rehearsal();
        ModuleRegistry.Instance.RegisterModule<IHostLookUp>(new KnownHosts("gmail.com", "b.cd"));
        Assert.Equal(verdict, show.Finish(EmailValidator.Usual.ValidateEmail(email)));
    }

    [Fact]
    public void Dots_hyphens_and_lengths_are_checked()
    {
        string[] good = ["a@b.c", "a.b@c-d.e", $"{new string('a', 63)}@b.cd"];
        string[] bad =
        [
            ".a@b.cd",
            "a.@b.cd",
            "a@-b.cd",
            "a@b.cd-",
            "a@b.cd.",
            "a@bcd",
            "a@.b",
            "a@b .cd",
            "a@b@c.de",
            "@b.cd",
            $"{new string('a', 64)}@b.cd",
        ];
        Assert.Equal(good, good.Concat(bad).Where(EmailValidationCustomChecks.ValidateWithCustomChecks));
    }

    [Fact]
    public void Favourite_avatars_come_first_and_then_one_of_each_colour_as_unlike_as_can_be()
    {
        AvatarData[] avatars =
        [
            Avatar("green fox", AvatarColors.Green, "fox"),
            Avatar("blue fox", AvatarColors.Blue, "fox"),
            Avatar("second", AvatarColors.Blue, "owl", priority: 1),
            Avatar("blue bear", AvatarColors.Blue, "bear"),
            Avatar("green cat", AvatarColors.Green, "cat"),
            Avatar("first", AvatarColors.Pink, "owl", priority: 7),
        ];

        Assert.Equal(
            ["first, second", "blue fox, green cat", "blue bear, green fox"],
            AvatarGroups.Of(avatars).Select(group => string.Join(", ", group.Select(avatar => avatar.Name)))
        );

        static AvatarData Avatar(string name, AvatarColors colour, string species, int priority = -1) =>
            new(name, 1, colour, species, new Sprite(name), priority);
    }

    [Theory]
    [InlineData("createChildProfile", Wire.HalfAnAnswer, "Ada", "Ada")]
    [InlineData("createChildProfile", Wire.NoAnswer, "Ada", "Ada")]
    [InlineData("getNumberOfChildProfiles", Wire.NoAnswer, "Ada", "Ada")]
    [InlineData("createChildProfile", Wire.HalfAnAnswer, "Ben", "Ada Ben")]
    public void A_child_whose_answer_was_lost_gets_no_twin(string call, string fault, string nextName, string children)
    {
        using var game = GameRehearsal.WithFamily(4);
        var (wire, profiles) = (Wire.Lay(), ModuleRegistry.Instance.GetModule<IProfileManager>());
        wire.Spoil(call, fault);
        Assert.False(game.Show.Finish(profiles.CreateChild("Ada", 5, 30, 3)).Status);

        wire.Mend();
        Assert.True(game.Show.Finish(profiles.CreateChild(nextName, 6, 30, 3)).Status);
        var family = Visit.Family.UserData.AllChildProfiles;
        Assert.Equal((children, 6), (string.Join(' ', family.Skip(1).Select(child => child.name)), family[^1].age));
    }
}
