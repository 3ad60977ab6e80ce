using Corvanta.Show;

// show NAME...            reference pictures into pictures/ ("worlds/egypt", a whole folder "worlds/", or "all")
// show list               their names
// show sheet              small copies of all of them on one sheet
const string usage = "show NAME... | all | list | sheet";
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
    default:
        return PictureFiles.Write(args);
}
