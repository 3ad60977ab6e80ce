namespace Corvanta.Services.TextFileDownload;

/// <summary>The base of records that come as a file.</summary>
public class TextFileDownloaderResponse : IServerApiResponse
{
    public string Response { get; set; } = "";

    public bool Status { get; set; }

    public string ErrorMessage => "";
}

/// <summary>A file that is nothing but its text.</summary>
public sealed class TextFileResponse : TextFileDownloaderResponse;
