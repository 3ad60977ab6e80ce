namespace Corvanta.Stage;

public enum DownloadTrouble
{
    None,

    /// <summary>What has arrived is kept: the next download goes on from there.</summary>
    NoConnection,

    NoRoom,

    /// <summary>The server lacks the package, or sent something else.</summary>
    Refused,
}

/// <summary>Packages on their way. It always ends: with all of them in place, or with a reason.</summary>
public sealed class PackageDownload : Beat
{
    readonly Depot depot = Theatre.Current.Depot;
    long total;
    long finished;
    WebDownload? current;

    internal PackageDownload(List<Package> packages, Catalogue catalogue, string host, Task before) =>
        Work = Run(packages, catalogue, host, before);

    public override bool IsOver => Work.IsCompleted;

    public bool Succeeded => Work.IsCompletedSuccessfully && Trouble == DownloadTrouble.None;

    public DownloadTrouble Trouble { get; private set; }

    /// <summary>Why it failed, in a sentence.</summary>
    public string? Error { get; private set; }

    /// <summary>Of the bytes that were missing when it began, from 0 to 1.</summary>
    public float Fraction => Succeeded ? 1 : (float)(finished + (current?.Received ?? 0)) / Math.Max(total, 1);

    internal Task Work { get; }

    async Task Run(List<Package> packages, Catalogue catalogue, string host, Task before)
    {
        // One at a time: two labels may share a package, and with it the file in which it arrives.
        await before.ConfigureAwait(
            ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.SuppressThrowing
        );
        var missing = packages.FindAll(package => !depot.Has(package));
        total = missing.Sum(Packages.BytesToCome);
        if (Packages.RoomLacking(missing) is > 0 and var lacking)
            Fail(DownloadTrouble.NoRoom, $"The disk lacks {lacking >> 10} KB for the download.");
        foreach (var package in missing.TakeWhile(_ => Error == null))
            await Fetch(package, catalogue, host);
    }

    async Task Fetch(Package package, Catalogue catalogue, string host)
    {
        try
        {
            current = Web.Download($"{host}{package.Edition}.package", depot.ArrivalOf(package), package.Size);
            var answer = await current.Answer;
            (finished, current) = (finished + current.Received, null);
            if (answer.Succeeded)
                await Workers.Run(() => depot.Install(package, catalogue));
            else
                Fail(
                    answer.Status == 0 ? DownloadTrouble.NoConnection : DownloadTrouble.Refused,
                    $"The package \"{package}\" has not arrived: {answer.Error}."
                );
        }
        catch (InvalidDataException error)
        {
            Fail(DownloadTrouble.Refused, $"The package \"{package}\" is refused. {error.Message}");
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            Fail(DownloadTrouble.NoRoom, $"The package \"{package}\" cannot be stored. {error.Message}");
        }
    }

    void Fail(DownloadTrouble trouble, string error)
    {
        (Trouble, Error) = (trouble, error);
        Log.Warning(error);
    }
}
