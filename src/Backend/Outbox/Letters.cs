using System.Text.RegularExpressions;
using Corvanta.Backend.Accounts;
using Corvanta.Backend.Children;

namespace Corvanta.Backend.Outbox;

/// <summary>The words of all letters.</summary>
static partial class Letters
{
    /// <summary>Without the password, which the game has shown.</summary>
    public static Letter Welcome(string email, string name) =>
        new(
            "welcome",
            email,
            "Welcome to Corvanta",
            $"""
            Dear {Inert(name)},

            Your family's account is ready.
            To log in again, you need your e-mail address and the password that you have written down.
            If it is lost, ask for a new one where you log in.
            """
        );

    public static Letter NewPassword(Parent parent, string password) =>
        new(
            "password",
            parent.Email,
            "Your new Corvanta password",
            $"""
            Dear {Inert(parent.Name)},

            Here is a new password. Please write it down: once it is used, this letter is deleted.

            Password: {password}

            Log in with it within a day, and it becomes yours.
            If you did not ask for it, do nothing: your old password still works.
            """
        );

    /// <summary>It may be read after yet another change, so it says when this one was.</summary>
    public static Letter NewAddress(Parent parent, string email, DateTimeOffset day) =>
        new(
            "address",
            parent.Email,
            "Your Corvanta account got another e-mail address",
            $"""
            Dear {Inert(parent.Name)},

            On {day:d MMMM yyyy}, the e-mail address of your account was changed from {parent.Email} to {email}.
            If it was not you who changed it, please ask whoever set up the game for you.
            """
        );

    public static Letter Invitation(Parent parent, string email) =>
        new(
            "invitation",
            email,
            $"{Inert(parent.Name)} invites you to Corvanta",
            $"""
            Hello,

            {Inert(parent.Name)} thinks that your family would enjoy Corvanta.
            In it, children of three to seven play their way to letters and numbers.
            To hear more, and to get it, write to {parent.Email}.
            """
        );

    public static Letter Certificate(Parent parent, Child child, string deed, DateTimeOffset day) =>
        WithPage(
            "certificate",
            parent,
            $"A certificate for {Inert(child.Name)}",
            $"{Inert(child.Name)} {deed} Here is a certificate to print and hang up.",
            new PdfPage("Well done!")
                .Line("This certificate goes to")
                .Name(Inert(child.Name))
                .Line($"who {deed}")
                .Line($"{day:d MMMM yyyy}")
                .Stars(),
            child
        );

    public static Letter LearningPlan(Parent parent, Child child, Deeds deeds, DateTimeOffset day)
    {
        var words =
            child.Half == Child.ClassicHalf ? StageInWords.OfBigWorld(child.Grade) : StageInWords.Of(deeds.Stage);
        var page = new PdfPage("Learning plan")
            .For(Inert(child.Name))
            .Line($"{day:d MMMM yyyy}")
            .Heading("What the games are about")
            .Line(words.Learnt)
            .Line(
                deeds.GamesSeen switch
                {
                    // Only reports count its games, and the oldest are let go.
                    _ when child.Half == Child.ClassicHalf => $"Now at {words.Step}",
                    0 => $"Begins, as all of this age do, at {words.Step}",
                    1 => $"Now at {words.Step}, after one game",
                    var games => $"Now at {words.Step}, after {games} games",
                }
            )
            .Line("The games move on by themselves, and are no test.");
        if (deeds.RightAtOnce.Count > 0)
            page.Line($"Lately right at once: {string.Join(", ", deeds.RightAtOnce)}");
        return WithPage(
            "plan",
            parent,
            $"A learning plan for {Inert(child.Name)}",
            "Here is what your child can learn now, and how you can help.",
            page.Heading("How you can help")
                .Line(words.AtHome)
                .Line("Read a story together, and talk about its pictures.")
                .Line("Play a little on most days, and stop while it is still fun.")
                .Stars(),
            child
        );
    }

    public static Letter StorySheet(Parent parent, string story) =>
        WithPage(
            "story",
            parent,
            $"A sheet to go with {Inert(story)}",
            "Here is a sheet to print and draw on after the story.",
            new PdfPage("Story time").Name(Inert(story)).Line("Draw the part that you liked best.").DrawingFrame()
        );

    /// <summary>Whether a letter concerns this family, or is at least addressed to it.</summary>
    public static bool IsOf(Parent parent, string letter) =>
        letter.Contains($"\nFamily: {parent.Id}\n") || letter.StartsWith($"To: {parent.Email}\n");

    /// <summary>Whether a letter tells of this child. Those of earlier versions do not bear its id, but its name.</summary>
    public static bool IsAbout(Child child, string letter) =>
        letter.Contains(letter.Contains("\nChild: ") ? $"\nChild: {child.Id}\n" : $" for {Inert(child.Name)}\n");

    // Anybody can have a letter sent to a stranger, and must not be able to put an advertisement into it.
    static string Inert(string name) => PartsOfAddress.Replace(name, part => part.Value == "." ? ". " : " ").Trim();

    [GeneratedRegex(@"\.(?=\w)|[:/@]+")]
    static partial Regex PartsOfAddress { get; }

    static Letter WithPage(
        string kind,
        Parent parent,
        string subject,
        string text,
        PdfPage page,
        Child? child = null
    ) => new(kind, parent.Email, subject, $"Dear {Inert(parent.Name)},\n\n{text}\n\n{page.InWords}", page, child?.Id);
}
