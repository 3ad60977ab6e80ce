using Corvanta.Backend.Accounts;
using Corvanta.Backend.Analytics;
using Corvanta.Backend.Children;
using Corvanta.Backend.Progress;

namespace Corvanta.Backend.Outbox;

/// <summary>The calls that ask for a letter.</summary>
sealed class LetterCalls(
    Database database,
    ChildRegister register,
    CurriculumCalls curriculum,
    Reports reports,
    Postbox postbox,
    TimeProvider time
)
{
    // So many fit into a line.
    const int Answers = 4;

    const int LettersOfAKindInADay = 20;

    readonly Allowance letters = new(time, LettersOfAKindInADay, TimeSpan.FromDays(1));

    public IResult SendCertificate(Call call, Parent parent)
    {
        var child = register.Demand(parent, call.Fields.RequiredLine("profID"));
        var deed = call.Fields.Line("CertificateType") switch
        {
            "OpeningExperienceComplete" => "has found all the bots of the very first mission.",
            "GradeComplete" => $"has played all the way through {GradeIn(call.Fields)}.",
            _ => throw Fields.Bad("CertificateType"),
        };
        return Send(parent, Letters.Certificate(parent, child, deed, time.GetLocalNow()));
    }

    public IResult SendLearningPlan(Call call, Parent parent)
    {
        var child = register.Demand(parent, call.Fields.RequiredLine("childId"));
        return Send(
            parent,
            Letters.LearningPlan(
                parent,
                child,
                curriculum.StandingOf(child),
                curriculum.BotsOf(child),
                reports.LastAnswersOf(child, Answers)
            )
        );
    }

    public IResult SendStorySheet(Call call, Parent parent)
    {
        parent.MustBe(call.Fields.RequiredLine("email"));
        return Send(parent, Letters.StorySheet(parent, call.Fields.Line("title") ?? call.Fields.RequiredLine("story")));
    }

    public IResult SendInvitation(Call call, Parent parent) =>
        Send(parent, Letters.Invitation(parent, call.Fields.RequiredEmail("email")));

    // The child may have risen to the next one by the time it is asked for. Earlier games do not name it.
    static string GradeIn(Fields fields) => fields.Number("level") is { } grade ? $"grade {grade}" : "a grade";

    IResult Send(Parent parent, Letter letter)
    {
        var whose = $"{parent.Id} {letter.Kind}";
        letters.Spend(whose);
        database.OnFailure(() => letters.GiveBack(whose));
        postbox.Post(letter, parent.Id);
        return Answer.Ok;
    }
}
