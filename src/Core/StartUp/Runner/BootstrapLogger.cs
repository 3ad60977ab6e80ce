namespace Mirolune.Bootstrap.Runtime.Logging;

/// <summary>Green lines for what went well, red warnings for what did not.</summary>
public static class BootstrapLogger
{
    public static void Log(string message, ExitCode code = ExitCode.Success)
    {
        var line = $"<color={code.AsColor()}>{message}</color>";
        if (code == ExitCode.Success)
            Corvanta.Stage.Log.Info(line);
        else
            Corvanta.Stage.Log.Warning(line);
    }
}
