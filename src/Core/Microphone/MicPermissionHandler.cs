namespace Corvanta.MicPermission;

/// <summary>Whether the game may listen, asked in the way of its platform when the first game that listens is opened.</summary>
public static class MicPermissionHandler
{
    /// <summary>A grown-up may change its mind.</summary>
    public static bool HasUserAuthorization
    {
        get => Strategy.HasUserAuthorization;
        set => Strategy.HasUserAuthorization = value;
    }

    /// <summary>What a child has said last. It goes with the game that listens, and at the next start, whatever has happened.</summary>
    public static string LastRecording => Path.Combine(Folders.Data, "Audio.wav");

    static MicPermissionStrategy Strategy => Theatre.Keep<State>().Strategy;

    /// <summary>Ends when a grown-up has answered, whatever the answer; at once if it was given before.</summary>
    public static Task RequestUserAuthorizationAsync() => Strategy.RequestUserAuthorizationAsync();

    sealed class State
    {
        public MicPermissionStrategy Strategy { get; } = MicPermissionStrategy.For(Device.Platform);
    }
}
