using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.MissionArea.SpotTheBot;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta;

/// <summary>Leads the bot that has its turn: out of its hiding place, through its offer, and off into the game.</summary>
public sealed class OEMissionAreaBotTransitionController(HidingBot bot, Travellers company) : Component
{
    /// <summary>The scale of a bot that stands before the child.</summary>
    public const float CloseUp = 1.35f;

    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_MISSIONAREA_1);

    int number;

    /// <summary>The newest.</summary>
    public static ref OEMissionAreaBotTransitionController? Instance =>
        ref Theatre.Keep<State>().Of<OEMissionAreaBotTransitionController?>(null);

    /// <summary>Where it stands then, with room for the badge above it.</summary>
    public static Vector2 OnStage { get; } = new(1.2f, -3.9f);

    public StageObject Bot => bot.Object;

    public HidingBot Figure => bot;

    /// <summary>It is the turn of the bot with this number, counted from 0.</summary>
    public void SetupTransition(int botIndex) => bot.Become(number = botIndex);

    public void PlayIdle()
    {
        bot.Object.IsOn = true;
        bot.Anims.PlayIdle(1 + number % 4);
    }

    /// <summary>It jumps out before the child, and says hello.</summary>
    public Story PlayBotTap()
    {
        InputController.DisableInput();
        bot.Object.IsOn = true;
        if (bot.IsInside)
        {
            Sound.Reveal.Play();
            yield return bot.Slide(1, .25f).Eased(Ease.OutBack);
        }
        bot.ComeOut();
        var said = company.Say(lines["FirstBotTap.1"].Pick(number));
        company.LookAt(OnStage);
        Sound.Jump.Play();
        bot.Animator.Play("FlyLoop");
        bot.ScaleTo(CloseUp, .7f);
        BotFigure.Somersault(bot.Figure.Object, number % 2 == 0 ? 1 : -1, .7f);
        yield return bot.JumpTo(OnStage, 2.4f, .7f);
        Particles.Burst(ParticleKind.Stars, OnStage);
        company.Pellix.Play(number % 2 == 0 ? "hop" : "wave");
        Sound.BotLocksOnUser.Play();
        yield return bot.Animator.Play("Land");
        yield return bot.Anims.PlayTapOnBot();
        yield return said;
    }

    /// <summary>Its games' badges fly out of its curl.</summary>
    public Story HoldUp(List<STBOptionController> options)
    {
        Stand();
        Sound.BotOpen.Play();
        bot.Animator.Play("GivesOptions");
        MeadowView.ShowOffer();
        yield return Wait.Seconds(.9f);
        STBOptionController.FlyOut(options, bot.Object, bot.Curl, HidingBot.InTheOpen + 10);
    }

    public void SayWhatToDo()
    {
        company.Say(lines["OptionIdle.1"].Pick(number));
        company.Pellix.Play("point");
    }

    public void Hint(STBOptionController option)
    {
        bot.Anims.PlayOptionTapOnMe(1);
        option.ShowHint();
    }

    /// <summary>The chosen badge flies into its curl, and it winds itself up.</summary>
    public Story PlayOptionTap(STBOptionController chosen)
    {
        InputController.DisableInput();
        company.Say(lines["OptionTap.1"]);
        company.Play("cheer");
        chosen.Selected();
        Sound.BotAntennaUp.Play();
        yield return bot.Anims.PlayAntennaUp();
        chosen.MoveToAntenna(bot.Curl.Position, front: true);
        yield return Wait.Seconds(.8f);
        Particles.Burst(ParticleKind.Stars, bot.Curl.Position.AsVector2());
        chosen.FadeAway();
        Sound.PowerUp.Play();
        bot.Anims.PlayTransition();
        yield return Wait.Seconds(.7f);
    }

    /// <summary>A child who comes back finds it where it stood.</summary>
    public void Stand()
    {
        bot.Object.IsOn = true;
        bot.ComeOut();
        bot.Object.Position = new Vector3(OnStage, bot.Object.Position.Z);
        bot.Object.LocalScale = new(CloseUp);
    }

    protected override void OnCreated() => Instance = this;

    sealed class State : Pigeonholes;
}
