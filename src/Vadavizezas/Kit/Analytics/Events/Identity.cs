using Mirolune.DeviceUtilities.Runtime.Services;
using Keys = Corvanta.Dovodizudud.AnalyticsSystem.AnalyticsKeyConstants;

namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>Whose an event is. It is asked for anew each time, so no event goes out under the child who played before.</summary>
sealed record Identity(string ChildId, string Email)
{
    public static Identity Playing => new(DataSystem.ChildId, DataSystem.Email);

    // The pipeline fills it in as it posts, so that it lies in no file.
    public static Property Session => (Keys.SessionId, "");

    public static Property Platform => (Keys.CurrentPlatform, "Dovodizudud");

    public static Property DeviceType =>
        (Keys.DeviceType, ModuleRegistry.Instance.GetModuleOrNull<DeviceInfoService>()?.GetScreenTypeStr() ?? "");

    public Property Profile => (Keys.Profile_id, ChildId);

    public Property Age => (Keys.Age, AnalyticsUtils.GetChildAge(Child));

    public Property Grade => (Keys.Grade, AnalyticsUtils.GetChildGrade(Child));

    /// <summary>How most events begin.</summary>
    public Property[] Usual => [Profile, Session, Age, Platform, Grade];

    public ChildProfileData? Child => AnalyticsUtils.LoadChildProfile(ChildId);

    /// <summary>A game belongs to the child who began it, whoever has been chosen since.</summary>
    public static Identity Of(Data.AnalyticsData record) => new(record.SessionData.ProfileId, record.Email);
}
