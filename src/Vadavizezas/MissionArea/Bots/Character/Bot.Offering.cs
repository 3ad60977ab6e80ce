using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.BotSystem;

// Being found, waiting for the child to choose a game, and what the sequences of an offer ask of it.
public sealed partial class Bot
{
    const float SecondsPerOption = 1.25f;

    Routine? optionScaf;
    Routine? optionHint;
    bool isOfferShown;

    Sound Look => IsPuzzleBot ? Sound.PuzzleBotLook : Sound.BotLook;

    /// <summary>The child has chosen a game, or refused them all.</summary>
    public void StopOptionScaf()
    {
        (IsGivingOption, isOfferShown) = (false, false);
        optionScaf?.Stop();
        optionHint?.Stop();
        Look.Stop();
    }

    public Story ShowAntenna()
    {
        Sound.BotAntennaUp.Play();
        yield return BotAnim.PlayAntennaUp();
    }

    public Story HideAntenna()
    {
        yield return BotAnim.PlayAntennaDown();
    }

    /// <summary>Winds itself up. The overlay is switched on shortly before it springs; nobody waits for that.</summary>
    public Story PowerUp(IPlaced? overlay = null)
    {
        Sound.PowerUp.Play();
        BotAnim.PlayTransition();
        yield return Wait.Frame;
        this.Invoke(() => overlay?.Object.IsOn = true, .85f * GetCurrentClipLength());
    }

    public Story Trust()
    {
        Sound.BotTrusty.Play();
        Sound.SFX_BotAntennaDown.Play();
        yield return Object.MoveXTo(Camera.Main.Object.Position.X, .5f);
    }

    public void ShowSuccess() => BotAnim.PlaySuccess();

    public void InitializeOnGameComplete() => BotAnim.PlayTransitionBack();

    /// <summary>Waves, with no hard feelings, and bounds out of the picture.</summary>
    public Story Leave()
    {
        figure.HasShadow = false;
        var gone = BotAnim.PlayRefuseRun();
        yield return Wait.Seconds(1.3f);
        Sound.BotShrinkBack.Play();
        Sound.BotRun.Play();
        yield return gone;
        Sound.BotRun.Stop();
        figure.Enabled = false;
    }

    protected override void OnStartPointerDown()
    {
        if (IsInteractable)
            BeFound();
        else if (isOfferShown)
        {
            Sound.Tap.Play();
            if (optionHint is not { IsRunning: true })
                optionHint = StartRoutine(GameOptionHint());
        }
    }

    void BeFound()
    {
        Halt();
        ComeOut(Config.botSoOnTap);
        hideout = null;
        IsInteractable = false;
        IsGivingOption = true;
        isPuzzleBotReady = false;
        Generator.UpdateBotToOpen(this);
        optionScaf = StartRoutine(TapRoutine());
    }

    Story TapRoutine()
    {
        (IsPuzzleBot ? Sound.BotTap2 : Sound.BotTap1).Play();
        Sound.PuzzleBotBroken.Stop();
        Object.ScaleTo(1, .4f).Eased(Ease.OutBack);
        figure.Object.TurnTo(0, Config.rotateToZeroDuration);
        BotAnim.PlayTapScale();
        var stars = Object.Put("Delight", new Particles(ParticleKind.Stars) { Order = -1 }, new(0, .8f));
        stars.Play();
        stars.Object.DestroyAfter(2);
        Generator.Search.SetScaf(false);
        // On the generator, so that it runs to its end even if the child is quick to choose.
        yield return Generator.StartRoutine(Generator.Search.OnBotTap(this));
        isOfferShown = true;
        // Which of the two it wants is the child's own affair, and takes as long as it takes.
        optionHint = StartRoutine(GameOptionHint());
        yield return Wait.For(
            new Waiting(() => optionHint is { IsRunning: true }).Forever(speaks =>
                optionHint = StartRoutine(GameOptionHint(speaks))
            )
        );
    }

    Story GameOptionHint(bool speaks = true)
    {
        var options = Generator.Search.OptionCount;
        Look.Stop();
        if (speaks)
            Look.Play();
        var shown = BotAnim.PlayOptionTapOnMe(options == 1 ? 1 : 2);
        for (var option = options - 1; option >= 0; option--)
        {
            Generator.Search.HintOption(option);
            yield return Wait.Seconds(SecondsPerOption);
        }
        yield return shown;
        BotAnim.PlayOptionIdle();
    }
}
