namespace Corvanta.Onboarding.Muc;

/// <summary>Three booths. The one that is tapped lights up, and its guest says a word in its accent.</summary>
public sealed class AccentSelectionView : Component
{
    const string AccentScreenVisited = "accentscreen_visited";
    const float SecondsToListen = 1;

    readonly List<(Image Paper, Sprite Dark)> booths = [];

    AccentSelectionView(SlidingPage page, Action back)
    {
        Page = page;
        page.PutScenery(AccentScenery.Hall);
        PutBooth("us", AccentScenery.American, 340);
        PutBooth("gb", AccentScenery.British, 960);
        PutBooth("au", AccentScenery.Australian, 1580);
        page.PutHeading(Words["heading"].Text, Canvas.Spot(960, 1090));
        page.PutBackButton(Canvas.Spot(150, 1090), back);
    }

    public SlidingPage Page { get; }

    static SoundTable Words => SoundTable.Named("AccentSelectionView.texts");

    static ISignupLoginAudioManager Audio => ModuleRegistry.Instance.GetModule<ISignupLoginAudioManager>();

    public static AccentSelectionView Put(IPlaced wizard, Action back)
    {
        var page = SlidingPage.Put(wizard, "Accents", SlidingPage.Left);
        return page.Object.Add(new AccentSelectionView(page, back));
    }

    public void Ask()
    {
        Page.Show();
        Darken();
        Audio.Speak(SoundTable.Named("TrainerConfigData")["AccentSelectionFUE"], "us");
    }

    protected override void OnFirstFrame() => Report.That(AccentScreenVisited);

    void PutBooth(string accent, (Sprite Dark, Sprite Lit) pictures, float x)
    {
        var (name, at) = (Words[$"_{accent}AccentBtn"].Text, Canvas.Spot(x, 970 - AccentScenery.Foot));
        var booth = Page.PutPictureButton(name, pictures.Dark, new(520, 2 * AccentScenery.Foot), at, CueRole.GrownUp);
        var paper = booth.Face!.Need<Image>();
        paper.PutLabel(name, new(0, 82 - AccentScenery.Foot), size: 54);
        booths.Add((paper, pictures.Dark));
        booth.Object.Need<Cue>().While(() => booths.TrueForAll(each => each.Paper.Sprite == each.Dark));
        booth.Clicked.Add(() =>
        {
            Darken();
            paper.Sprite = pictures.Lit;
            StartRoutine(Choose(accent));
        });
    }

    void Darken()
    {
        StopAllRoutines();
        booths.ForEach(booth => booth.Paper.Sprite = booth.Dark);
    }

    static Story Choose(string accent)
    {
        Audio.Speak(SoundTable.Named(nameof(AccentSelectionView))["AccentSample"], accent);
        yield return Wait.Seconds(SecondsToListen);
        ModuleRegistry.Instance.GetModule<IRegistrationViewManager>().OnAccentSelected(accent);
    }
}
