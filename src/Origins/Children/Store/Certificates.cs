using Corvanta.ServerSystem;

namespace Corvanta.Zadarid.Certificates;

/// <summary>Has the server write to the parent. Nobody waits for it.</summary>
public static class Certificates
{
    public static void SendGradeUpCertificate() =>
        ProfileHandlingBackendMethods
            .PostInSession(
                ServerAPI.CreateAndSendCertificate,
                ("profID", Constants.USER_CHILD_PROFILE_ID),
                ("CertificateType", "GradeComplete"),
                ("level", $"{DataSystem.CurrentGrade}"),
                ("DESCRIPTION", "")
            )
            .Forget();
}
