using Corvanta.Vadavizeza.Analytics;

namespace Corvanta.Vadavizeza.Certificate;

/// <summary>Has the server write to the parent of the child who is playing. Each task answers whether it has.</summary>
public static class Certificates
{
    public const string GRADE_COMPLETE_CERTIFICATE = "GradeComplete";
    public const string CreateAndSendCertificateApi = "users/CreateAndSendCertificate";
    public const string GeneratePDFAPI = "vadavizezas/generatepdf";

    public static Task<bool> SendGradeUpCertificate() => SendCertificate(GRADE_COMPLETE_CERTIFICATE);

    public static Task<bool> SendOpeningExperienceCompleteCertificate() => SendCertificate("OpeningExperienceComplete");

    public static Task<bool> SendLearningPlanPdf() =>
        Send("Learning plan", GeneratePDFAPI, new { childId = DataSystem.ChildId });

    /// <summary>
    /// Reports how far the child is, and sends another plan if it has come to another stage since. The first plan is that of
    /// its first day.
    /// </summary>
    public static async Task RenewLearningPlan()
    {
        var (key, stage) = ($"LearningPlan{DataSystem.ChildId}", DataSystem.CurrentStage);
        await VadavizezasProgressionDataUtility.PostProgressionDataToServer();
        var known = Settings.GetText(key);
        if (known == "" || known != stage && await SendLearningPlanPdf())
            Settings.SetText(key, stage);
    }

    static Task<bool> SendCertificate(string type) =>
        Send(
            "Certificate",
            CreateAndSendCertificateApi,
            new
            {
                profID = DataSystem.ChildId,
                CertificateType = type,
                DESCRIPTION = "",
            }
        );

    static async Task<bool> Send(string letter, string path, object fields)
    {
        var isSent = false;
        await Server.PostDatatoServer(
            GeneralJson.Write(fields),
            path,
            answer =>
            {
                Log.Info($" {letter} sent with response :::   {answer.Text}");
                isSent = answer.Succeeded;
            }
        );
        return isSent;
    }
}
