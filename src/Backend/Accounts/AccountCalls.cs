using Corvanta.Backend.Analytics;
using Corvanta.Backend.Children;
using Corvanta.Backend.Outbox;

namespace Corvanta.Backend.Accounts;

/// <summary>What a parent reads and changes of their own account.</summary>
sealed class AccountCalls(Database database, ChildRegister register, Reports reports, Postbox postbox)
{
    public IResult Update(Call call, Parent parent)
    {
        Set(parent, "space_left", call.Fields.Line("space_left"));
        Set(parent, "RatingPopupAutoDisplayed", call.Fields.Number("RatingPopupAutoDisplayed"));
        return Answer.Ok;
    }

    public IResult SetCountry(Call call, Parent parent)
    {
        Set(parent, "country", call.Fields.RequiredLine("countrycode"));
        return Answer.Ok;
    }

    public IResult SetTracking(Call call, Parent parent)
    {
        Parent.SaveTracking(database, parent.Id, call.Fields);
        return Answer.Ok;
    }

    public static IResult GetTracking(Call call, Parent parent) =>
        Answer.Json(new JsonObject { ["tracking_fields"] = parent.Tracking });

    /// <summary>Each login sends feedback without a rating, which leaves an earlier rating standing.</summary>
    public IResult SaveFeedback(Call call, Parent parent)
    {
        Set(parent, "rating", call.Fields.Number("rating", most: 5));
        reports.Keep("feedback", call.Fields, parent.Id);
        return Answer.Ok;
    }

    public static IResult GetRating(Call call, Parent parent) =>
        Answer.Json(new JsonObject { ["rating"] = parent.Rating });

    /// <summary>Sessions, children, their progress, uploads, reports and letters go with the account.</summary>
    public IResult Delete(Call call, Parent parent)
    {
        // The session says whose account it is: the device may not have heard yet that the address is another one now.
        call.Fields.RequiredLine("email");
        // Its other devices have no session any more, and ask without one.
        foreach (var id in register.Of(parent).Select(child => child.Id).Append(parent.Id))
            reports.Keep("farewell", new Fields([]), parent.Id, receipt: Roll.FarewellTo(id));
        database.Run($"UPDATE reports SET parent = NULL WHERE parent = {parent.Id} AND kind = 'farewell'");
        database.Run($"DELETE FROM parents WHERE id = {parent.Id}");
        database.DeleteSpare(parent.Id);
        call.Afterwards = () => postbox.Burn(letter => Letters.IsOf(parent, letter));
        return Answer.Ok;
    }

    /// <summary>Who has left of those whom a device still knows, whoever is logged in there.</summary>
    public IResult Farewells(Call call)
    {
        var known = call.Fields.RequiredText("known").Split(',');
        return database.Transact(() =>
            Answer.Json(new JsonObject { ["farewells"] = new JsonArray([.. reports.FarewellsAmong(known)]) })
        );
    }

    void Set(Parent parent, string column, object? value)
    {
        if (value is not null)
            database.Set("parents", parent.Id, column, value);
    }
}
