namespace Corvanta.Backend.Children;

/// <summary>Where in the curriculum a new child begins.</summary>
static class StartingStage
{
    /// <summary>Each of the three begins with the first letters; the older ones go faster.</summary>
    public static string ForAge(int age) =>
        age switch
        {
            <= 3 => "a",
            4 or 5 => "c",
            _ => "e",
        };

    public static string ForScore(int percent) =>
        percent switch
        {
            <= 33 => "a",
            <= 66 => "c",
            _ => "e",
        };

    public static IResult Suggest(Call call)
    {
        var stage = call.Fields.Number("age") is { } age ? ForAge(age) : ForScore(call.Fields.RequiredNumber("score"));
        return Answer.Json(new JsonObject { ["Stage"] = $"stage_{stage}" });
    }
}
