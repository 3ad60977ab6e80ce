using System.Text.Json.Nodes;

namespace Corvanta.ServerSystem;

// What takes more than one request: archives and alerts.
public static partial class Server
{
    const long LargestArchive = 1L << 30;
    const float ArchivePatience = 600;
    const float ProbeSeconds = 5;

    /// <param name="progress">Gets 1 when all is in the folder, or 0 if the archive did not come or was refused.</param>
    public static async Task DownloadAndExtractZipFile(
        string zipLocation,
        string zipName,
        string extractFolder,
        Action<float> progress
    )
    {
        Log.Info($"DownloadAndExtractZip ::::   {zipLocation}{zipName}");
        var answer = await Web.Send(new(HttpMethod.Get, zipLocation + zipName) { TimeLimit = ArchivePatience });
        IsOnline = answer.Succeeded;
        if (answer.Succeeded)
            Log.Info($"Post method completed without 222222any  error :: {answer}");
        else
            Log.Warning($"Post method completed with 11111111 error :: {answer.Error}");
        Guard.Run(progress, answer.Succeeded && await Unpack(answer.Bytes, zipName, extractFolder) ? 1 : 0);
    }

    /// <summary>An alert for the makers. It is dropped if there is no connection.</summary>
    public static async Task SendDataToCustomerIO(string eventName, JsonObject data)
    {
        Log.Info("<-------------checking connectivity--------------->");
        if (!await CheckConnection(Constants.INTERNET_CHECKING_URL))
            return;
        data["recipient"] = GameSettings.Current.AlertRecipient;
        data["customer_email"] = Constants.USER_NAME;
        data["model"] = Device.Model;
        data["os"] = Device.Platform.ToLowerInvariant();
        data["appversion"] = Device.AppVersion;
        data["internet_connectivity"] = $"{IsOnline}";
        await Outside.CustomerMessaging.Send(eventName, data);
        Log.Info("Processed");
    }

    /// <summary>Gives the page five seconds to answer, and sets the shared flag by that.</summary>
    internal static async Task<bool> CheckConnection(string page)
    {
        var answer = await Web.Send(new(HttpMethod.Head, page) { TimeLimit = ProbeSeconds });
        return IsOnline = answer.Succeeded;
    }

    static async Task<bool> Unpack(byte[] archive, string name, string folder)
    {
        var path = Path.Combine(Folders.Data, Path.GetFileName(name));
        if (!await Files.Save(path, archive))
            return false;
        try
        {
            await Workers.Run(() => Zip.Unpack(path, folder, LargestArchive));
            return true;
        }
        catch (Exception error) when (error is InvalidDataException || Files.IsDiskTrouble(error))
        {
            Log.Warning($"The archive {name} cannot be unpacked. {error.Message}");
            return false;
        }
        finally
        {
            Files.Delete(path);
        }
    }
}
