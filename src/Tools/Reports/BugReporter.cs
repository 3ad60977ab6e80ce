/*
 * Turns errors in the log into reports. OnLog may run on any thread, so it merely writes the
 * report and raises _reportQueued under the lock; Update then cleans the text and opens the panel.
 * PostToDeveloper runs from the panel's Send button and takes the developer and the permission
 * from Settings.
 */
using Corvanta.Zadarid.Platform.BugReporter;
using Mirolune.DiscordUtilities.Runtime.Impl;

namespace Corvanta.Dovodizudud;

/// <summary>Shows a tester each new error of the game once, to be copied or sent to a developer. By itself it sends nothing.</summary>
public sealed partial class BugReporter : Component, IDisposable
{
    public const string SELECTED_DEVELOPER = "BUG_REPORTER_SELECTED_DEVELOPER";
    public const string DEVELOPERS_ENABLED = "BUG_REPORTER_DEVELOPERS_ENABLED";

    const string Sender = "Bug Reporter";

    readonly Lock pen = new();
    /// <summary>
    /// Stack traces already reported. The trace is the key, so the same place failing with another
    /// message is not shown again.
    /// </summary>
    readonly HashSet<string> _logRecord = [];
    /// <summary>
    /// Noted in Update so that OnLog need not ask for the scene from another thread.
    /// </summary>
    string _lastActiveScene = "";
    string _currentReport = "";
    bool _reportQueued;
    bool _disable;

    /// <summary>Keeps quiet until it is disposed of, which it survives: <c>using (reporter.Disabled) …</c></summary>
    public BugReporter Disabled
    {
        // Reading this property already silences the reporter; the end of the using block calls
        // Dispose, which lets it speak again. It is one flag and not a count, so the first Dispose
        // ends the quiet.
        get
        {
            DisableReporter(true);
            return this;
        }
    }

    public void DisableReporter(bool disable) => _disable = disable;

    public void Dispose() => DisableReporter(false);

    public void CopyReportText() => Input.Clipboard.Text = _currentReport;

    public static void SelectDeveloper(int index) => Settings.SetInt(SELECTED_DEVELOPER, index);

    public void EnableDevelopers(bool enabled)
    {
        Settings.SetInt(DEVELOPERS_ENABLED, enabled ? 1 : 0);
        DevelopersDropdown.Interactable = enabled;
    }

    /// <summary>In pieces, and then, if wanted, with the game's records. What happens to it stands on the panel.</summary>
    public async Task PostToDeveloper()
    {
        var webhooks = GameSettings.Current.Developers.Values.ToList();
        if (Settings.GetInt(DEVELOPERS_ENABLED) != 1 || webhooks is [])
            return;
        // The saved index may be older than the present list of developers, hence the bounded
        // lookup.
        var webhook = webhooks.IndexBounded(Settings.GetInt(SELECTED_DEVELOPER));
        status.Text = "Sending…";
        try
        {
            await Discord.SendMessage(webhook, _currentReport, Sender);
            // The records are zipped only if the switch is on. If Zip gives null, the message
            // alone counts as sent.
            if (withData.IsOn && await Zipper.Zip(ReportBug.Records) is { } records)
                await Discord.SendFile(webhook, records, "BugReport.zip", user: Sender);
            status.Text = "Sent.";
        }
        catch (HttpRequestException refusal)
        {
            // Also reached when the file is refused, though the message has then already gone out.
            status.Text = $"Not sent. {refusal.Message}";
        }
    }

    protected override void OnEnabled() => Log.Written += OnLog;

    protected override void Update()
    {
        _lastActiveScene = Scenes.Active.Name;
        // The lock is released before the panel opens, so a thread that logs an error waits for
        // the cleaning at most.
        lock (pen)
        {
            if (!_reportQueued)
                return;
            _reportQueued = false;
            _currentReport = new Blotter().Clean(_currentReport);
        }
        ShowBugReport();
    }

    protected override void OnDisabled() => Log.Written -= OnLog;

    // On any thread.
    void OnLog(LogLine line)
    {
        if (line.Severity != Severity.Error)
            return;
        // Without an exception, the trace is that of the logging call itself. An exception that
        // was never thrown has no trace, and its text then serves as both trace and key.
        var (kind, trace) =
            line.Error == null ? ("Error", Environment.StackTrace) : ("Exception", line.Error.StackTrace ?? line.Text);
        lock (pen)
        {
            // The order matters: while disabled, the trace is not recorded, so the same error can
            // still be reported later.
            if (_disable || !_logRecord.Add(trace))
                return;
            _reportQueued = true;
            _currentReport =
                $"[{kind} in scene {_lastActiveScene}]\n\n<LOG>\n{line.Text}\n</LOG>\n\n"
                + $"<STACK TRACE>\n{trace}</STACK TRACE>\n\nSent by {Device.Model}";
        }
    }
}
