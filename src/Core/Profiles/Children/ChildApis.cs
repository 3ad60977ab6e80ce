using Mirolune.ApiManager.Abs;
using Mirolune.ProfileSystem.SessionHandler;

namespace Mirolune.ProfileSystem.Apis.Impl;

/// <summary>Makes a child's profile.</summary>
public sealed class CreateChildProfileServerApi(string endPoint, IServerApiRequest request, IDataConverter converter)
    : ServerApi(endPoint, request, RequestType.Post, converter);

/// <summary>Changes a child's profile. Any accepted answer is a success.</summary>
public sealed class EditChildServerApi : ServerApi
{
    public EditChildServerApi(
        string endPoint,
        ISessionHandler session,
        IServerApiRequest request,
        IDataConverter converter
    )
        : base(endPoint, request, RequestType.Post, converter) => session.InjectSessionInApi(this);

    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer) =>
        new EditChildProfileResponse { Response = answer.Text, Status = true };
}

/// <summary>Deletes a child's profile. Only the very text "OK" is a success.</summary>
public sealed class DeleteChildProfileApi : ServerApi
{
    public DeleteChildProfileApi(
        string endPoint,
        IServerApiRequest request,
        ISessionHandler session,
        IDataConverter converter
    )
        : base(endPoint, request, RequestType.Post, converter) => session.InjectSessionInApi(this);

    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer) =>
        answer.Text == "OK"
            ? new DeleteChildProfileResponse { Response = answer.Text, Status = true }
            : new ServerErrorResponse("Could not delete Child Profile", 200);
}
