/*
 * Checks how an API request becomes a web call and how its answer comes back. The constructor lays
 * a wire that answers with a fixed status, and every test plays its asynchronous calls to their
 * end through show.Finish. Some tests build the private Api directly, others go through the static
 * ProfileSystem, which takes its end points from Initialize. What was sent is then read back from
 * the wire.
 */
using System.Text.Json;
using Mirolune.ApiManager.Abs;
using Mirolune.ApiManager.Utilities;
using Mirolune.ProfileSystem.Utils;

namespace Corvanta.Core.Tests.Profiles;

public sealed class ServerApiTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly Wire wire;

    public ServerApiTests()
    {
        // The rehearsal already exists here, since field initializers run before the constructor's
        // body.
        wire = Wire.Lay();
        wire.Spoil("", """{"status": true}""");
    }

    public void Dispose() => show.Dispose();

    /// <summary>
    /// The same note is written in two ways: a null stays null in JSON but becomes an empty value
    /// in a form, where the space in "A B" is sent as a plus.
    /// </summary>
    [Theory]
    [InlineData(RequestType.Get, DataConverter.Json, "GET", "application/json", "")]
    [InlineData(
        RequestType.Put,
        DataConverter.Json,
        "PUT",
        "application/json",
        """{"name":"A B","age":5,"note":null}"""
    )]
    [InlineData(RequestType.Post, DataConverter.Form, "POST", "x-www-form-urlencoded", "name=A+B&age=5&note=")]
    public void A_request_is_sent_in_its_format(
        RequestType type,
        DataConverter format,
        string method,
        string contentType,
        string body
    )
    {
        var api = new Api(new Note("A B", 5, null), type, DataConverterTypeResolver.GetConverter(format)!);

        var response = show.Finish(api.Execute<EmptyResponse>());

        // Single also proves that one call, and no second one, was sent.
        var call = wire.To("").Single();
        Assert.Equal((method, body), (call.Method, call.Body));
        Assert.Contains(contentType, call.Headers);
        Assert.Equal((true, """{"status": true}"""), (response.Status, response.Response));
    }

    [Fact]
    public void A_requests_own_headers_replace_earlier_ones_and_stay_out_of_the_body()
    {
        show.Finish(new Api(new Headed(), RequestType.Post, new JsonDataConverter()).Execute<EmptyResponse>());

        var call = wire.To("").Single();
        // "Key: first" and "key: second" end as the one line "Key: second", so the earlier
        // spelling stays and the later value wins. Only the start is compared, which leaves
        // further headers open.
        Assert.StartsWith("Key: second\nContent-Type: text/plain\n", call.Headers.ReplaceLineEndings("\n"));
        Assert.Equal("{}", call.Body);
    }

    [Fact]
    public void Our_own_mistakes_are_thrown_and_nothing_is_sent()
    {
        var nested = new Api(new Nested([1]), RequestType.Post, new FormDataConverter());
        var odd = new Api(new EmptyRequest(), (RequestType)7, new JsonDataConverter());
        Assert.Throws<JsonException>(() => show.Finish(nested.Execute<EmptyResponse>()));
        Assert.Throws<ArgumentOutOfRangeException>(() => show.Finish(odd.Execute<EmptyResponse>()));
        // The order matters: this call is made before Initialize and GetChildProfiles after it, so
        // a refusal is checked in both states.
        Assert.Throws<InvalidOperationException>(() => show.Finish(ProfileSystem.ForgotPassword(new EmptyRequest())));
        ProfileSystem.Initialize(EndPointDataResolver.OfTheGame);
        Assert.Throws<InvalidOperationException>(() => show.Finish(ProfileSystem.GetChildProfiles()));

        Assert.Empty(wire.To(""));
    }

    [Fact]
    public void The_first_row_with_the_very_key_in_the_first_table_says_where_a_call_goes()
    {
        // The first row differs from the key only in case and the third repeats it, so only the
        // second may match. The JSON body shows that the converter comes from that row too.
        ProfileSystem.Initialize(
            new EndPointDataResolver(
                new("forgotpassword", "http://school.test/other", DataConverter.Form),
                new("ForgotPassword", "http://school.test/first", DataConverter.Json, "http://school.test/staging"),
                new("ForgotPassword", "http://school.test/second", DataConverter.Form)
            )
        );
        // A second table must not replace the first.
        ProfileSystem.Initialize(EndPointDataResolver.OfTheGame);

        show.Finish(ProfileSystem.ForgotPassword(new ForgotPasswordRequest { email = "a@b" }));

        var call = wire.To("").Single();
        Assert.Equal(("http://school.test/first", """{"email":"a@b"}"""), (call.Address.ToString(), call.Body));
    }

    sealed class Api(IServerApiRequest request, RequestType type, IDataConverter converter)
        : ServerApi("http://school.test/call", request, type, converter);

    /// <summary>
    /// The lower-case names are the very keys that the expected bodies contain.
    /// </summary>
    sealed record Note(string name, int age, string? note) : IServerApiRequest;

    sealed record Nested(int[] Numbers) : IServerApiRequest;

    sealed class Headed : IServerApiRequest
    {
        RequestHeader[] IServerApiRequest.Headers =>
            [
                new() { Key = "Key", Value = "first" },
                new() { Key = "key", Value = "second" },
                new() { Key = "content-type", Value = "text/plain" },
            ];
    }
}
