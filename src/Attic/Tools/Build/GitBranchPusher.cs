using System.Diagnostics;

namespace Corvanta.BuildAutomationTool;

/// <summary>Publishes a branch, with the newer half's package pinned, as a branch of its own. Runs on a worker.</summary>
public sealed class GitBranchPusher(BuildProps props)
{
    public const string Destination = "Build_Automation";

    const string PinnedHash = "91a8f0a0da274b65f73e8e333f3f97defd0c6bac";

    /// <summary>Ends at the first command that fails, and answers whether none did.</summary>
    public bool Push()
    {
        Log.Info($"Branch mentioned for fetching : {props.Branch_Origins}");
        if (!Git("checkout", props.Branch_Origins) || !Git("checkout", "-B", Destination))
            return false;
        // Takes in the history of the last time, so that the push is accepted, and nothing of its content.
        if (Git("fetch", "origin", Destination) && !Git("merge", "-s", "ours", "--no-edit", "FETCH_HEAD"))
            return false;
        Pin("manifest.json");
        Pin("packages-lock.json");
        return Git("add", ".")
            && Git("commit", "--allow-empty", "-m", props.CommitMessage)
            && Git("push", "origin", Destination);
    }

    void Pin(string name)
    {
        var file = Path.Combine(props.YourLocalRepoDirectoryPath, props.ProjectFolder, "Packages", name);
        if (!File.Exists(file))
            return;
        var address = $"{props.Repo_Vadavizezas}?path=/Assets/Source#";
        var pinned = File.ReadAllText(file)
            .Replace($"{address}master\"", $"{address}{props.Branch_Vadavizezas}\"")
            .Replace($"\"hash\": \"{PinnedHash}\"", $"\"hash\": \"{props.CommitHash}\"");
        using var writer = File.CreateText(file);
        writer.Write(pinned);
        Log.Info("Manifest file edited successfully!");
    }

    // Each argument is handed over as it is: no shell reads it.
    bool Git(params string[] arguments)
    {
        var start = new ProcessStartInfo(Path.Combine(props.LocalGitExecutable, "git"), arguments)
        {
            WorkingDirectory = props.YourLocalRepoDirectoryPath,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            CreateNoWindow = true,
        };
        using var git = Process.Start(start)!;
        var error = git.StandardError.ReadToEndAsync();
        var output = git.StandardOutput.ReadToEnd();
        git.WaitForExit();
        Log.Info($"git {arguments[0]}: {output}{error.Result}");
        return git.ExitCode == 0;
    }
}
