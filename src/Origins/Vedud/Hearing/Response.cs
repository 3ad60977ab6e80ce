using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Corvanta.ServerSystem;

namespace Corvanta.Origin.VedudRedo;

/// <summary>What a server has understood of a recording.</summary>
/// <param name="Score">How sure it is, in percent.</param>
public sealed record Response(string Transcription, int Score)
{
    const string audioWork = "users/UploadHearMeGameData";

    // A child that has to wait longer has long gone on.
    const float Patience = 3;

    static string Address => ServerAPI.SERVER + audioWork + SessionWeb.Query;

    /// <summary>Tells the server that a child is about to speak, or has left.</summary>
    public static Task Prepare(bool isAbout) =>
        SessionWeb.Send(new(HttpMethod.Get, $"{Address}&listen={(isAbout ? 1 : 0)}"));

    /// <summary>None if nobody could understand it in time.</summary>
    public static async Task<Response?> To(Recording recording, string question, string questionType, int number)
    {
        var answer = await SessionWeb.Send(
            new(HttpMethod.Post, Address)
            {
                Body = WebBody.Multipart(
                    new("foldername", "hear_me_vedud"),
                    new("file", "Audio.wav"),
                    new("score", "0"),
                    new("question", question.Replace('\n', ' ')),
                    new("question_type", questionType),
                    new("email", Constants.USER_NAME),
                    new("profID", Constants.USER_CHILD_PROFILE_ID),
                    new("age", "3"),
                    new("accent", Constants.SELECTED_ACCENT),
                    new("question_no", $"{number}"),
                    new("Directory", recording.ToWav(), "Audio.wav")
                ),
                TimeLimit = Patience,
            }
        );
        if (answer.Succeeded)
            return Read(answer.Text);
        Log.Info($"Nobody has understood the child: {answer}");
        return null;
    }

    internal static Response? Read(string answer)
    {
        try
        {
            return JsonNode.Parse(answer)?["google_data"] is JsonObject heard && heard["transcription"] is { } words
                ? new($"{words}", Percent($"{heard["score"]}"))
                : null;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    // In binary, 0.58 times 100 would be 57.
    static int Percent(string share) =>
        decimal.TryParse(share, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? (int)(Math.Clamp(number, 0, 1) * 100)
            : 0;
}
