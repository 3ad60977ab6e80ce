/*
 * Asks for the microphone twice before the user answers and once after, and checks who is called
 * back and what the settings keep.
 */
using Corvanta.MicPermission;

namespace Corvanta.Attic.Tests;

public sealed class MicrophoneTests
{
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
        show.Play(2);
        new Finger(show).Tap(Find.Named($"Buttons/{button}")!);
        show.Play(1);
        AndroidMicPermissionChecker.CheckPermission(_ => heard.Add("third"));
        show.Play(1);

        // "first" is missing because the second call replaced its handler, and "third" because a
        // check after the answer calls nobody.
        Assert.Equal(["requested", $"second {stored == 1}"], heard);
        // The default of -1 tells a missing entry from a stored refusal, which is 0.
        Assert.Equal((stored, null), (Settings.GetInt("VedudPermission", -1), Find.First<NoticeCard>()));
    }
}
