namespace Corvanta.Backend.Calls;

/// <summary>Ends a call with a refusal and undoes what it changed. Its reason never quotes the caller.</summary>
sealed class Refusal(int status, string reason) : Exception(reason)
{
    public int Status => status;

    public static Refusal Malformed(string reason) => new(StatusCodes.Status400BadRequest, reason);

    public static Refusal Unauthorised(string reason) => new(StatusCodes.Status401Unauthorized, reason);

    /// <summary>The one status on which the game logs in again and repeats its call.</summary>
    public static Refusal NoSession() => new(StatusCodes.Status403Forbidden, "The session is missing or has expired.");

    /// <summary>Also for what belongs to another family, so that nobody learns that it exists.</summary>
    public static Refusal NotFound(string thing) => new(StatusCodes.Status404NotFound, $"There is no such {thing}.");

    public static Refusal NotAcceptable(string reason) => new(StatusCodes.Status406NotAcceptable, reason);

    public static Refusal TooLarge(string reason) => new(StatusCodes.Status413PayloadTooLarge, reason);

    public static Refusal TooOften() =>
        new(StatusCodes.Status429TooManyRequests, "That was asked too often. Please try again later.");

    public static Refusal NoRoom() =>
        new(StatusCodes.Status507InsufficientStorage, "What is left of the disk is for accounts and progress.");

    public static Refusal Busy() =>
        new(StatusCodes.Status503ServiceUnavailable, "The server is busy. Please try again in a moment.");
}
