/*
 * Puts up a card with one button that publishes the game and a label that tells how it went. A
 * click runs Publish, which first pushes the branch through GitBranchPusher and, if the settings
 * ask for it, then has CloudBuild start a build.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.BuildAutomationTool;

/// <summary>On a developer's workstation: pushes the branch that "build.json" names, and starts a build of it.</summary>
[Scene("BuildAutomation")]
public sealed class Main : Storyboard
{
    /// <summary>
    /// Read once, when the scene is made, so a changed file counts only for a new scene. Null
    /// leaves the button dead.
    /// </summary>
    readonly BuildProps? props = BuildProps.Read();

    protected override IEnumerable<Asset> Needs => [Widget.Kit];

    /// <summary>Answers whether everything that was asked for has been done.</summary>
    public static async Task<bool> Publish(BuildProps props)
    {
        // Push blocks while git runs, so it is handed to a worker to keep the screen alive.
        if (!await Workers.Run(new GitBranchPusher(props).Push))
        {
            Log.Warning("branch pushing operation failed ");
            return false;
        }
        Log.Info("branch pushing operation completed successfully ");
        // With no build asked for, the push alone counts as success.
        return !props.StartBuildOnceGitRepoCreatedSuccessful || await new CloudBuild(props).Start();
    }

    protected override void Cast()
    {
        Put("Backdrop", new Canvas()).Put("Paper", Panel.Whole(), new Image { Colour = Colour.Teal });
        var card = NoticeCard.Blank(Put("Build"), $"{props ?? (object)"No build.json"}", height: 620).Card;
        var start = card.PutTextButton("Push and build", new(0, -160), width: 520);
        var status = card.PutLabel(BuildProps.File, new(0, 60), 34, width: 900);
        start.Interactable = props != null;
        start.Clicked.Add(() => Run().Forget(this));
        Object.Add(Cue.End());

        // The button is off while this runs, so a second click cannot start another push in the
        // same repository. It is also off without settings, which is why props cannot be null
        // here.
        async Task Run()
        {
            (start.Interactable, status.Text) = (false, "At work…");
            status.Text = await Publish(props!) ? "Done." : "Failed: the log says why.";
            start.Interactable = true;
        }
    }
}
