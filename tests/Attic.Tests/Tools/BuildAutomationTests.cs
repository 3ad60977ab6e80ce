using System.Diagnostics;
using System.Net;
using Corvanta.BuildAutomationTool;

namespace Corvanta.Attic.Tests;

public sealed class BuildAutomationTests : IDisposable
{
    const string Package = "https://example.org/package.git?path=/Assets/Source#";

    readonly Rehearsal show = new();
    readonly ScratchFolder folder = new();
    readonly Service service = new();

    public void Dispose()
    {
        show.Dispose();
        folder.Dispose();
    }

    [Theory]
    [InlineData(HttpStatusCode.OK, "GET /t1, PUT /t1, POST /t1/builds")]
    [InlineData(HttpStatusCode.NotFound, "GET /t1, POST , POST /t1/builds")]
    public void A_branch_is_pushed_with_its_package_pinned_as_often_as_wanted_and_then_built(
        HttpStatusCode known,
        string calls
    )
    {
        MakeRepository();
        service.Known = known;
        Web.Carrier = service;
        var props = new BuildProps
        {
            YourLocalRepoDirectoryPath = folder["work"],
            Branch_Origins = "main",
            CommitMessage = "A build; touch oops",
            Repo_Vadavizezas = "https://example.org/package.git",
            Branch_Vadavizezas = "autumn",
            BuildTargetSet = new() { ["buildtargetid"] = "t1" },
            CloudBuild = "https://example.org/",
            StartBuildOnceGitRepoCreatedSuccessful = true,
        };

        for (var time = 0; time < 2; time++)
            Assert.True(show.Finish(Main.Publish(props)));

        Assert.Contains($"{Package}autumn", Git("work", "show", "origin/Build_Automation:Packages/manifest.json"));
        Assert.Contains($"{Package}master", Git("work", "show", "main:Packages/manifest.json"));
        Assert.Equal("A build; touch oops", Git("work", "log", "-1", "--format=%s", "origin/Build_Automation").Trim());
        Assert.False(File.Exists(Path.Combine(folder["work"], "oops")));
        Assert.Equal($"{calls}, {calls}", string.Join(", ", service.Calls));
        Assert.False(show.Finish(Main.Publish(props with { Branch_Origins = "winter" })));
        Assert.Single(show.Take(Severity.Warning));
    }

    void MakeRepository()
    {
        Directory.CreateDirectory(Path.Combine(folder["work"], "Packages"));
        File.WriteAllText(
            Path.Combine(folder["work"], "Packages", "manifest.json"),
            $"{{\"package\": \"{Package}master\"}}"
        );
        Git("", "init", "--bare", "-q", "origin");
        Git("work", "init", "-q", "-b", "main");
        Git("work", "config", "user.name", "Tester");
        Git("work", "config", "user.email", "tester@example.org");
        Git("work", "config", "commit.gpgsign", "false");
        Git("work", "remote", "add", "origin", folder["origin"]);
        Git("work", "add", ".");
        Git("work", "commit", "-q", "-m", "Begin");
    }

    string Git(string place, params string[] arguments)
    {
        var start = new ProcessStartInfo("git", arguments)
        {
            WorkingDirectory = Path.Combine(folder.Path, place),
            RedirectStandardOutput = true,
        };
        using var git = Process.Start(start)!;
        var output = git.StandardOutput.ReadToEnd();
        git.WaitForExit();
        Assert.Equal(0, git.ExitCode);
        return output;
    }

    sealed class Service : HttpMessageHandler
    {
        public List<string> Calls { get; } = [];

        public HttpStatusCode Known { get; set; }

        protected override Task<HttpResponseMessage> SendAsync(
            HttpRequestMessage request,
            CancellationToken cancellationToken
        )
        {
            Calls.Add($"{request.Method} {request.RequestUri!.AbsolutePath.Split("/buildtargets")[1]}");
            return Task.FromResult(
                new HttpResponseMessage(request.Method == HttpMethod.Get ? Known : HttpStatusCode.OK)
            );
        }
    }
}
