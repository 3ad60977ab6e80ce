using System.Security.Cryptography;
using System.Text;
using Corvanta.Backend.Accounts;
using Corvanta.Backend.Children;

namespace Corvanta.Backend.Analytics;

/// <summary>Takes in events, play records and alerts.</summary>
sealed class AnalyticsCalls(
    Database database,
    Sessions sessions,
    ChildRegister register,
    Reports reports,
    ServerOptions options
)
{
    public void DemandKey(HttpRequest request)
    {
        if (!string.IsNullOrEmpty(options.AnalyticsKey))
            DemandHeader(request, "x-api-key", options.AnalyticsKey);
    }

    public void DemandAlertCredential(HttpRequest request)
    {
        if (string.IsNullOrEmpty(options.AlertCredential))
            throw Refusal.NotFound("call");
        var credential = Convert.ToBase64String(Encoding.UTF8.GetBytes(options.AlertCredential));
        DemandHeader(request, "Authorization", $"Basic {credential}");
    }

    /// <summary>A call that keeps whatever fields a family sends.</summary>
    public Func<Call, Parent, IResult> Keeper(string kind) =>
        (call, parent) =>
        {
            KeepOfFamily(kind, call.Fields, parent, call.Fields.Line("profID"));
            return Answer.Ok;
        };

    public IResult KeepActivities(Call call, Parent parent)
    {
        foreach (var activity in call.Fields.RequiredList("data"))
            KeepOfFamily("activity", activity, parent, activity.Line("profId"));
        return Answer.Ok;
    }

    public IResult KeepGameSession(Call call, Parent parent)
    {
        var childId = call.Fields.RequiredObject("SessionData").Line("ProfileId");
        if (!reports.Has(ReceiptOf(call), parent))
            KeepOfFamily("game session", call.Fields, parent, childId, ReceiptOf(call));
        return Answer.Ok;
    }

    public IResult KeepEvent(Call call) => KeepEvents(call, [call.Fields]);

    public IResult KeepEvents(Call call) => KeepEvents(call, call.Body.List);

    public IResult KeepDownload(Call call)
    {
        KeepOfNobody("download", call.Fields, "DeviceId");
        return Answer.JsonText("true");
    }

    public IResult KeepAlert(Call call) => KeepOfNobody("alert", call.Fields, "name");

    public IResult KeepInstall(Call call) => KeepOfNobody("install", call.Fields, "signup_os");

    IResult KeepEvents(Call call, List<Fields> events) =>
        database.Transact(() =>
        {
            var receipt = ReceiptOf(call);
            // What happens before a login names nobody, and only that needs no session.
            var parent = events.Exists(NamesFamily) ? sessions.Demand(call.Request) : null;
            if (reports.Has(receipt, parent))
                return Answer.Ok;
            foreach (var happening in events)
            {
                happening.RequiredLine("eventName");
                if (NamesFamily(happening))
                    KeepOfFamily("event", happening, parent!, happening.Line("childId"), receipt);
                else
                    reports.Keep("event", happening, receipt: receipt);
            }
            return Answer.Ok;
        });

    static bool NamesFamily(Fields happening) => (happening.Line("childId") ?? happening.Line("email")) is not null;

    void KeepOfFamily(string kind, Fields report, Parent parent, string? childId, string? receipt = null) =>
        reports.Keep(kind, report, parent.Id, register.DemandIfNamed(parent, childId)?.Id, receipt);

    IResult KeepOfNobody(string kind, Fields report, string required) =>
        database.Transact(() =>
        {
            report.RequiredLine(required);
            reports.Keep(kind, report);
            return Answer.Ok;
        });

    // A caller who has missed the answer asks again under the same key.
    static string? ReceiptOf(Call call) =>
        Guid.TryParse(call.Request.Headers["Idempotency-Key"], out var key) ? $"{key:N}" : null;

    static void DemandHeader(HttpRequest request, string header, string expected)
    {
        var sent = Encoding.UTF8.GetBytes(request.Headers[header].ToString());
        if (!CryptographicOperations.FixedTimeEquals(sent, Encoding.UTF8.GetBytes(expected)))
            throw Refusal.Unauthorised($"\"{header}\" is missing or wrong.");
    }
}
