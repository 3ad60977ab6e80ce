using Corvanta.Look.Screens;
using Corvanta.Look.Stage;
using Corvanta.Look.Worlds;
using Corvanta.Show;

// show NAME...            reference pictures into pictures/ ("worlds/egypt", a whole folder "worlds/", or "all")
// show list               their names
// show sheet              small copies of all of them on one sheet
// show play NAME [...]    runs a living scene: home-room, mission-area, door-game, cast
// show check              looks for faults in motions, areas and worlds
const string usage = "show NAME... | all | list | sheet | play NAME [size=1280x720] [seconds=N] | check";
switch (args.FirstOrDefault())
{
    case null:
        Console.Error.WriteLine(usage);
        return 2;
    case "list":
        Console.WriteLine(string.Join('\n', Picture.All.Keys));
        return 0;
    case "sheet":
        ContactSheet.Write();
        return 0;
    case "strokes":
        return StrokeSheet.Write(string.Concat(args[1..]));
    case "check":
        return Checks.Run();
    case "play":
        return Player.Run(args[1..]);
    default:
        return PictureFiles.Write(args);
}
