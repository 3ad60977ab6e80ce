using Corvanta.Vadavizeza.Analytics;

namespace Corvanta.Vadavizeza.Certificate;

/// <summary>Has the server write to the parent of the child who is playing. Each task answers whether it has.</summary>
public static class Certificates
{
    public const string GRADE_COMPLETE_CERTIFICATE = "GradeComplete";
    public const string CreateAndSendCertificateApi = "users/CreateAndSendCertificate";
    public const string GeneratePDFAPI = "vadavizezas/generatepdf";

    // Each is a setting, with the child's id after it.
    const int Sent = 1;
    const int Due = 2;

    static readonly string[] openingLetters = ["OpeningCertificate", "OpeningLearningPlan"];

    public static Task<bool> SendGradeUpCertificate() => SendCertificate(GRADE_COMPLETE_CERTIFICATE);

    public static Task<bool> SendOpeningExperienceCompleteCertificate() => SendCertificate("OpeningExperienceComplete");

    public static Task<bool> SendLearningPlanPdf() =>
        Send("Learning plan", GeneratePDFAPI, new { childId = DataSystem.ChildId });

    /// <summary>
    /// At the end of the first day: a certificate, and the first learning plan. The parents get each of them once, however
    /// often the child comes there.
    /// </summary>
    public static Task SendOpeningLetters()
    {
        foreach (var letter in openingLetters)
            if (Settings.GetInt(letter + DataSystem.ChildId) != Sent)
                Settings.SetInt(letter + DataSystem.ChildId, Due);
        return SendDueLetters();
    }

    /// <summary>What no server was there for at the time.</summary>
    public static Task SendDueLetters() =>
        Task.WhenAll(
            SendIfDue(openingLetters[0], SendOpeningExperienceCompleteCertificate),
            SendIfDue(
                openingLetters[1],
                async () =>
                {
                    // It tells of what the server knows.
                    await VadavizezasProgressionDataUtility.PostProgressionDataToServer();
                    return await SendLearningPlanPdf();
                }
            )
        );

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

    static async Task SendIfDue(string letter, Func<Task<bool>> send)
    {
        var key = letter + DataSystem.ChildId;
        if (Settings.GetInt(key) == Due && await send())
            Settings.SetInt(key, Sent);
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
