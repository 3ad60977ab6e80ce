/*
 * Talks to the build service over HTTP in up to three requests, one after the other. Start looks
 * for the build target, updates or creates it from the settings, and only then orders a build.
 * Each request goes through Ask, which adds the key, logs the answer and reduces it to success or
 * failure.
 */
using System.Text.Json.Nodes;

namespace Corvanta.BuildAutomationTool;

/// <summary>Has a build service make the game.</summary>
public sealed class CloudBuild(BuildProps props)
{
    const int Delay = 30;

    /// <summary>
    /// The closing slash is trimmed, so the base address may be given with or without one.
    /// </summary>
    string Targets =>
        $"{props.CloudBuild.TrimEnd('/')}/api/v1/orgs/{props.OrgId}/projects/{props.ProjectId}/buildtargets";

    string Target => $"{Targets}/{props.BuildTargetSet["buildtargetid"]}";

    /// <summary>Brings the build target up to date, or makes it, and starts a build of it.</summary>
    public async Task<bool> Start()
    {
        var target = props.BuildTargetSet.ToJsonString();
        // The first request only asks whether the target exists. Any failure of it, not just "not
        // found", leads to the attempt to create one.
        var isReady = await Ask("GetBuildTarget", HttpMethod.Get, Target)
            ? await Ask("UpdateBuildTarget", HttpMethod.Put, Target, target)
            : await Ask("CreateNewBuildTarget", HttpMethod.Post, Targets, target);
        if (!isReady)
        {
            Log.Warning("there is an issue with build target , please check the build target settings");
            return false;
        }
        var build = new JsonObject { ["clean"] = props.cleanBuild, ["delay"] = Delay };
        return await Ask("CreateNewBuild", HttpMethod.Post, $"{Target}/builds", build.ToJsonString());
    }

    /// <summary>
    /// Without a body the request carries none, as for the GET. The answer's text goes only to the
    /// log.
    /// </summary>
    async Task<bool> Ask(string what, HttpMethod method, string address, string? body = null)
    {
        Log.Info($"{what} : {address}");
        var answer = await Web.Send(
            new WebRequest(method, address)
            {
                Headers = { ["Authorization"] = $"Basic {props.ApiKey}" },
                Body = body == null ? null : WebBody.Json(body),
            }
        );
        Log.Info($"Request {(answer.Succeeded ? "successful" : "failure")}! Response: {answer.Text}");
        return answer.Succeeded;
    }
}
