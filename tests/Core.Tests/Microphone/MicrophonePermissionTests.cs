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

    static void Press(Rehearsal show, string button)
    {
        show.Play(2);
        new Finger(show).Tap(Assert.Single(Find.All<NoticeCard>()).Object.Child($"Card/Buttons/{button}")!);
        show.Play(1);
    }
}
