using Corvanta.App;
using Corvanta.Stage.Desktop;

Announcer.Begin();
try
{
    Requirements.Check();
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
catch (Exception fault) when (args is [])
{
    Console.Error.WriteLine(fault);
    Alarm.Tell(
        $"{Game.Title} cannot start",
        fault is DllNotFoundException or TypeInitializationException { InnerException: DllNotFoundException }
            ? "This system lacks a part. On Linux, the game needs a system of 2022 or later, with OpenSSL."
            : $"Please unpack the whole game anew, and start it from there. ({fault.Message})"
    );
    return 1;
}
