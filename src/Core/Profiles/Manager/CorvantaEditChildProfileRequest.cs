using System.Text.Json.Serialization;
using static System.Text.Json.Serialization.JsonIgnoreCondition;

namespace Corvanta.Managers.Profile;

/// <summary>Changes to a child. What is not set is not sent, and stays as it is.</summary>
public sealed class CorvantaEditChildProfileRequest : IEditChildProfileRequest
{
    [JsonIgnore(Condition = WhenWritingNull)]
    public string? name;

    [JsonIgnore(Condition = WhenWritingNull)]
    public int? age;

    [JsonIgnore(Condition = WhenWritingNull)]
    public string? language;

    [JsonIgnore(Condition = WhenWritingNull)]
    public float? timeOut;

    [JsonIgnore(Condition = WhenWritingNull)]
    public string? difficulty;

    [JsonIgnore(Condition = WhenWritingNull)]
    public string? level;

    public required string profID;

    [JsonIgnore(Condition = WhenWritingNull)]
    public string? accent;

    [JsonIgnore(Condition = WhenWritingNull)]
    public int? CurrentGrade;

    [JsonIgnore(Condition = WhenWritingNull)]
    public int? launchKidOnlyScreen;
}
