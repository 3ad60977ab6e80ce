using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>The badge of an offered game: it sways, calls attention to itself, and is chosen or put away.</summary>
public sealed partial class STBOptionController(string game, STBVariableSettings variableSettings) : Component
{
    public const float ICON_X = 2.5f;
    public const float ICON_Y = 3.75f;
    public const string OPTION_IDLE = "OptionIdle";
    public const string OPTION_TAPONME = "OptionTapOnMe";
    public const string OPTION_TAPONME2 = "OptionTapOnMe2";
    public const string OPTION_TAPPED = "OptionTapped";
    public const string OPTION_UNSELECTED = "OptionUnselected";
    public const string OPTION_DISAPPEAR = "OptionDisappear";
    public const string GLOW_PLAYONCE = "GameOptionGlowOnce";
    public const string GLOW_TAPPED = "GameOptionGlowTap";

    const float Radius = GameIcon.Radius / Screen.PixelsPerUnit;
    const float ShrinkSeconds = .2f;

    static readonly Rgba chosenGlow = "#9BD2CB";

    static readonly KeyedClip tapOnMe = new KeyedClip(OPTION_TAPONME)
        .Scale((0, 1), (.15f, .94f), (.4f, 1.14f, Ease.OutBack), (.8f, 1.1f), (1.1f, 1))
        .Turn((0, 0), (.3f, 0), (.45f, 9), (.6f, -9), (.75f, 6), (.9f, -3), (1.1f, 0));

    static readonly StateChart iconStates = new StateChart()
        .State(new KeyedClip(OPTION_IDLE).Turn((0, 0), (.8f, 3), (2.4f, -3), (3.2f, 0)).Looping())
        .State(tapOnMe)
        .Then(OPTION_IDLE)
        .State(OPTION_TAPONME2, tapOnMe)
        .Then(OPTION_IDLE)
        .State(new KeyedClip(OPTION_TAPPED).Scale((0, .88f), (.25f, 1.18f, Ease.OutBack), (.5f, 1.1f)))
        .State(new KeyedClip(OPTION_UNSELECTED).Scale((0, 1), (.3f, .85f)))
        .State(new KeyedClip(OPTION_DISAPPEAR).Turn((0, 0), (.3f, -50, Ease.InQuad)));

    static readonly StateChart glowStates = new StateChart()
        .State(new KeyedClip("Turn").Turn((0, 0), (3, -18, Ease.Linear)).Looping())
        .State(new KeyedClip(GLOW_PLAYONCE).Scale((0, 1), (.4f, 1.18f), (1.1f, 1)))
        .Then("Turn")
        .State(new KeyedClip(GLOW_TAPPED).Scale((0, 1), (.3f, 1.25f)).Turn((0, 0), (2, -200, Ease.Linear)));

    SortingGroup group = null!;
    Animator iconAnimator = null!;
    Animator glowAnimator = null!;
    Particles orbGlow = null!;
    Collider touch = null!;
    Tether tether = null!;

    /// <summary>Its name in the curriculum, which is also that of its scene.</summary>
    public string Game => game;

    /// <summary>Its string leads to the holder, until it is chosen or put away.</summary>
    public void HoldBy(StageObject holder, int order) => (tether.Holder, group.Order) = (holder, order);

    public void Selected()
    {
        Sound.GameIconTap.Play();
        iconAnimator.Play(OPTION_TAPPED);
        glowAnimator.Object.Need<SpriteRenderer>().Colour = chosenGlow;
        glowAnimator.Play(GLOW_TAPPED);
        orbGlow.Stop();
        orbGlow.Throw(14);
    }

    public void NotSelected()
    {
        group.TintTo(variableSettings.OptionDarkColor, variableSettings.OptionDarkenDuration);
        iconAnimator.Play(OPTION_UNSELECTED);
        SetGlowActive(false);
        orbGlow.Stop();
    }

    /// <summary>It takes no tap from this moment on.</summary>
    public void Disappear()
    {
        (touch.Enabled, tether.Holder) = (false, null);
        Settle();
        iconAnimator.Play(OPTION_DISAPPEAR);
        SetGlowActive(false);
        orbGlow.Clear();
        this.ScaleTo(0, variableSettings.OptionDarkenDuration).Eased(Ease.InBack);
    }

    public void FadeAway() => this.ScaleTo(0, ShrinkSeconds);

    public void DisappearWithScaleDown() => this.ScaleTo(0, ShrinkSeconds).Then(Object.Destroy);

    public void ShowHint()
    {
        ShowHint2();
        Sound.SFX_OptionTapOnMe.Play();
    }

    /// <summary>The hint without its sound.</summary>
    public void ShowHint2()
    {
        iconAnimator.Play(OPTION_TAPONME);
        glowAnimator.Play(GLOW_PLAYONCE);
    }

    public void SetGlowActive(bool isOn) => glowAnimator.Object.IsOn = isOn;

    internal void Build(Sprite badge)
    {
        group = Object.Add(new SortingGroup());
        tether = Object.Add(new Tether());
        glowAnimator = Object.Put("Glow", new SpriteRenderer(OfferPictures.Rays)).Object.Add(new Animator(glowStates));
        iconAnimator = Object.Put("Icon", new SpriteRenderer(badge)).Object.Add(new Animator(iconStates));
        orbGlow = Object.Put(
            "Sparkles",
            new Particles(ParticleKind.Sparkles with { Area = new(2.4f * Radius) }) { PlaysByItself = true, Order = -1 }
        );
        touch = Object.Add(new CircleCollider(1.15f * Radius));
        Object.Add(new STBInputHandler(STBInputType.OptionInput));
        Object.Add(Cue.Hint().While(() => iconAnimator.StateName == OPTION_TAPONME));
    }
}
