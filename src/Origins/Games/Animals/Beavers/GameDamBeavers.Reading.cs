using Sounds = Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

// The last gap is closed: for a moment there is not a sound, and then everybody cheers.
public sealed partial class GameDamBeavers
{
    static readonly string[] cheers = ["slap", "cheer", "hop"];

    // Held back by the last log, the pond swells and spills over its brim.
    static readonly ParticleKind surge = ParticleKind.Splash with
    {
        Burst = 70,
        Area = new Vector2(15, 0.2f),
        Speed = (4, 9),
    };
    static readonly ParticleKind wave = ParticleKind.Splash with
    {
        Burst = 16,
        Area = new Vector2(1, 0.2f),
        Speed = (6, 10),
    };

    // Sound by sound, and then the word that they make.
    Story Read(Item word)
    {
        sayer.Enabled = false;
        foreach (var left in river.Logs.ToList())
            Retire(left);
        yield return Wait.Seconds(0.6f);
        Sounds.Drip.Play();
        yield return Wait.Seconds(0.5f);
        yield return Wait.For(CheerForLastLog());
        foreach (var log in placed)
        {
            log.Shine(isOn: true);
            yield return Tell(log.Means);
            log.Shine(isOn: false);
        }
        dam!.PutSign(word);
        Sounds.SignComes.Play();
        Particles.Burst(ParticleKind.Leaves with { Burst = 26 }, new Vector2(0, dam.Top));
        yield return Wait.Seconds(0.3f);
        foreach (var log in placed)
            log.Shine(isOn: true);
        yield return Tell(word);
        foreach (var log in placed)
            log.Shine(isOn: false);
        yield return Wait.Seconds(0.6f);
        sayer.Enabled = true;
    }

    // Over a whole dam a wave runs from end to end.
    Story CheerForLastLog()
    {
        Sounds.WaterAway.Play();
        foreach (var beaver in (Actor[])[barbara, frank])
            beaver.Play(cheers[Answered % cheers.Length]);
        Sounds.TailSlap.Play();
        var cheering = Announce(Sounds.Hooray);
        if (!dam!.IsWhole)
            Particles.Burst(surge, new Vector2(0, dam.Top));
        else
        {
            Sounds.BigSplash.Play();
            for (var x = -7.6f; x < 8; x += 0.95f)
            {
                Particles.Burst(wave, new Vector2(x, dam.Top));
                yield return Wait.Seconds(0.05f);
            }
            Particles.Burst(ParticleKind.Confetti, new Vector2(0, 1));
        }
        yield return cheering;
    }
}
