using Corvanta.Pictures;

try
{
    var pictures = Catalogue.Read();
    if (args.FirstOrDefault(name => !pictures.Any(picture => picture.IsIn(name))) is { } unknown)
        throw new InvalidDataException($"There is no picture or folder \"{unknown}\".");

    var ledger = Ledger.Read();
    var due = pictures.Where(picture => !ledger.IsFresh(picture) || args.Any(picture.IsIn)).ToList();
    var gone = ledger.Names.Except(pictures.Select(picture => picture.Name)).ToList();

    Parallel.ForEach(due, picture => picture.Render());
    gone.ForEach(name => File.Delete(Places.Rendered(name)));
    Ledger.Write(pictures);
    ContactSheets.Write(pictures, due);

    Console.WriteLine($"{pictures.Count} pictures: {due.Count} rendered, {gone.Count} removed");
    return 0;
}
catch (Exception error) when (error.GetBaseException() is InvalidDataException fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
