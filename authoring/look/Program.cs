using Corvanta.Show;

const string usage = """
    show NAME...            reference pictures: "worlds/egypt", a whole folder "worlds/", or "all"
    show exact NAME...      the same as PNG in full size, to compare pixels
    show list               their names
    show sheet              all of them, small, on one sheet
    show sprites [SHEET...] the single sprites of a sheet with their names; without one, the sheets' names
    show puppets [NAME...]  a sheet for each puppet with all its motions
    show strokes [LETTERS]  how letters are written
    show icon               writes the program's icon into src/App
    show areas [NUMBER]     the thirty mission areas by day and by night, or all screens of one
    """;

switch (args)
{
    case []:
        Console.Error.WriteLine(usage);
        return 2;
    case ["list"]:
        Console.WriteLine(string.Join('\n', Picture.All.Keys));
        return 0;
    case ["sheet"]:
        ContactSheet.Write();
        return 0;
    case ["sprites", .. var sheets]:
        return SpriteSheet.Write(sheets);
    case ["puppets", .. var names]:
        return PuppetSheets.Write(names);
    case ["strokes", .. var letters]:
        return StrokeSheet.Write(string.Concat(letters));
    case ["icon"]:
        return IconFile.Write();
    case ["areas"]:
        AreaSheet.WriteAll();
        return 0;
    case ["areas", var number] when int.TryParse(number, out var index) && index is >= 0 and < 30:
        AreaSheet.WriteOne(index);
        return 0;
    case ["exact", .. var names]:
        return PictureFiles.Write(names, exact: true);
    default:
        return PictureFiles.Write(args);
}
