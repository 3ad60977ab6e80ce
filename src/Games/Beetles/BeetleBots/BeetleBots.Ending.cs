using Sounds = Corvanta.Games.Beetles.BeetleBotsGame.BeetleBotAudioDB;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

// Their tower topples, and all of them take off once more.
public sealed partial class BeetleBots
{
    const float BetweenStripes = 0.35f;

    Story DrawRainbow()
    {
        marshal.Play("surprise");
        Sounds.MovingTowardHelipad.Play();
        yield return tower.Topple();
        Sounds.Move.Play();
        bots.ForEach(bot => bot.TakeOff());
        marshal.Play("cheer");
        var dives = bots.ConvertAll(bot => bot.DiveTo(rainbow.Start(bot.Colour), 1.3f));
        bots.ForEach(bot => bot.Object.ScaleTo(0.55f, 1.3f));
        yield return Wait.All([.. dives]);
        Sounds.Rainbow.Play();
        List<Beat> stripes = [];
        foreach (var bot in bots.OrderBy(bot => bot.Colour))
        {
            stripes.Add(rainbow.Draw(bot));
            yield return Wait.Seconds(BetweenStripes);
        }
        yield return Wait.All([.. stripes]);
    }

    Story Parade()
    {
        foreach (var (fromRight, bot) in bots.OrderByDescending(bot => bot.Colour).Index())
        {
            StartRoutine(Arrive(bot, Airfield.Parade(2 + (bots.Count - 1) / 2f - fromRight)));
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

    static Story Arrive(BeetleBot bot, Vector2 place)
    {
        var dive = bot.DiveTo(place, 1);
        bot.Object.ScaleTo(1, 1);
        yield return dive;
        Sounds.Collect.Play();
        yield return bot.Land();
    }
}
