using Corvanta.Backend.Accounts;
using Corvanta.Backend.Analytics;
using Corvanta.Backend.Outbox;

namespace Corvanta.Backend.Children;

/// <summary>Lists, makes, changes and deletes a family's child profiles.</summary>
sealed class ChildCalls(
    Database database,
    ChildRegister register,
    Reports reports,
    Postbox postbox,
    ServerOptions options
)
{
    static readonly string[] ChosenAtCreation = ["language", "timeOut", "difficulty", "level"];
    static readonly string[] BroughtBack = [.. ProfileFields.Editable, "reward", "StemGameData"];

    public IResult List(Call call, Parent parent) =>
        Answer.Json(
            new JsonObject
            {
                ["numberofProfiles"] = new JsonArray([.. register.Of(parent).Select(child => child.Describe())]),
                ["accent"] = parent.Accent,
                ["email"] = parent.Email,
                ["profiles_allowed"] = options.ChildrenAllowed,
                ["farewells"] = new JsonArray([.. reports.FarewellsOf(parent)]),
            }
        );

    public IResult Create(Call call, Parent parent)
    {
        var fields = call.Fields;
        var (name, age) = (fields.RequiredLine("name"), fields.RequiredNumber("age", 1, ProfileFields.OldestAge));
        var (family, known) = (register.Of(parent), fields.Line("profID"));
        if (family.Exists(child => child.Id == known))
            return Created(known!);
        var id = database.IdFor("children", known);
        if (known != null && (known != id || reports.HasLeft(known, parent)))
            throw Refusal.NotFound("child");
        if (family.Count >= options.ChildrenAllowed)
            throw Refusal.NotAcceptable("The account has no room for another child.");

        var stage = StartingStage.ForAge(age);
        database.Run(
            $"""
            INSERT INTO children
                (id, parent, data_id, data_updated_at, name, age, CurrentPlatform, InitialStageAssigned, CurrentGrade)
            VALUES
                ({id}, {parent.Id}, {Database.NewId()}, {options.Time.Stamp()}, {name}, {age},
                {Child.NewerHalf}, {stage}, {stage})
            """
        );
        Apply(fields, known is null ? ChosenAtCreation : BroughtBack, register.Demand(parent, id));
        // The classic sign-up asks for the accent only with the first child.
        database.Run(
            $"UPDATE parents SET accent = {Parent.AccentIn(fields)} WHERE id = {parent.Id} AND accent IS NULL"
        );
        return Created(id);
    }

    public IResult Edit(Call call, Parent parent)
    {
        Apply(call.Fields, ProfileFields.Editable, Named(call, parent));
        return Answer.Ok;
    }

    /// <summary>A call that sets one member of the profile.</summary>
    public Func<Call, Parent, IResult> Setter(string member) =>
        (call, parent) => Apply(call.Fields, [member], Named(call, parent)) > 0 ? Answer.Ok : throw Fields.Bad(member);

    public IResult GetWorld(Call call, Parent parent) =>
        Answer.Json(new JsonObject { ["world"] = Named(call, parent).World });

    public IResult Delete(Call call, Parent parent)
    {
        // A device that has only heard of it knows no more than the farewell.
        var farewell = call.Fields.Line("farewell") ?? Roll.FarewellTo(Named(call, parent).Id);
        if (!Roll.IsFarewell(farewell))
            throw Fields.Bad("farewell");
        if (register.Of(parent).Find(child => Roll.FarewellTo(child.Id) == farewell) is not { } child)
        {
            // This server has lost the child, or it is another family's: only this family is told.
            if (!reports.Has(farewell, parent))
                reports.Keep("hearsay", new Fields([]), parent.Id, receipt: farewell);
            return Answer.Ok;
        }
        reports.Keep("farewell", new Fields([]), parent.Id, receipt: farewell);
        database.Run($"DELETE FROM children WHERE id = {child.Id}");
        database.DeleteSpare(parent.Id);
        call.Afterwards = () => postbox.Burn(letter => Letters.IsOf(parent, letter) && Letters.IsAbout(child, letter));
        return Answer.Ok;
    }

    static IResult Created(string id) => Answer.Json(new JsonObject { ["data"] = new JsonObject { ["profID"] = id } });

    Child Named(Call call, Parent parent) => register.Demand(parent, call.Fields.RequiredLine("profID"));

    /// <summary>Stores those of the members that were sent, and answers how many they were.</summary>
    int Apply(Fields fields, string[] members, Child child)
    {
        var stored = 0;
        foreach (var member in members)
        {
            if (ProfileFields.Read(fields, member, child) is not { } value)
                continue;
            database.Set("children", child.Id, member, value);
            stored++;
        }
        database.Run($"UPDATE children SET maxLevel = level WHERE id = {child.Id} AND level > maxLevel");
        return stored;
    }
}
