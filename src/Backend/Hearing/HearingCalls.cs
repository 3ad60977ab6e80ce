namespace Corvanta.Backend.Hearing;

/// <summary>Tells the game what a child has said. Nothing of a recording is kept.</summary>
sealed class HearingCalls(Recogniser recogniser)
{
    // The game takes it that whoever has spoken was right.
    static readonly IResult notUnderstood = Answer.Json(new JsonObject());

    /// <summary>Before a child speaks, and when it has left.</summary>
    public IResult Prepare(Call call)
    {
        var isAbout = call.Fields.Number("listen", 0, 1) != 0;
        if (!isAbout)
            recogniser.Rest();
        return Answer.Json(new JsonObject { ["listens"] = isAbout && recogniser.Wake() });
    }

    public IResult Understand(Call call)
    {
        var expected = Expectation.Of(call.Fields.Line("question") ?? "", call.Fields.Line("question_type") ?? "");
        if (call.Body.File is not { } file || Voice.Read(file.Content) is not { } voice)
            return notUnderstood;
        if (voice.Length == 0)
            return Heard("", 0);
        return recogniser.Understand(voice, expected.ToHints(), expected.Longest) is var (text, certainty)
            ? Heard(expected.Spell(text), certainty)
            : notUnderstood;
    }

    static IResult Heard(string words, float certainty) =>
        Answer.Json(
            new JsonObject
            {
                ["google_data"] = new JsonObject { ["transcription"] = words, ["score"] = $"{certainty:0.###}" },
            }
        );
}
