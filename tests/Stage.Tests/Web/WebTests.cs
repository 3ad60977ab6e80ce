/*
 * Checks that a web request ends in an answer, whether the server replies, breaks off, stays
 * silent or leads elsewhere. Some tests talk to a real listener on the loopback address, which
 * Serve answers with raw HTTP text. The others put a Carrier in Web.Carrier, so that no network is
 * needed and the outgoing message can be looked at. Either way show.Finish runs the request to its
 * end and hands back the answer.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Corvanta.Stage.Tests;

public sealed class WebTests
{
    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nhi", 200, "hi", null)]
    [InlineData("HTTP/1.1 404 Not Found\r\nContent-Length: 4\r\n\r\ngone", 404, "gone", "HTTP 404 NotFound")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 20\r\n\r\nhalf", 0, "", "Unknown Error")]
    [InlineData("", 0, "", "Unknown Error")]
    public void Whatever_a_server_does_is_an_answer(string reply, int status, string text, string? error)
    {
        // The third reply promises 20 bytes, sends 4 and hangs up; like the empty one, it counts
        // as no answer, with status 0 and no part of the text. A 404 keeps its text, and its error
        // carries the name NotFound, not the server's own phrase.
        using var show = new Rehearsal();
        // Port 0 lets the system choose a free port, which LocalEndpoint then tells.
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        _ = Task.Run(() => Serve(server, _ => reply));

        var answer = show.Finish(Web.Get($"http://{server.LocalEndpoint}/ping"));

        Assert.Equal((status, text, error), (answer.Status, answer.Text, answer.Error));
    }

    [Fact]
    public void A_silent_server_is_given_up_at_the_time_limit()
    {
        using var show = new Rehearsal();
        using var server = new TcpListener(IPAddress.Loopback, 0);
        // Nobody accepts here. The system still completes the connection, so the client gets
        // through and then waits until its limit of 0.1 ends the request.
        server.Start();

        var answer = show.Finish(
            Web.Send(new WebRequest(HttpMethod.Head, $"http://{server.LocalEndpoint}/") { TimeLimit = 0.1f })
        );

        Assert.Equal("Unknown Error", answer.Error);
    }

    [Fact]
    public void An_answer_of_any_length_does_not_fill_the_memory()
    {
        using var show = new Rehearsal();
        // 33 << 20 is 34,603,008 characters of one byte each. An answer that is too long is
        // dropped whole, not cut short.
        Web.Carrier = new Carrier(_ => Task.FromResult(new string('x', 33 << 20)));

        Assert.Empty(show.Finish(Web.Get("https://endless.invalid/")).Bytes);
    }

    [Fact]
    public void An_unknown_host_is_told_apart()
    {
        using var show = new Rehearsal();
        // This throws before there is a task to return, but the async SendAsync of Carrier turns
        // it into a failed request all the same.
        Web.Carrier = new Carrier(_ => throw new HttpRequestException(HttpRequestError.NameResolutionError));

        Assert.Equal("Cannot resolve destination host", show.Finish(Web.Get("https://nowhere.invalid/")).Error);
    }

    [Fact]
    public void Bodies_keep_their_order_and_can_be_sent_again()
    {
        using var show = new Rehearsal();
        Web.Carrier = new Carrier(request => request.Content!.ReadAsStringAsync());
        string Echo(WebBody body) => show.Finish(Web.Post("https://echo.invalid/", body)).Text;
        var form = WebBody.Form(("z", "a&b"), ("a", "16777217"));
        var parts = WebBody.Multipart(
            new FormPart("z", "1"),
            new FormPart("Directory", [50], "d.zip"),
            new FormPart("a", "3")
        );

        // The same body object is sent twice, so reading it once must not use it up. The & inside
        // a value becomes %26, or it would split the field in two.
        Assert.Equal(["z=a%26b&a=16777217", "z=a%26b&a=16777217"], [Echo(form), Echo(form)]);
        // (?s) lets the dots run across line breaks, so one pattern fixes the order of all three
        // parts. Byte 50 is the character 2.
        Assert.Matches(@"(?s)name=z\s+1.*name=Directory; filename=d.zip.*\n2.*name=a\s+3", Echo(parts));
    }

    [Theory]
    [InlineData("http://school.invalid/", "https://school.invalid/", true)]
    [InlineData("http://school.invalid/", "http://school.invalid/game/", true)]
    [InlineData("https://school.invalid/", "http://school.invalid/", false)]
    [InlineData("http://school.invalid/", "https://elsewhere.invalid/", false)]
    public void Where_a_server_leads_on_the_session_follows_only_to_the_same_host_and_never_to_a_less_safe_place(
        string from,
        string to,
        bool mayFollow
    )
    {
        using var show = new Rehearsal();
        List<string> heard = [];
        Web.Carrier = new Carrier(LeadOn);
        var request = new WebRequest(HttpMethod.Post, from)
        {
            Body = WebBody.Form(("a", "1")),
            Headers = { ["Authorization"] = "Bearer 7" },
        };

        var answers = new[] { show.Finish(Web.Send(request)).Text, show.Finish(Web.Send(request)).Text };

        // The carrier drops the login when it is led on, so "Bearer 7" can come back only if the
        // request was sent once more, straight to the new place and with body and login restored.
        // Otherwise the answer without the login stands.
        Assert.All(answers, answer => Assert.Equal(mayFollow ? "a=1 for Bearer 7" : "a=1 for ", answer));
        Assert.Equal(!mayFollow, heard.TrueForAll(place => place == from));
        // Nobody is to read it on the way a second time.
        if (mayFollow && to.StartsWith("https"))
            Assert.Equal([from, to, to], heard);

        // As the real one does.
        async Task<string> LeadOn(HttpRequestMessage message)
        {
            // Noted before the address is changed below. The comparison is by text, so the
            // addresses in the test data have to be written as Uri prints them, with the closing
            // slash.
            heard.Add($"{message.RequestUri}");
            if (heard[^1] == from)
                (message.RequestUri, message.Headers.Authorization) = (new(to), null);
            return $"{await message.Content!.ReadAsStringAsync()} for {message.Headers.Authorization}";
        }
    }

    [Fact]
    public void A_login_arrives_where_a_server_leads_on_to()
    {
        using var show = new Rehearsal();
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        _ = Task.Run(() => Serve(server, Answer));

        var answer = show.Finish(Web.Post($"http://{server.LocalEndpoint}/old", WebBody.Form(("a", "1"))));

        // Only a POST that still ends in a=1 gets "hi". A client that turns it into a GET after
        // the 301, or loses the body, ends at 405.
        Assert.Equal("hi", answer.Text);

        // It hangs up after each answer, and has to say so: the next request would else go into a dead line.
        static string Answer(string heard) =>
            "HTTP/1.1 "
            + heard.Split(' ') switch
            {
                [_, "/old", ..] => "301 Moved Permanently\r\nLocation: /new\r\nConnection: close\r\n\r\n",
                ["POST", ..] when heard.EndsWith("a=1") => "200 OK\r\nConnection: close\r\n\r\nhi",
                _ => "405 Method Not Allowed\r\nConnection: close\r\n\r\n",
            };
    }

    // The client may try again on a connection that closed without a word.
    static async Task Serve(TcpListener server, Func<string, string> answer)
    {
        var heard = new byte[4096];
        // Runs until the test disposes the listener and the waiting accept fails; nobody awaits
        // this task, so that failure does not reach the test.
        while (true)
        {
            // Disposed at the end of each round, which hangs up on the caller. That is what cuts a
            // reply short of its promised length.
            using var caller = await server.AcceptSocketAsync();
            var length = await caller.ReceiveAsync(heard);
            await caller.SendAsync(Encoding.ASCII.GetBytes(answer(Encoding.ASCII.GetString(heard, 0, length))));
        }
    }

    /// <summary>
    /// Stands in for the network: the function gets the outgoing message and its text becomes the
    /// body of a 200 reply. What the function throws reaches the sender as a failed request.
    /// </summary>
    sealed class Carrier(Func<HttpRequestMessage, Task<string>> answer) : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(
            HttpRequestMessage request,
            CancellationToken cancellationToken
        ) => new() { Content = new StringContent(await answer(request)) };
    }
}
