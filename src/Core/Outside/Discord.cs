/*
 * Sends text or files to a webhook address by HTTP POST. SendMessage cuts a text into pieces and
 * posts each as a form; SendMessageAsFile and SendFile pack bytes, user name and an optional text
 * into one multipart body through Upload. All of them end in Post, which turns an unsuccessful
 * answer into an exception.
 */
using System.Text;
using HttpStatusCode = System.Net.HttpStatusCode;

namespace Mirolune.DiscordUtilities.Runtime.Impl;

/// <summary>Posts to a chat webhook. A post that is not taken raises <see cref="HttpRequestException"/>.</summary>
public static class Discord
{
    public const string DEFAULT_USER = "MR Discord";
    public const string DEFAULT_MESSAGE = "";

    const string USERNAME_FIELD = "username";
    const string CONTENT_FIELD = "content";
    const string FILE_FIELD = "file";
    const string MESSAGE_FILE_NAME = "message.txt";
    /// <summary>
    /// Counted before Wrap adds its 8 characters, so a formatted piece has at most 1508, below the
    /// 2000 that Discord takes in one message.
    /// </summary>
    const int PieceLength = 1500;

    /// <summary>In pieces, one after the other; none follows one that has failed.</summary>
    public static async Task SendMessage(string webhook, string message, string user = DEFAULT_USER, bool format = true)
    {
        foreach (var piece in Pieces(message))
            await Post(webhook, WebBody.Form((USERNAME_FIELD, user), (CONTENT_FIELD, Wrap(piece, format))));
    }

    public static Task SendMessageAsFile(
        string webhook,
        string message,
        string context = "",
        string user = DEFAULT_USER,
        bool format = false
    ) => Post(webhook, Upload(Encoding.UTF8.GetBytes(message), MESSAGE_FILE_NAME, context, user, format));

    public static async Task SendFile(
        string webhook,
        string filePath,
        string message = DEFAULT_MESSAGE,
        string user = DEFAULT_USER,
        bool format = true
    )
    {
        // Read on a worker, so the caller is not held up by the disk. A null result becomes an
        // exception here, before anything is posted.
        var bytes =
            await Workers.Run(() => Files.ReadBytes(filePath)) ?? throw new FileNotFoundException(null, filePath);
        await SendFile(webhook, bytes, Path.GetFileName(filePath), message, user, format);
    }

    public static Task SendFile(
        string webhook,
        byte[] bytes,
        string fileName,
        string message = DEFAULT_MESSAGE,
        string user = DEFAULT_USER,
        bool format = true
    ) => Post(webhook, Upload(bytes, fileName, message, user, format), new() { [USERNAME_FIELD] = user });

    /// <summary>
    /// Whole pieces plus one for the rest: 3200 characters give 3200 / 1500 + 1 = 3 pieces, 0 to
    /// 1500, 1500 to 3000 and 3000 to 3200. Math.Min keeps the last one inside the text.
    /// </summary>
    static IEnumerable<string> Pieces(string message) =>
        Enumerable
            .Range(0, message.Length / PieceLength + 1)
            .Select(piece => message[(piece * PieceLength)..Math.Min((piece + 1) * PieceLength, message.Length)]);

    static string Wrap(string text, bool format) => format ? $"```\n{text}\n```" : text;

    static WebBody Upload(byte[] bytes, string fileName, string message, string user, bool format)
    {
        FormPart[] parts = [new(FILE_FIELD, bytes, fileName), new(USERNAME_FIELD, user)];
        // Without a message the content field is left out altogether, so no empty code block is
        // sent along with the file.
        return WebBody.Multipart(message == "" ? parts : [.. parts, new(CONTENT_FIELD, Wrap(message, format))]);
    }

    static async Task Post(string webhook, WebBody body, Dictionary<string, string>? headers = null)
    {
        var answer = await Web.Send(new WebRequest(HttpMethod.Post, webhook) { Body = body, Headers = headers ?? [] });
        // A status of 0 is passed on as null, since it is no HTTP status; callers can tell it from
        // a refusal with a code.
        if (!answer.Succeeded)
            throw new HttpRequestException(
                answer.Error,
                null,
                answer.Status == 0 ? null : (HttpStatusCode)answer.Status
            );
    }
}
