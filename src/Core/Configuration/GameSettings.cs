using System.Text.Json.Serialization;

namespace Corvanta.Core;

/// <summary>
/// Every address and key of the game. A grown-up changes them by hand in <see cref="File"/>, a JSON object with these
/// names. What is empty is switched off: nothing leaves the machine unless it is given an address here.
/// </summary>
public sealed record GameSettings
{
    /// <summary>An address at which nobody ever answers.</summary>
    public const string Nowhere = "http://127.0.0.1:0/";

    /// <summary>The stored setting into which each start copies <see cref="Server"/>.</summary>
    public const string ServerKey = "SERVER";

    /// <summary>From the first start-up step on, with the address of the back end inside if no server is named.</summary>
    public static GameSettings Current
    {
        get => Theatre.Keep<State>().Settings;
        set => Theatre.Keep<State>().Settings = value;
    }

    /// <summary>It outlasts a wipe of the game's data.</summary>
    public static string File => Path.Combine(Folders.Settings, "game.json");

    /// <summary>The base address of the game server. Like all base addresses here, it ends in a slash.</summary>
    public string Server
    {
        get => field ?? Nowhere;
        init => field = AsBase(value);
    }

    /// <summary>Where the back end inside the game puts its letters. Empty if a server sends them by e-mail.</summary>
    [JsonIgnore]
    public string LetterFolder { get; init; } = "";

    [JsonIgnore]
    public bool IsServerInside => LetterFolder != "";

    /// <summary>Empty while none is named: the back end inside the game has another address each time.</summary>
    [JsonIgnore]
    public string NamedServer => Server == Nowhere || IsServerInside ? "" : Server;

    /// <summary>The base address of configuration texts, tables and packages; the server's unless given.</summary>
    public string ContentHost
    {
        get => field ?? Server;
        init => field = AsBase(value);
    }

    /// <summary>The folder of the content host, below "Live", that holds the packages for this build.</summary>
    public string ContentBuild { get; init; } = "1";

    /// <summary>The text that names the oldest version that may still play.</summary>
    public string ConfigurationText
    {
        get => field ?? ContentHost + "mr_config_Staging.txt";
        init;
    }

    /// <summary>The base address for the game's own analytics; the server's unless given.</summary>
    public string AnalyticsServer
    {
        get => field ?? Server;
        init => field = AsBase(value);
    }

    public string AnalyticsKey { get; init; } = "";

    /// <summary>The page whose answer means "online".</summary>
    public string Probe
    {
        get => field ?? Server + "probe";
        init;
    }

    /// <summary>Tried where <see cref="Probe"/> cannot be reached.</summary>
    public string AlternativeProbe
    {
        get => field ?? Probe;
        init;
    }

    /// <summary>The game's name in a store.</summary>
    public string PackageId { get; init; } = "com.mirolune.corvanta";

    /// <summary>Where a newer version is to be had, and where the game can be rated.</summary>
    public string StorePage
    {
        get => field ?? $"market://details?id={PackageId}";
        init;
    }

    public string RegistrationPage { get; init; } = "";

    public string HelpPage { get; init; } = "";

    /// <summary>The e-mail address of whoever helps a parent whose sign-up fails.</summary>
    public string SupportAddress { get; init; } = "";

    public string PrivacyPage { get; init; } = "";

    public string TermsPage { get; init; } = "";

    /// <summary>A child who is younger is made as if it were this old.</summary>
    public int LowestAge { get; init; } = 2;

    /// <summary>The domains of well-known e-mail providers, with commas between.</summary>
    public string VerifiedDomains { get; init; } =
        "gmail.com, yahoo.com, hotmail.com, outlook.com, aol.com, icloud.com, live.com, msn.com, me.com, mac.com, "
        + "googlemail.com, ymail.com, rocketmail.com, mail.com, proton.me, protonmail.com, zoho.com, fastmail.com, "
        + "gmx.com, gmx.net, gmx.de, web.de, t-online.de, yahoo.co.uk, hotmail.co.uk, live.co.uk, btinternet.com, "
        + "sky.com, virginmedia.com, bigpond.com, optusnet.com.au, yahoo.com.au, live.com.au, comcast.net, att.net, "
        + "verizon.net, sbcglobal.net, cox.net, shaw.ca, yahoo.ca, orange.fr, free.fr, hotmail.fr, libero.it, "
        + "yahoo.co.in, rediffmail.com, yandex.com, mail.ru, qq.com, naver.com";

    /// <summary>Whom the developers' trial of a ping calls.</summary>
    public string PingHost { get; init; } = "localhost";

    /// <summary>Where the makers' chat takes files and messages.</summary>
    public string ChatWebhook { get; init; } = "";

    /// <summary>The developers to whom a tester can send an error, with the chat webhook of each.</summary>
    public Dictionary<string, string> Developers { get; init; } = [];

    /// <summary>Whom a file can be brought to the notice of: their names, and their ids in the chat.</summary>
    public Dictionary<string, string> ChatUsers { get; init; } = [];

    public string AttributionKey { get; init; } = "";

    public string CrashReportingId { get; init; } = "";

    /// <summary>The base address of the service that takes alerts.</summary>
    public string MessagingHost { get; init; } = "";

    /// <summary>Its site id and key, with a colon between.</summary>
    public string MessagingCredential { get; init; } = "";

    /// <summary>The e-mail address of whoever is to read the alerts.</summary>
    public string AlertRecipient { get; init; } = "";

    /// <summary>The login with which the web client's test harness tries the server.</summary>
    public string TestUser { get; init; } = "";

    public string TestPassword { get; init; } = "";

    /// <summary>The ids of the parent and the child whose picture that harness uploads.</summary>
    public string TestFolder { get; init; } = "";

    public string TestProfile { get; init; } = "";

    /// <summary>The address of a JSON object of switches; "{environment}" in it stands for the environment's id.</summary>
    public string RemoteVariables { get; init; } = "";

    /// <summary>Shows the testers' panel and wakes the developers' keys.</summary>
    public bool Debug { get; init; }

    /// <summary>In the classic half, each level takes two games only. For testers.</summary>
    public bool FastTrack { get; init; }

    static string? AsBase(string? address) =>
        string.IsNullOrWhiteSpace(address) ? null : address.Trim().TrimEnd('/') + "/";

    sealed class State
    {
        public GameSettings Settings { get; set; } = Files.Read(File, GeneralJson.Read<GameSettings>) ?? new();
    }
}
