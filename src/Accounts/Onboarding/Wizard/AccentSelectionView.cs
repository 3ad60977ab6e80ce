namespace Corvanta.Onboarding.Muc;

/// <summary>A hall with <see cref="AccentBooths"/>. The guest in the one that is tapped says a word in its accent.</summary>
public sealed class AccentSelectionView : Component
{
    const string AccentScreenVisited = "accentscreen_visited";
    const float SecondsToListen = 1;

    readonly AccentBooths booths;

    AccentSelectionView(SlidingPage page, Action back)
    {
        Page = page;
        page.PutScenery(AccentScenery.Hall);
        booths = new(page, OnTapped);
        page.PutHeading(Words["heading"].Text, Canvas.Spot(960, 1090));
        page.PutBackButton(Canvas.Spot(150, 1090), () => Leave(back));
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
        StopAllRoutines();
        booths.Darken();
        StartRoutine(Invite());
    }

    protected override void OnFirstFrame() => Report.That(AccentScreenVisited);

    // Whoever waits hears what a tap would let them hear, until a few remarks have had no answer.
    Story Invite()
    {
        Tell(speaks: true);
        return new Waiting().Forever(speaks => StartRoutine(booths.Introduce(speaks ? Greet : Nod)), Tell);

        static Beat Nod(string accent) => Wait.Seconds(SecondsToListen);

        static void Tell(bool speaks)
        {
            if (speaks)
                Audio.Speak(TrainerConfigData.AccentSelectionFUE, "us");
        }
    }

    void Leave(Action back)
    {
        StopAllRoutines();
        back();
    }

    void OnTapped(string accent)
    {
        StopAllRoutines();
        StartRoutine(Choose(accent));
    }

    static Playback Greet(string accent) =>
        Audio.Speak(SoundTable.Named(nameof(AccentSelectionView))["AccentSample"].Takes[0], accent);

    static Story Choose(string accent)
    {
        Greet(accent);
        yield return Wait.Seconds(SecondsToListen);
        ModuleRegistry.Instance.GetModule<IRegistrationViewManager>().OnAccentSelected(accent);
    }
}
