namespace Corvanta.Backend.Calls;

/// <summary>The shapes a good answer takes.</summary>
static class Answer
{
    /// <summary>The game compares this text letter for letter when it deletes a child.</summary>
    public static readonly IResult Ok = TypedResults.Text("OK");

    public static IResult Json(JsonNode json) => JsonText(json.ToJsonString());

    public static IResult JsonText(string json) => TypedResults.Text(json, "application/json; charset=utf-8");
}
