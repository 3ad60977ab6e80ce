using System.Net;
using System.Text.RegularExpressions;
using Mirolune.DeviceUtilities.Runtime.Data;
using Mirolune.DeviceUtilities.Runtime.Services;
using Mirolune.DiscordUtilities.Runtime.Impl;
using Mirolune.RemoteConfig;

namespace Corvanta.Core.Tests;

public sealed class OutsideTests : IDisposable
{
    const string Address = "https://example.org/hook";
    const string Email = "maya@example.org";

    readonly Rehearsal show = new();
    readonly Postbox post = new();

    public void Dispose()
    {
        show.Dispose();
        post.Dispose();
    }

    [Fact]
    public void Without_addresses_nothing_leaves_the_machine_and_no_value_reaches_the_log()
    {
        var values = new Dictionary<string, string> { ["email"] = Email };
        Device.LinkOpened += link => Assert.Fail($"{link}");

        Outside.Analytics.LogEvent("LoggedIn", values);
        Outside.Analytics.SetUserProperty("email", Email);
        Outside.Attribution.SetCustomerUserId(Email);
        Outside.Attribution.SendEvent("LoggedIn", values);
        Outside.Store.OpenPage();
        Task[] calls =
        [
            Outside.CustomerMessaging.Send("server_alert", new() { ["customer_email"] = Email }),
            Outside.Store.AskForReview(),
            RemoteConfigFetcher.Instance.FetchAsync(),
        ];

        Assert.All(calls, call => Assert.True(call.IsCompletedSuccessfully));
        show.Step(2);
        Assert.Empty(post.Letters);
        Assert.Contains(show.Lines, line => line.Text.Contains("LoggedIn"));
        Assert.DoesNotContain(show.Lines, line => line.Text.Contains(Email));
    }

    [Fact]
    public void With_an_address_an_alert_is_posted_and_a_refusal_is_got_over()
    {
        GameSettings.Current = new() { MessagingHost = "https://example.org", MessagingCredential = "site:key" };

        Assert.True(show.Finish(Outside.CustomerMessaging.Send("server_alert", new() { ["error"] = "x" })));
        post.Status = _ => HttpStatusCode.TooManyRequests;
        Assert.False(show.Finish(Outside.CustomerMessaging.Send("server_alert", [])));

        Assert.All(post.Letters, letter => Assert.Equal("https://example.org/api/v1/events", letter.Address));
        Assert.Equal("name=server_alert&data={\"error\":\"x\"}", post.Letters[0].Body);
        Assert.Contains("Basic c2l0ZTprZXk=", post.Letters[0].Headers);
    }

    [Theory]
    [InlineData(0, new[] { 0 })]
    [InlineData(3000, new[] { 1500, 1500, 0 })]
    [InlineData(3200, new[] { 1500, 1500, 200 })]
    public void A_long_message_goes_in_pieces(int length, int[] pieces)
    {
        show.Finish(Discord.SendMessage(Address, new string('x', length)));

        Assert.Equal(
            pieces.Select(piece => $"username=MR Discord&content=```\n{new string('x', piece)}\n```"),
            post.Letters.Select(letter => letter.Body)
        );
    }

    [Theory]
    [InlineData("", "file username")]
    [InlineData("why", "file username content")]
    public void An_upload_has_its_parts_in_order(string context, string parts)
    {
        show.Finish(Discord.SendMessageAsFile(Address, "log", context));

        var names = Regex
            .Matches(Assert.Single(post.Letters).Body, @" name=(\w+)")
            .Select(name => name.Groups[1].Value);
        Assert.Equal(parts, string.Join(' ', names));
    }

    [Fact]
    public void A_remote_variable_keeps_what_was_last_delivered_for_it()
    {
        GameSettings.Current = new() { RemoteVariables = Address };
        var fastTrack = new BoolRemoteVariable("fast", defaultValue: true);
        Assert.False(fastTrack);

        foreach (
            var (answer, value) in (ReadOnlySpan<(string, bool)>)
                [
                    ("{\"fast\":true}", true),
                    ("{}", true),
                    ("<html>", true),
                    ("{\"fast\":false}", false),
                    ("{\"fast\":7}", true),
                ]
        )
        {
            post.Answer = answer;
            show.Finish(RemoteConfigFetcher.Instance.FetchAsync());
            Assert.Equal(value, fastTrack.Value);
        }
    }

    [Theory]
    [InlineData(null, 1)]
    [InlineData("too old", 0)]
    public void Events_reach_the_analytics_service_only_once_it_is_ready(string? missing, int events)
    {
        var sdk = new Sdk(missing);
        ModuleRegistry.Instance.RegisterModule<IAnalyticsSdk>(sdk);
        var starter = new StageObject("Sdk").Add(new AnalyticsSdkService());
        var sink = ModuleRegistry.Instance.GetModule<ISdkAnalyticsService>();

        sink.LogEvent("too_early");
        Assert.Equal(missing == null, show.Finish(starter.Load()));
        sink.LogEvent("app_open");

        Assert.Equal(Enumerable.Repeat("app_open", events), sdk.Events);
    }

    [Theory]
    [InlineData(1080, 1920, 400, ScreenType.SmallScreen)]
    [InlineData(1600, 2560, 240, ScreenType.BigScreen)]
    [InlineData(1080, 1920, 0, ScreenType.BigScreen)]
    [InlineData(0, 0, 0, ScreenType.Unknown)]
    public void A_screen_is_told_by_its_diagonal(int width, int height, int dpi, ScreenType type) =>
        Assert.Equal(type, DeviceInfoService.Classify(new(width, height), dpi));

    sealed class Sdk(string? missing) : IAnalyticsSdk
    {
        public List<string> Events { get; } = [];

        public Task<string?> CheckDependencies() => Task.FromResult(missing);

        public void LogEvent(string name, IReadOnlyDictionary<string, string> parameters) => Events.Add(name);

        public void SetUserProperty(string name, string value) => Events.Add(name);
    }
}
