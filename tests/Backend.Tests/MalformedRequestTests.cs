using System.Text;

namespace Corvanta.Backend.Tests;

public sealed class MalformedRequestTests : EveryRoute
{
    const string JsonType = "application/json";

    static readonly (string Type, string Latin1)[] BrokenBodies =
    [
        (JsonType, """{"name": "Bo", "profID": """),
        (JsonType, "null"),
        (JsonType, "[1, 2]"),
        (JsonType, """{"name": "\ud800"}"""),
        (JsonType, "{\"name\": \"\u00ff\u00fe\"}"),
        (JsonType, new string('[', 5000)),
        (JsonType, new string(' ', 9 << 20)),
        ("application/x-www-form-urlencoded", "no fields here"),
        ("multipart/form-data", "no boundary"),
        ("multipart/form-data; boundary=x", "--x\r\nContent-Disposition: form-data; name=a\r\n\r\ncut off"),
        ("multipart/form-data; boundary=x", "--x\r\n\r\nno name\r\n--x--\r\n"),
        ("text/xml", "<name/>"),
    ];

    static readonly string[] OddValues =
    [
        "null",
        "\"\"",
        "-7",
        "1e400",
        "\"NaN\"",
        "[[]]",
        """{"Key": {}, "timestamp": 1}""",
        "\"../../x\\u0000'; DROP TABLE parents; --\"",
        $"\"{new string('x', 2000)}\"",
    ];

    [Theory, MemberData(nameof(Routes))]
    public async Task A_malformed_request_is_refused_and_changes_nothing(string route)
    {
        var sample = Samples.Of(route, First);
        if (sample.Method != "GET" && route is not ("POST ping" or "POST users/logout"))
            await RefusesBrokenBodies(sample);
        foreach (var (name, _) in Caller.Members(sample.Fields))
        foreach (var odd in OddValues)
            await SurvivesOddValue(route, name, odd);
    }

    async Task RefusesBrokenBodies(Sample sample)
    {
        var before = Backend.Dump();
        foreach (var (type, text) in BrokenBodies)
        {
            var body = new ByteArrayContent(Encoding.Latin1.GetBytes(text)) { Headers = { { "Content-Type", type } } };
            var reply = await Backend.Send(sample.Method, sample.Path, First.Session, body);
            Assert.True(reply.Status is 400 or 413 or 415, $"{reply.Status} for {text[..Math.Min(40, text.Length)]}");
        }
        Assert.Equal(before, Backend.Dump());
    }

    async Task SurvivesOddValue(string route, string name, string odd)
    {
        var sample = Samples.Of(route, First);
        var fields = Caller.Members(sample.Fields);
        fields[name] = JsonNode.Parse(odd);
        var before = Backend.Dump();

        var reply = await (sample with { Fields = fields }).Send(Backend, First.Session);

        Assert.True(reply.Status < 500, $"{name} = {odd}: {Backend.Log}");
        if (reply.Status != 200)
            Assert.Equal(before, Backend.Dump());
    }
}
