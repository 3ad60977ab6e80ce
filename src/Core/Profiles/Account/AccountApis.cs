using System.Text.Json;
using Mirolune.ApiManager.Abs;

namespace Mirolune.ProfileSystem.Apis.Impl;

/// <summary>Asks for a session. An answer without one is no login, and must not replace a good one.</summary>
public sealed class LoginProfileServerApi(
    string endPoint,
    IServerApiRequest request,
    RequestType requestType,
    IDataConverter converter
) : ServerApi(endPoint, request, requestType, converter)
{
    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer) =>
        base.DeserializeSuccessResponse<T>(answer) is LoginApiResponse { session_id.Length: > 0 } login
            ? login
            : throw new JsonException();
}

/// <summary>Makes an account. Any accepted answer is a success.</summary>
public sealed class SignUpParentServerApi(string endPoint, IServerApiRequest request, IDataConverter converter)
    : ServerApi(endPoint, request, RequestType.Post, converter)
{
    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer) =>
        new SignupParentResponse(answer.Text, status: true);
}

/// <summary>Asks for a new password. Any accepted answer is a success.</summary>
public sealed class ForgotPasswordApi(string endPoint, IServerApiRequest request, IDataConverter converter)
    : ServerApi(endPoint, request, RequestType.Post, converter)
{
    protected override IServerApiResponse DeserializeSuccessResponse<T>(WebAnswer answer) =>
        new EmptyResponse { Response = answer.Text, Status = true };
}
