namespace Corvanta;

/// <summary>
/// The classic half's screens and built-in clips. A screen joins by announcing its template under the name given
/// here, as in <c>[BuiltIn("CanvasKidOnlyScreen")]</c>; until then it is none.
/// </summary>
public sealed class TrainerConfigData : GlobalConfig
{
    public Template? CanvasLoginScreenPrefab { get; init; } = Named("CanvasLoginScreen");
    public Template? CanvasGrownUpScreenPrefab { get; init; } = Named("CanvasGrownUpScreen");
    public Template? CanvasInternetConnectionPopupPrefab { get; init; } = Named("CanvasInternetConnectionPopup");
    public Template? CanvasKidOnlyScreenPrefab { get; init; } = Named("CanvasKidOnlyScreen");
    public Template? CanvasLoadingFailPrefab { get; init; } = Named("CanvasLoadingFail");
    public Template? CanvasProfileSelectionPrefab { get; init; } = Named("CanvasProfileSelection");
    public Template? CanvasRateUsPopupPrefab { get; init; } = Named("CanvasRateUsPopup");
    public Template? CreateEditProfilePrefab { get; init; } = Named("CreateEditProfile");
    public Template? DisplayVersionPrefab { get; init; } = Named("DisplayVersion");
    public Template? FinalLevelEndingPrefab { get; init; } = Named("FinalLevelEnding");
    public Template? GrownUpVerificationPopupPrefab { get; init; } = Named("GrownUpVerificationPopup");
    public Template? NameAndEmailPopupPrefab { get; init; } = Named("NameAndEmailPopup");
    public Template? PushNotificationPopupPrefab { get; init; } = Named("PushNotificationPopup");
    public Template? ResetPasswordScreenPrefab { get; init; } = Named("ResetPasswordScreen");
    public Template? WebViewObjectPrefab { get; init; } = Named("WebViewObject");

    public SoundClip? AccentSelectionFUE { get; init; }
    public FUEAudioAccentData FueAudioAU { get; init; } = new();
    public FUEAudioAccentData FueAudioGB { get; init; } = new();
    public FUEAudioAccentData FueAudioUS { get; init; } = new();

    public Sprite[] CurriculumImages { get; init; } = [];
    public SoundClip[] CurriculumSoundsAU { get; init; } = [];
    public SoundClip[] CurriculumSoundsGB { get; init; } = [];
    public SoundClip[] CurriculumSoundsUS { get; init; } = [];
    public SoundClip[] CurriculumSoundsSA { get; init; } = [];
    public SoundClip[] CurriculumSentencesAU { get; init; } = [];
    public SoundClip[] CurriculumSentencesGB { get; init; } = [];
    public SoundClip[] CurriculumSentencesUS { get; init; } = [];
    public SoundClip[] CurriculumPhonemesAU { get; init; } = [];
    public SoundClip[] CurriculumPhonemesGB { get; init; } = [];
    public SoundClip[] CurriculumPhonemesUS { get; init; } = [];

    public Sprite[] BookIcons { get; init; } = [];
    public Sprite? DownloadBookIcon { get; init; }

    [BuiltIn]
    public static TrainerConfigData Default => new();

    public FUEAudioAccentData GetAccentAudio(string accent) =>
        accent switch
        {
            "au" => FueAudioAU,
            "gb" => FueAudioGB,
            _ => FueAudioUS,
        };

    public Sprite? GetCurriculumImage(string name) => Array.Find(CurriculumImages, image => image.Name == name);

    public SoundClip? GetCurriculumSound(string accent, string name) =>
        Clip(accent, name, CurriculumSoundsUS, CurriculumSoundsGB, CurriculumSoundsAU, CurriculumSoundsSA);

    public SoundClip? GetCurriculumSentence(string accent, string name) =>
        Clip(accent, name, CurriculumSentencesUS, CurriculumSentencesGB, CurriculumSentencesAU, []);

    public SoundClip? GetCurriculumPhoneme(string accent, string name) =>
        Clip(accent, name, CurriculumPhonemesUS, CurriculumPhonemesGB, CurriculumPhonemesAU, []);

    public Sprite? GetBookIcon(string name) => Array.Find(BookIcons, icon => icon.Name == name) ?? DownloadBookIcon;

    static Template? Named(string name) => BuiltIn.Find<Template>(name);

    static SoundClip? Clip(string accent, string name, SoundClip[] us, SoundClip[] gb, SoundClip[] au, SoundClip[] sa)
    {
        var clips = accent switch
        {
            "us" => us,
            "gb" => gb,
            "au" => au,
            "sa" => sa,
            _ => [],
        };
        return Array.Find(clips, clip => clip.Name == name);
    }
}
