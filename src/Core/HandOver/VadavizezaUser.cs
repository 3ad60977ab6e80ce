namespace Corvanta.Core;

/// <summary>Who has entered the newer half, as its curriculum reads it. The session is a secret and stands in no such file.</summary>
public sealed record VadavizezaUser
{
    public string Email { get; init; } = "";

    public string ChildId { get; init; } = "";

    public int SessionIndex { get; init; }

    /// <summary>"US", "UK" or "AUS".</summary>
    public string Accent { get; init; } = "";

    /// <summary>The stage at which the child began.</summary>
    public string Bucket { get; init; } = "";

    public string Name { get; init; } = "";

    static string File => Path.Combine(Folders.Data, "User.json");

    public static VadavizezaUser Load() => Files.Read(File, GeneralJson.Read<VadavizezaUser>) ?? new();

    public static void Forget() => Files.Delete(File);

    public void Save() => Files.Save(File, GeneralJson.Write(this)).Forget();
}
