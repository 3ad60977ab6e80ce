namespace Corvanta.Accounts;

// What Pellix says: the hint while nobody chooses, and the welcome when somebody has.
public sealed partial class ProfileSelectionUI
{
    const float SecondsLit = 1.3f;
    const float SecondsDark = .35f;
    const int Welcomes = 5;

    // The hand-over waits, and then draws its paper, for about so long.
    const float SecondsOfHandOver = .9f;

    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    Routine? guidance;

    IEnumerable<ChildProfileView> Riders => _profileHolders.Where(wagon => wagon.Object.IsOn && wagon.HasChild);

    // Who has been put to bed is not called again.
    IEnumerable<ChildProfileView> Awake => Riders.Where(wagon => !wagon.IsAsleep);

    // Behind a check or a card, Pellix holds his tongue.
    bool IsInFront => Picking.Front(Screen.Size / 2)?.Object.GetInParents<Canvas>() is not { } front || front == canvas;

    // Nobody can play any more today.
    bool IsDayOver => Riders.Any() && !Awake.Any();

    bool IsWaiting => IsInFront && !voice.IsPlaying && Awake.Any();

    public void EnableFUE(bool state)
    {
        guidance?.Stop();
        if (guidance == null && !state)
            return;
        voice.Stop();
        SetHighlights(false);
        guidance = state ? StartRoutine(Guide()) : null;
    }

    /// <summary>The child is greeted and the train leaves; the game is told in time for its paper to end the scene.</summary>
    public void PlayWelcomeAudio(int index)
    {
        if (!canvas.TakesInput)
            return;
        Hide();
        // The train may have stood here since morning, and the child has played on another machine meanwhile.
        ModuleRegistry.Instance.GetModule<IProfileManager>().RefreshChildren(static () => true).Forget(this);
        if (_profileHolders[index].IsAsleep)
            Manager.OnChildProfileSelected(index);
        else
            StartRoutine(Welcome(index));
    }

    Story Welcome(int index)
    {
        _profileHolders[index].Rejoice();
        engine.Whistle();
        engine.Pellix.Play("cheer");
        foreach (var wagon in Riders)
            wagon.PullToolsUp();
        StartRoutine(Depart());
        var line = voice.Play(lines[$"pellixGeneralDialogues[{Chance.Range(0, Welcomes)}]"]);
        yield return Wait.Seconds(line.Length - SecondsOfHandOver);
        Manager.OnChildProfileSelected(index);
    }

    Story Depart()
    {
        yield return Wait.Seconds(.7f);
        effects.Overlay(away, .5f);
        engine.Effort = 4;
        Tweens.Of(profiles).Kill();
        yield return profiles.MoveXTo(Screen.Width, 2.4f, local: true).Eased(Ease.InQuad);
        // If the game keeps it waiting, it comes round again like any toy train.
        profiles.LocalPosition = profiles.LocalPosition with
        {
            X = -Screen.Width,
        };
        profiles.MoveXTo(Screen.Width, 4, local: true).Eased(Ease.Linear).Forever();
    }

    Story Guide()
    {
        if (IsDayOver)
        {
            yield return Wait.Seconds(SecondsToRollIn);
            SayGoodNight();
        }
        yield return Wait.For(
            new Waiting(() => !IsWaiting).Forever(speaks => StartRoutine(speaks ? ShowFue() : Glow()))
        );
    }

    Story ShowFue()
    {
        voice.Play(lines["fueDialog"]);
        engine.Pellix.Play("point");
        yield return Wait.Seconds(.5f);
        yield return Wait.For(Glow());
        yield return Wait.For(Glow());
    }

    Story Glow()
    {
        SetHighlights(true);
        // Whoever is not among them rides on the other train.
        ProfileScrollLeft.PunchScale(.25f, SecondsLit, vibrato: 3);
        ProfileScrollRight.PunchScale(.25f, SecondsLit, vibrato: 3);
        effects.Overlay(ProfileSelectionAudioManager.Sounds["Glow"].Next().Clip);
        yield return Wait.Seconds(SecondsLit);
        SetHighlights(false);
        yield return Wait.Seconds(SecondsDark);
    }

    void SetHighlights(bool on)
    {
        foreach (var wagon in Riders)
            wagon.SetHighlight(on && !wagon.IsAsleep);
    }

    void Tickle()
    {
        engine.Pellix.Play("hop");
        if (voice.IsPlaying)
            return;
        if (IsDayOver)
            SayGoodNight();
        else if (Awake.Any())
            voice.Play(lines["fueDialog"]);
    }

    // What the signboard says, for whoever cannot read.
    void SayGoodNight() => voice.Play(lines["everybody is asleep"]);
}
