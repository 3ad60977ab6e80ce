namespace Corvanta.Dovodizudud.Utilities.ProfilerTool;

/// <summary>What a scene has cost, second by second.</summary>
public sealed class GameProfilerData
{
    public string sceneName = "";

    /// <summary>Seconds from the end of the scene before to the first frame of this one.</summary>
    public float loadTime;

    /// <summary>Seconds since the measuring began.</summary>
    public float runTime;

    /// <summary>The longest frame of each second, in milliseconds of the game thread.</summary>
    public List<float> cpuSpikes = [];

    /// <summary>The most draw calls of a frame in each second.</summary>
    public List<float> drawCallSpikes = [];
}

/// <summary>Keeps one record for each scene.</summary>
public static class ProfilerUtils
{
    public const string PROFILER_DATA_DIR = "ProfilerData";

    /// <summary>The scenes of which there is a record.</summary>
    public static List<string> Scenes =>
        [.. Files.List(Folder, "*.json").Select(file => Path.GetFileNameWithoutExtension(file))];

    static string Folder => Path.Combine(Folders.Data, PROFILER_DATA_DIR);

    public static void SaveProfilerData(GameProfilerData record) =>
        Files.Save(FileOf(record.sceneName), RecordJson.Write(record)).Forget();

    /// <summary>A new one if there is none, or none that can be read.</summary>
    public static GameProfilerData LoadProfilerData(string sceneName) =>
        Files.Read(FileOf(sceneName), RecordJson.Read<GameProfilerData>) ?? new() { sceneName = sceneName };

    static string FileOf(string sceneName) => Folders.Inside(Folder, $"{sceneName}.json");
}
