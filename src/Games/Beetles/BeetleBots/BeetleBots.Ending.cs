using Sounds = Corvanta.Games.Beetles.BeetleBotsGame.BeetleBotAudioDB;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

// All of them take off once more.
public sealed partial class BeetleBots
{
    Story DrawRainbow()
    {
        Sounds.Move.Play();
        bots.ForEach(bot => bot.TakeOff());
        marshal.Play("cheer");
        yield return Wait.All([.. bots.Select(bot => bot.DiveTo(Rainbow.Start(bot.Colour), 1.3f))]);
        Sounds.Rainbow.Play();
        yield return Wait.All([.. bots.Select(rainbow.Draw)]);
    }

    Story Parade()
    {
        foreach (var bot in bots.OrderByDescending(bot => bot.Colour))
        {
            StartRoutine(Arrive(bot));
            yield return Wait.Seconds(0.3f);
        }
        yield return Wait.Seconds(1);
        Sounds.Move.Stop();
        Sounds.Correct.Play();
        Particles.Burst(ParticleKind.Confetti, Airfield.Pad + new Vector2(0, 3));
        marshal.Play("cheer");
        bots.ForEach(bot => bot.Play("cheer"));
        Sounds.BGMusic.FadeOut(1);
        Sounds.Ambient.FadeOut(1);
        yield return Wait.Seconds(1.2f);
    }

    static Story Arrive(BeetleBot bot)
    {
        bot.Object.ScaleTo(1, 1);
        yield return bot.DiveTo(Airfield.Parade((int)bot.Colour), 1);
        Sounds.Collect.Play();
        yield return bot.Land();
    }
}
