using Microsoft.Net.Http.Headers;

namespace Corvanta.Backend.ContentHost;

/// <summary>Serves the content folder's files, whole or in ranges, and nothing that lies outside it.</summary>
sealed class ContentCalls(string? folder, string? sources)
{
    const string Live = "mr_config_live.txt";
    const string Staging = "mr_config_Staging.txt";

    // It names the oldest version there can be, so that it never asks anybody to update.
    const string DefaultConfiguration = """
        {
          "latest_version": "1",
          "latest_game_tables_version": "1",
          "latest_android_version": "1.0.0,2",
          "latest_ios_version": "1.0.0,2",
          "ratingsys": "0",
          "loading_animation": "1",
          "space_needed": "250"
        }
        """;

    public IResult LiveConfiguration(Call call) => Find(Live) ?? Answer.JsonText(DefaultConfiguration);

    public IResult StagingConfiguration(Call call) => Find(Staging) ?? LiveConfiguration(call);

    /// <summary>"Live/build/release/platform/file": every build and platform gets the same files.</summary>
    public IResult CatalogueOrPackage(Call call) =>
        call.Steps is [_, _, _, _, var name] && Assemble(name) is { } package
            ? package
            : Demand([.. call.Steps.Skip(4)]);

    public Func<Call, IResult> Below(string subfolder) => call => Demand([subfolder, .. call.Steps.Skip(1)]);

    public IResult WordList(Call call) =>
        Demand("Versions", "Version1", "Tables", $"{call.Fields.RequiredName("table")}.txt");

    public IResult StoryBook(Call call) =>
        Demand("ResourceDirectory", "StoryBook", $"{call.Fields.RequiredName("story")}.zip");

    IResult Demand(params string[] steps) => Find(steps) ?? throw Refusal.NotFound("file");

    IResult? Find(params string[] steps) => Locate(steps) is { } file ? Serve(file) : null;

    // A package's name holds its hash, so the name is as good as a tag.
    IResult? Assemble(string name) =>
        sources is not null && name.EndsWith(".package") && Locate(Path.ChangeExtension(name, ".index")) is { } index
            ? Results.Stream(
                new PackageStream(File.ReadAllBytes(index.FullName), sources),
                entityTag: new EntityTagHeaderValue($"\"{Path.GetFileNameWithoutExtension(name)}\""),
                enableRangeProcessing: true
            )
            : null;

    FileInfo? Locate(params string[] steps)
    {
        if (folder is null || !steps.All(Disk.IsPlainName))
            return null;
        var path = Path.GetFullPath(folder);
        foreach (var step in steps)
        {
            path = Path.Join(path, step);
            // A link could lead anywhere.
            if (!Path.Exists(path) || File.GetAttributes(path).HasFlag(FileAttributes.ReparsePoint))
                return null;
        }
        return new FileInfo(path) is { Exists: true } file ? file : null;
    }

    static IResult Serve(FileInfo file) =>
        Results.File(
            file.FullName,
            file.Extension switch
            {
                ".json" => "application/json; charset=utf-8",
                ".txt" => "text/plain; charset=utf-8",
                _ => "application/octet-stream",
            },
            lastModified: file.LastWriteTimeUtc,
            entityTag: new EntityTagHeaderValue($"\"{file.LastWriteTimeUtc.Ticks:x}-{file.Length:x}\""),
            enableRangeProcessing: true
        );
}
