using System.Globalization;
using Corvanta.Look.Screens;
using Corvanta.Look.Stage;

namespace Corvanta.Show;

/// <summary>Runs a living scene in a window.</summary>
public static class Player
{
    /// <summary>Options: size=1280x720, seconds=N, shot=FILE.png (last moment), strip=FILE.png (twelve moments), fast.</summary>
    public static int Run(string[] args)
    {
        string Option(string name, string otherwise) =>
            args.FirstOrDefault(a => a.StartsWith(name + "="))?[(name.Length + 1)..] ?? otherwise;
        var scene = LivingScenes.All.FirstOrDefault(s => args.Contains(s.Name));
        var size = Option("size", "1280x720").Split('x').Select(n => int.TryParse(n, out int v) ? v : 0).ToArray();
        if (scene.Make == null || size.Length != 2 || size.Any(n => n < 100))
        {
            Console.Error.WriteLine(
                "play " + string.Join('|', LivingScenes.All.Select(s => s.Name)) + " [size=1280x720]"
            );
            return 2;
        }
        float.TryParse(Option("seconds", "0"), CultureInfo.InvariantCulture, out float seconds);
        var options = new StageOptions(
            size[0],
            size[1],
            seconds,
            Option("strip", ""),
            Option("shot", ""),
            !args.Contains("fast")
        );
        return StageWindow.Run(scene.Make, options);
    }
}
