using System.Text.Json;
using Mirolune.ApiManager.Abs;
using Mirolune.ProfileSystem.SessionHandler;

namespace Mirolune.ProfileSystem.Apis.Impl;

/// <summary>Lists the children. Each is read by itself, so that one child's bad data harms no other.</summary>
public sealed class GetChildProfilesApi : ServerApi
{
    public GetChildProfilesApi(
        string endPoint,
        IServerApiRequest request,
        ISessionHandler session,
        IDataConverter converter
    )
        : base(endPoint, request, RequestType.Get, converter) => session.InjectSessionInApi(this);

    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer) =>
        // An answer without a list must not pass for a family without children.
        GeneralJson.Read<Listing>(answer.Text)
            is { NumberOfProfiles: { } children } listing
            ? new GetChildProfilesResponse
            {
                numberofProfiles = [.. children.Select(ReadChild).OfType<ChildProfileData>()],
                accent = listing.Accent ?? "",
                email = listing.Email ?? "",
                profiles_allowed = listing.Profiles_Allowed,
                farewells = listing.Farewells ?? [],
                Status = listing.Status,
                Response = answer.Text,
            }
            : throw new JsonException();

    static ChildProfileData? ReadChild(JsonElement listed)
    {
        if (listed.ValueKind == JsonValueKind.Object)
        {
            var child = Read(listed.EnumerateObject().Where(IsReadable));
            if (Folders.IsPlainName(child.profID))
                return child;
        }
        Log.Warning("The server lists a child without a usable id. It is left out.");
        return null;
    }

    static bool IsReadable(JsonProperty member)
    {
        try
        {
            Read(member);
            return member.Value.ValueKind != JsonValueKind.Null;
        }
        catch (JsonException)
        {
            Log.Warning($"A child's \"{member.Name}\" cannot be understood. It is left out.");
            return false;
        }
    }

    static ChildProfileData Read(params IEnumerable<JsonProperty> members) =>
        GeneralJson.Read<ChildProfileData>($"{{{string.Join(',', members)}}}")!;

    sealed record Listing(
        List<JsonElement>? NumberOfProfiles,
        string? Accent,
        string? Email,
        int Profiles_Allowed,
        List<string>? Farewells,
        bool Status
    );
}
