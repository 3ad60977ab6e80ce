using Corvanta.Backend.Accounts;
using Corvanta.Backend.Children;

namespace Corvanta.Backend.Outbox;

/// <summary>The calls that ask for a letter.</summary>
sealed class LetterCalls(Database database, ChildRegister register, Postbox postbox, TimeProvider time)
{
    const int LettersOfAKindInADay = 20;

    readonly Allowance letters = new(time, LettersOfAKindInADay, TimeSpan.FromDays(1));

    public IResult SendCertificate(Call call, Parent parent)
    {
        var child = register.Demand(parent, call.Fields.RequiredLine("profID"));
        var deed = call.Fields.Line("CertificateType") switch
        {
            "OpeningExperienceComplete" => "has found all the bots of the very first mission.",
            "GradeComplete" => $"has come to the end of {LevelIn(call.Fields)} of the big world.",
            _ => throw Fields.Bad("CertificateType"),
        };
        return Send(parent, Letters.Certificate(parent, child, deed, time.GetLocalNow()));
    }

    public IResult SendLearningPlan(Call call, Parent parent)
    {
        var child = register.Demand(parent, call.Fields.RequiredLine("childId"));
        var now = time.GetLocalNow();
        return Send(parent, Letters.LearningPlan(parent, child, Deeds.Of(child, database, now), now));
    }

    public IResult SendStorySheet(Call call, Parent parent) =>
        Send(parent, Letters.StorySheet(parent, call.Fields.Line("title") ?? call.Fields.RequiredLine("story")));

    public IResult SendInvitation(Call call, Parent parent) =>
        Send(parent, Letters.Invitation(parent, call.Fields.RequiredEmail("email")));

    // The child may have risen to the next one by the time it is asked for. Earlier games do not name it.
    static string LevelIn(Fields fields) => fields.Number("level") is { } level ? $"level {level}" : "a level";

    IResult Send(Parent parent, Letter letter)
    {
        var whose = $"{parent.Id} {letter.Kind}";
        letters.Spend(whose);
        database.OnFailure(() => letters.GiveBack(whose));
        postbox.Post(letter, parent.Id);
        return Answer.Ok;
    }
}
