using Corvanta.Look.Widgets;
using Corvanta.MicPermission;

namespace Corvanta.Core.Tests;

public sealed class MicrophonePermissionTests : IDisposable
{
    readonly ScratchFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("Allow", true)]
    [InlineData("Don't Allow", false)]
    public void Either_answer_ends_the_request_and_only_a_yes_is_never_asked_again(string button, bool allowed)
    {
        using (var show = new Rehearsal(stateFolder: folder.Path))
        {
            Task[] requests =
            [
                MicPermissionHandler.RequestUserAuthorizationAsync(),
                MicPermissionHandler.RequestUserAuthorizationAsync(),
            ];
            show.Step(2);
            show.Write("Next", () => { });
            show.Open("Next");
            Press(show, button);
            Assert.All(requests, request => Assert.True(request.IsCompletedSuccessfully));
            Assert.Null(Find.Named("Mic Permission Tester"));
        }

        using var next = new Rehearsal(stateFolder: folder.Path);
        Assert.Equal(allowed, MicPermissionHandler.HasUserAuthorization);
        Assert.Equal(allowed, MicPermissionHandler.RequestUserAuthorizationAsync().IsCompleted);
    }

    [Theory]
    [InlineData("Allow", 1)]
    [InlineData("Don't Allow", 0)]
    public void The_classic_half_asks_once_and_answers_whoever_asked_last(string button, int stored)
    {
        using var show = new Rehearsal();
        var heard = new List<string>();
        AndroidMicPermissionChecker.Requested += () => heard.Add("requested");

        AndroidMicPermissionChecker.CheckPermission(_ => heard.Add("first"));
        AndroidMicPermissionChecker.CheckPermission(granted => heard.Add($"second {granted}"));
        Press(show, button);
        AndroidMicPermissionChecker.CheckPermission(_ => heard.Add("third"));
        show.Play(1);

        Assert.Equal(["requested", $"second {stored == 1}"], heard);
        Assert.Equal((stored, null), (Settings.GetInt("VedudPermission", -1), Find.First<NoticeCard>()));
    }

    static void Press(Rehearsal show, string button)
    {
        show.Play(2);
        new Finger(show).Tap(Assert.Single(Find.All<NoticeCard>()).Object.Child($"Card/Buttons/{button}")!);
        show.Play(1);
    }
}
