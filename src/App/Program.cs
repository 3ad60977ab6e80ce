using Corvanta.App;
using Corvanta.Stage.Desktop;

try
{
    var request = CommandLine.Parse(args);
    if (request.WantsHelp)
        Console.WriteLine(CommandLine.Help);
    else if (request.WantsList)
        Console.WriteLine(string.Join('\n', Game.Repertoire.Names));
    else
        return Run.Play(request);
    return 0;
}
catch (UsageException mistake)
{
    Console.Error.WriteLine(mistake.Message);
    return 2;
}
catch (NoDisplayException)
{
    Console.Error.WriteLine(
        "There is no display to open the window on; to run without one, add --headless --seconds 10 --shot game.png."
    );
    return 1;
}
