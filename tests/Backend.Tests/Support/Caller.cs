using System.Net.Http.Json;
using System.Text;
using System.Text.Json;

namespace Corvanta.Backend.Tests;

/// <summary>Calls a back end over HTTP as the game does.</summary>
class Caller(Uri address) : IDisposable
{
    public const string AnalyticsKey = "analytics-key";
    public const string AlertCredential = "site:key";

    public HttpClient Http { get; } =
        new(new SocketsHttpHandler { UseProxy = false })
        {
            BaseAddress = address,
            DefaultRequestHeaders =
            {
                { "x-api-key", AnalyticsKey },
                { "Authorization", $"Basic {Convert.ToBase64String(Encoding.ASCII.GetBytes(AlertCredential))}" },
            },
        };

    public static JsonObject Members(object fields) => JsonSerializer.SerializeToNode(fields)!.AsObject();

    public static HttpContent Json(object fields) => JsonContent.Create(fields, options: JsonSerializerOptions.Default);

    public static HttpContent Form(object fields) =>
        new FormUrlEncodedContent(Members(fields).Select(field => KeyValuePair.Create(field.Key, $"{field.Value}")));

    public static HttpContent Multipart(object fields, string fileName, byte[] file)
    {
        var parts = new MultipartFormDataContent { { new ByteArrayContent(file), "Directory", fileName } };
        foreach (var (name, value) in Members(fields))
            parts.Add(new StringContent($"{value}"), name);
        return parts;
    }

    public async Task<Reply> Send(string method, string path, string? session, HttpContent? body = null)
    {
        using var request = new HttpRequestMessage(new(method), path) { Content = body };
        // Alerts bear a credential of their own there.
        if (session != null && path != "api/v1/events")
            request.Headers.Add("Authorization", $"Bearer {session}");
        using var response = await Http.SendAsync(request);
        return new((int)response.StatusCode, await response.Content.ReadAsStringAsync());
    }

    public Task<Reply> Get(string path, Family? family = null) => Send("GET", path, family?.Session);

    public Task<Reply> Post(string path, Family? family, object fields) =>
        Send("POST", path, family?.Session, fields as HttpContent ?? Json(fields));

    public Task<Reply> LogIn(string email, string password) =>
        Post("users/authenticate", null, new { userID = email, password });

    public async Task<Family> SignUp(string name = "Ada", int age = 3)
    {
        var (email, password) = ($"{name}+{Guid.NewGuid():N}@example.org".ToLowerInvariant(), $"secret{name}");
        (
            await Post(
                "users/createParentalAccountSimple",
                null,
                new
                {
                    name,
                    email,
                    password,
                    accent = "gb",
                }
            )
        ).Good();
        var login = (await LogIn(email, password)).Json;
        var family = new Family(email, password, (string)login["uid"]!, (string)login["session_id"]!, "");
        return family with { Child = await AddChild(family, $"Little {name}", age) };
    }

    public async Task<string> AddChild(Family family, string name, int age) =>
        (string)(await Post("users/createChildProfile", family, new { name, age })).Json["data"]!["profID"]!;

    public Task<Reply> Children(Family family) => Get("users/getNumberOfChildProfilesInParentalAccount", family);

    public async Task<JsonNode> FirstChild(Family family) => (await Children(family)).Json["numberofProfiles"]![0]!;

    public Task<Reply> Save(Family family, string key, string value) =>
        Post("users/saveGameData", family, new { ProfileId = family.Child, Data = new { Key = key, Value = value } });

    public async Task<Dictionary<string, string>> Records(Family family) =>
        (await Get($"users/getGameData?ProfileId={family.Child}", family)).Json["Data"]!["Data"]!
            .AsArray()
            .ToDictionary(record => (string)record!["Key"]!, record => (string)record!["Value"]!);

    public void Dispose() => Http.Dispose();
}

sealed record Family(string Email, string Password, string Id, string Session, string Child);

sealed record Reply(int Status, string Text)
{
    public JsonNode Json => JsonNode.Parse(Good().Text)!;

    public Reply Good()
    {
        Assert.True(Status == 200, $"{Status} {Text}");
        return this;
    }
}
