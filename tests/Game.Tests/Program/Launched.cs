using System.Collections.Concurrent;
using System.Diagnostics;

namespace Corvanta.Game.Tests;

/// <summary>Another program, started as a person would, with all that it prints.</summary>
sealed class Launched : IDisposable
{
    static readonly TimeSpan patience = TimeSpan.FromMinutes(3);

    readonly Process process;
    readonly ConcurrentQueue<string> lines = new();

    public Launched(string program, string[] words, params (string Name, string? Value)[] environment)
    {
        var start = new ProcessStartInfo(program, words)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        foreach (var (name, value) in environment)
            start.Environment[name] = value;
        // A killed program would leave its debugger's sockets behind.
        start.Environment["DOTNET_EnableDiagnostics"] = "0";
        process = Process.Start(start)!;
        process.OutputDataReceived += Note;
        process.ErrorDataReceived += Note;
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
    }

    public string[] Lines => [.. lines];

    /// <summary>Waits for its end.</summary>
    public int ExitCode
    {
        get
        {
            Assert.True(process.WaitForExit(patience), $"It does not end. It said:\n{string.Join('\n', lines)}");
            process.WaitForExit();
            return process.ExitCode;
        }
    }

    /// <summary>The built game, on this display or none.</summary>
    public static Launched Game(string[] words, string? display = null, bool openGl = false) =>
        new(
            "dotnet",
            [Path.Combine(AppContext.BaseDirectory, "Corvanta.App.dll"), .. words],
            ("DISPLAY", display),
            ("WAYLAND_DISPLAY", null),
            ("CORVANTA_OPENGL", openGl ? "1" : "0")
        );

    /// <summary>Waits for a line, and answers it.</summary>
    public string Hear(Func<string, bool> wanted)
    {
        SpinWait.SpinUntil(() => lines.Any(wanted) || process.HasExited, patience);
        return lines.FirstOrDefault(wanted) ?? throw new TimeoutException($"It said only:\n{string.Join('\n', lines)}");
    }

    /// <summary>Waits until it has said so much, which tells how far it is on a machine of any speed.</summary>
    public void HearLines(int count) => Await(() => lines.Count >= count);

    public void Await(Func<bool> condition) => SpinWait.SpinUntil(() => condition() || process.HasExited, patience);

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }

    void Note(object sender, DataReceivedEventArgs line)
    {
        if (line.Data != null)
            lines.Enqueue(line.Data);
    }
}
