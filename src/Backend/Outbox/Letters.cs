using Corvanta.Backend.Accounts;
using Corvanta.Backend.Children;
using Corvanta.Backend.Progress;

namespace Corvanta.Backend.Outbox;

/// <summary>The words of all letters.</summary>
static class Letters
{
    /// <param name="password">None if the parent has seen it already.</param>
    public static Letter Welcome(string email, string name, string? password) =>
        new(
            "welcome",
            email,
            "Welcome to Corvanta",
            password == null
                ? $"""
                Dear {name},

                Your family's account is ready.
                To log in again, you need your e-mail address and the password that you have written down.
                If it is lost, ask for a new one where you log in.
                """
                : $"""
                Dear {name},

                Your family's account is ready.
                Please keep this letter: you need your e-mail address and this password to log in again.

                Password: {password}
                """
        );

    public static Letter NewPassword(Parent parent, string password) =>
        new(
            "password",
            parent.Email,
            "Your new Corvanta password",
            $"""
            Dear {parent.Name},

            Log in with this password within a day, and it becomes your new one.

            Password: {password}

            If you did not ask for it, you need do nothing: your old password still works.
            """
        );

    public static Letter Invitation(Parent parent, string email) =>
        new(
            "invitation",
            email,
            $"{parent.Name} invites you to Corvanta",
            $"""
            Hello,

            {parent.Name} thinks that your family would enjoy Corvanta.
            In it, children of three to seven play their way to letters and numbers.
            To hear more, write to {parent.Email}.
            """
        );

    public static Letter Certificate(Parent parent, Child child, string deed, DateTimeOffset day) =>
        WithPage(
            "certificate",
            parent,
            $"A certificate for {child.Name}",
            $"{child.Name} {deed} Here is a certificate to print and hang up.",
            new PdfPage("Well done!")
                .Line("This certificate goes to")
                .Name(child.Name)
                .Line($"who {deed}")
                .Line($"{day:d MMMM yyyy}")
                .Stars()
        );

    // Until its first game after the first day, a child stands where it starts.
    public static Letter LearningPlan(Parent parent, Child child, Standing? standing, long bots) =>
        WithPage(
            "plan",
            parent,
            $"A learning plan for {child.Name}",
            $"Here is where {child.Name} stands, and how you can help.",
            new PdfPage("Learning plan")
                .Name(child.Name)
                .Line($"Started at stage {child.StartingStage.ToUpperInvariant()}")
                .Line($"Now at stage {StageOf(child, standing).ToUpperInvariant()}")
                .Line($"Games completed: {Math.Max(standing?.GamesCompleted ?? 0, bots)}")
                .Heading("How you can help")
                .Line("Play a little on most days, and stop while it is still fun.")
                .Line("Look for today's letters and numbers around your home.")
                .Line("Read a story together, and talk about its pictures.")
                .Stars()
        );

    public static Letter StorySheet(Parent parent, string story) =>
        WithPage(
            "story",
            parent,
            $"A sheet to go with {story}",
            "Here is a sheet to print and draw on after the story.",
            new PdfPage("Story time").Name(story).Line("Draw the part that you liked best.").DrawingFrame()
        );

    static string StageOf(Child child, Standing? standing) =>
        standing is { GamesCompleted: > 0, Stage: { } stage } ? stage : child.StartingStage;

    static Letter WithPage(string kind, Parent parent, string subject, string text, PdfPage page) =>
        new(kind, parent.Email, subject, $"Dear {parent.Name},\n\n{text}\n\n{page.InWords}", page);
}
