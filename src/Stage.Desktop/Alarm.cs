using System.ComponentModel;
using System.Diagnostics;

namespace Corvanta.Stage.Desktop;

/// <summary>Says why there is no game, to somebody who has double-clicked and sees no terminal.</summary>
public static unsafe class Alarm
{
    // Where not even SDL can be loaded, one of these may be there.
    static readonly (string Program, string[] Words)[] messengers =
    [
        ("zenity", ["--error", "--title", "{0}", "--text", "{1}"]),
        ("kdialog", ["--title", "{0}", "--error", "{1}"]),
        ("xmessage", ["-center", "{0}: {1}"]),
    ];

    public static void Tell(string title, string text)
    {
        try
        {
            if (SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null))
                return;
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // It is what we are about to tell.
        }
        if (OperatingSystem.IsLinux())
            _ = messengers.Any(each => Start(each.Program, each.Words, title, text));
    }

    static bool Start(string program, string[] words, string title, string text)
    {
        try
        {
            using var message = Process.Start(program, words.Select(word => string.Format(word, title, text)));
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
