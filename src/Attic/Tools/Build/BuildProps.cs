using System.Text.Json.Nodes;

namespace Corvanta.BuildAutomationTool;

/// <summary>What a developer's workstation publishes, and where it is built: "build.json" beside the game's settings.</summary>
public sealed record BuildProps
{
    public static string File => Path.Combine(Folders.Settings, "build.json");

    /// <summary>The folder of the git program; empty if the system finds it.</summary>
    public string LocalGitExecutable { get; init; } = "";

    public string YourLocalRepoDirectoryPath { get; init; } = "";

    /// <summary>Within the repository.</summary>
    public string ProjectFolder { get; init; } = "";

    /// <summary>The branch to publish.</summary>
    public string Branch_Origins { get; init; } = "";

    public string CommitMessage { get; init; } = "Build";

    /// <summary>The newer half's package: its address, and the branch and commit to build with.</summary>
    public string Repo_Vadavizezas { get; init; } = "";

    public string Branch_Vadavizezas { get; init; } = "";

    public string CommitHash { get; init; } = "";

    public bool StartBuildOnceGitRepoCreatedSuccessful { get; init; }

    /// <summary>The base address of the service that builds.</summary>
    public string CloudBuild { get; init; } = "";

    public string ApiKey { get; init; } = "";

    public string OrgId { get; init; } = "";

    public string ProjectId { get; init; } = "";

    public bool cleanBuild { get; init; }

    /// <summary>The build target in the service's own words, with its "buildtargetid".</summary>
    public JsonObject BuildTargetSet { get; init; } = [];

    public static BuildProps? Read() => Files.Read(File, GeneralJson.Read<BuildProps>);

    /// <summary>Without the key: fit for the log.</summary>
    public override string ToString() => $"{Branch_Origins} with {Branch_Vadavizezas}";
}
